import { ActivityIndicator, Pressable } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { OverlaySection, Icon, OverlayNote, Text, useNameInRow } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { InjuryFile } from './records/detail';
import type { useOpenFile } from './useOpenFile';

interface Props extends ReturnType<typeof useOpenFile> {
  list: readonly InjuryFile[];
}

/** The scans and reports of an injury. */
export function FileRows({ list, opening, open }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <OverlaySection icon="attach_file" title={t('medical.files')} count={list.length} />
      {list.length === 0 && <OverlayNote icon="info">{t('medical.noFiles')}</OverlayNote>}
      {list.map((file) => (
        <FileRow key={file.id} file={file} isOpening={opening?.url === file.url} onOpen={() => open(file)} />
      ))}
    </>
  );
}

interface RowProps {
  file: InjuryFile;
  isOpening: boolean;
  onOpen: () => void;
}

function FileRow({ file: { name }, isOpening, onOpen }: RowProps) {
  const { t } = useTranslation();
  return (
    <Pressable
      onPress={onOpen}
      accessibilityRole="button"
      accessibilityLabel={useNameInRow(t('medical.a11y.openFile', { name }))}
      aria-busy={isOpening}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Icon name="attach_file" size={18} color={colors.brandInk} />
      <Text size="small" weight="semibold" numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
        {name}
      </Text>
      {isOpening ? (
        <ActivityIndicator size="small" color={colors.brandInk} />
      ) : (
        <Icon name="visibility" size={18} color={colors.mutedAlt} />
      )}
    </Pressable>
  );
}

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 9, minHeight: 44 },
  name: { flex: 1 },
  pressed: { opacity: 0.7 },
}));
