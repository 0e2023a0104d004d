/*
 * Plays signing in, activating an account and replacing a forgotten password. The main journeys
 * run once per language, with the labels from `words` and steps made anew for each page; three
 * further tests in English cover lost answers, late answers and a low screen. The steps go by
 * keyboard where the focus is meant to move on by itself, so they fail if it doesn't.
 */
import type { Page } from '@playwright/test';

import { accountOf, expect, held, languages, test } from './journey';
import type { Persona } from '../club-server/testing';

/**
 * Both languages need the same keys, as `say` is read alike for either. Patterns stand where a
 * name goes on beyond the fixed words, or begins with others.
 */
const words = {
  en: {
    signIn: 'Sign in',
    phone: 'Phone number',
    byEmail: 'Sign in with email',
    email: 'Email address',
    password: 'Password',
    code: /^Verification code, 6/,
    trust: /^Trust this device/,
    more: 'More',
    profile: 'Profile',
    signOut: 'Sign out',
    send: 'Send code',
    newPassword: 'New password',
    repeat: 'Confirm new password',
    capital: 'An uppercase letter',
    activate: 'Activate account',
    activated: 'Account activated',
    forgot: 'Forgot your password',
    save: 'Save new password',
    saved: 'Password updated',
    back: 'Back to sign in',
  },
  ar: {
    signIn: 'تسجيل الدخول',
    phone: 'رقم الهاتف',
    byEmail: /البريد الإلكتروني$/,
    email: 'البريد الإلكتروني',
    password: 'كلمة المرور',
    code: /^رمز التحقق، /,
    trust: /^الوثوق بهذا الجهاز/,
    more: 'المزيد',
    profile: 'الملف الشخصي',
    signOut: 'تسجيل الخروج',
    send: 'إرسال الرمز',
    newPassword: 'كلمة المرور الجديدة',
    repeat: 'تأكيد كلمة المرور الجديدة',
    capital: 'حرف إنجليزي كبير',
    activate: 'تفعيل الحساب',
    activated: 'تم تفعيل الحساب',
    forgot: 'نسيت كلمة المرور',
    save: 'حفظ كلمة المرور الجديدة',
    saved: 'تغيّرت كلمة المرور',
    back: 'العودة إلى تسجيل الدخول',
  },
};

/**
 * The number as typed into the field, without the country code that the account holds.
 */
const national = (persona: Persona) => accountOf(persona).mobile.replace('+20', '');

for (const language of languages) {
  const say = words[language];

  const steps = (page: Page) => {
    // A label may also belong to a field that is in the document but out of sight; those are left
    // out.
    const field = (name: string) => page.getByLabel(name, { exact: true }).filter({ visible: true });
    const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
    return {
      field,
      press,
      /** Presses a button of the notice above the screen, which then leaves the screen to the next step. */
      answer: async (name: string) => {
        // Looks inside the notice alone, since the screen beneath may have a button of the same
        // name, and `press` would fail on two.
        const notice = page.getByRole('dialog');
        await notice.getByRole('button', { name, exact: true }).click();
        await expect(notice).toBeHidden();
      },
      // Presses the code field, which is a button by role, and then types to whatever has the
      // focus.
      typeCode: async (code: string) => {
        await press(say.code);
        await page.keyboard.type(code);
      },
      signIn: async (persona: Persona, password: string) => {
        await field(say.phone).fill(national(persona));
        await page.keyboard.press('Enter');
        // Enter must have moved the focus before typing starts, or the password would end up in
        // the phone field.
        await expect(field(say.password)).toBeFocused();
        await page.keyboard.type(password);
        await press(say.signIn);
      },
      choosePassword: async (password: string) => {
        await field(say.newPassword).fill(password);
        await page.keyboard.press('Enter');
        // Finds the second field only if it has the focus, which proves that Enter led there.
        await field(say.repeat).and(page.locator(':focus')).fill(password);
      },
    };
  };

  test.describe(language, () => {
    test.use({ language });

    test('a code opens the club once; a trusted device needs no other', async ({ page, club }) => {
      const { press, signIn, typeCode } = steps(page);
      await page.goto('/');
      await press(say.signIn);
      await signIn('physiotherapist', 'Club1234');
      // The trust is ticked from the start; the second sign-in below depends on it being left so.
      await expect(page.getByRole('checkbox', { name: say.trust })).toBeChecked();
      await typeCode('123456');
      await expect(page.getByRole('button', { name: say.more })).toBeVisible();

      await press(say.profile);
      // Signing out ends the session but not the trust in the device.
      await press(say.signOut);
      await press(say.signIn);
      await signIn('physiotherapist', 'Club1234');
      await expect(page.getByRole('button', { name: say.more })).toBeVisible();
      // Two sign-ins, one code: the second went straight through. The count is taken after 'More'
      // has appeared, when signing in is done.
      expect(club.requests.filter(({ path }) => path.includes('login-otp'))).toHaveLength(1);
    });

    test('who signs in for the first time is led to a password of their own', async ({ page }) => {
      const { field, press, answer, signIn, typeCode, choosePassword } = steps(page);
      await page.goto('/login');
      // Any password will do here: the account has none yet, and the way leads to activation with
      // the number already filled in.
      await signIn('newcomer', 'anything');
      await expect(field(say.phone)).toHaveValue(national('newcomer'));
      await press(say.send);
      await typeCode('123456');

      // Has digits and small letters but no capital, so the rule is shown and the button stays
      // shut. The next call overwrites both fields.
      await choosePassword('lower1234');
      await expect(page.getByText(say.capital)).toBeVisible();
      await expect(page.getByRole('button', { name: say.activate })).toBeDisabled();
      await choosePassword('Proper1234');
      await press(say.activate);
      await expect(page.getByText(say.activated)).toBeVisible();
      await answer(say.signIn);

      // The number is carried over to the sign-in, so the password is all that is left to type.
      await expect(field(say.phone)).toHaveValue(national('newcomer'));
      await field(say.password).fill('Proper1234');
      await press(say.signIn);
      await expect(page.getByRole('button', { name: say.more })).toBeVisible();
    });

    for (const method of ['phone', 'email'] as const) {
      test(`a forgotten password is replaced by ${method}`, async ({ page, club }) => {
        const { field, press, answer, signIn, typeCode, choosePassword } = steps(page);
        const refusal = 'You have used this password before.';
        // Refuses the first new password and lets the next attempt pass. Both fields must keep
        // their text, and the same code must still do, as saving is simply pressed again.
        club.twist('POST /user-generals/password-reset/confirm/', {
          status: 400,
          body: { message: refusal, data: { code: 'weak_password' } },
          times: 1,
        });
        await page.goto('/');
        await press(say.forgot);
        if (method === 'email') {
          await page.getByRole('tab', { name: say.byEmail }).click();
          await field(say.email).fill(accountOf('coach').email);
        } else {
          await field(say.phone).fill(national('coach'));
        }
        await press(say.send);
        await typeCode('123456');

        await choosePassword('Another1234');
        await press(say.save);
        await expect(page.getByText(refusal)).toBeVisible();
        await expect(field(say.newPassword)).toHaveValue('Another1234');
        await expect(field(say.repeat)).toHaveValue('Another1234');
        await press(say.save);
        await expect(page.getByText(say.saved)).toBeVisible();
        // Whoever closes the notice otherwise is led on all the same.
        if (method === 'phone') await answer(say.back);
        else await page.keyboard.press('Escape');
        // Both ways of closing the notice must end at the sign-in, where the next step begins.
        await expect(page.getByRole('dialog')).toBeHidden();

        // Signing in with the new password shows that the server has taken it, beyond what the
        // notice said.
        await signIn('coach', 'Another1234');
        await expect(page.getByRole('button', { name: say.more })).toBeVisible();
      });
    }
  });
}

test('a new password whose answer got lost may work already, and a second try says so', async ({
  page,
  club,
}) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
  const field = (name: string) => page.getByLabel(name, { exact: true });
  await page.goto('/forgot-password');
  await field('Phone number').fill(national('coach'));
  await press('Send code');
  await press(/^Verification code, 6/);
  await page.keyboard.type('123456');
  await field('New password').fill('Another1234');
  await field('Confirm new password').fill('Another1234');
  // The browser tries once more by itself.
  club.twist('POST */password-reset/confirm/', { lost: true, times: 2 });
  // This one press uses up both lost answers: the attempt and the browser's repetition.
  await press('Save new password');
  await expect(page.getByText('The club didn’t answer')).toBeVisible();
  await press('Save new password');
  // The second press does get an answer: the code has been spent. Since the lost attempt may have
  // spent it, the message mentions the new password too. The `s` flag lets the pattern run over a
  // line break.
  await expect(page.getByText(/no longer valid.*Your new password may already work/s)).toBeVisible();
});

test('who has left the sign-in isn’t signed in by a late answer', async ({ page, club }) => {
  const answer = held();
  // Holds the sign-in's answer back until the user has gone to another screen.
  club.twist('POST /user-generals/login/', { after: answer.until });
  const button = (name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
  await page.goto('/login');
  await page.getByLabel('Phone number', { exact: true }).fill(national('coach'));
  await page.getByLabel('Password', { exact: true }).fill('Club1234');
  await button('Sign in').click();
  await button('Forgot your password').click();
  await expect(page).toHaveURL(/forgot-password$/);
  // Starts waiting before the answer is released, so that it can't slip by.
  const answered = page.waitForResponse('**/user-generals/login/');
  answer.release();
  await answered;
  // Nothing signals that a change of page has not happened, so the test gives it a second to
  // occur.
  await page.waitForTimeout(1000);
  await expect(page).toHaveURL(/forgot-password$/);
});

test('on a low phone each step begins at its top', async ({ page }) => {
  // So low that the form doesn't fit and has to be scrolled.
  await page.setViewportSize({ width: 320, height: 480 });
  await page.goto('/activate');
  await page.getByLabel('Phone number', { exact: true }).fill(national('newcomer'));
  const title = page.getByRole('heading', { name: 'Sign up' });
  // Scrolls down until the title is out of view. If the next step kept that position, its own
  // heading could be out of view as well.
  await page.getByText('Already activated?').scrollIntoViewIfNeeded();
  await expect(title).not.toBeInViewport();
  await page.getByRole('button', { name: 'Send code' }).click();
  await expect(page.getByRole('heading', { name: 'Enter your code' })).toBeInViewport();
});
