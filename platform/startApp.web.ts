import './screenScripts.web';

import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

import iconFont from '../assets/fonts/iconfont.ttf';
import { dragStripsWithMouse } from './dragStrips.web';
import { showPhoneFrame } from './phoneFrame';

export function startApp(name: string, provideRoot: () => ComponentType) {
  // A window wider than a phone shows the app in a frame, whose own window is a phone's.
  if (window.top === window && window.innerWidth > 600) {
    showPhoneFrame();
    return;
  }
  const font = new FontFace('iconfont', `url(${iconFont})`, { display: 'block' });
  document.fonts.add(font);
  font.load().catch(() => undefined);
  dragStripsWithMouse();
  AppRegistry.registerComponent(name, provideRoot);
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}
