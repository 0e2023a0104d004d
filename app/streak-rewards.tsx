export { RewardProgressScreen as default } from '@/features/streaks/rewards/RewardProgressScreen';
