import { DEFAULT_COUNTRY, getCountry } from '@/core/countries/phoneNumbers';
import { REGION_NAMES } from '@/core/countries/regionNames';
import type { Lookup } from '@/i18n/translate';
import { authTheme } from '@/shell/sign-in/look/authTheme';
import { withAlpha } from '@/theme/colorMath';
import { radius } from '@/theme/layout';

import { edge, goldFill, icon } from './look';

// The sign-in form as it comes to rest. One can type in it already, and the app's own form goes on from there: see
// platform/startPicture.

const { gold, goldLight, goldDeep, glowBlue, white, onGold, textSecondary, fieldText } = authTheme;

const glow = (color: string, opacity: number, reach: number) =>
  `radial-gradient(closest-side, ${withAlpha(color, opacity)}, ${withAlpha(color, 0)} ${reach}%)`;

export const formStyle = `
      .form { display: flex; flex-direction: column; box-sizing: border-box; height: 100%; max-width: 480px;
        margin: auto; padding: 12px 18px 10px; overflow: auto; font: 12.5px var(--bold); color: ${textSecondary}; }
      .form::before, .form::after { content: ""; position: fixed; z-index: -1; }
      .form::before { top: -140px; inset-inline-end: -90px; width: 320px; height: 320px;
        background: ${glow(gold, 0.2, 66)}; }
      .form::after { bottom: -110px; inset-inline-start: -110px; width: 300px; height: 300px;
        background: ${glow(glowBlue, 0.26, 70)}; }
      .form button { height: 44px; }
      .form header { display: flex; align-items: center; justify-content: space-between; }
      .form header button i { margin: 2px; padding: 8.5px; border: 1px solid ${authTheme.chipBorder}; border-radius: 13px;
        background: ${authTheme.chipBg}; font-size: 21px; color: ${white}; }
      .form header > i { width: 38px; height: 38px; margin: 0 2px; background: var(--wordmark) center / contain no-repeat; }
      .form h1 { margin: 24px 2px 0; font: 22px var(--name); letter-spacing: -0.7px; color: ${white}; }
      .form p { margin: 6px 2px 20px; font: 14px/20px var(--medium); }
      .form section { display: flex; flex-direction: column; padding: 18px; border: 1px solid ${authTheme.cardBorder};
        border-radius: 24px; background: ${authTheme.card}; }
      .form nav { display: flex; gap: 4px; padding: 4px; border: 1px solid ${authTheme.trackBorder};
        border-radius: ${radius.lg}px; background: ${authTheme.trackBg}; }
      .form nav button { flex: 1; gap: 8px; border-radius: ${radius.md}px; }
      .form nav i { font-size: 18px; }
      .form nav [aria-selected="true"] { background: linear-gradient(111deg, ${goldLight}, ${goldDeep}); color: ${onGold};
        box-shadow: 0 3px 10px ${withAlpha(gold, 0.35)}; }
      .form b { margin: 16px 0 8px; font: 11.5px var(--bold); color: ${authTheme.labelStrong}; }
      .form div { display: flex; gap: 9px; }
      .form div button { gap: 5px; height: 53px; padding: 0 9px; border: 1px solid ${authTheme.inputBorderSoft};
        border-radius: ${radius.lg}px; background: ${authTheme.inputBg}; font-size: 14px; color: ${fieldText}; }
      .form div button i { font-size: 18px; color: ${textSecondary}; }
      .form big { font: 18px var(--regular); }
      .form span { flex: 1 0 53px; min-width: 0; display: flex; align-items: center; gap: 11px; box-sizing: border-box;
        padding: 0 15px; border: 1px solid ${authTheme.inputBorder}; border-radius: ${radius.lg}px;
        background: ${authTheme.inputBg}; }
      .form div span { padding: 0 10px; }
      .form span:focus-within { border-color: ${authTheme.focusBorder}; box-shadow: 0 0 0 4px ${authTheme.focusRing}; }
      .form span:focus-within > i { color: ${gold}; }
      .form span button { width: 44px; margin-inline-end: -12px; }
      .form input { flex: 1; min-width: 0; height: 100%; padding: 0; border: 0; outline: 0; background: none;
        font: 14px var(--medium); color: ${fieldText}; direction: ltr; color-scheme: dark;
        transition: background-color 9999999s; }
      .form input::placeholder { color: ${authTheme.textMuted}; }
      [dir="rtl"] .form [type="password"] { text-align: end; }
      .form [value="/forgot-password"], .form [value="/activate"] { color: ${gold}; }
      .form [value="/forgot-password"] { align-self: end; }
      .form section > button:last-child { gap: 9px; height: 55px; margin-top: 4px; border-radius: ${radius.xl}px;
        background: ${goldFill}; box-shadow: 0 10px 24px ${withAlpha(gold, 0.26)}, ${edge}; font: 15px var(--extrabold);
        color: ${onGold}; }
      .form section:has(:placeholder-shown) > button:last-child { opacity: 0.5; pointer-events: none; }
      .form footer { display: flex; flex-wrap: wrap; align-items: center; justify-content: center; gap: 0 6px;
        margin-top: auto; padding-top: 12px; font-family: var(--medium); }
      .form footer button { font-family: var(--extrabold); }`;

export function formIn(say: Lookup, language: string): string {
  const { dialCode, flag } = getCountry(DEFAULT_COUNTRY);
  const country = REGION_NAMES[DEFAULT_COUNTRY]?.[language === 'ar' ? 1 : 0];
  const way = (method: string, sign: string, selected: boolean) => {
    const name = say('form.signInWith', { method: say(method)?.toLowerCase() });
    return `<button role="tab" aria-selected="${selected}" aria-label="${name}">${sign}${say(method)}</button>`;
  };
  return `<div class="form" role="main">
      <header><button value="/landing" aria-label="${say('auth.a11y.goBack')}">${icon('arrow_back')}</button><i></i></header>
      <h1>${say('auth.login.title')}</h1><p>${say('auth.login.subtitle')}</p>
      <section>
        <nav role="tablist">${way('auth.email', icon('mail'), false)}${way('auth.phone', icon('call'), true)}</nav>
        <b>${say('auth.phoneNumber')}</b>
        <div dir="ltr">
          <button aria-label="${say('form.countryCode')}: ${country} ${dialCode}"><big>${flag}</big>${dialCode}${icon('expand_more')}</button>
          <span><input type="tel" aria-label="${say('auth.phoneNumber')}" placeholder="10 1234 5678" autocomplete="tel" enterkeyhint="next" /></span>
        </div>
        <b>${say('auth.password')}</b>
        <span>${icon('lock')}<input type="password" aria-label="${say('auth.password')}" placeholder="••••••••" autocomplete="current-password" /><button aria-label="${say('auth.a11y.showPassword')}">${icon('visibility_off')}</button></span>
        <button value="/forgot-password" aria-label="${say('auth.a11y.forgot')}">${say('auth.forgotShort')}</button>
        <button aria-label="${say('auth.signIn')}">${say('auth.signIn')}${icon('arrow_forward')}</button>
      </section>
      <footer>${say('auth.login.firstTime')}<button value="/activate" aria-label="${say('auth.signUp')}">${say('auth.signUp')}</button></footer>
    </div>`;
}
