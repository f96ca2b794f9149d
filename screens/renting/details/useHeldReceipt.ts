import { useEffect, useRef, useState } from 'react';

import type { HouseRecord } from '@/api/renting/houses';
import { useNav } from '@/core/navigation/useNav';
import { useOnTop } from '@/core/navigation/useOnTop';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';
import { keepReceipt, readReceipt, storeReceipt } from '../house/receipt';

export type HeldReceipt = { picture?: string; press: () => void };

/** The receipt with which the landlord will confirm the move-in; it belongs to one deal. */
export function useHeldReceipt(house: HouseRecord): HeldReceipt {
  const { open } = useNav();
  const orderNum = house.houseLeaserDecideInfoDto?.orderNum;
  const [held, setHeld] = useState<{ orderNum?: string; picture: string }>();
  const picture = held && held.orderNum === orderNum ? held.picture : house.receiptImg;
  useEffect(() => {
    if (picture) void keepReceipt(picture);
  }, [picture]);

  // Only the receipt page may have replaced it: at other times the stored one may be another house's.
  const lent = useRef(false);
  const focused = useOnTop();
  useEffect(() => {
    if (!focused || !lent.current) return;
    lent.current = false;
    void readReceipt().then((stored) => stored && setHeld({ orderNum, picture: stored }));
  }, [focused, orderNum]);

  const press = async () => {
    if (!picture) {
      const [picked] = await pickPictures();
      if (picked) setHeld({ orderNum, picture: picked });
    } else if (await storeReceipt(picture)) {
      lent.current = true;
      open('UploadReceiptPage');
    }
  };
  return { picture, press };
}
