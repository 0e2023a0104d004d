export { SystemUserDetailScreen as default } from '@/features/staff/profile/SystemUserDetailScreen';
