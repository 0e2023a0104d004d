import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import './testing';
import { translator } from './translator';
import { Trans, useTranslation } from './useTranslation';

const Cancel = () => <Text>{useTranslation().t('common.cancel')}</Text>;

test('what was drawn follows the language, and the last choice holds', async () => {
  await translator.changeLanguage('en');
  render(<Cancel />);
  screen.getByText('Cancel');

  await act(() => translator.changeLanguage('ar'));
  screen.getByText('إلغاء');
  await act(async () => {
    await Promise.all([translator.changeLanguage('ar'), translator.changeLanguage('en')]);
  });
  screen.getByText('Cancel');
});

test('a code has its text in whatever letters it comes; one without shows itself', async () => {
  await translator.changeLanguage('en');
  expect(translator.t.code('competitions.status', 'DRAFT')).toBe(translator.t('competitions.status.DRAFT'));
  expect(translator.t.code('athletes.playerStatus', 'INJURED')).toBe('Injured');
  expect(translator.t.code('competitions.status', 'POSTPONED')).toBe('POSTPONED');
  expect(translator.t.code('competitions.status', 'ON_HOLD')).toBe('ON HOLD');
});

test('a named element of a text is drawn by its component', async () => {
  await translator.changeLanguage('en');
  render(
    <Text>
      <Trans
        text="workflows.selectFile"
        elements={{ accent: (word) => <Text testID="accent">{word}</Text> }}
      />
    </Text>,
  );
  expect(screen.getByTestId('accent')).toHaveTextContent('File');
  screen.getByText('Select File');
});
