import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useScreenSpace } from '@/ui/form/select/screenSpace';

/** The height of the shown keyboard; 0 when there is none. */
export const useKeyboardInset = (): number => useScreenSpace().keyboard;

/** What a panel at the bottom edge leaves free for the phone's own bar. */
export const useSheetBottomInset = (): number => useSafeAreaInsets().bottom;
