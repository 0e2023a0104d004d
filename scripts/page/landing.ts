import { authTheme } from '@/shell/sign-in/look/authTheme';
import { activeBrand, activeThemeFor } from '@/theme/brands';

/** What the landing screen begins with, drawn as it does: the journeys hold the one to the other. */
const { bgTop, bgMid, bgBottom, gold, white, textSecondary } = authTheme;
const { text, display, arabic } = activeThemeFor('light').fonts;

export const landingColor = bgTop;

export const landingStyle = (wordmark: string) => `
      .visitor #start { background: linear-gradient(${bgTop}, ${bgMid} 46%, ${bgBottom}); }
      .landing { position: absolute; inset: 44px 22px 274px; padding-bottom: 18px; box-sizing: border-box;
        display: none; flex-direction: column; align-items: center; justify-content: center; text-align: center; }
      .visitor:lang(en) .landing:lang(en), .visitor:lang(ar) .landing:lang(ar) { display: flex; }
      .landing i { --crest: clamp(102px, 100vh - 544px, 186px); width: var(--crest); height: var(--crest);
        flex-shrink: 0; background: ${wordmark} center / 71% no-repeat; }
      .landing p { margin: 20px 0 0; font: 10px ${text.extrabold}; letter-spacing: 3px; color: ${gold}; }
      .landing b { margin-top: 12px; font: 30px/36px ${display.semibold}; letter-spacing: -0.93px; white-space: pre;
        color: ${white}; }
      .landing span { max-width: 260px; margin-top: 10px; font: 15px/21px ${text.medium}; color: ${textSecondary}; }
      .landing:lang(ar) { bottom: 278px; }
      .landing:lang(ar) * { letter-spacing: 0; }
      .landing:lang(ar) p { font-family: ${arabic.extrabold}; }
      .landing:lang(ar) b { font-family: ${arabic.semibold}; }
      .landing:lang(ar) span { font-family: ${arabic.medium}; }`;

export function landingIn(language: string, texts: Record<string, string>): string {
  const name = activeBrand.stackedName ?? activeBrand.displayName;
  const say = (key: string) => texts[`auth.landing.${key}`];
  return `
      <div class="landing" lang="${language}" dir="auto"><i></i><p>${say('est')}</p><b>${name}</b><span>${say('tagline')}</span></div>`;
}
