import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { Picture } from '../picture';
import { ZRTextStyle } from '../text-style';

export interface GiftPressCellProps {
  titleText: string;
  /** The name of a picture. */
  image: string;
  onPressed(): void;
}

const style = { display: 'flex', alignItems: 'center', gap: 5, ...ZRTextStyle({ fontSize: 14, color: '#32374E' }) };

/** A button: a picture beside its title. */
export function GiftPressCell({ titleText, image, onPressed }: GiftPressCellProps) {
  return (
    <KivoGestureDetector style={style} onTap={onPressed}>
      <Picture name={image} />
      {titleText}
    </KivoGestureDetector>
  );
}
