import { watchCodes } from '@/sandbox/books/people';

/** The terminal stands in for the phone that gets the message. */
export const printCodes = () =>
  watchCodes(({ account, code }) =>
    console.log(`${account} ← 【Tavimo】您的验证码是${code}，5分钟内有效，请勿告知他人。`),
  );
