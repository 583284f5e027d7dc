import { type CSSProperties, useState } from 'react';
import { CircularPercentIndicator } from '~/kit/display/circular-percent-indicator';
import { TrianglePointerWidget, type TrianglePointerWidgetProps } from '~/kit/display/triangle-pointer-widget';
import { KivoSlider } from '~/toolkit/slider/slider';
import { Choices } from './choices';
import type { Gallery } from './exhibit';

const rowStyle: CSSProperties = { display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 20, padding: 24 };

function CountDown() {
  const [seconds, setSeconds] = useState(10);
  const color = seconds < 4 ? '#FF5B6B' : '#00C888';
  return (
    <div style={{ ...rowStyle, flexDirection: 'column' }}>
      <CircularPercentIndicator
        radius={68}
        lineWidth={4}
        percent={seconds / 10}
        reverse
        circularStrokeCap="round"
        backgroundColor="#E4E8ED"
        progressColor={color}
        center={<span style={{ color, fontSize: 28, fontWeight: 600 }}>{Math.ceil(seconds)}</span>}
      />
      <div style={{ width: '100%' }}>
        <KivoSlider value={seconds} max={10} onChanged={setSeconds} aria-label="seconds" />
      </div>
    </div>
  );
}

function Growing() {
  const [percent, setPercent] = useState('0.4');
  const ring = { radius: 80, percent: Number(percent), progressColor: '#7659FF', animation: true };
  return (
    <div style={rowStyle}>
      <CircularPercentIndicator {...ring} circularStrokeCap="round" animateFromLastPercent center="从上次" />
      <CircularPercentIndicator {...ring} circularStrokeCap="round" center="从零" />
      <Choices names={['0', '0.4', '0.6', '1']} chosen={percent} onChoose={setPercent} />
    </div>
  );
}

function Bubble(props: Omit<TrianglePointerWidgetProps, 'children'>) {
  return (
    <TrianglePointerWidget {...props}>
      <div style={{ padding: 12, color: '#32374E' }}>生词本里还有 12 个词</div>
    </TrianglePointerWidget>
  );
}

const whiteWithShadow = { backgroundColor: '#fff', shadowColor: '#32374E1A' };

export default {
  title: 'Ring and bubble',
  exhibits: [
    { name: 'Count-down', dark: true, show: () => <CountDown /> },
    { name: 'Growing', dark: true, show: () => <Growing /> },
    {
      name: 'Ends, and another beginning',
      show: () => (
        <div style={rowStyle}>
          <CircularPercentIndicator radius={68} percent={0.25} />
          <CircularPercentIndicator radius={68} percent={0.25} circularStrokeCap="butt" reverse />
          <CircularPercentIndicator radius={68} percent={0.25} circularStrokeCap="round" startAngle={90} />
        </div>
      ),
    },
    {
      name: 'A bubble that points each way',
      show: () => (
        <div style={rowStyle}>
          <Bubble />
          <Bubble axisDirection="up" />
          <Bubble axisDirection="left" />
          <Bubble axisDirection="right" />
        </div>
      ),
    },
    {
      name: 'With a shadow, the pointer near an end',
      show: () => (
        <div style={rowStyle}>
          <Bubble {...whiteWithShadow} trianglePointerInsets={{ left: 28 }} cornerRadius={16} />
          <Bubble {...whiteWithShadow} trianglePointerInsets={{ right: 28 }} axisDirection="up" />
          <Bubble
            {...whiteWithShadow}
            trianglePointerInsets={{ top: 14 }}
            axisDirection="left"
            trianglePointerWidth={18}
            trianglePointerHeight={12}
          />
        </div>
      ),
    },
  ],
} satisfies Gallery;
