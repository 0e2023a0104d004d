/** What a field holds of a name; records without one are shown with a dash. */
export const writtenName = (name: string): string => (name === '—' ? '' : name);
