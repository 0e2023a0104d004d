import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { Court } from '@/data/courts/records';
import { inOneLine, listed } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { IconChip, Text } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

import { sportVisual } from './looks';

interface Props {
  court: Court;
  /** In place of its branch. */
  detail?: string;
  /** At its end. */
  children?: ReactNode;
}

/** Which court it is. */
export function CourtHead({ court: { name, sports, branch }, detail = branch, children }: Props) {
  const { t } = useTranslation();
  const { icon, tint, accent } = sportVisual(sports[0]);
  return (
    <View style={styles.head}>
      <IconChip name={icon} size={40} background={tint} color={accent} />
      <View style={styles.words}>
        <Text size="title" weight="extrabold" numberOfLines={2}>
          {name}
        </Text>
        <Text size="caption" weight="semibold" color={accent} numberOfLines={2}>
          {inOneLine([listed(sports) || t('planner.court'), detail])}
        </Text>
      </View>
      {children}
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: 11 },
  words: { flex: 1, gap: 2 },
}));
