export { StreakMemberScreen as default } from '@/features/streaks/member/StreakMemberScreen';
