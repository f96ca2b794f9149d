/*
 * Keeps a list of chosen things, with an optional limit. Items are compared by id, so a freshly
 * loaded copy of a chosen item still counts as chosen.
 */
import { useState } from 'react';

import type { Id } from '@/api/cloud/posts';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { sameId } from '@/widgets/post/postRules';

export type ChoiceRule<Item> = {
  idOf: (item: Item) => Id;
  limit?: { most: number; refusal: string };
};

/** Things in the order in which they were chosen, whether or not a list shows them now. */
export function useChoice<Item>({ idOf, limit }: ChoiceRule<Item>, first?: readonly Item[]) {
  // The starting choice is read on the first render only; later changes go through setChosen.
  const [chosen, setChosen] = useState(first ?? []);
  const has = (item: Item) => chosen.some((each) => sameId(idOf(each), idOf(item)));
  // Returns the next list without storing it or applying the limit.
  const toggled = (item: Item) =>
    has(item) ? chosen.filter((each) => !sameId(idOf(each), idOf(item))) : [...chosen, item];
  const toggle = (item: Item) => {
    const next = toggled(item);
    // With a limit of 3, a fourth item shows the refusal and the choice stays as it was.
    if (limit && next.length > limit.most) ToastComponent.show(limit.refusal);
    else setChosen(next);
  };
  return { chosen, setChosen, has, toggled, toggle };
}

export type Choice<Item> = ReturnType<typeof useChoice<Item>>;
