import type { CompetitionFields, Questions } from './fields';

/** What each part of the form gets. */
export interface PartProps {
  fields: CompetitionFields;
  change: (changes: Partial<CompetitionFields>) => void;
  asks: Questions;
}
