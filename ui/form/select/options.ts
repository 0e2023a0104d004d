/** A record that is chosen by its name and known by its id. */
export interface NamedOption<Id extends string | number = string | number> {
  id: Id;
  name: string;
}
