export type SelectionId = string | number;

/** One option of a pick list. */
export interface SelectionItem<Id extends SelectionId = SelectionId> {
  id: Id;
  label: string;
}

export interface SelectionSection<Id extends SelectionId = SelectionId> {
  title: string;
  data: SelectionItem<Id>[];
}

/** What stays the same wherever a choice is made: in a sheet, or by an input that opens one. */
export interface SelectionOptions<Id extends SelectionId = SelectionId> {
  data?: SelectionItem<Id>[];
  /** When not empty, shown in place of `data`. */
  sections?: SelectionSection<Id>[];
  multiSelect?: boolean;
  maxNumToSelect?: number;
}
