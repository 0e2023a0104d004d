export { OrderFood as default } from '@/features/home/samples/OrderFood';
