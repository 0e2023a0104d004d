export { LandingScreen as default } from '@/shell/sign-in/LandingScreen';
