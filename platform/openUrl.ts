import { Linking, Platform } from 'react-native';

const WEB = /^https?:\/\//i;
const CONTACT = /^(tel|mailto):/i;

export const isWebUrl = (url: string): boolean => WEB.test(url.trim());

/**
 * Hands a web address to the system's browser. Addresses come from records and messages, so
 * anything else (a script, a file, another app's secret door) is refused; rejects when it can't open.
 */
export async function openWebUrl(url: string): Promise<void> {
  if (!isWebUrl(url)) throw new Error(`Not a web address: ${url}`);
  await Linking.openURL(url.trim());
}

/** Without a browser there are no tabs, and the second is ignored. */
const links: { openURL: (url: string, tab: string) => Promise<unknown> } = Linking;

/** Opens what `openWebUrl` opens, and also calls a "tel:" number or writes to a "mailto:" address. */
export async function openUrl(url: string): Promise<void> {
  if (!CONTACT.test(url.trim())) return openWebUrl(url);
  // A phone's browser would leave an empty tab beside the e-mail. On a desk a web page may write it, in place of the app.
  const onPhone = Platform.OS !== 'web' || matchMedia('(pointer: coarse)').matches;
  await links.openURL(url.trim(), onPhone ? '_self' : '_blank');
}
