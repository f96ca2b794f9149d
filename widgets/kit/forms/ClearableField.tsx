import { TextField, type TextFieldProps } from './TextField';
import { useClearGlyph } from './useClearGlyph';

/** A `TextField` and, at the right of the view around it, the cross that empties it. */
export function ClearableField(field: Omit<TextFieldProps, 'onFocus' | 'onBlur'>) {
  const { glyph, onFocus, onBlur } = useClearGlyph(field);
  return (
    <>
      <TextField {...field} onFocus={onFocus} onBlur={onBlur} />
      {field.editable !== false && glyph}
    </>
  );
}
