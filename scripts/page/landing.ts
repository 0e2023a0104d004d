import type { Lookup } from '@/i18n/translate';
import { authTheme } from '@/shell/sign-in/look/authTheme';
import { withAlpha } from '@/theme/colorMath';

import { edge, goldFill, icon } from './look';

/** The landing screen as it comes to rest, but for what moves: the journeys hold the one to the other. */
const { gold, onGold, white, textSecondary } = authTheme;

export const landingStyle = `
      .landing { display: flex; flex-direction: column; gap: 11px; box-sizing: border-box; height: 100%;
        max-width: 480px; margin: auto; padding: 54px 22px 16px; overflow: auto; text-align: center; }
      .landing div { flex: 1 0 auto; display: flex; flex-direction: column; align-items: center;
        justify-content: center; padding-bottom: 7px; }
      .landing div i { --crest: clamp(102px, 100vh - 544px, 186px); width: var(--crest); height: var(--crest);
        background: var(--wordmark) center / 71% no-repeat; }
      .landing p { margin: 20px 0 0; font: 10px var(--extrabold); letter-spacing: 3px; color: ${gold}; }
      .landing h1 { margin: 12px 0 0; font: 30px/36px var(--name); letter-spacing: -0.93px; white-space: pre-wrap;
        color: ${white}; }
      .landing span { max-width: 260px; margin-top: 10px; font: 15px/21px var(--medium); color: ${textSecondary}; }
      .landing button { flex-shrink: 0; gap: 9px; height: 57px; border: 1px solid ${authTheme.ghostBorder};
        border-radius: 18px; background: ${authTheme.ghostBg}; font: 15px var(--bold); color: ${white}; }
      .landing button i { color: ${gold}; }
      .landing [value="/login"] { border: 0; box-shadow: 0 12px 28px ${withAlpha(gold, 0.3)}, ${edge};
        background: ${goldFill}; font-family: var(--extrabold); letter-spacing: -0.16px; }
      .landing [value="/login"], .landing [value="/login"] i { color: ${onGold}; }
      .landing [value="/forgot-password"] { align-self: center; height: 44px; margin: -4px 0; border: 0;
        background: none; font: 12.5px var(--semibold); color: ${textSecondary}; }
      .landing small { display: flex; align-items: baseline; justify-content: center; gap: 6px;
        font: 10px var(--semibold); letter-spacing: 0.42px; color: ${authTheme.footerMuted}; }
      .landing small b { font: 14px var(--semibold); letter-spacing: -0.42px; color: ${authTheme.labelStrong}; }
      .elsewhere .landing > :not(div) { visibility: hidden; }`;

export function landingIn(say: Lookup): string {
  /** By its name the app finds its own button, should the keyboard be on this one. */
  const way = (path: string, name: string, before = '', after = '', words = name) =>
    `<button value="${path}" aria-label="${say(name)}">${before}${say(words)}${after}</button>`;
  return `<div class="landing" role="main">
      <div><i></i><p>${say('auth.landing.est')}</p><h1>${say('auth.landing.clubName')}</h1><span>${say('auth.landing.tagline')}</span></div>
      ${way('/login', 'auth.signIn', '', icon('arrow_forward'))}
      ${way('/activate', 'auth.signUp', icon('person_add'))}
      ${way('/discover', 'auth.landing.discover', icon('newspaper'))}
      ${way('/forgot-password', 'auth.a11y.forgot', '', '', 'auth.landing.forgotQ')}
      <small>${say('auth.poweredBy')}<b>Harrowglint</b></small>
    </div>`;
}
