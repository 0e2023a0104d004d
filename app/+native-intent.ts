import { followLink } from '@/core/server/push';

/** Links of the app's own. While it runs the router would put their screen in the place of what is open. */
export function redirectSystemPath({ path, initial }: { path: string; initial: boolean }): string | null {
  if (initial) return path;
  followLink(path);
  return null;
}
