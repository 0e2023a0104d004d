import { Alert } from './queue';

const open = new Set<string>();

/** For writes that follow each other quickly: when all of them fail, the user hears it once, not after each tap. */
export function tellOnce(title: string, message: string): void {
  if (open.has(title)) return;
  open.add(title);
  const onClose = () => open.delete(title);
  Alert.alert(title, message, [{ onPress: onClose }], { onDismiss: onClose });
}
