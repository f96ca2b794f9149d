import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import { AutoHeightPage } from './AutoHeightPage';

const height = () => {
  const drawn = screen.toJSON();
  if (!drawn || Array.isArray(drawn)) throw new Error('one view expected');
  return StyleSheet.flatten(drawn.props.style).height;
};

test('the page is as high as it last said, and a new page starts without a height', () => {
  const { rerender } = render(<AutoHeightPage url="https://example.test/a" />);
  expect(height()).toBe(0);
  const heights = ['812', 'ready', '', '-5', 'Infinity', '1e9', '640.5'].map((data) => {
    fireEvent(screen.UNSAFE_getByType(WebView), 'message', { nativeEvent: { data } });
    return height();
  });
  expect(heights).toEqual([812, 812, 812, 812, 812, 812, 640.5]);
  rerender(<AutoHeightPage url="https://example.test/b" />);
  expect(height()).toBe(0);
});
