export { cubicBezier, useReducedMotion } from 'react-native-reanimated';
