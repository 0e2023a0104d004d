import { Platform } from 'react-native';
import type { ViewStyle } from 'react-native';

export type Shadow = Pick<ViewStyle, 'elevation' | 'boxShadow'>;
export type Shadows = Record<'card' | 'lifted' | 'nav', Shadow>;

/** Only Android draws an elevation by itself; elsewhere the same height is drawn as a soft shadow. */
const raised = (elevation: number, boxShadow: string): Shadow =>
  Platform.OS === 'android' ? { elevation } : { elevation, boxShadow };

export const createShadows = (): Shadows => ({
  card: raised(2, '0px 1px 3px rgba(14, 35, 53, 0.07)'),
  lifted: raised(4, '0px 4px 12px rgba(14, 35, 53, 0.10)'),
  nav: raised(14, '0px 10px 28px rgba(14, 35, 53, 0.16)'),
});
