export { Wallet as default } from '@/features/samples/wallet/Wallet';
