/** What may have become of a request. */
export const STATES = [
  { key: 'approved', icon: 'check_circle', tone: 'positive', color: 'green' },
  { key: 'rejected', icon: 'cancel', tone: 'negative', color: 'red' },
  { key: 'pending', icon: 'schedule', tone: 'warning', color: 'gold' },
  { key: 'returned', icon: 'autorenew', tone: 'info', color: 'blue' },
] as const;
