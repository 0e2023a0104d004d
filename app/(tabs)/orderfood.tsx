export { OrderFood as default } from '@/features/samples/OrderFood';
