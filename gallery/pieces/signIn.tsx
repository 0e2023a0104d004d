/*
 * Shows the parts of the sign-in screens on the sign-in background, grouped as fields, buttons,
 * notes and the code entry. Most parts are frozen in one state through fixed props and the shared
 * `nothing` handler; the method toggle, one text field and the checkbox respond. The code entry
 * runs the real `useOtpChallenge` hook against local functions in place of a server, so its
 * failures can be walked through by typing codes.
 */
import type { ReactNode } from 'react';
import { useState } from 'react';
import { View } from 'react-native';

import { ApiError } from '@/core/server/api';
import { OtpChallengeCard } from '@/shell/sign-in/code/OtpChallengeCard';
import { useOtpChallenge } from '@/shell/sign-in/code/useOtpChallenge';
import { AuthInput } from '@/shell/sign-in/form/AuthInput';
import { Checkbox } from '@/shell/sign-in/form/Checkbox';
import { GhostButton } from '@/shell/sign-in/form/GhostButton';
import { MethodToggle } from '@/shell/sign-in/form/MethodToggle';
import { ErrorBanner, HelperNote, StepList } from '@/shell/sign-in/form/notes';
import { PhoneField } from '@/shell/sign-in/form/PhoneField';
import { PrimaryButton } from '@/shell/sign-in/form/PrimaryButton';
import { OrDivider, SocialRow } from '@/shell/sign-in/form/SocialRow';
import { authTheme } from '@/shell/sign-in/look/authTheme';
import { BrandMark, Wordmark } from '@/shell/sign-in/look/BrandMark';
import { OrbitCrest } from '@/shell/sign-in/look/OrbitCrest';
import { EMPTY_OTP_CHALLENGE } from '@/shell/sign-in/session/records';
import type { OtpChallenge } from '@/shell/sign-in/session/records';
import { Text } from '@/ui/base/Text';

import type { GalleryPiece } from '../registry';

/**
 * For handlers a part requires but whose effect isn't shown. A field with a fixed value and this
 * handler keeps its value whatever is typed.
 */
const nothing = () => {};

/**
 * Gives the parts the background from `authTheme`, whatever the page around them looks like.
 */
function Stage({ children }: { children: ReactNode }) {
  return (
    <View style={{ gap: 16, padding: 18, borderRadius: 24, backgroundColor: authTheme.bg }}>{children}</View>
  );
}

function Fields() {
  // Moves the toggle alone; the fields below don't depend on it.
  const [method, setMethod] = useState<'email' | 'phone'>('email');
  const [text, setText] = useState('');
  // Spread into the "Idle" field, the one input here that can be typed in.
  const field = { value: text, onChangeText: setText, placeholder: 'club@example.com' };
  // A finished entry shared by three fields, so they differ just by their flags. "Wrong" gets
  // `valid` and `error` together to show which of them wins.
  const filled = { value: 'coach@club', onChangeText: nothing };
  return (
    <Stage>
      <MethodToggle value={method} onChange={setMethod} />
      <AuthInput label="Idle" icon="mail" hint="A hint" {...field} />
      <AuthInput label="Valid" icon="mail" valid {...filled} />
      <AuthInput label="Wrong" icon="mail" valid error="An error outranks a valid entry" {...filled} />
      <AuthInput label="Secure" icon="lock" secure valid {...filled} />
      <PhoneField
        label="Unknown region"
        value=""
        onChangeText={nothing}
        region="ZZ"
        onRegionChange={nothing}
      />
      <PhoneField
        label="Wrong number"
        value="12"
        onChangeText={nothing}
        region="GB"
        onRegionChange={nothing}
        error="Enter a valid mobile number"
      />
    </Stage>
  );
}

/**
 * Holds the main button in its large, normal, busy and disabled forms. The checkbox is the one
 * part with state; the social providers are given a label and an icon and no handler.
 */
function Buttons() {
  const [checked, setChecked] = useState(true);
  return (
    <Stage>
      <PrimaryButton size="hero" label="Hero" icon="arrow_forward" onPress={nothing} />
      <PrimaryButton label="Card" icon="arrow_forward" onPress={nothing} />
      <PrimaryButton label="Busy" loading onPress={nothing} />
      <PrimaryButton label="Disabled" disabled onPress={nothing} />
      <GhostButton label="Ghost" icon="person_add" onPress={nothing} />
      <Checkbox checked={checked} onToggle={() => setChecked(!checked)}>
        <Text color={authTheme.labelStrong}>Tick it</Text>
      </Checkbox>
      <OrDivider />
      <SocialRow
        providers={[
          { label: 'First', icon: 'mail' },
          { label: 'Second', icon: 'phone' },
        ]}
      />
    </Stage>
  );
}

/**
 * Nothing here has state. The texts are long enough to wrap, which shows how the icon and the
 * frame behave beside several lines.
 */
function Notes() {
  return (
    <Stage>
      <View style={{ alignItems: 'center', gap: 16 }}>
        <OrbitCrest size={150} />
        <BrandMark />
        <Wordmark />
      </View>
      <HelperNote icon="verified_user">
        Why something is asked for, in more than one line of words.
      </HelperNote>
      <ErrorBanner message="What went wrong, in more than one line of words, as a server may say it." />
      <StepList steps={['The first step', 'The second step']} />
    </Stage>
  );
}

/**
 * The spread comes first so that the fields after it win over the empty values. The expiry of 5 is
 * shorter than the resend wait of 15, so there is a stretch in which the code has run out and a
 * new one can't be asked for yet.
 */
const challenge: OtpChallenge = {
  ...EMPTY_OTP_CHALLENGE,
  destinationMasked: '+20 ••• 007',
  codeLength: 4,
  expiresIn: 5,
  resendAvailableIn: 15,
  alternateChannels: ['email'],
};

/** Any code is wrong at first and locks the entry after that. */
function Code() {
  // Counts submitted codes, to choose which failure comes next.
  const [tries, setTries] = useState(0);
  // The first function checks a code and the second sends a new one. Resending succeeds with a
  // fresh copy of the same challenge and leaves `tries` alone, so a new code doesn't start the
  // failures over.
  const state = useOtpChallenge(
    challenge,
    async () => {
      setTries(tries + 1);
      // Reads `tries` as it was when this function was created, before the update above. The first
      // code sees 0 and gets `otp_incorrect` with one attempt left; the next sees 1 and gets
      // `otp_locked`. This relies on the hook calling the function from the latest render.
      const data = tries ? { code: 'otp_locked' } : { code: 'otp_incorrect', attempts_remaining: 1 };
      // Thrown every time, so no code is ever accepted and the card never gets past this step.
      throw new ApiError('', 400, { data });
    },
    async () => ({ ...challenge }),
  );
  return (
    <Stage>
      <OtpChallengeCard
        state={state}
        submitLabel="Verify"
        onChangeDestination={nothing}
        trust={{ value: true, onToggle: nothing, days: 1 }}
        onSwitchChannel={nothing}
      />
    </Stage>
  );
}

/**
 * Leaving a piece and mounting it again resets its state, which is how the code entry returns to
 * its first failure.
 */
export const pieces: GalleryPiece[] = [
  { name: 'SignInFields', render: () => <Fields /> },
  { name: 'SignInButtons', render: () => <Buttons /> },
  { name: 'SignInNotes', render: () => <Notes /> },
  { name: 'SignInCode', render: () => <Code /> },
];
