import { useState } from 'react';

/** A form's text fields; `field(name)` is what its row needs to show and change one. */
export function useTexts<Name extends string>(start: Record<Name, string>) {
  const [texts, setTexts] = useState(start);
  const field = (name: Name) => ({
    text: texts[name],
    onChangeText: (text: string) => setTexts((before) => ({ ...before, [name]: text })),
  });
  return [texts, field] as const;
}
