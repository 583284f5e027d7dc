import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { useValue } from '~/toolkit/notifier';
import { ScriptLanguage } from './script-language';
import type { VideoScriptLanguageNotifier } from './video-script-language-notifier';
import { VideoUtil } from './video-util';

const looks = {
  [ScriptLanguage.ZH_EN]: { picture: 'script_en_zh_dark', label: '中英字幕' },
  [ScriptLanguage.EN]: { picture: 'script_en_dark', label: '英文字幕' },
  [ScriptLanguage.NONE]: { picture: 'script_none_dark', label: '无字幕' },
};

export interface ScriptButtonProps {
  notifier: VideoScriptLanguageNotifier;
  onChosen(language: ScriptLanguage): void;
  className?: string | undefined;
}

/** Chooses the subtitles of clips. */
export function ScriptButton({ notifier, onChosen, className }: ScriptButtonProps) {
  const { picture, label } = looks[useValue(notifier)];
  const change = () => {
    notifier.value = VideoUtil.switchScriptLanguage(notifier.value);
    onChosen(notifier.value);
  };
  return (
    <KivoGestureDetector className={className} aria-label={label} onTap={change}>
      <Picture name={picture} width={28} height={28} />
    </KivoGestureDetector>
  );
}
