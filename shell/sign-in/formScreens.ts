/** The screens that know the phone numbers of the world. */
export { AccountActivationScreen } from './AccountActivationScreen';
export { ForgotPasswordScreen } from './ForgotPasswordScreen';
export { LoginScreen } from './LoginScreen';
