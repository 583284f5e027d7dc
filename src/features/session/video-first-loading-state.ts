/** Times are in milliseconds since the epoch, and 0 while nothing is timed. */
const noSession = {
  /** The word book; 0 while no session runs. */
  sBookId: 0,
  sBookTitle: '',
  /** Where the session was started from, in the analytics' words. */
  sEnterFrom: '',
  /** The learner's very first session. */
  isNewUserLanding: false,
  /** Since when study time has not been reported. */
  sStudyBeginTimeStamp: 0,
  /** Since when the learner has been on the session's pages. */
  sLogEnterPageTimeStamp: 0,
  sLogTotalNewLearnedVideoCount: 0,
  sLogTotalExerciseCount: 0,
  sStudyReportedNewLearnedVideoCount: 0,
  sStudyReportedExerciseCount: 0,
};

/** The running study session, which all its pages share. */
export const VideoFirstLoadingState = {
  ...noSession,

  end(): void {
    Object.assign(VideoFirstLoadingState, noSession);
  },
};
