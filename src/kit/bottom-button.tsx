import { getNotchBottomPadding } from '~/toolkit/notch';
import { useValue } from '~/toolkit/notifier';
import { windowMetrics } from '~/toolkit/window';
import { KivoCornflowerButton } from './cornflower-button';

export interface KivoBottomButtonProps {
  text: string;
  isEnabled?: boolean;
  onPressed: () => void;
  /** Runs when the disabled button is pressed, say to tell what is missing. */
  onDisabledPressed?: () => void;
}

/** The white strip at the foot of a page that holds its main button. */
export function KivoBottomButton(button: KivoBottomButtonProps) {
  useValue(windowMetrics);
  return (
    <div style={{ padding: '12px 20px', paddingBottom: 12 + getNotchBottomPadding(12), backgroundColor: '#fff' }}>
      <KivoCornflowerButton {...button} />
    </div>
  );
}
