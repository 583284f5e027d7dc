/** Where the learner is, as far as it matters to pop-ups. */
export enum DialogInPageType {
  /** Any page that has no name here. No pop-up may come up on it. */
  unknownPage = 'unknownPage',
  tabLearn = 'tabLearn',
  tabDiscovery = 'tabDiscovery',
  tabScholarShip = 'tabScholarShip',
  tabMine = 'tabMine',
  myTeamPage = 'myTeamPage',
}
