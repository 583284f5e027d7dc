/** The opponents whom the client knows, from `bossId` 1 on. */
const knownBosses = [
  {
    name: 'elementary_student',
    logName: 'kid',
    longClip: 'v02051e90000boaa38v2gddsjlc45om0',
    shortClip: 'v02051e90000boducnikr6g3nbt11sj0',
    firstPicture: '1578410419378f42514f1a3',
  },
  {
    name: 'physical_teacher',
    logName: 'teacher',
    longClip: 'v020515b0000boaa1a87q8i0g9mbjepg',
    shortClip: 'v020516b0000boc4bk01ahqe392np2l0',
    firstPicture: '157841017712226c2b257d4',
  },
  {
    name: 'course_representative',
    logName: 'english_monitor',
    longClip: 'v020515b0000boa9nhg7q8i0g9mbeom0',
    shortClip: 'v020517e0000boc4b5rbo1i9k50a0e7g',
    firstPicture: '1578408877473c73f24797d',
  },
  {
    name: 'learn_master',
    logName: 'outstanding_person',
    longClip: 'v020516b0000boa9kn4pg62fo87ap7m0',
    shortClip: 'v020513b0000boc4alhpskdnf5o35ki0',
    firstPicture: '1578408553666f9c4079875',
  },
  {
    name: 'professor',
    logName: 'returned_scholars',
    longClip: 'v020513b0000boa9d1qepr11k4frm9s0',
    shortClip: 'v02051490000boduatubn5vdlmt1bp7g',
    firstPicture: '15784075842359ad4ace15d',
  },
  {
    name: 'marvek',
    logName: 'foreigner',
    longClip: 'v02051d80000boa8qe581shtgc0ve8u0',
    shortClip: 'v020516b0000bodubasm7fib8ps23sl0',
    firstPicture: '15784054022770fcef87503',
  },
];

const knownBossOf = (bossId: number) => knownBosses[bossId - 1];

/** The name of an opponent for the analytics. All whom the client doesn't know share one. */
export const bossLogName = (bossId: number) => knownBossOf(bossId)?.logName ?? 'to_unlock';

/** The name of the small picture of an opponent. */
export const bossPortrait = (bossId: number) => `challenge_boss_${knownBossOf(bossId) ? bossId : 'default'}`;

/** The clip in which an opponent speaks before a round, and the full-screen pictures before and after this clip. */
export interface BossIntro {
  /** The service's id of the clip; empty for an unknown opponent. */
  vid: string;
  /** The picture before the clip: one of the client's own, or one in the service's storage. */
  startPicture: { bundled: string } | { stored: string };
  /** The picture from the end of "ready, go" until the page of the round opens. */
  endPicture: string;
  /** The picture that flies into the opponent's portrait as the page of the round opens. */
  flyingPicture: string;
}

const background = 'challenge_entry_video_full_screen_bg';

export function bossIntro(bossId: number, isFirstPlaying: boolean): BossIntro {
  const person = knownBossOf(bossId);
  if (!person)
    return {
      vid: '',
      startPicture: { bundled: background },
      endPicture: background,
      flyingPicture: bossPortrait(bossId),
    };
  const endPicture = `challenge_entry_${person.name}${isFirstPlaying ? '_first' : ''}_end`;
  return {
    vid: isFirstPlaying ? person.longClip : person.shortClip,
    startPicture: isFirstPlaying
      ? { stored: person.firstPicture }
      : { bundled: `challenge_entry_${person.name}_start` },
    endPicture,
    flyingPicture: endPicture,
  };
}
