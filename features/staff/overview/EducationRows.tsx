import { useTranslation } from '@/i18n/useTranslation';
import { askFirst, IconChip, MetaLine } from '@/shell/uiKit';
import { colors } from '@/theme';

import { useDeleteEducation } from '../hooks';
import { EditableRows, useEditing } from '../parts/EditableRows';
import { Line, LineActions } from '../parts/Line';
import { CardSection } from '../parts/ProfileCard';
import { IconAction } from '../parts/ProfileReadOnly';
import type { Education, PersonaDetails } from '../records';
import { EducationForm } from './EducationForm';

export function EducationRows({ profile }: { profile: PersonaDetails }) {
  const { t } = useTranslation();
  const { education: rows } = profile;
  const editing = useEditing(rows);
  const { mutateAsync: remove } = useDeleteEducation();
  const askToRemove = ({ id, degree }: Education) =>
    askFirst({
      title: t('members.profile.deleteEducationTitle'),
      message: t('members.profile.deleteConfirm', { value: degree }),
      act: () => remove(id),
    });
  return (
    <CardSection
      titled
      label={t('members.profile.education')}
      hint={rows.length === 0 && !editing.at ? t('members.profile.noEducation') : undefined}
      action={
        !editing.at && (
          <IconAction icon="add" label={t('members.profile.addEducation')} onPress={editing.add} />
        )
      }
    >
      <EditableRows
        rows={rows}
        editing={editing}
        editor={(row) => <EducationForm owner={profile} id={row?.id} onClose={editing.end} />}
      >
        {(row) => (
          <Line
            mark={<IconChip name="school" color={colors.accentInk} background={colors.tintGold} />}
            title={row.degree || '—'}
            detail={row.university}
            foot={row.year ? <MetaLine icon="calendar_today" text={String(row.year)} /> : undefined}
          >
            {!row.noId && (
              <LineActions
                name={row.degree}
                onEdit={() => editing.edit(row)}
                onDelete={() => askToRemove(row)}
              />
            )}
          </Line>
        )}
      </EditableRows>
    </CardSection>
  );
}
