export { SportsScreen as default } from '@/features/sports/sports/SportsScreen';
