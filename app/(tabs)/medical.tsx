export { MedicalScreen as default } from '@/features/medical/MedicalScreen';
