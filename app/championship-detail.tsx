export { CompetitionDetailScreen as default } from '@/features/competitions/detail/CompetitionDetailScreen';
