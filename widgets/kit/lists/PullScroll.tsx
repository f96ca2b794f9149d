import type { Ref } from 'react';
import {
  Platform,
  RefreshControl,
  ScrollView,
  type NativeScrollEvent,
  type ScrollViewProps,
} from 'react-native';

import { colors } from '@/core/look/theme';
import { closeSwipeRow } from './openSwipeRow';
import type { ScrollPlace } from './paging';

export type PullScrollProps = ScrollViewProps & {
  ref?: Ref<ScrollView>;
  /** Pulled down at its top; the spinner stays while `refreshing`. */
  onRefresh?: () => void;
  refreshing?: boolean;
  /** No finger holds it and it moves no more; tells where. */
  onRest?: (place: ScrollPlace) => void;
};

const placeOf = ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) => ({
  offset: contentOffset.y,
  view: layoutMeasurement.height,
  content: contentSize.height,
});

/** A scrolling view that can be pulled down to refresh, and tells when it comes to rest. */
export function PullScroll({
  onRefresh,
  refreshing = false,
  onRest,
  onMomentumScrollEnd,
  onScrollEndDrag,
  onScrollBeginDrag,
  ...scroll
}: PullScrollProps) {
  return (
    <ScrollView
      {...scroll}
      refreshControl={
        // On Android it is the view's parent: if it came and went, all inside would start anew.
        onRefresh || Platform.OS === 'android' ? (
          <RefreshControl
            enabled={!!onRefresh}
            refreshing={refreshing}
            onRefresh={onRefresh}
            tintColor={colors.textFaint}
            colors={[colors.price]}
          />
        ) : undefined
      }
      onScrollBeginDrag={(event) => {
        onScrollBeginDrag?.(event);
        closeSwipeRow();
      }}
      onMomentumScrollEnd={(event) => {
        onMomentumScrollEnd?.(event);
        onRest?.(placeOf(event.nativeEvent));
      }}
      onScrollEndDrag={(event) => {
        onScrollEndDrag?.(event);
        if (!event.nativeEvent.velocity?.y) onRest?.(placeOf(event.nativeEvent));
      }}
    />
  );
}
