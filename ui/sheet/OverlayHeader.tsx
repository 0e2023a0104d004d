/*
 * Draws the banner at the top of a dialog: an optional icon, a column of texts, and one button
 * that calls `onClose`. The button is made once and `back` decides at which end of the row it
 * stands. The column leaves out what it wasn't given, except that a short bar takes the place of a
 * missing eyebrow. No state is kept here: what is shown comes from the props, and the closing
 * itself is up to the caller.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { IconButton } from '@/ui/base/IconButton';
import { Text } from '@/ui/base/Text';
import { BrandGround } from '@/ui/surface/BrandGround';

import { GlassPill, GlassStatus } from './GlassStatus';
import type { StatusChip } from './tones';

export interface OverlayHeaderProps {
  title: string;
  subtitle?: string;
  /**
   * Drawn in capitals, which changes nothing in a script without them, such as Arabic. An empty
   * string counts as absent, so the bar is drawn.
   */
  eyebrow?: string;
  icon?: IconName;
  iconColor?: string;
  status?: StatusChip;
  /** Short facts under the title. */
  tags?: readonly string[];
  onClose: () => void;
  /**
   * The fallback is the same "close" text for the arrow as for the cross, so give one where the
   * arrow needs other words.
   */
  closeLabel?: string;
  /** It covers the screen: an arrow at its start leads back, in place of the cross. */
  back?: boolean;
  /**
   * Comes after the header's own style and wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
}

/** The head of every dialog: what it is about, and the way out. */
export function OverlayHeader({
  title,
  subtitle,
  eyebrow,
  icon,
  iconColor = colors.gold,
  status,
  tags = [],
  onClose,
  closeLabel,
  back = false,
  style,
}: OverlayHeaderProps) {
  const { t } = useTranslation();
  // Both forms call the same `onClose`; the arrow is only larger, 38 with an icon of 20 against 30
  // with one of 17.
  const wayOut = (
    <IconButton
      icon={back ? 'arrow_back' : 'close'}
      label={closeLabel ?? t('common.close')}
      onPress={onClose}
      size={back ? 38 : 30}
      iconSize={back ? 20 : 17}
      color={colors.onBrand}
      background={colors.brandFillStrong}
    />
  );
  // The children's order is their order in the row: arrow, icon, texts with `back`, otherwise
  // icon, texts, cross. Tags have their own text as key, so a tag may occur only once in the list.
  return (
    <BrandGround style={[styles.header, style]}>
      {back && wayOut}
      {icon ? (
        <View style={styles.icon}>
          <Icon name={icon} size={19} color={iconColor} />
        </View>
      ) : null}
      <View style={styles.texts}>
        {eyebrow ? (
          <Text size="micro" weight="extrabold" tracking={1.6} color={colors.gold} numberOfLines={1}>
            {eyebrow.toUpperCase()}
          </Text>
        ) : (
          <View style={styles.bar} />
        )}
        <Text
          size="heading"
          weight="extrabold"
          tracking={-0.4}
          color={colors.onBrand}
          numberOfLines={4}
          accessibilityRole="header"
        >
          {title}
        </Text>
        {subtitle ? (
          // A question may end in whom it is about.
          <Text size="small" color={colors.onBrandMuted} numberOfLines={4}>
            {subtitle}
          </Text>
        ) : null}
        {status && <GlassStatus status={status} />}
        {tags.length > 0 && (
          <View style={styles.tags}>
            {tags.map((tag) => (
              <GlassPill key={tag} label={tag} />
            ))}
          </View>
        )}
      </View>
      {!back && wayOut}
    </BrandGround>
  );
}

const styles = themedStyleSheet((palette) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    paddingVertical: 18,
    paddingHorizontal: 20,
  },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 38,
    height: 38,
    borderRadius: radius.md,
    borderWidth: 1,
    borderColor: palette.brandBorder,
    backgroundColor: palette.brandFill,
  },
  texts: { flex: 1, gap: 3 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6 },
  bar: { width: 20, height: 3, marginBottom: 3, borderRadius: 2, backgroundColor: palette.gold },
}));
