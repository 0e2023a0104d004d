import type { CompetitionRef } from '@/data/competitions/types';
import { useTranslation } from '@/i18n/useTranslation';
import { FormModal, NoteLine, toggled, useApiErrorText, useFormSave, useFormValues } from '@/shell/uiKit';

import { getCompetitionCoaches } from '../../calls';
import { useSetCompetitionCoaches } from '../../hooks';
import type { NamedRow } from '../../records/competition';
import { PickList } from './PickList';

interface Props {
  visible: boolean;
  at: CompetitionRef;
  onClose: () => void;
}

interface Fields {
  /** Those who train here now come first. */
  coaches: NamedRow[];
  ids: string[];
}

const NOBODY: Fields = { coaches: [], ids: [] };

/** Chooses who trains a competition. Whoever isn't chosen is off it, so it opens on what is stored now. */
export function CoachesModal({ visible, at, onClose }: Props) {
  const { t } = useTranslation();
  const errorText = useApiErrorText();
  const form = useFormValues(visible, NOBODY, () => readFields(at));
  const { coaches, ids } = form.values;
  const setCompetitionCoaches = useSetCompetitionCoaches(at);
  const saving = useFormSave(form, t('competitions.coaches.saveError'), onClose, { textOf: errorText });
  return (
    <FormModal
      form={form}
      saving={saving}
      onSubmit={() => saving.send(form.upToDate(setCompetitionCoaches), ({ values }) => values.ids)}
      icon="sports"
      eyebrow={t('competitions.coaches.title')}
      title={t('competitions.coaches.assign')}
      subtitle={t('competitions.coaches.replaceHint')}
      submitLabel={t('competitions.coaches.saveCount', { count: ids.length })}
      canSubmit
    >
      {coaches.length === 0 ? (
        <NoteLine>{t('competitions.coaches.noEligible')}</NoteLine>
      ) : (
        <PickList
          rows={coaches}
          isChosen={(id) => ids.includes(id)}
          onPress={(id) => form.change({ ids: toggled(ids, id) })}
        />
      )}
    </FormModal>
  );
}

async function readFields(at: CompetitionRef): Promise<Fields> {
  const { assigned, eligible } = await getCompetitionCoaches(at);
  const ids = assigned.flatMap(({ id, noId }) => (noId ? [] : id));
  return { coaches: [...assigned, ...eligible.filter(({ id }) => !ids.includes(id))], ids };
}
