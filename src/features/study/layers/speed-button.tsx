import type { ReactNode } from 'react';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { AppLogUtil } from '~/host/app-log';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { VideoSpeedType, videoSpeedTypeOf } from '../../video/video-speed-type';
import type { VideoPagerState } from '../video-pager-state';

const { HUNDRED, EIGHTY, SIXTY } = VideoSpeedType;

/** What the players are told. They would take 1 for no choice at all. */
const speeds = { [HUNDRED]: 0.9999, [EIGHTY]: 0.8, [SIXTY]: 0.6 };
const next = { [HUNDRED]: EIGHTY, [EIGHTY]: SIXTY, [SIXTY]: HUNDRED };

export interface SpeedButtonProps {
  pager: VideoPagerState;
  className?: string | undefined;
  look(speed: VideoSpeedType): ReactNode;
}

/** Lets all clips of a pager play slower, and at their own speed again. */
export class SpeedButton extends StatefulWidget<SpeedButtonProps> {
  private _stored = speeds[HUNDRED];

  override initState() {
    this.own(this.props.pager.videoSpeedNotifier.subscribe(() => this.setState()));
    void this._readStored();
  }

  private async _readStored() {
    const stored = (await SpUtil.getInstance()).getDouble(SpKeys.videoPlayingSpeed);
    if (stored === null) return;
    this.setState(() => {
      this._stored = stored;
    });
  }

  private get _speed(): VideoSpeedType {
    return videoSpeedTypeOf(this.props.pager.videoSpeedNotifier.value || this._stored);
  }

  private readonly _switch = async () => {
    const speed = next[this._speed];
    this.props.pager.videoSpeedNotifier.value = speeds[speed];
    AppLogUtil.onEventV3('click_button', {
      content: 'video_play_detail',
      button_type: 'speed',
      speed_result: Number.parseFloat(speed),
      enter_from: 'daily_study',
    });
    await (await SpUtil.getInstance()).putDouble(SpKeys.videoPlayingSpeed, speeds[speed]);
  };

  override build() {
    const { className, look } = this.props;
    return (
      <KivoGestureDetector className={className} aria-label={`播放速度 ${this._speed}`} onTap={this._switch}>
        {look(this._speed)}
      </KivoGestureDetector>
    );
  }
}
