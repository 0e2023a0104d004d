import { memo } from 'react';
import { View } from 'react-native';

import type { PlanRequest } from '@/data/plans/training/records/requests';
import { useTranslation } from '@/i18n/useTranslation';
import { MetaLine, PersonIdentity, RowCard, Text, TonePill } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

import { GeneratedMark } from '../GeneratedMark';
import { dateOnly, statusOf, teamOf, titleOf } from '../words';

interface Props {
  request: PlanRequest;
  onPress: (request: PlanRequest) => void;
  onLongPress?: (request: PlanRequest) => void;
}

/** What a coach has asked for, and where it stands. */
export const RequestRow = memo(function RequestRow({ request, onPress, onLongPress }: Props) {
  const { t } = useTranslation();
  const filed = dateOnly(request.createdAt);
  const title = titleOf(request, t);
  return (
    <RowCard
      onPress={() => onPress(request)}
      onLongPress={onLongPress && !request.noId ? () => onLongPress(request) : undefined}
      accessibilityHint={t('trainingPlanner.requests.a11yOpenHint')}
      actionsLabel={t('kit.actionsFor', { name: title })}
    >
      <View style={styles.line}>
        <PersonIdentity name={request.requesterName} meta={teamOf(request)} />
        {request.isAi && <GeneratedMark />}
      </View>
      <Text weight="bold" numberOfLines={2}>
        {title}
      </Text>
      <View style={styles.facts}>
        <TonePill {...statusOf(request, t)} />
        {filed !== '' && <MetaLine icon="schedule" text={filed} />}
      </View>
    </RowCard>
  );
});

const styles = themedStyleSheet((palette) => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  facts: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 10,
    borderTopWidth: 1,
    borderTopColor: palette.borderSoft,
  },
}));
