/*
 * Lets a customer report a house through the shared ReportForm. The house is fetched for two uses:
 * its receiverId says whom the report concerns, and its card heads the form. The form also gets
 * the whole load as its subject, next to the fixed roles and ids of the body.
 */
import { StyleSheet, View } from 'react-native';

import { roles } from '@/api/common/roles';
import { useUserInfo } from '@/core/hooks/useUserInfo';
import { singleBlanks } from '@/core/input/inputRules';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { ReportForm } from '@/widgets/report/ReportForm';
import { HouseCard } from '../house/HouseCard';

/** A user reports a house, and with it its landlord. */
const aboutAHouse = { receiverRole: roles.landlord, reportModule: 3, senderRole: roles.customer };

export default function HousingReport({ params: { houseId }, back }: ScreenProps<'HousingReport'>) {
  const { userId = '' } = useUserInfo();
  // Until data arrives there is no heading and the receiver id is blank.
  const house = useLoaded(() => HttpClient.get('houseLandlord/getHouseBaseInfoById', { houseId }));
  return (
    <ReportForm
      typesFrom="code/cloudStoreNewsReport"
      subject={house}
      body={{
        ...aboutAHouse,
        receiverId: house.data?.receiverId ?? '',
        senderId: userId,
        sourceId: houseId,
      }}
      heading={
        house.data && (
          <View style={styles.house}>
            <HouseCard itemObj={house.data} />
          </View>
        )
      }
      reasonRule={singleBlanks}
      withPhotos
      back={back}
    />
  );
}

/**
 * The negative margins pull the card outwards at the top and both sides; the thick bottom border
 * in page colour reads as a gap.
 */
const styles = StyleSheet.create({
  house: {
    marginTop: -space.edge,
    marginHorizontal: -space.edge,
    borderBottomWidth: space.gap,
    borderColor: colors.page,
  },
});
