/** Joins tables. One that names something as an earlier one does doesn't compile. */
export const joining = <Known extends object>(all: Known) => ({
  all,
  and: <More extends object>(more: More & Record<keyof More & keyof Known, 'declared twice'>) =>
    joining<Known & More>({ ...all, ...more }),
});
