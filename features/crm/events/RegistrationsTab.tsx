import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { askFirst, failureMessage, IconChip, statusTone } from '@/shell/uiKit';
import { colors } from '@/theme';

import { DeskFilter } from '../desk/DeskFilter';
import { DeskRows } from '../desk/DeskRows';
import { RecordCard } from '../desk/RecordCard';
import type { DeskList } from '../desk/useDeskList';
import { useCollectPayment } from './hooks';
import { PAYMENT_STATUSES } from './records';
import type { EventRegistration } from './records';

interface Props {
  list: DeskList<EventRegistration, { payment_status: string }>;
}

export function RegistrationsTab({ list }: Props) {
  const { t } = useTranslation();
  const { mutateAsync: collect } = useCollectPayment();
  const askToCollect = ({ id, amount, memberName }: EventRegistration) =>
    askFirst({
      title: t('crm.events.collectTitle'),
      message: t('crm.events.collectBody', { amount, name: memberName || '—' }),
      answer: t('crm.events.collectCta'),
      destructive: false,
      act: () => collect(id),
      failTitle: t('crm.events.couldNotCollect'),
      failText: failureMessage,
    });
  return (
    <DeskRows
      list={list}
      filters={
        <DeskFilter
          list={list}
          by="payment_status"
          allLabel={t('common.all')}
          options={PAYMENT_STATUSES.map((value) => ({ value, label: t(`crm.events.payment.${value}`) }))}
        />
      }
      title={t('crm.events.registrationsTitle')}
      loadingLabel={t('crm.events.loadingRegistrations')}
      empty={{
        icon: 'how_to_reg',
        title: t('crm.events.noRegistrationsTitle'),
        hint: t('crm.events.noRegistrationsHint'),
      }}
    >
      {(registration) => (
        <RegistrationRow registration={registration} onCollect={() => askToCollect(registration)} />
      )}
    </DeskRows>
  );
}

interface RowProps {
  registration: EventRegistration;
  onCollect: () => void;
}

function RegistrationRow({ registration, onCollect }: RowProps) {
  const { t } = useTranslation();
  const { paymentStatus, noId, amount } = registration;
  const isPaid = paymentStatus === 'paid';
  const look = isPaid
    ? { color: colors.greenDeep, background: colors.tintGreen }
    : { color: colors.orange, background: colors.tintOrange };
  return (
    <RecordCard
      mark={<IconChip name="confirmation_number" size={42} {...look} />}
      title={registration.memberName}
      detail={registration.eventTitle}
      status={{ label: t.code('crm.events.payment', paymentStatus), tone: statusTone(paymentStatus) }}
      facts={[
        { icon: 'schedule', text: longDate(registration.registeredAt) },
        { icon: 'payments', text: t('crm.events.amountValue', { amount }) },
      ]}
      action={
        isPaid || noId
          ? undefined
          : { icon: 'point_of_sale', label: t('crm.events.collectCta'), onPress: onCollect }
      }
    />
  );
}
