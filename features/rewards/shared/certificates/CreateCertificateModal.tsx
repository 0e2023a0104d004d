import { isAborted } from '@/core/abort';
import { AwardStopped } from '@/data/certificates/calls';
import {
  useCreateCertificate,
  useCertificateCategories,
  useCertificateTypes,
  useTeamRecipients,
} from '@/data/certificates/hooks';
import { useRefused } from '@/data/shared/useRefused';
import { useTranslation } from '@/i18n/useTranslation';
import {
  ChoiceSelect,
  DateField,
  failureMessage,
  FieldPair,
  FormModal,
  FormTextArea,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

import { AwardPreview } from './AwardPreview';
import { RecipientFields } from './RecipientFields';

const EMPTY = {
  sportId: '',
  teamId: '',
  athleteIds: [] as readonly string[],
  typeId: '',
  dateAwarded: '',
  categoryId: '',
  description: '',
};

export type AwardEntries = typeof EMPTY;

const nameIn = ({ data }: { data?: readonly { id: string; name: string }[] }, wanted?: string) =>
  data?.find(({ id }) => id === wanted)?.name;

interface Props {
  open: boolean;
  onClose: () => void;
  /** Of a refusal. */
  failTitle: string;
}

/** Awards one certificate to each of several athletes. After a refusal it opens with those who still have none. */
export function CreateCertificateModal({ open, onClose, failTitle }: Props) {
  const { t } = useTranslation();
  const [refused, keepRefused] = useRefused<AwardEntries>('award');
  const form = useFormValues(open, refused ?? EMPTY, 'new');
  const { values: award, change } = form;
  const { athleteIds } = award;
  const recipients = useTeamRecipients(award.teamId);
  const types = useCertificateTypes();
  const categories = useCertificateCategories();

  const reasonOf = (failure: Error) => {
    if (!(failure instanceof AwardStopped)) return failureMessage(failure, t);
    const { done, left, cause } = failure;
    const name = nameIn(recipients, left[0]) ?? '—';
    const reason = failureMessage(cause, t);
    return t('rewards.certificates.stopped', { done, count: done + left.length, name, reason });
  };
  const { mutateAsync: create } = useCreateCertificate();
  const createOrKeep = (entries: AwardEntries) =>
    create(entries).catch((failure: Error) => {
      if (isAborted(failure)) throw failure;
      // Who has got theirs must not get another one.
      const left = failure instanceof AwardStopped ? { athleteIds: failure.left } : {};
      change(left);
      keepRefused({ ...entries, ...left });
      throw failure;
    });
  const close = () => {
    keepRefused(null);
    onClose();
  };
  const saving = useFormSave(form, failTitle, close, { textOf: reasonOf });
  const isComplete =
    athleteIds.length > 0 &&
    award.typeId &&
    award.dateAwarded &&
    award.categoryId &&
    award.description.trim();
  return (
    <FormModal
      form={refused ? { ...form, isChanged: () => true } : form}
      saving={saving}
      onSubmit={() => saving.send({ mutateAsync: createOrKeep }, award)}
      icon="workspace_premium"
      eyebrow={t('rewards.award.eyebrow')}
      title={t('rewards.award.title')}
      subtitle={t('rewards.award.subtitle')}
      submitLabel={t('rewards.certificates.create')}
      canSubmit={!!isComplete}
    >
      <AwardPreview
        athletes={athleteIds.length}
        first={nameIn(recipients, athleteIds[0])}
        type={nameIn(types, award.typeId)}
      />
      <RecipientFields values={award} recipients={recipients} change={change}>
        <ChoiceSelect
          label={t('rewards.award.type')}
          placeholder={t('rewards.award.selectType')}
          choices={types.data ?? []}
          query={types}
          value={award.typeId}
          onChange={(typeId) => change({ typeId })}
        />
      </RecipientFields>
      <FieldPair>
        <DateField
          label={t('rewards.award.date')}
          value={award.dateAwarded}
          onChange={(date) => change({ dateAwarded: date })}
        />
        <ChoiceSelect
          label={t('rewards.award.category')}
          placeholder={t('rewards.award.selectCategory')}
          choices={categories.data ?? []}
          query={categories}
          value={award.categoryId}
          onChange={(categoryId) => change({ categoryId })}
        />
      </FieldPair>
      <FormTextArea
        label={t('rewards.award.description')}
        placeholder={t('rewards.award.describe')}
        value={award.description}
        onChangeText={(description) => change({ description })}
      />
    </FormModal>
  );
}
