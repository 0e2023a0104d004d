export { NewsScreen as default } from '@/features/news/feed/NewsScreen';
