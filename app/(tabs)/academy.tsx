export { Academy as default } from '@/features/home/samples/Academy';
