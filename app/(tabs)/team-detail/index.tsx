export { TeamDetailScreen as default } from '@/features/sports/team/TeamDetailScreen';
