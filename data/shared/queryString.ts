type Single = string | number | boolean | null | undefined;

/**
 * The parameters, in the order in which they are sent. What is absent, null or empty isn't sent, nor are the blanks
 * around a `search`, which keyboards add by themselves.
 */
export type QueryParams = Readonly<Record<string, Single | readonly Single[]>>;

/** The server's calls differ in how they take a list; each module keeps to the form of its own. */
export type ListForm = 'repeated' | 'json' | 'bracketed' | 'quoted';

const LIST_FORMS: Record<ListForm, (list: readonly Single[]) => Single[]> = {
  /** id=3&id=7 */
  repeated: (list) => [...list],
  /** ids=["3","7"] */
  json: (list) => (list.length > 0 ? [JSON.stringify(list)] : []),
  /** ids=[3,7] also for numbers that are held as texts */
  bracketed: (list) => (list.length > 0 ? [`[${list.map(bareNumber).join(',')}]`] : []),
  /** names=['Gold','Silver'] and ids=[3,7] */
  quoted: (list) => (list.length > 0 ? [`[${list.map(inQuotes).join(',')}]`] : []),
};

export function queryString(params: QueryParams, lists: ListForm = 'json'): string {
  const pairs = Object.entries(params).flatMap(([key, value]) => {
    const single = key === 'search' && typeof value === 'string' ? value.trim() : value;
    const sent = single instanceof Array ? LIST_FORMS[lists](single.filter(isGiven)) : [single];
    return sent.filter(isGiven).map((one) => `${key}=${encodeURIComponent(String(one))}`);
  });
  return pairs.length > 0 ? `?${pairs.join('&')}` : '';
}

function isGiven(value: Single): boolean {
  return value !== null && value !== undefined && value !== '';
}

function bareNumber(value: Single): string {
  const text = String(value);
  return typeof value === 'number' || /^[0-9]+$/.test(text) ? text : JSON.stringify(text);
}

const inQuotes = (value: Single): string =>
  typeof value === 'number' ? String(value) : `'${String(value).replaceAll("'", "\\'")}'`;
