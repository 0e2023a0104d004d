import { Platform } from 'react-native';

/**
 * An iPhone's screen presents one dialog at a time, and so does each dialog; the next one only when that has gone. What comes
 * earlier never shows, and what closes while it presents another one stays, empty, above everything.
 */
export const dialogsWait = Platform.OS === 'ios';
