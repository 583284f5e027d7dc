/** Where a learner is with the word book, in the service's numbers. */
export enum StudyStatus {
  noBook = 0,
  studying = 1,
  finished = 2,
}
