export { ClubMemberDetailScreen as default } from '@/features/members/detail/ClubMemberDetailScreen';
