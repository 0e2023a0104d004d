import { maskCardExpiry } from '@/core/dates/dateValues';
import {
  FieldLabel,
  FieldPair,
  FormCheckbox,
  FormModal,
  FormSection,
  FormTextInput,
  useFormValues,
  withoutSave,
} from '@/shell/uiKit';

import { AmountChips } from './AmountChips';
import { MethodCards } from './MethodCards';
import type { Method } from './MethodCards';

const EMPTY = {
  amount: '200',
  method: 'card' as Method,
  number: '',
  holder: '',
  expiry: '',
  cvv: '',
  save: false,
};

interface Props {
  visible: boolean;
  onClose: () => void;
  onConfirm: (topUp: { amount: number; method: Method }) => void;
}

export function TopUpModal({ visible, onClose, onConfirm }: Props) {
  const form = useFormValues(visible, EMPTY, 'new');
  const { values, change } = form;
  const { method, number, holder, expiry, cvv } = values;
  const amount = Number(values.amount);
  const isPaid = method !== 'card' || [number, holder, expiry, cvv].every((text) => text.trim());
  const isAmount = Number.isFinite(amount) && amount > 0;
  return (
    <FormModal
      form={form}
      saving={withoutSave(onClose)}
      onSubmit={() => onConfirm({ amount, method })}
      title="Top Up"
      subtitle="Manage balance, top-ups, transactions, and family accounts"
      eyebrow="Wallet"
      icon="add_card"
      submitLabel="Confirm Top-Up"
      submitAccessibilityLabel="Confirm top-up"
      canSubmit={isAmount && isPaid}
    >
      <FormTextInput
        label="Amount (EGP)"
        required
        keyboardType="numeric"
        value={values.amount}
        onChangeText={(text) => change({ amount: text })}
        error={values.amount && !isAmount ? 'Enter an amount above 0.' : undefined}
      />
      <AmountChips value={values.amount} onChange={(text) => change({ amount: text })} />
      <FieldLabel required>Method</FieldLabel>
      <MethodCards value={method} onChange={(next) => change({ method: next })} />
      {method === 'card' && (
        <>
          <FormSection icon="credit_card" title="Card Details" />
          <FormTextInput
            label="Card Number"
            required
            placeholder="1234 5678 9012 3456"
            keyboardType="number-pad"
            value={number}
            onChangeText={(text) => change({ number: text })}
          />
          <FormTextInput
            label="Cardholder Name"
            required
            placeholder="As shown on card"
            value={holder}
            onChangeText={(text) => change({ holder: text })}
          />
          <FieldPair>
            <FormTextInput
              label="Expiry"
              required
              placeholder="MM/YY"
              inputMode="numeric"
              value={expiry}
              onChangeText={(text) => change({ expiry: maskCardExpiry(text) })}
            />
            <FormTextInput
              label="CVV"
              required
              placeholder="123"
              keyboardType="number-pad"
              value={cvv}
              onChangeText={(text) => change({ cvv: text })}
            />
          </FieldPair>
          <FormCheckbox
            label="Save card for future payments"
            value={values.save}
            onValueChange={(save) => change({ save })}
          />
        </>
      )}
    </FormModal>
  );
}
