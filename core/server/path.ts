import { translator } from '@/i18n/translator';

/**
 * Builds a server path: path`/teams/${id}/`. Every inserted id is encoded, and one that would still move the
 * address (empty, "." and "..", which servers and browsers resolve even when encoded) is refused.
 */
export function path(texts: TemplateStringsArray, ...ids: (string | number)[]): string {
  let built = texts[0] ?? '';
  ids.forEach((id, index) => {
    const text = String(id);
    if (!built.includes('?') && (text === '' || text === '.' || text === '..')) {
      throw new Error(translator.t('failures.noRecord'));
    }
    built += encodeURIComponent(text) + (texts[index + 1] ?? '');
  });
  return built;
}
