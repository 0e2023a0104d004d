import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { Avatar } from '@/ui/dashboard/Avatar';

interface Props {
  initials?: string;
  uri?: string | null;
  size: number;
}

/** The user's photo, else the initials, else anybody's outline. */
export function UserPhoto({ initials, uri, size }: Props) {
  const rounded = size / 2;
  if (initials || uri) return <Avatar initials={initials ?? ''} uri={uri} size={size} rounded={rounded} />;
  const disc = { width: size, height: size, borderRadius: rounded, backgroundColor: colors.navy };
  return (
    <View style={[styles.disc, disc]}>
      <Icon name="person" size={size * 0.56} color={colors.onBrand} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center' },
});
