export { EvaluationsScreen as default } from '@/features/evaluations/EvaluationsScreen';
