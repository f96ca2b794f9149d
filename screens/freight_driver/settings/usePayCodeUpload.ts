/*
 * Picks one picture and saves it as a driver's payment code, for the pages that list or show such
 * codes.
 */
import { useState } from 'react';

import { useSubmit } from '@/core/input/useSubmit';
import { HttpClient } from '@/core/net/HttpClient';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';

/**
 * Maps a code type to its request field, so 微信 sends { wxPayCode: picture, id }.
 */
const fields = { 微信: 'wxPayCode', 支付宝: 'aliPayCode' } as const;

type CodeType = keyof typeof fields;

/** Lets the driver pick a code's picture and sends it; `sending` lasts until `onSent` is done. */
export function usePayCodeUpload(id: string, onSent: (picture: string) => unknown) {
  const [sending, setSending] = useState(false);
  const [upload] = useSubmit(async (codeType: CodeType) => {
    const [picture] = await pickPictures();
    // Leaving the picker without a picture ends here, before the busy state is set.
    if (!picture) return;
    setSending(true);
    const code = { [fields[codeType]]: picture, id };
    const reply = await HttpClient.post('driver/saveOrUpdateDriverPaymentInfo', code);
    // Awaited so that a reload passed as `onSent` can finish while the cover is still up.
    if (reply.state === 200) await onSent(picture);
    setSending(false);
  });
  return [upload, sending] as const;
}
