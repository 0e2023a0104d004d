import { View } from 'react-native';

import { countryName } from '@/core/countries/countryNames';
import { listed } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { writtenPlace } from '@/i18n/writtenPlace';
import { DetailGrid, OverlaySection, OverlayNote, PersonIdentity } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

import { winnerInitials } from '../parts/initials';
import { MedalBadge } from '../parts/MedalBadge';
import type { TrophyEntry } from './records';
import { dateOf, winnerName } from './words';

/** One win with all that is known of it. */
export function Achievement({ entry }: { entry: TrophyEntry }) {
  const { t } = useTranslation();
  const { player, medal, event, sport, place, category, location, country } = entry;
  const where = listed([location, countryName(country)]);
  return (
    <>
      <View style={styles.winner}>
        <PersonIdentity
          name={winnerName(entry, t)}
          initials={winnerInitials(player.name)}
          avatarUrl={player.iconUrl}
          meta={player.code && t('trophyTrail.detail.memberId', { id: player.code })}
        />
        <MedalBadge medal={medal} size={38} />
      </View>
      <OverlaySection icon="workspace_premium" title={t('trophyTrail.detail.achievement')} />
      <DetailGrid
        items={[
          { label: t('trophyTrail.detail.event'), value: event || '—', icon: 'emoji_events' },
          { label: t('trophyTrail.detail.sport'), value: sport?.name || '—', icon: 'sports' },
          { label: t('trophyTrail.detail.place'), value: writtenPlace(place) || '—', icon: 'military_tech' },
          { label: t('trophyTrail.detail.date'), value: dateOf(entry) || '—', icon: 'event' },
          {
            label: t('trophyTrail.detail.category'),
            value: t.code('competitions.category', category) || '—',
            icon: 'category',
          },
          { label: t('trophyTrail.detail.location'), value: where || '—', icon: 'place' },
        ]}
      />
      {country === '' && <OverlayNote icon="info">{t('trophyTrail.detail.internalNote')}</OverlayNote>}
    </>
  );
}

const styles = themedStyleSheet(() => ({
  winner: { flexDirection: 'row', alignItems: 'center', gap: 12 },
}));
