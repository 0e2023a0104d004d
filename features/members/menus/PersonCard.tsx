import type { ComponentProps } from 'react';

import type { RowId } from '@/data/shared/rows';
import { useTranslation } from '@/i18n/useTranslation';
import { CardButtons, IconButton, PeopleCard } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors } from '@/theme';

interface Props extends Pick<
  ComponentProps<typeof PeopleCard>,
  'color' | 'badge' | 'beside' | 'details' | 'children'
> {
  person: RowId & { name: string; avatarUrl: string };
  /** The screen with their profile. */
  path: string;
  /** Absent for those who may do nothing with the person. */
  onMenu?: () => void;
}

/** Somebody of a register, with the menu of what can be done. */
export function PersonCard({ person, path, onMenu, ...card }: Props) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const { name, avatarUrl } = person;
  return (
    <PeopleCard
      {...card}
      person={{ name, imageUrl: avatarUrl }}
      onOpen={wayTo(path, person)}
      marked={!onMenu}
      actions={
        onMenu && (
          <CardButtons>
            <IconButton
              icon="more_vert"
              color={colors.mutedAlt}
              label={t('members.actionsFor', { name })}
              onPress={onMenu}
            />
          </CardButtons>
        )
      }
    />
  );
}
