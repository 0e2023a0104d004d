import { getInterests } from '@/data/news/calls';
import { useSaveInterests } from '@/data/news/hooks';
import type { NewsInterest } from '@/data/news/records';
import { useTranslation } from '@/i18n/useTranslation';
import { FormModal, FormToggle, Text, useFormSave, useFormValues } from '@/shell/uiKit';
import { colors } from '@/theme';

interface Props {
  visible: boolean;
  onClose: () => void;
}

const NONE: { interests: NewsInterest[] } = { interests: [] };

/** Which categories the reader wants to see. */
export function InterestsSheet({ visible, onClose }: Props) {
  const { t } = useTranslation();
  const form = useFormValues(visible, NONE, async () => ({ interests: await getInterests() }));
  const { interests } = form.values;
  const saveInterests = useSaveInterests();
  const saving = useFormSave(form, t('news.saveInterestsError'), onClose);
  const follow = (id: number, isEnabled: boolean) =>
    form.change({
      interests: interests.map((one) => (one.category.id === id ? { ...one, isEnabled } : one)),
    });
  return (
    <FormModal
      form={form}
      icon="tune"
      title={t('news.myInterests')}
      subtitle={t('news.interestsSubtitle')}
      submitLabel={t('news.saveInterests')}
      submittingLabel={t('news.saving')}
      canSubmit={form.isChanged()}
      saving={saving}
      // The server takes all that are muted, also those from before.
      onSubmit={() =>
        saving.send(
          saveInterests,
          interests.flatMap(({ category, isEnabled }) => (isEnabled ? [] : category.id)),
        )
      }
    >
      {interests.length === 0 && <Text color={colors.muted}>{t('news.noCategories')}</Text>}
      {interests.map(({ category: { id, name }, isEnabled }) => (
        <FormToggle key={id} label={name} value={isEnabled} onValueChange={(on) => follow(id, on)} />
      ))}
    </FormModal>
  );
}
