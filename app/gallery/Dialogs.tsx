/*
 * Opens the app's toasts, dialogs, sheets and drawers from a wrapped list of text buttons. Two
 * ways of opening live side by side. Components with a handle stay mounted and are opened through
 * a ref, while those in the overlays table are mounted only while their name is held in state.
 * Each table entry receives a close function that clears that state, which unmounts it.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space, type } from '@/core/look/theme';
import { showSystemToast } from '@/core/systemToast';
import { AlertDialog } from '@/widgets/kit/dialogs/AlertDialog';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { CommonDialog, SensitiveContentWarning } from '@/widgets/kit/dialogs/CommonDialog';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { DownloadDialog, type DownloadDialogHandle } from '@/widgets/kit/dialogs/DownloadDialog';
import { InputDialog, type InputDialogHandle } from '@/widgets/kit/dialogs/InputDialog';
import { SimpleChooseDialog } from '@/widgets/kit/dialogs/SimpleChooseDialog';
import { SimpleItemsDialog } from '@/widgets/kit/dialogs/SimpleItemsDialog';
import { TextField } from '@/widgets/kit/forms/TextField';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';
import { PopBottom, type PopBottomHandle } from '@/widgets/kit/overlays/PopBottom';
import { PopRightView, type DrawerHandle } from '@/widgets/kit/overlays/PopRightView';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';

/**
 * Each key is both the button's label and the value kept in state. With satisfies, close gets its
 * type while the literal keys survive, so keyof typeof overlays stays a union of names and not
 * plain string. Dialogs calls the chosen entry as an ordinary function during render, so an entry
 * must not use hooks itself; one that needs state has to return a component, as the last entry
 * does.
 */
const overlays = {
  两个按钮: (close) => (
    <CommonDialog
      title="提示"
      content="确定删除此订单吗?"
      leftBtnText="取消"
      rightBtnText="确定"
      btnColor={accents.customer.main}
      cancelBtn={close}
      confirmBtn={close}
      clickExit={close}
    />
  ),
  一个按钮: (close) => (
    <CommonDialog
      title="提示"
      content="账号处于异常，请联系客服确保账号正常使用"
      btnNum={1}
      btnText="联系客服"
      isLogin
      cancelBtn={close}
      clickExit={close}
    />
  ),
  // The paragraph is repeated eight times to give the dialog far more text than the other entries
  // do.
  图片背景: (close) => (
    <CommonDialog
      title="预约须知"
      content={'看房前请确认时间，迟到超过三十分钟的预约会自动取消。\n\n'.repeat(8)}
      bgImg="bg_zhuyi"
      width={300}
      btnNum={1}
      cancelBtn={close}
      clickExit={close}
    />
  ),
  上下两个操作: (close) => (
    <CommonDialog
      title="管理房源"
      modalEffect={2}
      rightBtnText="编辑房源"
      leftBtnText="删除房源"
      cancelBtn={close}
      confirmBtn={close}
      clickExit={close}
    />
  ),
  价格范围: (close) => (
    <CommonDialog
      isInput
      title="发布订单"
      placeholder1="10.00"
      placeholder2="20.00"
      leftBtnText="不议价发布"
      rightBtnText="议价发布"
      btnColor={accents.freight.main}
      cancelBtn={close}
      confirmBtn={(low, high) => {
        // Confirming passes on both ends of the range. The entry closes itself here because it
        // supplies its own confirm handler, where the simpler entries pass close directly.
        ToastComponent.show(`${low} 至 ${high}`);
        close();
      }}
      clickExit={close}
    />
  ),
  输入姓名: (close) => (
    <CommonDialog
      isInput="name"
      title="确认加入企业"
      placeholder="请输入您的真实姓名"
      leftBtnText="取消"
      rightBtnText="确定"
      cancelBtn={close}
      confirmBtn={(name) => {
        // This input variant hands over a single value, unlike the price range above, which gives
        // two.
        ToastComponent.show(name);
        close();
      }}
      clickExit={close}
    />
  ),
  敏感内容: (close) => <SensitiveContentWarning onClose={close} />,
  // The action answers true after 1.5 seconds, and the next entry answers false, so the two cover
  // both results of an asynchronous confirm. The helper called here is a const declared further
  // down, which works because it is first read on a press, when the module has finished loading.
  确认后关闭: (close) => (
    <ConfirmDialog
      title="取消订单"
      content="取消后无法恢复，确定取消吗?"
      action={() => after(1500, true)}
      onClose={close}
    />
  ),
  被拒绝则不关闭: (close) => (
    <ConfirmDialog
      title="取消订单"
      content="商家已发货，这一次会被拒绝"
      action={async () => {
        // Only the delay matters here, as the awaited value is dropped. The refusal is the false
        // returned below, after the toast has given the reason.
        await after(800, false);
        ToastComponent.show('订单已发货，不能取消');
        return false;
      }}
      onClose={close}
    />
  ),
  // Passes no action, so onClose is the only callback this dialog gets.
  只认按钮: (close) => (
    <ConfirmDialog
      staysOnBack
      content="确定下架此房源吗?"
      content2="下架后租客将无法预约"
      onClose={close}
    />
  ),
  底部弹层: (close) => <CommentSheet onClose={close} />,
} satisfies Record<string, (close: () => void) => React.ReactElement>;

/**
 * Resolves with the given answer once the time is up and never rejects, so callers need no catch.
 * It serves both as a fake server reply and as a plain pause.
 */
const after = (milliseconds: number, answer: boolean) =>
  new Promise<boolean>((resolve) => setTimeout(() => resolve(answer), milliseconds));

export default function Dialogs() {
  // Holds one name at most, so two entries of the table can't be open together; undefined means
  // none is.
  const [open, setOpen] = useState<keyof typeof overlays>();
  // The confirm box swaps the usual roles: its positive button carries the cancel text and its
  // negative one the delete text. Its onPress takes the flag as cancelled, so true leads to the
  // cancelled toast.
  const alert = useRef<DialogHandle>(null);
  const input = useRef<InputDialogHandle>(null);
  const choice = useRef<DialogHandle>(null);
  const actions = useRef<DialogHandle>(null);
  const download = useRef<DownloadDialogHandle>(null);
  const drawer = useRef<DrawerHandle>(null);
  const popup = useRef<PopBottomHandle>(null);
  const [arrived, setArrived] = useState(false);
  // Plays a download of 40MB in three steps of half a second: 0.2 reads 8MB/40MB, 0.5 reads
  // 20MB/40MB and 1 reads 40MB/40MB. The optional calls do nothing if the ref is empty, for
  // instance when the page is left halfway.
  const playDownload = async () => {
    // Clears the result of an earlier run, which would otherwise leave the dialog active from the
    // start.
    setArrived(false);
    // Awaited so that the first progress is set only after show has finished.
    await download.current?.show();
    for (const part of [0.2, 0.5, 1]) {
      download.current?.setProcess(part, `${part * 40}MB/40MB`);
      await after(500, true);
    }
    // Comes after the last pause, so the full bar stands for half a second before the dialog turns
    // active.
    setArrived(true);
  };
  // Object.keys is typed as string[], hence the cast when a name is stored. The chosen entry is
  // rendered beside the scrolling list and not inside it, so it doesn't scroll with the buttons.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.list}>
        <Entry onPress={() => ToastComponent.show('保存成功')}>提示</Entry>
        <Entry onPress={() => ToastComponent.show('*为必填项', 'icon_tousu')}>带图标的提示</Entry>
        <Entry onPress={() => showSystemToast('网络连接失败，请稍后再试')}>系统提示</Entry>
        <Entry onPress={() => alert.current?.show()}>确认框</Entry>
        <Entry onPress={() => input.current?.show('这家店')}>输入框</Entry>
        <Entry onPress={() => choice.current?.show()}>单选框</Entry>
        <Entry onPress={() => actions.current?.show()}>操作列表</Entry>
        <Entry onPress={playDownload}>下载进度</Entry>
        <Entry onPress={() => drawer.current?.show()}>右侧抽屉</Entry>
        <Entry onPress={() => popup.current?._showTipView()}>底部面板</Entry>
        {Object.keys(overlays).map((name) => (
          <Entry key={name} onPress={() => setOpen(name as typeof open)}>
            {name}
          </Entry>
        ))}
      </ScrollView>
      {open && overlays[open](() => setOpen(undefined))}
      <AlertDialog
        ref={alert}
        messageText="确定删除此车辆吗?"
        positiveText="取消"
        positiveColor={colors.textFaint}
        negativeText="确定"
        negativeColor={accents.freight.main}
        showAnimationType="timing"
        onPress={(cancelled) => ToastComponent.show(cancelled ? '已取消' : '已删除')}
      />
      <InputDialog ref={input} title="我要举报" onSubmit={(text) => ToastComponent.show(text)} />
      <SimpleChooseDialog
        ref={choice}
        items={['质量问题', '发错货', '不想要了']}
        onPress={(index) => ToastComponent.show(`选了 ${index}`)}
      />
      <SimpleItemsDialog
        ref={actions}
        items={[{ key: '拍照' }, { key: '从相册选择' }]}
        onPress={(index) => ToastComponent.show(`选了 ${index}`)}
      />
      <DownloadDialog
        ref={download}
        active={arrived}
        onAction={() => ToastComponent.show('已打开')}
      />
      <PopRightView
        ref={drawer}
        userInfo={{ userNickName: '爱吃橘子的小李师傅今天休息' }}
        listData={[
          { name: '我的订单', icon: 'icon_dingdan1' },
          { name: '收费标准', icon: 'icon_shoufei', value: '￥5.00' },
        ]}
        onClickListNav={() => drawer.current?.hide()}
        foot={{ label: '切换至企业版', press: () => drawer.current?.hide() }}
      />
      <PopBottom ref={popup} style="radius">
        <Entry onPress={() => popup.current?._hiddenTipView()}>价格不合适</Entry>
      </PopBottom>
    </View>
  );
}

/**
 * A component of its own because it holds state. It is mounted afresh at each opening, so the
 * field starts empty every time, and the send button merely closes the sheet, dropping the text.
 */
function CommentSheet({ onClose }: { onClose: () => void }) {
  const [text, setText] = useState('');
  return (
    <BottomSheet title="评论" onClose={onClose}>
      <View style={styles.comment}>
        <TextField
          autoFocus
          multiline
          placeholder="说点什么"
          style={styles.commentInput}
          text={text}
          onChangeText={setText}
        />
        <Entry onPress={onClose}>发送</Entry>
      </View>
    </BottomSheet>
  );
}

/**
 * Takes a plain string as its child, so nested elements are a type error. The press handler sits
 * on the text itself, with no touchable around it.
 */
function Entry({ children, onPress }: { children: string; onPress: () => void }) {
  return (
    <Text style={styles.entry} onPress={onPress}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.page },
  list: { flexDirection: 'row', flexWrap: 'wrap', gap: space.gap, padding: space.edge },
  entry: {
    paddingHorizontal: scaleSize(14),
    paddingVertical: scaleSize(10),
    borderRadius: 6,
    backgroundColor: colors.surface,
    fontSize: type.label,
    color: colors.text,
  },
  comment: { padding: space.edge, gap: space.gap },
  commentInput: {
    height: scaleSize(80),
    padding: 10,
    borderRadius: 6,
    backgroundColor: colors.page,
    fontSize: type.label,
  },
});
