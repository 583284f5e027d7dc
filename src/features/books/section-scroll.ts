/** The parts of a section's height other than its covers, in pixels. */
const headHeight = 62;
const figuresHeight = 18.7 + 16;
const oneLineTitleHeight = 24;
const twoLineTitleHeight = 40;

/** Roughly the height that a section of books will have once it is drawn, with three books to a row. */
export function estimateSectionHeight(titleWidths: readonly number[], screenWidth: number): number {
  const cardWidth = (screenWidth - 124) / 3;
  const coverHeight = (cardWidth * 4) / 3;
  let height = headHeight;
  for (let i = 0; i < titleWidths.length; i += 3) {
    const widest = Math.max(...titleWidths.slice(i, i + 3));
    height += coverHeight + (widest <= cardWidth ? oneLineTitleHeight : twoLineTitleHeight) + figuresHeight;
  }
  return height;
}

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

/**
 * Which section a list shows at an offset. The last of the heights is that of what follows the sections. Sections near
 * the end can't be scrolled to the top, so the rest of the way is divided evenly among them.
 */
export function sectionAt(offset: number, heights: readonly number[], maxOffset: number): number {
  const lastSection = heights.length - 2;
  let start = 0;
  const section = heights.findIndex((height) => {
    if (offset < start + height) return true;
    start += height;
    return false;
  });
  if (section < 0) return 0;
  const end = Math.max(maxOffset, offset);
  if (end - start >= (heights[section] ?? 0)) return section;
  const sectionsLeft = heights.length - section - 1;
  const sectionsPassed = Math.floor((offset - start) / ((end - start) / sectionsLeft));
  return sectionsLeft > 0 && sectionsPassed < sectionsLeft ? section + sectionsPassed : lastSection;
}

/** The sections that can be seen at an offset or are less than half a screen away. */
export function sectionsNear(offset: number, heights: readonly number[], viewport: number): number[] {
  let end = -offset;
  return [...heights.keys()].filter((section) => {
    const start = end;
    end += heights[section] ?? 0;
    return start < 1.5 * viewport && end > -0.5 * viewport;
  });
}

/** Where a list has to scroll to for a section to begin at its top, or as near to it as the list can scroll. */
export function offsetOf(section: number, heights: readonly number[], maxOffset: number): number {
  return Math.max(0, Math.min(sum(heights.slice(0, section)), maxOffset));
}

export const maxOffsetOf = (heights: readonly number[], viewport: number) => Math.max(0, sum(heights) - viewport);
