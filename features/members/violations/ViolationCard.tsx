import { View } from 'react-native';

import { formatDateTime } from '@/core/dates/dateValues';
import { locale } from '@/i18n/locale';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, MetaLine, PrimaryAction, Text, TonePill } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { isOpen, severityTone } from './records';
import type { Violation } from './records';
import { SettlementForm } from './SettlementForm';
import type { Draft } from './SettlementForm';

interface Props {
  violation: Violation;
  /** One of the member's violations is being settled. */
  busy: boolean;
  /** Of this violation; null while nothing is written. */
  draft: Draft | null;
  onDraft: (draft: Draft | null) => void;
  onSubmit: (violation: Violation, draft: Draft) => void;
  onDelete: (violation: Violation) => void;
}

export function ViolationCard({ violation, busy, draft, onDraft, onSubmit, onDelete }: Props) {
  return (
    <Card lifted padding={14} style={styles.card}>
      <Facts violation={violation} />
      {draft ? (
        <SettlementForm
          draft={draft}
          busy={busy}
          onChange={onDraft}
          onSubmit={() => onSubmit(violation, draft)}
        />
      ) : (
        !violation.noId && (
          <Choices
            violation={violation}
            busy={busy}
            onChoose={(how) => onDraft({ id: violation.id, how, notes: '' })}
            onDelete={() => onDelete(violation)}
          />
        )
      )}
    </Card>
  );
}

function Facts({ violation }: { violation: Violation }) {
  const { t } = useTranslation();
  const { type, severity, status, date, dependentName, description, fees, resolution, dismissal } = violation;
  const when = formatDateTime(date, locale());
  return (
    <>
      <Text accessibilityRole="header" weight="extrabold">
        {type}
      </Text>
      <View style={styles.pills}>
        {severity !== '' && (
          <TonePill
            label={t.code('members.severityLevel', severity.toLowerCase())}
            tone={severityTone(severity)}
          />
        )}
        <TonePill
          label={t.code('members.violationStatus', status.toLowerCase())}
          tone={isOpen(violation) ? 'warning' : 'neutral'}
        />
      </View>
      {when !== '' && <MetaLine icon="schedule" text={when} />}
      {dependentName !== '' && (
        <MetaLine icon="family_restroom" text={t('members.violationAgainst', { name: dependentName })} />
      )}
      {description !== '' && <Text size="small">{description}</Text>}
      {Number(fees) > 0 && (
        <MetaLine
          icon="payments"
          text={t('members.extraFeesValue', { amount: fees })}
          color={colors.accentInk}
        />
      )}
      {resolution !== '' && <Note title={t('members.resolutionUpper')}>{resolution}</Note>}
      {dismissal !== '' && <Note title={t('members.dismissalUpper')}>{dismissal}</Note>}
    </>
  );
}

const Note = ({ title, children }: { title: string; children: string }) => (
  <View style={styles.note}>
    <Text size="micro" weight="extrabold" tracking={0.7} color={colors.muted}>
      {title}
    </Text>
    <Text size="small">{children}</Text>
  </View>
);

interface ChoicesProps {
  violation: Violation;
  busy: boolean;
  onChoose: (how: Draft['how']) => void;
  onDelete: () => void;
}

function Choices({ violation, busy, onChoose, onDelete }: ChoicesProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.buttons}>
      {isOpen(violation) && (
        <>
          <PrimaryAction
            icon="check"
            label={t('members.resolve')}
            disabled={busy}
            onPress={() => onChoose('resolve')}
          />
          <PrimaryAction
            tone="ghost"
            icon="close"
            label={t('members.dismiss')}
            disabled={busy}
            onPress={() => onChoose('dismiss')}
          />
        </>
      )}
      <PrimaryAction
        tone="ghost"
        icon="delete"
        label={t('common.delete')}
        disabled={busy}
        onPress={onDelete}
      />
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  card: { gap: 9 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  note: { gap: 3, padding: 11, borderRadius: radius.md, backgroundColor: palette.canvasAlt },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 4 },
}));
