export { Academy as default } from '@/features/samples/Academy';
