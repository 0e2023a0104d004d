import type { Club } from '../club';
import { signedIn, type ClubApp } from '../http';
import { anomalyAlertCalls } from './anomalyAlerts';
import { anomalyRuleCalls } from './anomalyRules';
import { athleteLandingCalls } from './athleteLanding';
import { attendanceCalls } from './attendance';
import { attendanceInsightCalls } from './attendanceInsights';
import { attendanceSheetCalls } from './attendanceSheet';
import { boardCalls } from './board';
import { branchCalls } from './branches';
import { certificateCalls } from './certificates';
import { clubCalls } from './club';
import { clubFigureCalls } from './clubFigures';
import { coachEvaluationCalls } from './coachEvaluations';
import { coachLandingCalls } from './coachLanding';
import { competitionMediaCalls } from './competitionMedia';
import { competitionPlayerCalls } from './competitionPlayers';
import { competitionPodiumCalls } from './competitionPodium';
import { competitionCalls } from './competitions';
import { contractCalls } from './contracts';
import { conversationCalls } from './conversations';
import { courtCalls } from './courts';
import { crmCampaignCalls } from './crmCampaigns';
import { crmEventCalls } from './crmEvents';
import { crmFacilityCalls } from './crmFacilities';
import { crmMemberCalls } from './crmMembers';
import { crmSupportCalls } from './crmSupport';
import { crmVolunteerCalls } from './crmVolunteers';
import { developmentPlanCalls } from './developmentPlans';
import { documentCalls } from './documents';
import { evaluationFigureCalls } from './evaluationFigures';
import { examReportCalls } from './examReport';
import { examReviewCalls } from './examReviews';
import { eventCalls } from './events';
import { fileCalls, uploadCalls } from './files';
import { inboxCalls } from './inbox';
import { injuryCalls } from './injuries';
import { kpiCalls } from './kpis';
import { leaderboardCalls } from './leaderboards';
import { logCalls } from './logs';
import { loyaltyCalls } from './loyalty';
import { matchDetailCalls } from './matchDetails';
import { matchCalls } from './matches';
import { medicalFigureCalls } from './medicalFigures';
import { medicationCalls } from './medication';
import { memberCalls } from './members';
import { notificationSettingCalls } from './notificationSettings';
import { newsCalls, publicNewsCalls } from './news';
import { nutritionPlanCalls } from './nutritionPlans';
import { opponentCalls } from './opponents';
import { changePasswordCalls, forgottenPasswordCalls } from './passwords';
import { peopleCalls } from './people';
import { planApproverCalls } from './planApprovers';
import { planRequestCalls } from './planRequests';
import { plannerDashboardCalls } from './plannerDashboard';
import { playerDayCalls } from './playerDays';
import { playerExamCalls } from './playerExams';
import { playerHonourCalls } from './playerHonours';
import { playerReportCalls } from './playerReports';
import { playerScoreCalls } from './playerScores';
import { playerCalls } from './players';
import { pointsRuleCalls } from './pointsRules';
import { prescriptionCalls } from './prescriptions';
import { profileCalls } from './profile';
import { qrTapCalls } from './qrTaps';
import { reservationCalls } from './reservations';
import { rewardCalls } from './rewards';
import { roleCalls } from './roles';
import { scheduleCalls } from './schedule';
import { scoreCalls } from './scores';
import { shopCalls } from './shop';
import { signInCalls } from './signIn';
import { sportCalls } from './sports';
import { sportOverviewCalls } from './sportOverview';
import { staffRecordCalls } from './staffRecords';
import { supervisorLandingCalls } from './supervisorLanding';
import { supportingTeamCalls } from './supportingTeam';
import { teamCalls } from './teams';
import { trainingPlanCalls } from './trainingPlans';
import { trophyCalls } from './trophies';
import { userCalls } from './users';
import { workflowCalls } from './workflows';
import { violationCalls } from './violations';

const forMembers = [
  profileCalls,
  uploadCalls,
  peopleCalls,
  playerCalls,
  documentCalls,
  userCalls,
  staffRecordCalls,
  contractCalls,
  inboxCalls,
  boardCalls,
  memberCalls,
  crmMemberCalls,
  crmSupportCalls,
  crmCampaignCalls,
  crmEventCalls,
  crmFacilityCalls,
  crmVolunteerCalls,
  violationCalls,
  roleCalls,
  clubCalls,
  notificationSettingCalls,
  branchCalls,
  courtCalls,
  reservationCalls,
  eventCalls,
  scheduleCalls,
  sportCalls,
  teamCalls,
  kpiCalls,
  scoreCalls,
  sportOverviewCalls,
  matchCalls,
  matchDetailCalls,
  opponentCalls,
  competitionCalls,
  competitionPlayerCalls,
  competitionPodiumCalls,
  competitionMediaCalls,
  newsCalls,
  conversationCalls,
  qrTapCalls,
  workflowCalls,
  loyaltyCalls,
  shopCalls,
  rewardCalls,
  attendanceCalls,
  attendanceSheetCalls,
  attendanceInsightCalls,
  clubFigureCalls,
  medicalFigureCalls,
  medicationCalls,
  prescriptionCalls,
  injuryCalls,
  examReportCalls,
  examReviewCalls,
  evaluationFigureCalls,
  coachEvaluationCalls,
  anomalyAlertCalls,
  anomalyRuleCalls,
  coachLandingCalls,
  supervisorLandingCalls,
  athleteLandingCalls,
  playerDayCalls,
  plannerDashboardCalls,
  nutritionPlanCalls,
  developmentPlanCalls,
  planRequestCalls,
  trainingPlanCalls,
  planApproverCalls,
  playerReportCalls,
  playerScoreCalls,
  certificateCalls,
  leaderboardCalls,
  pointsRuleCalls,
  trophyCalls,
  playerHonourCalls,
  logCalls,
  playerExamCalls,
  supportingTeamCalls,
];

export function registerCalls(app: ClubApp, club: Club) {
  fileCalls(app, club);
  signInCalls(app, club);
  forgottenPasswordCalls(app, club);
  publicNewsCalls(app, club);

  // What is registered from here on needs a valid token.
  app.use(signedIn(club));
  changePasswordCalls(app, club);
  for (const register of forMembers) register(app, club);
}
