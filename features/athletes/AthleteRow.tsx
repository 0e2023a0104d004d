import { View } from 'react-native';

import type { Athlete } from '@/data/players/records';
import { genderWord, measureText } from '@/data/players/words';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { heardAs, Icon, PeopleCard, Pill, Text } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  athlete: Athlete;
  color: string | undefined;
}

export function AthleteRow({ athlete, color }: Props) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const { sport, phone, category, starred } = athlete;
  return (
    <PeopleCard
      lifted
      marked
      person={athlete}
      onOpen={wayTo('/player-detail', athlete)}
      color={color}
      details={sport !== '' && <Pill label={sport} background={colors.tintBlue} color={colors.blueDeep} />}
      actions={
        <View {...(starred && heardAs(t('athletes.starCategory.starred')))}>
          <Icon
            name={starred ? 'star' : 'star_border'}
            size={22}
            color={starred ? colors.accentInk : colors.faint}
          />
        </View>
      }
    >
      <View style={styles.facts}>
        {phone !== '' && (
          <View style={styles.phone}>
            <Icon name="call" size={13} color={colors.mutedAlt} />
            <Text size="micro" weight="bold" color={colors.muted}>
              {t('athletes.meta.phone')}
            </Text>
            <Text size="small" weight="semibold" numberOfLines={1} style={styles.number}>
              {phone}
            </Text>
          </View>
        )}
        <MetaBox label={t('athletes.meta.dob')} value={longDate(athlete.dob)} />
        <MetaBox label={t('athletes.meta.nationalId')} value={athlete.nationalId} />
        <MetaBox label={t('athletes.meta.gender')} value={genderWord(athlete.gender, t)} />
        <MetaBox
          label={t('athletes.meta.category')}
          value={category === '—' ? category : t('athletes.categoryShort', { value: category })}
        />
        <MetaBox label={t('athletes.meta.height')} value={measureText(athlete.height, t)} />
        <MetaBox label={t('athletes.meta.weight')} value={measureText(athlete.weight, t)} />
      </View>
    </PeopleCard>
  );
}

function MetaBox({ label, value }: { label: string; value: string }) {
  return (
    <View style={styles.fact}>
      <Text size="micro" weight="bold" color={colors.muted} numberOfLines={1}>
        {label}
      </Text>
      <Text size="small" weight="semibold" numberOfLines={1}>
        {value}
      </Text>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 8,
    marginTop: 10,
    paddingTop: 10,
    borderTopWidth: 1,
    borderColor: palette.borderSoft,
  },
  phone: { flexDirection: 'row', alignItems: 'center', gap: 5, width: '100%' },
  number: { flexShrink: 1, writingDirection: 'ltr' },
  fact: { width: '50%', gap: 1, paddingEnd: 8 },
}));
