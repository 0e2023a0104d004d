import { View } from 'react-native';

import type { Athlete } from '@/data/players/records';
import { genderWord, measureText } from '@/data/players/words';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { heardAs, Icon, PeopleCard, PhoneLine, Pill, Text, useIsNarrow } from '@/shell/uiKit';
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
      details={
        <View style={styles.details}>
          {sport !== '' && <Pill label={sport} background={colors.tintBlue} color={colors.blueDeep} />}
          {phone !== '' && <PhoneLine phone={phone} />}
        </View>
      }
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
        <MetaBox label={t('athletes.meta.dob')} value={longDate(athlete.dob)} />
        <MetaBox wide label={t('athletes.meta.nationalId')} value={athlete.nationalId} />
        <MetaBox label={t('athletes.meta.gender')} value={genderWord(athlete.gender, t)} />
        <MetaBox
          label={t('athletes.meta.category')}
          value={category === '—' ? category : t('athletes.categoryShort', { value: category })}
        />
        <MetaBox wide label={t('athletes.meta.height')} value={measureText(athlete.height, t)} />
        <MetaBox label={t('athletes.meta.weight')} value={measureText(athlete.weight, t)} />
      </View>
    </PeopleCard>
  );
}

function MetaBox({ label, value, wide }: { label: string; value: string; wide?: boolean }) {
  const isNarrow = useIsNarrow();
  return (
    <View style={[styles.fact, wide && styles.wide, isNarrow && styles.half]}>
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
  details: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 3 },
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 8,
    marginTop: 10,
    paddingTop: 10,
    borderTopWidth: 1,
    borderColor: palette.borderSoft,
  },
  fact: { width: '31%', gap: 1, paddingEnd: 4 },
  // A national id has fourteen digits.
  wide: { width: '38%' },
  half: { width: '50%' },
}));
