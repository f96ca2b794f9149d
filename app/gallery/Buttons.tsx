import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, type } from '@/core/look/theme';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { SubmitButton } from '@/widgets/kit/buttons/SubmitButton';
import { ListFooterView } from '@/widgets/kit/lists/ListFooterView';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';
import { NoPicturePlaceholder, PlaceholderImage } from '@/widgets/kit/pictures/PlaceholderImage';

export default function Buttons() {
  const [presses, setPresses] = useState(0);
  const [sending, setSending] = useState(false);
  const press = () => setPresses(presses + 1);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <GradientButton click={press}>按了{presses}次</GradientButton>
      {Object.entries(accents).map(([name, { from, to }]) => (
        <GradientButton
          key={name}
          gradientColor1={from}
          gradientColor2={to}
          click={() => ToastComponent.show(name, 'duihao')}
        >
          {name}
        </GradientButton>
      ))}
      <GradientButton Islighten={false}>不可用</GradientButton>
      <SubmitButton
        isClick={!sending}
        color="#F73D33"
        Click={() => {
          setSending(true);
          setTimeout(() => setSending(false), 3000);
        }}
      >
        <Text style={styles.send}>发布</Text>
      </SubmitButton>
      <View style={styles.pictures}>
        <PlaceholderImage source="/missing.png" style={styles.picture} />
        <NoPicturePlaceholder />
      </View>
      <ListFooterView showFoot={1} />
      <ListFooterView showFoot={2} />
      <EmptyStateView
        content="还没有添加收货地址哦"
        btnText="去添加"
        onClickBtn={press}
        style={styles.empty}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, padding: 12, backgroundColor: colors.surface },
  send: { fontSize: type.label, color: '#F73D33' },
  pictures: { flexDirection: 'row', gap: 12 },
  picture: { width: scaleSize(80), height: scaleSize(80) },
  empty: { alignItems: 'center', paddingVertical: 20 },
});
