import { View } from 'react-native';

import { useCanAccessFeature } from '@/core/access/hooks';
import type { CompetitionRef } from '@/data/competitions/types';
import { useTranslation } from '@/i18n/useTranslation';
import { Eyebrow, IconChip } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { useCompetitionPodium } from '../../hooks';
import type { PodiumEntry } from '../../records/people';
import { medalColor } from '../medals';
import { PersonRow } from './PersonRow';
import { TabCard } from './TabCard';

/** Who won it, for the club and of the rivals. */
export function PodiumTab({ at, onEdit }: { at: CompetitionRef; onEdit: () => void }) {
  const { t } = useTranslation();
  const mayEdit = useCanAccessFeature('competitions.edit');
  const podium = useCompetitionPodium(at, true);
  const rivals = podium.data?.opponentPodium ?? [];
  return (
    <TabCard
      icon="military_tech"
      title={t('competitions.tab.podium')}
      trailing={t('competitions.podium.hint')}
      action={mayEdit && { icon: 'edit', label: t('competitions.podium.record'), onPress: onEdit }}
      query={{ ...podium, data: podium.data?.podium }}
      empty={t('competitions.podium.empty')}
      previewCount={Infinity}
      after={
        rivals.length > 0 && (
          <View style={styles.rivals}>
            <Eyebrow label={t('competitions.podium.rivals')} />
            {rivals.map((entry, index) => (
              <MedalRow key={index} entry={entry} isRival />
            ))}
          </View>
        )
      }
    >
      {(entry, index) => <MedalRow key={index} entry={entry} />}
    </TabCard>
  );
}

function MedalRow({ entry, isRival = false }: { entry: PodiumEntry; isRival?: boolean }) {
  const { t } = useTranslation();
  const { name, photoUrl, position, rank } = entry;
  return (
    <PersonRow
      name={name}
      photoUrl={photoUrl}
      meta={t(`competitions.medal.${position}`)}
      leading={
        isRival ? (
          <IconChip name="shield" size={34} color={colors.muted} background={colors.tintNeutral} />
        ) : (
          <IconChip name="military_tech" size={34} color={colors.navy} background={medalColor(rank)} />
        )
      }
    />
  );
}

const styles = themedStyleSheet((palette) => ({
  rivals: { gap: 8, paddingTop: 14, borderTopWidth: 1, borderTopColor: palette.borderSoft },
}));
