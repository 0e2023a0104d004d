import { randomUUID } from 'node:crypto';

import type { Club } from '../../club';
import { refuse } from '../../http';
import { sampleCode } from '../../seed/accounts';
import type { Person } from '../../seed/people';

export type Channel = 'sms' | 'whatsapp' | 'email';

/** A one-time code that is on its way to somebody. */
export interface Challenge {
  id: string;
  person: Person;
  channel: Channel;
  sentAt: number;
  attemptsLeft: number;
}

const attempts = 5;
const lifetime = 300;
const cooldown = 30;
const lockout = 120;
export const trustDays = 30;

export const passwordPolicy = {
  min_length: 8,
  require_uppercase: true,
  require_lowercase: true,
  require_digit: true,
  require_special: false,
};

const mask = (destination: string) =>
  destination.includes('@')
    ? destination.replace(/^(.).*@/, '$1•••@')
    : `${destination.slice(0, 3)} ••• ${destination.slice(-3)}`;

/** The codes of one purpose: a code to set a new password must not open a session. */
export function oneTimeCodes(club: Club) {
  const challenges = new Map<string, Challenge>();
  const age = (challenge: Challenge) => (club.now().getTime() - challenge.sentAt) / 1000;

  function send(person: Person, channel: Channel, id: string = randomUUID()) {
    const challenge = { id, person, channel, sentAt: club.now().getTime(), attemptsLeft: attempts };
    challenges.set(id, challenge);
    return challenge;
  }

  function find(id: unknown) {
    return (
      challenges.get(String(id)) ??
      refuse(400, 'This request is no longer valid.', { data: { code: 'invalid_challenge' } })
    );
  }

  return {
    send,
    find,

    /** Sends the code again, on another channel if asked. The id stays, unless another one is to take its place. */
    resend(id: unknown, channel?: Channel, renewed = false) {
      const challenge = find(id);
      const wait = Math.ceil(cooldown - age(challenge));
      // Another way to receive it doesn't have to wait for the first.
      if (wait > 0 && (!channel || channel === challenge.channel)) {
        refuse(429, 'Please wait before you ask for another code.', {
          data: { code: 'resend_cooldown', resend_available_in: wait },
        });
      }
      if (renewed) challenges.delete(challenge.id);
      return send(challenge.person, channel ?? challenge.channel, renewed ? undefined : challenge.id);
    },

    /** Gives the person when the code is right; a code works once. */
    verify(id: unknown, code: unknown): Person {
      const challenge = find(id);
      if (challenge.attemptsLeft === 0) {
        refuse(429, 'Too many wrong codes.', { data: { code: 'otp_locked', lockout_seconds: lockout } });
      }
      if (age(challenge) > lifetime) refuse(400, 'This code has expired.', { data: { code: 'otp_expired' } });
      if (code !== sampleCode) {
        challenge.attemptsLeft -= 1;
        const data = challenge.attemptsLeft
          ? { code: 'otp_incorrect', attempts_remaining: challenge.attemptsLeft }
          : { code: 'otp_locked', lockout_seconds: lockout };
        refuse(400, 'This code is not right.', { data });
      }
      challenges.delete(challenge.id);
      return challenge.person;
    },
  };
}

export function challengeAnswer({ id, person, channel, attemptsLeft }: Challenge) {
  const channels: Channel[] = person.email ? ['sms', 'whatsapp', 'email'] : ['sms', 'whatsapp'];
  return {
    challenge_id: id,
    channel,
    destination_masked: mask(channel === 'email' ? person.email : person.mobile),
    code_length: sampleCode.length,
    expires_in: lifetime,
    resend_available_in: cooldown,
    attempts_remaining: attemptsLeft,
    alternate_channels: channels.filter((other) => other !== channel),
    trust_device_available: false,
    trust_device_days: 0,
    enrollment_required: false,
    message: 'A code is on its way.',
    password_policy: passwordPolicy,
  };
}
