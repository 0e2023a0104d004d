import { randomBytes } from 'node:crypto';

import type { Sentence } from '../../arabic';
import type { Club } from '../../club';
import { text } from '../../fields';
import { refuse, type ClubApp } from '../../http';
import type { Person } from '../../seed/people';
import { seedRolesWithCode } from '../../seed/roles';
import { challengeAnswer, oneTimeCodes, passwordPolicy } from '../club/codes';
import { personNamed, session } from './signIn';

function checkedPassword(body: Record<string, unknown>): string {
  const password = String(body.new_password ?? '');
  if (password !== body.new_password_confirm) {
    refuse(400, 'The two passwords differ.', { data: { code: 'password_mismatch' } });
  }
  const strong =
    password.length >= passwordPolicy.min_length &&
    [/[A-Z]/, /[a-z]/, /\d/].every((rule) => rule.test(password));
  if (!strong) {
    refuse(400, 'Choose a longer password with small and capital letters and a number.', {
      data: { code: 'weak_password' },
    });
  }
  return password;
}

/** Setting a password without knowing the old one: the first time, or when it has been forgotten. */
export function forgottenPasswordCalls(app: ClubApp, club: Club) {
  const flows = {
    'password-reset': {
      unknown: 'No account has this phone number or e-mail address.',
      done: 'Your password has been changed.',
    },
    'account-activation': {
      unknown: 'The club has no account with this phone number.',
      done: 'Your account is active.',
    },
  } satisfies Record<string, { unknown: Sentence; done: string }>;
  for (const [flow, messages] of Object.entries(flows)) {
    const base = `/user-generals/${flow}`;
    const codes = oneTimeCodes(club);
    const grants = new Map<string, Person>();

    app.post(`${base}/request/`, (c) => {
      const { identifier, mobile } = c.get('body');
      const person = personNamed(club, identifier ?? mobile) ?? refuse(404, messages.unknown);
      if (flow === 'account-activation' && person.password !== null) {
        refuse(400, 'This account is active already. Sign in with your password.');
      }
      return c.json(challengeAnswer(codes.send(person, text(identifier).includes('@') ? 'email' : 'sms')));
    });

    app.post(`${base}/resend/`, (c) => c.json(challengeAnswer(codes.resend(c.get('body').challenge_id))));

    app.post(`${base}/verify/`, (c) => {
      const { challenge_id, otp } = c.get('body');
      const person = codes.verify(challenge_id, otp);
      const token = randomBytes(16).toString('hex');
      grants.set(token, person);
      return c.json({ reset_token: token, expires_in: 600, password_policy: passwordPolicy });
    });

    app.post(`${base}/confirm/`, (c) => {
      const token = text(c.get('body').reset_token);
      const person = grants.get(token) ?? refuse(400, 'This request is no longer valid. Please start again.');
      person.password = checkedPassword(c.get('body'));
      person.phoneVerified = true;
      grants.delete(token);
      return c.json({ message: messages.done, mobile: person.mobile });
    });
  }
}

/** Changing the password of the person who is signed in. */
export function changePasswordCalls(app: ClubApp, club: Club) {
  const codes = oneTimeCodes(club);
  const attempts = 5;
  const wrong = new Map<number, number>();
  const waiting = new Map<number, string>();
  const change = (person: Person, password: string) => {
    person.password = password;
    return { message: 'Your password has been changed.', ...session(club, person) };
  };

  app.post('/user-generals/change-password/', (c) => {
    const me = c.get('me');
    const tries = wrong.get(me.id) ?? 0;
    if (tries >= attempts || c.get('body').old_password !== me.password) {
      wrong.set(me.id, tries + 1);
      refuse(400, 'Your current password is not right.', {
        data: { code: 'invalid_password', attempts_remaining: Math.max(0, attempts - tries - 1) },
      });
    }
    wrong.delete(me.id);
    const password = checkedPassword(c.get('body'));
    if (!club.data(seedRolesWithCode).has(me.role)) return c.json(change(me, password));
    waiting.set(me.id, password);
    return c.json({ otp_required: true, ...challengeAnswer(codes.send(me, me.email ? 'email' : 'sms')) });
  });

  app.post('/user-generals/change-password/verify/', (c) => {
    const { challenge_id, otp } = c.get('body');
    const person = codes.verify(challenge_id, otp);
    const password = waiting.get(person.id);
    if (person !== c.get('me') || !password) return refuse(400, 'This request is no longer valid.');
    waiting.delete(person.id);
    return c.json(change(person, password));
  });

  app.post('/user-generals/change-password/resend/', (c) =>
    c.json(challengeAnswer(codes.resend(c.get('body').challenge_id, undefined, true))),
  );
}
