/*
 * Shows what is lost with the account and which conditions it must meet, then asks for consent to
 * the agreement. The sections are fixed data, drawn by Bullets under their headings. The tick
 * lives in this page's state and decides whether the button leads on to TestAccountPage with
 * userPhone or just shows a reminder. Nothing is sent to the server from here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { accountMask } from '@/core/format/accountMask';
import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, type, space } from '@/core/look/theme';
import { openAgreement } from '@/core/navigation/openAgreement';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { Consent } from '@/widgets/kit/forms/Consent';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { FormButton } from '../FormButton';
import { Bullets, type Pieces } from './Bullets';
import { Verdict } from './Verdict';

/**
 * Headings also serve as React keys, so two sections must not share one. Within a line the pieces
 * at odd places are bold: ['账号内', '无资产', '、', '无欠款'] stresses the second and the fourth. Adding or
 * removing a piece therefore shifts the emphasis of those after it.
 */
const sections: readonly { heading: string; lines: readonly Pieces[] }[] = [
  {
    heading: '注销后，您的Tavimo账号留存的信息将被清除，包括以下主要信息：',
    lines: [
      [
        'Tavimo账号的',
        '个人资料',
        '和',
        '历史信息',
        '（包括但不限于用户名、昵称、头像、预定/购买记录、订单评价、云秀动态、地址信息等）',
      ],
      ['服务站/云店所有', '商品'],
      ['我是司机中所有', '车辆信息'],
      ['我是房东中所有', '房源信息'],
      ['更多详细清除信息，见《用户注销协议》'],
    ],
  },
  {
    heading: '注销本Tavimo账户需要满足以下主要条件：',
    lines: [
      ['账号内', '无资产', '、', '无欠款'],
      ['账号内', '无未完成的订单', '、且已完成提供服务'],
      ['账号内', '无任何纠纷', '、包括投诉举报或者被投诉举报'],
      ['账号可', '正常使用', '且', '无任何被限制记录'],
      [
        '账号内',
        '无角色申请',
        '，包括我是站长、区县代理、物流经纪人、我是司机、我是房东、我是骑手等',
      ],
      ['更多详细满足条件，见《用户注销协议》'],
    ],
  },
  {
    heading: '本Tavimo账号注销后，您将失去以下权益:',
    lines: [
      ['本Tavimo账号中', '积分无法继续使用'],
      ['无法收到Tavimo', '信息推送'],
      ['不能继续享受服务站', '提供的服务'],
    ],
  },
];

/** The first of three steps that end an account: what is lost, and the agreement to it. */
export default function UnsubscribePage({
  params: { userPhone = '' },
}: ScreenProps<'UnsubscribePage'>) {
  const nav = useNav();
  // Starts unticked whenever the page is mounted, and isn't handed on to the next step.
  const [isEnable, setIsEnable] = useState(false);
  // The link in the consent line opens the agreement but leaves the tick as it was, since it
  // doesn't touch isEnable.
  const [jumpToUserAgreementPage] = useSubmit(() => openAgreement(nav, 9));
  // The button stays pressable without the tick, so that a press can tell the person what is
  // missing.
  const jumpToNext = () => {
    if (isEnable) nav.open('TestAccountPage', { title: '检测账号', userPhone });
    else ToastComponent.show('请阅读并同意用户注销协议');
  };
  return (
    <Screen scroll background={colors.surface} style={styles.page}>
      <Verdict icon="tousu_copy">将{accountMask(userPhone)}账号注销</Verdict>
      {sections.map(({ heading, lines }) => (
        <View key={heading}>
          <Text style={styles.heading}>{heading}</Text>
          <Bullets lines={lines} />
        </View>
      ))}
      <Consent
        on={isEnable}
        onChange={setIsEnable}
        label="已阅读并同意用户注销协议"
        tint={accents.customer.main}
        size={scaleSize(15)}
        style={styles.consent}
      >
        <Text style={styles.consentText}>我已阅读并同意</Text>
        <Text accessibilityRole="link" style={styles.agreement} onPress={jumpToUserAgreementPage}>
          《用户注销协议》
        </Text>
      </Consent>
      <FormButton click={jumpToNext}>下一步</FormButton>
    </Screen>
  );
}

/**
 * Both consent texts share one size, so the sentence reads as one line, with the link set apart by
 * its colour.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: space.edge },
  heading: {
    marginTop: scaleSize(4),
    marginBottom: scaleSize(8),
    fontSize: type.body,
    lineHeight: type.body * 1.5,
    color: colors.text,
  },
  consent: {
    alignSelf: 'flex-start',
    marginTop: scaleSize(14),
    paddingVertical: scaleSize(8),
  },
  consentText: { fontSize: type.body, color: colors.textSoft },
  agreement: { fontSize: type.body, color: accents.customer.main },
});
