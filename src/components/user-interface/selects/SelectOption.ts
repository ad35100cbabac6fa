export type SelectOption = {
  /** The server's value; 7 and "7" are two values. */
  value: number | string;
  text: string;
  /** The id of the city that a district belongs to. */
  conditionalValue?: number | string;
};
