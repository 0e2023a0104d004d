export { MilestonesScreen as default } from '@/features/streaks/milestones/MilestonesScreen';
