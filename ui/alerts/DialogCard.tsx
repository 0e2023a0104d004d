import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Picture } from '@/ui/base/Picture';
import { DashedRing } from '@/ui/surface/DashedRing';
import { RaisedCard } from '@/ui/surface/RaisedCard';
import { brandAssets, colors, themedStyleSheet } from '@/theme';

interface Props {
  kind: 'info' | 'danger';
  icon?: IconName;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The card of alerts and of the crash page: the club's band, and a mark that says how serious it is. */
export function DialogCard({ kind, icon, style, children }: Props) {
  const danger = kind === 'danger';
  const ink = danger ? colors.red : colors.gold;
  return (
    <RaisedCard rounded={26} style={style}>
      <LinearGradient
        colors={[colors.navyLight, colors.navyDeep]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={styles.band}
      >
        <Picture source={brandAssets.crest} contentFit="contain" style={styles.crest} />
      </LinearGradient>
      <View style={styles.body}>
        <View style={styles.mark}>
          <DashedRing size={68} beads={13} color={ink} />
          <View style={[styles.disc, danger ? styles.dangerDisc : styles.infoDisc]}>
            <Icon name={icon ?? (danger ? 'warning' : 'info')} size={22} color={ink} />
          </View>
        </View>
        {children}
      </View>
    </RaisedCard>
  );
}

const styles = themedStyleSheet((palette) => ({
  band: { height: 56, alignItems: 'center', overflow: 'hidden' },
  crest: { width: 100, height: 100, marginTop: -30, opacity: 0.14 },
  body: { flexShrink: 1, alignItems: 'center', marginTop: -32, paddingHorizontal: 20, paddingBottom: 20 },
  mark: { width: 68, height: 68, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: 46,
    height: 46,
    borderRadius: 23,
    borderWidth: 3,
    alignItems: 'center',
    justifyContent: 'center',
  },
  infoDisc: { backgroundColor: palette.navy, borderColor: palette.surface },
  dangerDisc: { backgroundColor: palette.surface, borderColor: palette.tintRed },
}));
