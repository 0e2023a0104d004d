import { named } from '../../answers';
import type { Club } from '../../club';
import { number } from '../../fields';
import { check, found, needs, refuse, type ClubApp, type ClubContext } from '../../http';
import { achievementCategories, medals, pointsOptions, seedPointsRules } from '../../seed/honours';
import type { PointsRule } from '../../seed/honours';
import { insert } from '../../table';

/** How many points the club gives for what. */
export function pointsRuleCalls(app: ClubApp, club: Club) {
  const path = '/leaderboard/configurations/';
  const may = needs('Leaderboard-Configuration');
  const rules = () => club.data(seedPointsRules);

  const write = ({ id, option, medal, category, points }: PointsRule) => ({
    id,
    option_type: pointsOptions.get(option)?.name,
    category: achievementCategories.get(category),
    medal: medal || null,
    points,
  });

  const read = (c: ClubContext, self?: number) => {
    const body = c.get('body');
    const [option, category, points] = ['option', 'category', 'points'].map(
      (name) => number(body[name]) ?? 0,
    );
    const medal: PointsRule['medal'] = medals.find((one) => option === 1 && one === body.medal) ?? '';
    check({
      option: !pointsOptions.has(option ?? 0) && 'Choose one of the list.',
      category: !achievementCategories.has(category ?? 0) && 'Choose one of the list.',
      medal: option === 1 && !medal && 'Choose one of the list.',
    });
    const rule = { option: option ?? 0, category: category ?? 0, points: points ?? 0, medal };
    const isTwin = (one: PointsRule) =>
      one.id !== self && one.option === option && one.category === category && one.medal === medal;
    if ([...rules().values()].some(isTwin)) refuse(400, 'There is a rule for this already.');
    return rule;
  };
  const ruleOf = (c: ClubContext) => found(rules().get(Number(c.req.param('id'))), 'rule');

  app.get(path, may, (c) => c.json({ results: [...rules().values()].map(write) }));
  app.get('/leaderboard/configuration-options/', may, (c) =>
    c.json({ results: [...pointsOptions.values()].map(named) }),
  );
  app.get('/user-generals/achievements-categories/', (c) =>
    c.json({ results: [...achievementCategories.values()].map(named) }),
  );
  app.post(path, may, (c) => c.json(write(insert(rules(), read(c))), 201));
  app.put(`${path}:id/`, may, (c) => {
    const rule = ruleOf(c);
    return c.json(write(Object.assign(rule, read(c, rule.id))));
  });
  app.delete(`${path}:id/`, may, (c) => {
    rules().delete(ruleOf(c).id);
    return c.json({ message: '' });
  });
}
