export { Wallet as default } from '@/features/home/samples/wallet/Wallet';
