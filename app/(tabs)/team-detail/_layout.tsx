export { DetailStack as default } from '@/shell/chrome/DetailStack';
