import { useRef } from 'react';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { useValue } from '~/toolkit/notifier';
import { ScriptLanguage } from './script-language';
import type { VideoScriptLanguageNotifier } from './video-script-language-notifier';
import { VideoUtil } from './video-util';

const looks = {
  [ScriptLanguage.ZH_EN]: { picture: 'script_en_zh', label: '中英字幕' },
  [ScriptLanguage.EN]: { picture: 'script_en', label: '英文字幕' },
  [ScriptLanguage.NONE]: { picture: 'script_none', label: '无字幕' },
};

export interface ScriptButtonProps {
  notifier: VideoScriptLanguageNotifier;
  onChosen?(language: ScriptLanguage): void;
  className?: string | undefined;
  /** Milliseconds after a tap in which another one is ignored. */
  leastTapInterval?: number;
  /** Whether the page behind the button is light. */
  isLight?: boolean;
  /** Whether a toast names the chosen subtitles, for a page on which there may be no clip to show them. */
  isShowToast?: boolean;
}

/** Chooses the subtitles of clips. */
export function ScriptButton({
  notifier,
  onChosen,
  className,
  leastTapInterval = 0,
  isLight,
  isShowToast,
}: ScriptButtonProps) {
  const { picture, label } = looks[useValue(notifier)];
  const changedAt = useRef(Number.NEGATIVE_INFINITY);
  const change = () => {
    if (performance.now() - changedAt.current < leastTapInterval) return;
    changedAt.current = performance.now();
    notifier.value = VideoUtil.switchScriptLanguage(notifier.value, { isShowToast });
    onChosen?.(notifier.value);
  };
  return (
    <KivoGestureDetector className={className} aria-label={label} onTap={change}>
      <Picture name={`${picture}_${isLight ? 'light' : 'dark'}`} width={28} height={28} />
    </KivoGestureDetector>
  );
}
