/*
 * Puts setting rows, record rows, star ratings, countdowns and money texts on one scrolling page
 * with fixed sample values. Times are computed from the app's clock, so the countdowns and the
 * relative time fit the moment when the page opens. Presses answer with a toast, a phone call or
 * the contact picker, and the star score goes through state into the text below it.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { now } from '@/core/clock';
import { accountMask } from '@/core/format/accountMask';
import { clip } from '@/core/format/clip';
import { format, relativeTime } from '@/core/format/dates';
import { setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space, type } from '@/core/look/theme';
import { callPhone } from '@/platform/callPhone';
import { ContactsPicker } from '@/platform/contacts';
import { StarRatingBar } from '@/widgets/kit/forms/StarRatingBar';
import { RecordRow } from '@/widgets/kit/lists/RecordRow';
import { SettingsRow } from '@/widgets/kit/lists/SettingsRow';
import { toastLong, toastShort, ToastComponent } from '@/widgets/kit/overlays/Toast';
import { CountdownView } from '@/widgets/kit/text/CountdownView';
import { MoneyText } from '@/widgets/kit/text/MoneyText';

const minute = 60 * 1000;
/**
 * Takes fractions and negative numbers as well: 0.1 is 6 seconds ahead, and -130 lies 2 hours and
 * 10 minutes back. The text ends at whole seconds, so milliseconds are lost.
 */
const inMinutes = (minutes: number) => format(now() + minutes * minute, 'yyyy-MM-dd hh:mm:ss');

/**
 * Tells three outcomes apart: a contact, no contact, and a rejected promise. The failure handler
 * is the second argument of then, so it answers for openContacts and not for an error in the first
 * handler.
 */
const openContacts = () =>
  ContactsPicker.openContacts().then(
    (contact) => ToastComponent.show(contact ? `${contact.name} ${contact.phone}` : '未选择'),
    () => ToastComponent.show('获取联系人失败'),
  );

export default function Rows() {
  // Starts at the same 3 as the rating bar's currentScore, so that the text agrees with the stars
  // before the first press.
  const [score, setScore] = useState(3);
  // The initialiser runs once, so the end times survive a new render. Computed in the body, they
  // would move with each new score, and since they are also the keys, the countdowns would be
  // mounted afresh. The four ends lie 6 seconds, 5 minutes, 90 minutes and 2 days with 10 minutes
  // ahead (2 * 24 * 60 + 10 = 2890 minutes).
  const [ends] = useState(() => [0.1, 5, 90, 2 * 24 * 60 + 10].map(inMinutes));
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <View>
        <SettingsRow textTitle="店铺名称" rightText="拱墅区和睦新村便民服务站" isRightIcon />
        <SettingsRow
          textTitle="营业时间"
          rightText="周一至周五 08:00-22:00，周六、周日 09:00-21:00，法定节假日以店内公告为准"
          height={54}
          isRightIcon
        />
        <SettingsRow
          textTitle="联系电话"
          rightText={accountMask('13812345678')}
          isRightIcon
          click={() => callPhone('13812345678')}
        />
        <SettingsRow textTitle="通讯录" isRightIcon click={openContacts} />
        <SettingsRow
          textTitle="连续两条提示"
          isRightIcon
          click={() => {
            // Both toasts are asked for in one press, with nothing awaited between them, so the
            // second comes while the first is still fresh.
            toastShort('居中的提示');
            toastLong(4);
          }}
        />
      </View>
      <View style={styles.card}>
        <RecordRow leftText="订单收入" time="2024-06-30 12:00:00" rightText="+12.00" />
        <RecordRow leftText="提现" time="2024-06-29 09:30:12" rightText="-500.00" />
        <RecordRow
          leftText="短信充值"
          time="2024-06-28 18:00:00"
          rightText="100条"
          color="#262626"
        />
      </View>
      <View style={styles.card}>
        <StarRatingBar currentScore={3} selectIndex={setScore} />
        <Text style={styles.line}>{score}分</Text>
        <StarRatingBar
          size={16}
          widths={120}
          iconColorSed={accents.customer.main}
          iconColor="#F5F5F5"
          selectIndex={() => {}}
        />
      </View>
      <View style={styles.card}>
        {ends.map((end) => (
          <View key={end} style={styles.pair}>
            <CountdownView date={end} onEnd={() => ToastComponent.show('时间到')} />
            <CountdownView
              date={end}
              source={1}
              btnBox={styles.box}
              defaultTime={styles.digits}
              defaultColon={{ color: accents.customer.main }}
            />
          </View>
        ))}
      </View>
      <View style={styles.card}>
        <MoneyText amount="1288.50" />
        <MoneyText amount="36.80" size={setSpText(22)} signSize={type.tiny} />
        <MoneyText amount="12" withoutPoint="small" />
        <MoneyText amount="99" size={setSpText(24)} style={{ fontWeight: 'bold' }} />
        <Text style={styles.line}>{clip('👨‍👩‍👧爱生活的小李一家人', 6)}</Text>
        <Text style={styles.line}>{relativeTime(inMinutes(-130))}</Text>
      </View>
    </ScrollView>
  );
}

/**
 * paddingBottom takes precedence over paddingVertical at the lower edge. The card centres its
 * children, so pair has to stretch itself; otherwise space-between would have no spare width to
 * divide.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.page },
  content: { gap: space.gap, paddingVertical: space.gap, paddingBottom: 60 },
  card: {
    alignItems: 'center',
    gap: 8,
    marginHorizontal: space.edge,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.surface,
  },
  line: { fontSize: type.body, color: colors.text },
  pair: { flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'stretch' },
  box: { backgroundColor: accents.customer.main },
  digits: { color: '#fff' },
});
