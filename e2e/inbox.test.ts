import { expect, languages, test } from './journey';

const words = {
  en: {
    inbox: 'Notifications',
    announcements: 'Announcements',
    title: 'Title',
    message: 'Message',
    sports: 'Sports',
    teams: 'Teams',
    post: 'Post announcement',
    ok: 'OK',
    unreadCount: (count: number) => `${count} unread`,
    new: 'NEW',
    unread: 'Unread',
    markAll: 'Mark all read',
    confirm: 'Yes, mark all read',
    noneUnread: 'No unread notifications',
    marked: '4 notifications marked as read',
    all: 'All',
    more: 'Load more notifications',
    close: 'Close',
  },
  ar: {
    inbox: 'الإشعارات',
    announcements: 'الإعلانات',
    title: 'العنوان',
    message: 'الرسالة',
    sports: 'الرياضات',
    teams: 'الفرق',
    post: 'نشر الإعلان',
    ok: 'حسنًا',
    unreadCount: (count: number) => `غير المقروء: ${count}`,
    new: 'جديد',
    unread: 'غير مقروء',
    markAll: 'تحديد الكل كمقروء',
    confirm: 'نعم، تحديد الكل كمقروء',
    noneUnread: 'لا توجد إشعارات غير مقروءة',
    marked: 'تم تحديد 4 إشعارات كمقروءة',
    all: 'الكل',
    more: 'عرض المزيد من الإشعارات',
    close: 'إغلاق',
  },
};

test.use({ signedInAs: 'coach' });

for (const language of languages) {
  const say = words[language];

  test.describe(language, () => {
    test.use({ language });

    test('what is new is read, one by one and at once', async ({ page }) => {
      await page.goto('/');
      const bell = page.getByRole('button', { name: say.inbox, exact: true });
      await expect(bell).toHaveAccessibleDescription(say.unread);

      await bell.click();
      const panel = page.getByRole('dialog', { name: say.inbox });
      const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
      await expect(panel.getByText(say.unreadCount(5))).toBeVisible();
      await expect(panel.getByRole('heading', { name: say.new })).toBeVisible();

      await panel.getByRole('button', { name: new RegExp(`^${say.unread} \\d`) }).click();
      const rows = panel.getByRole('img', { name: say.unread });
      await expect(rows).toHaveCount(5);
      await rows.first().click();
      await expect(rows).toHaveCount(4);
      await expect(panel.getByText(say.unreadCount(4))).toBeVisible();

      await press(say.markAll);
      await expect(page.getByRole('dialog').last()).toHaveAccessibleDescription(/4/);
      await press(say.confirm);
      await expect(panel.getByText(say.noneUnread)).toBeVisible();
      await expect(page.getByText(say.marked)).toBeVisible();

      await panel.getByRole('button', { name: new RegExp(`^${say.all} \\d`) }).click();
      await expect(panel.getByText('20', { exact: true })).toBeVisible();
      for (const loaded of ['40', '46']) {
        await press(say.more);
        await expect(panel.getByText(loaded, { exact: true })).toBeVisible();
      }
      await expect(panel.getByRole('button', { name: say.more })).toBeHidden();

      await panel.getByRole('button', { name: say.close }).first().click();
      await expect(panel).toBeHidden();
      await expect(bell).toHaveAccessibleDescription('');
    });

    test('an announcement reaches two teams; a refusal keeps the text', async ({ page, club }) => {
      const refusal = 'The team is on holiday.';
      const address = 'POST /user-generals/announcements/';
      club.twist(address, { status: 400, body: { message: refusal }, times: 1 });
      const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
      const form = page.getByRole('dialog').first();
      const choose = async (list: string, ...names: string[]) => {
        await form.getByRole('button', { name: list, exact: true }).click();
        for (const name of names) await page.getByRole('checkbox', { name, exact: true }).click();
        await page.keyboard.press('Escape');
      };
      await page.goto('/');
      await press(say.announcements);
      await page.getByLabel(say.title, { exact: true }).fill('Training rescheduled');
      await page.getByLabel(say.message, { exact: true }).fill('We start at 18:00.');
      await choose(say.sports, 'Football');
      await choose(say.teams, 'Football U16', 'Football U12');

      await press(say.post);
      await expect(page.getByText(refusal)).toBeVisible();
      await press(say.ok);
      await expect(page.getByLabel(say.title, { exact: true })).toHaveValue('Training rescheduled');
      await press(say.post);
      await expect(form).toBeHidden();
      expect(club.requests.findLast(({ method }) => method === 'POST')?.body).toEqual({
        title: 'Training rescheduled',
        body: 'We start at 18:00.',
        team_id: [4, 6],
      });
    });
  });
}

test('an inbox that can’t be read doesn’t pass for an empty one', async ({ page, club }) => {
  const repair = club.twist('GET /user-generals/notifications/', { status: 400 });
  await page.goto('/');
  await page.getByRole('button', { name: 'Notifications', exact: true }).click();
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();
  await expect(page.getByText('All caught up')).toBeHidden();
  repair();
  await retry.click();
  await expect(page.getByText('5 unread')).toBeVisible();
});
