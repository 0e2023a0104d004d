export interface Fonts {
  /** The files of typefaces, by the names under which styles refer to them. */
  files: Record<string, number>;
  /** The faces that the first screen is drawn with. */
  first: ReadonlySet<string>;
  /** The faces that draw the Arabic letters of others. */
  arabic: Record<string, string>;
}
