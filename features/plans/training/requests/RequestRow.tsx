import { memo } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { MetaLine, TonePill } from '@/shell/uiKit';

import { PlanRow } from '../PlanRow';
import type { PlanRequest } from '../records/requests';
import { formatDate, statusOf, teamOf, titleOf } from '../words';

interface Props {
  request: PlanRequest;
  onPress: (request: PlanRequest) => void;
  onLongPress?: (request: PlanRequest) => void;
}

/** What a coach has asked for, and where it stands. */
export const RequestRow = memo(function RequestRow({ request, onPress, onLongPress }: Props) {
  const { t } = useTranslation();
  const filed = formatDate(request.createdAt, t);
  return (
    <PlanRow
      coach={request.requesterName}
      team={teamOf(request)}
      title={titleOf(request, t)}
      isAi={request.isAi}
      onPress={() => onPress(request)}
      onLongPress={onLongPress && !request.noId ? () => onLongPress(request) : undefined}
      hint={t('trainingPlanner.requests.a11yOpenHint')}
    >
      <TonePill {...statusOf(request, t)} />
      {filed !== '' && <MetaLine icon="schedule" text={filed} />}
    </PlanRow>
  );
});
