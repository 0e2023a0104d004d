export { AiPlansScreen as default } from '@/features/plans/ai/AiPlansScreen';
