/*
 * Renders one stored injury as a card: a headline, state pills, facts grouped under section
 * titles, the doctor, the files and the two actions. It keeps no state of its own: the injury, the
 * file handling and the deletion flag come in as props, and edits and deletions leave through
 * callbacks. Empty facts show a dash on their way through Fact, while Pills and the doctor section
 * leave out what is empty. Severity and status are carried as server names and go through the
 * shared tone helpers for wording and colour.
 */
import { View } from 'react-native';

import { injuryStatusName, severityName, severityTone } from '@/features/medical/shared/injuryTones';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import {
  Button,
  Card,
  DetailRow,
  OverlaySection,
  IconChip,
  PersonIdentity,
  Text,
  toneColors,
  TonePill,
} from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { FileRows } from './FileRows';
import type { InjuryDetail } from './records/detail';
import type { useOpenFile } from './useOpenFile';

interface Props {
  injury: InjuryDetail;
  /**
   * The whole result of the hook, spread into FileRows. A change to what the hook returns
   * therefore has to fit the props of that component too.
   */
  files: ReturnType<typeof useOpenFile>;
  /**
   * Disables the delete button, so that a second press can't start the same deletion again.
   * Editing isn't blocked by it.
   */
  isDeleting: boolean;
  /**
   * Both callbacks get the whole injury, not its id. They can only be reached when the injury has
   * an id of its own: with noId set, both buttons are left out, since updates and deletions
   * address an injury by id.
   */
  onEdit: (injury: InjuryDetail) => void;
  onDelete: (injury: InjuryDetail) => void;
}

/** One injury with all that is on record. */
export function StoredInjury({ injury, files, isDeleting, onEdit, onDelete }: Props) {
  const { t } = useTranslation();
  const { injuryType, injuryArea, injuryDate, doctor } = injury;
  // Worked out from the severity's name, as in Pills, so the icon and the severity pill agree in
  // tone.
  const { color, background } = toneColors(severityTone(injury.severity.name));
  // For use inside sentences: the card's description and the accessibility labels of the two
  // buttons. The visible header has a fallback of its own.
  const name = injuryType.name || t('medical.injuryFallbackLower');
  // An empty doctor means that none is on record, and the section goes together with its title.
  // The initials are the first two characters of the whole name, not one from each word: "Omar
  // Ali" gives "OM".
  return (
    <Card about={name} style={styles.card}>
      <View style={styles.head}>
        <IconChip name="personal_injury" size={40} color={color} background={background} />
        <View style={styles.words}>
          <Text weight="extrabold" accessibilityRole="header">
            {injuryType.name || t('medical.injuryFallback')}
          </Text>
          <Text size="caption" color={colors.muted}>
            {inOneLine([injuryArea.name, longDate(injuryDate)]) || '—'}
          </Text>
        </View>
      </View>
      <Pills {...injury} />

      <OverlaySection icon="personal_injury" title={t('medical.detail.injurySection')} />
      <Fact label={t('medical.detail.injuryDate')} value={longDate(injuryDate)} />
      <Fact label={t('medical.detail.injuryArea')} value={injuryArea.name} />
      <Fact label={t('medical.detail.treatmentType')} value={injury.treatmentType.name} />
      <Fact label={t('medical.detail.description')} value={injury.description} />

      <OverlaySection icon="event_available" title={t('medical.detail.recoverySection')} />
      <Fact label={t('medical.detail.injuryStatus')} value={injuryStatusName(injury.status.name, t)} />
      <Fact label={t('medical.detail.expectedRecovery')} value={longDate(injury.expectedRecoveryDate)} />
      <Fact label={t('medical.detail.recoveryDate')} value={longDate(injury.recoveryDate)} />

      <OverlaySection icon="assignment" title={t('medical.detail.recordSection')} />
      <Fact label={t('medical.detail.medicalRecord')} value={injury.medicalRecord} />
      <Fact label={t('medical.detail.specialTreatment')} value={injury.specialTreatment} />

      {doctor !== '' && (
        <>
          <OverlaySection icon="medical_services" title={t('medical.detail.responsibleDoctor')} />
          <View style={styles.doctor}>
            <PersonIdentity
              compact
              size={34}
              name={doctor}
              initials={doctor.slice(0, 2).toUpperCase()}
              avatarUrl={injury.doctorAvatar}
            />
          </View>
        </>
      )}

      <FileRows list={injury.files} {...files} />
      {!injury.noId && (
        <View style={styles.actions}>
          <Button
            look="soft"
            icon="edit"
            label={t('common.edit')}
            accessibilityLabel={t('medical.a11y.editInjury', { name })}
            onPress={() => onEdit(injury)}
          />
          <Button
            look="danger"
            icon="delete"
            label={t('common.delete')}
            accessibilityLabel={t('medical.a11y.deleteInjury', { type: name })}
            disabled={isDeleting}
            onPress={() => onDelete(injury)}
          />
        </View>
      )}
    </Card>
  );
}

/**
 * An empty value keeps its row and shows a dash, so each section has the same rows for every
 * injury.
 */
const Fact = ({ label, value }: { label: string; value: string }) => (
  <DetailRow label={label} value={value || '—'} />
);

/**
 * A recovered injury never shows its status pill: closing one sends no new status, so the stored
 * name may still be that of an earlier step. With severity "High" and some status, an open injury
 * gets three pills and a recovered one two.
 */
function Pills({ severity, status, isRecovered }: InjuryDetail) {
  const { t } = useTranslation();
  return (
    <View style={styles.pills}>
      {severity.name !== '' && (
        <TonePill icon="warning" tone={severityTone(severity.name)} label={severityName(severity.name, t)} />
      )}
      {isRecovered ? (
        <TonePill icon="check_circle" tone="positive" label={t('medical.detail.recovered')} />
      ) : (
        <TonePill icon="schedule" tone="warning" label={t('medical.detail.inRecovery')} />
      )}
      {!isRecovered && status.name !== '' && (
        <TonePill icon="monitor_heart" tone="info" label={injuryStatusName(status.name, t)} />
      )}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  card: { marginBottom: 14 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 11 },
  words: { flex: 1, gap: 2 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 12 },
  doctor: { flexDirection: 'row', paddingVertical: 8 },
  actions: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 10,
    marginTop: 14,
    paddingTop: 14,
    borderTopWidth: 1,
    borderTopColor: palette.borderSoft,
  },
}));
