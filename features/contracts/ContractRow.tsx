import { memo } from 'react';
import { View } from 'react-native';

import type { Translate } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { writtenMoney } from '@/i18n/writtenMoney';
import { Facts, MetaLine, PersonIdentity, RowCard, TonePill } from '@/shell/uiKit';
import { useRoleName } from '@/shell/useRoleName';
import { themedStyleSheet } from '@/theme';

import type { Contract } from './records';

interface Props {
  contract: Contract;
  /** Shows what can be done with it. */
  onOpen: (contract: Contract) => void;
}

export const ContractRow = memo(function ContractRow({ contract, onOpen }: Props) {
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
        <View style={styles.head}>
          <View style={styles.who}>
            <PersonIdentity name={memberName || '—'} meta={title || '—'} />
          </View>
          {status !== '' && (
            <View>
              <TonePill
                tone={code === 'active' ? 'positive' : 'negative'}
                label={t.code('contracts.status', code, { defaultValue: status })}
              />
            </View>
          )}
        </View>
      }
    >
      <Facts
        items={[
          { label: t('contracts.start'), value: longDate(contract.startDate) },
          { label: t('contracts.end'), value: longDate(contract.endDate) },
          { label: t('contracts.salary'), value: salaryOf(contract, t) },
        ]}
      />
      {kind !== '' && <MetaLine icon="badge" text={kind} />}
    </RowCard>
  );
});

const salaryOf = ({ salary, currency }: Contract, t: Translate): string =>
  salary === 0 ? '' : writtenMoney(salary, t, currency);

const styles = themedStyleSheet(() => ({
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  // A long status gets a line of its own before it would cut the name.
  who: { flexGrow: 1, flexShrink: 1, flexBasis: 140, flexDirection: 'row' },
}));
