import common from './common.json';
import kit from './kit.json';
import errors from './errors.json';
import failures from './failures.json';
import form from './form.json';
import shell from './shell.json';
import auth from './auth.json';
import languages from './languages.json';
import updates from './updates.json';
import nav from './nav.json';
import dashboard from './dashboard.json';
import more from './more.json';
import inbox from './inbox.json';
import profile from './profile.json';
import announcements from './announcements.json';
import time from './time.json';
import dates from './dates.json';

/** What is said before an area opens: at the start, the sign-in, home and the menu. */
export default {
  common,
  kit,
  errors,
  failures,
  form,
  shell,
  auth,
  languages,
  updates,
  nav,
  dashboard,
  more,
  inbox,
  profile,
  announcements,
  time,
  dates,
};
