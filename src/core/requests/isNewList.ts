interface PageAnswer {
  payload: { number?: number };
  params: unknown;
}

/**
 * Whether a page replaces what a slice holds of its list, as the first one does. `usePages` also looks `again` into
 * pages that are shown, for what has moved up into them: these only add to the list.
 */
export const isNewList = ({ payload, params }: PageAnswer) => !payload.number && !(params as { again?: true }).again;
