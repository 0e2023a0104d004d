import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { writtenPlace } from '@/i18n/writtenPlace';
import { Card, MetaLine, Pill } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

import { medalColors } from '../parts/medals';
import { TileHead } from '../parts/TileHead';
import type { Finish } from './records';

export function FinishCard({ finish }: { finish: Finish }) {
  const { t } = useTranslation();
  const { name, sport, level, place, medal, where, date } = finish;
  const look = medalColors(medal);
  return (
    <Card padding={13} style={styles.card}>
      <TileHead
        icon="emoji_events"
        {...look}
        title={name || t('athletes.achievements.fallback')}
        detail={inOneLine([sport, t.code('competitions.category', level)])}
      >
        {place !== '' && <Pill {...look} label={writtenPlace(place)} />}
      </TileHead>
      {where !== '' && <MetaLine icon="location_on" text={where} />}
      {date !== '' && <MetaLine icon="calendar_today" text={longDate(date)} />}
    </Card>
  );
}

const styles = themedStyleSheet(() => ({ card: { gap: 7 } }));
