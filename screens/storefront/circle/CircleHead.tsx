import { Animated, StyleSheet, View } from 'react-native';

import type { LifeCircleInfo } from '@/api/shopping/lifeCircle';
import { clip } from '@/core/format/clip';
import { fading } from '@/core/hooks/useScrolled';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { headerHeight } from '@/core/navigation/headerHeight';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { SquarePicture } from '@/widgets/kit/pictures/SquarePicture';
import { Avatar } from '@/widgets/post/Avatar';
import { ReportedMark, VeiledPicture, WhiteButton } from '../pictureHead';
import { raisedBar } from '../raisedBar';

/** Scrolls away with the posts. Its picture reaches under the bar that follows it. */
export function CircleHead({ circle }: { circle: LifeCircleInfo }) {
  const background = circle.serviceStationLifeCircleBackground;
  return (
    <View style={styles.head}>
      <VeiledPicture uri={background} style={styles.picture} />
      {!!background && (
        <>
          <View style={styles.named}>
            <SquarePicture uri={circle.serviceStationLifeCircleIcon} side={scaleSize(60)} />
            <Text variant="header" color="white" bold numberOfLines={1} style={styles.name}>
              {circle.serviceStationLifeCircleName}
            </Text>
            {circle.operationType === 0 && <ReportedMark />}
          </View>
          <Text variant="small" color="white" numberOfLines={2} style={styles.notice}>
            {circle.serviceStationLifeCircleNotice}
          </Text>
        </>
      )}
    </View>
  );
}

type BarProps = {
  circle: LifeCircleInfo;
  scrolled: Animated.Value;
  back: () => void;
  onSearch: () => void;
  onMore: () => void;
};

const between = (scrolled: Animated.Value, from: number, to: number) => ({
  opacity: fading(scrolled, from, to),
});

/** Stays over the top: its buttons always, its ground and the circle's name once the page scrolls. */
export function CircleBar({ circle, scrolled, back, onSearch, onMore }: BarProps) {
  const icon = circle.serviceStationLifeCircleIcon;
  return (
    <View style={styles.fixed}>
      <Animated.View style={[styles.ground, between(scrolled, 1, 2)]}>
        <VeiledPicture
          uri={icon && circle.serviceStationLifeCircleBackground}
          style={styles.picture}
        />
      </Animated.View>
      <ScreenBar
        back={back}
        arrowTint={circle.operationType === 0 ? colors.text : colors.textOnAccent}
        style={styles.bar}
        right={
          <>
            <WhiteButton icon="search" label="搜索" onPress={onSearch} />
            <WhiteButton icon="more_dian2" label="更多" onPress={onMore} />
          </>
        }
      >
        <Animated.View aria-hidden style={[styles.title, between(scrolled, 50, 70)]}>
          {!!icon && (
            <>
              <Avatar uri={icon} size={20} />
              <Text variant="title" color="white" bold>
                {clip(circle.serviceStationLifeCircleName, 8)}
              </Text>
            </>
          )}
        </Animated.View>
      </ScreenBar>
    </View>
  );
}

const height = scaleSize(230);
const side = 16;

const styles = StyleSheet.create({
  head: { height: height - raisedBar.height, paddingTop: scaleSize(76) },
  picture: { height },
  named: { flexDirection: 'row', alignItems: 'center', gap: space.gap, marginHorizontal: side },
  name: { flexShrink: 1 },
  notice: { marginTop: 8, marginHorizontal: side, lineHeight: scaleSize(16) },
  fixed: { position: 'absolute', top: 0, left: 0, right: 0, height: headerHeight },
  ground: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  bar: { backgroundColor: 'transparent' },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
