export { EventsScreen as default } from '@/features/planner/events/EventsScreen';
