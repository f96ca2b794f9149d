import { useState, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { HttpClient } from '@/core/net/HttpClient';
import { writeClipboard } from '@/platform/clipboard';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { ShareCodeCopyDialog } from '@/widgets/post/ShareCodeCopyDialog';
import type { Goods } from './goods';

type Props = Pick<Goods, 'asked'> & { children: ReactNode; style: StyleProp<ViewStyle> };

/** Puts a code for a friend on the clipboard. */
export function ShareButton({ asked: { productId, cloudStoreId }, children, style }: Props) {
  const [code, setCode] = useState<string>();
  const share = async () => {
    const reply = await HttpClient.get('product/shareProduct', { cloudStoreId, productId });
    if (reply.state !== 200) return;
    setCode(reply.data);
    if (!(await writeClipboard(reply.data))) ToastComponent.show('复制失败，请长按口令复制');
  };
  return (
    <>
      <DebouncedTouchable
        accessibilityLabel="分享"
        hitSlop={8}
        time={1000}
        style={style}
        Click={() => void share()}
      >
        {children}
      </DebouncedTouchable>
      {code !== undefined && (
        <ShareCodeCopyDialog shareCode={code} clickExit={() => setCode(undefined)} />
      )}
    </>
  );
}
