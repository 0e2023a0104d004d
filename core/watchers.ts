/** Those who are told of a change in something that lives outside components. */
export function watchers() {
  const all = new Set<() => void>();
  return {
    /** Answers with the way to end it. */
    watch(watcher: () => void): () => void {
      all.add(watcher);
      return () => {
        all.delete(watcher);
      };
    },
    tell: () => all.forEach((watcher) => watcher()),
  };
}
