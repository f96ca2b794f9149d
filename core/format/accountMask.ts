/** A phone number keeps its first 3 and last 4 digits, an e-mail address 3 and 3 of its name. */
export function accountMask(account: string | null | undefined) {
  const [name = '', domain] = (account ?? '').split('@');
  return domain === undefined
    ? name && `${name.slice(0, 3)}****${name.slice(7)}`
    : `${name.slice(0, 3)}****${name.slice(-3)}@${domain}`;
}
