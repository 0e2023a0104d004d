export { SystemUserDetailScreen as default } from '@/features/staff/SystemUserDetailScreen';
