/** The shared state, a member a slice. Each slice declares its own member beside its reducer. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the slices
export interface RootState {}
