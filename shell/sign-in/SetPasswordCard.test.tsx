import '@/i18n/testing';

import { fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { SetPasswordCard } from './SetPasswordCard';

test('who doesn’t see what a new password lacks hears it', () => {
  const announced = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  render(<SetPasswordCard policy={null} submitLabel="Save" onSubmit={() => {}} submitting={false} />);
  fireEvent.changeText(screen.getByLabelText('New password'), 'Ab٢٠٢٧');
  expect(announced.mock.lastCall?.[0]).toBe('At least 8 characters: No, A number: No');
});
