export { AttendanceScreen as default } from '@/features/sports/attendance/AttendanceScreen';
