import Constants from 'expo-constants';

import brand from './brand.json';

/** The sample club's own address: a build that names no server is a developer's. */
const LOCAL_CLUB = 'http://localhost:4010';

const settings = Constants.expoConfig?.extra ?? {};

export const APP_ENV: 'production' | 'staging' = settings.appEnv === 'production' ? 'production' : 'staging';
export const IS_PRODUCTION = APP_ENV === 'production';

/** Scheme and host without a trailing "/": paths begin with one. */
export const API_URL: string = settings.apiUrl || LOCAL_CLUB;
export const PRIVACY_URL: string = settings.privacyUrl || 'https://example.com/privacy';
export const BRAND: string = brand.id;
