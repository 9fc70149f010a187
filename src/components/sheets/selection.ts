/** One option of a pick list. */
export interface SelectionItem {
  id: SelectionId;
  label: string;
}

export type SelectionId = string | number;

export interface SelectionSection {
  title: string;
  data: SelectionItem[];
}

/** What stays the same wherever a choice is made: in a sheet, or by an input that opens one. */
export interface SelectionOptions {
  data?: SelectionItem[];
  /** When not empty, shown in place of `data`. */
  sections?: SelectionSection[];
  multiSelect?: boolean;
  maxNumToSelect?: number;
}
