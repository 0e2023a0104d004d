import { Linking } from 'react-native';

import { openUrl, openWebUrl } from '@/platform/openUrl';

const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

test.each([
  ['https://club.example/plan', true, true],
  [' HTTP://club.example ', true, true],
  ['tel:+201001234567', false, true],
  ['mailto:coach@club.example', false, true],
  ['javascript:alert(1)', false, false],
  ['file:///etc/hosts', false, false],
  ['bank://pay?to=me', false, false],
  ['club.example', false, false],
])('%s: as a web address %s, as a link %s', async (url, web, any) => {
  const opens = async (open: (url: string) => Promise<void>) => {
    opened.mockClear();
    await open(url).catch(() => undefined);
    return opened.mock.calls.length > 0;
  };
  expect([await opens(openWebUrl), await opens(openUrl)]).toEqual([web, any]);
});
