import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { longMoment } from '@/i18n/writtenMoment';
import { Button, Card, MetaLine, Text, TonePill } from '@/shell/uiKit';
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
  const { noId, violationType, severity } = complaint;
  return (
    <Card about={violationType} lifted padding={14} style={styles.card}>
      <View style={styles.head}>
        <Text accessibilityRole="header" weight="extrabold" style={styles.type}>
          {violationType}
        </Text>
        {severity !== '' && (
          <TonePill label={t.code('members.severityLevel', severity)} tone={severityTone(severity)} />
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
        !noId && (
          <Choices
            open={isOpen(complaint)}
            busy={busy}
            onSettle={(how) => onDraft({ how, notes: '' })}
            onDelete={() => onDelete(complaint)}
          />
        )
      )}
    </Card>
  );
}

function Facts({ complaint }: { complaint: Complaint }) {
  const { t } = useTranslation();
  const { status, date, dependentName, description, extraFees, resolutionNotes, dismissNotes } = complaint;
  const when = longMoment(date);
  return (
    <>
      <View style={styles.pills}>
        <TonePill
          label={t.code('members.violationStatus', status)}
          tone={isOpen(complaint) ? 'warning' : 'neutral'}
        />
        {when !== '' && <MetaLine icon="schedule" text={when} />}
      </View>
      {dependentName !== '' && (
        <MetaLine icon="family_restroom" text={t('members.violationAgainst', { name: dependentName })} />
      )}
      {description !== '' && <Text size="small">{description}</Text>}
      {Number(extraFees) > 0 && (
        <MetaLine
          icon="payments"
          text={t('members.extraFeesValue', { amount: extraFees })}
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
  open: boolean;
  busy: boolean;
  onSettle: (how: Draft['how']) => void;
  onDelete: () => void;
}

function Choices({ open, busy, onSettle, onDelete }: ChoicesProps) {
  const { t } = useTranslation();
  const button = { pill: true, disabled: busy, style: open && styles.shares } as const;
  return (
    <View style={styles.buttons}>
      {open && (
        <>
          <Button {...button} icon="check" label={t('members.resolve')} onPress={() => onSettle('resolve')} />
          <Button {...button} look="ghost" label={t('members.dismiss')} onPress={() => onSettle('dismiss')} />
        </>
      )}
      <Button {...button} look="danger" icon="delete" label={t('common.delete')} onPress={onDelete} />
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  card: { gap: 9 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  type: { flex: 1 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10, rowGap: 6 },
  note: { gap: 3, padding: 11, borderRadius: radius.md, backgroundColor: palette.canvasAlt },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 4 },
  // All three in one line.
  shares: { flexGrow: 1, paddingHorizontal: 10 },
}));
