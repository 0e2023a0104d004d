export { DiscoverScreen as default } from '@/features/news/discover/DiscoverScreen';
