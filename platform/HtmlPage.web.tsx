import type { HtmlPageProps } from './HtmlPage.types';

const BORDERLESS = { flex: 1, width: '100%', border: 0 } as const;

/** A page that somebody else has written: without scripts, without this site's rights, its links in windows of their own. */
export const HtmlPage = ({ html, label }: HtmlPageProps) => (
  <iframe
    title={label}
    srcDoc={withLinksOutside(html)}
    sandbox="allow-popups allow-popups-to-escape-sandbox"
    referrerPolicy="no-referrer"
    style={BORDERLESS}
  />
);

/** What is parsed here only lies there: nothing of it loads or runs. */
function withLinksOutside(html: string): string {
  const page = new DOMParser().parseFromString(html, 'text/html');
  for (const link of page.querySelectorAll('a, area')) {
    if (/^https?:/i.test(link.getAttribute('href')?.trim() ?? '')) link.setAttribute('target', '_blank');
    else link.removeAttribute('href');
  }
  return `<!doctype html>${page.documentElement.outerHTML}`;
}
