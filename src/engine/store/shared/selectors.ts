/** Creates selectors that each read one field of a sub-state. `table` maps names to fields. */
export const fieldSelectors = <
  State,
  Part,
  const Table extends Record<string, keyof NonNullable<Part>>,
>(
  read: (state: State) => Part,
  table: Table,
) =>
  Object.fromEntries(
    Object.entries(table).map(([name, field]) => [name, (state: State) => read(state)?.[field]]),
  ) as {
    [Name in keyof Table]: (
      state: State,
    ) => NonNullable<Part>[Table[Name]] | Extract<Part, undefined>
  }
