export type SelectOption = {
  /** The server's value; 7 and "7" are two values. */
  value: number | string;
  text: string;
  /** The id of the city that a district belongs to. */
  conditionalValue?: number | string;
  /** Stands for whatever isn't in the list, so that a search always finds something. */
  isOther?: boolean;
};

/** What both select sheets are given. */
export type SelectModalProps = {
  title?: string;
  options?: SelectOption[];
  selectedOption?: SelectOption | null;
  onClose: () => void;
  refreshFunction: (option: SelectOption) => void;
};
