export { StreakActivityScreen as default } from '@/features/streaks/ledger/StreakActivityScreen';
