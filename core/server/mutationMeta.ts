import type { Mutation, QueryKey } from '@tanstack/react-query';

import type { TextKey } from '@/i18n/translator';

import type { OptimisticUpdate } from './optimistic';

/** What a write to the server says of itself. */
export type MutationMeta = {
  busyLabel?: string;
  doneLabel?: string;
  failLabel?: string;
  /** What those who only hear the screen are told when it has succeeded. False where the screen itself tells more. */
  heard?: TextKey | false;
  /** False for what may end with the app, since nothing that the user has entered is lost: a notification marked as read. */
  isEntry?: false;
  /** What it changes at once, before the club has answered. It may also meet an answer that holds the change already. */
  updates?(input: unknown): readonly OptimisticUpdate[];
  /** What it changes as soon as the club has answered: a new record comes with its id. */
  answered?(answer: unknown, input: unknown): readonly OptimisticUpdate[];
  /** What nobody may see as it was, though only the club can tell it anew: a report whose injury was changed. It loads again. */
  forgets?: readonly QueryKey[];
  /**
   * Of the queries in view those that are refetched when it has ended, by the beginning of their keys. All, if unnamed;
   * false where it sees to that itself.
   */
  refetches?: readonly QueryKey[] | false;
  /** Where its button stands in what it changes: the write lasts until that has been refetched. */
  lasts?: true;
};

/** Whether a write holds what the user has entered. */
export const isEntry = ({ meta }: Pick<Mutation, 'meta'>): boolean => meta?.isEntry !== false;

declare module '@tanstack/react-query' {
  interface Register {
    mutationMeta: MutationMeta;
    queryMeta: {
      /** It is read for an open form, which sees to it itself: no write calls it off, repeats it or waits for it. */
      isForm?: true;
    };
  }
}
