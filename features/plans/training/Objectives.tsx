import { useTranslation } from '@/i18n/useTranslation';
import { OverlaySection, Text } from '@/shell/uiKit';

interface Props {
  /** In the coach's own words. */
  text?: string;
  list?: readonly string[];
}

/** What a plan is for. */
export function Objectives({ text = '', list = [] }: Props) {
  const { t } = useTranslation();
  const lines = [text, ...list.map((objective) => `• ${objective}`)].filter(Boolean);
  if (lines.length === 0) return null;
  return (
    <>
      <OverlaySection icon="flag_circle" title={t('trainingPlanner.plan.objectives')} />
      {lines.map((line, index) => (
        <Text key={index} style={{ marginTop: 6 }}>
          {line}
        </Text>
      ))}
    </>
  );
}
