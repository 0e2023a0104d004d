import { translator } from '@/i18n/translator';
import { Alert } from '@/ui/alerts/queue';

export function confirmDeletion(title: string, message: string, onDelete: () => void): void {
  const { t } = translator;
  Alert.alert(title, message, [
    { text: t('common.cancel'), style: 'cancel' },
    { text: t('common.delete'), style: 'destructive', onPress: onDelete },
  ]);
}
