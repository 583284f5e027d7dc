import { createRef, type ReactNode } from 'react';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { clipTurns } from '../clips/clip-turns';
import { HornPlay } from '../sound/horn-play';

export interface PronounceButtonProps {
  audioId: string;
  voc: string;
  className?: string | undefined;
  /** Stands before the horn. */
  children?: ReactNode;
}

const logParams = { button_type: 'vocabulary_play', position: 'search_result' };
const silenceClips = () => clipTurns.stop();

/**
 * Says a word, and silences the clip that plays. While the word is being said, a tap on the horn stops it, and a tap
 * beside the horn begins it anew.
 */
export class PronounceButton extends StatefulWidget<PronounceButtonProps> {
  private readonly _horn = createRef<HornPlay>();

  private readonly _play = () => {
    this._horn.current?.play({ externalLogParams: logParams });
    silenceClips();
  };

  override build() {
    const { audioId, voc, className, children } = this.props;
    return (
      <KivoGestureDetector className={className} excludeFromSemantics onTap={this._play}>
        {children}
        {audioId && (
          <HornPlay
            ref={this._horn}
            audioId={audioId}
            voc={voc}
            w={24}
            h={24}
            padding="0 0 0 4px"
            horn1="horn_dark_1"
            horn2="horn_dark_2"
            horn3="horn_dark_3"
            logParams={logParams}
            onPlay={silenceClips}
          />
        )}
      </KivoGestureDetector>
    );
  }
}
