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

/** The hours of a clock at which the arc can be seen; without 12, 3, 6 and 9, where the arcs of these tests end. */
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

test.each<[string, Partial<CircularPercentIndicatorProps>, number[]]>([
  ['an arc for 0 percent can’t be seen, even with round ends', { percent: 0, circularStrokeCap: 'round' }, []],
  ['an arc runs clockwise from the top', { percent: 0.25 }, [1, 2]],
  ['with reverse, an arc runs anticlockwise from the top', { percent: 0.25, reverse: true }, [10, 11]],
  ['with startAngle 90, an arc begins at the right', { percent: 0.25, startAngle: 90 }, [4, 5]],
  ['an arc for 100 percent covers the whole ring', { percent: 1 }, [1, 2, 4, 5, 7, 8, 10, 11]],
])('%s', (_, props, hours) => {
  expect(hoursOf(arcIn(show(ring(props))))).toEqual(hours);
});

test.each([
  ['with animateFromLastPercent, a changed arc grows from its last length', true, [1, 2, 4, 5]],
  ['without animateFromLastPercent, a changed arc grows from nothing', false, []],
])('%s', (_, animateFromLastPercent, hoursAtFirst) => {
  class Owner extends StatefulWidget {
    percent = 0.5;
    override build() {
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
  const hoursAt = (time: number) => {
    growth.currentTime = time;
    return hoursOf(arc);
  };
  expect(hoursAt(0)).toEqual(hoursAtFirst);
  expect(hoursAt(1000)).toHaveLength(8);
});
