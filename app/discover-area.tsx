export { AreaDetailScreen as default } from '@/features/discover/AreaDetailScreen';
