export { TrophyTrailScreen as default } from '@/features/trophies/TrophyTrailScreen';
