export type ActionSheetPickerOption<Value> = {
  /** What the row and the field show. */
  name: string | number;
  /** What the field reports; 7 and "7" are two values. */
  value: Value;
};
