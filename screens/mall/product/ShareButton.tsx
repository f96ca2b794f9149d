import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { HttpClient } from '@/core/net/HttpClient';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { useShareCode } from '@/widgets/post/sharing/useShareCode';
import type { Goods } from './goods';

type Props = Pick<Goods, 'asked'> & { children: ReactNode; style: StyleProp<ViewStyle> };

/** Puts a code for a friend on the clipboard. */
export function ShareButton({ asked: { productId, cloudStoreId }, children, style }: Props) {
  const { share, dialog } = useShareCode();
  return (
    <>
      <DebouncedTouchable
        accessibilityLabel="分享"
        hitSlop={8}
        style={style}
        Click={() =>
          share(() => HttpClient.get('product/shareProduct', { cloudStoreId, productId }))
        }
      >
        {children}
      </DebouncedTouchable>
      {dialog}
    </>
  );
}
