export { Contracts as default } from '@/features/staff/contracts/Contracts';
