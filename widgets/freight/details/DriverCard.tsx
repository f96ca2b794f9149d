import type { ProviderDto } from '@/api/delivery/delivery';
import type { DriverDto } from '@/api/delivery/freightOrders';
import { clip } from '@/core/format/clip';
import { Text } from '@/core/look/Text';
import { StarRatingView } from '@/widgets/product/StarRatingView';
import { OrderPrice } from '../OrderPrice';
import { PersonRow } from './PersonRow';

type Props = {
  data: {
    deliveryOrderDriverDto?: DriverDto;
    orderDisplayPriceDisplay?: string;
    errandOrderDriverDto?: ProviderDto;
  };
};

const named = (person: ProviderDto, length: number) => ({
  ...person,
  userNickName: clip(person.userNickName, length),
});

/** Whoever holds the order, without a box; nothing while nobody does. */
export function DriverCard({ data }: Props) {
  const { deliveryOrderDriverDto: driver, errandOrderDriverDto: rider } = data;
  if (rider) {
    return (
      <PersonRow person={named(rider, 20)}>
        <StarRatingView startLevel={rider.startLevel} />
      </PersonRow>
    );
  }
  if (!driver) return null;
  return (
    <PersonRow
      person={named(driver, 4)}
      beside={<StarRatingView startLevel={driver.startLevel} />}
      right={<OrderPrice amount={data.orderDisplayPriceDisplay} />}
    >
      <Text variant="body" bold>
        {driver.licensePlateNumber}
      </Text>
      <Text variant="note">{driver.vehicleTypeName}</Text>
    </PersonRow>
  );
}
