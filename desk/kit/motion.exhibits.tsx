import { createRef, type ReactNode, useState } from 'react';
import { Confetti, type ConfettiProps } from '~/features/rewards/confetti';
import { TwoFrameSwitch } from '~/kit/display/two-frame-switch';
import { KivoAnimatedBottomContainer, KivoAnimatedRightContainer } from '~/kit/motion/animated-containers';
import { FadeAnimation, FadeType } from '~/kit/motion/fade-animation';
import { FloatingBubbleAnim } from '~/kit/motion/floating-bubble-anim';
import { TransitionFadeAnimation } from '~/kit/motion/transition-fade-animation';
import { VectorAnimation, type VectorAnimationProps } from '~/kit/vector-animation';
import { Choices } from './choices';
import type { Gallery } from './exhibit';

const gridStyle = { display: 'grid', gap: 12, padding: 16 };
const panelStyle = {
  display: 'grid',
  placeItems: 'center',
  borderRadius: 16,
  background: 'var(--accent)',
  color: '#fff',
};

/** Shows something that plays by itself, with a button that plays it again. */
function Replay({ children }: { children: ReactNode }) {
  const [run, setRun] = useState(0);
  return (
    <>
      <div style={{ position: 'absolute', top: 12, left: 16 }}>
        <Choices names={['再来一次']} onChoose={() => setRun(run + 1)} />
      </div>
      <div key={run}>{children}</div>
    </>
  );
}

function Horn() {
  const frames = createRef<TwoFrameSwitch>();
  return (
    <div style={gridStyle}>
      <TwoFrameSwitch
        ref={frames}
        normalAsset="audio_1"
        firstFrameAsset="audio_2"
        secondFrameAsset="audio_3"
        width={32}
        height={32}
      />
      <Choices
        names={['forward', 'reset']}
        onChoose={(name) => frames.current?.[name === 'forward' ? 'forward' : 'reset']()}
      />
    </div>
  );
}

function CrossFade() {
  const fade = createRef<TransitionFadeAnimation>();
  const side = (text: string, background: string) => (
    <div style={{ ...panelStyle, height: '100%', background }}>{text}</div>
  );
  return (
    <div style={gridStyle}>
      <div style={{ height: 120 }}>
        <TransitionFadeAnimation
          ref={fade}
          outWidget={side('题目', 'var(--accent)')}
          inWidget={side('答案', '#00C888')}
        />
      </div>
      <Choices names={['startAnimation']} onChoose={() => fade.current?.startAnimation()} />
    </div>
  );
}

const reward = (name: string, height: number, animation: VectorAnimationProps) => ({
  name,
  height: height + 60,
  dark: true,
  show: () => (
    <Replay>
      <div style={{ display: 'grid', placeItems: 'end center', height: height + 60 }}>
        <VectorAnimation height={height} {...animation} />
      </div>
    </Replay>
  ),
});

const confetti = (name: string, look: Partial<ConfettiProps>) => ({
  name,
  height: 660,
  dark: true,
  show: () => (
    <Replay>
      <Confetti isFalling {...look} />
    </Replay>
  ),
});

export default {
  title: 'Motion',
  exhibits: [
    { name: 'Two-frame switch', dark: true, show: () => <Horn /> },
    {
      name: 'Floating bubble',
      height: 120,
      dark: true,
      show: () => (
        <Replay>
          <div style={{ position: 'absolute', top: 50, left: 145 }}>
            <FloatingBubbleAnim>
              <div style={{ ...panelStyle, width: 100, height: 40, background: '#0006', color: '#F8A100' }}>
                delight
              </div>
            </FloatingBubbleAnim>
          </div>
        </Replay>
      ),
    },
    { name: 'Cross-fade', dark: true, show: () => <CrossFade /> },
    {
      name: 'Fade in, fade out',
      height: 130,
      dark: true,
      show: () => (
        <Replay>
          <div style={{ ...gridStyle, gridTemplateColumns: '1fr 1fr', paddingTop: 50 }}>
            <FadeAnimation fadeType={FadeType.FADE_IN} duration={500}>
              <div style={{ ...panelStyle, height: 60 }}>进</div>
            </FadeAnimation>
            <FadeAnimation fadeType={FadeType.FADE_OUT} duration={500}>
              <div style={{ ...panelStyle, height: 60 }}>出</div>
            </FadeAnimation>
          </div>
        </Replay>
      ),
    },
    {
      name: 'From the bottom edge',
      height: 320,
      dark: true,
      show: () => (
        <Replay>
          <div style={{ position: 'absolute', right: 0, bottom: 0, left: 0 }}>
            <KivoAnimatedBottomContainer childHeight={253}>
              <div style={{ ...panelStyle, height: 253 }}>回答正确</div>
            </KivoAnimatedBottomContainer>
          </div>
        </Replay>
      ),
    },
    {
      name: 'From the right edge',
      height: 240,
      dark: true,
      show: () => (
        <Replay>
          <div style={{ position: 'absolute', top: 0, right: 0 }}>
            <KivoAnimatedRightContainer childWidth={320}>
              <div style={{ ...panelStyle, width: 320, height: 240 }}>回答正确</div>
            </KivoAnimatedRightContainer>
          </div>
        </Replay>
      ),
    },
    reward('Right answer', 54, { file: 'great', animation: 'great', width: 65 }),
    reward('Badge', 120, { file: 'badge', animation: 'badge', width: 165.6 }),
    reward('Thumb up', 120, { file: 'badge', animation: 'thumbup', width: 165.6 }),
    reward('Light', 300, { file: 'light', animation: 'light', width: 300, loop: true }),
    reward('A book is finished', 262, { file: 'awardcup', animation: 'awardcup', width: 202 }),
    reward('A review is finished', 220, { file: 'fuxi-cup', animation: 'fuxi-cup', width: 220 }),
    confetti('Confetti', {}),
    confetti('Confetti from the ring', { isFromRing: true }),
  ],
} satisfies Gallery;
