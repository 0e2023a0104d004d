export { TrophyCabinetScreen as default } from '@/features/streaks/badges/TrophyCabinetScreen';
