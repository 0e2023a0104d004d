import { View } from 'react-native';

import type { TextKey } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { AddRowButton, askFirst, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { getNamedRow } from '../calls';
import type { NamedList } from '../calls';
import { useDeleteNamedRow, useSaveNamedRow } from '../hooks';
import { EditablePill } from '../parts/EditablePill';
import { EditableRows, useEditing } from '../parts/EditableRows';
import type { EditorPlace } from '../parts/EditableRows';
import { InlineTextForm } from '../parts/InlineTextForm';
import { CardSection } from '../parts/ProfileCard';
import { IconAction, useReadOnly } from '../parts/ProfileReadOnly';
import type { NamedRow, Owner } from '../records';

interface Words {
  label: TextKey;
  /** What one row is, where there is a word for it. */
  row?: TextKey;
  /** While the list is empty. */
  none: TextKey;
  deleteTitle: TextKey;
}

const WORDS: Record<NamedList, Words> = {
  specializations: {
    label: 'members.profile.specializations',
    row: 'members.profile.specializationPlaceholder',
    none: 'members.profile.noSpecializations',
    deleteTitle: 'members.profile.deleteSpecializationTitle',
  },
  courses: {
    label: 'members.profile.certifications',
    none: 'members.profile.noCertifications',
    deleteTitle: 'members.profile.deleteCertificationTitle',
  },
  qualifications: {
    label: 'members.profile.qualificationsList',
    none: 'members.profile.noQualifications',
    deleteTitle: 'members.profile.deleteQualificationTitle',
  },
};

interface Props {
  owner: Owner;
  list: NamedList;
  rows: readonly NamedRow[];
  /** Absent for a list with an editor of its own. */
  editor?: EditorPlace;
}

/** One of the lists of what somebody has learned, word by word. */
export function NamedRows({ owner, list, rows, editor }: Props) {
  const { t } = useTranslation();
  const editing = useEditing(rows, list, editor);
  const save = useSaveNamedRow(owner, list);
  const { mutateAsync: remove } = useDeleteNamedRow(list);
  const { none, deleteTitle, row: rowWord, ...words } = WORDS[list];
  const label = t(words.label);
  const isChips = list === 'specializations';
  const readOnly = useReadOnly();
  const isEmpty = rows.length === 0 && !editing.at;
  const askToRemove = ({ id, name }: NamedRow) =>
    askFirst({
      title: t(deleteTitle),
      message: t('members.profile.deleteConfirm', { value: name }),
      act: () => remove(id),
    });
  return (
    <CardSection
      titled={!isChips}
      label={label}
      hint={isEmpty && !isChips ? t(none) : undefined}
      action={
        !isChips &&
        !editing.at && (
          <IconAction icon="add" label={t('members.profile.addTo', { list: label })} onPress={editing.add} />
        )
      }
    >
      {(isChips || !isEmpty) && (
        <View style={styles.pills}>
          {isEmpty && (
            <Text size="small" color={colors.muted}>
              {t(none)}
            </Text>
          )}
          <EditableRows
            rows={rows}
            editing={editing}
            editor={(row) => (
              <InlineTextForm
                label={rowWord ? t(rowWord) : label}
                read={row ? async () => (await getNamedRow(owner, list, row.id)).name : 'new'}
                write={save}
                inputOf={(name) => ({ id: row?.id, input: name })}
                onClose={editing.end}
              />
            )}
          >
            {(row) => (
              <EditablePill
                label={row.name}
                tone={list === 'courses' ? 'accent' : 'brand'}
                actions={
                  row.noId ? undefined : { edit: () => editing.edit(row), remove: () => askToRemove(row) }
                }
              />
            )}
          </EditableRows>
          {isChips && !editing.at && !readOnly && (
            <AddRowButton label={t('common.add')} onPress={editing.add} style={styles.add} />
          )}
        </View>
      )}
    </CardSection>
  );
}

const styles = themedStyleSheet(() => ({
  pills: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  add: { minHeight: 44, paddingHorizontal: 16, borderRadius: radius.pill },
}));
