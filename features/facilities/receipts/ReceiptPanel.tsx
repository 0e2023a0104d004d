import { View } from 'react-native';

import { formatSpan } from '@/core/dates/timeValues';
import { localised } from '@/i18n/localised';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, Icon, Pill, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import type { BookedUnit, Receipt } from '../records/basket';
import { modeIcon, money, unitAndDay } from '../words';
import { statusText, toneOf } from './status';

/** What was booked and how it is paid, as on the slip of a till. */
export function ReceiptPanel({ receipt }: { receipt: Receipt }) {
  const { t } = useTranslation();
  const { color, background } = toneOf(receipt);
  const { status, declineReason, paidAmount } = receipt;
  return (
    <Card style={styles.slip}>
      <View aria-hidden style={styles.tear}>
        {Array.from({ length: 26 }, (_, notch) => (
          <View key={notch} style={styles.notch} />
        ))}
      </View>
      <View style={styles.head}>
        <Text size="micro" weight="bold" tracking={2} color={colors.muted}>
          {t('facilities.receipt.title').toUpperCase()}
        </Text>
        <Text size="figure" weight="extrabold" selectable>
          {receipt.number}
        </Text>
        <Pill
          label={statusText(receipt, t)}
          color={color}
          background={background}
          dotColor={color}
          style={styles.status}
        />
      </View>
      <View style={styles.rule} />
      {receipt.lines.map((line, place) => (
        <Line key={line.id || place} line={line} />
      ))}
      <View style={styles.rule} />
      <View style={styles.facts}>
        <Fact label={t('facilities.receipt.price')} value={money(receipt.total, t)} strong />
        <Fact label={t('facilities.receipt.paymentMethod')} value={receipt.paymentMethodName} />
        {!receipt.gatewayIsManual && (
          <Fact label={t('facilities.receipt.provider')} value={receipt.gatewayName} />
        )}
        <Fact label={t('facilities.receipt.invoiceStatus')} value={receipt.orderStatus} />
        <Fact label={t('facilities.receipt.providerReference')} value={receipt.orderReference} />
        <Fact label={t('facilities.receipt.paidAmount')} value={paidAmount && money(paidAmount, t)} />
      </View>
      {status === 'awaiting_payment' && (
        <FootNote icon="storefront" ink={color} ground={background}>
          {t('facilities.receipt.quoteAtDesk')}
        </FootNote>
      )}
      {status === 'declined' && declineReason ? (
        <FootNote icon="error" ink={color} ground={background}>
          {declineReason}
        </FootNote>
      ) : null}
    </Card>
  );
}

function Line({ line }: { line: BookedUnit }) {
  const { t } = useTranslation();
  const where = unitAndDay(line);
  return (
    <View accessible style={styles.line}>
      <Icon name={modeIcon[line.mode]} size={18} color={colors.brandInk} />
      <View style={styles.words}>
        <Text weight="bold" numberOfLines={1}>
          {localised(line.serviceName, line.serviceNameAr)}
        </Text>
        {where ? (
          <Text size="small" color={colors.muted}>
            {where}
          </Text>
        ) : null}
        {line.fromHour ? (
          <Text size="small" weight="bold">
            {formatSpan(line.fromHour, line.toHour)}
          </Text>
        ) : null}
      </View>
      <Text weight="extrabold">{money(line.totalPrice, t)}</Text>
    </View>
  );
}

function Fact({ label, value, strong = false }: { label: string; value: string; strong?: boolean }) {
  if (!value) return null;
  return (
    <View accessible style={styles.fact}>
      <Text size="micro" weight="bold" tracking={0.6} color={colors.muted}>
        {label.toUpperCase()}
      </Text>
      <View style={styles.leader} />
      <Text size={strong ? 'title' : 'small'} weight={strong ? 'extrabold' : 'bold'}>
        {value}
      </Text>
    </View>
  );
}

interface FootNoteProps {
  icon: IconName;
  ink: string;
  ground: string;
  children: string;
}

const FootNote = ({ icon, ink, ground, children }: FootNoteProps) => (
  <View style={[styles.foot, { backgroundColor: ground }]}>
    <Icon name={icon} size={16} color={ink} />
    <Text size="small" weight="bold" color={ink} style={styles.words}>
      {children}
    </Text>
  </View>
);

const styles = themedStyleSheet((palette) => ({
  slip: { gap: 14, overflow: 'hidden' },
  tear: {
    position: 'absolute',
    top: -5,
    start: 0,
    end: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  notch: { width: 10, height: 10, borderRadius: 5, backgroundColor: palette.canvas },
  head: { alignItems: 'center', gap: 5, marginTop: 6 },
  status: { alignSelf: 'center' },
  rule: { height: 1, borderTopWidth: 1, borderStyle: 'dashed', borderColor: palette.borderStrong },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, gap: 1 },
  facts: { gap: 9 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  leader: { flex: 1, borderTopWidth: 1, borderStyle: 'dotted', borderColor: palette.borderStrong },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 9, padding: 11, borderRadius: radius.md },
}));
