import { StyleSheet, View } from 'react-native';

import { useCanAccessFeature } from '@/core/access/hooks';
import type { CompetitionRef } from '@/data/competitions/types';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, PressableCard } from '@/shell/uiKit';

import type { Competition } from '../../records/competition';
import { useCompetitionDeletion } from '../useCompetitionDeletion';

interface Props {
  competition: Competition;
  at: CompetitionRef;
  onEdit: () => void;
}

/** What the user may do with the whole competition. */
export function ManageCard({ competition: { name, status }, at, onEdit }: Props) {
  const { t } = useTranslation();
  const mayEdit = useCanAccessFeature('competitions.edit');
  const mayDelete = useCanAccessFeature('competitions.delete');
  const { askToDelete, isDeleting } = useCompetitionDeletion(at, name);
  if (!mayEdit && !mayDelete) return null;
  return (
    <PressableCard
      icon="tune"
      title={t('competitions.manage')}
      trailing={
        status === 'COMPLETED'
          ? t('competitions.terminalHint')
          : `${t('competitions.currentStatus')}: ${t(`competitions.status.${status}`)}`
      }
    >
      <View style={styles.actions}>
        {mayEdit && (
          <Button
            look="ghost"
            icon="edit"
            label={t('competitions.edit')}
            onPress={onEdit}
            style={styles.action}
          />
        )}
        {mayDelete && (
          <Button
            look="danger"
            icon="delete"
            label={t('competitions.delete.action')}
            onPress={askToDelete}
            disabled={isDeleting}
            style={styles.action}
          />
        )}
      </View>
    </PressableCard>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', gap: 10, marginTop: 12 },
  action: { flex: 1 },
});
