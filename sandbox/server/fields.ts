import { refuse } from './call';

export const isPhone = (text: string) => /^1\d{10}$/.test(text);

/** The text without the blanks around it; a blank one is refused with the message. */
export const required = (text: string | undefined, message: string) =>
  text?.trim() || refuse(400, message);

/** The text if it is a mobile number; another is refused with the message. */
export const mobile = (text: string, message = '请输入有效的手机号码') =>
  isPhone(text) ? text : refuse(400, message);

const characters = new Intl.Segmenter();

/** As a person and the app's fields count: an emoji is one character, however it is put together. */
export const lengthOf = (text: string) => [...characters.segment(text)].length;
