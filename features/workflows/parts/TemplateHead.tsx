import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { IconChip, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { Workflow } from '../records/workflow';
import { categoryName, lookOf } from './looks';

interface Props {
  workflow: Workflow;
  /** At the end of its line. */
  children?: ReactNode;
}

/** What a template is for. */
export function TemplateHead({ workflow: { name, category, description }, children }: Props) {
  const { t } = useTranslation();
  const { icon, color, background } = lookOf(category);
  return (
    <>
      <View style={styles.line}>
        <IconChip name={icon} size={42} color={color} background={background} />
        <View style={styles.words}>
          <Text size="title" weight="extrabold">
            {name}
          </Text>
          {category !== '' && (
            <Text size="small" weight="bold" color={color}>
              {categoryName(category, t)}
            </Text>
          )}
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

const styles = themedStyleSheet(() => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 1 },
}));
