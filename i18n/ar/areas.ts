/*
 * Gathers the Arabic texts of the app's areas into one object, with a section for each JSON file,
 * which the index joins to the texts needed first. An import's name becomes the section's name,
 * and that has to be the first word of the keys inside, as the test of the texts checks.
 */
import chat from './chat.json';
import attendance from './attendance.json';
import courts from './courts.json';
import reservations from './reservations.json';
import locationPicker from './locationPicker.json';
import account from './account.json';
import sports from './sports.json';
import teams from './teams.json';
import discover from './discover.json';
import schedule from './schedule.json';
import athletes from './athletes.json';
import player from './player.json';
import aiPlans from './aiPlans.json';
import matches from './matches.json';
import events from './events.json';
import qrcodes from './qrcodes.json';
import certificate from './certificate.json';
import contracts from './contracts.json';
import trophyTrail from './trophyTrail.json';
import medical from './medical.json';
import logs from './logs.json';
import members from './members.json';
import news from './news.json';
import planner from './planner.json';
import settings from './settings.json';
import workflows from './workflows.json';
import crm from './crm.json';
import coachEvaluations from './coachEvaluations.json';
import trainingPlanner from './trainingPlanner.json';
import competitions from './competitions.json';
import club from './club.json';
import academy from './academy.json';
import streaks from './streaks.json';
import rewards from './rewards.json';
import rivals from './rivals.json';
import facilities from './facilities.json';
import fields from './fields.json';

/**
 * A section left out here takes its keys out of the Arabic, and the comparison with the English
 * keys fails. The extra names at the end point to the same objects as their areas, not to copies:
 * a key that begins with "fixtures." may therefore stand in matches.json, since the namespace test
 * compares by identity.
 */
export default {
  chat,
  attendance,
  courts,
  reservations,
  locationPicker,
  account,
  sports,
  teams,
  discover,
  schedule,
  athletes,
  player,
  aiPlans,
  matches,
  events,
  qrcodes,
  certificate,
  contracts,
  trophyTrail,
  medical,
  logs,
  members,
  news,
  planner,
  settings,
  workflows,
  crm,
  coachEvaluations,
  trainingPlanner,
  competitions,
  club,
  academy,
  streaks,
  rewards,
  rivals,
  facilities,
  fields,
  // A few keys begin with a word of their own, and stand in the file of their area.
  fixtures: matches,
  contests: competitions,
  prescription: medical,
  attendanceTabs: attendance,
};
