type Placed<Card> = { card: Card; column: number; top: number; bottom: number };

/** Each card goes under the shorter of two columns, `gap` below what is there. */
export function placeCards<Card>(
  cards: readonly Card[],
  heightOf: (card: Card) => number,
  gap: number,
) {
  const ends: [number, number] = [0, 0];
  const placed = cards.map((card): Placed<Card> => {
    const column = ends[1] < ends[0] ? 1 : 0;
    const top = ends[column] + gap;
    ends[column] = top + heightOf(card);
    return { card, column, top, bottom: ends[column] };
  });
  return { placed, height: Math.max(...ends) };
}
