import { createRef } from 'react';
import { expect, test } from 'vitest';
import { run } from '~/toolkit/run';
import { show } from '~/toolkit/touch.testing';
import { StatefulWidget } from '~/toolkit/widget';
import { CircularPercentIndicator, type CircularPercentIndicatorProps } from './circular-percent-indicator';

const ring = (props: Partial<CircularPercentIndicatorProps>) => (
  <CircularPercentIndicator radius={68} lineWidth={4} circularStrokeCap="butt" {...props} />
);

const arcIn = (box: HTMLElement) => box.querySelector('circle:last-of-type') as SVGCircleElement;

/** The hours of a clock at which the arc can be seen. */
function hoursOf(arc: SVGCircleElement): number[] {
  const toArc = (arc.getScreenCTM() as DOMMatrix).inverse();
  const { left, top, width, height } = (arc.ownerSVGElement as Element).getBoundingClientRect();
  const isCovered = (hour: number) => {
    const angle = ((hour - 3) / 12) * 2 * Math.PI;
    const place = new DOMPoint(left + width / 2 + 32 * Math.cos(angle), top + height / 2 + 32 * Math.sin(angle));
    return arc.isPointInStroke(place.matrixTransform(toArc));
  };
  return [1, 2, 4, 5, 7, 8, 10, 11].filter(isCovered);
}

test.each<[Partial<CircularPercentIndicatorProps>, number[]]>([
  [{ percent: 0, circularStrokeCap: 'round' }, []],
  [{ percent: 0.25 }, [1, 2]],
  [{ percent: 0.25, reverse: true }, [10, 11]],
  [{ percent: 0.25, startAngle: 90 }, [4, 5]],
  [{ percent: 1 }, [1, 2, 4, 5, 7, 8, 10, 11]],
])('the arc of %j can be seen at the hours %j', (props, hours) => {
  expect(hoursOf(arcIn(show(ring(props))))).toEqual(hours);
});

test.each([
  { animateFromLastPercent: true, first: [1, 2, 4, 5] },
  { animateFromLastPercent: false, first: [] },
])('with animateFromLastPercent $animateFromLastPercent, a changed arc first covers the hours $first', (from) => {
  class Owner extends StatefulWidget {
    percent = 0.5;
    override build() {
      const { animateFromLastPercent } = from;
      return ring({ percent: this.percent, animation: true, animationDuration: 1000, animateFromLastPercent });
    }
  }
  const owner = createRef<Owner>();
  const arc = arcIn(show(<Owner ref={owner} />));
  for (const growth of arc.getAnimations()) growth.finish();
  run('uncaught', () => {
    owner.current?.setState(() => {
      (owner.current as Owner).percent = 1;
    });
  });
  const [growth] = arc.getAnimations() as [Animation];
  const at = (time: number) => {
    growth.currentTime = time;
    return hoursOf(arc);
  };
  expect(at(0)).toEqual(from.first);
  expect(at(1000)).toHaveLength(8);
});
