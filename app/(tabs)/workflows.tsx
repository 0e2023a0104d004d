export { WorkflowsScreen as default } from '@/features/workflows/WorkflowsScreen';
