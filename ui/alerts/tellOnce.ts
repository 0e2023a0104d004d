import { Alert, isRaised } from './queue';

/** For writes that follow each other quickly: when all of them fail, the user hears it once, not after each tap. */
export function tellOnce(title: string, message: string): void {
  if (!isRaised(title)) Alert.alert(title, message);
}
