import { Timer } from '~/toolkit/clock';
import type { Phone } from '../host/phone';
import { showLayer } from './layer';

const bannerTime = 8000;

/**
 * Shows the last text message in a banner at the top of the phone, for eight seconds, or until the banner is tapped or
 * the code in the message is used.
 */
export function showTextMessages({ textMessage, settings }: Phone): void {
  let removeBanner = () => {};
  const timer = new Timer(bannerTime, () => removeBanner());
  textMessage.addListener(() => {
    removeBanner();
    if (!textMessage.value) return;
    const { text } = textMessage.value;
    const top = settings.value.insets.top + 6;
    const { frame, end } = showLayer(
      'Text message',
      `top: ${top}px; left: 10px; width: calc(100% - 20px); height: 76px; border-radius: 20px; box-shadow: 0 8px 28px rgb(50 55 78 / 30%);`,
      <button type="button" className="message" onClick={() => removeBanner()}>
        <svg viewBox="0 0 40 40" aria-hidden="true">
          <rect width="40" height="40" rx="11" fill="#00c888" />
          <path
            d="M20 10c-7 0-12 4-12 9.2 0 3 1.7 5.6 4.4 7.3L11.5 31l5.3-2.7c1 .2 2.1.3 3.2.3 7 0 12-4.2 12-9.4S27 10 20 10z"
            fill="#fff"
          />
        </svg>
        <span>
          <b>Messages</b>
          {text}
        </span>
      </button>,
    );
    frame.animate(
      { translate: [`0 ${-top - 90}px`, '0 0'] },
      { duration: 350, easing: 'cubic-bezier(0.2, 0.9, 0.3, 1)' },
    );
    removeBanner = () => {
      removeBanner = () => {};
      end();
    };
    timer.start();
  });
}
