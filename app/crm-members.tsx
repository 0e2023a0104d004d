export { MembersDesk as default } from '@/features/crm/members/MembersDesk';
