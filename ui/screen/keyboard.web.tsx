import { Fragment } from 'react';

export { ScrollView as KeyboardScrollView, View as KeyboardRoom } from 'react-native';

/** A browser makes room for its keyboard by itself. */
export const KeyboardProvider = Fragment;
