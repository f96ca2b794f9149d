/*
 * Shows a broker's profile and, when opened for managing the company's own broker, lets that
 * broker be exchanged. The outer component holds the id and the inner one loads and draws it. A
 * choice made in the chooser goes to the server through changeBroker, and the id changes only once
 * that was accepted. The new id then gives a fresh profile with its own request.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { OrderBox } from '@/widgets/freight/OrderBox';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { Avatar } from '@/widgets/post/Avatar';
import { StarRatingView } from '@/widgets/product/StarRatingView';
import { blue } from '../look';
import { changeBroker } from './changeBroker';

export default function LogisticsBrokerPage({ params }: ScreenProps<'LogisticsBrokerPage'>) {
  const { open } = useNav();
  // The param is just the starting value. After an exchange the state moves on while the route's
  // params keep the first id.
  const [id, setId] = useState(params.id);

  // The chooser calls this with an id and a name, of which the name is not needed. Giving the
  // broker up arrives as an empty id and comes back from changeBroker as noBroker, which is a
  // value of its own and so is shown as a profile too. A refused change returns undefined and
  // leaves the old profile standing.
  async function take(chosenId: string) {
    const accepted = await changeBroker(chosenId);
    if (accepted) setId(accepted);
  }

  // The key ties a Profile to one id. Without it the same instance would stay mounted after an
  // exchange, and what it had loaded would still be that of the former broker.
  return (
    <Profile
      key={id}
      id={id}
      brokerManage={params.brokerManage}
      onChange={() => open('SelectBrokerPage', { refresh: take })}
    />
  );
}

/**
 * The flag brokerManage is sent with the request, and it also chooses the wording of the service
 * count and whether an exchange is offered.
 */
type Props = { id: string; brokerManage: boolean; onChange: () => void };

function Profile({ id, brokerManage, onChange }: Props) {
  // The id may be the one that stands for no broker. The page then relies on an answer with blank
  // fields, which reads as '无' under the achievements.
  const detail = useLoaded(() =>
    HttpClient.get('delivery/enterprise/logisticsBroker/logisticsBrokerDetail', {
      brokerManage,
      id,
    }),
  );
  // The exchange button sits beneath the portrait and shares its condition, so a profile without a
  // portrait offers no exchange. The double negation turns the address into a boolean, since a
  // bare string may not be a child of a View.
  return (
    <Screen scroll loaded={detail}>
      {(broker) => (
        <>
          <OrderBox title="个人信息" style={[styles.box, styles.person]}>
            <View style={styles.facts}>
              <Text variant="body" color="faint">
                <Text variant="header" bold>
                  {broker.contactUser}
                </Text>
                {'\u00a0'}
                {broker.brokerNumber}
              </Text>
              <StarRatingView
                startLevel={broker.starLevel}
                color={colors.coral}
                isShowNum={false}
              />
              <Text variant="body" color="soft">
                {brokerManage ? '为公司累计服务：' : '本月累计服务：'}
                {broker.monthServicesNumber}次
              </Text>
              <Text variant="body" color="soft" selectable>
                联系电话：{broker.contactPhone}
              </Text>
            </View>
            {!!broker.userAvatarUrl && (
              <View style={styles.face}>
                <Avatar uri={broker.userAvatarUrl} size={64} />
                {brokerManage && (
                  <PillButton
                    small
                    look="filled"
                    color={blue}
                    style={styles.change}
                    onPress={onChange}
                  >
                    更换
                  </PillButton>
                )}
              </View>
            )}
          </OrderBox>
          <OrderBox title="历史业绩" style={styles.box}>
            <Text variant="body" color="soft" style={styles.past}>
              {broker.historicalAchievements || '无'}
            </Text>
          </OrderBox>
        </>
      )}
    </Screen>
  );
}

/**
 * The facts take the width that the portrait leaves. Without a portrait they fill the row.
 */
const styles = StyleSheet.create({
  box: { paddingVertical: scaleSize(14) },
  person: { flexDirection: 'row', alignItems: 'center', gap: space.edge },
  facts: { flex: 1, gap: scaleSize(6) },
  face: { alignItems: 'center', gap: space.gap },
  change: { minWidth: scaleSize(52) },
  past: { lineHeight: scaleSize(21) },
});
