/*
 * Shows product warnings page by page and, on a tap, opens the product or says why it can't be
 * opened. It gives MessageList no marks, so openProduct itself posts the read mark for the single
 * message.
 */
import type { ProductMessage } from '@/api/personal/messages';
import { Text } from '@/core/look/Text';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { MessageList } from './MessageList';
import { NoticeCard, Subject } from './NoticeCard';

/**
 * Keyed by earlyWarningType; a type that is not listed, such as 1, gets the closed-product text in
 * the list below.
 */
const warnings: Record<number, string> = {
  0: '您的商品即将售罄，请注意补货',
  2: '您的商品已下架，请联系系统管理员',
};

/** Warnings about a station's goods; each is marked read by its own tap. */
export default function ProductMsgPage({ params }: ScreenProps<'ProductMsgPage'>) {
  const nav = useNav();
  return (
    <MessageList
      params={params}
      load={(page) => HttpClient.get('productMessage/productMessageSearch', page)}
      rows={({ productMessageDtoList }) => productMessageDtoList}
    >
      {(message) => (
        <NoticeCard time={message.createTimeStr} onPress={() => openProduct(nav, message)}>
          <Subject picture={message.productPictureUrl}>
            <Text variant="body" bold numberOfLines={1}>
              {message.productTitle}
            </Text>
            <Text variant="note" numberOfLines={1}>
              {warnings[message.earlyWarningType] ?? '您的商品已关闭，请联系系统管理员'}
            </Text>
          </Subject>
        </NoticeCard>
      )}
    </MessageList>
  );
}

function openProduct(
  nav: Nav,
  { id, productId, recordState, shelfState, readMessage }: ProductMessage,
) {
  // The shelf state decides first: 0 ends in a toast whatever recordState is, while 1 opens the
  // page for recordState 0 and toasts for 1. Other values show nothing.
  if (shelfState === 0) ToastComponent.show('此商品已经下架啦～');
  else if (shelfState === 1 && recordState === 0) nav.push('OneDataPage', { productId });
  else if (shelfState === 1 && recordState === 1) ToastComponent.show('此商品已经找不到啦～');
  // Stands outside the chain above, so a message whose product can't be opened is still marked;
  // one with readMessage other than 0 posts nothing.
  if (readMessage === 0) void HttpClient.post('productMessage/readProductMessage', { id });
}
