export { NewsDetailScreen as default } from '@/features/discover/NewsDetailScreen';
