/*
 * Shows the head of a template: its icon, name, category, a mark if it is inactive, and its
 * description. The category chooses the icon and colours through lookOf, and the caller may place
 * something of its own at the end of the first line.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { IconChip, Text, TonePill } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { Workflow } from '../records/workflow';
import { categoryName, lookOf } from './looks';

interface Props {
  workflow: Workflow;
  /** At the end of its line. */
  children?: ReactNode;
}

/** What a template is for. */
export function TemplateHead({ workflow: { name, category, description, isActive }, children }: Props) {
  const { t } = useTranslation();
  // An empty or unknown category still gets a look, so the icon is drawn even where the category's
  // name is left out below.
  const { icon, color, background } = lookOf(category);
  return (
    <>
      <View style={styles.line}>
        <IconChip name={icon} size={42} color={color} background={background} />
        <View style={styles.words}>
          <Text size="title" weight="extrabold">
            {name}
          </Text>
          <View style={styles.kind}>
            {category !== '' && (
              <Text size="small" weight="bold" color={color} style={styles.category}>
                {categoryName(category, t)}
              </Text>
            )}
            {!isActive && <TonePill tone="negative" label={t('common.inactive').toUpperCase()} />}
          </View>
        </View>
        {children}
      </View>
      {description !== '' && (
        <Text size="small" color={colors.muted}>
          {description}
        </Text>
      )}
    </>
  );
}

/**
 * The words take the width left between the icon and the children. The category and the inactive
 * mark wrap onto a second row when they don't fit side by side.
 */
const styles = themedStyleSheet(() => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 1 },
  kind: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  category: { minWidth: 0 },
}));
