interface Row {
  id: string;
}

let added = 0;

/** Tells new rows apart until the server numbers them. */
export const newId = () => `new-${(added += 1)}`;

export const withRow = <Kind extends Row>(rows: readonly Kind[], changed: Kind): Kind[] =>
  rows.map((row) => (row.id === changed.id ? changed : row));

export const withoutRow = <Kind extends Row>(rows: readonly Kind[], { id }: Row): Kind[] =>
  rows.filter((row) => row.id !== id);
