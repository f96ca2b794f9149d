const wholeDigits = 7;

/** An amount with two decimals and up to seven digits before them, from whatever was typed. */
export function moneyInput(typed: string) {
  const [whole = '', ...decimals] = typed.replace(/[^\d.]/g, '').split('.');
  const amount = decimals.length ? `${whole}.${decimals.join('')}` : whole;
  const rounded = amount.replace(/^(\d+\.\d\d)\d+$/, '$1');
  if (rounded.startsWith('.')) return `0${rounded}`;
  if (/^0\d/.test(rounded)) return '0';
  return whole.length > wholeDigits ? whole.slice(0, wholeDigits) : rounded;
}
