export { AthletesScreen as default } from '@/features/sports/athletes/AthletesScreen';
