/*
 * Lists order notices for the side named by params.source and opens the order behind the one
 * tapped. The roles from sideOf go with each page request, and orderTarget turns a message into a
 * route, a deletion mark or nothing. openOrder acts on that result and finds the phone's position
 * first when the screen needs it.
 */
import { messageTypes, type OrderMessage } from '@/api/personal/messages';
import { Text } from '@/core/look/Text';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { locate } from '@/core/position';
import { chooseLocation } from '@/core/storage/locationRecords';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { sideOf } from '../sides';
import { MessageList } from './MessageList';
import { NoticeCard, Subject } from './NoticeCard';
import { numberLine, orderTarget, type Target } from './orderTarget';

export default function OrderMsgPage({ params }: ScreenProps<'OrderMsgPage'>) {
  const nav = useNav();
  const audienceRoleSet = sideOf(params.source).roles;
  return (
    <MessageList
      params={params}
      marks={messageTypes.order}
      load={(page) =>
        HttpClient.get('orderMessage/orderMessageSearch', { audienceRoleSet, ...page })
      }
      rows={({ orderMessageDtoList }) => orderMessageDtoList}
    >
      {(message) => (
        <NoticeCard time={message.createTimeStr} onPress={() => openOrder(nav, message)}>
          <Text variant="label" bold>
            {message.changeDescription}
          </Text>
          <Subject picture={message.messageCover}>
            <Text variant="body" numberOfLines={1}>
              {message.messageTitle}
            </Text>
            <Text variant="note" numberOfLines={1}>
              {numberLine(message)}
            </Text>
          </Subject>
        </NoticeCard>
      )}
    </MessageList>
  );
}

async function openOrder(nav: Nav, message: OrderMessage) {
  // Target is a union, and once it is split into route and params the compiler no longer sees that
  // they belong together. The cast gives push a looser signature; orderTarget's return type has
  // already paired them.
  const lay = nav.push as (route: Target['route'], params: object | undefined) => void;
  const target = orderTarget(message);
  // Business '07', or an undeleted order of an unlisted type, ends here and the tap shows nothing.
  if (!target) return;
  if (target === 'deleted') return ToastComponent.show('此订单已被删除，不存在啦～');
  if (!target.located) return lay(target.route, target.params);
  const position = await locate();
  if (!position) return ToastComponent.show('定位失败，麻烦开启定位之后重新进入～');
  const location = { longitude: position.longitude, latitude: position.latitude };
  // Awaited before lay, so the screen opens only once chooseLocation has finished.
  await chooseLocation('adcode', location);
  // Only ErrandOrderDetails gets the location among its params; for FastSendOrderDetails the
  // spread of false adds nothing.
  lay(target.route, {
    ...target.params,
    ...(target.route === 'ErrandOrderDetails' && { location }),
  });
}
