import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { scaleSize, setSpText } from '../../core/ScreenScale';
import { Text, TextInput } from '../../core/Text';
import { accents, colors, space } from '../../core/theme';
import { BottomSheet } from '../../widgets/kit/BottomSheet';
import { CommonDialog, SensitiveContentWarning } from '../../widgets/kit/CommonDialog';
import { ConfirmDialog } from '../../widgets/kit/ConfirmDialog';
import { ToastComponent } from '../../widgets/kit/Toast';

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
        ToastComponent.show(`${low} 至 ${high}`);
        close();
      }}
      clickExit={close}
    />
  ),
  输入姓名: (close) => (
    <CommonDialog
      isInput
      source="f_company"
      title="确认加入企业"
      placeholder="请输入您的真实姓名"
      leftBtnText="取消"
      rightBtnText="确定"
      cancelBtn={close}
      confirmBtn={(name) => {
        ToastComponent.show(name);
        close();
      }}
      clickExit={close}
    />
  ),
  敏感内容: (close) => <SensitiveContentWarning onClose={close} />,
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
        await after(800, false);
        ToastComponent.show('订单已发货，不能取消');
        return false;
      }}
      onClose={close}
    />
  ),
  底部弹层: (close) => (
    <BottomSheet title="评论" onClose={close}>
      <Comment onSend={close} />
    </BottomSheet>
  ),
} satisfies Record<string, (close: () => void) => React.ReactElement>;

const after = (milliseconds: number, answer: boolean) =>
  new Promise<boolean>((resolve) => setTimeout(() => resolve(answer), milliseconds));

export default function Dialogs() {
  const [open, setOpen] = useState<keyof typeof overlays>();
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.list}>
        <Text style={styles.entry} onPress={() => ToastComponent.show('保存成功')}>
          提示
        </Text>
        <Text style={styles.entry} onPress={() => ToastComponent.show('*为必填项', 'icon_tousu')}>
          带图标的提示
        </Text>
        {Object.keys(overlays).map((name) => (
          <Text key={name} style={styles.entry} onPress={() => setOpen(name as typeof open)}>
            {name}
          </Text>
        ))}
      </ScrollView>
      {open && overlays[open](() => setOpen(undefined))}
    </View>
  );
}

function Comment({ onSend }: { onSend: () => void }) {
  const [text, setText] = useState('');
  return (
    <View style={styles.comment}>
      <TextInput
        autoFocus
        multiline
        placeholder="说点什么"
        style={styles.commentInput}
        value={text}
        onChangeText={setText}
      />
      <Text style={styles.entry} onPress={onSend}>
        发送
      </Text>
    </View>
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
    fontSize: setSpText(14),
    color: colors.text,
  },
  comment: { padding: space.edge, gap: space.gap },
  commentInput: {
    height: scaleSize(80),
    padding: 10,
    borderRadius: 6,
    backgroundColor: colors.page,
    fontSize: setSpText(14),
  },
});
