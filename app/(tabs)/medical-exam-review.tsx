export { ExamReviewScreen as default } from '@/features/medical/exams/review/ExamReviewScreen';
