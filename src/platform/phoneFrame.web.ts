const WIDEST_PHONE = 600;
/** On its side. A phone is less high then. */
const LOWEST_TABLET = 600;

const look = `
  body {
    display: grid; place-items: center; height: auto; min-height: 100%; overflow: auto;
    background: #e4eef7;
  }
  iframe {
    box-sizing: border-box; width: 410px; height: clamp(700px, 100vh - 32px, 864px); margin: 16px;
    border: 10px solid #001248; border-radius: 44px; background: #fff;
    box-shadow: 0 24px 60px rgb(0 18 72 / 0.25);
  }
  /* On a tablet the app fills the height, about as wide as a phone of that height would be. */
  @media (pointer: coarse) and (min-height: ${LOWEST_TABLET}px) {
    body { overflow: hidden; }
    iframe {
      width: clamp(360px, 55vh, ${WIDEST_PHONE}px); height: 100vh; height: 100dvh;
      margin: 0; border: 0; border-radius: 0;
    }
  }
  @media (max-width: ${WIDEST_PHONE}px) {
    iframe { width: 100%; height: 100vh; margin: 0; border: 0; border-radius: 0; }
  }
`;

/**
 * The app is made for a phone's screen. In a wide window the page shows itself once more in a frame
 * of that size, so that everything the app measures is right. Tells whether it did.
 */
export function showPhoneFrame(): boolean {
  if (window !== window.top || window.innerWidth <= WIDEST_PHONE) return false;

  const style = document.createElement('style');
  style.textContent = look;
  const phone = document.createElement('iframe');
  phone.title = document.title;
  phone.allow = 'camera; geolocation; clipboard-write';
  phone.src = location.href;
  document.body.replaceChildren(style, phone);
  return true;
}
