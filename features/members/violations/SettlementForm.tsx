import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { FormTextArea, InSight, PrimaryAction } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

/** What is being written to settle a violation. */
export interface Draft {
  how: 'resolve' | 'dismiss';
  notes: string;
}

interface Props {
  draft: Draft;
  busy: boolean;
  onChange: (draft: Draft | null) => void;
  onSubmit: () => void;
}

/** A resolution says how; a dismissal needs no reason. */
export function SettlementForm({ draft, busy, onChange, onSubmit }: Props) {
  const { t } = useTranslation();
  const resolving = draft.how === 'resolve';
  return (
    <InSight>
      <FormTextArea
        autoFocus
        minHeight={76}
        required={resolving}
        label={t(resolving ? 'members.resolutionNotes' : 'members.dismissalNotes')}
        hint={resolving ? undefined : t('members.dismissalNotesOptional')}
        value={draft.notes}
        onChangeText={(notes) => onChange({ ...draft, notes })}
      />
      <View style={styles.buttons}>
        <PrimaryAction
          shares
          tone="ghost"
          icon="close"
          label={t('common.cancel')}
          onPress={() => onChange(null)}
        />
        <PrimaryAction
          shares
          icon="check"
          label={busy ? t('members.saving') : t(resolving ? 'members.resolve' : 'members.dismiss')}
          accessibilityLabel={t(resolving ? 'members.confirmResolve' : 'members.dismiss')}
          busy={busy}
          disabled={resolving && draft.notes.trim() === ''}
          onPress={onSubmit}
        />
      </View>
    </InSight>
  );
}

const styles = themedStyleSheet(() => ({
  buttons: { flexDirection: 'row', gap: 8, marginTop: 12 },
}));
