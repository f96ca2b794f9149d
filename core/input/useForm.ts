import { useState } from 'react';

type TextsOf<Form> = {
  [Name in keyof Form]-?: Form[Name] extends string ? Name : never;
}[keyof Form];

/** A form's fields in one record. `field(name)` is what a row needs to show and change a text. */
export function useForm<Form extends object>(start: Form | (() => Form)) {
  const [form, setForm] = useState(start);
  /** A change that builds on other fields is a function of the newest ones. */
  const change = (fields: Partial<Form> | ((held: Form) => Partial<Form>)) =>
    setForm((held) => ({ ...held, ...(typeof fields === 'function' ? fields(held) : fields) }));
  const field = (name: TextsOf<Form>) => ({
    text: form[name] as string,
    onChangeText: (text: string) => setForm((held) => ({ ...held, [name]: text })),
  });
  return { form, change, field };
}
