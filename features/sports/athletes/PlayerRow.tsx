/*
 * Draws one player as a PersonCard, filling its two slots: phone and pills under the name, star
 * and menu buttons at the end. It keeps no state; taps go straight to the caller's callbacks. A
 * player marked noId gets neither button, whatever callbacks were passed.
 */
import { Pressable, View } from 'react-native';

import type { Player } from '@/data/players/records';
import { useTranslation } from '@/i18n/useTranslation';
import { colors, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Pill } from '@/ui/surface/Pill';

import { PersonCard } from './people/PersonCard';
import { PhoneLine } from './people/PhoneLine';

interface Props {
  player: Player;
  /**
   * PersonCard picks the avatar colour from this, modulo its seven colours: place 8 takes index 1,
   * the green one.
   */
  place: number;
  onStar: () => void;
  /** Absent for those who may do nothing with a player. */
  onMenu?: () => void;
}

/**
 * Without onMenu the card may show its chevron in the place of the menu button. The second pill
 * counts the sports beyond one, so three sports give "+2" and a single one gives no such pill.
 */
export function PlayerRow({ player, place, onStar, onMenu }: Props) {
  const { t } = useTranslation();
  const { name, phone, sport, sports, category, categoryId, starred } = player;
  // Any one of the three signs fills the star: an unstarred player with an empty category but a
  // categoryId still gets the gold one.
  const hasStar = starred || category !== '' || categoryId !== '';
  return (
    <PersonCard
      person={player}
      place={place}
      marked={!onMenu}
      details={
        <>
          {phone !== '' && <PhoneLine phone={phone} />}
          <View style={styles.pills}>
            {sport !== '' && <Pill label={sport} background={colors.tintBlue} color={colors.blueDeep} />}
            {sports.length > 1 && (
              <Pill label={`+${sports.length - 1}`} background={colors.tintNeutral} color={colors.muted} />
            )}
            {category !== '' && (
              <Pill
                icon="workspace_premium"
                label={category}
                background={colors.tintGold}
                color={colors.accentInk}
              />
            )}
          </View>
        </>
      }
      actions={
        !player.noId && (
          <View style={styles.buttons}>
            <RowButton
              icon={hasStar ? 'star' : 'star_border'}
              color={hasStar ? colors.accentInk : colors.faint}
              label={
                category
                  ? t('athletes.starCategoryEditA11y', { category })
                  : t('athletes.starCategory.noCategory')
              }
              onPress={onStar}
            />
            {onMenu && (
              <RowButton
                icon="more_vert"
                color={colors.mutedAlt}
                label={t('athletes.a11y.playerActions', { name })}
                onPress={onMenu}
              />
            )}
          </View>
        )
      }
    />
  );
}

interface ButtonProps {
  icon: IconName;
  color: string;
  /**
   * Spoken by screen readers; the button itself draws nothing but the icon.
   */
  label: string;
  onPress: () => void;
}

function RowButton({ icon, color, label, onPress }: ButtonProps) {
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={label}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Icon name={icon} size={24} color={color} />
    </Pressable>
  );
}

/**
 * A 24 wide icon centred in a 44 wide button leaves (44 - 24) / 2 = 10 on each side, which is what
 * marginEnd takes back. Change one of these sizes and the margin has to follow.
 */
const styles = themedStyleSheet(() => ({
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 5, marginTop: 2 },
  // Their icons, not their room to touch, end where the card's content does.
  buttons: { flexDirection: 'row', marginEnd: -10 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
}));
