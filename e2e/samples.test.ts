/*
 * Three short journeys of a player: narrowing the food menu, filling in a wallet top-up, and
 * scanning a code to pay. They check the page's own behaviour and never touch the club's answers.
 * The scanning test replaces parts of the browser before the page loads, because it needs codes to
 * read and a camera refusal it can wait for.
 */
import { expect, test } from './journey';

test.use({ signedInAs: 'player' });

test('the menu narrows to favourites, and to nothing else', async ({ page }) => {
  await page.goto('/orderfood');
  const dishes = page.getByText('Add to Cart');
  await expect(dishes).toHaveCount(10);
  await page.getByRole('button', { name: 'Favorites' }).click();
  await expect(dishes).toHaveCount(2);
  await page.getByRole('button', { name: 'History' }).click();
  // 'History' lifts the favourites filter and sets none of its own, so all ten dishes are back.
  await expect(dishes).toHaveCount(10);
});

test('a top-up needs an amount and, by card, a card', async ({ page }) => {
  await page.goto('/wallet');
  await page.getByRole('button', { name: 'Top up' }).click();
  const form = page.getByRole('dialog', { name: 'Top Up' });
  const confirm = form.getByRole('button', { name: 'Confirm top-up' });
  await expect(confirm).toBeDisabled();
  // Typed key by key, so that the field can correct as it goes: the x is dropped, a slash comes
  // after the month, and the 6 no longer fits.
  await form.getByLabel('Expiry').pressSequentially('12x256');
  await expect(form.getByLabel('Expiry')).toHaveValue('12/25');
  await form.getByRole('radio', { name: 'Bank Transfer' }).click();
  // The card fields no longer count once the transfer is chosen. No amount has been typed yet, so
  // the one the form opens with is enough.
  await expect(confirm).toBeEnabled();
  await form.getByLabel('Amount (EGP)').fill('0');
  await expect(confirm).toBeDisabled();
  await form.getByRole('button', { name: 'Set amount 500' }).click();
  await confirm.click();
  await expect(form).toBeHidden();
});

test('the first code counts until it is let go', async ({ page }) => {
  // This browser has a camera, but reads no codes itself.
  await page.addInitScript(() => {
    const seen: { rawValue: string }[] = [];
    class BarcodeDetector {
      /**
       * Finds a new code each time it is asked. `push` returns the new length, so one less is the
       * place of the code just added: the first call stores CODE-0 and returns `seen[0]`.
       */
      detect = async () => [seen[seen.push({ rawValue: `CODE-${seen.length}` }) - 1]];
    }
    Object.assign(window, { BarcodeDetector, seen });
    const camera = navigator.mediaDevices;
    const open = camera.getUserMedia.bind(camera);
    // Notes a refusal on `window` and throws it on, so the page still handles it. `open` is bound
    // because the browser's method needs its own object as `this`.
    camera.getUserMedia = (wish) =>
      open(wish).catch((refusal) => {
        Object.assign(window, { refusal });
        throw refusal;
      });
  });
  await page.goto('/wallet');
  await page.getByRole('button', { name: 'Scan & pay' }).click();
  await page.getByRole('button', { name: 'Grant camera access' }).click();
  await expect(page.getByText('Camera access needed')).toBeVisible();
  // The first request must have been refused before permission is given, or it might still profit
  // from it.
  await page.waitForFunction('window.refusal');

  await page.context().grantPermissions(['camera']);
  await page.getByRole('button', { name: 'Grant camera access' }).click();
  const code = page.getByText(/^CODE-/);
  const first = await code.textContent();
  // By now several other codes have been read. Without this wait, the unchanged text would prove
  // nothing.
  await page.waitForFunction('seen.length > 4');
  await expect(code).toHaveText(first ?? '');
  await page.getByRole('button', { name: 'Scan again' }).click();
  await expect(code).not.toHaveText(first ?? '');
  await page.getByRole('button', { name: 'Pay', exact: true }).click();
  await expect(code).toBeHidden();
});
