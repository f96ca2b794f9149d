import { takePicture } from '@/sandbox/books/pictures';
import { refuse } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';

export const filled = (text: string | undefined, name: string) =>
  text?.trim() || refuse(400, `请输入${name}`);

export const mobile = (text: string) =>
  /^1\d{10}$/.test(text) ? text : refuse(400, '请输入有效的手机号码');

/** A picture that was left out stays the one on file. */
export const photoOf = (town: Town, sent: string | undefined, kept: string | undefined) =>
  sent ? takePicture(town, sent) : (kept ?? refuse(400, '请上传完整的证件照片'));
