import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';

import { applyProgresses } from '@/api/enterprise/agents';
import { useEvent } from '@/core/events';
import { useSubmit } from '@/core/input/useSubmit';
import { IconFont } from '@/core/look/IconFont';
import { pictures } from '@/core/look/pictures';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { callPhone } from '@/platform/callPhone';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { kindOf, type Kind } from './kinds';

type Whole = ScreenProps<'AuditingPage'>;
type Props = Pick<Whole, 'params'>;

/** Where every application ends: under review, or refused with a way back into its form. */
export default function AuditingPage({ params, back }: Whole) {
  const kind = kindOf(params.title);
  const waits = params.status === '审核中';
  return (
    <Screen scroll background={kind.background} style={styles.page}>
      <Image
        source={pictures[waits ? 'img_check_wait' : 'img_check_fail']}
        style={styles.picture}
      />
      {kind.staged ? (
        <Staged params={params} {...kind.staged} />
      ) : waits ? (
        <Waiting params={params} kind={kind} />
      ) : (
        <Refused params={params} kind={kind} close={back} />
      )}
    </Screen>
  );
}

const Message = ({ children, color }: { children?: string; color?: string }) => (
  <Text variant="note" center color={color} style={styles.message}>
    {children}
  </Text>
);

function Waiting({ params: { title, houseId }, kind }: Props & { kind: Kind }) {
  return (
    <>
      {title === '房屋认证' ? (
        <View style={styles.sentence}>
          <Message>您的资料已成功提交给</Message>
          {!!houseId && <HouseStation houseId={houseId} color={kind.color} />}
        </View>
      ) : (
        <Message>{kind.waiting}</Message>
      )}
      <Message>1~3个工作日将通知您审核结果</Message>
    </>
  );
}

function HouseStation({ houseId, color }: { houseId: string; color: string }) {
  const { data } = useLoaded(() =>
    HttpClient.get('houseLandlord/getHouseServiceStationInfo/:id', { id: houseId }),
  );
  if (!data?.serviceStationName) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`致电${data.serviceStationName}`}
      style={styles.sentence}
      onPress={() => callPhone(data.serviceStationPhone)}
    >
      <Text variant="large" color={color}>
        {data.serviceStationName}
      </Text>
      <View style={[styles.phone, { backgroundColor: color }]}>
        <IconFont name="dianhua" size={scaleSize(10)} color={colors.textOnAccent} />
      </View>
      <Message>审核,</Message>
    </TouchableOpacity>
  );
}

function Refused({ params, kind, close }: Props & { kind: Kind; close: () => void }) {
  const nav = useNav();
  const [onClickAgainSubmit] = useSubmit(() => kind.resubmit?.(nav, params, close));
  // The house may be under review again, as its list will tell.
  useEvent('listingInDoubt', close);
  return (
    <>
      <Message>{kind.refused}</Message>
      <Message>请校对以下信息后重新提交</Message>
      <Message color={kind.remarkColor ?? kind.color}>{params.approvalRecommend}</Message>
      <View style={styles.action}>
        <GradientButton
          click={onClickAgainSubmit}
          gradientColor1={kind.color}
          gradientColor2={kind.color}
          radius={8}
          formbtnStyle={styles.again}
          fontStyle={styles.label}
        >
          {kind.again}
        </GradientButton>
      </View>
    </>
  );
}

const leadHome: number[] = [
  applyProgresses.firstPending,
  applyProgresses.firstRefused,
  applyProgresses.lastRefused,
];

function Staged({ params, button, home }: Props & NonNullable<Kind['staged']>) {
  const nav = useNav();
  const progress = Number(params.applyProgress);
  const onClick = () => {
    if (progress === applyProgresses.firstApproved)
      nav.open('PerfectInformationPage', { source: params.source });
    else if (leadHome.includes(progress)) home(nav);
  };
  return (
    <>
      <Message>{params.content}</Message>
      {progress !== applyProgresses.lastPending && (
        <View style={styles.action}>
          <GradientButton
            click={onClick}
            gradientColor1={button[0]}
            gradientColor2={button[1]}
            x={1}
            y={0}
            radius={scaleSize(20)}
            formbtnStyle={styles.onward}
            fontStyle={styles.label}
          >
            {params.btnText}
          </GradientButton>
        </View>
      )}
    </>
  );
}

const pictureWidth = (SCREEN_WIDTH * 180) / 375;

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: scaleSize(80), paddingHorizontal: scaleSize(32) },
  picture: { width: pictureWidth, height: (pictureWidth * 150) / 180, marginBottom: scaleSize(16) },
  message: { lineHeight: scaleSize(20) },
  sentence: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  phone: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(18),
    height: scaleSize(18),
    borderRadius: scaleSize(9),
  },
  action: { marginTop: scaleSize(24) },
  again: { width: scaleSize(80), height: scaleSize(30), borderRadius: 8 },
  onward: { width: scaleSize(120), height: scaleSize(40) },
  label: { fontSize: type.title },
});
