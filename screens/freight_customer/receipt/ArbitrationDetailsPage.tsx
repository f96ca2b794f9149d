/*
 * Shows the dispute over a freight order to either party. The order number and role from the
 * navigation parameters select the record, and the role also chooses the card at the top: the
 * driver sees the cargo owner, anyone else sees the driver. Below stand the addresses, the state
 * of the dispute, the ruling once there is one, and the statements with their pictures. During the
 * first step the driver also gets a button that opens the objection form for an answer.
 */
import { StyleSheet } from 'react-native';

import { deliveryRoles, type UserRole } from '@/api/delivery/delivery';
import type { Arbitration, Statement } from '@/api/delivery/deliveryTracking';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeave } from '@/core/navigation/useLeave';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { BoxPictures } from '@/widgets/freight/details/BoxPictures';
import { CargoOwnerCard } from '@/widgets/freight/details/CargoOwnerCard';
import { DriverCard } from '@/widgets/freight/details/DriverCard';
import { OrderAddressCard } from '@/widgets/freight/details/OrderAddressCard';
import { PersonRow } from '@/widgets/freight/details/PersonRow';
import { BoxTitle, OrderBox } from '@/widgets/freight/OrderBox';
import { WideButton } from '@/widgets/kit/buttons/WideButton';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';

/**
 * Values of arbitrationStep. They are compared strictly, so the step has to arrive as a number.
 */
const steps = { driverMayAnswer: 0, withService: 1, decided: 2 };

/**
 * A ruling counts only at the last step; a result that comes along at step 0 or 1 is held back.
 */
const resultOf = (data: Arbitration) =>
  data.arbitrationStep === steps.decided ? data.orderArbitrationResultDto : undefined;

/**
 * Says what the dispute is waiting for. The driver gets no text in the first step, where the
 * answer button is shown to him instead. Once decided, it gives what the owner pays, for example
 * 货主支付50元货运费; a ruling without an amount, or with a numeric zero, gives an empty text.
 */
function stepText(data: Arbitration, userRole: UserRole) {
  if (data.arbitrationStep === steps.driverMayAnswer) {
    return userRole === deliveryRoles.provider ? '' : '等待司机反馈中…';
  }
  if (data.arbitrationStep === steps.withService) return '等待客服协调问题…';
  const result = resultOf(data);
  return result?.userRealPayAmount ? `货主支付${result.userRealPayAmountDisplay}元货运费` : '';
}

export default function ArbitrationDetailsPage({ params }: ScreenProps<'ArbitrationDetailsPage'>) {
  const { open } = useNav();
  const { orderNum, userRole } = params;
  const loaded = useLoaded(() =>
    HttpClient.get('order/detail/deliveryOrderArbitrationDetail', { orderNum, userRole }),
  );
  const { reload } = loaded;
  // Undefined until the record is loaded and the dispute decided, which keeps the ruling's card
  // away until then.
  const result = loaded.data && resultOf(loaded.data);
  useLeave(params.refresh);

  // False unless the driver is looking at a dispute in its first step, so the foot has no button
  // otherwise. The title passed on is more than a heading: the objection form takes the sender's
  // role from it, and any title but 货主异议 means the driver.
  const answer = userRole === deliveryRoles.provider &&
    loaded.data?.arbitrationStep === steps.driverMayAnswer && (
      <WideButton
        shape="square"
        color={accents.freight.main}
        onPress={() => open('ShipperObjectionPage', { orderNum, title: '司机异议' })}
      >
        提出异议
      </WideButton>
    );

  return (
    <Screen scroll loaded={loaded} onRefresh={reload} style={styles.content} foot={answer}>
      {(data) => (
        <>
          {userRole === deliveryRoles.provider ? (
            <CargoOwnerCard data={data} />
          ) : (
            <OrderBox>
              <DriverCard data={data} />
            </OrderBox>
          )}
          <OrderAddressCard data={data} userRole={userRole} />
          <BoxTitle
            right={
              <Text variant="small" color={colors.coral}>
                {stepText(data, userRole)}
              </Text>
            }
          >
            仲裁信息
          </BoxTitle>
          {result && <StatementCard by={result} note={result.arbitrationResult} />}
          {data.deliveryOrderArbitrationDtoList?.map((objection, index) => (
            <StatementCard
              key={index}
              by={objection}
              note={objection.arbitrationReason ?? ''}
              pictures={objection.arbitrationPictureList}
            />
          ))}
        </>
      )}
    </Screen>
  );
}

type CardProps = { by: Statement; note?: string; pictures?: string[] };

/**
 * An empty note drops the whole remark, label included. The double negation matters, since a bare
 * empty string would otherwise be rendered outside a Text.
 */
const StatementCard = ({ by, note, pictures }: CardProps) => (
  <OrderBox>
    <PersonRow person={by}>{by.submitTime}</PersonRow>
    {!!note && (
      <Text variant="body" style={styles.note}>
        <Text color="faint">备注：</Text>
        {note}
      </Text>
    )}
    <BoxPictures pictures={pictures} />
  </OrderBox>
);

const styles = StyleSheet.create({
  content: { paddingBottom: space.edge },
  note: { marginBottom: space.edge, lineHeight: scaleSize(20) },
});
