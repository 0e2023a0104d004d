import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/base/Button';
import { footerStyles } from '@/ui/sheet/OverlayFooter';

interface Props {
  onCancel: () => void;
  onSubmit: () => void;
  canSubmit: boolean;
  label: string;
  accessibilityLabel: string;
}

const DOUBLE_TAP_MS = 500;

export function FormFooter({ onCancel, onSubmit, canSubmit, label, accessibilityLabel }: Props) {
  const { t } = useTranslation();
  const lastPress = useRef(0);

  // The second tap of a nervous thumb can come before the running save has switched the button off.
  function submitOnce() {
    const now = Date.now();
    if (now - lastPress.current < DOUBLE_TAP_MS) return;
    lastPress.current = now;
    onSubmit();
  }
  // Once the save has switched the button off and failed, a press is meant as a new one, however soon it comes.
  useEffect(() => {
    if (canSubmit) lastPress.current = 0;
  }, [canSubmit]);

  return (
    <View style={footerStyles.footer}>
      <Button look="ghost" label={t('common.cancel')} onPress={onCancel} />
      <Button
        label={label}
        accessibilityLabel={accessibilityLabel}
        onPress={submitOnce}
        disabled={!canSubmit}
        style={footerStyles.main}
      />
    </View>
  );
}
