const handlers: (() => boolean)[] = [];

export function onBackButton(handle: () => boolean) {
  handlers.push(handle);
  return () => {
    handlers.splice(handlers.lastIndexOf(handle), 1);
  };
}

/** Presses the button; false if nobody took it, so that the navigator would go back. */
export const pressBackButton = () => handlers.toReversed().some((handle) => handle());

export const onScreenBack = () => undefined;
