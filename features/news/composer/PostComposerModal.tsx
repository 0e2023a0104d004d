import { getPost } from '@/data/news/calls';
import { useCreatePost, useNewsCategories, useUpdatePost } from '@/data/news/hooks';
import type { NewsPost } from '@/data/news/records';
import { useTranslation } from '@/i18n/useTranslation';
import {
  ChoiceSelect,
  DateField,
  FieldPair,
  FormModal,
  FormTextArea,
  FormTextInput,
  FormTimeField,
  FormToggle,
  useFormSave,
  useFormValues,
} from '@/shell/uiKit';

import { Attachments } from './Attachments';
import { EMPTY_POST, eventMomentOf, isReady, valuesOf } from './postValues';

interface Props {
  visible: boolean;
  /** The one to change; a new one without it. */
  post: NewsPost | null;
  onClose: () => void;
}

/** Writes to the whole club. */
export function PostComposerModal({ visible, post, onClose }: Props) {
  const { t } = useTranslation();
  const categories = useNewsCategories();
  const form = useFormValues(visible, EMPTY_POST, post ? async () => valuesOf(await getPost(post)) : 'new', [
    ['date', 'time'],
  ]);
  const creation = useCreatePost();
  const update = useUpdatePost();
  const saving = useFormSave(form, t(post ? 'news.saveChangesError' : 'news.publishPostError'), onClose);
  const { values, change } = form;
  const category = categories.data?.find(({ id }) => String(id) === values.categoryId);
  const hasDate = post ? values.eventDate !== null : category?.slug === 'events';

  const submit = () => {
    const { title, content, images, file, summary, isPinned } = values;
    const input = { title, content, images, file, eventDate: hasDate ? eventMomentOf(values) : null };
    if (post) saving.send(update, { ...input, id: post.id });
    else saving.send(creation, { ...input, summary, isPinned, categoryId: category?.id ?? null });
  };
  return (
    <FormModal
      form={form}
      icon="campaign"
      eyebrow={t('news.eyebrow')}
      title={t(post ? 'news.editPost' : 'news.newPost')}
      subtitle={t(post ? 'news.editPostSubtitle' : 'news.newPostSubtitle')}
      submitLabel={t(post ? 'common.save' : 'news.publish')}
      submittingLabel={t(post ? 'news.saving' : 'news.publishing')}
      canSubmit={isReady(form, { hasDate, needsCategory: !post })}
      saving={saving}
      onSubmit={submit}
    >
      <FormTextInput
        label={t('news.titleLabel')}
        placeholder={t('news.titlePlaceholder')}
        value={values.title}
        onChangeText={(title) => change({ title })}
      />
      <FormTextArea
        label={t('news.contentLabel')}
        placeholder={t('news.contentPlaceholder')}
        minHeight={128}
        value={values.content}
        onChangeText={(content) => change({ content })}
      />
      {!post && (
        <>
          <FormTextInput
            label={t('news.summaryLabel')}
            placeholder={t('news.summaryPlaceholder')}
            required={false}
            value={values.summary}
            onChangeText={(summary) => change({ summary })}
          />
          <ChoiceSelect
            label={t('news.categoryLabel')}
            placeholder={t('news.categoryPlaceholder')}
            choices={(categories.data ?? []).map(({ id, name }) => ({ id: String(id), name }))}
            query={categories}
            value={values.categoryId}
            onChange={(categoryId) => change({ categoryId })}
          />
          <FormToggle
            icon="push_pin"
            label={t('news.pinToTop')}
            value={values.isPinned}
            onValueChange={(isPinned) => change({ isPinned })}
          />
        </>
      )}
      {hasDate && (
        <FieldPair>
          <DateField
            label={t('news.eventDateLabel')}
            value={values.date}
            onChange={(date) => change({ date })}
          />
          <FormTimeField
            label={t('common.time')}
            required={false}
            value={values.time}
            onChange={(time) => change({ time })}
          />
        </FieldPair>
      )}
      <Attachments
        images={values.images}
        file={values.file}
        onChange={change}
        hint={post ? t('news.attachmentsHint') : undefined}
      />
    </FormModal>
  );
}
