import { memo } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { heardAs, IconChip, MetaLine, TonePill } from '@/shell/uiKit';
import { colors } from '@/theme';

import { PlanRow } from '../PlanRow';
import type { PlanRequest } from '../records/requests';
import { statusOf, teamOf, titleOf } from '../words';

interface Props {
  request: PlanRequest;
  onPress: (request: PlanRequest) => void;
  onLongPress?: (request: PlanRequest) => void;
}

/** What a coach has asked for, and where it stands. */
export const RequestRow = memo(function RequestRow({ request, onPress, onLongPress }: Props) {
  const { t } = useTranslation();
  const filed = longDate(request.createdAt);
  return (
    <PlanRow
      coach={request.requesterName}
      team={teamOf(request)}
      title={titleOf(request, t)}
      mark={
        request.isAi && (
          <View {...heardAs(t('trainingPlanner.plans.aiBadge'))}>
            <IconChip
              name="smart_toy"
              size={28}
              rounded={14}
              color={colors.purple}
              background={colors.tintPurple}
            />
          </View>
        )
      }
      onPress={() => onPress(request)}
      onLongPress={onLongPress && !request.noId ? () => onLongPress(request) : undefined}
      hint={t('trainingPlanner.requests.a11yOpenHint')}
    >
      <TonePill {...statusOf(request, t)} />
      {filed !== '' && <MetaLine icon="schedule" text={filed} />}
    </PlanRow>
  );
});
