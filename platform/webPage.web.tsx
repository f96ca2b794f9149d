import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import type { WebPageProps } from './webPage';

/** A page of the web inside a screen; it posts to its parent window. */
export function WebPage({ url, onMessage, onLoad, style }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useEffect(() => {
    if (!onMessage) return;
    const listen = (event: MessageEvent<unknown>) => {
      if (event.source && event.source === frame.current?.contentWindow) {
        onMessage(String(event.data));
      }
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, [onMessage]);
  return (
    <View style={style}>
      <iframe
        ref={frame}
        src={url}
        // Else a seller's page could lead the whole window elsewhere.
        sandbox="allow-scripts allow-popups"
        onLoad={onLoad}
        style={{ display: 'block', width: '100%', height: '100%', border: 0 }}
      />
    </View>
  );
}
