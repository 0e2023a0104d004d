import common from './common.json';
import time from './time.json';
import dates from './dates.json';
import nav from './nav.json';
import dashboard from './dashboard.json';
import chat from './chat.json';
import attendance from './attendance.json';
import attendanceTabs from './attendanceTabs.json';
import courts from './courts.json';
import reservations from './reservations.json';
import errors from './errors.json';
import locationPicker from './locationPicker.json';
import profile from './profile.json';
import account from './account.json';
import sports from './sports.json';
import teams from './teams.json';
import auth from './auth.json';
import discover from './discover.json';
import schedule from './schedule.json';
import athletes from './athletes.json';
import aiPlans from './aiPlans.json';
import matches from './matches.json';
import events from './events.json';
import qrcodes from './qrcodes.json';
import certificate from './certificate.json';
import contracts from './contracts.json';
import trophyTrail from './trophyTrail.json';
import updates from './updates.json';
import more from './more.json';
import languages from './languages.json';
import medical from './medical.json';
import logs from './logs.json';
import members from './members.json';
import news from './news.json';
import planner from './planner.json';
import settings from './settings.json';
import workflows from './workflows.json';
import announcements from './announcements.json';
import crm from './crm.json';
import coachEvaluations from './coachEvaluations.json';
import trainingPlanner from './trainingPlanner.json';
import competitions from './competitions.json';
import club from './club.json';
import academy from './academy.json';
import streaks from './streaks.json';
import rivals from './rivals.json';
import facilities from './facilities.json';
import failures from './failures.json';
import fields from './fields.json';
import form from './form.json';
import kit from './kit.json';
import inbox from './inbox.json';
import shell from './shell.json';

export default {
  common,
  time,
  dates,
  nav,
  dashboard,
  chat,
  attendance,
  attendanceTabs,
  courts,
  reservations,
  errors,
  locationPicker,
  profile,
  account,
  sports,
  teams,
  auth,
  discover,
  schedule,
  athletes,
  aiPlans,
  matches,
  events,
  qrcodes,
  certificate,
  contracts,
  trophyTrail,
  updates,
  more,
  languages,
  medical,
  logs,
  members,
  news,
  planner,
  settings,
  workflows,
  announcements,
  crm,
  coachEvaluations,
  trainingPlanner,
  competitions,
  club,
  academy,
  streaks,
  rivals,
  facilities,
  failures,
  fields,
  form,
  kit,
  inbox,
  shell,
};
