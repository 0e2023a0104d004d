import { View } from 'react-native';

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
  if (text === '' && list.length === 0) return null;
  return (
    <>
      <OverlaySection icon="flag_circle" title={t('trainingPlanner.plan.objectives')} />
      {text !== '' && <Text style={{ marginTop: 6 }}>{text}</Text>}
      {list.map((objective, index) => (
        // The point stands at the line's start, whatever language the objective is in.
        <View key={index} style={{ flexDirection: 'row', gap: 7, marginTop: 6 }}>
          <Text>•</Text>
          <Text style={{ flex: 1 }}>{objective}</Text>
        </View>
      ))}
    </>
  );
}
