import { StyleSheet, View } from 'react-native';

import type { Player } from '@/data/players/records';
import { useTranslation } from '@/i18n/useTranslation';
import { CardButtons, IconButton, PeopleCard, PhoneLine, Pill } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors } from '@/theme';

interface Props {
  player: Player;
  color: string | undefined;
  onStar: () => void;
  /** Absent for those who may do nothing with a player. */
  onMenu?: () => void;
}

export function PlayerRow({ player, color, onStar, onMenu }: Props) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const { name, phone, sport, sports, category, categoryId, starred } = player;
  const hasStar = starred || category !== '' || categoryId !== '';
  return (
    <PeopleCard
      person={player}
      onOpen={wayTo('/player-detail', player)}
      color={color}
      marked={!onMenu}
      details={
        <>
          {phone !== '' && <PhoneLine phone={phone} />}
          <View style={styles.pills}>
            {category !== '' && (
              <Pill
                icon="workspace_premium"
                label={category}
                background={colors.tintGold}
                color={colors.accentInk}
              />
            )}
            {sport !== '' && <Pill label={sport} background={colors.tintBlue} color={colors.blueDeep} />}
            {sports.length > 1 && (
              <Pill label={`+${sports.length - 1}`} background={colors.tintNeutral} color={colors.inkSoft} />
            )}
          </View>
        </>
      }
      actions={
        !player.noId && (
          <CardButtons>
            <IconButton
              icon={hasStar ? 'star' : 'star_border'}
              iconSize={24}
              color={hasStar ? colors.accentInk : colors.faint}
              label={
                category
                  ? t('athletes.starCategoryEditA11y', { category })
                  : t('athletes.starCategory.noCategory')
              }
              onPress={onStar}
            />
            {onMenu && (
              <IconButton
                icon="more_vert"
                color={colors.mutedAlt}
                label={t('athletes.a11y.playerActions', { name })}
                onPress={onMenu}
              />
            )}
          </CardButtons>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 5, marginTop: 2 },
});
