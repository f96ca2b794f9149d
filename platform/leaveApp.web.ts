import { releaseBackButton } from './backButton.web';

/** A page can't close itself: it puts away the app and says how to come back. */
export function leaveApp() {
  const note = document.createElement('p');
  note.textContent = '已退出应用，刷新页面可重新打开';
  note.style.cssText =
    'position:fixed;inset:0;margin:0;display:grid;place-items:center;background:#f5f5f5;' +
    'color:#888;font:15px sans-serif;z-index:1';
  document.body.replaceChildren(note);
  releaseBackButton();
}
