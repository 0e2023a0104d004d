import { colors } from '@/theme';

/**
 * The page around a plan that came as a piece of HTML, in the app's colours of the moment. Each paragraph runs its own
 * way, on the side of the whole. In a list its words do so within a `span`: Safari would take the dot along, and the
 * words of a `bdi` don't count for the side of the whole.
 */
export const planPage = (html: string): string => `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  * { -webkit-user-select: text; user-select: text; }
  body { margin: 0; padding: 16px 18px 40px; font: 14px/1.5 -apple-system, system-ui, sans-serif;
    color: ${colors.ink}; background: ${colors.surface}; overflow-wrap: break-word; }
  h1, h2, h3 { color: ${colors.brandInk}; }
  h1 { font-size: 20px; } h2 { font-size: 16px; } h3 { font-size: 15px; }
  h4 { font-size: 13px; color: ${colors.muted}; text-transform: uppercase; letter-spacing: .04em; }
  p, div, h1, h2, h3, h4, td, li > span { unicode-bidi: plaintext; text-align: -webkit-match-parent; }
  ul, ol { padding-inline-start: 18px; }
  a { color: ${colors.accentInk}; font-weight: bold; text-decoration: none; }
  img, table { max-width: 100%; }
  [contenteditable] { outline: none; }
</style>
</head>
<body dir="auto">${html.replace(/<li\b[^>]*>/gi, '$&<span>')}</body>
</html>`;
