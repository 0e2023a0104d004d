import { useTranslation } from '@/i18n/useTranslation';
import { useAnnouncement } from '@/ui/base/useAnnouncement';

type Texts<Key extends string> = Readonly<Partial<Record<Key, string>>>;

/**
 * What fields say once they are emptied, where an empty one isn't sent: nobody may hear "Saved" and take for gone what
 * it held.
 *
 * @param words How each of them writes what it held.
 */
export function useStays<Key extends string>(
  { start, values }: { start: Texts<NoInfer<Key>>; values: Texts<NoInfer<Key>> },
  words: Readonly<Record<Key, (value: string) => string>>,
): Texts<Key> {
  const { t } = useTranslation();
  const hints: Partial<Record<Key, string>> = {};
  for (const key in words) {
    const held = start[key];
    if (held && !values[key]?.trim()) hints[key] = t('form.stays', { value: words[key](held) });
  }
  useAnnouncement(Object.values(hints).join(' '));
  return hints;
}
