export { SupportDesk as default } from '@/features/crm/support/SupportDesk';
