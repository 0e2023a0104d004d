import { View } from 'react-native';

import { getInterests } from '@/data/news/calls';
import { useSaveInterests } from '@/data/news/hooks';
import type { NewsInterest } from '@/data/news/records';
import { useTranslation } from '@/i18n/useTranslation';
import {
  BottomSheet,
  Button,
  ErrorState,
  FormFields,
  FormSkeleton,
  FormToggle,
  IconButton,
  readState,
  Scroller,
  Text,
  useFormSave,
  useFormValues,
  useWayOut,
} from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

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
  const read = readState([form.stored]);
  const saveInterests = useSaveInterests();
  const saving = useFormSave(form, t('news.saveInterestsError'), onClose);
  const { isSaving } = saving;
  const leave = useWayOut(form, saving);
  const follow = (id: number, isEnabled: boolean) =>
    form.change({
      interests: interests.map((one) => (one.category.id === id ? { ...one, isEnabled } : one)),
    });
  // The server takes all that are muted, also those from before.
  const save = () =>
    saving.send(
      saveInterests,
      interests.flatMap(({ category, isEnabled }) => (isEnabled ? [] : category.id)),
    );
  return (
    <BottomSheet
      visible={visible}
      onClose={leave}
      label={t('news.myInterests')}
      closeLabel={t('news.closeInterests')}
    >
      <View style={styles.head}>
        <View style={styles.words}>
          <Text accessibilityRole="header" size="heading" weight="extrabold">
            {t('news.myInterests')}
          </Text>
          <Text size="small" color={colors.muted}>
            {t('news.interestsSubtitle')}
          </Text>
        </View>
        <IconButton icon="close" label={t('common.close')} onPress={leave} />
      </View>
      <Scroller style={styles.list} contentContainerStyle={styles.content}>
        {read.status === 'reading' && <FormSkeleton />}
        {read.status === 'failed' && <ErrorState compact error={read.error} onRetry={read.retry} />}
        {read.status === 'read' && (
          <FormFields held={isSaving}>
            {interests.length === 0 && <Text color={colors.muted}>{t('news.noCategories')}</Text>}
            {interests.map(({ category: { id, name }, isEnabled }) => (
              <FormToggle key={id} label={name} value={isEnabled} onValueChange={(on) => follow(id, on)} />
            ))}
          </FormFields>
        )}
      </Scroller>
      <Button
        label={t(isSaving ? 'news.saving' : 'news.saveInterests')}
        onPress={save}
        disabled={!form.isChanged() || isSaving}
        style={styles.save}
      />
    </BottomSheet>
  );
}

const styles = themedStyleSheet(() => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, gap: 2 },
  list: { flexGrow: 0, flexShrink: 1 },
  content: { paddingTop: 6 },
  save: { marginTop: 20 },
}));
