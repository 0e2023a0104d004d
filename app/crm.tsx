export { HubScreen as default } from '@/features/crm/hub/HubScreen';
