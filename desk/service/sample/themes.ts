/**
 * The words that go with a theme, by their meaning or by the clip or sentence that teaches them. Those with a clip come
 * first. The last three themes are only channels of clips, and no interests for AI books.
 */
export const themes = new Map(
  `
旅行
journey adventure explore navigate discover ancient approach summit distant float
luggage passenger flight route guide landscape compass depart arrive castle coast agency baggage fare direct deposit
confirm border capital continent charm accompany locate deserve transport tunnel fuel vehicle detail delay expense
aircraft harbor portable temporary domestic desert adequate vacant horizon motion

美食
celebrate deliver harvest
flavor bake appetite fragrant apple mixture excellent enhance digest preserve divide attempt amount meanwhile hire
include host alternative culture import grain crop confess bitter decrease increase insist formal distribute cargo

电影
capture
award dramatic audience failure opinion hero character classic applause entertain reveal fiction legend adapt edit image
angle medium channel broadcast discount clue moral motive kingdom

科技
experiment launch energy observe gravity explore
invent artificial device battery laboratory microscope solar orbit galaxy vehicle operate efficient function secure
frustrate lunar element chemical complex attract spectrum manufacture signal aircraft button expand crush devote

动物
curious protect rescue eager migrate magnificent wander courage imagine vanish
native creature loyal enormous communicate companion elegant delicate emerge chase cattle breed fierce wisdom weave huge
mission encounter detect adopt bury branch cave cruel obstacle stretch burden distinct aggressive command expert beneath
witness symbol ceiling excite inspect

运动
summit balance hesitate freeze
champion coach medal compete victory muscle advantage bounce defeat activity keen challenge outstanding dive discipline
cheer facility engage injure active accurate obstacle declare stretch glory announce dignity outcome critical crazy
congratulate strategy

音乐
rhythm imagine
compose instrument master enthusiasm event instant applause contest audience dust distinct harmony concentrate portable
unique gentle broadcast communicate faint capacity entry crowd

职场
deliver
career client manage negotiate candidate apply annual appoint arrange flexible income document conference employ hire
assign schedule efficient earn application current decline instruct firm board draft discuss budget invest cooperate

自然
calm brilliant harvest freeze mysterious reflect energy gravity melt silent predict shelter

生活
celebrate deliver gather capture patient rhythm whisper generous eager collapse hesitate

励志
courage summit balance survive experiment observe hesitate launch patient collapse
`
    .trim()
    .split('\n\n')
    .map((theme): [name: string, words: string[]] => {
      const [name = '', ...words] = theme.split(/\s+/);
      return [name, words];
    }),
);
