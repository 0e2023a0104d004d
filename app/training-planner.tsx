export { TrainingPlannerScreen as default } from '@/features/plans/training/TrainingPlannerScreen';
