/** Where the learner is, as far as pop-ups mind. */
export enum DialogInPageType {
  /** Anywhere else, where none may come up. */
  unknownPage = 'unknownPage',
  tabLearn = 'tabLearn',
  tabDiscovery = 'tabDiscovery',
  tabScholarShip = 'tabScholarShip',
  tabMine = 'tabMine',
  myTeamPage = 'myTeamPage',
}
