export { StreakLeaderboardScreen as default } from '@/features/streaks/ranking/StreakLeaderboardScreen';
