export { StreakDashboardScreen as default } from '@/features/streaks/dashboard/StreakDashboardScreen';
