/** Ten digits become "(555) 000-0002"; anything else stays as it is. */
export const ReformatPhoneNumber = (value: string | number): string =>
  String(value).replace(/^(\d{3})(\d{3})(\d{4})$/, '($1) $2-$3');
