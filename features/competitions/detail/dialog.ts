/** What can be open over a competition. */
export type Dialog = 'edit' | 'players' | 'coaches' | 'podium' | 'match';

export type OpenDialog = (dialog: Dialog | undefined) => void;
