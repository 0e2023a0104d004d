import { useLocalSearchParams } from 'expo-router';

/** What the screen's address says, unchecked. Somebody may have written it: what is given twice counts as absent. */
export function useTextParams(): Partial<Record<string, string>> {
  const given = Object.entries(useLocalSearchParams<Record<string, string | string[]>>());
  return Object.fromEntries(given.filter((entry): entry is [string, string] => typeof entry[1] === 'string'));
}
