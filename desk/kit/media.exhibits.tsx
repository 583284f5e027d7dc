import type { ReactNode } from 'react';
import { VideoPlayerController } from '~/host/video-player-controller';
import { AdvancedImage } from '~/kit/advanced-image';
import { VideoPlayer, type VideoPlayerProps } from '~/kit/video-player';
import { TickerMode } from '~/toolkit/animation/ticker';
import { StatefulWidget } from '~/toolkit/widget';
import clipAddress from '../media/files/ancient.webm?url';
import pictureAddress from '../media/files/ancient.webp?url';
import animatedAddress from './animated.webp?url';
import type { Exhibit, Gallery } from './exhibit';

/** A clip that plays again and again, without a sound. */
class Clip extends StatefulWidget<Pick<VideoPlayerProps, 'fit'> & { rotate?: number }> {
  private readonly _controller = new VideoPlayerController(clipAddress, 'network');

  override initState() {
    void this._start();
  }

  override dispose() {
    void this._controller.dispose();
  }

  private async _start() {
    const controller = this._controller;
    const { rotate = 0 } = this.props;
    if (rotate % 2) controller.addListener(this._reportUpright);
    void controller.setMute(true);
    void controller.setLooping(true);
    void controller.play();
    await controller.initialize();
    controller.rotate = rotate;
  }

  /** Swaps the width and height of a turned clip. A phone's host does so by itself, but the desk's doesn't. */
  private readonly _reportUpright = () => {
    const { value } = this._controller;
    if (!value.size || value.size.width < value.size.height) return;
    this._controller.value = value.copyWith({ size: { width: value.size.height, height: value.size.width } });
  };

  override build() {
    return <VideoPlayer controller={this._controller} fit={this.props.fit} />;
  }
}

const row = (...items: ReactNode[]) => (
  <div style={{ display: 'flex', justifyContent: 'space-evenly', alignItems: 'center', height: '100%' }}>{items}</div>
);

const tile = (name: string, content: ReactNode, width = 110) => (
  <div key={name} style={{ width, color: 'var(--grey)', fontSize: 11, textAlign: 'center' }}>
    <div style={{ height: 110, marginBottom: 4 }}>{content}</div>
    {name}
  </div>
);

const grey = <div style={{ background: 'var(--fill)' }} />;
const noImage = (text: string) => (
  <div style={{ display: 'grid', placeItems: 'center', background: 'var(--grey)', color: '#fff' }}>{text}</div>
);
const square = { width: 110, height: 110, fit: 'cover' } as const;

const pictures: Exhibit[] = [
  {
    name: 'Pictures: cover, contain, fill',
    height: 150,
    show: () =>
      row(
        ...(['cover', 'contain', 'fill'] as const).map((fit) =>
          tile(fit, <AdvancedImage {...square} url={pictureAddress} fit={fit} colorDecoration="var(--fill)" />),
        ),
      ),
  },
  {
    name: 'Animated; with a box behind it; with one in front',
    height: 150,
    show: () =>
      row(
        tile('animated', <AdvancedImage {...square} url={animatedAddress} />),
        tile(
          'decoration',
          <AdvancedImage
            {...square}
            url={pictureAddress}
            fit="contain"
            decoration={{ background: 'linear-gradient(var(--accent), var(--night))', borderRadius: 12 }}
          />,
        ),
        tile(
          'foregroundDecoration',
          <AdvancedImage
            {...square}
            url={pictureAddress}
            foregroundDecoration={{ background: 'linear-gradient(#0000 40%, #000a)' }}
          />,
        ),
      ),
  },
  {
    name: 'Loading, with and without a placeholder',
    note: 'On a covered page nothing is loaded, so these stay as they are.',
    height: 150,
    show: () => (
      <TickerMode enabled={false}>
        {row(
          tile('placeHolder', <AdvancedImage {...square} url={`${pictureAddress}?loading`} placeHolder={grey} />),
          tile(
            'colorDecoration',
            <AdvancedImage {...square} url={`${pictureAddress}?loading`} colorDecoration="#E4E8ED" />,
          ),
          tile('neither', <AdvancedImage {...square} url={`${pictureAddress}?loading`} />),
        )}
      </TickerMode>
    ),
  },
  {
    name: 'Failed: the placeholder stays; without one, the error',
    height: 150,
    show: () =>
      row(
        tile('placeHolder', <AdvancedImage {...square} url="/none.webp" placeHolder={grey} error={noImage('ERROR')} />),
        tile('error', <AdvancedImage {...square} url="/none.webp" error={noImage('NO IMAGE')} />),
        tile('neither', <AdvancedImage {...square} url="/none.webp" />),
      ),
  },
];

export default {
  title: 'Media',
  exhibits: [
    { name: 'Clip: cover', height: 219, show: () => <Clip /> },
    {
      name: 'Clip: cover, contain, fill',
      height: 150,
      show: () => row(...(['cover', 'contain', 'fill'] as const).map((fit) => tile(fit, <Clip fit={fit} />))),
    },
    {
      name: 'Clip: quarter turns',
      height: 150,
      show: () => row(...[1, 2, 3].map((rotate) => tile(`${rotate}`, <Clip fit="contain" rotate={rotate} />))),
    },
    ...pictures,
  ],
} satisfies Gallery;
