export { AreaDetailScreen as default } from '@/features/news/discover/AreaDetailScreen';
