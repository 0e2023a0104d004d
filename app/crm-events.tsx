export { EventsDesk as default } from '@/features/crm/events/EventsDesk';
