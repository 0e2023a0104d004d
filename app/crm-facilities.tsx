export { FacilitiesDesk as default } from '@/features/crm/facilities/FacilitiesDesk';
