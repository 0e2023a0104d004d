import { useCanAccessFeature } from '@/core/access/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { AddRowButton, FormHint, FormSection } from '@/shell/uiKit';

/** The way to the line-up. */
export function NoLineup({ onChoose }: { onChoose: () => void }) {
  const { t } = useTranslation();
  const mayChoose = useCanAccessFeature('matches.lineup');
  return (
    <>
      <FormSection icon="groups" title={t('matches.lineup')} />
      <FormHint>{t('matches.lineupNeededForStats')}</FormHint>
      {mayChoose && (
        <AddRowButton
          icon="groups"
          label={t('matches.setLineupNow')}
          onPress={onChoose}
          style={{ marginTop: 10 }}
        />
      )}
    </>
  );
}
