import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { writtenMoney } from '@/i18n/writtenMoney';
import { longMoment } from '@/i18n/writtenMoment';
import { Card, IconButton, MetaLine, PrimaryAction, Text, TonePill } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { isOpen, severityTone } from './records';
import type { Complaint } from './records';
import { SettlementForm } from './SettlementForm';
import type { Draft } from './SettlementForm';

interface Props {
  complaint: Complaint;
  /** One of the member's violations is being settled. */
  busy: boolean;
  /** Of this violation; null while nothing is written. */
  draft: Draft | null;
  onDraft: (draft: Draft | null) => void;
  onSubmit: (complaint: Complaint, draft: Draft) => void;
  onDelete: (complaint: Complaint) => void;
}

export function ComplaintCard({ complaint, busy, draft, onDraft, onSubmit, onDelete }: Props) {
  const { t } = useTranslation();
  const { noId, violationType } = complaint;
  return (
    <Card about={violationType} lifted padding={14} style={styles.card}>
      <View style={styles.head}>
        <Text accessibilityRole="header" weight="extrabold" style={styles.type}>
          {violationType}
        </Text>
        {!noId && (
          <IconButton
            icon="delete"
            label={t('common.delete')}
            color={colors.red}
            disabled={busy}
            onPress={() => onDelete(complaint)}
            style={styles.delete}
          />
        )}
      </View>
      <Facts complaint={complaint} />
      {draft ? (
        <SettlementForm
          draft={draft}
          busy={busy}
          onChange={onDraft}
          onSubmit={() => onSubmit(complaint, draft)}
        />
      ) : (
        isOpen(complaint) && !noId && <Choices busy={busy} onChoose={(how) => onDraft({ how, notes: '' })} />
      )}
    </Card>
  );
}

function Facts({ complaint }: { complaint: Complaint }) {
  const { t } = useTranslation();
  const { severity, status, date, dependentName, description, extraFees, resolutionNotes, dismissNotes } =
    complaint;
  const when = longMoment(date);
  return (
    <>
      <View style={styles.pills}>
        {severity !== '' && (
          <TonePill label={t.code('members.severityLevel', severity)} tone={severityTone(severity)} />
        )}
        <TonePill
          label={t.code('members.violationStatus', status)}
          tone={isOpen(complaint) ? 'warning' : 'neutral'}
        />
      </View>
      {when !== '' && <MetaLine icon="schedule" text={when} />}
      {dependentName !== '' && (
        <MetaLine icon="family_restroom" text={t('members.violationAgainst', { name: dependentName })} />
      )}
      {description !== '' && <Text size="small">{description}</Text>}
      {Number(extraFees) > 0 && (
        <MetaLine
          icon="payments"
          text={t('members.extraFeesValue', { amount: writtenMoney(Number(extraFees), t) })}
          color={colors.accentInk}
        />
      )}
      {resolutionNotes !== '' && <Note title={t('members.resolutionUpper')}>{resolutionNotes}</Note>}
      {dismissNotes !== '' && <Note title={t('members.dismissalUpper')}>{dismissNotes}</Note>}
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
  busy: boolean;
  onChoose: (how: Draft['how']) => void;
}

function Choices({ busy, onChoose }: ChoicesProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.buttons}>
      <PrimaryAction
        shares
        tone="ghost"
        icon="close"
        label={t('members.dismiss')}
        disabled={busy}
        onPress={() => onChoose('dismiss')}
      />
      <PrimaryAction
        shares
        icon="check"
        label={t('members.resolve')}
        disabled={busy}
        onPress={() => onChoose('resolve')}
      />
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  card: { gap: 9 },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 24 },
  type: { flex: 1 },
  delete: { marginVertical: -10, marginEnd: -10 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  note: { gap: 3, padding: 11, borderRadius: radius.md, backgroundColor: palette.canvasAlt },
  buttons: { flexDirection: 'row', gap: 8, marginTop: 4 },
}));
