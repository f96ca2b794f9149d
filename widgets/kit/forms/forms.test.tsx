/*
 * Drives form rows and a search field by presses and raw field events, and checks both what the
 * callbacks hear and what is shown. Where text is typed, a small component holds it in state,
 * because a finished text shows only once it is handed back.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { nameInput } from '@/core/input/inputRules';
import { ClearableInputRow } from './ClearableInputRow';
import { FormRow } from './FormRow';
import { SearchField } from './SearchField';

test('an insured choice reports what it marks, and a press beside it nothing', () => {
  const report = jest.fn();
  render(
    <FormRow
      textInputTitle="保价服务"
      isRadio
      isSelect
      selectedOption="不保价"
      onClickSelect={report}
    />,
  );
  fireEvent.press(screen.getByText('保价服务'));
  expect(report).not.toHaveBeenCalled();
  // The second press on the same option must not undo it: it stays checked and reports true again.
  for (const option of ['保价', '保价', '不保价']) {
    fireEvent.press(screen.getByRole('radio', { name: option }));
    expect(screen.getByRole('radio', { name: option })).toBeChecked();
  }
  expect(report.mock.calls.flat()).toEqual([true, true, false]);
});

test('a check box is toggled by each press on it and by the row around it', () => {
  const report = jest.fn();
  // `select` is never passed anew, so the alternating reports show that the row keeps the mark
  // itself.
  render(<FormRow textInputTitle="搬运" isSelect select onClickSelect={report} />);
  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.press(screen.getByText('搬运'));
  expect(report.mock.calls.flat()).toEqual([false, true, false]);
  expect(screen.getByRole('checkbox')).not.toBeChecked();
});

test('a row that only shows its value is no button', () => {
  const { rerender } = render(<FormRow textInputTitle="车牌颜色" rightText="蓝色" />);
  expect(screen.queryByRole('button')).toBeNull();
  rerender(<FormRow textInputTitle="车牌颜色" rightText="蓝色" onClickRight={jest.fn()} />);
  expect(screen.getByRole('button')).toBeEnabled();
});

test('a field gives its screen the cleaned text, but not while syllables are composed', () => {
  const heard = jest.fn();
  function Form() {
    const [name, setName] = useState('');
    const take = (text: string) => {
      heard(text);
      setName(text);
    };
    return (
      <ClearableInputRow textInputTitle="姓名" text={name} rule={nameInput} onChangeText={take} />
    );
  }
  render(<Form />);
  const field = screen.getByLabelText('姓名');
  // TextField notes in `onChange` whether a text is unfinished and acts on that in `onChangeText`,
  // so the two events must come in this order.
  const type = (text: string) => {
    fireEvent(field, 'change', { nativeEvent: { text } });
    fireEvent(field, 'changeText', text);
  };
  fireEvent(field, 'focus');
  // The thin space between the syllables makes the text count as unfinished: it is shown, but not
  // reported.
  type('li\u2006xiang');
  expect(heard).not.toHaveBeenCalled();
  expect(field.props.value).toBe('li\u2006xiang');
  // The finished text loses its comma and blank before the screen hears it.
  type('李想， ');
  expect(heard.mock.calls).toEqual([['李想']]);
  expect(field.props.value).toBe('李想');
  fireEvent.press(screen.getByLabelText('清除'));
  expect(field.props.value).toBe('');
});

test('key and lost focus make one search, with a text that was still being composed', () => {
  const searched = jest.fn();
  function Search() {
    const [text, setText] = useState('');
    return (
      <SearchField placeholder="搜索" text={text} onChangeText={setText} onSearch={searched} />
    );
  }
  render(<Search />);
  const field = screen.getByLabelText('搜索');
  fireEvent(field, 'focus');
  fireEvent.changeText(field, '苹果');
  fireEvent(field, 'submitEditing');
  // The key has already searched for this text, so the blur adds nothing; the next focus allows a
  // new search.
  fireEvent(field, 'blur');
  fireEvent(field, 'focus');
  fireEvent(field, 'change', { nativeEvent: { text: 'x\u2006o' } });
  fireEvent.changeText(field, 'x\u2006o');
  // The blur first hands over the unfinished text and then asks for the search, which runs after
  // the render and so sees the new text instead of '苹果'.
  fireEvent(field, 'blur');
  expect(searched.mock.calls.flat()).toEqual(['苹果', 'x\u2006o']);
});
