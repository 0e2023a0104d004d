import { router } from 'expo-router';

import { hrefOf } from './routes';

/**
 * Opens another screen, and only once for a double tap. Undefined when the app has none there, so that nothing offers
 * to lead to it.
 */
export function wayTo(path: string, params: Record<string, string> = {}): (() => void) | undefined {
  const href = hrefOf(path, params);
  return href ? () => router.navigate(href) : undefined;
}
