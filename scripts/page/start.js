// Runs in the page before the app's own script: the club's colours are there at once, and all that the first screen needs
// is on its way.
{
  const { looks, scripts, fonts } = JSON.parse(document.getElementById('files').textContent);
  const kept = (storage, name) => {
    try {
      return globalThis[storage].getItem(name)?.trim();
    } catch {
      // A browser may forbid storage; the app still starts.
      return undefined;
    }
  };
  const wishes = [kept('localStorage', 'app-language'), navigator.language.slice(0, 2)];
  const language = wishes.find((code) => code in fonts) ?? 'en';
  const isKnown = Boolean(kept('sessionStorage', 'app-auth'));
  const appearance = kept('localStorage', 'app-appearance') === 'dark' ? 'dark' : 'light';

  const { color, background } = looks[isKnown ? appearance : 'visitor'];
  document.querySelector('[name=theme-color]').content = color;
  document.getElementById('start').style.background = background;
  // The app would come to the same, one drawing later.
  if (!isKnown && location.pathname === '/') history.replaceState(null, '', '/landing');

  const add = (tag, properties) =>
    document.head.append(Object.assign(document.createElement(tag), properties));
  const needed = [scripts.runtime, scripts[language], isKnown && scripts.tabs, scripts.entry];
  // They run in this order.
  for (const src of needed.filter(Boolean)) add('script', { src, async: false });
  for (const href of fonts[language]) add('link', { rel: 'preload', as: 'font', crossOrigin: '', href });
}
