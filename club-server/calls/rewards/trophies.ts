import { page, writtenDate } from '../../answers';
import type { Club } from '../../club';
import { addDays, today } from '../../dates';
import { numbers, text } from '../../fields';
import { found, needs, type ClubApp, type ClubContext } from '../../http';
import { finds } from '../../search';
import { medalOf, medals, placeWord } from '../../seed/honours';
import { fullName, seedPeople, type Person } from '../../seed/people';
import { winsOf, type Win } from '../../seed/wins';

const mayLook = needs('Trophy Trail', 'Trophy Trail Report');

/** ['Gold','Côte d\'Ivoire'] */
const quoted = (value: unknown) =>
  [...text(value).matchAll(/'((?:\\.|[^'\\])*)'/g)].map(([, one = '']) => one.replaceAll("\\'", "'"));

const within = <One>(wanted: One[], one: One) => wanted.length === 0 || wanted.includes(one);

/** Where the club's medals were won, when and by whom. */
export function trophyCalls(app: ClubApp, club: Club) {
  const asked = (c: ClubContext, texts: (win: Win) => string[]) => {
    const {
      search,
      from_date,
      to_date = '9',
      time_period,
      sports,
      rank,
      medals: won = rank,
      countries,
      nationalities,
      gender,
      holder,
    } = c.req.query();
    const from = from_date ?? (time_period === 'last_12_months' ? addDays(today(club), -365) : '');
    const [inSports, ofMedals] = [numbers(sports), quoted(won)];
    const [inCountries, ofNations] = [quoted(countries), quoted(nationalities)];
    return winsOf(club).filter(
      (win) =>
        win.date >= from &&
        win.date <= to_date &&
        within(inSports, win.sport?.id ?? 0) &&
        within(ofMedals, medalOf(win) ?? '') &&
        within(inCountries, win.country) &&
        within(ofNations, win.person?.nationality ?? '') &&
        (!gender || win.person?.gender === gender) &&
        (!holder || (holder === 'team') === !!win.team) &&
        finds(search, ...texts(win)),
    );
  };
  const who = ({ person, team }: Win) =>
    person ? [fullName(person), person.membershipId] : [team?.name ?? ''];
  const reported = (c: ClubContext) => asked(c, (win) => [...who(win), win.sport?.name ?? '', win.event]);

  app.get('/stakeholders_dashboard/player-trophy-trail/', mayLook, (c) => {
    const wins = asked(c, who);
    return c.json({
      rankings: Object.fromEntries(
        medals.map((medal) => [medal, wins.filter((win) => medalOf(win) === medal).length]),
      ),
      results: wins.map(({ person, team, sport, coordinates, category, ...win }) => ({
        ...{ id: win.id, type: win.event, date: win.date, place: placeWord(win) },
        ...{ location: win.location, country: win.country, country_coordinates: coordinates },
        holder: team ? 'team' : 'individual',
        player: person
          ? { id: person.id, ID: person.membershipId, name: fullName(person), icon_url: person.photo }
          : { id: team?.id, name: team?.name, icon_url: team?.icon },
        category: { name: category },
        sport: sport && { id: sport.id, name: sport.name },
      })),
    });
  });

  app.get('/stakeholders_dashboard/trophy-trail-report/', mayLook, (c) => {
    const wins = reported(c);
    const months = monthsOf(wins, today(club)).map(({ month, won }) => ({
      month: writtenDate(c, `${month}-01`, { month: 'short', year: 'numeric' }),
      ...tally(won),
    }));
    const peak = months.reduce(
      (best, month) => (month.total_medals > best.total_medals ? month : best),
      months[0] ?? { month: '', ...tally([]) },
    );
    const people = distinct(wins.flatMap(({ person }) => person ?? []));
    const sports = distinct(wins.flatMap(({ sport }) => sport ?? []));
    return c.json({
      dashboard_stats: {
        ...tally(wins),
        countries_reached: countries(wins),
        sports_covered: sports.length,
        teams_with_medals: distinct(wins.flatMap(({ team }) => team ?? [])).length,
        athletes_with_medals: people.length,
        starred_athletes_with_medals: people.filter(({ starred }) => starred).length,
        medals_over_time: {
          monthly_data: months,
          summary: { peak_month: peak.month, total_medals: wins.length },
        },
        medals_by_sport: sports
          .map(({ id, name }) => {
            const own = wins.filter(({ sport }) => sport?.id === id);
            return {
              ...{ sport_id: id, sport_name: name, ...tally(own) },
              percentage: Math.round((own.length / wins.length) * 1000) / 10,
              countries_count: countries(own),
              athletes_count: distinct(own.flatMap(({ person }) => person ?? [])).length,
            };
          })
          .sort((a, b) => b.total_medals - a.total_medals),
      },
    });
  });

  app.get('/stakeholders_dashboard/top-athletes/', mayLook, (c) => {
    const own = new Map<Person, Win[]>();
    for (const win of reported(c)) if (win.person) own.set(win.person, [...(own.get(win.person) ?? []), win]);
    const rows = [...own]
      .sort(([a, won], [b, others]) => others.length - won.length || a.id - b.id)
      .map(([person, wins], index) => ({ person, wins, rank: index + 1 }));
    return page(c, 'results', rows, ({ person, wins, rank }) => ({
      ...{ rank, ...athlete(person), icon_url: person.photo, ...summary(wins) },
      primary_sport: wins[0]?.sport?.name,
      last_medal_date: wins[0] && writtenDate(c, wins[0].date),
    }));
  });

  app.get('/stakeholders_dashboard/top-athletes/:id/', mayLook, (c) => {
    const person = found(club.data(seedPeople).get(Number(c.req.param('id'))), 'player');
    const wins = reported(c).filter((win) => win.person === person);
    return c.json({
      athlete: {
        ...athlete(person),
        summary: summary(wins),
        timeline: wins.map((win) => ({
          event: win.event,
          sport: win.sport?.name,
          location: win.location,
          medal_type: medalOf(win),
          date: writtenDate(c, win.date),
          category: win.category,
        })),
      },
    });
  });
}

const having = (place: number, wins: Win[]) => wins.filter((win) => win.place === place).length;

const tally = (wins: Win[]) => ({
  total_medals: wins.length,
  gold_medals: having(1, wins),
  silver_medals: having(2, wins),
  bronze_medals: having(3, wins),
});

const athlete = (person: Person) => ({
  player_id: person.id,
  player_name: fullName(person),
  ID: person.membershipId,
  gender: person.gender,
});

const summary = (wins: Win[]) => ({
  ...tally(wins),
  sports_count: distinct(wins.map(({ sport }) => sport)).length,
  countries_count: countries(wins),
});

const distinct = <One>(all: One[]) => [...new Set(all)];
const countries = (wins: Win[]) => distinct(wins.map(({ country }) => country).filter(Boolean)).length;

/** From the first win until now, those without one too. */
function monthsOf(wins: Win[], now: string) {
  const months: { month: string; won: Win[] }[] = [];
  const first = wins.at(-1)?.date.slice(0, 7);
  for (let month = first; month && month <= now.slice(0, 7); month = addDays(`${month}-01`, 31).slice(0, 7)) {
    const own = month;
    months.push({ month: own, won: wins.filter(({ date }) => date.startsWith(own)) });
  }
  return months;
}
