/** Where the learner is, as far as it matters to pop-ups. */
export enum DialogInPageType {
  /** Anywhere else, where no pop-up may come up. */
  unknownPage = 'unknownPage',
  tabLearn = 'tabLearn',
  tabDiscovery = 'tabDiscovery',
  tabScholarShip = 'tabScholarShip',
  tabMine = 'tabMine',
  myTeamPage = 'myTeamPage',
}
