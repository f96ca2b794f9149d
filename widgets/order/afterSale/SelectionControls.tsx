/*
 * Connects a `Tick` and a `Stepper` to a selection held by the caller. Neither control keeps
 * state: each computes the next selection with the pure functions of `./selection` and passes it
 * to `select`, and the caller must hand it back for the change to show.
 */
import { colors } from '@/core/look/theme';
import { Stepper } from '@/widgets/product/Stepper';
import { Tick } from '@/widgets/product/ticking/Tick';
import { areTicked, stepped, toggled, type Selection } from './selection';

export type Selecting = { selection: Selection; select: (next: Selection) => void };

type TickProps = Selecting & { name: string; /** Without them, all. */ ids?: readonly string[] };

export function LinesTick({ selection, select, name, ids }: TickProps) {
  const meant = ids ?? selection.map(({ id }) => id);
  return (
    <Tick
      name={name}
      on={areTicked(selection, meant)}
      press={() => select(toggled(selection, meant))}
    />
  );
}

/**
 * Renders nothing for an id that isn't in the selection. Stepping down to 0 also unticks the line,
 * and stepping up from 0 ticks it.
 */
export function LineStepper({ selection, select, id }: Selecting & { id: string }) {
  const line = selection.find((each) => each.id === id);
  if (!line) return null;
  return (
    <Stepper
      count={line.count}
      least={0}
      most={line.most}
      color={colors.price}
      onStep={(by) => select(stepped(selection, id, by))}
    />
  );
}
