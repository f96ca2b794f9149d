/** Addresses come from the server: any other scheme could start an app or run a script. */
export const isWebAddress = (address: string) => /^https?:\/\/\S/i.test(address);
