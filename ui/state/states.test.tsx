/*
 * Checks what the user reads or hears while requests run, fail or end: the sentences for failures,
 * the states of QueryBoundary, the recovery of ErrorBoundary and the pill of GlobalBusyIndicator.
 * Failures go straight into the text functions, while the components are rendered and pressed. The
 * translator is shared by all the tests, so the one that switches to Arabic has to switch back
 * before the later ones look for English words.
 */
import '@/i18n/testing';

import { MutationObserver, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import type { MutationMeta } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { AnswerLost, ApiError, ChangeRefused } from '@/core/server/api';
import { extractMessage, wordlessMessage } from '@/core/server/errorMessage';
import { translator } from '@/i18n/translator';
import { reloadApp } from '@/platform/updates';
import { Text } from '@/ui/base/Text';

import { apiErrorText, failureMessage } from './apiErrorText';
import { ErrorBoundary } from './ErrorBoundary';
import { GlobalBusyIndicator } from './GlobalBusyIndicator';
import { QueryBoundary } from './QueryBoundary';
import type { QueryState } from './QueryBoundary';

// With the module mocked, a press on the restart button restarts nothing, and a test can decide
// how the attempt ends.
jest.mock('@/platform/updates');

// Several rows differ in one thing only, to pin down which rule wins. "Ask the board" with 403
// gives way to the general sentence as an ApiError, but is kept as a ChangeRefused, which skips
// the checks by status. With 413 and 429 only stock phrases are replaced: "Too Many Attempts." is,
// "Only 5 bookings a week." is not.
test.each([
  [new ApiError('no answer', 0, null), 'Couldn’t reach the server. Check your connection and try again.'],
  [new ApiError('', 401, null), 'You’re not signed in to view this.'],
  [new ApiError('', 403, null), 'You don’t have permission to view this.'],
  [new ApiError('Ask the board', 403, null), 'You don’t have permission to view this.'],
  [new ChangeRefused('Ask the board', 403, null), 'Ask the board'],
  [new ChangeRefused(wordlessMessage(403), 403, null), 'You don’t have permission to do this.'],
  [new ApiError('Bad gateway', 502, null), 'The server ran into a problem. Please try again in a moment.'],
  [
    new AnswerLost('Bad news', 500, null),
    'The server ran into a problem, but this may have been saved all the same. Check before you send it again.',
  ],
  [new ApiError('Too Large', 413, '<html>'), 'The file is too large. Choose a smaller one.'],
  [new ApiError('Photos may have 5 MB.', 413, null), 'Photos may have 5 MB.'],
  [
    new ApiError('Too Many Attempts.', 429, null),
    'The server was asked too often. Please try again in a moment.',
  ],
  [
    new ApiError(wordlessMessage(429), 429, '<html>'),
    'The server was asked too often. Please try again in a moment.',
  ],
  [
    new ApiError(wordlessMessage(429), 429, { retry_after: '1' }),
    'The server was asked too often. Please try again in 1 second.',
  ],
  [new ApiError('Only 5 bookings a week.', 429, null), 'Only 5 bookings a week.'],
  [new ApiError('Team not found', 404, null), 'Team not found'],
  [new ApiError('', 404, null), 'Something went wrong. Please try again.'],
  [new ApiError('non_field_errors: Full.\nfirst_name: Too long.', 400, null), 'Full.\nfirst_name: Too long.'],
  [new Error('The file is empty'), 'The file is empty'],
  [new Error(''), 'Something went wrong. Please try again.'],
  ['a text', 'Something went wrong. Please try again.'],
])('failure %# reads as a sentence for the user', (failure, text) => {
  expect(apiErrorText(failure, translator.t)).toBe(text);
});

// The same failures are read in Arabic and later in English, so the words must be chosen when a
// failure is told and not when it is made.
test('a failure is told in the user’s language, fields included', async () => {
  await translator.changeLanguage('ar');
  const wordless = new ApiError(extractMessage(null, 404), 404, null);
  const broken = new ApiError(extractMessage('<html>', 500), 500, null);
  expect(apiErrorText(wordless, translator.t)).toBe('تعذّر تنفيذ الطلب (404)');
  // The server's English sentence matches "throttled" and is replaced, but its 20 seconds must
  // survive in the Arabic one.
  const throttled = 'Request was throttled. Expected available in 20 seconds.';
  expect(apiErrorText(new ApiError(throttled, 429, { detail: throttled }), translator.t)).toBe(
    'تلقى الخادم طلبات كثيرة. حاول مرة أخرى بعد 20 ثانية.',
  );
  // The field name is replaced first and the word "Row" after it. A non_field_errors drops out and
  // leaves its row number standing.
  const rows = new ApiError('Row 2: date: خطأ.\nRow 3: non_field_errors: مكررة.', 400, null);
  expect(apiErrorText(rows, translator.t)).toBe('الصف 2: التاريخ: خطأ.\nالصف 3: مكررة.');
  // Three ways to a name: first_name has one of its own, sport_id can fall back to that of sport,
  // and locker_key has none, so it is shown with a space for its underscore.
  const refused = new ApiError('first_name: طويل.\nsport_id: غير موجودة.\nlocker_key: مفقود.', 400, null);
  expect(apiErrorText(refused, translator.t)).toBe(
    'الاسم الأول: طويل.\nالرياضة: غير موجودة.\nlocker key: مفقود.',
  );
  await translator.changeLanguage('en');
  expect(apiErrorText(wordless, translator.t)).toBe('Request failed (404)');
  // Calls failureMessage itself, because apiErrorText answers a 500 before it gets that far.
  expect(failureMessage(broken, translator.t)).toMatch('The server ran into a problem');
});

test('what depends on queries: coming, failed, empty, there', async () => {
  // One function for all the queries, so its calls can be counted together.
  const refetch = jest.fn(() => Promise.resolve());
  const query = { isLoading: false, isError: false, refetch };
  const loading = { ...query, isLoading: true };
  const failed = (text: string) => ({ ...query, isError: true, error: new Error(text) });
  // When nothing is empty this passes false, which the boundary must take as having content to
  // show.
  const boundary = (queries: QueryState[], isEmpty = false) => (
    <QueryBoundary query={queries} loadingLabel="Loading teams" empty={isEmpty && <Text>no teams</Text>}>
      <Text>teams</Text>
    </QueryBoundary>
  );

  // One query has failed and another still loads: loading comes first, and the error waits.
  render(boundary([failed('first'), loading]));
  screen.getByLabelText('Loading teams');
  expect(screen.queryByText('first')).toBeNull();

  // A failure goes before the empty state, and of two failures the first is told.
  screen.rerender(boundary([query, failed('first'), failed('second')], true));
  screen.getByText('first');
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Try again' })));
  // Trying again reads all three queries, also the one that hadn't failed.
  expect(refetch).toHaveBeenCalledTimes(3);

  // What has been read stays, whatever becomes of a later read.
  screen.rerender(boundary([{ ...failed('later'), data: [] }, query]));
  // Even an empty array counts as something read.
  screen.getByText('teams');
  screen.rerender(boundary([query, query], true));
  screen.getByText('no teams');
  screen.rerender(boundary([query, query]));
  screen.getByText('teams');
});

test('a screen that fails is drawn again from renewed beginnings', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  // React logs a caught render error here too, which would fill the test output.
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  // Fragile reads this at each render, so it can be drawn once `mend` has cleared it.
  let broken = true;
  const Fragile = () => {
    if (broken) throw new Error('no team');
    return <Text>drawn</Text>;
  };
  const mend = jest.fn(() => (broken = false));
  render(
    <ErrorBoundary label="navigator" onReset={mend}>
      <Fragile />
    </ErrorBoundary>,
  );
  expect(warn.mock.calls[0]?.[0]).toBe('💥 [crash] navigator: no team');

  // An app that can't restart at least tries again.
  jest.mocked(reloadApp).mockRejectedValue(new Error('not here'));
  // The async act lets the refused restart settle before the screen is looked at.
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Restart app' })));
  screen.getByText('drawn');
  expect(mend).toHaveBeenCalledTimes(1);
  warn.mockRestore();
  log.mockRestore();
});

describe('the busy pill', () => {
  const client = new QueryClient();
  /** A write that ends when it is told to. */
  function write(meta?: MutationMeta) {
    // These do nothing until mutationFn has run and put the real ones in their place. The returned
    // functions therefore look `settle` up when they are called, and a test lets some time pass
    // before it ends a write.
    let settle = { succeed: () => {}, fail: () => {} };
    const mutationFn = () =>
      new Promise<void>((resolve, reject) => {
        settle = { succeed: resolve, fail: () => reject(new Error('refused')) };
      });
    // A refused write would otherwise be an unhandled rejection.
    void new MutationObserver(client, { mutationFn, meta }).mutate().catch(() => {});
    return { succeed: () => settle.succeed(), fail: () => settle.fail() };
  }
  // The async form lets promises settle between the timers, which the steps of a mutation need.
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

  beforeEach(() => {
    // Comes before the render, so that timers the pill starts are fake ones.
    jest.useFakeTimers();
    render(
      <QueryClientProvider client={client}>
        <GlobalBusyIndicator />
      </QueryClientProvider>,
    );
  });
  afterEach(() => {
    jest.useRealTimers();
    // Both tests share the client, so the writes of one must not reach the next.
    client.clear();
  });

  test('tells that writes run, and how a labelled one has ended', async () => {
    const plain = write();
    await pass(10);
    screen.getByText('Updating…');
    // The labelled write is the later one, and its label is shown although the plain write still
    // runs.
    const labelled = write({ busyLabel: 'Saving…', doneLabel: 'Saved', failLabel: 'Not saved' });
    await pass(10);
    screen.getByText('Saving…');

    labelled.fail();
    // The failure is known by now, but a running write goes before it.
    await pass(1000);
    screen.getByText('Updating…');
    // This write has no labels, so its end doesn't replace the waiting result.
    plain.succeed();
    await pass(10);
    screen.getByText('Not saved');
    // The 1000 ms spent behind the plain write count towards the 2600 that a result stays.
    await pass(2600 - 1000);
    await pass(250);
    expect(screen.queryByText('Not saved')).toBeNull();
  });

  test('shows nothing of how a write without labels has ended, and says it to those who only hear the screen', async () => {
    // Clears what earlier tests announced, since the calls are compared as a whole.
    const announced = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
    const [refused, deletion] = [write({ heard: 'form.saved' }), write({ heard: 'form.deleted' })];
    await pass(10);
    // `heard` is announced on success only, so this end stays silent.
    refused.fail();
    deletion.succeed();
    await pass(250);
    expect(screen.toJSON()).toBeNull();
    expect(announced.mock.calls.map(([text]) => text)).toEqual(['Deleted']);
  });
});
