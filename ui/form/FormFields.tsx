import type { Dispatch, ReactNode, SetStateAction } from 'react';
import { createContext, use, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';

/** Whether what is typed would be lost, since the form is on its way to the club. */
export const FieldsHeld = createContext(false);

/** What the fields of a form started from, where it edits a record that is there already. */
export const StoredFields = createContext<object | undefined>(undefined);

/** Whether a field holds what it began with, and that is stored. Whatever it is, it may stay, or be typed again. */
export function useIsStored(value: string): boolean {
  const stored = use(StoredFields);
  const [held, setHeld] = useState({ stored, values: [value] });
  // A colleague may have changed the record, and the field follows.
  if (stored !== held.stored) setHeld({ stored, values: [...held.values, value] });
  // In a form of several steps a field may also begin with what was typed before.
  return held.values.includes(value) && !!JSON.stringify(stored)?.includes(JSON.stringify(value));
}

type Count = Dispatch<SetStateAction<number>>;
const UnfitFields = createContext<Count | undefined>(undefined);

/** Keeps the form around a field from being saved while the field holds what can't be sent. */
export function useUnfit(isUnfit: boolean): void {
  const count = use(UnfitFields);
  useLayoutEffect(() => {
    if (!isUnfit || !count) return undefined;
    count((fields) => fields + 1);
    return () => count((fields) => fields - 1);
  }, [isUnfit, count]);
}

/** Whether a field belongs to a new record; undefined outside of forms. */
export function useIsNew(): boolean | undefined {
  const [stored, count] = [use(StoredFields), use(UnfitFields)];
  return count && !stored;
}

interface Props {
  held: boolean;
  /** What they started from, where they edit a record that is there already. */
  edits?: object;
  /** Counts the fields that hold what can't be sent. */
  onUnfit?: Count;
  children: ReactNode;
}

export function FormFields({ held, edits, onUnfit, children }: Props) {
  return (
    <FieldsHeld value={held}>
      <StoredFields value={edits}>
        <UnfitFields value={onUnfit}>
          <View pointerEvents={held ? 'none' : 'auto'}>{children}</View>
        </UnfitFields>
      </StoredFields>
    </FieldsHeld>
  );
}
