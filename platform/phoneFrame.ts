const styles = `
  body { display: grid; place-items: center; background: #eceef1; }
  .phone {
    width: 390px; height: min(844px, 100vh - 48px); border: 0; border-radius: 24px;
    background: #fff; box-shadow: 0 0 0 10px #1d1f23, 0 24px 60px rgb(0 0 0 / 25%);
  }
  @media (max-width: 600px) { .phone { width: 100%; height: 100%; border-radius: 0; } }
`;

/** Shows this same address in a window of a phone's size. */
export function showPhoneFrame() {
  const style = document.createElement('style');
  style.textContent = styles;
  const phone = document.createElement('iframe');
  phone.className = 'phone';
  phone.title = 'Tavimo';
  phone.src = window.location.href;
  phone.allow = 'geolocation; camera; clipboard-read; clipboard-write';
  document.head.append(style);
  document.body.replaceChildren(phone);
  if (process.env.EXPO_PUBLIC_SANDBOX === '1') passTestersOn(phone);
}

/** What testers call on the page works on the app in the frame. */
function passTestersOn(phone: HTMLIFrameElement) {
  const inner = () =>
    phone.contentWindow as unknown as Record<string, (...args: unknown[]) => unknown>;
  for (const name of ['openRoute', 'storeLogin']) {
    if (name in globalThis) {
      Object.assign(globalThis, { [name]: (...args: unknown[]) => inner()[name]?.(...args) });
    }
  }
}
