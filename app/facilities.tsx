export { FacilitiesScreen as default } from '@/features/facilities/FacilitiesScreen';
