import { Linking } from 'react-native';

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

/** A browser would open an empty tab beside the e-mail. Phones have none, and ignore it. */
const links: { openURL: (url: string, tab: string) => Promise<unknown> } = Linking;

/** Opens what `openWebUrl` opens, and also calls a "tel:" number or writes to a "mailto:" address. */
export async function openUrl(url: string): Promise<void> {
  if (!CONTACT.test(url.trim())) return openWebUrl(url);
  await links.openURL(url.trim(), '_self');
}
