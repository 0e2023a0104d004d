export { ChatScreen as default } from '@/features/news/chat/ChatScreen';
