import type { PlannerEvent } from '@/data/calendar/events';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { DetailRow, DetailSheet, OverlaySection, Text } from '@/shell/uiKit';

import { daysOf, factsOf, timesOf } from './facts';

interface Props {
  /** The sheet is open while there is one. */
  event: PlannerEvent | undefined;
  onClose: () => void;
}

export function EventSheet({ event, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <DetailSheet
      visible={event !== undefined}
      onClose={onClose}
      icon="event"
      eyebrow={event?.type || t('planner.event')}
      title={event?.title ?? ''}
      subtitle={event && inOneLine([daysOf(event), timesOf(event)])}
      status={event?.status ? { label: event.status } : undefined}
    >
      {event && (
        <>
          {factsOf(event, t).map((fact) => (
            <DetailRow key={fact.label} {...fact} />
          ))}
          {event.description !== '' && (
            <>
              <OverlaySection icon="notes" title={t('planner.description')} />
              <Text>{event.description}</Text>
            </>
          )}
        </>
      )}
    </DetailSheet>
  );
}
