export { VolunteersDesk as default } from '@/features/crm/volunteers/VolunteersDesk';
