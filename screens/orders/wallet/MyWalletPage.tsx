/*
 * Shows the wallet's balance and its entries by month, filtered by direction, channel and month.
 * Every filter ends in `load`, which sets a new `query`; the effect on `query` then reads from the
 * server, and the reply is stored together with the month it was asked for. Replies are numbered
 * so that only the latest request may change the page. Quiet rereads share the same path but don't
 * turn a filled page into a failed one.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import type { Wallet, WalletQuery } from '@/api/shopping/payments';
import { now } from '@/core/clock';
import { useNewest } from '@/core/hooks/useNewest';
import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { newReading, useFresh } from '@/core/net/freshness';
import { HttpClient } from '@/core/net/HttpClient';
import { quietlyIf } from '@/core/net/quietly';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { MonthSection } from '@/widgets/kit/lists/MonthSection';
import { StatusTabs } from '@/widgets/kit/menus/StatusTabs';
import { RedBand, RedBar } from '@/widgets/kit/page/RedTop';
import { Screen } from '@/widgets/kit/page/Screen';
import { MonthPicker } from '@/widgets/kit/pickers/DatePicker';
import { ChannelSheet } from './ChannelSheet';
import { sectionsOf } from './ledger';

/**
 * The position is the value sent as `incomeOrExpand`: 0 for 全部, 1 for 获取, 2 for 使用.
 */
const directions = [{ title: '全部' }, { title: '获取' }, { title: '使用' }];

export default function MyWalletPage({ back }: ScreenProps<'MyWalletPage'>) {
  const { open } = useNav();
  // `now` is passed uncalled, so React calls it for the first render and the time stays the same
  // through later ones.
  const [openedAt] = useState(now);
  const [query, setQuery] = useState<WalletQuery>({
    assignTime: '',
    tradingChannel: '',
    incomeOrExpand: 0,
  });
  // What is marked in the sheet goes with the next load, also when the sheet was only closed.
  const [tradingChannel, setTradingChannel] = useState(query.tradingChannel);
  // The later spread wins: the current query, then the marked channels, then the change. With
  // channels [2] marked, choosing 获取 asks for channel 2 and direction 1 in the same month. The
  // object is new each time, so even `load({})` with nothing changed reads again.
  const load = (change: Partial<WalletQuery>) => setQuery({ ...query, tradingChannel, ...change });

  // Wallet and month are set together. Taking the month from `query` instead would put the old
  // entries under the new month until the reply came.
  const [{ wallet, month }, setShown] = useState({ wallet: {} as Wallet, month: '' });
  const [failed, setFailed] = useState(false);
  // Number of the latest request. It is a ref because a running read must see the number as it is
  // now, not as it was when the read began.
  const newest = useRef(0);
  const [reading] = useState(newReading);
  const read = useNewest(async (quiet: boolean) => {
    const request = ++newest.current;
    reading.begin();
    const { data } = await quietlyIf(quiet, () =>
      HttpClient.post('userPersonalCenter/getMyWalletDetail', query),
    );
    // If request 1 is answered after request 2 was sent, 1 no longer equals 2 and the reply is
    // dropped, so a slow answer can't overwrite the newer filter's.
    if (request !== newest.current) return;
    if (!data) reading.fail();
    // A quiet read that fails leaves the flag as it was and the entries in view; a read with data
    // clears it either way.
    if (data || !quiet) setFailed(!data);
    // `query` is still the one this request was sent with, because the function keeps the values
    // of its own render across the await.
    if (data) setShown({ wallet: data, month: query.assignTime });
  });
  // Runs on the first render and after each `load`, since both the filters and this effect depend
  // on the identity of `query`.
  useEffect(() => void read(false), [query, read]);
  useFresh(reading, () => read(true));

  const [choosingChannels, setChoosingChannels] = useState(false);
  const months = useRef<DialogHandle>(null);
  // Shown as the balance and also passed to WithdrawDeposit, which falls back on it while it has
  // no balance from the server. It is '0' until the first reply.
  const userAccount = wallet.userAccountStr ?? '0';
  return (
    <>
      <Screen
        statusBar="light"
        fills={{ missed: failed, reload: () => read(false) }}
        bar={<RedBar title="我的钱包" back={back} />}
        foot={
          <FootButton onPress={() => open('WithdrawDeposit', { userAccount })}>提现</FootButton>
        }
      >
        <Balance amount={userAccount} />
        <View style={styles.card}>
          <View style={styles.filters}>
            <StatusTabs
              tabs={directions}
              chosen={query.incomeOrExpand}
              choose={(index) => index !== query.incomeOrExpand && load({ incomeOrExpand: index })}
              style={styles.tabs}
            />
            <Pressable
              role="button"
              hitSlop={12}
              style={styles.row}
              onPress={() => setChoosingChannels(true)}
            >
              <Text variant="small" color="faint">
                全部渠道
              </Text>
              <Down />
            </Pressable>
          </View>
          <ScrollView showsVerticalScrollIndicator={false}>
            {sectionsOf(wallet, month, openedAt).map((section) => (
              <MonthSection
                key={section.title}
                {...section}
                onPressTitle={() => months.current?.show()}
              />
            ))}
          </ScrollView>
        </View>
      </Screen>
      {choosingChannels && (
        <ChannelSheet
          chosen={tradingChannel || []}
          onChange={setTradingChannel}
          onClose={() => setChoosingChannels(false)}
          onConfirm={() => load({})}
        />
      )}
      <MonthPicker
        ref={months}
        accent={colors.price}
        month={query.assignTime}
        onPick={(assignTime) => load({ assignTime })}
      />
    </>
  );
}

/**
 * Hiding the amount is kept in this component's state alone, so a newly opened page shows it
 * again.
 */
function Balance({ amount }: { amount: string }) {
  const [visible, setVisible] = useState(true);
  return (
    <RedBand style={styles.band}>
      <Pressable role="button" hitSlop={12} style={styles.row} onPress={() => setVisible(!visible)}>
        <Text variant="body" color="white">
          账户余额
        </Text>
        <IconFont
          name={visible ? 'yanjing' : 'yanjingsed'}
          size={scaleSize(15)}
          color={colors.textOnAccent}
        />
      </Pressable>
      <Text color="white" bold style={styles.balance}>
        {visible ? `￥${amount}` : '****'}
      </Text>
    </RedBand>
  );
}

const Down = () => <IconFont name="down" size={scaleSize(9)} color={colors.textFaint} />;

/**
 * The card's negative top margin draws it 24 up over the band, which leaves 48 free at its bottom
 * for this, so about half of that space stays visible.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  band: { gap: scaleSize(8), paddingTop: scaleSize(14), paddingBottom: scaleSize(48) },
  balance: { fontSize: setSpText(32), lineHeight: scaleSize(44) },
  card: {
    flex: 1,
    marginTop: scaleSize(-24),
    marginHorizontal: space.edge,
    marginBottom: space.gap,
    borderRadius: 8,
    backgroundColor: colors.surface,
    overflow: 'hidden',
  },
  filters: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: space.edge,
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
  tabs: { width: scaleSize(170) },
});
