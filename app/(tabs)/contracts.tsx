export { Contracts as default } from '@/features/contracts/Contracts';
