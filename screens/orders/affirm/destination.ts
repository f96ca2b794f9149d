import type { CheckoutInit } from '@/api/shopping/checkout';
import { fullAddress } from '@/core/format/fullAddress';
import type { DeliveryAddress } from '@/core/storage/addressRecords';

/** The server's prices, and what they were asked with. */
export type Quote = CheckoutInit & {
  asked: { usePoints: number; chosenAddress?: DeliveryAddress };
};

function addressIn(quote: Quote | undefined): DeliveryAddress | undefined {
  if (!quote?.userAddressDto) return undefined;
  const { id, userAddressId, contactUser, contactPhone } = quote.userAddressDto;
  return {
    address: fullAddress(quote.userAddressDto),
    contactUser,
    contactPhone,
    userAddressId: userAddressId || id,
    serviceStationId: userAddressId ? id : '',
  };
}

/**
 * Where the order goes. The buyer's choice holds until the server has priced it; from then on, and
 * without a choice, the server's word does.
 */
export const destinationOf = (chosen: DeliveryAddress | undefined, quote: Quote | undefined) =>
  chosen && chosen !== quote?.asked.chosenAddress
    ? { address: chosen, priced: false }
    : { address: addressIn(quote), priced: true };
