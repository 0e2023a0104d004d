import { View } from 'react-native';

import { useCourts } from '@/data/courts/hooks';
import type { Court } from '@/data/courts/records';
import type { NamedOption } from '@/data/shared/options';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FieldLabel, FormHint } from '@/shell/uiKit';

interface Props {
  /** What a court must suit; what is empty leaves it open, except for the sport. */
  sportId: string;
  classificationId: string;
  branch: NamedOption;
  /** The id; empty until one is chosen. */
  value: string;
  onChange: (id: string) => void;
}

/** The team's branch may be known by its name alone. */
const isIn = ({ id, name }: NamedOption, court: Court) =>
  id ? court.branchId === id : !name || court.branch === name;

export function CourtField({ sportId, classificationId, branch, value, onChange }: Props) {
  const { t } = useTranslation();
  const courts = useCourts({ sportId }, sportId !== '');
  const suitable = courts.data?.filter(
    (court) =>
      !court.noId &&
      isIn(branch, court) &&
      (!classificationId || court.classificationIds.includes(classificationId)),
  );
  if (sportId === '' || suitable?.length === 0) {
    return (
      <View>
        <FieldLabel>{t('sports.teamDetail.court')}</FieldLabel>
        <FormHint tone="error">
          {t(
            classificationId
              ? 'sports.teamDetail.noCourtsForClassification'
              : 'sports.teamDetail.noCourtsForSport',
          )}
        </FormHint>
      </View>
    );
  }
  return (
    <ChoiceSelect
      label={t('sports.teamDetail.court')}
      placeholder={t('sports.teamDetail.selectCourt')}
      choices={(suitable ?? []).map(({ id, name, branch }) => ({ id, name, detail: branch }))}
      query={courts}
      value={value}
      onChange={onChange}
    />
  );
}
