import { View } from 'react-native';

/** The gradient of the phones would measure each box and draw it again, just when the content comes in. */
export function Sheen({ colors }: { colors: [string, string, string] }) {
  const style = { flex: 1, backgroundImage: `linear-gradient(100deg, ${colors.join()})` } as object;
  return <View style={style} />;
}
