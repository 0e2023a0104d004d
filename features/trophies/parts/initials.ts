/** Stands for a winner without a photo: "OM" for Omar Ali. */
export const winnerInitials = (name: string): string => [...name].slice(0, 2).join('').toUpperCase() || '—';
