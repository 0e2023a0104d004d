import { LinearGradient } from 'expo-linear-gradient';

const START = { x: 0, y: 0.15 };
const END = { x: 1, y: 0.85 };
const FILL = { flex: 1 };

/** What makes a skeleton shine in its middle. */
export function Sheen({ colors }: { colors: [string, string, string] }) {
  return <LinearGradient colors={colors} start={START} end={END} style={FILL} />;
}
