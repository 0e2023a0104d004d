export { SportsScreen as default } from '@/features/sports/SportsScreen';
