import { takePicture } from '@/sandbox/books/pictures';
import { refuse } from '@/sandbox/server/call';
import { required } from '@/sandbox/server/fields';
import type { Town } from '@/sandbox/town';

export const filled = (text: string | undefined, name: string) => required(text, `请输入${name}`);

/** A picture that was left out stays the one on file. */
export const photoOf = (town: Town, sent: string | undefined, kept: string | undefined) =>
  sent ? takePicture(town, sent) : (kept ?? refuse(400, '请上传完整的证件照片'));
