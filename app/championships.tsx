export { CompetitionsScreen as default } from '@/features/competitions/list/CompetitionsScreen';
