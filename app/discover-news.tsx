export { NewsDetailScreen as default } from '@/features/news/discover/NewsDetailScreen';
