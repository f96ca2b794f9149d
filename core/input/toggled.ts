/** What is chosen after a tap on one of several choices, in the order of choosing. */
export const toggled = <Id>(chosen: readonly Id[], id: Id) =>
  chosen.includes(id) ? chosen.filter((each) => each !== id) : [...chosen, id];
