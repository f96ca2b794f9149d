import { View, type StyleProp, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';

export type WebPageProps = {
  url: string;
  /** A text that the page posted. */
  onMessage?: (text: string) => void;
  onLoad?: () => void;
  style?: StyleProp<ViewStyle>;
};

// Pages post with the browser's own function; scripts that post to themselves keep working.
const bridge = `(function () {
  if (window.postsToApp) return;
  window.postsToApp = true;
  var own = window.postMessage.bind(window);
  window.postMessage = function (message) {
    window.ReactNativeWebView.postMessage(String(message));
    return own.apply(null, arguments.length > 1 ? arguments : [message, '*']);
  };
})(); true;`;

/** A page of the web inside a screen. */
export function WebPage({ url, onMessage, onLoad, style }: WebPageProps) {
  return (
    <View style={style}>
      <WebView
        source={{ uri: url }}
        // What isn't listed is handed to the phone: a seller's page could open other apps.
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={(next) => /^(https?|about):/i.test(next.url)}
        injectedJavaScriptBeforeContentLoaded={bridge}
        injectedJavaScript={bridge}
        onMessage={(event) => onMessage?.(event.nativeEvent.data)}
        onLoadEnd={onLoad}
        showsVerticalScrollIndicator={false}
        showsHorizontalScrollIndicator={false}
      />
    </View>
  );
}
