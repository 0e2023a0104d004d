/** What the form asks of an account, by its role. */
export interface RoleNeeds {
  sports: 'none' | 'one' | 'many';
  teams: boolean;
  speciality: boolean;
  /** A parent is known by the children. */
  children: boolean;
  /** A player's birthday and gender, which are asked once, with the new account. */
  player: boolean;
}

/** Clubs name their roles themselves; a moderator's is also known by its home. */
export function roleNeeds(roleName: string, layoutName = ''): RoleNeeds {
  const is = (word: string) => roleName.toLowerCase().includes(word);
  const moderator = is('moderator') || layoutName.toLowerCase() === 'moderator';
  const speciality = is('physio');
  const player = is('player');
  const teams = moderator || player || is('coach');
  const several = moderator || speciality;
  return {
    sports: teams || speciality || is('supervisor') ? (several ? 'many' : 'one') : 'none',
    teams,
    speciality,
    children: is('parent'),
    player,
  };
}
