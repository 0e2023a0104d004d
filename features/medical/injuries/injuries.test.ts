/*
 * Checks the injury calls and readers, partly with raw rows handed straight to a reader, partly by
 * requests to a club server started for the tests. sentBy shows what a call put on the wire, and
 * reading the record back shows what became of it. club().twist replaces the answer to a matching
 * request a given number of times, which is how refusals and failures are brought about. The long
 * test in the middle is one chain: each step works on the injury that the first one added.
 */
import { startClub } from '@/club-server/testing';
import { AnswerLost, ChangeUnanswered } from '@/core/server/api';
import type { PickedFile } from '@/core/server/files';
import { testInClub } from '@/data/shared/testing';
import '@/i18n/testing';
import { keepFile } from '@/platform/browserFiles';

import {
  addInjury,
  deleteInjury,
  exportInjuries,
  getActiveInjury,
  getActiveInjuries,
  getInjury,
  getInjuryLookup,
  getMedicalReports,
  getReportInjuries,
  updateInjury,
  updateInjuryRecovery,
} from './calls';
import { toActiveStatistics, toInjury } from './records/injury';
import { toInjuryDetail } from './records/detail';
import { toReportRow } from './records/player';
import { isStepComplete, NO_STEP } from './recovery';
import { toMonthly } from './statistics';

// The browser's way to read a file works here too; the phone's needs a phone.
jest.mock('@/platform/localFile', () => jest.requireActual('@/platform/localFile.web'));
// Gives each file the same address, so two different files couldn't be told apart by it.
URL.createObjectURL = () => 'blob:scan';

/**
 * club is a function and is called anew in each test that needs the server.
 */
const { club, sentBy } = testInClub(startClub);
const REPORTS = '/stakeholders_dashboard/medical-reports/';

// Each case holds a label, a row as a server might send it, and the fields expected of it. An
// empty recovery_progress still outranks the figures beside it: 4 and 9 days become 0 and 0.
test.each([
  ['a name in two parts', { player: { first_name: 'Omar', last_name: 'Ali' } }, { playerName: 'Omar Ali' }],
  [
    'an empty name before a full one',
    { player: { name: '', full_name: 'X', first_name: 'Omar' } },
    { playerName: 'Omar' },
  ],
  ['a bare player id', { player: 7, player_name: 'Omar' }, { playerName: 'Omar' }],
  [
    'progress without figures',
    { recovery_progress: {}, recovery_days: 4, total_days: 9 },
    { playerName: '—', recoveryDays: 0, totalDays: 0 },
  ],
  [
    'a team that is only a name',
    { player: { name: 'A', teams: ['U12'] }, team: { name: 'U14' }, branch: 'North' },
    { teams: ['U14'], branch: 'North' },
  ],
  ['no id', {}, { id: '3', noId: true }],
])('an active injury with %s', (_what, row, injury) => {
  // The 3 is the row's place, and it becomes the id "3" when the row has none; noId then marks it
  // as not the server's. Fields that a case doesn't name aren't compared.
  expect(toInjury(row, 3)).toMatchObject(injury);
});

test('a report row counts an injury as open only when it says so', () => {
  // The empty object stands for an injury that says nothing of its recovery.
  const rowWith = (...injuries: object[]) => toReportRow({ id: 1, height: 172, injuries }, 0);
  // One healed and one silent injury leave the player without an open one. The height arrives as a
  // number and is kept as text.
  expect(rowWith({ is_recovered: true }, {})).toMatchObject({ hasOpenInjury: false, height: '172' });
  expect(rowWith({ is_recovered: false })).toMatchObject({ hasOpenInjury: true, injuryCount: 1 });
});

test('a stored injury keeps the ids of its choices', () => {
  // The bare severity_level of 2 isn't taken for the id of the severity; only the name "High" is
  // kept. An edit then sends no severity unless the user chooses one.
  const detail = toInjuryDetail(
    {
      id: 5,
      injury_type: { id: 3, name: 'Sprain' },
      severity_level: 2,
      severity: 'High',
      injury_date: '2026-03-04 10:00',
      is_recovered: 'true',
      files: [{ name: 'lost.pdf' }, { url: 'https://club.example/a.pdf' }],
    },
    0,
  );
  // The text 'true' doesn't count as recovered, and the time is cut from the date. The file
  // without an address is dropped, and the one after it keeps the id of its place, 1, with "File"
  // for its missing name.
  expect(detail).toMatchObject({
    injuryType: { id: '3', name: 'Sprain' },
    severity: { id: '', name: 'High' },
    status: { id: '', name: '' },
    injuryDate: '2026-03-04',
    isRecovered: false,
    files: [{ id: '1', name: 'File', url: 'https://club.example/a.pdf' }],
  });
});

test('figures stand with the rows or beside them', () => {
  const statistics = { critical_injuries: 2 };
  // The figures are found inside results as well as next to it. Without any, the answer is null
  // and not a set of zeros.
  expect(toActiveStatistics({ results: { statistics, injuries: [] } })?.critical).toBe(2);
  expect(toActiveStatistics({ results: [], statistics })?.critical).toBe(2);
  expect(toActiveStatistics({ results: [] })).toBeNull();
});

// The expected values cover January to April. Two entries for March, 5 and then 2, end at 2 and
// aren't added up. In an object, Jan and 2 are understood as months, while mar with the text '7'
// leaves March at 0.
test.each([
  [
    [
      { month: 'March', count: 5 },
      { month: 3, count: 2 },
    ],
    [0, 0, 2, 0],
  ],
  [{ Jan: 4, 2: 6, mar: '7' }, [4, 6, 0, 0]],
  ['none', [0, 0, 0, 0]],
])('months in the form %j', (given, first) => {
  const months = toMonthly(given).map(({ value }) => value);
  // The eight months after April have to be there as zeros, so the result has twelve values
  // whatever was given.
  expect(months).toEqual([...first, ...Array<number>(8).fill(0)]);
});

/**
 * Shared by the steps below. It holds no ids, so a change made with it leaves the chosen type,
 * area, severity and treatment out.
 */
const texts = {
  injuryDate: '2026-03-04',
  description: 'Fell',
  medicalRecordNote: 'n',
  specialTreatment: 's',
};

test('an injury is recorded, changed, closed and deleted, and nothing else of it changes', async () => {
  const [player] = (await getMedicalReports()).items;
  const playerId = player?.id ?? '';
  // addInjury returns nothing, so the new injury is found later as the one whose id isn't among
  // these.
  const before = (await getReportInjuries(playerId)).injuries.map(({ id }) => id);
  const file = { uri: keepFile(new File(['scan'], 'scan.pdf')), name: 'scan.pdf' };
  const ids = { injuryTypeId: '2', injuryAreaId: '3', severityId: '4', treatmentTypeId: '1' };
  const healing = { isRecovered: false, injuryStatusId: '2', expectedRecoveryDate: '2026-04-01' };
  // The same file goes in twice to show that both entries arrive; the record must then have two
  // files.
  const add = () => addInjury({ playerId, ...texts, ...ids, ...healing, files: [file, file] });
  // The whole body is compared, so a field too many fails as well. An open injury sends
  // recovery_date as empty text, not as a missing field.
  expect(await sentBy(add)).toEqual([
    [
      `POST ${REPORTS}injuries/add/`,
      {
        player_id: playerId,
        injury_type: '2',
        injury_location: '3',
        injury_severity_level: '4',
        treatment_type: '1',
        injury_date: '2026-03-04',
        injury_description: 'Fell',
        medical_record_note: 'n',
        medical_record_special_treatment: 's',
        is_recovered: 'false',
        injury_status: '2',
        expected_recovery_date: '2026-04-01',
        recovery_date: '',
        injury_files: [expect.anything(), expect.anything()],
      },
    ],
  ]);
  const added = (await getReportInjuries(playerId)).injuries.find(({ id }) => !before.includes(id));
  const id = added?.id ?? '';
  expect(added?.files).toHaveLength(2);

  // The ids of the choices are absent here, and the comparison with the entire earlier record
  // proves that they stay as stored. The empty list of files removes none of the two.
  await updateInjury(id, { ...texts, ...healing, description: 'Fell twice', files: [] });
  expect(await getInjury(playerId, id)).toEqual({ ...added, description: 'Fell twice' });

  // Both changes below meet a 504. The one with a file counts as adding a record and ends in
  // AnswerLost, the one without ends in ChangeUnanswered, so callers can tell the two apart.
  club().twist('PATCH *', { status: 504, times: 2 });
  const change = (files: PickedFile[]) => updateInjury(id, { ...texts, ...healing, files });
  await expect(change([file])).rejects.toBeInstanceOf(AnswerLost);
  await expect(change([])).rejects.toBeInstanceOf(ChangeUnanswered);

  // Closing sends two fields only: no status, no expected date and no note, as none was given.
  const close = () => updateInjuryRecovery(id, { isRecovered: true, recoveryDate: '2026-03-20' });
  expect(await sentBy(close)).toEqual([
    [`PATCH ${REPORTS}injuries/${id}/update/`, { is_recovered: 'true', recovery_date: '2026-03-20' }],
  ]);
  expect(await getInjury(playerId, id)).toMatchObject({ isRecovered: true, recoveryDate: '2026-03-20' });
  await deleteInjury(id);
  // getInjury looks through the player's list, so a deleted injury makes it reject instead of
  // giving undefined.
  await expect(getInjury(playerId, id)).rejects.toThrow();
});

test('active injuries are filtered by the names of the lists', async () => {
  const severities = await getInjuryLookup('injury_severity');
  // The filter goes by the name of a severity, not by its id, so the name is taken from the lookup
  // itself.
  const severity = severities.at(-1)?.name;
  const all = await getActiveInjuries();
  const found = await getActiveInjuries(1, { severity });
  expect(found.items.every((injury) => injury.severity === severity)).toBe(true);
  // Holds only while the club has active injuries of more than one severity. The next line also
  // needs more of them than fit on one page.
  expect(found.total).toBeLessThan(all.total);
  expect(all).toMatchObject({ nextPage: 2, statistics: { totalActive: all.total } });
});

test('an export without a file is no success', async () => {
  // The status of 200 is deliberate: success is judged by the file address, not by the status
  // alone.
  club().twist(`GET ${REPORTS}`, { status: 200, body: { file_url: null }, times: 1 });
  await expect(exportInjuries()).rejects.toThrow('The export finished but returned no file.');
});

// Healing on the day of the injury is possible, healing a day earlier isn't.
test.each([
  ['2026-03-04', true],
  ['2026-03-03', false],
])('an injury of 4 March that has healed on %s', (recoveryDate, isPossible) => {
  expect(isStepComplete({ ...NO_STEP, isRecovered: true, recoveryDate }, '', '2026-03-04')).toBe(isPossible);
});

test('what the club doesn’t show of an active injury is unknown; what failed isn’t', async () => {
  const [injury] = (await getActiveInjuries()).items;
  // Stops with a clear message if the club has no active injury, and tells the compiler that there
  // is one from here on.
  if (!injury) throw new Error('Nobody is injured');
  const address = `GET ${REPORTS}${injury.playerId}/injuries/`;
  // Asked first without a twist, to show that the record is there and that only the answers below
  // make the difference.
  expect(await getActiveInjury(injury)).toMatchObject({ id: injury.id, isRecovered: false });
  // 403 lies between 400 and 499 and becomes undefined, while the 500 below is thrown on. Each
  // twist lasts for one request, so the first is used up before the second is set.
  club().twist(address, { status: 403, times: 1 });
  expect(await getActiveInjury(injury)).toBeUndefined();
  club().twist(address, { status: 500, times: 1 });
  await expect(getActiveInjury(injury)).rejects.toThrow();
});
