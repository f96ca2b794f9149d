/*
 * Checks the two promises of a framed page: its height follows valid messages from the page and
 * belongs to one url, and its links stay within the web view. The first test plays the page by
 * firing message events; the second runs the props given to `WebView` through the library's own
 * decision function.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking, StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { createOnShouldStartLoadWithRequest } from 'react-native-webview/lib/WebViewShared';

import { AutoHeightPage } from './AutoHeightPage';

/**
 * Reads the root view, so it throws if the component draws nothing or several roots, as it would
 * with a spinner.
 */
const height = () => {
  const drawn = screen.toJSON();
  if (!drawn || Array.isArray(drawn)) throw new Error('one view expected');
  return StyleSheet.flatten(drawn.props.style).height;
};

test('the page is as high as it last said, and a new page starts without a height', () => {
  const { rerender } = render(<AutoHeightPage url="https://example.test/a" />);
  expect(height()).toBe(0);
  // 'ready' isn't a number, -5 isn't above 0, and Infinity and 1e9 exceed the limit of 100,000, so
  // 812 stays until 640.5 arrives.
  const heights = ['812', 'ready', '', '-5', 'Infinity', '1e9', '640.5'].map((data) => {
    fireEvent(screen.UNSAFE_getByType(WebView), 'message', { nativeEvent: { data } });
    return height();
  });
  expect(heights).toEqual([812, 812, 812, 812, 812, 812, 640.5]);
  rerender(<AutoHeightPage url="https://example.test/b" />);
  expect(height()).toBe(0);
});

test('on a phone the page leads to other pages, and opens no app', () => {
  const opening = jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  render(<AutoHeightPage url="https://example.test/a" />);
  // The library asks `Linking` about urls outside the whitelist. As `canOpenURL` must stay
  // uncalled, the refusals have to come from the page's own callback.
  const { originWhitelist, onShouldStartLoadWithRequest } = screen.UNSAFE_getByType(WebView).props;
  const loads = jest.fn();
  const ask = createOnShouldStartLoadWithRequest(
    loads,
    originWhitelist,
    onShouldStartLoadWithRequest,
  );
  const urls = ['https://example.test/b', 'about:blank', 'alipays://platformapi', 'tel:110'];
  for (const url of urls) ask({ nativeEvent: { url, lockIdentifier: 1 } } as never);
  expect(loads.mock.calls.map(([starts]) => starts)).toEqual([true, true, false, false]);
  expect(opening).not.toHaveBeenCalled();
});
