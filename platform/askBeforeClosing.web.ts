/** Lets the browser ask before it closes or reloads the page, if that is due. Call the result to stop. */
export function askBeforeClosing(isDue = () => true): () => void {
  const ask = (event: BeforeUnloadEvent) => {
    if (isDue()) event.preventDefault();
  };
  window.addEventListener('beforeunload', ask);
  return () => window.removeEventListener('beforeunload', ask);
}
