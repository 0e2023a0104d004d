import type { Club } from '../club';
import { signedIn, type ClubApp } from '../http';
import { attendanceCalls } from './attendance';
import { attendanceInsightCalls } from './attendanceInsights';
import { attendanceSheetCalls } from './attendanceSheet';
import { oneTimeCodes } from './codes';
import { documentCalls } from './documents';
import { fileCalls, uploadCalls } from './files';
import { kpiCalls } from './kpis';
import { changePasswordCalls, forgottenPasswordCalls } from './passwords';
import { peopleCalls } from './people';
import { playerCalls } from './players';
import { profileCalls } from './profile';
import { scoreCalls } from './scores';
import { signInCalls } from './signIn';
import { sportCalls } from './sports';
import { teamCalls } from './teams';
import { userCalls } from './users';

const forMembers = [
  ...[profileCalls, uploadCalls, peopleCalls, playerCalls, documentCalls, userCalls],
  ...[sportCalls, teamCalls, kpiCalls, scoreCalls],
  ...[attendanceCalls, attendanceSheetCalls, attendanceInsightCalls],
];

export function registerCalls(app: ClubApp, club: Club) {
  const codes = oneTimeCodes(club);
  fileCalls(app, club);
  signInCalls(app, club, codes);
  forgottenPasswordCalls(app, club, codes);

  // What is registered from here on needs a valid token.
  app.use(signedIn(club));
  changePasswordCalls(app, club, codes);
  for (const register of forMembers) register(app, club);
}
