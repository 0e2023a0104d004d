export { QrCodesScreen as default } from '@/features/qrcodes/QrCodesScreen';
