import type { ArcConfig } from './arc-config';

/** Arcs whose labels share one line to the ring. */
export type LabelGroup = [ArcConfig, ...ArcConfig[]];

/** Labels on one side of the ring share a line if they lie fewer pixels apart in height. */
const labelMinYMargin = 40;
/** Pixels from one label of a group to the next. */
const labelStep = 28;

const lastOf = (group: LabelGroup) => group.at(-1) ?? group[0];
const middleOf = ({ fromAngle, endAngle }: ArcConfig) => fromAngle + (endAngle - fromAngle) / 2;

/** Gathers arcs whose labels would collide: first those right of the ring, then those left of it, from the top down. */
export function tryMergeCollisionItem(arcs: ArcConfig[], distance: number): LabelGroup[] {
  const gap = (a: ArcConfig, b: ArcConfig) => Math.abs(Math.cos(middleOf(a)) - Math.cos(middleOf(b))) * distance;
  const isClear = (group: LabelGroup, arc: ArcConfig) =>
    gap(arc, lastOf(group)) >= labelMinYMargin &&
    gap(arc, group[0]) - (group.length - 1) * labelStep >= labelMinYMargin / 2;
  const right = arcs.filter((arc) => middleOf(arc) < Math.PI);
  const left = arcs.filter((arc) => middleOf(arc) >= Math.PI).reverse();
  return [right, left].flatMap((side) => {
    const groups: LabelGroup[] = [];
    for (const arc of side) {
      const group = groups.at(-1);
      if (group && !isClear(group, arc)) group.push(arc);
      else groups.push([arc]);
    }
    return groups;
  });
}

/** The angle at which a group's line leaves the ring. */
export function angleOf(group: LabelGroup): number {
  return group[0].fromAngle + (lastOf(group).endAngle - group[0].fromAngle) / 2;
}

/**
 * Pixels from a group's line down to one of its labels. At the top of the ring, the first label stands at the line, and
 * the others below it; at the bottom, above it.
 */
export function labelDy(index: number, angle: number, groupSize: number): number {
  const fromTop = Math.min(angle, 2 * Math.PI - angle);
  const isAtBottom = fromTop > (3 * Math.PI) / 4 && fromTop < Math.PI;
  if (isAtBottom) return -index * labelStep;
  const isBeside = fromTop >= Math.PI / 4;
  return (isBeside && groupSize > 2 ? index - 1 : index) * labelStep;
}
