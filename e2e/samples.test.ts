import { expect, test } from './journey';

test.use({ signedInAs: 'player' });

test('the menu narrows to favourites, and to nothing else', async ({ page }) => {
  await page.goto('/orderfood');
  const dishes = page.getByText('Add to Cart');
  await expect(dishes).toHaveCount(10);
  await page.getByRole('button', { name: 'Favorites' }).click();
  await expect(dishes).toHaveCount(2);
  await page.getByRole('button', { name: 'History' }).click();
  await expect(dishes).toHaveCount(10);
});
