/*
 * Shows the cover photo picker and, below it, the type of the competition. Both read the values of
 * the form and report each edit through change as a partial update, so no state is held here. A
 * new competition picks its type from cards built out of the capabilities; a stored one only shows
 * it in a disabled select, in line with toCompetitionInput, which sends the type of new ones
 * alone.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, FormPhotoField, FormSection } from '@/shell/uiKit';

import { typeLook } from '../parts/looks';
import type { CompetitionCapabilities } from '../records/capabilities';
import { ChoiceCards } from './ChoiceCards';
import type { PartProps } from './part';

interface Props extends PartProps {
  /**
   * One card is made for each entry, in this order; an empty list leaves nothing to choose from.
   */
  capabilities: readonly CompetitionCapabilities[];
}

/** What kind of competition it is, under its cover. */
export function TypeField({ fields, change, capabilities }: Props) {
  const { t } = useTranslation();
  // fieldsOf sets stored, so its presence tells an edited competition from a new one.
  const { stored, type } = fields;
  return (
    <>
      <FormPhotoField
        title={t('competitions.form.coverImage')}
        hint={t('competitions.form.coverImageHint')}
        value={fields.cover}
        onChange={(cover) => change({ cover })}
        fallbackUri={fields.coverUrl}
        onRemoveExisting={() => change({ coverUrl: null })}
        permissionTitle={t('competitions.form.permissionNeeded')}
        permissionMessage={t('competitions.form.photoPermission')}
      />
      <FormSection icon="category" title={t('competitions.form.kind')} />
      {stored ? (
        <ChoiceSelect
          label={t('competitions.form.type')}
          choices={[{ id: type, name: t(`competitions.type.${type}`) }]}
          value={type}
          onChange={() => undefined}
          disabled
          hint={t('competitions.form.typeLocked')}
        />
      ) : (
        <ChoiceCards
          options={capabilities.map((one) => ({
            value: one.type,
            label: t(`competitions.type.${one.type}`),
            subtitle: t(`competitions.typeHint.${one.type}`),
            icon: typeLook(one.type).icon,
          }))}
          value={type}
          onChange={(chosen) => change({ type: chosen })}
        />
      )}
    </>
  );
}
