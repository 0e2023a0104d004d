import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { grouped } from '@/core/words/numbers';
import { currencySign } from '@/i18n/currency';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Facts, PersonIdentity, RowCard, TonePill } from '@/shell/uiKit';
import { useRoleName } from '@/shell/useRoleName';

import type { Contract } from './records';

interface Props {
  contract: Contract;
  /** Behind the initials. */
  color: string;
  /** Shows what can be done with it. */
  onOpen: (contract: Contract) => void;
}

export const ContractRow = memo(function ContractRow({ contract, color, onOpen }: Props) {
  const { t } = useTranslation();
  const { memberName, title, status, noId } = contract;
  const open = noId ? undefined : () => onOpen(contract);
  const code = status.toLowerCase();
  const kind = useRoleName(contract.userType) || contract.contractType;
  return (
    <RowCard
      onPress={open}
      onLongPress={open}
      accessibilityHint={open && t('contracts.contractActions')}
      actionsLabel={t('contracts.actionsFor', { name: memberName || title })}
      head={
        <View style={styles.line}>
          <PersonIdentity name={memberName || '—'} color={color} meta={title || '—'} />
          {kind !== '' && (
            <View>
              <TonePill tone="neutral" label={kind} />
            </View>
          )}
        </View>
      }
      footer={
        <TonePill
          tone={code === 'active' ? 'positive' : 'negative'}
          label={t.code('contracts.status', code, { defaultValue: status || '—' })}
        />
      }
    >
      <Facts
        items={[
          { label: t('contracts.start'), value: longDate(contract.startDate) },
          { label: t('contracts.end'), value: longDate(contract.endDate) },
          { label: t('contracts.salary'), value: salaryOf(contract) },
        ]}
      />
    </RowCard>
  );
});

const salaryOf = ({ salary, currency }: Contract): string =>
  salary === 0 ? '' : `${grouped(salary)} ${currencySign(currency)}`.trim();

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: 10 } });
