import type { ReactNode } from 'react';
import { TouchableOpacity } from 'react-native';

import { Text } from '@/core/look/Text';
import { ScreenBar } from './ScreenBar';

/** A top bar with a search box, and "取消" where there is a way back. */
export function SearchBar({ cancel, children }: { cancel?: () => void; children: ReactNode }) {
  const right = cancel && (
    <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={cancel}>
      <Text variant="label">取消</Text>
    </TouchableOpacity>
  );
  return <ScreenBar right={right}>{children}</ScreenBar>;
}
