export interface HtmlPageProps {
  /** A whole page. */
  html: string;
  /** For those who hear it. */
  label: string;
}
