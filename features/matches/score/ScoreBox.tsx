import { useTranslation } from '@/i18n/useTranslation';
import { FormField, InputShell, KitInput, useFigures } from '@/shell/uiKit';
import { bodyFonts, themedStyleSheet } from '@/theme';

interface Props {
  /** Whose score it is. */
  label: string;
  value: string;
  /** Without it the score only shows. */
  onChange: ((value: string) => void) | undefined;
  accent: string;
}

/** One side's score, large enough to be read by two. It takes its colour when it is entered. */
export function ScoreBox({ label, value, onChange, accent }: Props) {
  const { t } = useTranslation();
  const { error, ...typing } = useFigures({
    keyboardType: 'number-pad',
    maxLength: 3,
    value,
    onChangeText: onChange,
  });
  return (
    <FormField label={label} error={error} style={styles.side}>
      {({ focused, input }) => (
        <InputShell focused={focused} style={[styles.box, value ? { borderColor: accent } : styles.empty]}>
          <KitInput
            {...input}
            accessibilityLabel={t('matches.a11yScoreField', { label })}
            size={34}
            keyboardType="number-pad"
            placeholder="0"
            {...typing}
            editable={!!onChange}
            selectTextOnFocus
            style={[styles.figures, value !== '' && styles.entered]}
          />
        </InputShell>
      )}
    </FormField>
  );
}

const styles = themedStyleSheet(() => ({
  side: { flex: 1 },
  box: { paddingVertical: 6 },
  empty: { borderStyle: 'dashed' },
  figures: { textAlign: 'center' },
  entered: { fontFamily: bodyFonts.extrabold },
}));
