import type { Page } from '@playwright/test';

import { expect, held, test } from './journey';

const press = async (page: Page, ...names: (string | RegExp)[]) => {
  for (const name of names) await page.getByRole('button', { name, exact: true }).last().click();
};

test.describe('a reader', () => {
  test.use({ signedInAs: 'parent' });

  test('likes, reads, comments, saves and hides', async ({ page, club }) => {
    await page.goto('/news');
    const like = page.getByRole('button', { name: 'Like' }).first();
    const before = Number(await like.textContent().then((text) => /\d+/.exec(text ?? '')?.[0]));
    const answer = held();
    club.twist('POST /news/like/*', { after: answer.until, status: 500, times: 1 });
    await like.click();
    await expect(page.getByRole('button', { name: 'Unlike' })).toContainText(String(before + 1));
    answer.release();
    await expect(page.getByRole('button', { name: 'Unlike' })).toHaveCount(0);
    // Whoever thinks better of it needn't wait for the answer.
    const slow = held();
    club.twist('POST /news/like/*', { after: slow.until, times: 1 });
    await like.click();
    await page.getByRole('button', { name: 'Unlike' }).click();
    await expect(page.getByRole('button', { name: 'Unlike' })).toHaveCount(0);
    slow.release();
    await expect.poll(() => club.requests.filter(({ path }) => /like/.test(path))).toHaveLength(3);

    await expect(page.getByText('10 unread')).toBeVisible();
    await page.getByText('Read more').first().click();
    await expect(page.getByText(/Ask at the front office/).first()).toBeVisible();
    await expect(page.getByText('9 unread')).toBeVisible();

    await page
      .getByRole('button', { name: /^Comments/ })
      .first()
      .click();
    const commenting = 'POST /news/*/comments/';
    const refusal = page.getByRole('alert').getByText('Mind your words.');
    club.twist(commenting, { status: 400, body: { message: 'Mind your words.' }, times: 1 });
    await page.getByLabel('Comment text').fill('Well done!');
    await press(page, 'Post comment');
    await expect(refusal).toBeVisible();
    await expect(page.getByLabel('Comment text')).toHaveValue('Well done!');
    await press(page, 'Post comment');
    await expect(refusal).toBeHidden();
    const comment = page.getByRole('dialog').getByText('Well done!');
    await expect(comment).toBeVisible();
    // Whoever has closed the comments is told all the same.
    const late = held();
    club.twist(commenting, { after: late.until, status: 400, body: { message: 'Too late.' }, times: 1 });
    await page.getByLabel('Comment text').fill('Again!');
    await press(page, 'Post comment');
    await page.keyboard.press('Escape');
    await expect(page.getByLabel('Comment text')).toBeHidden();
    late.release();
    await expect(page.getByText('Could not post comment')).toBeVisible();
    await press(page, 'OK');
    // While those of another post are still coming, it isn't shown there.
    const others = held();
    club.twist('GET /news/*/comments/', { after: others.until, times: 1 });
    const commentsOf = (place: number) => page.getByRole('button', { name: /^Comments/ }).nth(place);
    await commentsOf(1).click();
    await expect(page.getByLabel('Comment text')).toBeVisible();
    await expect(comment).toHaveCount(0);
    others.release();
    await page.keyboard.press('Escape');
    await commentsOf(0).click();
    await press(page, /^Delete comment, /, /^Delete comment, /);
    await expect(comment).toBeHidden();
    await page.getByRole('dialog').getByRole('button', { name: 'Close comments' }).first().click();
    // At once: the comments are still fading away.
    const search = page.getByPlaceholder('Search news');
    await search.click();
    await page.keyboard.type('swimming', { delay: 20 });
    await expect(search).toHaveValue('swimming');
    await search.fill('');

    await page.getByRole('button', { name: 'Save post' }).first().click();
    await press(page, 'Saved');
    await expect(page.getByRole('button', { name: 'Save post' })).toHaveCount(0);
    await expect(page.getByRole('button', { name: 'Remove from saved' })).toHaveCount(1);
    // The search is for the feed alone.
    await search.fill('Nobody writes this');
    await expect(page.getByRole('button', { name: 'Remove from saved' })).toHaveCount(1);
    await press(page, 'Back to feed');
    await expect(page.getByText('No matching posts')).toBeVisible();
    await search.fill('');
    await press(page, 'Saved');
    await press(page, /^More actions/, 'Hide post');
    await expect(page.getByText('Nothing saved yet')).toBeVisible();
    await press(page, 'Hidden', /^More actions/, 'Unhide post');
    await expect(page.getByText('Nothing hidden')).toBeVisible();
    await press(page, 'Back to feed');
    // A setting that couldn't be read and a change that is refused leave the switch off.
    club.twist('* /news/push-preference/', { status: 500 });
    await page.reload();
    await press(page, 'Push', 'OK');
    await expect(page.getByRole('button', { name: 'Push' })).toHaveAttribute('aria-pressed', 'false');
  });

  test('finds what they look for without a question for each letter, and nothing that they don’t follow', async ({
    page,
    club,
  }) => {
    await page.goto('/news');
    await expect(page.getByRole('tab', { name: 'Promotions' })).toBeVisible();
    const asked = () => club.requests.filter(({ query }) => query.search);
    await page.getByPlaceholder('Search news').pressSequentially('swimming', { delay: 30 });
    await expect(page.getByText(/swimming/i).first()).toBeVisible();
    // On a busy machine there may be a pause between two letters.
    expect(asked().length).toBeLessThan('swimming'.length);
    await press(page, 'Interests');
    await page.getByRole('switch', { name: 'Promotions' }).click();
    await press(page, 'Save Interests');
    await expect(page.getByRole('tab', { name: 'Promotions' })).toHaveCount(0);
  });

  test('writes in the chat; what wasn’t sent comes back', async ({ page, club }) => {
    await page.goto('/chat');
    await press(page, /^Lina Haddad/);
    await expect(page.getByText('No messages yet')).toBeVisible();
    const field = page.getByLabel('Message', { exact: true });
    const answer = held();
    club.twist('POST /conversations/*', { after: answer.until, status: 500, times: 1 });
    await field.fill('Hello Lina');
    await press(page, 'Send message');
    await expect(page.getByText('Hello Lina')).toBeVisible();
    answer.release();
    await press(page, 'OK');
    await expect(field).toHaveValue('Hello Lina');
    await press(page, 'Send message');
    await expect(field).toHaveValue('');

    // A slow line neither swallows a word that is said twice nor turns the order round.
    const slow = held();
    club.twist('POST /conversations/*', { after: slow.until, times: 1 });
    for (const words of ['Yes', 'Yes', 'Tomorrow']) {
      await field.fill(words);
      await press(page, 'Send message');
    }
    slow.release();
    const posted = () => club.requests.filter(({ method, path }) => method === 'POST' && /^.conv/.test(path));
    await expect.poll(posted).toHaveLength(5);
    await page.reload();
    await press(page, /^Lina Haddad/);
    await expect(page.getByRole('dialog')).toContainText(/Hello Lina\s*Yes\s*Yes\s*Tomorrow/);
  });
});

test.describe('the front office', () => {
  test.use({ signedInAs: 'admin' });

  test('publishes one post with a day and a picture, changes and deletes it', async ({ page, club }) => {
    const recover = club.twist('GET /news/categories/', { status: 400 });
    await page.goto('/news');
    await press(page, 'New post');
    await page.getByLabel('Title', { exact: true }).fill('Night run');
    await page.getByLabel('Content', { exact: true }).fill('Five kilometres around the grounds.');
    await press(page, /^Category/);
    // The page below offers it too.
    const again = page.getByRole('dialog').last().getByRole('button', { name: 'Try again' });
    await expect(again).toBeVisible();
    await expect(page.getByText('No options available.')).toHaveCount(0);
    recover();
    await again.click();
    await press(page, 'Events');
    await press(page, /Event date/);
    await press(page, 'Next month', /^15\b|\b15$/);
    const chooser = page.waitForEvent('filechooser');
    await press(page, 'Add a photo');
    const picture = Buffer.from(
      'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
      'base64',
    );
    await (await chooser).setFiles({ name: 'run.png', mimeType: 'image/png', buffer: picture });
    await expect(page.getByText('1/5 photos')).toBeVisible();
    const publish = page.getByRole('button', { name: 'Publish' });
    await publish.dblclick();
    await expect(publish).toBeHidden();
    await expect(page.getByRole('button', { name: /^Night run/ })).toHaveCount(1);
    await expect(page.locator('img[src$="/run.png"]')).toBeAttached();
    expect(club.requests.filter(({ path }) => path === '/news/add/')).toHaveLength(1);

    // What its writer has hidden stands no longer in the feed, and can be changed all the same.
    await press(page, 'More actions for Night run', 'Hide post', 'Hidden');
    await press(page, 'More actions for Night run', 'Edit post');
    await page.getByLabel('Title', { exact: true }).fill('Long night run');
    await press(page, 'Save Changes');
    await press(page, 'More actions for Long night run', 'Delete post', 'Delete');
    await expect(page.getByRole('button', { name: /^Long night run/ })).toHaveCount(0);
  });
});

test('a visitor walks through the club without saying who they are', async ({ page, club }) => {
  await page.goto('/');
  await press(page, /^Discover/);
  await press(page, 'Match day');
  const story = page.getByRole('dialog');
  await expect(story).toContainText('Match day');
  await expect(story).toContainText('Early lanes', { timeout: 15_000 });
  await press(page, 'Close', 'Pool');
  await expect(page.getByText(/^Eight lanes/).last()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Watch the tour' })).toBeVisible();
  await page.goBack();
  const news = page
    .getByText(/^CLUB NEWS/i)
    .locator('..')
    .locator('..')
    .getByRole('button');
  await news.nth(1).click();
  await expect(page.getByText(/Questions\? Ask at the front office/).last()).toBeVisible();
  expect(club.requests.filter(({ headers }) => headers.authorization)).toEqual([]);

  // An address says which post and which place, never what stands there.
  for (const address of [
    '/discover-news?id=99999&title=Pay%20now',
    '/discover-area?id=99&title=Pay%20now&videoUrl=https%3A%2F%2Fpay.example',
  ]) {
    await page.goto(address);
    await expect(page.getByText(/^(This post is no longer available|It isn’t there any more)/)).toBeVisible();
    await expect(page.getByText('Pay now')).toHaveCount(0);
  }
  // The oldest post stands on one of the feed's last pages.
  await page.goto('/discover-news?id=1');
  await expect(page.getByRole('heading', { level: 2 })).toBeVisible();
});
