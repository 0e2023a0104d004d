/** What the user looks for in a list of injuries. Each is a name as the server gives it, empty for all. */
interface InjuryChoice {
  search: string;
  sport: string;
  team: string;
  severity: string;
  /** How far the recovery is; each list has its own steps. */
  state: string;
}

export const ALL_INJURIES: InjuryChoice = { search: '', sport: '', team: '', severity: '', state: '' };

export const isNarrowed = (choice: InjuryChoice): boolean => Object.values(choice).some(Boolean);

/** A choice that outlives its tab. */
export interface KeptChoice {
  choice: InjuryChoice;
  choose: (choice: InjuryChoice) => void;
}

interface Row {
  sports: readonly string[];
  teams: readonly string[];
}

const plays = (sport: string) => (row: Row) => sport === '' || row.sports.includes(sport);

/** The server knows nothing of these two filters. */
export const chosenIn = <Found extends Row>(rows: readonly Found[], { sport, team }: InjuryChoice) =>
  rows.filter(plays(sport)).filter((row) => team === '' || row.teams.includes(team));

export const teamsIn = (rows: readonly Row[], sport: string): string[] => [
  ...new Set(rows.filter(plays(sport)).flatMap(({ teams }) => teams)),
];
