/*
 * Shows a house to a possible leaser, who can collect it, ask for a viewing, pay a deposit, chat
 * or report it. Each request runs through useSubmit, and its result lands in the house record, in
 * local state or in a move to another page. Paying a deposit takes two steps: the precautions are
 * fetched and shown, and confirming them creates the order. The photos scroll under a bar that
 * fades in with the offset.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import { useNewest } from '@/core/hooks/useNewest';
import { useScrolled } from '@/core/hooks/useScrolled';
import { useSubmit } from '@/core/input/useSubmit';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { FootBar } from '@/widgets/kit/buttons/FootButton';
import { WideButton } from '@/widgets/kit/buttons/WideButton';
import { CommonDialog } from '@/widgets/kit/dialogs/CommonDialog';
import { ActionMenu, type Action } from '@/widgets/kit/overlays/ActionMenu';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { tellPlaced } from '@/widgets/order/tellPlaced';
import { FadingBar } from './DetailsBars';
import { Facilities, Photos, Summary } from './HouseBlocks';
import type { SideProps } from './side';
import { StationBlock } from './StationBlock';

const green = accents.renting.main;

export function LeaserSide({ house, reload, change, back }: SideProps) {
  const { open, push, isInFront } = useNav();
  const { houseId, serviceId } = house;
  const { scrolled, onScroll } = useScrolled();
  const [menu, setMenu] = useState(false);
  const [notice, setNotice] = useState('');

  // Records the visit once for each houseId; a reload that brings a new house object with the same
  // id doesn't send it again. Nothing waits for the reply.
  useEffect(() => {
    void HttpClient.post('houseLeaser/saveLeaserHistoryBrowsingHouse', { houseId });
  }, [houseId]);

  // Spreads the whole house, so it has to start from the newest one: a copy kept from before the
  // request would undo a reload that finished in between.
  const setCollected = useNewest((isCollect: number) => change({ ...house, isCollect }));
  const [collect] = useSubmit(async () => {
    // Read once before the request, so the request sent and the value set afterwards agree.
    // Despite its name, getLeaserCollectHouse is the one that adds the house.
    const was = house.isCollect === 1;
    const reply = await HttpClient.post(
      was ? 'houseLeaser/deleteLeaserCollectHouse' : 'houseLeaser/getLeaserCollectHouse',
      { houseId, serviceId },
    );
    // On failure the mark and the menu stay as they were.
    if (reply.state !== 200) return;
    ToastComponent.show(reply.message);
    setCollected(was ? 0 : 1);
    setMenu(false);
  });

  const [readNotice] = useSubmit(async () => {
    const { data = [] } = await HttpClient.get('houseCommon/getHousePrecautions', {});
    // The text also serves as the dialog's open flag. Two lines "a" and "b" become "a\nb\n"; an
    // empty list gives an empty text, and no dialog appears.
    setNotice(data.map((line) => `${line}\n`).join(''));
  });

  const [book] = useSubmit(async () => {
    // Closes the dialog before the order is sent, so it can't be confirmed a second time
    // meanwhile.
    setNotice('');
    const { data } = await HttpClient.post('order/create/house', {
      houseId,
      rentFee: house.rentFee,
    });
    if (!data) return;
    const { orderNum } = data;
    // The leaser may have left the page while the order was being created; the checkout must not
    // open over another page then. In that case, or without an order number, the order is
    // announced and the house reloaded instead.
    if (orderNum && isInFront()) return open('CheckstandPage', { orderNum });
    tellPlaced();
    void reload();
  });

  const [consult, contacting] = useSubmit(async () => {
    const { data: item } = await HttpClient.get('chatMessage/contactHouseOwnerInit', {
      shoppingCartIdList: '500',
      houseId,
    });
    if (item) push('ChatPage', { item });
  });

  // Used both in the foot and in the menu. When not collected it sets no color, so IconButton
  // falls back to its soft default.
  const collecting: Action = {
    icon: 'shoucang',
    ...(house.isCollect === 1 ? { label: '已收藏', color: green } : { label: '收藏' }),
    press: collect,
  };
  // An existing viewing changes only label and colour; pressing still opens the appointment page.
  const viewing: Action = {
    icon: 'yuyue',
    ...(house.isReserve === 1 ? { label: '已预约', color: green } : { label: '预约' }),
    press: () => open('AppointmentHouse', { houseId }),
  };
  const reporting: Action = {
    icon: 'jubao',
    label: '举报',
    // Closes the menu first, so it isn't still open on return.
    press: () => {
      setMenu(false);
      open('HousingReport', { houseId });
    },
  };

  // Scrolls by itself instead of asking Screen to, because the fading bar needs the scroll offset
  // and has to lie outside the moving content. A throttle of 16 ms gives about one event per frame
  // at 60 frames a second.
  return (
    <Screen
      foot={
        <FootBar>
          <View style={styles.foot}>
            <IconButton {...collecting} />
            <IconButton {...viewing} />
            <IconButton icon="qianyue" label="定金" press={readNotice} />
            <WideButton style={styles.consult} color={green} busy={contacting} onPress={consult}>
              在线咨询
            </WideButton>
          </View>
        </FootBar>
      }
    >
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.blocks}
        scrollEventThrottle={16}
        onScroll={onScroll}
      >
        <View>
          <Photos house={house} />
          <Summary house={house} />
        </View>
        <StationBlock house={house} />
        <Facilities house={house} />
      </ScrollView>
      <FadingBar scrolled={scrolled} back={back} more={() => setMenu(true)} />
      {menu && <ActionMenu actions={[collecting, reporting]} onClose={() => setMenu(false)} />}
      {!!notice && (
        <CommonDialog
          title="预定房源"
          bgImg="bg_zhuyi"
          width={(SCREEN_WIDTH * 260) / 375}
          content={notice}
          contentFontStyle={styles.notice}
          leftBtnText="取消"
          rightBtnText="确定"
          cancelBtn={() => setNotice('')}
          clickExit={() => setNotice('')}
          confirmBtn={book}
        />
      )}
    </Screen>
  );
}

/**
 * Takes the same Action shape as the menu, so one object can be spread into either.
 */
function IconButton({ icon, label, color = colors.textSoft, press }: Action) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      style={styles.icon}
      onPress={press}
    >
      <IconFont name={icon} size={scaleSize(18)} color={color} />
      <Text variant="tiny" color={color}>
        {label}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * The three icons have flex 1 and the chat button flex 2, so it gets about two fifths of the row.
 */
const styles = StyleSheet.create({
  blocks: { gap: space.gap },
  foot: { flexDirection: 'row' },
  icon: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2 },
  consult: { flex: 2, marginLeft: space.gap },
  notice: { textAlign: 'left' },
});
