/** Chinese words with their usual English. The dictionaries lack it for many of them, or name rarer words first. */
export const chineseWords = new Map(
  `
的 's, or a sign that links a description to its noun
了 a sign that something has happened or changed
在 in; at; on
你 you; your
不 not; no
有 have; there is
就 then; just; right away
个 a measure word for people and things
对 right; correct; to
来 come
去 go
着 a sign that an action or state is going on
想 think; want; miss
那 that; then; in that case
没有 no; not; without; none
把 a sign that the object comes before the verb
看 look; watch; see; read
做 do; make
吧 a word at the end of a suggestion or a guess
让 let; make; allow
被 by; quilt
自己 oneself; own; self
得 a link between a verb and how it is done; have to; get
没 not; no
中 in; middle; among
过 pass; cross; over
吗 a word that turns a sentence into a question
年 year
而 and; but; while
等 wait; wait for; and so on
里 in; inside
用 use; with
将 will; be going to
这样 like this; so; such
出 go out; come out; leave
太 too; very; extremely
呢 a word at the end of a question, as in "what about you?"
后 after; behind; back; later
次 time, as in "three times"
时 time; when; hour
走 walk; go; leave
与 and; with
地 ground; land; earth; -ly
就是 exactly; that is; just
家 home; family; house
前 before; front; ago; former
跟 with; and; follow; heel
可能 maybe; possible; may; probably
才 only; just; not until; talent
以 with; by means of; in order to
新 new; newly
吃 eat
之 of; it
找 look for; find; search
觉得 think; feel
还有 also; in addition
话 word; talk; speech
这么 so; like this
打 hit; beat; play
所 place; office
当 when; be; act as; become
那么 then; so; in that case; like that
还是 or; still; had better
死 die; dead; death
起来 get up; stand up; rise
别 don't; other
位 a polite measure word for people; place; position
种 kind; type; seed; plant
带 bring; take; carry; belt
几 how many; several
一些 some; several
车 car; vehicle
本 this; book; originally
一定 definitely; certainly; must; surely
东西 thing; stuff
名 name; fame; famous
回 return; go back; reply
不过 but; however; only
成 become; turn into; succeed
进行 carry out; conduct; do; go on
所有 all; every
么 an ending of question words such as "what" and "how"
一下 for a moment; once
只是 just; only; merely; simply
已 already
长 long; length; grow; chief
啦 a lively word at the end of a sentence
拿 take; hold; get; carry
不能 cannot; can't
行 OK; all right; row; line
或 or; maybe; perhaps
岁 years old
条 strip; piece; item
号 number; date; size
件 piece; item
场 field; place; scene
正 just; straight; proper; positive
继续 continue; go on; proceed
由 by; from; due to
通过 through; pass; by means of; via
先 first; earlier; in advance
无 without; no; nothing
帮 help; assist; gang
张 sheet; piece; open
谢谢 thank you; thanks; thank
关系 relationship; relation; connection
干 do; dry; work; trunk
进 enter; come in; go in
头 head; top; first
总 always; total; general
看看 take a look; have a look
元 yuan; dollar
不错 not bad; good; correct
先生 Mr; sir; gentleman
送 send; give; deliver; see off
如 like; as; such as; if
作为 as
发 send; give out; hair
小时 hour
完全 completely; entirely; totally; complete
部 department; part; ministry
回来 come back; return
可是 but; however
喝 drink
男人 man; male
穿 wear; put on; dress
哪 which; where; what
连 even; link; connect; join
目前 at present; currently; now
活动 activity; event; exercise; move
同 same; with; similar
正在 in the process of; in the middle of; right now
接 receive; answer; pick up; connect
及 and; as well as; reach
肯定 definitely; sure; certain; affirm
呀 ah; oh
刚 just; just now
花 flower; spend; blossom
作 do; make; write; work
对于 for; regarding; as for; with regard to
只要 as long as; so long as; provided that
有关 related; relevant; about; concerning
掉 fall; drop; lose; off
求 ask; beg; seek; request
以为 think; suppose; assume
以前 before; ago; formerly; previously
无法 unable; cannot
拉 pull; drag; haul
转 turn; change; transfer
嘛 a word that shows something is obvious
处 place; point; office; deal with
多少 how much; how many; somewhat
学 learn; study
管 manage; control; pipe; tube
回家 go home; return home
比较 compare; rather; relatively; quite
少 few; little; less
下来 come down; get down
曾 once; ever; formerly
过来 come over; come here
间 between; room
讲 speak; tell; explain; talk
因此 therefore; so; thus; as a result
份 portion; copy; part
定 set; decide; fix; order
那样 like that; that way; so
生 give birth; be born; raw; life
拍 take a picture; shoot; clap; pat
越 the more, as in "the more the better"
动 move; touch; act
算 count; calculate; consider
卖 sell
面 face; surface; side; noodles
男 male; man
至 to; until; reach
根据 according to; basis; foundation
靠 depend on; rely on; lean; near
女孩 girl
留 stay; keep; leave; remain
快乐 happy; joyful; joy; happiness
出去 go out; get out; out
卡 card; stuck; block
到底 on earth; after all; in the end; finally
突然 suddenly; sudden; abrupt; unexpected
嗯 hmm; uh-huh; yes
有点 a little bit; somewhat; kind of
愿意 willing; want; would
治疗 treat; treatment; therapy; cure
按 press; according to; push
每天 every day; daily; everyday
谈 talk; discuss; chat
哈 ha
报 report; newspaper; announce
挺 quite; pretty; very; straight
辆 a measure word for vehicles
弄 do; make; get; handle
生命 life
斯 a sound in foreign names
交 hand in; hand over; pay
绝对 absolutely; absolute; definitely
法 law; method; way
阿 a friendly sound before names and family words
便 then; convenient
套 set; cover; suit
曾经 once; ever; formerly; before
她们 they; them; their
应 should; answer; respond; agree
另外 in addition; another; besides; other
局 bureau; office; situation
派 send; group; pie; assign
宝贝 baby; darling; treasure; honey
一般 ordinary; generally; so-so; same
店 shop; store; inn
装 pretend; install; load; pack
主 main; host; owner
棒 great; excellent; stick; bar
令 make; order; command
酒 wine; alcohol; liquor; drink
作用 effect; function; role; action
眼 eye
未来 future
楼 building; floor
不管 no matter; regardless; whether
气 air; angry; gas; breath
全国 nationwide; the whole country
方 side; direction; square
规定 rule; regulation; set; stipulate
称 call; name; weigh
兄弟 brother; sibling
造成 cause; lead to; create
离 from; away from; leave
第 a sign that turns a number into first, second, third
只能 can only; have to
底 bottom; base; end
不是 no; not; isn't
查 check; investigate; search
提 mention; lift; carry; raise
尔 a sound in foreign names
字 character; word; letter; handwriting
单 single; list; bill; only
支 support; pay; branch
久 for a long time; long
不会 won't; can't; unlikely
教 teach; religion
仅 only; merely; just
股 stock; share; strand; thigh
感 feel; sense; feeling; touch
建立 establish; set up; build
放弃 give up; abandon; quit
表演 perform; performance; act; show
西 west; western
短 short; brief; lack
啥 what
不断 constantly; continuously; continuous
听说 hear; hear of; it is said
说明 explain; show; explanation; instructions
差 bad; poor; short of; difference
领导 leader; lead; leadership
身边 beside; at hand; around
而是 but; but rather; instead
机构 organization; institution; agency; mechanism
关 close; shut; turn off; pass
象 elephant; like; shape
俩 two; both
常 often; frequently; always; common
类 kind; type; class; category
亲 dear; kiss; relative; parent
样子 appearance; look; manner; shape
加油 come on, you can do it; refuel
清 clear; clean
待 stay; wait; treat
专业 professional; specialty; major
秒 second
打算 plan; intend; be going to
记 remember; note; record
轮 wheel; round; turn
无论 no matter; whatever
投 throw; cast; vote; invest
打开 open; turn on
就要 be about to; be going to; will
小姐 Miss; young lady
晚安 good night
左右 about; around; or so; left and right
上面 above; on; on top; upper
怎么办 what to do; what now
共 altogether; in total; together; common
经 through; after; by way of
享受 enjoy; enjoyment; pleasure
咱们 we; us; our
文 writing; article; language; text
呆 stay; dull; foolish
祝 wish; congratulate; bless
疯 crazy; mad; insane; wild
款 style; model; money; fund
于是 so; then; as a result; therefore
照 according to; shine; take a picture
不到 less than; under
层 layer; floor; level
火 fire; flame; hot
正确 correct; right; proper
通 go through; open; connect; understand
后面 behind; at the back; rear
腿 leg
相 each other; one another; mutual; appearance
舞 dance
怪 strange; odd; blame; monster
重点 focus; key point; emphasis; main point
病人 patient; sick person
心里 heart; mind; at heart
乱 messy; disorder; confused; chaos
导致 lead to; cause; result in
日子 day; date; life
正是 exactly; precisely; just
节 festival; holiday; section; joint
不行 no way; no good; won't do
商 business; commerce; trade; merchant
女士 lady; Ms; madam
错误 mistake; error; wrong; incorrect
呃 uh; um
冲 rush; dash
遍 time, as in "read it three times"; everywhere; all over
版 edition; version; page
整 whole; entire; sharp; fix
洗 wash; bathe; clean
想法 idea; thought; opinion
利 benefit; profit; advantage; sharp
以上 above; over; more than
一边 one side; at the same time; while
班 class; shift; team; squad
期 period; stage; issue; phase
感情 feeling; emotion; affection; love
痛 hurt; pain; ache; painful
反 opposite; against; reverse; anti-
相关 related; relevant; connected
推 push; put off
表 watch; form; chart
员 member; worker; staff
事业 career; undertaking
鬼 ghost; devil; spirit
若 if; as if; like
流 flow; stream; current
唔 hmm
毛 hair; fur; feather; wool
尼 a sound in foreign names; nun
姑娘 girl
输 lose; transport
时代 era; times; epoch
倍 times, as in "three times as big"
理论 theory; argue
藏 hide; conceal; store
进一步 further; one step further
室 room
架 shelf; frame; stand
瓶 bottle; vase; jar
代 generation; replace; era
左 left
颗 a measure word for small, round things
最高 highest; tallest; supreme; top
准 accurate; allow; exact; permit
木 wood; tree; wooden
受伤 injured; wounded; get hurt
测试 test
年代 decade; era
吃饭 eat; have a meal; dine
牌 card; brand; sign; tile
不够 not enough; insufficient
雷 thunder
落 fall; drop; go down; leave behind
闭 close; shut
亚 Asia; second; inferior; sub-
东 east; eastern
最好 best; had better
树 tree
科 department; subject; branch; section
调 adjust; tune; transfer; tone
不知 not know; unaware; have no idea
队伍 team; troops; line; ranks
操 operate; exercise; drill
封 seal; block; close
唯 only; alone
破坏 destroy; damage; ruin; destruction
价 price; value
交通 traffic; transportation; transport
既 since; both; now that; already
耶 yay; yeah; hooray
巴 a sound in foreign names
圈 circle; ring; loop; lap
安 safe; peaceful; calm; install
著名 famous; well-known; noted
那边 over there; there; that side
语 language; speech; word
品牌 brand; brand name; trademark
秀 show; elegant; graceful
替 for; replace; take the place of; instead of
开发 develop; exploit; open up
演 act; perform; play; put on
招 hire; recruit; beckon; trick
不得不 have to; be forced to
持续 continue; last; persist
饭 meal; rice; food
幅 a measure word for pictures and paintings
均 all; equal; average
大量 a lot of; plenty of; massive
配 match; go with; fit
出口 exit; export; outlet
科技 technology; science and technology
重大 major; significant; important
顿 a measure word for meals
一生 lifetime; all one's life
鸟 bird
建 build; establish; set up
疼 hurt; ache; pain
发挥 bring into play; perform; exert
抽 pull out; draw; smoke
星期 week
人士 person; people; public figure
回复 reply; answer; respond
胜 win; victory; beat
顶 top; peak; roof
背 back; carry on one's back; learn by heart
蓝 blue; indigo
案件 case; lawsuit
滚 roll; go away; boil
自我 self; ego
货 goods; cargo; commodity
出发 set off; set out; depart
射 shoot; fire; launch
钟 clock; bell; o'clock
急 urgent; anxious; in a hurry
合 combine; join; close; suit
宝 treasure; gem; jewel
样 kind; appearance; way
随便 whatever; casual; at random
罗 Luo, a surname
篇 a measure word for articles and essays
格 square; grid; compartment
现 now; present; appear
垃圾 trash; garbage; rubbish
他妈的 darn it; darn
客 guest; visitor; customer
初 beginning; first; early
博士 PhD; doctorate; doctor
医疗 medical; medical care
运 transport; carry; luck
黄 yellow
利益 benefit; interest; profit
看上去 look; seem; appear
多久 how long
升 rise; litre; promote
可怕 terrible; scary; horrible; awful
理 reason; pay attention to; put in order
处于 be in a certain state or position
集团 group; corporation; bloc
轻松 relaxed; easy; light
生意 business; trade; deal
以下 below; under; following
林 forest; woods; grove
究竟 on earth; after all; exactly
戏 play; drama; show
程序 program; procedure; process
切 cut; slice; chop
北 north
撞 hit; crash; run into
修 repair; fix; build
旁边 beside; nearby; side
每年 every year; yearly; annually
全面 comprehensive; overall; thorough
宣传 publicize; promote; publicity; propaganda
咯 a particle at the end of a sentence that shows something is obvious
警 police; alert; warn
厉害 amazing; awesome; fierce; severe
维 maintain; dimension
符合 conform to; match; accord with
般 like; sort; kind
人家 other people; others; household
答应 promise; agree; answer
算是 count as; be considered
情绪 emotion; mood; feeling
分别 separately; respectively; part; difference
较 relatively; comparatively; compare
编 edit; compile; weave
赶 hurry; rush; catch up with; drive away
立刻 immediately; at once; right away
最佳 best; optimal
军队 army; troops; armed forces
性感 sexy; sex appeal
不好意思 sorry; excuse me; embarrassed
摆 put; arrange; swing
大部分 most; majority; mostly
防 prevent; guard against; defend
颜色 color
指出 point out; indicate
困 sleepy; trap; difficulty
心中 in one's heart
学会 learn; master
良好 good; fine; favorable
考 test; take an exam; examine
对象 partner; target; object
部队 troops; army; armed forces; unit
吐 spit; vomit; throw up
奥 a sound in foreign names
旅游 travel; tour; tourism
高中 high school; senior high school
爆 explode; burst; pop
谢 thank
雨 rain
食品 food; foodstuff
帐 account; tent; curtain
发出 send out; give out; issue; emit
约会 date; appointment
韩国 South Korea
不然 otherwise; or else; if not
谈谈 talk about; discuss; chat
解 solve; untie; explain
觉 feel; sleep; sense
群众 people; crowd; the masses
圣 holy; sacred; saint
签 sign; label
美女 beauty; beautiful woman
是不是 whether or not; is it
及时 in time; timely; promptly
恭喜 congratulations; congratulate
领 lead; collar; receive
药物 medicine; drug; medication
赶紧 quickly; hurry up; right away
化 change; melt; turn into
烦 annoyed; annoy; bother
成立 establish; set up
灵 clever; effective; spirit
结 knot; tie; form
烂 rotten; rot; bad
双方 both sides; bilateral
可惜 what a pity; unfortunately
事儿 matter; thing; business
一 one; a; an
现代 modern; contemporary
恐怕 I'm afraid; probably; perhaps
赚 earn; make money; make a profit
阳光 sunshine; sunlight; sunny
该死 darn it; darn
毁 destroy; ruin; damage
打击 hit; strike; attack; crack down on
爽 refreshing; great; frank
剧 play; drama; show
毫无 without any; not at all
人才 talent; talented person
醉 drunk; intoxicated
混蛋 jerk; scoundrel; rascal
进展 progress; make progress; make headway
印 print; stamp; seal; mark
成长 grow up; grow; growth
存 save; deposit; store; exist
烟 smoke; cigarette; tobacco
治 treat; cure; govern
录 record; write down; copy
长官 officer; sir; commander
主席 chairman; chairperson; president
再说 besides; moreover; say again
嫁 marry
端 end; carry; hold
球队 team; sports team
盯 stare at; gaze at; watch closely
症 disease; illness
市民 citizen; city resident
游 swim; tour; travel
吸 inhale; suck; absorb
哟 oh
聊 chat; talk
华 China; Chinese; magnificent
提前 in advance; ahead of time; ahead
闹 noisy; make trouble; make a fuss
洞 hole; cave
炒 stir-fry; fry
铁 iron
专门 specially; specialized
淘汰 eliminate; knock out; weed out
盖 cover; lid; build
老人 elderly person; old person
列 list; line up; row; column
注 note; inject; pour into; bet
高级 advanced; senior; high-class
早就 already; long ago; long since
长期 long-term; long time
挑 pick; choose; provoke
面临 face; be faced with; be confronted with
分手 break up; breakup; part company
李 Li, a surname
吻 kiss
思考 think; ponder; reflect on
权力 power; authority
河 river; stream
供 supply; provide; offer
弹 play; bounce; bullet; flick
凭 rely on; on the basis of; depend on
泡 soak; bubble; foam
绝不 never; by no means; absolutely not
剩 remain; be left over
世 world; generation; lifetime; era
杀人 murder; kill; homicide
大会 conference; general meeting; convention
吉 lucky; auspicious
银 silver
资格 qualification; seniority
年轻人 young people; young person
似的 like; as if; as though
老公 husband
全世界 all over the world; whole world; worldwide
臭 smelly; stinky; stink
丰富 rich; abundant; plentiful
土 soil; earth; dirt
说法 statement; version; wording
什 what
能否 whether one can; can or cannot
屎 poop; feces
讯 news; message; information; interrogate
举办 hold; organize; host
好事 good thing; good deed
胖 fat; chubby; plump
念 read; read aloud; study; miss
缺 lack; be short of; scarce
批 batch; approve; criticize
影 shadow; film; image
页 page
并非 not; by no means
给予 give; offer; grant
案子 case; lawsuit
获 obtain; win; gain
扣 fasten; button; deduct
拼 spell; piece together; go all out
体验 experience
萨 a sound in foreign names
艘 a measure word for ships
放心 rest assured; feel relieved; be at ease; don't worry
糟 bad; terrible; mess
稍 slightly; a little; a bit
兵 soldier; troops; army
奶奶 grandma; grandmother
规划 plan; program
从没 never
服装 clothing; clothes; costume
伊 a sound in foreign names
家长 parent; guardian
绝 absolutely; cut off; extinct
莫 do not; no one
在乎 care; care about; mind
曲 song; tune; bent
喜 happy; like; be fond of
古 ancient; old
不如 not as good as; had better; inferior to
素 vegetarian; plain; white
各地 everywhere; various places
患 suffer from; fall ill with
骄傲 proud; pride; arrogant
托 hold up; entrust; support
瘦 thin; skinny; slim
一面 one side; while
题 question; problem; topic
区别 difference; distinguish; tell apart
跟踪 follow; track; tail
肯 willing; be willing to; agree
叫做 be called; be known as; call
勒 tighten; strangle; rein in
深入 in-depth; go deep into
凌晨 early morning; small hours
英 British; England; hero
枚 a measure word for coins, medals, and other small things
品 product; article; taste; grade
熊 bear
甲 first; armor; shell; nail
上市 come on the market; go public
洛 a sound in foreign names
新鲜 fresh; new
退出 quit; exit; withdraw
民族 ethnic group; nation; nationality
他人 others; other people; another person
产 produce; give birth; lay
真心 sincere; sincerity; sincerely
露 dew; show; reveal
末 end; last; final
呐 a particle at the end of a sentence that adds emphasis
摸 touch; feel; stroke
白色 white
位于 be located in; lie; be situated in
登 climb; ascend; publish
呵呵 haha; chuckle
丽 beautiful
仔 young animal; boy
使得 make; cause
相对 relative; relatively; opposite
炸 explode; blow up; deep-fry; bomb
送给 give; send; present
莱 a sound in foreign names
承受 bear; endure; withstand
都会 will all; can all; city
形 form; shape; appearance
含 contain; include; hold in the mouth
报警 call the police; report to the police
清理 clean up; clear up; tidy up
培训 training; train
平时 usually; normally
恋 love; be in love; be attached to
库 warehouse; storehouse
陈 Chen, a surname
顺 smooth; along; follow
联 unite; join; connect; link
码 code; number; size; yard
成交 deal; make a deal; close a deal
维护 maintain; protect; defend
野 wild; field; open country
主义 ideology; doctrine; -ism
模 model; mold; imitate
提升 improve; promote; raise
婴儿 baby; infant
展 exhibition; display; spread out
韩 South Korea; Korean
望 look; hope; expect
迪 a sound in foreign names
用于 be used for; use for; use in
成本 cost; production cost
保安 guard; security guard
推进 advance; push forward; promote
创 create; start; achieve
召开 hold; convene
族 ethnic group; clan; race
届 session; term
袋 bag; pocket; sack
造型 shape; style; look
预计 expect; estimate; predict
赶到 arrive; rush to; hurry to
测 measure; test; survey
趟 a measure word for trips; trip
主持人 host; presenter; MC
拜 worship; bow; pay a visit
掌 palm; paw; control
利润 profit
机关 agency; government office; mechanism
全新 brand-new; completely new
带走 take away
开展 carry out; launch; develop
详细 detailed; in detail
好久 for a long time; long time; quite a while
接下来 next; then; after that
旁 beside; side; other
订 order; book; subscribe
引 lead; attract; cause; quote
云 cloud
闪 flash; dodge; sparkle
评委 judge; judging panel
眼神 look in one's eyes; expression in one's eyes
今后 from now on; in the future
做法 method; way; practice
灰 grey; ash; dust
盒 box; case
状 shape; state; condition
称为 be called; be known as; call
晕 dizzy; faint; pass out
森 forest
不在乎 not care; not mind
情感 emotion; feeling
发射 launch; shoot; emit
并不 not; not really; not at all
显 show; appear; obvious
扯 pull; rip; chat
不许 not allow; must not; forbid
斗 fight; struggle; compete
争 compete; fight over; argue
摔 fall; fall down; throw down
小时候 as a child; in one's childhood
质 quality; nature; substance
干吗 why; what for
划 row; scratch; mark off
整体 whole; entirety; overall
蒙 cover; deceive; Mongolia
把握 grasp; seize; confidence
司 department; take charge of; manage
踩 step on; tread; trample
没事 all right; never mind; no problem
挤 squeeze; crowded; push
职 duty; job; position
顺便 by the way; in passing
激烈 fierce; intense; violent
虫 insect; bug; worm
熟 ripe; familiar; mature
平安 safe and sound; safe; peaceful
局长 director; bureau chief
性格 personality; character; temperament
遭 suffer; meet with; encounter
往往 often; usually; tend to
帽子 hat; cap
士 scholar; soldier; person
药品 medicine; drug
告 tell; sue; inform
曼 a sound in foreign names
分开 separate; split; apart
体现 reflect; embody; show
咪 meow; kitty
泰 Thai; peaceful; safe
环节 stage; link; step
耳 ear
回报 return; repay; reward
咱 we; us; our
杰 outstanding; hero
属 belong to; category; genus
武装 armed; weapons; equip
静 quiet; calm; still
丹 red; pill
档 file; grade; gear
动手 get to work; start; hit
摇 shake; rock; wave
致 cause; lead to; send
苏 Su, a surname; Soviet
春 spring
聚 gather; get together; assemble
胡 Hu, a surname; recklessly
挡 block; keep off; get in the way
宫 palace; temple
主持 preside over; host; take charge of
心灵 soul; spirit; heart
大大 greatly; enormously
受害者 victim
丁 Ding, a surname; a small cube of food
栋 a measure word for buildings
耳朵 ear
夫妇 couple; married couple; husband and wife
创意 creativity; original idea; creative
和谐 harmony; harmonious
提示 hint; prompt; cue
绕 go around; make a detour; coil
一阵 a while; gust
广 wide; broad; extensive
大师 master
增强 strengthen; enhance; increase
饼 pancake; flatbread; cookie
涨 rise; go up; swell
腰 waist; lower back
体内 inside the body
呈 show; submit; present
喷 spray; spurt; squirt
营 camp; battalion
势 power; momentum; situation
判 judge; decide; sentence
稳 steady; stable; firm
即便 even if; even though
读书 study; read; go to school
罢了 that's all; only; nothing more
匹 a measure word for horses and cloth
担 carry; shoulder; take on
老大 eldest child; boss
录像 video; video recording; videotape
交往 associate with; date
扮演 play the role of; play; act as
开口 start to speak; open one's mouth
身材 figure; build
尽力 do one's best; try one's best; try hard
然 so; however; like that
远远 by far; far away; far off
影片 film; movie
邪恶 evil; wicked; sinister
相处 get along; spend time together
酸 sour; acid
大声 loudly; aloud; loud
财务 finance; financial affairs; financial
蛮 quite; very; rough
偶 by chance; pair; idol
看出 see; notice; make out
佳 good; fine; excellent
信仰 faith; belief; believe in
洗澡 take a bath; take a shower; bathe
运作 operate; work; function
尚 still; yet
期望 expect; hope; expectation
受不了 can't stand; can't bear; unbearable
局面 situation; state of affairs
巨 huge; giant; enormous
大事 big event; important matter
拆 take apart; tear down; tear open
指控 accuse; accusation
汉 Han Chinese; Chinese; man
黑人 Black person
无所谓 not care; be indifferent
走向 move toward; head for; trend; direction
扇 fan; slap
夫妻 couple; husband and wife; married couple
画面 picture; image; scene
当事人 person involved; party concerned
佬 guy; fellow; man
踏 step on; tread; set foot on
乖 well-behaved; good; obedient
注定 be destined to; be bound to
协调 coordinate; harmonize; harmonious
证券 stocks and bonds; securities
裤 pants; trousers
减 reduce; subtract; minus
天下 world; the whole world
扎 tie; pierce
密 dense; secret; close
细 thin; slender; fine
後 after; behind; later
京 Beijing; capital
车子 car; vehicle
完善 perfect; improve; complete
战胜 defeat; beat; overcome
变态 abnormal; perverted
少年 teenager; boy; youngster
询问 ask; inquire
说道 say
当成 treat as; regard as; take for
旅 travel; trip; brigade
温柔 gentle; tender; soft
一时 for a while; for the moment; temporarily
论 discuss; theory; talk about
担任 serve as; hold the post of; take charge of
开门 open the door; open
小学 elementary school; primary school
骗子 cheat; swindler; liar
大哥 older brother; big brother; eldest brother
晒 dry in the sun; sunbathe; share online
播 broadcast; sow; spread
体会 realize; understand; learn from experience
粘 stick; glue; sticky
撒谎 tell a lie; lie
豆 bean; pea
佛 Buddha; Buddhism
井 well
桶 bucket; barrel; pail
出于 out of; due to; stem from
设计师 designer
著 write; famous
嫌疑人 criminal suspect; suspect
玩意 thing; stuff; toy
大众 general public; masses; popular
涂 smear; spread; paint
股份 stock; share; stake
俄 Russia; Russian
判决 verdict; judgment; sentence
功夫 kung fu; skill; effort
主角 main character; protagonist; leading role
一部分 part; portion
乔 Qiao, a surname; a sound in foreign names
居 live; reside; residence
总部 headquarters; head office
欢乐 joy; joyful; happiness
轿车 car; sedan
基于 be based on; on the basis of
怀念 miss; cherish the memory of; think of
夹 clip; press between; pinch
买卖 business; buying and selling; trade
出售 sell; for sale; offer for sale
指示 instruction; order; instruct; indicate
难受 uncomfortable; unwell; sad
戒 give up; quit; guard against
协助 assist; help; aid
敲 knock; tap; strike
瓦 tile; watt
得了 all right; that's enough
议员 congressman; senator; member of parliament
哪些 which; which ones
思维 thinking; thought
坑 hole; pit; hollow
传奇 legend; legendary; romance
吃惊 surprised; amazed; shocked
堵 block; block up; stop up
小小 tiny; very small; little
遵守 obey; observe; abide by; comply with
放手 let go; let go of; give up
鲁 Lu, a surname; a sound in foreign names
监管 supervise; regulate; oversee
留给 leave to; set aside for
不止 more than; not only; without end
血管 blood vessel; vein; artery
填 fill in; fill; fill out; stuff
抓紧 hurry up; hold tight; lose no time
身后 behind; after death
艾 Ai, a surname; a sound in foreign names
生长 grow; grow up
阵 a measure word for short periods
策划 plan; plot; scheme
会见 meet; meet with
上网 go online; surf the Internet; use the Internet
眼镜 glasses
轻易 easily; lightly; rashly
兼 at the same time; and also; part-time
施 carry out; apply; give
牵 lead; pull; hold hands
跨 cross; step across; straddle
演唱会 concert
大道 avenue; boulevard; main road
高手 expert; ace
公正 fair; impartial; justice
天才 genius; talent; gift
趁 take advantage of; while
一点 a little; a bit; some
稍微 slightly; a little; somewhat
头脑 mind; brain; intelligence
联络 contact; get in touch with; liaison
郎 young man; husband
规矩 rule; custom; well-behaved
事务所 office; firm; agency
文字 writing; character; written language; text
星球 planet; star; heavenly body
查看 check; look over; examine
秋 autumn; fall
免 exempt; avoid
保佑 bless
转身 turn around; turn round
赞 praise; great; like
打扮 dress up; dress; put on makeup
代理 agent; act for; proxy
玫瑰 rose
回归 return; go back; regression
宗 ancestor; clan; sect
播放 play; broadcast
脾气 temper; temperament
挥 wave; wield; swing
商量 discuss; talk over; consult
诱惑 temptation; tempt; lure; seduce
消灭 wipe out; destroy; eliminate
贱 cheap; lowly; despicable
没法 can't; have no way to
哪怕 even if; even though
目 eye; item; purpose
淡 bland; light; weak; pale
烦恼 worry; trouble; worried
专 special; specialized; expert
喽 a sign that something has happened or is about to
复 again; repeat; return
灭 extinguish; go out; wipe out
贝 shell; shellfish
园 garden; park
甚 very; extremely; even
败 lose; fail; defeat
沉 sink; heavy; deep
乐意 willing; be happy to
妙 wonderful; clever; ingenious
菲 a sound in foreign names
说不定 maybe; perhaps
黄色 yellow
冬 winter
铺 spread; lay; pave; shop
可不 exactly; that's right; you bet
棵 a measure word for trees and plants
总裁 president; CEO; chairman
色彩 color; coloring; hue
男女 men and women; male and female
咋 how; why
认定 firmly believe; determine; conclude
热爱 love; be passionate about; devotion
梅 plum; plum blossom
干活 work
粗 thick; rough; coarse
挣 earn; make; struggle free
火灾 fire; blaze
难度 difficulty; level of difficulty
驻 be stationed; stay
仓 warehouse; storehouse; barn
论文 thesis; paper; dissertation; essay
规律 regular pattern; law; regular
熬 simmer; boil; endure; stay up late
救援 rescue; relief; save
不安 uneasy; anxious; nervous
巧 skillful; clever; by coincidence
倒是 actually; though; on the contrary
令人 make people; make someone feel
着急 worried; anxious; in a hurry
喜爱 like; love; be fond of; favorite
手下 subordinate; underling; under
足以 enough to; sufficient to
毛病 problem; fault; bad habit; defect
浪 wave
东京 Tokyo
摄 take a photo; shoot; absorb
姓名 full name; name
距 distance; away from; from
很多 many; much; a lot of
须 must; have to; beard
此刻 now; at this moment; at present
一下子 all at once; suddenly; all of a sudden
极大 enormous; greatly; huge
收回 take back; withdraw; recall
保密 keep secret; keep a secret; confidential
讨 ask for; beg for; demand; discuss
话说 speaking of; it is said that; by the way
有空 have time; free; available
场面 scene; occasion; spectacle
航 sail; fly; navigate
庭 courtyard; court
伦 a sound in foreign names
素质 quality; ability; character
晋级 advance; qualify; be promoted
四处 everywhere; all around; all over the place
前来 come; come over; arrive
品种 variety; breed; kind
指纹 fingerprint
妮 a sound in girls' names
不怕 not afraid; fearless
脱离 break away from; separate from; get out of
漫画 comic; cartoon; manga
更新 update; renew; renewal
爱人 spouse; husband or wife; lover
好听 pleasant to hear; nice
推广 promote; popularize; spread
早点 a bit earlier; breakfast
播出 broadcast; go on air
寸 inch
干脆 simply; just; straightforward
凯 a sound in foreign names
约定 agree; arrange; agreement; promise
决不 never; by no means; under no circumstances
布什 George W. Bush; George H.W. Bush
维修 repair; maintain; maintenance
桩 a post driven into the ground; a measure word for events
近期 recent; in the near future; soon
出场 appear; come on stage; enter the game
驾 drive; steer; ride
残 incomplete; disabled; remaining
扑 pounce on; rush at
搭配 match; pair up; go together
一向 always; all along
上下 up and down; about; or so
弥补 make up for; compensate for; remedy
伯 uncle; father's elder brother
飞船 spaceship; spacecraft; airship
扶 help up; support; hold on to
捐 donate; contribute; give
埃 a sound in foreign names
混合 mix; blend; mixture
口味 taste; flavor; preference
渠道 channel; means
烫 hot; burn; scald
摇滚 rock and roll; rock music
检察官 prosecutor; public prosecutor
说说 talk about; say
相应 corresponding; relevant; appropriate
陌生 unfamiliar; strange
保守 conservative
商务 business; commerce
罐 jar; can; tin
骨头 bone
国会 congress; parliament
仪 instrument; ceremony; appearance
办理 handle; deal with; go through
困扰 trouble; bother; disturb
特工 secret agent; agent; spy
地产 real estate; property; land
休闲 leisure; relaxation; casual
川 river; Sichuan
广大 vast; extensive; widespread
告别 say goodbye; bid farewell; leave
有意 intend; intentionally; interested in
失误 mistake; error; slip
病例 case; medical case
暴 violent; cruel; sudden
来讲 as far as someone is concerned
闯 rush; break into; barge in
貌似 seem; appear to be; seemingly
现有 existing; available; current
吸血鬼 vampire; bloodsucker
略 slightly; brief; omit
快要 about to; soon
全家 the whole family
高层 high-level; senior management; high-rise
故 therefore; reason; incident
怒 anger; angry; fury
亲人 family member; loved one; close relative
合格 qualified; up to standard; pass
高潮 climax; high tide
乡 countryside; township; hometown
拼命 desperately; with all one's might; do one's utmost
阁下 Your Excellency; sir
唐 Tang dynasty; Tang, a surname
在内 including; included; inside
妆 makeup
倒霉 unlucky; out of luck; have bad luck
辩护 defend; plead
优先 priority; take precedence; first
委 entrust; appoint; committee
常规 routine; conventional; common practice
预 in advance; beforehand
备 prepare; equip; get ready
冠 crown; hat; champion
意志 willpower; will; determination
采 pick; collect; gather
处在 be in; be situated at
布置 arrange; decorate; set up; assign
上演 stage; perform; put on; show
阳 sun; positive; yang
切除 remove; cut out; excise
高校 university; college
指定 designate; appoint; assign
法规 regulation; law; statute
哎呀 oh no; oh dear; oops
飘 float; drift; flutter
低于 below; lower than; under
老头 old man
马克 Mark, a man's name
前途 future; prospects
优惠 discount; special offer; preferential
新人 newcomer; newlywed; new talent
婊子 a mean woman
无效 invalid; ineffective
发达 developed; advanced; flourishing
钉 nail; pin; staple
干掉 kill; get rid of; finish off
交谈 talk; chat; converse
通话 phone call; talk on the phone
塑料 plastic
理智 rational; sensible; reason
确 indeed; certain; true
正当 proper; legitimate; just when
办事 get things done; run errands; handle affairs
弗 a sound in foreign names
争夺 compete for; fight over; contend for
共有 share; have in total
幸 lucky; fortunately; luck
艺 art; skill
出局 be out; be eliminated
理性 rational; reason; rationality
兹 a sound in foreign names
功 achievement; merit; effort
竞赛 competition; contest; race
打工 work; work part-time; do odd jobs
看好 be optimistic about
呦 oh; hey
爱好 hobby; interest; be fond of
当晚 that night; that evening
晃 sway; shake; flash past
度假 go on vacation; be on holiday
金额 amount; sum of money
汇 transfer money; converge
上车 get on; get in; board
走开 go away; walk away
师傅 skilled worker; master; driver
残酷 cruel; brutal; harsh
朵 a measure word for flowers and clouds
签字 sign; signature
评 comment; review; judge
帕 handkerchief; kerchief
浓 thick; strong; dense
大规模 large-scale; mass; massive
妻 wife
毫无疑问 without a doubt; undoubtedly; no doubt
起飞 take off; lift off
尽情 to one's heart's content; freely; as much as one likes
尊 respect; honor; senior
认可 approve; recognize; accept; approval
嘲笑 laugh at; mock; ridicule; make fun of
杜 Du, a surname
玛 a sound in foreign names
每日 daily; every day
诞生 be born; come into being; birth
人选 candidate; choice
录取 admit; accept; enroll
进程 process; course; progress
导 guide; lead; direct
麻 numb; hemp; linen
用品 supplies; goods
狠狠 fiercely; severely; hard
牢 prison; firm; secure
粮食 grain; food
底下 under; below; beneath
毁灭 destroy; ruin; perish
力气 strength; physical strength; effort
为主 mainly; primarily
来说 as far as someone is concerned
尖叫 scream; shriek
扁 flat
标记 mark; sign; tag
串 string; bunch; skewer
眼光 taste; judgment; vision; insight
传来 be heard; come from
逐步 gradually; step by step
掏 take out; pull out; dig out
一流 first-class; top-notch
群体 group; community
小型 small-scale; small; miniature
见鬼 darn it; what on earth
筹 raise; prepare; chip
提问 ask a question; question
总体 overall; on the whole; general
岩 rock; cliff
礼拜 week; worship; church service
琴 piano; musical instrument
运营 operate; run; operation
危害 harm; endanger
重组 restructure; reorganize; recombine
讲述 tell; talk about; narrate
到了 have arrived; be here; at last
闷 stuffy; bored; gloomy
呵 ha; oh
妳 you
礼貌 politeness; polite; manners
精灵 elf; fairy; spirit
精心 carefully; meticulous; elaborate
显著 significant; notable; remarkable
见识 experience; knowledge; insight
吻合 match; fit; coincide
部署 deploy; deployment; arrange
伸出 stretch out; extend; reach out
鉴于 in view of; considering; given that
程 journey; distance; procedure
本事 ability; skill
大厦 building; mansion; tower
海岸 coast; shore
峰 peak; summit
谱 sheet music; chart; spectrum
揭晓 announce; reveal; make known
小事 small matter; trivial matter; trifle
电台 radio station
着手 set about; start; begin
得以 be able to; can
深深 deeply; profoundly
沾 be stained with; touch; moisten
撤 withdraw; retreat; remove
不明 unknown; unclear
赔 compensate; pay for; lose
训 scold; lecture; train
罪名 accusation; charge; crime
押 pledge; detain; bet
意味 mean; meaning; implication
毫不 not at all; not in the least
莎 a sound in foreign names
歪 crooked; askew; tilted
关门 close the door; close; shut
储 store; save
取代 replace; take the place of; supersede
纯粹 pure; purely; sheer
丧失 lose; forfeit
妖 demon; monster; evil spirit
出手 make a move; take action; sell off
一点儿 a little; a bit; some
周日 Sunday
幢 a measure word for buildings
奈 a sound in foreign names
舍 give up; house; dormitory
职务 position; post; job
贱人 a nasty person
偶然 by chance; accidental; accidentally
颁奖 present an award; give out a prize
白人 white person
珠宝 jewelry; jewel
情侣 couple; lovers
细菌 bacteria; germ
衫 shirt; top; garment
於 in; at; from
英镑 pound; pound sterling
接收 receive; accept; take over
肌 muscle; flesh
会长 president; chairman
高于 higher than; above; exceed
丫 girl; fork
模样 appearance; look
撕 tear; rip; tear up
闲 free; idle
周边 surrounding area; nearby; peripheral
转向 turn to; change direction
消 disappear; eliminate; remove
犹太人 Jewish person
前后 before and after; around; front and back
海上 at sea; maritime
吾 I; my
场地 venue; site; field; space
演绎 perform; interpret; deduce
扩散 spread; diffuse
沮丧 depressed; frustrated; discouraged
丝毫 in the slightest; at all
时报 Times, in names of newspapers
台词 lines; dialogue
游行 parade; demonstration; protest march
行驶 drive; travel; run
肚 belly; stomach; tripe
玛丽 Mary
出卖 betray; sell out; sell
性能 performance; function
建成 finish building; complete; build
靓 pretty; beautiful; good-looking
挖掘 dig; excavate; explore
缺陷 defect; flaw; shortcoming
妓女 prostitute
池 pool; pond
救助 help; rescue; aid
缘 fate; reason; edge
老子 Laozi
恤 T-shirt; pity; give relief
碎片 fragment; piece; shard
圣诞老人 Santa Claus; Father Christmas
呗 a particle that shows something is obvious
斤 half a kilogram, a Chinese unit of weight
都市 city; metropolis
瞄准 aim at; target; aim
捞 fish out; scoop up
命名 name; christen
炮 cannon; gun; artillery
先后 one after another; successively; in succession
氏 family name; clan
亩 a Chinese unit of area, about a sixth of an acre
虚 empty; weak; false
狂欢 party; carnival; celebrate wildly
分布 distribution; be distributed; spread
身上 on one's body; on one
客厅 living room; drawing room
榜 list; ranking; charts
陷阱 trap; pitfall
异性 opposite sex
赋予 endow; give; grant
天上 in the sky; in heaven; heavenly
封闭 seal off; closed; close down
温馨 warm; cozy; sweet
纠正 put right; correct
离去 leave; depart; go away
蛋白 protein; egg white
不停 nonstop; constantly; without stopping
捉 catch; capture; grab
券 coupon; voucher; ticket
与众不同 out of the ordinary; unique; stand out
老朋友 old friend
拦 block; stop; flag down
严 strict; severe; tight
关掉 turn off; switch off; shut off
用心 carefully; with care; motive
引进 introduce; bring in; import
大奖 grand prize; top prize; jackpot
国土 territory; national land
奉献 devote; dedicate; dedication
番 a measure word for actions and efforts
伪装 disguise; pretend; camouflage
前景 prospect; future; foreground
想见 want to see; want to meet
废物 trash; waste; good-for-nothing
大火 big fire; blaze
只有 only; only have; only if
住手 stop; stop it; hands off
堪 endure; can; be worthy of
融合 merge; blend; integrate; fusion
解雇 dismiss; lay off; fire
超人 superman; superhuman
损 damage; harm; lose
不惜 not hesitate to; at the cost of
掩护 cover; shield; protect
兮 a particle in classical Chinese poems
盛 flourishing; grand; dish out
胆 courage; gall bladder
萌 cute; adorable; sprout
回收 recycle; recover; take back
由此 from this; thus; therefore
念头 idea; thought
证件 identification; papers; certificate
瞒 hide; conceal; keep secret
行事 act; behave; handle things
抵 reach; resist; press against
大叔 uncle; middle-aged man
宁 would rather; peaceful; quiet
邪 evil; wicked; strange
认同 agree with; identify with; recognize
赞同 approve of; agree with; endorse
面子 face; reputation; dignity
临 face; be about to; arrive
教会 church; teach
依法 according to law
阳性 positive; masculine
吸引力 attraction; appeal; attractiveness
紧密 closely; close; tight
哭泣 cry; weep; sob
美食 delicious food; fine food
逮 catch; capture; arrest
壮 strong; robust; strengthen
骚扰 harass; disturb; harassment
意愿 wish; will; desire
殿下 Your Highness
热闹 lively; bustling
营业 open for business; do business
主张 advocate; stand for; view
来着 a particle used when trying to recall something
刘 Liu, a surname
地步 extent; point; degree
噗 puff; pop; pfft
吴 Wu, a surname
实习 internship; do an internship; practice
发给 send to; give out; issue
留意 pay attention to; look out for; keep an eye on
痕 mark; trace; scar
即可 that will do
席 seat; mat; banquet
缩 shrink; withdraw; pull back
预定 book; reserve; schedule
同胞 compatriot; fellow countryman; sibling
谎 lie
安心 at ease; feel relieved; secure
精英 elite
出名 famous; well-known; become famous
征 recruit; levy; seek
有助于 be helpful to; contribute to; help
销量 sales; sales volume
驾车 drive; drive a car
来电 incoming call; phone call
锦标赛 championship; tournament
悲哀 sad; sorrowful; sorrow
采购 purchase; buy; procure
犯规 foul; break the rules
个别 individual; a few; one or two
途中 on the way; en route
下车 get off; get out of a car
会面 meet; meeting
电源 power supply; power source
担心 worry; worried; anxious
披 drape over one's shoulders; put on
多种 many kinds of; various
上台 go on stage; take office
外界 outside world
人间 human world
打球 play ball games
复制 copy; duplicate; reproduce
东北 northeast; northeastern
滚开 go away; get lost
王八蛋 jerk; scoundrel
鬼子 enemy soldier; invader
两个 two
二 two; second
人民代表大会 people's congress
百科 encyclopedia; encyclopedic
最大 biggest; largest; maximum
一声 sound; shout; first tone
亿元 a hundred million yuan
不敢 dare not; be afraid to
甚么 what
一条 one; strip; piece
这次 this time
一位 one; one person
一句 sentence
一天 one day; day
师父 kung fu master; teacher
三个 three
很大 very big; large
鄂 short name for Hubei
脸上 on one's face
作出 make; come up with
一年 one year; year
人民代表大会常务委员会 standing committee of the people's congress
二人 two people
忽 suddenly; neglect
辖 govern; administer
问道 ask
万元 ten thousand yuan
两种 two kinds
一块 piece; together; one yuan
一片 piece; slice; stretch
一只 one
还要 still need; also want; even more
看着 look at; watch
公元 AD; CE
手中 in one's hands
封建 feudal; feudalism
若干 several; some; a number of
坐在 sit
放在 put; place
墓 tomb
一座 one
一件 one; piece
接着 then; next; go on
身子 body; health
一级 first-class; level one
一场 one
臣 minister; official
三年 three years
一中 No. 1 Middle School
研制 research and develop
全国人大 National People's Congress
岗 job; post; sentry
一家 family; whole family; one family
长安 Chang'an, the old name of Xi'an
一步 step; one step
人大代表 deputy to the people's congress
朝廷 imperial court; royal court
不肯 refuse; be unwilling to
不好 bad
万吨 ten thousand tons
各项 various; each
一系列 a series of; series
检察长 chief prosecutor
一名 one; one person
生于 born in
手里 in one's hand
不想 do not want; do not feel like
人大常委会 standing committee of the people's congress
四个 four
一批 batch; group
尚书 minister in imperial China
四大 four great; four major
北平 Beiping, an old name of Beijing
这件 this; this one
当下 now; at present; at once
五年 five years
忌 avoid; abstain from; fear
藕 lotus root
大明 Ming dynasty
最早 earliest; first
第一个 first; first one
弦 string; bowstring; chord
国民 citizen; people
长江大桥 Yangtze River Bridge
明朝 Ming dynasty
一支 one
太庙 Imperial Ancestral Temple
一页 page; one page
宫廷 palace; royal court
湘 short name for Hunan
几句 a few words
两年 two years
不在 not here; absent; away
一份 portion; copy; share
康熙 Kangxi Emperor
两位 two; two people
志 ambition; aspiration; record
废除 abolish; cancel; repeal
国有 state-owned; nationalized
占领 occupy; capture; seize
郭 Guo, a surname
做出 make; produce
大桥 bridge; big bridge
仗 battle; war; rely on
亿美元 a hundred million dollars
微微 slightly; faintly
这场 this
中共 Communist Party of China
三峡 Three Gorges
脉 pulse; vein; artery
赵 Zhao, a surname
一股 a burst of; a stream of
本次 this time; this
过渡 transition; interim
午门 Meridian Gate
八年 eight years
头上 on one's head; overhead
鱼类 fish
一部 one
雄 male; grand; powerful
编制 draw up; compile; weave
当选 be elected
两岸 both sides; both banks
银鱼 whitebait
一项 item; one item
袁 Yuan, a surname
秦 Qin dynasty; short name for Shaanxi
亭 pavilion; kiosk
此后 after that; since then
想着 think of; keep in mind
一招 trick
一根 one
县长 county magistrate
执政 be in power; govern; rule
江湖 world of martial arts heroes; rivers and lakes
跃 jump; leap
政协 Chinese People's Political Consultative Conference
这话 these words
总面积 total area
养殖 breed
四年 four years
半天 half a day; a long time
近代 modern times
可见 it is clear that; visible
两只 two
做好 do well; finish; get ready
无不 all; without exception
司令 commander
一回 once
不让 not let; not allow; forbid
说完 finish speaking
留在 stay; remain
更好 better
轿 sedan chair
中央人民政府 Central People's Government
最低 lowest; minimum
此人 this person
赏 reward; enjoy; admire
两天 two days
役 military service; battle
一遍 once
像是 seem; look like
有没有 is there; do you have
国家机关 government agency; state organ
自行 by oneself; on one's own
一顿 one meal
徐 Xu, a surname; slowly
递 pass; hand over
桌上 on the table
下岗 be laid off; lose one's job
城里 in town; in the city
五一 May Day; International Workers' Day
两条 two
落实 implement; carry out; put into practice
攻关 tackle a key problem
三分 three points; three minutes; somewhat
指着 point at
水中 in the water
一门 one
土司 toast; local chief
孙中山 Sun Yat-sen
曹 Cao, a surname
纲 outline; guiding principle
创办 establish; set up; start
日前 a few days ago
陆 land; shore
城内 in the city
高等 advanced
战机 fighter plane
车程 travel time by car; drive
以北 north of
黑鱼 snakehead fish
小小的 tiny; small
床上 in bed; on the bed
一颗 one
课题 research topic; subject; problem
旅游区 tourist area
一群 group; crowd; flock
万美元 ten thousand dollars
回族 Hui people
瞧瞧 take a look; look
中国队 Chinese team
创建 establish; set up; create
所长 head of an institute; strong point
魏 Wei, a surname
嘴里 in one's mouth
名牌 famous brand; name brand
基层 grass roots; basic level
大致 roughly; more or less; approximately
步兵 infantry; infantryman; foot soldier
津 short name for Tianjin; saliva
突 suddenly; dash; stick out
全长 total length; overall length
手上 in one's hands; on one's hand
这时候 at this moment; now
屋里 in the room; indoors
那位 that; that person
法制 legal system
杖 stick; cane
负责制 responsibility system
慌 panic; flustered
贾 Jia, a surname
轰 bang; boom; bombard
抬头 look up; raise one's head
两名 two people
送到 deliver; send to
宫中 in the palace
利害 pros and cons; gains and losses
装甲 armor; armored
亲兵 bodyguard; personal guard
五个 five
水系 river system; water system
十八年 eighteen years
当今 nowadays; today; present
我军 our army; our troops
中外 Chinese and foreign; at home and abroad
可用 available; usable
选拔 select; choose
南京长江大桥 Nanjing Yangtze River Bridge
十五年 fifteen years
比重 proportion; share; specific gravity
一个月 one month; a month
点点头 nod
船舶 ship; vessel; boat
乃是 be; be none other than
出土 unearth; dig up; excavate
上游 upstream; upper reaches
截至 as of; until; by
军民 soldiers and civilians; army and people
一双 pair; a pair of
背上 on one's back
微软 Microsoft
疏 sparse; thin; scattered
瞪 glare; stare
全党 the whole Party
风光 scenery; view; sight
家中 at home; in the family
大国 great power; major power; big country
几种 several kinds; a few kinds
境界 realm; state; boundary
潜 dive; hidden; latent
这方面 in this respect; this aspect
广西 Guangxi
此处 here; this place
半晌 quite a while; a long time
固 solid; firm; strong
次日 next day; the following day
精华 essence; the best part; cream
名片 business card; visiting card
标语 slogan; poster; banner
必定 certainly; surely; be bound to
何处 where
团长 regimental commander; head of a delegation
勾 tick; hook; entice
眼里 in one's eyes
开封 Kaifeng
愣 stunned; dumbfounded; stare blankly
城外 outside the city
述 tell; state; narrate
统帅 commander; commander in chief
态 state; condition; form
一夜 one night; overnight
用力 exert oneself; use one's strength; hard
饶 forgive; spare; let off
直至 until; up to
大体 generally; on the whole; roughly
大队 brigade; battalion; large group
不难 not difficult; easy
小人 villain; mean person
辟 open up; refute
六年 six years
两代 two generations
中等 medium; average
十大 top ten
多半 mostly; most likely; probably
历时 last; take
口中 in one's mouth
身旁 at one's side; beside one
大幅 substantially; sharply; by a large margin
汉语 Chinese; Chinese language; Mandarin
单行 one-way; single line
同期 same period; at the same time
以南 south of; to the south of
受命 receive orders; be appointed
北京城 Beijing; the city of Beijing
以致 so that; with the result that
远处 in the distance; far away
团子 dumpling; rice ball
无奈 have no choice; helpless
脚下 under one's feet; at the foot of
深受 deeply; greatly
墙上 on the wall
风景区 scenic area; scenic spot
内力 internal force; inner strength
誉为 be known as; be praised as
郑 Zheng, a surname
怀里 in one's arms
衔 hold in the mouth; rank; title
越是 the more
山上 on the mountain; up the hill
燕 swallow
综合性 comprehensive; integrated
帖 invitation; note; post
各族 all ethnic groups
创业 start a business; start an enterprise
悄悄 quietly; secretly; stealthily
第二个 second; the second one
粒子 particle
前去 go; go to; leave for
全国政协 CPPCC National Committee
点儿 a little; a bit; some
试试 try; give it a try
想想 think; think about
某个 some; a certain
哥们 buddy; pal; mate
听听 listen; listen to
会儿 moment; while
一刻 moment; quarter
神父 priest; father
说实话 honestly; to tell the truth; frankly
干杯 cheers; bottoms up; drink a toast
问问 ask
牧师 pastor; minister; priest
我会 I will; I can
警长 sheriff; police chief
车上 in the car; on the bus; on the train
留下来 stay; remain; stay behind
猜猜 guess
趴下 get down; lie face down
聊聊 chat; have a chat
见见 meet; see
退后 stand back; step back; get back
没事儿 never mind; it's okay; no problem
谢天谢地 thank goodness; thank heavens; thank God
救救 save; help
查查 check; look up; look into
洗手间 restroom; bathroom; toilet
一分 one point; one cent; penny
一团糟 mess; complete mess; chaos
一整天 all day; the whole day
完蛋 doomed; finished; done for
对劲 right; normal
坐牢 be in prison; go to prison; be in jail
管用 effective; useful; work
光临 visit; come; be present
哥们儿 buddy; pal; mate
调查局 bureau of investigation
你家 your home; your house; your family
尝尝 taste; try; have a taste
站住 halt; stop
偷走 steal
大赛 contest; competition; tournament
圣经 Bible; Holy Bible
橄榄球 rugby; American football
求婚 propose; proposal
穿着 wear; dress; clothes
复仇 revenge; take revenge; vengeance
帮帮 help
地盘 territory; turf
镇上 in town
我家 my home; my house; my family
放到 put; put in
好样 well done
跟着 follow; go with
犹太 Jewish
印第安 American Indian; Native American
比利 Billy
一百 one hundred; a hundred
可悲 sad; pathetic; tragic
坏蛋 bad guy; villain; rascal
怪异 strange; weird; odd
赶走 drive away; chase away; drive out
维加斯 Las Vegas; Vegas
啰 a particle at the end of a sentence
一两 one or two; a couple of
审讯 interrogate; interrogation; question
少校 major; lieutenant commander
点子 idea
不妙 not good; bad
卑鄙 despicable; mean; contemptible
这家 this; this family
局里 in the bureau; at the police station
玩玩 play; have fun
一百万 one million; a million
效劳 serve
一千 one thousand; a thousand
礼服 formal dress; evening dress
卧底 undercover; undercover agent; mole
无能为力 helpless; powerless
成年人 adult; grown-up
深呼吸 take a deep breath; deep breath
走走 take a walk; go for a walk
后退 step back; move back; retreat
象是 look like; seem
这部 this
直说 speak frankly; say it straight
着呢 very; quite
胡扯 nonsense; talk nonsense; rubbish
惹麻烦 make trouble; cause trouble; get into trouble
振作 pull oneself together; cheer up
一阵子 a while; some time
搬走 move away; move out; take away
精神病 mental illness; mental disorder; psychosis
边上 beside; next to; at the edge
叛徒 traitor; turncoat
中士 sergeant
法医 medical examiner; forensic scientist; coroner
同一个 same; the same
钓 fish
昏 faint; dizzy; dim
警员 police officer; policeman
荡妇 a woman of loose morals
打交道 deal with; have dealings with
几百 several hundred; hundreds
同伙 accomplice; partner in crime
每晚 every night; every evening
看不到 cannot see; be unable to see
小队 squad; team
倒下 fall down; fall over; collapse
亲手 with one's own hands; personally
演戏 act; put on a play; pretend
没准 maybe; perhaps
核弹 nuclear bomb; nuclear weapon
手铐 handcuffs
搬进 move in; move into
报仇 revenge; avenge; take revenge
亲近 close; be close to; intimate
安息 rest in peace; rest
说是 say that; it is said that
瘾君子 drug addict; addict
神经病 crazy; crazy person; mental disorder
发火 get angry; lose one's temper
祖父 grandfather; grandpa
拽 pull; drag; tug
对了 by the way; that's right
匹配 match; be compatible
陷 sink; get stuck; trap
哈哈哈 ha ha ha
曲子 tune; melody; song
呜 a sound of crying or hooting
献给 dedicate to; devote to
做成 make into; make
解脱 free; release; relief
大人物 big shot; important person; VIP
讲讲 tell; talk about; explain
预料 expect; anticipate; predict
台步 stage walk
共度 spend together
单子 list; bill; form
把戏 trick; ploy
真话 truth
追捕 hunt down; pursue; chase
点心 snack; pastry; dim sum
头绪 clue; thread
刻薄 unkind; harsh; sarcastic
德州 Texas; Dezhou
打动 move; touch; impress
自在 comfortable; at ease; free
原地 same place; on the spot
说来 come to think of it; speaking of
妄想 delusion; wishful thinking
一无所有 have nothing at all; penniless
咒 curse; spell; incantation
无论是 whether; no matter
离家 leave home; away from home
叫醒 wake up; wake
休假 go on vacation; take time off
逊 modest; inferior
不要紧 it doesn't matter; never mind
真名 real name
新浪 Sina, a Chinese internet company
民警 police officer; police
利率 interest rate
期货 futures
在此 here; hereby
屏 screen; shield
神马 what
三国 Three Kingdoms, a period of Chinese history
半场 half of a game; half-court
切实 practical; realistic; earnestly
会不会 will it; can you; could it be that
试点 pilot project; pilot scheme; test site
幅度 extent; range; margin
整合 integrate; combine; consolidate
板块 sector; section
企 enterprise; look forward to
沈阳 Shenyang
大连 Dalian
上半年 first half of the year
评选 select; choose by vote
应对 deal with; respond to; handle
历史上 in history; historically
卧 lie down
找不到 can't find
外地 other places; another part of the country
实用 practical; useful; functional
改革开放 reform and opening-up
光棍 bachelor; single man
毫 tiny bit; fine hair; milli-
波动 fluctuate; fluctuation; rise and fall
三星 Samsung; three-star
联通 China Unicom; connect; link
转载 repost; reprint
中医 traditional Chinese medicine; doctor of Chinese medicine
株 plant; stem
纳入 include; incorporate; bring into
客场 away game; away ground
个股 individual stock
快点 hurry up; faster; come on
纠结 unable to decide; torn; tangled
积分 point; score; integral
涉 involve; wade
俊 handsome; pretty
配备 equip; provide
高档 high-end; top quality; high-class
娜 a sound in women's names, as in Anna
天蝎座 Scorpio, the star sign
培育 cultivate; foster; breed
诸多 many; numerous; a lot of
在下 I, in old polite speech
美容 beauty treatment; beauty care
良 good; fine
正品 genuine product; authentic goods
过后 afterward; later
有钱 rich; wealthy; well-off
巨蟹座 Cancer, the star sign
乙 second
火锅 hotpot; hot pot
绿化 plant trees; make green
发病 fall ill; get sick
双鱼座 Pisces, the star sign
靴 boot
流量 mobile data; flow
夺得 win; take; seize
新建 newly built; build; set up
红包 red envelope
加盟 join; join a franchise
后卫 defender; guard; fullback
失恋 be heartbroken; get dumped
图书 book
漫 overflow; flood; unrestrained
海南 Hainan
内存 computer memory; RAM
所得 income; gain
应有 due; proper; deserved
研 research; study; grind
丰 abundant; rich; plentiful
态势 situation; state
势头 momentum; trend
虚假 false; fake; phony
亲切 kind; warm; friendly
下滑 decline; drop; slide
升高 rise; go up
否 no; not; deny
举措 measure; step; action
隆重 grand; solemn; ceremonious
为期 for a period of; lasting
长达 lasting as long as; up to
大片 blockbuster; large area
审核 review; check; verify
销 sell; cancel
不客气 you're welcome; don't mention it
打篮球 play basketball
踢足球 play football
发烧 have a fever; fever
刷牙 brush one's teeth
请假 ask for leave; take a day off
弹钢琴 play the piano
打招呼 say hello; greet
出差 go on a business trip; be away on business
得意 proud; pleased with oneself; complacent
咸 salty; salted
打印 print; print out
勺子 spoon; ladle; scoop
付款 pay; payment
打针 have an injection; get a shot
打折 give a discount; discount
硕士 master's degree
应聘 apply for a job
占线 the line is busy
包子 steamed bun; stuffed bun
预习 prepare for a lesson; preview
填空 fill in the blanks
系领带 put on a tie; wear a tie
夸 praise; compliment; boast
抄 copy; plagiarize
辅导 tutor; coach
不得了 extremely; terribly; serious
浇 pour; water; irrigate
报社 newspaper office
启发 inspire; enlighten; inspiration
结实 sturdy; strong; solid
兼职 part-time job; work part-time
看望 visit; call on; go to see
躲藏 hide; take cover
零食 snack
上当 be fooled; fall for a trick
巧妙 clever; ingenious; neat
熬夜 stay up late; stay up
武术 martial arts; kung fu
难免 inevitable; unavoidable; hard to avoid
窄 narrow
急诊 emergency room; emergency treatment
讲座 lecture; talk
诚恳 sincere; earnest
合影 group photo; take a group photo
舍不得 hate to part with; unwilling to give up
交际 social contact; socialize; communication
姥姥 grandma; maternal grandmother
字幕 subtitles; caption
艰巨 arduous; difficult; formidable
刻苦 hardworking; diligent
随手 casually; in passing; conveniently
委屈 wronged; feel wronged; grievance
退步 get worse; fall behind; regress
往返 round trip; go back and forth
拐弯 turn; turn a corner
均匀 evenly; even; uniform
吃亏 lose out; get the worst of it; suffer a loss
鲜艳 bright; colorful; vivid
声调 tone; pitch
片面 one-sided; unilateral
清淡 light; mild; bland
馒头 steamed bread; steamed bun
经商 do business; be in business
日用品 daily necessity; everyday items
干活儿 work; do manual work
太极拳 tai chi
心眼儿 mind; heart; intention
玩意儿 thing; gadget; toy
丢三落四 forgetful; scatterbrained
迫不及待 can't wait
拳头 fist
和解 reconcile; make peace; settlement
风趣 humorous; witty
推销 promote; sell
终身 lifelong; for life; all one's life
捣乱 make trouble; cause trouble; disturb
峡谷 canyon; gorge; valley
回避 avoid; evade; shun
童话 fairy tale
保管 look after; take care of; keep
无耻 shameless
首要 primary; chief; most important
幼稚 childish; naive; immature
流浪 wander; roam; drift about
要命 terribly; awfully; extremely
关照 look after; take care of; keep an eye on
注视 gaze at; watch closely; stare at
磕 knock; bump
憋 hold back; hold in; suffocate
言论 speech; remarks; views
活该 serve one right; deserve it
粉色 pink
诈骗 fraud; scam; swindle
化验 laboratory test; lab test
束缚 bind; restrict; shackle
全力以赴 go all out; do one's best; spare no effort
贩卖 sell; traffic in; peddle
比喻 metaphor; figure of speech; analogy
为难 awkward; make things difficult for
当面 face to face; to one's face; in person
方位 direction; position; bearing
往事 past events; things of the past
殴打 beat up; beat; hit
澄清 clarify; clear up
拧 twist; wring; screw
执着 persistent; dedicated
淋 drench; get wet; pour
折腾 mess around; torment; toss and turn
迟钝 slow; dull; slow to react
飞翔 fly; soar
通缉 wanted; put on the wanted list
虚伪 hypocritical; insincere; false
威力 power; force; might
吹牛 boast; brag; talk big
品尝 taste; sample; try
散发 give off; emit; hand out
算数 count; keep one's word
遥控 remote control
反感 dislike; aversion; antipathy
交代 explain; tell; hand over
灭亡 perish; die out
抚摸 stroke; pet; caress
拾 pick up; collect
讨好 curry favor; try to please; flatter
灿烂 brilliant; splendid; bright
理所当然 of course; naturally; as a matter of course
动身 set out; set off; leave
翼 wing
扒 strip off; peel; rake
致力 devote oneself to; work for
延期 postpone; delay; put off; extend
北极 North Pole; Arctic
登录 log in; sign in; login
竖 vertical; upright; set upright
欣慰 pleased; relieved
削 peel; pare; cut
丰满 plump; full; shapely
验证 verify; test; validate
纽扣儿 button
扛 carry on one's shoulder; carry; shoulder
包袱 burden; bundle; load
劈 split; chop
奔驰 Benz; gallop
散布 spread; scatter; disseminate
救济 relief; aid; help the needy
岂有此理 outrageous; preposterous; ridiculous
扭转 turn around; reverse; twist
喜悦 joy; delight; joyful
音响 sound system; stereo; speaker
生育 give birth; have children; fertility
辜负 let down; disappoint; fail to live up to
分解 break down; decompose; break up
一如既往 as always; as before
故乡 hometown; home; native place
内幕 inside story; inside information
诸位 everyone; ladies and gentlemen
搂 hug; embrace; hold in one's arms
较量 compete; contest; match strength
做主 decide; call the shots; be in charge
素食 vegetarian; vegetarian food
合伙 go into partnership; partner; team up
要点 main point; key point
屑 crumb; scrap; bit
构思 conceive; plan; think out
捎 bring; take along; pass on
心血 painstaking effort; effort; hard work
失事 crash; wreck; have an accident
胜负 victory or defeat; outcome
刊登 publish; print; carry
手艺 craft; skill; craftsmanship
启示 inspiration; insight; revelation
遍布 spread all over; be found everywhere
连锁 chain; linked
坠 fall; drop; weigh down
想方设法 try every means; do everything possible
冒充 pretend to be; impersonate; pass off as
备份 backup copy; back up; backup
充实 fulfilling; enrich; full
下属 subordinate; staff
颁发 award; present; grant; issue
圆满 satisfactory; successful; perfect
起伏 rise and fall; ups and downs; go up and down
攒 save up; save; accumulate
掰 break off; pull apart; snap
坚固 solid; strong; sturdy
筹备 prepare; arrange; make preparations
闪烁 twinkle; flicker; glitter
计较 make a fuss about; argue over; mind
恨不得 wish one could; be dying to; itch to
四肢 limbs; arms and legs
渺小 tiny; insignificant
特长 strong point; special skill; specialty
振奋 inspire; excite; uplift
启程 set out; set off; depart
借助 with the help of; by means of
气概 spirit; mettle
机动 motorized; flexible; mobile
书籍 book
惦记 keep thinking about; worry about; miss
衰老 aging; old and weak; grow old
正规 formal; proper; regular
粉末 powder
体谅 understand; show understanding; make allowances for
熨 iron; press
凑合 make do; get by; not too bad
犹如 just like; as if; like
橙 orange
小心翼翼 very carefully; cautiously; with great care
二氧化碳 carbon dioxide
蹬 pedal; step on
君子 gentleman
反面 reverse side; other side; opposite
丙 third
大意 careless; general idea; gist
信誉 reputation; credibility
私自 without permission; secretly
泄气 lose heart; discouraged
挥霍 squander
对策 countermeasure; solution
神仙 immortal; fairy
未免 rather; a bit too
搓 rub; twist
悬念 suspense
涮火锅 have hot pot
沉闷 dull; depressing; oppressive
保养 maintain; maintenance; take care of
酝酿 brew; ferment; think over
变质 go bad; deteriorate
跟前 in front of; near
诬陷 falsely accuse; frame
敷衍 perfunctory; go through the motions; half-hearted
报销 reimburse; claim expenses
生机 vitality; vigor
闲话 gossip; chat
正宗 authentic; genuine
开朗 cheerful; optimistic; outgoing
停顿 pause; halt
从容 unhurried; calm
力所能及 within one's power
包庇 cover up; shield
无忧无虑 carefree
孕育 nurture; breed; give birth to
细致 meticulous; careful; detailed
凝聚 condense; gather; bring together
阐述 explain; expound; set forth
应酬 socialize; social engagement
响亮 loud; resounding
对立 opposition; oppose; opposite
雌雄 male or female
出息 bright future; prospects
致辞 make a speech; give an address
排放 discharge; emit; emission
附件 attachment; enclosure; accessory
爽快 straightforward; frank; refreshed
威风 awe-inspiring; impressive
修养 good manners; self-cultivation; refinement
摄氏度 degree Celsius
岔 branch off; fork in the road
吃力 strenuous; laborious; with difficulty
参谋 adviser; give advice; staff officer
空隙 gap; space
港湾 harbor; bay
媒介 medium; media; intermediary
处分 punish; punishment; disciplinary action
霸道 overbearing; bossy; high-handed
耸 shrug; tower
杂交 hybridize; crossbreed; hybrid
栏目 column; section; program
时事 current affairs; current events
新颖 novel; original
踏实 down-to-earth; reliable; at ease
立足 gain a foothold; base oneself on
疙瘩 lump; pimple; knot
通俗 easy to understand; popular
衬托 make stand out; set off
以至 to such an extent that; so that; up to
争气 work hard to succeed; make one's family proud
问世 be published; come out
锦上添花 the icing on the cake; make something good even better
千方百计 by every possible means; do everything possible
胸怀 breadth of mind; heart
遏制 curb; contain; hold back
督促 urge; urge on; supervise
迎面 head-on; face to face
神气 cocky; proud; spirited; expression
答辩 defend one's thesis; oral defense; reply
家常 everyday; home-style
纵横 crisscross; vertically and horizontally
起哄 jeer; heckle; boo
挑拨 sow discord; stir up trouble
合算 good value; worthwhile; cost-effective
荤 meat dish; meat or fish
实惠 affordable; good value; real benefit
再接再厉 keep up the good work; keep trying
风气 atmosphere; general mood; common practice
弊端 drawback; disadvantage; malpractice
取缔 ban; outlaw; crack down on
熏陶 influence; nurture
循序渐进 step by step; gradually
层出不穷 emerge one after another; come in an endless stream
实事求是 seek truth from facts; be realistic
儒家 Confucianism; Confucian
骨干 backbone; key member; mainstay
闭塞 isolated; hard to reach; blocked
审美 aesthetic; taste; aesthetics
一举两得 kill two birds with one stone
画蛇添足 gild the lily; overdo it
后顾之忧 worries at home; worries about the future
不敢当 you flatter me; I don't deserve such praise
贤惠 virtuous; kind; considerate
把关 check strictly; guard the quality
纲领 guiding principle; program; platform
凹凸 bumpy; uneven
斩钉截铁 decisive; resolute
微观 microscopic; micro-
礼尚往来 return courtesy for courtesy; give and take
鸦雀无声 dead silence; so quiet you could hear a pin drop
过奖 you flatter me; overpraise
苦尽甘来 hard times are over; happiness comes after hardship
川流不息 in an endless stream; never stop flowing
络绎不绝 in an endless stream; one after another
生肖 Chinese zodiac sign
沾光 benefit from knowing someone; share in another's success
踊跃 eagerly; enthusiastically; eager
羽绒服 down jacket; down coat
经纬 longitude and latitude
将就 make do; make do with; put up with
些 some; a few; several
迟早 sooner or later
十几 more than ten; a dozen or so
下大雨 rain heavily; rain cats and dogs
者 one who; person
眼前 at present; before one's eyes
全场 the whole audience
趴 lie face down; lean over
坏事 bad thing
亲眼 with one's own eyes
知情 know the facts
为此 for this reason
安置 find a place for; arrange for
称之为 call it; known as
家属 family member
住院 in hospital; hospitalized
空中 in the air; in the sky
我国 our country; China
漫长 long; endless
拉开 pull open; pull apart
请问 excuse me
每人 each person; everybody
啊 ah; oh
看电影 see a movie; watch a movie; go to the movies
看电视 watch TV; watch television
听音乐 listen to music
文具盒 pencil case
作业本 exercise book
小矮人 dwarf
背单词 memorize words; learn words by heart
期中考试 midterm exam
抄作业 copy someone's homework
毕业论文 graduation thesis
出租车司机 taxi driver
免税店 duty-free shop
公共厕所 public toilet
女厕所 ladies' room; women's toilet
往返票 round-trip ticket; return ticket
工资条 payslip
涨工资 get a raise
会议纪要 meeting minutes
截止日期 deadline
项目经理 project manager
创业公司 start-up
双休 two days off a week
婴儿床 crib; cot
接孩子 pick up the kids
哄孩子 calm a child
辅食 baby food
打疫苗 get vaccinated
叛逆期 rebellious phase
兴趣班 hobby class
睡前故事 bedtime story
讲故事 tell a story
换尿布 change a diaper
糖醋排骨 sweet and sour ribs
温水 warm water
鸡翅 chicken wing
鸡胸肉 chicken breast
凉菜 cold dish
垃圾分类 waste sorting; sort rubbish
洗衣液 laundry detergent
嗓子疼 sore throat
我听不懂 I don't understand
别生气 don't be angry
太贵了 that's too expensive
便宜点 a bit cheaper
怎么走 how do I get there?
怎么说 how do you say it?
什么意思 what does it mean?
走吧 let's go
我不舒服 I don't feel well
我喜欢你 I like you
我想回家 I want to go home
真的吗 really?
我不同意 I don't agree
别走 don't go
别怕 don't be afraid
辛苦了 thanks for your hard work
身体健康 good health
注意安全 stay safe; be careful
请勿拍照 no photos, please
吃饱了 I'm full
没时间 have no time
为什么不 why not
多长时间 how long
一起去 go together
真好 that's great
麻烦你 could you please
慢点 slow down
请安静 be quiet, please
做噩梦 have a nightmare
叠被子 make the bed
切菜 cut vegetables
倒垃圾 take out the trash
玩手机 play on one's phone
打游戏 play games
买菜 buy groceries
写作业 do homework
学车 learn to drive
考驾照 take a driving test
坐飞机 take a plane; fly
坐地铁 take the subway
度蜜月 go on a honeymoon
说脏话 swear
变胖 get fat; gain weight
深蓝色 dark blue
浅绿色 light green
米色 beige
共享单车 shared bike
手机号 phone number; mobile number
数据线 data cable
网名 screen name
放风筝 fly a kite
节约用水 save water
风力发电 wind power
卡车司机 truck driver
保安员 security guard
电费 electricity bill
欠钱 owe money
交税 pay taxes
蛋糕店 cake shop
救火车 fire truck; fire engine
怀上 get pregnant
谢谢您 thank you
二年级 second grade
六年级 sixth grade
一年级 first grade
三年级 third grade
数学老师 math teacher
语文老师 Chinese teacher
科学课 science class
判断题 true-or-false question
应用题 word problem
彩笔 colored pen
修正带 correction tape
草稿纸 scratch paper
三天 three days
一日 one day
次年 the next year; the following year
后天 the day after tomorrow
第二天 the next day
混血儿 person of mixed race
流产 miscarriage; abortion
茶几 coffee table
榴莲 durian
面膜 face mask
老外 foreigner
前台 front desk; reception
火星 Mars; spark
泰山 Mount Tai
岳父 father-in-law
岳母 mother-in-law
租车 rent a car
退票 return a ticket; ticket refund
换钱 change money
自卑 have low self-esteem
落叶 fallen leaves
处方 prescription
红领巾 red scarf
老二 second child
硫酸 sulfuric acid
牙套 braces
明月 bright moon
物品 article; item; goods
资金 fund; capital
情 feeling; emotion; sentiment
言 word; speech; say
条例 regulation; rule; code of conduct
会谈 talk; discussion
弟兄 brother; comrade
园林 garden; park
通讯 communication; news story; dispatch
侵略者 aggressor; invader
尖 sharp; pointed; tip
制品 product; goods
经费 fund; expenditure
培养 cultivate; train; develop
泪 tear
嗅 smell; sniff
妈 mom; mother
侄 nephew
嫂 sister-in-law
婆婆 mother-in-law; grandma
大妈 aunt
招聘 recruit; hire
搞笑 funny
业余 amateur; in one's spare time
农历 lunar calendar
研讨会 seminar
陶瓷 ceramics; pottery
竞争力 competitiveness
葫芦 gourd
特务 spy; special agent
棉 cotton
大笑 laugh out loud
八卦 gossip
少数民族 ethnic minority
就业 employment; get a job
市区 downtown; city center
哇 wow
救命 help; save a life
绢 silk
狮子 lion
一国两制 one country, two systems
城 city; town; city wall
钓鱼 fish; go fishing; fishing
下课 finish class; get out of class
姑 aunt
筋疲力尽 exhausted; worn out
鸭肉 duck
鱼肉 fish
鸭蛋 duck egg
年糕 rice cake
煎饼果子 savoury Chinese pancake
油条 fried dough stick
米线 rice noodles
凉皮 cold rice noodles
鸡爪 chicken feet
吐司 toast
果冻 jelly
冰糖葫芦 candied hawthorn on a stick
糖葫芦 candied hawthorn on a stick
馅 filling; stuffing
馅儿 filling; stuffing
热巧克力 hot chocolate
食用油 cooking oil
辣椒酱 chilli sauce
葱 spring onion; green onion; scallion
韭菜 Chinese chives
冬瓜 winter melon
甜瓜 melon
水蜜桃 peach
火龙果 dragon fruit
山楂 hawthorn
腰果 cashew; cashew nut
脆 crispy; crisp; brittle
过期 out of date; expired; overdue
撑死了 I'm stuffed
挑食 fussy about food
吃素 be a vegetarian
剥皮 peel; skin
倒茶 pour tea
倒水 pour water
碰杯 clink glasses
喝茶 drink tea
吃早饭 have breakfast
吃午饭 have lunch
吃午餐 have lunch
吃晚餐 have dinner
点餐 order food
买单 pay the bill
小吃街 food street
锅盖 pot lid
电饭锅 rice cooker
热水壶 kettle
砧板 chopping board
案板 chopping board
燃气灶 gas stove
灶台 stove
油烟机 range hood; cooker hood
保鲜盒 food container
盒饭 boxed meal
风衣 trench coat; windbreaker
马甲 waistcoat; vest
半身裙 skirt
秋裤 long johns
泳裤 swimming trunks
球鞋 trainers; sneakers
雨鞋 wellingtons; rain boots
凉鞋 sandals
棒球帽 baseball cap
领子 collar
发卡 hairgrip; hair clip
背包 backpack; rucksack
手提包 handbag
鞋柜 shoe cabinet
均码 one size fits all
戴帽子 wear a hat
试穿 try on
洗衣服 do the laundry; wash clothes
晒衣服 hang out the washing
叠衣服 fold clothes
二手 second-hand; used
旧衣服 old clothes
眼线 eyeliner
洗面奶 face wash
护肤品 skincare products
粉底液 liquid foundation
身体乳 body lotion
剪头发 get a haircut
染发 dye one's hair
短发 short hair
光头 shaved head; bald
掉头发 lose one's hair
嗓子 throat; voice
脊椎 spine
眼屎 sleep in one's eyes
矮个子 short person
发高烧 have a high fever
喉咙痛 sore throat
想吐 feel sick
发炎 inflamed; inflammation
长痘 get spots
黑眼圈 dark circles under one's eyes
流鼻血 have a nosebleed
流鼻涕 have a runny nose
瘫痪 paralysed; paralysis
痛经 period pain
月经 period; menstruation
大姨妈 period; aunt
生孩子 have a baby; give birth
退烧药 medicine for a fever
感冒药 cold medicine
止咳糖浆 cough syrup
创可贴 plaster; band-aid
量体温 take one's temperature
量血压 take one's blood pressure
输液 be on a drip
打点滴 be on a drip
看病 see a doctor
看牙 see a dentist
验血 have a blood test; blood test
拍片 have an X-ray; make a film
动手术 have an operation; operate
核酸检测 nucleic acid test
没精神 have no energy; listless
保健品 health supplements
爸 dad
老爸 dad
老妈 mum; mom
双胞胎 twins
独生子 only son
姥爷 grandfather; grandpa
姑妈 aunt
姨 aunt
姑父 uncle
姨父 uncle
丈母娘 mother-in-law
前任 ex; predecessor
暗恋 have a crush on
表白 tell somebody one loves them
订婚 get engaged; engagement
和好 make up
出轨 have an affair
劈腿 two-time; do the splits
单身狗 single person
剩女 single woman around thirty
老头儿 old man
老太太 old lady
小姑娘 little girl
小朋友们 children
同学们 classmates; class
兄弟们 brothers; guys
朋友们 friends
老师们 teachers
楼房 building
高楼 tall building; skyscraper
扶梯 escalator
阁楼 attic; loft
门把手 door handle
关窗 close the window
上铺 upper bunk
下铺 lower bunk
置物架 shelf; rack
床头柜 bedside table
开关 switch
充电宝 power bank
停水 have no running water
水电费 water and electricity bills
电暖器 electric heater
马桶盖 toilet lid
洗脸池 washbasin
洗手液 hand wash
香皂 soap
双面胶 double-sided tape
擦 wipe; rub
擦窗户 clean the windows
扔垃圾 throw away the rubbish
做家务 do housework
租房子 rent a flat; rent a house
房贷 mortgage
午睡 take a nap; nap
早睡 go to bed early
洗脸 wash one's face
洗头发 wash one's hair
泡澡 take a bath
拉屎 poo
大便 poo; excrement
宅 stay at home; house
宅在家 stay at home
舒适 comfortable; cozy
乱七八糟 in a mess; messy; chaotic
晴 sunny; clear; fine
湿度 humidity
炎热 hot; scorching
冻死了 it's freezing
热死了 it's boiling hot
梅雨 plum rains
春季 spring
堆雪人 make a snowman
老鼠 mouse; rat
小狗 puppy
小猪 piglet
公鸡 rooster; cock
小鸟 little bird
仙鹤 crane
海鸥 seagull
猩猩 ape; orangutan
骆驼 camel
母鸡 hen
蘑菇 mushroom
蹄子 hoof
养狗 have a dog
养猫 have a cat
撸猫 stroke a cat
流浪猫 stray cat
金毛 golden retriever
喂狗 feed the dog
濒危动物 endangered animal
十二生肖 Chinese zodiac
属龙 born in the Year of the Dragon
大树 big tree
树叶 leaf
树根 root
小草 grass
一束花 a bunch of flowers
树林 woods
苹果树 apple tree
牡丹 peony
莲花 lotus
樱花 cherry blossom
满天星 baby's breath
盆栽 potted plant
种菜 grow vegetables
发芽 sprout; germinate
施肥 put fertilizer on
海草 seaweed
小河 stream; small river
山洞 cave
海浪 wave
悬崖 cliff
污染 pollution; pollute
小汽车 car
高铁 high-speed train; high-speed rail
电车 tram; trolleybus
轮船 ship; steamship
电瓶车 electric scooter; e-bike
三轮车 tricycle
平衡车 self-balancing scooter
黄灯 amber light; yellow light
闯红灯 run a red light
停车位 parking space
公交站 bus stop
月台 platform
早高峰 morning rush hour
超速 speeding; speed
酒驾 drink-driving; drunk driving
掉头 make a U-turn; turn round
向左转 turn left
向右转 turn right
直走 go straight on
一直走 go straight on
坐车 take a bus; go by car
打车 take a taxi
打的 take a taxi
骑自行车 ride a bike; cycling
转车 change; transfer
转机 change planes
托运 check in; consign
托运行李 checked baggage
手提行李 hand luggage
船票 ferry ticket
改签 change one's ticket
倒时差 get over jet lag
头等舱 first class
商务舱 business class
靠过道 by the aisle
空姐 flight attendant; stewardess
跟团游 group tour; package tour
自由行 independent travel
夜景 night view
青年旅社 youth hostel
办理入住 check in
退房 check out
标准间 standard room
订房 book a room
海景房 sea-view room
拍照 take a photo; take a picture
拍照片 take a photo
主题公园 theme park
游乐场 amusement park; playground
天安门 Tiananmen
颐和园 the Summer Palace
兵马俑 the Terracotta Army; the Terracotta Warriors
西湖 West Lake
黄山 the Yellow Mountains
外滩 the Bund
东方明珠 the Oriental Pearl Tower
布达拉宫 the Potala Palace
很远 far away; far
安全出口 emergency exit
紧急出口 emergency exit
逛街 go shopping; window-shop
逛商场 go shopping
玩具店 toy shop
服装店 clothes shop
鞋店 shoe shop
水果店 fruit shop
网购 online shopping
网上购物 online shopping
购物清单 shopping list
老板娘 boss's wife; female boss
原价 original price
打八折 20% off
清仓 clearance sale
能便宜点吗 Can you make it cheaper?
攒钱 save money; save up
还钱 pay back
一块钱 one yuan
一百块 a hundred yuan
扫码支付 pay by QR code
微信支付 WeChat Pay
付账 pay the bill
发红包 send a red envelope
抢红包 grab a red envelope
压岁钱 lucky money
话费 phone bill
工资 salary; wage; pay
换货 exchange goods
送货上门 home delivery
运费 delivery charge
买彩票 buy a lottery ticket
剁手 spend too much online
拔草 finally buy what one has long wanted; pull up weeds
断货 out of stock
缺货 out of stock
卖完了 sold out
售罄 sold out
节约 save; economize; economical
做运动 do sport; exercise
锻炼身体 exercise; take exercise
泳池 swimming pool
旱冰鞋 roller skates
台球 billiards; pool; snooker
保龄球 bowling
曲棍球 hockey
手球 handball
踢球 play football
打棒球 play baseball
前锋 forward; striker
季军 third place
运动会 sports day; sports meeting
拉伸 stretch
瑜伽垫 yoga mat
太极 tai chi
打太极 do tai chi
广播体操 morning exercises
打破纪录 break the record
漫画书 comic book
韩剧 Korean drama
男主角 leading man; male lead
民谣 folk song; ballad
小提琴 violin; fiddle
打鼓 play the drums
民族舞 folk dance
织毛衣 knit a sweater
打牌 play cards
扑克牌 playing cards; poker
斗地主 Fight the Landlord
狼人杀 Werewolf
搭积木 play with building blocks
玩具车 toy car
娃娃 doll; baby
石头剪刀布 rock paper scissors
猜谜语 guess a riddle
脑筋急转弯 brain-teaser
变魔术 do magic tricks
玩游戏 play games
电子游戏 video game
电脑游戏 computer game
手机游戏 mobile game
网络游戏 online game
游戏机 games console
通关 finish the game; clear customs
闯关 pass a level
充值 top up
大神 master; expert
血条 health bar
开黑 play online with friends
外挂 cheating software
抽卡 draw cards
王者荣耀 Honor of Kings
原神 Genshin Impact
职业选手 professional player
下一关 next level
游戏结束 game over
语音通话 voice call
视频聊天 video chat
震动 vibrate; shake
未接来电 missed call
手机膜 screen protector
贴膜 screen protector
碎屏 cracked screen
充电线 charging cable
蓝牙耳机 Bluetooth earphones
网速 internet speed
网速慢 slow internet
断网 lose the internet connection
没网 no internet
注销 delete one's account; cancel; log out
账号 account; account number
剪切 cut
保存 save; keep
电子邮箱 email address
表情符号 emoji
拉黑 block
屏蔽 block; shield
加好友 add as a friend
发朋友圈 post on Moments
微信群 WeChat group
看直播 watch a livestream
刷视频 scroll through videos
刷手机 scroll through one's phone
刷抖音 scroll through Douyin
热搜 trending topic
隐私设置 privacy settings
推送 push notification
录屏 record the screen
拍视频 make a video
美颜 beauty filter
修图 edit photos
P图 edit a photo
打错字 make a typo
扫一扫 scan
云盘 cloud storage
写代码 write code
上网课 take online classes
水军 paid posters
喷子 troll
网暴 cyberbullying
电信诈骗 phone scam
骚扰电话 nuisance call
垃圾短信 spam text
假新闻 fake news
气死了 so angry
气死我了 I'm so angry
烦死了 so annoying
吓死我了 You scared me to death
吓了一跳 get a fright
迷恋 be crazy about
沉迷 be addicted to
我想你了 I miss you
累死了 exhausted
迷茫 lost; confused
抓狂 go crazy
好心情 good mood
心情不好 in a bad mood
笑死 so funny
笑死我了 that's so funny
打人 hit somebody
吐槽 complain; make fun of
哄 coax; soothe
撒娇 act like a spoilt child
脾气不好 bad-tempered
优点 strength; advantage; merit
坏人 bad person; villain
懒惰 lazy; idle
聪明 clever; smart; intelligent
乖孩子 good child
有责任心 responsible
胆子大 bold; brave
大胆 bold; daring
脆弱 fragile; weak
冲动 impulsive; impulse
有礼貌 polite
优雅 elegant; graceful
高富帅 tall, rich and handsome
白富美 fair, rich and beautiful
学神 brilliant student
社恐 social anxiety
社牛 social butterfly
选择困难症 indecisive
好相处 easy to get along with
天赋 talent; gift
迷人 charming; attractive
爱干净 like to keep things clean
爱面子 care about saving face
刀子嘴豆腐心 have a sharp tongue but a soft heart
有上进心 ambitious
躺平 lie flat; opt out of the rat race
内卷 rat race
摆烂 stop trying
摸鱼 slack off
给力 awesome; great
绝了 amazing
绝绝子 amazing
坑爹 what a rip-off
傻白甜 sweet and naive
卖萌 act cute
颜值 good looks
吃瓜群众 onlooker
吃瓜 watch the drama
打脸 be proved wrong
装逼 show off
套路 trick; routine
真香 smell so good
躺赢 win without trying
背锅 take the blame
破防 be overcome with emotion
下头 be a turn-off
氛围感 atmosphere
仪式感 sense of occasion
小确幸 small pleasures
粉 powder; pink
咖啡色 brown
天蓝色 sky blue
酒红色 wine red; burgundy
大红 bright red
星形 star-shaped; star
心形 heart-shaped; heart
箭头 arrow
圆圆的 round
大后天 three days from now
这周 this week
这个星期 this week
这个月 this month
八十年代 the 1980s
几号 what date
一小时 one hour; an hour
两小时 two hours
三点半 half past three
十二点 twelve o'clock
整点 on the hour
还没 not yet
快点儿 hurry up
有时间吗 Do you have time?
十八岁 eighteen years old
二十一 twenty-one
一千万 ten million
亿 a hundred million
一亿 a hundred million
一万 ten thousand
三分之二 two thirds
百分之十 ten percent
百分之百 one hundred percent; absolutely
克 gram
一杯咖啡 a cup of coffee
一瓶啤酒 a bottle of beer
一碗米饭 a bowl of rice
一碗面 a bowl of noodles
一双鞋 a pair of shoes
一条裤子 a pair of trousers
一本书 a book
一张纸 a piece of paper
一片面包 a slice of bread
一块蛋糕 a piece of cake
一个苹果 an apple
一群人 a group of people
一包 a packet
一盒 a box
一袋 a bag
一周 a week
节日快乐 Happy holidays
节日愉快 Happy holidays
中国新年 Chinese New Year
大年初一 Chinese New Year's Day
除夕 Chinese New Year's Eve
大年三十 Chinese New Year's Eve
春联 Spring Festival couplets
贴春联 put up Spring Festival couplets
福字 the character for good fortune
放烟花 set off fireworks
红灯笼 red lantern
清明节 Tomb-Sweeping Day; Qingming Festival
清明 Tomb-Sweeping Day; Qingming Festival
端午 Dragon Boat Festival
赛龙舟 dragon boat race
七夕 Qixi Festival; Chinese Valentine's Day
七夕节 Qixi Festival; Chinese Valentine's Day
中秋 Mid-Autumn Festival
中秋快乐 Happy Mid-Autumn Festival
嫦娥 Chang'e
重阳 Double Ninth Festival
腊八节 Laba Festival
立春 Beginning of Spring
劳动节 Labour Day; May Day
三八妇女节 International Women's Day
情人节快乐 Happy Valentine's Day
复活节彩蛋 Easter egg
万圣节快乐 Happy Halloween
平安夜 Christmas Eve
圣诞礼物 Christmas present
圣诞歌 Christmas carol
黑色星期五 Black Friday
双十一 Singles' Day
聚餐 have a meal together
法定假日 public holiday
长假 long holiday
吹蜡烛 blow out the candles
不给糖就捣蛋 trick or treat
装扮 dress up; decorate
泼水节 Water-Splashing Festival
孙悟空 the Monkey King; Sun Wukong
西游记 Journey to the West
红楼梦 Dream of the Red Chamber
三国演义 Romance of the Three Kingdoms
水浒传 Water Margin
哈利波特 Harry Potter
沙特 Saudi Arabia
捷克 Czech Republic; Czech
荷兰 Netherlands; Holland
地中海 Mediterranean Sea; Mediterranean
乌鲁木齐 Urumqi
大理 Dali
宁夏 Ningxia
黄河 Yellow River
北海道 Hokkaido
富士山 Mount Fuji
釜山 Busan
普吉岛 Phuket
胡志明市 Ho Chi Minh City
墨西哥城 Mexico City
圣保罗 São Paulo
阿尔卑斯山 the Alps
尼亚加拉大瀑布 Niagara Falls
金门大桥 the Golden Gate Bridge
国旗 national flag
大城市 big city
开店 open a shop
找到工作 find a job
发工资 get paid
跳槽 change jobs
被炒鱿鱼 get fired; get the sack
炒鱿鱼 fire; sack
裁员 lay off staff
班主任 class teacher
翻译员 translator; interpreter
小学生 primary school pupil
中学生 secondary school student
高中生 high school student
保洁 cleaning
保洁阿姨 cleaner
修理工 repairman; mechanic
外卖员 food courier
外卖小哥 food courier
快递小哥 courier
化妆师 make-up artist
舞蹈演员 dancer
全职妈妈 stay-at-home mum
签合同 sign a contract
朝九晚五 nine to five
请病假 take sick leave; call in sick
大家好 Hello, everyone
上午好 Good morning
中午好 Good afternoon
待会儿见 See you later
周一见 See you on Monday
保重 take care
祝你成功 I wish you success
祝你幸福 I wish you happiness
祝你健康 I wish you good health
太谢谢了 Thank you so much
麻烦你了 Sorry to trouble you
请跟我来 Please follow me
最近好吗 How have you been?
还行 not bad
还可以 not bad
老样子 same as ever
挺好的 quite good
认识你很高兴 Nice to meet you
你叫什么 What's your name?
我叫 My name is
我的名字是 My name is
你来自哪里 Where do you come from?
我是中国人 I'm Chinese
你住在哪里 Where do you live?
你做什么工作 What do you do?
我不会说英语 I can't speak English
听不懂 can't understand
用英语怎么说 How do you say it in English?
为啥 why
在吗 Are you there?
在干嘛 What are you doing?
你吃了吗 Have you eaten?
你饿吗 Are you hungry?
可以吗 Is that OK?
对啊 that's right
真的假的 Seriously?
不会吧 No way
我觉得 I think
我认为 I think
算了吧 forget it
别管我 leave me alone
别闹 stop it
别急 take your time
不用了 no, thank you
我知道 I know
明白了 I see
救命啊 Help!
快来 come quickly
我走了 I'm leaving
我先走了 I have to go now
我回来了 I'm back
我到家了 I'm home
我病了 I'm ill
好样的 well done
好想法 good idea
完蛋了 done for
运气好 lucky
帮我 help me
能帮我一下吗 Can you help me?
你真好 You're so kind
你真漂亮 You're so beautiful
你真可爱 You're so cute
考试顺利 Good luck with your exam
工作顺利 Good luck with your work
年年有余 May you have plenty every year
求你了 I beg you; please
求求你 I beg you; please
慢用 enjoy your meal
请慢用 enjoy your meal
让一让 excuse me
久等了 Sorry to keep you waiting
过奖了 you flatter me
下次吧 maybe next time
再说吧 we'll see
再联系 keep in touch
保持联系 keep in touch
好好休息 have a good rest
多喝热水 drink more hot water
早点睡 go to bed early
早点休息 go to bed early
做个好梦 sweet dreams
好梦 sweet dreams
天天向上 make progress every day
别放弃 don't give up
相信自己 believe in yourself
没什么大不了 it's no big deal
少来 come off it
得了吧 come off it
拉倒 forget it
饶了我吧 give me a break
你赢了 you win
你猜 guess
你猜猜 guess
你懂的 you know what I mean
说来话长 it's a long story
顺便说一下 by the way
顺便问一下 by the way
不瞒你说 to be honest
老实说 to be honest
看心情 it depends on my mood
看你 it's up to you
到时候再说 let's see when the time comes
等等 wait a minute; and so on
服了 you win
我服了你 you win
拖延 delay; put off; procrastinate
饺子皮 dumpling wrapper
手抓饼 flaky pancake
肉夹馍 Chinese burger
酸辣粉 hot and sour noodles
烤鱼 grilled fish
羊肉汤 mutton soup
蔬菜汤 vegetable soup
番茄汤 tomato soup
水果沙拉 fruit salad
甜品店 dessert shop
奶茶店 milk tea shop
热牛奶 hot milk
一瓶水 a bottle of water
一杯水 a glass of water
一杯茶 a cup of tea
一杯牛奶 a glass of milk
无糖 sugar-free
少糖 less sugar
加冰 with ice; iced
去冰 no ice
不辣 not spicy
中辣 medium spicy
包饺子 make dumplings
吃饺子 eat dumplings
吃面 eat noodles
吃肉 eat meat
吃鱼 eat fish
吃零食 eat snacks
点外卖 order takeaway
叫外卖 order takeaway
喝汤 have soup
喝粥 have porridge
喝奶茶 drink milk tea
喝果汁 drink juice
喝可乐 drink cola
喝多了 drink too much
吃光 eat up
包间 private room
等位 wait for a table
订座 book a table
订位 book a table
头绳 hair tie
化妆包 make-up bag
化妆刷 make-up brush
卸妆水 make-up remover
涂口红 put on lipstick
假睫毛 false eyelashes
美瞳 coloured contact lenses
电动牙刷 electric toothbrush
洗脚 wash one's feet
擦汗 wipe off one's sweat
擦手 dry one's hands
剪指甲 cut one's nails
扎头发 tie up one's hair
吹头发 blow-dry one's hair
白头发 grey hair
染头发 dye one's hair
口腔溃疡 mouth ulcer
洗牙 have one's teeth cleaned
老年痴呆 dementia
残废 disabled
植物人 person in a vegetative state
打石膏 have a plaster cast put on
测体温 take one's temperature
阳了 test positive
发热 have a fever; feverish
胸闷 tightness in the chest
气短 short of breath
摔倒 fall; fall down
蚊子包 mosquito bite
煤气中毒 gas poisoning
医药箱 first-aid kit
家庭医生 family doctor
一天三次 three times a day
饭前 before meals
饭后 after meals
口服 take by mouth
生产日期 production date
保险公司 insurance company
带孩子 look after children
养孩子 raise children
奶瓶 baby bottle
奶嘴 dummy; pacifier
尿不湿 nappy; diaper
纸尿裤 nappy; diaper
远房亲戚 distant relative
小伙伴 friend; playmate
闺女 daughter; girl
老爷爷 grandpa; old man
老奶奶 grandma; old lady
富二代 rich kid
啃老 live off one's parents
婚戒 wedding ring
妈宝男 mummy's boy
心动 fall for somebody
追求 pursue; seek; woo
追求者 admirer
告白 tell somebody one loves them
被甩了 get dumped
想你 miss you
爱你 love you
宝贝儿 darling; baby
甜心 sweetheart
主卧 master bedroom
储物间 storeroom
跳闸 the power has tripped
电热水壶 electric kettle
地暖 underfloor heating
脏衣服 dirty clothes
收纳盒 storage box
收纳箱 storage box
挂钩 hook
鞋架 shoe rack
办公椅 office chair
电脑桌 computer desk
屏风 folding screen
橡胶手套 rubber gloves
冲马桶 flush the toilet
换灯泡 change a light bulb
换床单 change the sheets
弄湿 wet; get wet
弄脏 make dirty; stain
叠 fold; pile up
捡起来 pick up
捡到 pick up; find
藏起来 hide
放好 put away
放回去 put back
拿着 hold
拿出来 take out
卷起来 roll up
打开门 open the door
最高气温 highest temperature
最低气温 lowest temperature
小雪 light snow
带伞 take an umbrella
避雨 take shelter from the rain
狮子座 Leo, the star sign
小鹿 fawn
小熊 bear cub
小狮子 lion cub
小鸭子 duckling
小羊羔 lamb
喵喵 meow
黑猫 black cat
白猫 white cat
橘猫 ginger cat
波斯猫 Persian cat
德国牧羊犬 German shepherd
鲈鱼 sea bass; perch
屎壳郎 dung beetle
宠物店 pet shop
宠物医院 animal hospital
猎物 prey
樱花树 cherry tree
椰子树 coconut tree
白桦树 birch
野花 wildflower
养花 grow flowers
送花 give flowers
摘花 pick flowers
花坛 flower bed
空心菜 water spinach
薄荷 mint; peppermint
枸杞 goji berry
罗勒 basil
紫薯 purple sweet potato
黑豆 black bean
花生油 peanut oil
桂皮 cinnamon
肉桂 cinnamon
青苹果 green apple
地铁票 underground ticket
学生票 student ticket
儿童票 child ticket
成人票 adult ticket
末班车 last bus; last train
首班车 first bus; first train
航班号 flight number
国际航班 international flight
国内航班 domestic flight
行李提取 baggage claim
自助游 independent travel
旅游攻略 travel guide
一日游 day trip
环游世界 travel around the world
出国旅游 travel abroad
捡贝壳 collect seashells
看日落 watch the sunset
看海 look at the sea
冲锋衣 waterproof jacket
房间号 room number
一楼 ground floor; first floor
二楼 second floor
三楼 third floor
几楼 which floor
顶楼 top floor
在哪里 where
在哪儿 where
靠边停车 pull over
车位 parking space
占座 save a seat
老司机 experienced driver
追尾 hit the car in front
抛锚 break down; drop anchor
没油了 out of petrol
换轮胎 change a tyre
修车 repair a car
修车厂 garage
新能源汽车 new energy vehicle
充电桩 charging point
副驾驶 passenger seat; copilot
雨刮器 windscreen wiper
发货 send the goods; dispatch
收货地址 delivery address
物流 logistics
取快递 collect a parcel
寄快递 send a parcel
快递单号 tracking number
寄信 send a letter
余额不足 not enough money in the account
充话费 top up one's phone
储蓄罐 piggy bank
珠宝店 jeweller's
排长队 stand in a long queue
试用 try out
小样 sample
购物狂 shopaholic
捐钱 donate money
银子 silver
亏了 lose money
三分球 three-pointer
罚球 free throw; penalty
乒乓球拍 table tennis bat
网球拍 tennis racket
羽毛球拍 badminton racket
角球 corner kick; corner
上半场 first half
下半场 second half
点球大战 penalty shoot-out
小组赛 group stage
世界冠军 world champion
颁奖典礼 awards ceremony
健身教练 fitness instructor
游泳课 swimming lesson
滑冰场 ice rink
冰壶 curling
踢毽子 kick a shuttlecock
吹泡泡 blow bubbles
娃娃机 claw machine
抓娃娃机 claw machine
水上乐园 water park
纸飞机 paper plane
千纸鹤 paper crane
涂色 colour in
彩铅 coloured pencil
画板 drawing board
画纸 drawing paper
插画师 illustrator
写日记 keep a diary
科幻小说 science fiction
故事书 storybook
图画书 picture book
外国电影 foreign film
配音演员 voice actor
特效 special effects
大结局 final episode
第一季 season one
新歌 new song
老歌 old song
英文歌 English song
中文歌 Chinese song
音符 note
音乐盒 music box
暂停 pause; suspend
下一首 next song
上一首 previous song
圆号 French horn
舞蹈课 dance class
下象棋 play Chinese chess
下围棋 play Go
将死 checkmate
打怪 fight monsters
角色扮演 role-playing
卡顿 lag
延迟 delay; postpone
手机支架 phone stand
无线充电 wireless charging
电量 battery level
低电量 low battery
省电模式 power-saving mode
夜间模式 night mode
深色模式 dark mode
撤回消息 unsend a message
线上会议 online meeting
屏幕共享 screen sharing
文件名 file name
发文件 send a file
信号不好 poor signal
充满电 fully charged
黑屏 black screen
漏洞 loophole; bug
存储空间 storage space
智能手表 smartwatch
智能家居 smart home
智能音箱 smart speaker
镜头 lens; shot
心情好 in a good mood
不开心 unhappy
失落 disappointed; lost
孤独感 loneliness
正义感 sense of justice
太过分了 that's going too far
幸福的 happy; fortunate
美好的 wonderful
火了 go viral
包容 tolerant; tolerate
肉色 flesh-coloured
卡其色 khaki
宝蓝色 royal blue
方的 square
圆周率 pi
对错 right and wrong
多少个 how many
浅蓝色 light blue
太大了 too big
太小了 too small
太紧了 too tight
太早了 too early
太辣了 too spicy
好辣 so spicy
很美 very beautiful
太美了 so beautiful
很多人 many people
近视眼 short-sighted
去KTV go to karaoke
说梦话 talk in one's sleep
改密码 change one's password
一件衣服 a piece of clothing
一张票 a ticket
一朵花 a flower
一只猫 a cat
绿豆汤 mung bean soup
酸牛奶 yogurt; yoghurt
酸奶油 sour cream
酸梅汤 sour plum drink
半杯 half a cup
不要辣 not spicy, please
吃月饼 eat mooncakes
吃粽子 eat rice dumplings
包粽子 make rice dumplings
桌子上 on the table
尝一尝 taste; try
擦脸 wipe one's face
编辫子 plait one's hair
留长发 grow one's hair long
留胡子 grow a beard
氧气瓶 oxygen cylinder
健康码 Covid health code
出冷汗 break out in a cold sweat
扭到脚 twist one's ankle
被蚊子咬了 bitten by a mosquito
急救包 first-aid kit
一家三口 family of three
亲生父母 biological parents
好兄弟 good friend
好姐妹 good friend
小家伙 little one
心跳加速 one's heart beats faster
爱死你了 love you so much
洗衣篮 laundry basket
防滑垫 non-slip mat
猫窝 cat bed
驱蚊液 insect repellent
报警电话 emergency number
雨停了 the rain has stopped
太阳出来了 the sun has come out
小鱼 little fish
动物保护 animal protection
花园里 in the garden
油菜花 rapeseed flowers
西梅 prune
红苹果 red apple
年票 annual pass
行李超重 overweight baggage
行李丢了 I've lost my luggage
护照丢了 I've lost my passport
钱包丢了 I've lost my wallet
旅行保险 travel insurance
蜜月旅行 honeymoon
登山杖 trekking pole
含早餐 breakfast included
地铁站在哪里 Where is the underground station?
近吗 Is it near?
停一下 stop for a moment
老弱病残 the old, the weak, the sick and the disabled
查快递 track a parcel
珍珠项链 pearl necklace
二手店 second-hand shop
批发市场 wholesale market
试吃 try a sample
奥运冠军 Olympic champion
肌肉酸痛 aching muscles
芭比娃娃 Barbie doll
抓娃娃 play a claw machine
海盗船 pirate ship
滑滑梯 go down the slide
折纸飞机 make a paper plane
调色盘 palette
填色 colour in
侦探片 detective film
战争片 war film
侦探小说 detective novel
网络小说 online novel
国产电影 Chinese film
播放器 media player
贪吃蛇 Snake
小王 black joker
内存不足 not enough memory
账号被盗 My account has been hacked
充电头 charger
群主 group owner
主屏幕 home screen
右键 right-click
秒回 reply at once
扫地机 robot vacuum
洗照片 develop photos
清理垃圾 clear up the rubbish
心情愉快 in a good mood
幸福感 sense of happiness
存在感 presence
暴脾气 quick temper
玫红色 rose red
玫瑰红 rose red
彩虹色 rainbow-coloured
纯色 plain
波浪线 wavy line
洗碗布 dishcloth
加油加油 go, go, go
国庆假期 National Day holiday
快餐 fast food
大雪 heavy snow
请坐 have a seat; please sit down
米粉 rice noodles; rice flour
表哥 cousin
表弟 cousin
表姐 cousin
表妹 cousin
堂哥 cousin
堂弟 cousin
堂姐 cousin
堂妹 cousin
舅妈 aunt
伯父 uncle
婶婶 aunt
外甥 nephew
谈恋爱 be in a relationship; date
慢走 take care
背书 learn a text by heart; recite; endorse
学霸 top student
白板 whiteboard
开机 turn on; start up
排骨 spare ribs
白萝卜 white radish; daikon
龙眼 longan
桂圆 longan
弹琴 play the piano
纪录片 documentary
小品 skit
多肉 succulent
户口 household registration
山寨 knockoff; fake
土豪 rich and flashy; nouveau riche
忽悠 trick; talk somebody into it
囧 awkward; embarrassed
带货 promote goods online
有什么 what is there
属相 Chinese zodiac sign
百合花 lily
友情 friendship
拼音 pinyin
爱屋及乌 love me, love my dog
有志者事竟成 where there's a will, there's a way
买一送一 buy one, get one free
人不可貌相 don't judge a book by its cover
四级 level four; College English Test Band 4
六级 level six; College English Test Band 6
男生 boy; schoolboy
女生 girl; schoolgirl
太好了 great; wonderful
要不要 do you want it
种草 make somebody want to buy it
打卡 clock in; check in
吃货 foodie
静音 mute; silent mode
私信 private message; direct message
语音 voice message; voice
董事长 chairman
星座 star sign; constellation
汤圆 sweet rice ball
粽子 rice dumpling
咸菜 pickle
暖气 central heating; radiator
白酒 Chinese liquor
没电 out of battery; flat
喝水 drink water
喝咖啡 drink coffee
喝牛奶 drink milk
喝啤酒 drink beer
喝醉了 drunk
吃早餐 have breakfast
吃晚饭 have dinner
吃水果 eat fruit
吃火锅 have hotpot
吃面条 eat noodles
吃冰淇淋 eat ice cream
吃糖 eat sweets
吃撑了 I'm stuffed
吃了吗 have you eaten
吃饭了吗 have you eaten
做早饭 make breakfast
做晚饭 make dinner
做蛋糕 bake a cake
做手术 have an operation; operate
做手工 make things by hand; do crafts
做瑜伽 do yoga
做朋友 be friends
关灯 turn off the light
关电视 turn off the TV
关空调 turn off the air conditioner
关窗户 close the window
开窗 open the window
开电视 turn on the TV
开空调 turn on the air conditioner
开发票 make out an invoice
开始上课 start class
看医生 see a doctor
看新闻 watch the news
看报纸 read a newspaper
看报 read a newspaper
看小说 read a novel
看漫画 read comics
看杂志 read a magazine
看手机 look at one's phone
看比赛 watch a match; watch a game
看球赛 watch a match
看动画片 watch cartoons
看日出 watch the sunrise
看星星 look at the stars
看风景 enjoy the view
看演唱会 go to a concert
听歌 listen to songs
听故事 listen to a story
听新闻 listen to the news
听广播 listen to the radio
听不清 can't hear clearly
穿衣服 get dressed; put on clothes
穿鞋 put on shoes
穿裤子 put on trousers
换衣服 change clothes
戴眼镜 wear glasses
洗水果 wash fruit
洗车 wash the car
洗车店 car wash
刷碗 wash the dishes
擦桌子 wipe the table
擦黑板 clean the blackboard
扫二维码 scan a QR code
打扫卫生 clean up
打扫房间 clean the room
打扫教室 clean the classroom
整理房间 tidy the room
收拾房间 tidy the room
晾衣服 hang out the washing
熨衣服 iron clothes
打羽毛球 play badminton
打网球 play tennis
打排球 play volleyball
打乒乓球 play table tennis
打台球 play billiards
打保龄球 go bowling
打麻将 play mahjong
弹吉他 play the guitar
拉小提琴 play the violin
学英语 learn English
学习英语 learn English
学中文 learn Chinese
学习汉语 learn Chinese
学游泳 learn to swim
学画画 learn to draw
学跳舞 learn to dance
学钢琴 learn the piano
学做饭 learn to cook
说英语 speak English
会说英语 can speak English
你会说英语吗 can you speak English
说慢一点 speak more slowly
大声点 speak up
再读一遍 read it again
跟我读 read after me
回答问题 answer a question
参加考试 take an exam
参加比赛 take part in a competition
交作业 hand in homework
努力学习 study hard
好好学习 study hard
认真学习 study hard
努力工作 work hard
找工作 look for a job
去上班 go to work
去医院 go to hospital
去公园 go to the park
去超市 go to the supermarket
去旅行 go on a trip
去厕所 go to the toilet
去哪里 where are you going
逛超市 go round the supermarket
买衣服 buy clothes
买水果 buy fruit
买礼物 buy a present
买书 buy a book
卖东西 sell things
坐火车 take a train
坐公交 take a bus
坐出租车 take a taxi
坐船 take a boat
坐过站 miss one's stop
上飞机 board the plane
赶火车 catch a train
赶飞机 catch a plane
骑摩托车 ride a motorcycle
接电话 answer the phone
挂电话 hang up
发邮件 send an email
换手机 get a new phone
忘记密码 forget one's password
保护环境 protect the environment
保护动物 protect animals
保护眼睛 protect one's eyes
保持健康 keep healthy
保持安静 keep quiet
遵守规则 follow the rules
遵守交通规则 follow the traffic rules
过生日 celebrate a birthday
过春节 celebrate the Spring Festival
祝你生日快乐 happy birthday to you
生日礼物 birthday present
生日蛋糕 birthday cake
生日派对 birthday party
电话号码 phone number
手机号码 phone number
公交车站 bus stop
公交卡 bus card
停车费 parking fee
交通事故 traffic accident
垃圾袋 bin bag; rubbish bag
会员卡 membership card
兴趣爱好 hobby; interest
健康饮食 healthy diet
电动汽车 electric vehicle; electric car
新能源 new energy
暑假作业 summer holiday homework
英语作文 English composition
词汇量 vocabulary
填空题 fill-in-the-blank question
第一名 first place
最后一名 last place
上一次 last time
每个月 every month
半个小时 half an hour
一个小时 an hour
两个小时 two hours
三个月 three months
一个星期 a week
一分钟 a minute
五分钟 five minutes
十分钟 ten minutes
好几天 several days
春晚 Spring Festival Gala
交换生 exchange student
销售员 salesperson
课代表 subject representative
西红柿炒鸡蛋 scrambled eggs with tomatoes
番茄炒蛋 scrambled eggs with tomatoes
沙拉酱 salad dressing
煤气灶 gas stove
笔袋 pencil case
烤串 kebab; barbecue skewer
科幻片 science fiction film
小程序 mini app
视频通话 video call
你几岁 how old are you
你多大 how old are you
你是谁 who are you
你在哪 where are you
你在干嘛 what are you doing
你在干什么 what are you doing
你在做什么 what are you doing
你喜欢什么 what do you like
什么东西 what
是什么 what is it
怎么去 how do I get there
现在几点 what time is it
洗手间在哪里 where is the toilet
多少钱一斤 how much is half a kilo
便宜一点 a bit cheaper; can you make it cheaper
可不可以 may I; can I
能不能 can you; can I
行不行 is it OK
请等一下 please wait a moment
等我一下 wait for me a moment
等我 wait for me
帮个忙 do me a favour
帮我一下 help me
让一下 excuse me
原谅我 forgive me
教我 teach me
恭喜你 congratulations
很高兴 very happy; glad
太棒了 great; awesome
太难了 it's too hard
太晚了 it's too late
太甜了 it's too sweet
太咸了 it's too salty
好可爱 so cute
好漂亮 so beautiful
好帅 so handsome
好累 so tired
好饿 so hungry
好冷 so cold
好热 so hot
好香 smells good
好闻 smell good
肚子饿 hungry
肚子饿了 I'm hungry
我困了 I'm sleepy
想睡觉 want to sleep
睡不着 can't sleep
想不起来 can't remember
我不懂 I don't understand
我不会 I can't; I don't know how
我没钱 I have no money
我生病了 I'm ill
我请客 it's my treat
没钱 have no money; broke
没空 have no time; busy
没人 nobody
没胃口 have no appetite
没信号 no signal
没电了 out of battery
手机没电了 my phone is out of battery
着火了 fire
别说话 stop talking
别吵 be quiet
下雪了 it's snowing
路上小心 have a safe journey
加油努力 keep it up
松软 soft; fluffy
丰田 Toyota
中山 Zhongshan
公安 police; public security
文房四宝 the Four Treasures of the Study
中秋节 Mid-Autumn Festival; Moon Festival
二维码 QR code
书包 schoolbag
加油站 petrol station; gas station
难吃 taste bad
综艺 variety show
编剧 screenwriter
爬山 climb a mountain; go hiking
扫地 sweep the floor
放假 have a holiday
退货 return goods
袜子 socks
千万 be sure to; ten million
竟然 unexpectedly; to one's surprise
严重 serious; severe; grave
放暑假 be on summer holiday
开玩笑 joke; kid; make fun of
一视同仁 treat everyone equally
一无所知 know nothing; have no idea
一无是处 good for nothing
一事无成 achieve nothing; get nowhere
一目十行 read very fast
一模一样 identical; exactly the same
一清二楚 perfectly clear; crystal clear
一鸣惊人 become famous overnight
一成不变 unchanging; never change
一落千丈 plummet; fall sharply
一败涂地 be completely defeated
一知半解 have only a little knowledge
一刀两断 make a clean break; break up for good
一尘不染 spotless; spotlessly clean
一本正经 serious; with a straight face
一日三秋 one day apart feels like three years
一意孤行 insist on having one's own way
一手遮天 hide the truth from everyone
三心二意 half-hearted; in two minds
三思而后行 think twice before you act; look before you leap
三言两语 in a few words
不约而同 happen to do the same thing
不慌不忙 unhurried; calm
不务正业 neglect one's proper work
不劳而获 get something for nothing
不耻下问 not be ashamed to ask others
不厌其烦 patiently; with great patience
不知所措 at a loss; at one's wits' end
不动声色 stay calm; keep a straight face
不欢而散 part on bad terms
不甘示弱 refuse to be outdone
不管三七二十一 no matter what; regardless of the consequences
七上八下 nervous; worried
七嘴八舌 everyone talks at once
五颜六色 colourful; multicoloured
四通八达 extend in all directions; well connected
四季如春 like spring all year round
十全十美 perfect
百发百中 never miss; hit the target every time
百闻不如一见 seeing is believing
百花齐放 a hundred flowers bloom
千变万化 ever-changing
千军万马 thousands of soldiers and horses
千言万语 thousands of words
千辛万苦 untold hardships
千载难逢 once in a lifetime
千钧一发 hanging by a thread; in great danger
千里迢迢 from far away
万事如意 all the best; may everything go well
万事开头难 the first step is the hardest
万无一失 foolproof; perfectly safe
万众一心 united; of one mind
人山人海 a sea of people; huge crowds
人来人往 people coming and going
九牛一毛 a drop in the ocean
八仙过海 the Eight Immortals cross the sea; each shows what they can do
半信半疑 not quite convinced; doubtful
半斤八两 much the same; six of one and half a dozen of the other
半途而废 give up halfway
两全其美 satisfy both sides; the best of both worlds
井底之蛙 a frog in a well; someone with a narrow view
守株待兔 wait for good luck to come
亡羊补牢 better late than never
狐假虎威 bully others with someone else's power
刻舟求剑 stick to old ways when things have changed
杯弓蛇影 jump at shadows; be frightened by imaginary dangers
叶公好龙 claim to like something but really fear it
滥竽充数 make up the numbers
买椟还珠 choose the wrong thing and miss what is valuable
塞翁失马 a blessing in disguise
塞翁失马焉知非福 a blessing in disguise
愚公移山 where there's a will, there's a way; the foolish old man who moved the mountains
拔苗助长 spoil things by rushing them
揠苗助长 spoil things by rushing them
杞人忧天 worry about nothing
盲人摸象 the blind men and the elephant; mistake a part for the whole
惊弓之鸟 someone who is easily frightened
鹬蚌相争 when two sides fight, a third one wins
班门弄斧 show off in front of an expert
朝三暮四 keep changing one's mind; fickle
纸上谈兵 all talk and no practice
卧薪尝胆 endure hardship to win in the end
四面楚歌 surrounded by enemies
望梅止渴 console oneself with false hopes
完璧归赵 return something undamaged to its owner
负荆请罪 make a humble apology
毛遂自荐 put oneself forward; offer one's services
指鹿为马 call black white
东施效颦 copy others and look ridiculous
邯郸学步 copy others and lose one's own way
闻鸡起舞 rise early and work hard
铁杵磨成针 perseverance will prevail
胸有成竹 have a clear plan in mind; confident
画龙点睛 add the finishing touch
鸡犬不宁 in complete chaos; no one gets any peace
虎头蛇尾 start well but finish badly
龙飞凤舞 lively, flowing handwriting
马到成功 instant success; win success at once
狼心狗肺 cruel and ungrateful
狼吞虎咽 wolf down; gobble up
如鱼得水 be in one's element
如虎添翼 become even stronger
骑虎难下 have no way back; unable to stop halfway
井井有条 neat and tidy; well organised
滔滔不绝 talk non-stop; talk on and on
源源不断 in a steady stream
念念不忘 never forget; can't stop thinking about
斤斤计较 fuss over small things; petty
历历在目 still fresh in one's mind
彬彬有礼 polite; courteous; well-mannered
栩栩如生 lifelike; vivid
落落大方 natural and at ease
洋洋得意 very pleased with oneself; smug
得意洋洋 very pleased with oneself; smug
得意忘形 get carried away
喜出望外 overjoyed; pleasantly surprised
喜怒哀乐 joys and sorrows; feelings
眉开眼笑 beam with joy; all smiles
眉飞色舞 beam with excitement
哭笑不得 not know whether to laugh or cry
哄堂大笑 everyone bursts out laughing
破涕为笑 smile through one's tears
心花怒放 overjoyed; over the moon
心想事成 may all your wishes come true
心平气和 calm; calmly
心满意足 perfectly satisfied
心灵手巧 clever and good with one's hands
心惊胆战 terrified; shaking with fear
心急如焚 worried sick; extremely anxious
心有余而力不足 the spirit is willing, but the flesh is weak
心有灵犀 understand each other without words
心甘情愿 willingly; be happy to
心直口快 outspoken; frank
口是心非 say one thing and mean another; hypocritical
口若悬河 talk fluently and at length
目中无人 arrogant; look down on everyone
耳目一新 refreshing; a breath of fresh air
耳濡目染 be influenced by what one sees and hears
面红耳赤 red in the face; flushed
面面俱到 take care of every detail
愁眉苦脸 look worried; have a long face
唉声叹气 sigh deeply; moan and groan
提心吊胆 on edge; very worried
惊慌失措 panic; in a panic
手忙脚乱 flustered; in a rush
手舞足蹈 dance for joy
手足无措 at a loss; not know what to do
爱不释手 can't put it down
大同小异 much the same; almost the same
大吃一惊 astonished; be very surprised
大名鼎鼎 famous; well-known
大材小用 waste someone's talent
大惊小怪 make a fuss
大海捞针 look for a needle in a haystack
大器晚成 late bloomer; succeed late in life
大显身手 show what one can do
小题大做 make a mountain out of a molehill; make a fuss about nothing
小心谨慎 cautious; careful
自以为是 think one is always right; opinionated
自由自在 carefree; free
自告奋勇 volunteer
自欺欺人 deceive oneself and others
自暴自弃 give up on oneself
自力更生 self-reliance; rely on oneself
自私自利 selfish
自强不息 keep striving to improve oneself
自然而然 naturally; automatically
全神贯注 give one's full attention; concentrate
聚精会神 concentrate; give one's full attention
专心致志 concentrate; give one's full attention
废寝忘食 forget to eat and sleep
日积月累 build up over time
日新月异 change every day; change rapidly
坚持不懈 persevere; keep going
持之以恒 persevere; keep at it
锲而不舍 persevere; keep at it
水滴石穿 constant dripping wears away the stone
有始有终 finish what one starts
有备无患 better safe than sorry; be prepared
有眼无珠 blind to what matters
有口无心 not mean what one says
有声有色 vivid; lively
无所事事 have nothing to do; idle
无缘无故 for no reason
无可奈何 have no choice; helpless
无影无踪 without a trace
无法无天 lawless; out of control
无济于事 it's no use; of no help
热情好客 hospitable; warm and welcoming
助人为乐 take pleasure in helping others
乐于助人 helpful; always ready to help
舍己为人 put others before oneself
见义勇为 stand up for what is right
拾金不昧 hand in lost money
知错就改 admit and correct one's mistakes
知己知彼 know yourself and your enemy
知足常乐 contentment brings happiness
脚踏实地 down-to-earth; practical
精益求精 always try to do better
精疲力尽 exhausted; worn out
精打细算 careful with money
易如反掌 as easy as pie; very easy
迎刃而解 be easily solved
事半功倍 get twice the result with half the effort
事与愿违 things don't turn out as one hoped
得不偿失 not worth it; lose more than one gains
因小失大 lose a lot to save a little
弄巧成拙 try to be clever and make things worse
将错就错 make the best of a mistake
将信将疑 doubtful; not quite convinced
以身作则 set a good example; lead by example
以貌取人 judge people by their appearance
勤能补拙 hard work makes up for a lack of talent
温故知新 learn new things by reviewing the old
学以致用 put what one has learned into practice
学无止境 there is always more to learn
活到老学到老 you're never too old to learn
博览群书 well-read; read widely
博学多才 learned and talented
多才多艺 versatile; have many talents
举一反三 learn many things from one example
孤陋寡闻 know little of the world; ignorant
东张西望 look around; glance around
走马观花 take a quick look
山清水秀 green hills and clear waters; beautiful scenery
鸟语花香 birds sing and flowers bloom
风和日丽 warm and sunny
风雨无阻 rain or shine
风吹雨打 be battered by wind and rain
春暖花开 warm spring days with flowers in bloom
秋高气爽 clear, crisp autumn weather
冰清玉洁 pure and noble
晴天霹雳 a bolt from the blue
雪中送炭 help someone in need
雪上加霜 make matters worse; add insult to injury
火上浇油 add fuel to the fire
水落石出 the truth comes out
水深火热 in deep trouble; great suffering
天长地久 everlasting; forever
地久天长 everlasting; forever
天翻地覆 turn everything upside down
天罗地网 a net from which no one can escape
天经地义 only natural; right and proper
天壤之别 a world of difference
天下无难事 nothing is impossible
世上无难事 nothing is impossible
白头偕老 grow old together
白手起家 start from scratch; build up from nothing
门当户对 well matched; from similar families
青梅竹马 childhood sweethearts
同甘共苦 share joys and sorrows
同舟共济 pull together in hard times
志同道合 like-minded
情不自禁 can't help oneself
情投意合 get on very well
亲密无间 very close
相依为命 depend on each other
相亲相爱 love each other
忘恩负义 ungrateful
过河拆桥 drop someone who is no longer useful
落井下石 kick someone when they are down
言而有信 keep one's word; keep one's promise
言行一致 match words with deeds
说一不二 mean what one says
说到做到 keep one's word
说曹操曹操到 speak of the devil
胡说八道 nonsense; talk nonsense
胡思乱想 let one's imagination run wild
异想天开 have wild ideas
莫名其妙 baffling; for no reason
恍然大悟 suddenly understand
茅塞顿开 suddenly understand
理直气壮 confident that one is right
名列前茅 be among the best; come top
名不虚传 live up to one's name
名正言顺 perfectly justified; legitimate
家喻户晓 widely known; known to everyone
默默无闻 unknown; obscure
前功尽弃 all that effort for nothing
前车之鉴 a lesson from others' mistakes
前因后果 cause and effect
后来居上 come from behind to take the lead
顾此失彼 can't manage both at once
左右为难 in a dilemma
左右逢源 do well whatever happens
进退两难 in a dilemma; between a rock and a hard place
当机立断 make a quick decision
随机应变 adapt to the situation; play it by ear
见多识广 experienced; have seen a lot of the world
见怪不怪 no longer be surprised
眼高手低 aim high but lack the ability
身不由己 have no choice
身临其境 feel as if one were there
换位思考 put oneself in someone else's shoes
先来后到 first come, first served
先发制人 strike first; make the first move
先入为主 be misled by first impressions
先斩后奏 act first and ask later
争先恐后 rush to be first
你死我活 life-and-death; to the death
你追我赶 try to overtake each other
你来我往 back and forth
你情我愿 both sides are willing
物以类聚 birds of a feather flock together
物美价廉 cheap and good; good value
价廉物美 cheap and good; good value
物是人非 things are the same, but the people have changed
货真价实 genuine; the real thing
供不应求 demand exceeds supply; in short supply
丰衣足食 have enough to eat and wear
勤俭节约 thrifty; hard-working and thrifty
贪小便宜 be greedy for small gains
贪得无厌 greedy; never satisfied
欲速则不达 more haste, less speed
急于求成 want quick results; too eager for success
急中生智 think quickly in an emergency
刻不容缓 urgent; without a moment's delay
分秒必争 make every second count
一寸光阴一寸金 time is money; time is precious
时间就是金钱 time is money
光阴似箭 time flies
来日方长 there will be plenty of time
安居乐业 live and work in peace
安分守己 behave oneself; know one's place
国泰民安 peace and prosperity
恭喜发财 wishing you prosperity
学业有成 succeed in one's studies
学习进步 make progress in one's studies
步步高升 keep getting promoted
大吉大利 good luck; great luck
财源滚滚 money keeps pouring in
功夫不负有心人 hard work pays off
失败乃成功之母 failure is the mother of success
吃一堑长一智 learn from one's mistakes
吃苦耐劳 hardworking; able to bear hardship
吃得苦中苦 no pain, no gain
良药苦口 good medicine tastes bitter
忠言逆耳 good advice is hard to hear
旁观者清 onlookers see most clearly
当局者迷 those involved can't see clearly
近朱者赤 you become like the people around you
江山易改本性难移 a leopard can't change its spots
金无足赤人无完人 nobody is perfect
人无完人 nobody is perfect
金玉良言 words of wisdom; good advice
车到山前必有路 things will work out in the end; there is always a way
船到桥头自然直 things will work out in the end
罗马不是一天建成的 Rome wasn't built in a day
冰冻三尺非一日之寒 it didn't happen overnight; Rome wasn't built in a day
千里之行始于足下 a journey of a thousand miles begins with a single step
三人行必有我师 there is always something to learn from others
己所不欲勿施于人 don't do to others what you don't want done to you
知识就是力量 knowledge is power
知识改变命运 knowledge changes lives
不到长城非好汉 no one is a true hero until they reach the Great Wall
不入虎穴焉得虎子 nothing ventured, nothing gained
不劳无获 no pain, no gain
一分耕耘一分收获 you reap what you sow; no pain, no gain
种瓜得瓜种豆得豆 you reap what you sow
早起的鸟儿有虫吃 the early bird catches the worm
萝卜青菜各有所爱 each to their own; tastes differ
患难见真情 a friend in need is a friend indeed
患难之交 a friend in need
远亲不如近邻 a near neighbour is better than a distant relative
家和万事兴 all goes well in a happy family
男女平等 equality between men and women; gender equality
尊老爱幼 respect the old and care for the young
尊师重道 respect teachers and their teaching
因材施教 teach students according to their ability
青出于蓝 the student surpasses the teacher
后生可畏 the young may outdo their elders
长江后浪推前浪 each generation outdoes the last
英雄所见略同 great minds think alike
三个臭皮匠顶个诸葛亮 two heads are better than one
人多力量大 there is strength in numbers
众志成城 unity is strength
众人拾柴火焰高 many hands make light work
祸不单行 misfortunes never come singly; it never rains but it pours
因祸得福 a blessing in disguise
留得青山在不怕没柴烧 where there's life, there's hope
亡羊补牢为时未晚 it's never too late to mend
覆水难收 what's done is done; it's no use crying over spilt milk
生米煮成熟饭 what's done is done
纸包不住火 the truth will come out
耳听为虚眼见为实 seeing is believing
海内存知己天涯若比邻 distance cannot keep true friends apart
天下没有免费的午餐 there's no such thing as a free lunch
天无绝人之路 there is always a way out
谋事在人成事在天 man proposes, God disposes
笑到最后 have the last laugh
健康就是财富 health is wealth
早睡早起身体好 early to bed and early to rise makes you healthy
诚实是最好的策略 honesty is the best policy
礼轻情意重 it's the thought that counts
无风不起浪 there's no smoke without fire
物尽其用 make the best use of everything
随遇而安 be happy wherever one is
难得糊涂 ignorance is bliss
好好学习天天向上 study hard and make progress every day
好事多磨 good things don't come easily
好奇害死猫 curiosity killed the cat
打铁趁热 strike while the iron is hot
起立 stand up
同学们好 hello, class
老师好 hello, teacher
上课了 it's time for class
下课了 class is over
回答正确 that's right; correct answer
打开书 open your books
请打开书 open your books, please
一起读 read together
大声读 read aloud
大声朗读 read aloud
再来一次 once more; do it again
再说一遍 say it again
请再说一遍 say that again, please; I beg your pardon
请看黑板 look at the blackboard, please
写下来 write down
记下来 write down
请注意 attention, please; please note
注意听 listen carefully
认真听 listen carefully
认真听讲 listen carefully in class
听讲 listen to the teacher; attend a lecture
走神 be distracted; daydream
别走神 pay attention
开小差 be distracted; daydream
上课睡觉 sleep in class
交头接耳 whisper to each other
传纸条 pass notes
不要说话 stop talking
不要迟到 don't be late
没有问题 no problem
我有问题 I have a question
我有一个问题 I have a question
有问题吗 any questions?
有什么问题吗 any questions?
还有问题吗 any more questions?
我没听懂 I didn't understand
我听不清 I can't hear you clearly
我没听清 I didn't catch that
听懂了吗 do you understand?
懂了吗 do you understand?
明白了吗 do you understand?
我懂了 I understand; I see
我忘记了 I forgot
我不记得了 I don't remember
我不会做 I don't know how to do it
这个怎么读 how do you pronounce this?
怎么读 how do you pronounce it?
怎么发音 how do you pronounce it?
这个怎么说 how do you say this?
怎么写 how do you write it?
这个字怎么写 how do you write this character?
怎么拼 how do you spell it?
怎么拼写 how do you spell it?
这是什么意思 what does this mean?
这个词是什么意思 what does this word mean?
英语怎么说 how do you say it in English?
说慢点 speak more slowly
请说慢一点 speak more slowly, please
翻译成英语 translate into English
翻译成中文 translate into Chinese
造句 make a sentence
猜一猜 have a guess
想一想 think about it
分组讨论 group discussion
小组讨论 group discussion
小组合作 group work
小组作业 group assignment
做游戏 play games
该谁了 whose turn is it?
到你了 it's your turn
答对了 that's right; correct
答错了 that's wrong
非常好 very good
用功学习 study hard
互相学习 learn from each other
互相帮助 help each other
作业写完了吗 have you finished your homework?
作业太多了 there's too much homework
我忘带作业了 I forgot to bring my homework
明天考试 there's an exam tomorrow
考试加油 good luck with your exam
祝你考试顺利 good luck with your exam
考得怎么样 how did the exam go?
考得很好 do well in an exam
考得不好 do badly in an exam
考砸了 mess up an exam
考上大学 get into university
考上了 pass; get in
考第一名 come first in an exam
倒数第一 last; bottom of the class
通过考试 pass an exam
考过了 pass; pass an exam
没通过 fail
成绩很好 get good marks
取得好成绩 get good results
学好英语 learn English well
学汉语 learn Chinese
提高英语水平 improve one's English
我英语不好 my English isn't very good
我的英语不好 my English isn't very good
我会说英语 I can speak English
我会说一点英语 I speak a little English
你会说中文吗 do you speak Chinese?
几年级 which year; what grade
你几年级 what grade are you in?
初一 first year of junior high school; first day of the lunar month
初二 second year of junior high school
初三 third year of junior high school
高一 first year of senior high school
高二 second year of senior high school
高三 third year of senior high school
你学什么专业 what's your major?
什么时候开学 when does school start?
什么时候放假 when do the holidays start?
几点上课 what time does class start?
几点下课 what time does class finish?
值日 on duty
时间到 time's up
下周见 see you next week
请问您是哪位 who's calling, please?
稍等一下 just a moment
马上就来 I'm coming; I'll be right there
马上回来 I'll be right back
请留言 please leave a message
我在开会 I'm in a meeting
他在开会 he's in a meeting
我在忙 I'm busy
我正在忙 I'm busy at the moment
我现在很忙 I'm busy right now
你忙吗 are you busy?
有空吗 are you free?
你有空吗 are you free?
你有时间吗 do you have time?
现在方便吗 is this a good time?
不好意思打扰了 sorry to bother you
抱歉打扰 sorry to bother you
抱歉来晚了 sorry I'm late
大家辛苦了 thank you all for your hard work
谢谢大家 thank you all
感谢您的支持 thank you for your support
感谢您的理解 thank you for your understanding
感谢您的来信 thank you for your letter
期待您的回复 I look forward to your reply
期待与您合作 I look forward to working with you
合作愉快 it's a pleasure to work with you
请查收附件 please see the attachment
见附件 see attached
收到了 got it; received
已收到 received
请回复 please reply
请尽快回复 please reply as soon as possible
请确认 please confirm
供参考 for reference
随时联系 feel free to contact me
请随时联系我 please feel free to contact me
有什么需要帮忙吗 can I help you?
能帮我一个忙吗 could you do me a favour?
交给我 leave it to me
交给我吧 leave it to me
我来做 I'll do it
我来处理 I'll take care of it
我会尽力 I'll do my best
尽最大努力 do one's best
尽我所能 do all I can
我赞成 I agree; I'm for it
我反对 I'm against it
我有个主意 I have an idea
言之有理 that makes sense
你觉得呢 what do you think?
你怎么看 what do you think?
我建议 I suggest
会议取消了 the meeting has been cancelled
会议推迟了 the meeting has been put off
开始吧 let's start
请继续 please go on
休息时间 break; break time
午休时间 lunch break
茶歇 tea break
今天到此为止 that's all for today
今天就到这里 that's all for today
散会 the meeting is over; adjourn
下班了 I'm off work
我下班了 I'm off work
下班回家 go home from work
几点上班 what time do you start work?
几点下班 what time do you finish work?
我想请假 I'd like to ask for leave
我要请假 I'd like to ask for leave
请假条 leave request; sick note
堵车了 there's a traffic jam
我在路上 I'm on my way
我马上到 I'll be there soon
我到了 I'm here
我快到了 I'm almost there
你是做什么的 what do you do?
你在哪里工作 where do you work?
你在哪工作 where do you work?
我是老师 I'm a teacher
介绍一下自己 introduce yourself
请介绍一下自己 please introduce yourself
我毕业于 I graduated from
期望薪资 expected salary
你的优点是什么 what are your strengths?
你的缺点是什么 what are your weaknesses?
我辞职了 I quit my job
我失业了 I've lost my job
我升职了 I got promoted
我找到工作了 I've found a job
换工作 change jobs
打印机坏了 the printer is broken
电脑坏了 the computer is broken
没网了 there's no internet
连不上网 can't get online
打不开 won't open
密码错误 wrong password
发给我 send it to me
打印出来 print out
复印一份 make a copy
签个字 sign here
请签字 sign here, please
填表 fill in a form
填表格 fill in a form
填写表格 fill in a form
做报告 give a talk; give a presentation
写报告 write a report
做计划 make a plan
制定计划 make a plan
做出决定 make a decision
做调查 do a survey
做研究 do research
谈生意 talk business
做贡献 contribute; make a contribution
做出贡献 contribute; make a contribution
达成一致 reach an agreement
达成目标 achieve a goal
实现目标 achieve a goal
实现梦想 make a dream come true
完成任务 complete a task
按时完成 finish on time
约时间 arrange a time
安排时间 arrange a time
下周一 next Monday
上周五 last Friday
这周末 this weekend
第一季度 the first quarter
解决问题 solve a problem
提出问题 ask a question; raise a question
提出建议 make a suggestion; suggest
提建议 make a suggestion; suggest
提意见 make a comment; make a suggestion
承担责任 take responsibility
不负责任 irresponsible
发挥作用 play a part
产生影响 have an effect
造成影响 have an effect
受影响 be affected
引起注意 attract attention
面临挑战 face a challenge
接受挑战 accept a challenge
克服困难 overcome difficulties
遇到困难 run into difficulties
遇到问题 run into a problem
抓住机会 seize the chance
错过机会 miss a chance
失去机会 lose a chance
积累经验 gain experience
吸取教训 learn a lesson
养成习惯 form a habit
养成好习惯 form a good habit
好习惯 good habit
坏习惯 bad habit
改掉坏习惯 break a bad habit
提高效率 improve efficiency
提高水平 improve; raise the level
提高能力 improve one's skills
节省时间 save time
浪费时间 waste time
打发时间 kill time; pass the time
时间管理 time management
管理时间 manage one's time
开阔眼界 broaden one's horizons
拓宽视野 broaden one's horizons
扩大词汇量 expand one's vocabulary
花时间 spend time; take time
优缺点 pros and cons; advantages and disadvantages
利与弊 pros and cons
内向 introverted; shy
没耐心 impatient
没礼貌 rude; impolite
不礼貌 impolite; rude
没意义 meaningless
有意义的 meaningful
有创意 creative
有利于 be good for; benefit
同情心 sympathy; compassion
自控力 self-control
专注力 concentration
执行力 ability to get things done
沟通能力 communication skills
学习能力 ability to learn
表达能力 ability to express oneself
语言能力 language skills
动手能力 practical skills
信心十足 confident; full of confidence
知识点 key point
及格率 pass rate
通过率 pass rate
成功率 success rate
盏 a measure word for lamps
一副眼镜 a pair of glasses
一封信 a letter
一首歌 a song
一部电影 a film
一碗饭 a bowl of rice
一张照片 a photo
一份工作 a job
一笔钱 a sum of money
一类 a kind of
一种 a kind of
差一点 almost; nearly
不该 should not; shouldn't
另外一个 another
每隔一天 every other day
哪种 which kind
哪位 who; which person
哪天 which day; one day
哪年 which year
多长 how long
多远 how far
多高 how tall; how high
多重 how heavy; multiple
多深 how deep
何地 where
推门 push the door open
查字典 look up a word in a dictionary
查资料 look up information
情愿 would rather; be willing to
领取 collect; receive
矮小 short; small
空旷 open; spacious
苦涩 bitter
酸甜 sweet and sour
香甜 sweet
发霉 go mouldy
饱了 full
满满的 full
忧伤 sad; sorrowful
淡定 calm
冷漠 indifferent; cold
健谈 talkative; chatty
简朴 simple; plain
急速 rapid; quickly
经常性 regular
太晚 too late
得体 appropriate; suitable
进度 progress
早晚 sooner or later; morning and evening
良知 conscience
细心 careful; attentive
凶 fierce; vicious
轻重 weight
好坏 good and bad
真假 true or false
生死 life and death
输赢 winning and losing
成败 success or failure
报到 register; report for duty
对方 the other person; the other side
讲究 be particular about; pay attention to
恋爱 be in love; love
陆续 one after another
目录 table of contents; catalogue; directory
宁可 would rather
轻视 look down on; despise
坦率 frank; candid
调皮 naughty; mischievous; cheeky
叙述 describe; tell; narrate
一律 without exception; all
灾害 disaster; calamity
征求 ask for; seek
支票 cheque; check
中旬 the middle of the month
本着 in line with; in the spirit of
变迁 change; changes
补贴 subsidy; allowance; subsidize
仓促 hasty; hurried; in a hurry
草率 hasty; careless
诧异 astonished; surprised
馋 greedy
畅通 unimpeded; flowing freely
撤销 cancel; revoke; undo
陈旧 outdated; old-fashioned
出神 lost in thought
大臣 minister
大肆 without restraint
得罪 offend; upset
递增 increase steadily
颠簸 bumpy; jolt
叼 hold in the mouth
发呆 stare into space; in a daze
反之 conversely; on the contrary
干劲 enthusiasm; drive
急功近利 seek quick success
尖端 cutting-edge; tip
接连 one after another; in a row
借鉴 learn from; draw on
惊动 disturb; alarm
恳切 sincere; earnest
牢骚 complaint; grumble
冷落 neglect; treat coldly
落成 be completed
埋没 go unnoticed; bury
弥漫 fill the air; pervade
蔑视 despise; scorn
名次 ranking; place
磨合 get used to each other; break in
南辕北辙 go in the opposite direction to one's goal
难得 rare; hard to come by
烹饪 cooking; cook; cuisine
频繁 frequent; frequently
普及 widespread; popularize
请教 ask for advice; consult
任重道远 there is still a long way to go
热泪盈眶 eyes full of tears; be moved to tears
生疏 unfamiliar; out of practice
盛情 great kindness; warm hospitality
师范 teacher training
受罪 suffer; have a hard time
斯文 refined; polite
苏醒 regain consciousness; wake up
索性 simply; might as well
泰斗 leading authority
贪污 corruption; embezzle
陶醉 be enchanted; be carried away
提拔 promote to a higher position
投诉 complain; complaint
无动于衷 indifferent; unmoved
无微不至 with great care
物资 supplies; goods
喜闻乐见 popular; much loved
霞 rosy clouds
消防 firefighting; fire prevention
兴致勃勃 full of enthusiasm; eager
汹涌 surging; rough
优异 excellent; outstanding
有条不紊 in good order; methodical
着迷 fascinated; crazy about
支出 spending; expenditure; spend
制止 stop; curb
专程 specially; make a special trip
装卸 load and unload
着想 consider; think of
物理课 physics class
化学课 chemistry class
生物课 biology class
地理课 geography class
历史课 history class
政治课 politics class
音乐课 music class
美术课 art class
自习 self-study; study by oneself
自习课 study period
晚自习 evening study period
早自习 morning study period
课间操 exercises during the break
升旗仪式 flag-raising ceremony
辅导员 counsellor; student adviser
教导主任 director of studies
新生 new student; freshman; newborn
老生 returning student
学长 older schoolmate; senior
学姐 older schoolmate; senior
学弟 younger schoolmate; junior
学妹 younger schoolmate; junior
本科 undergraduate; undergraduate course
重点高中 top high school
重点大学 top university
幼儿园老师 nursery school teacher
国际学校 international school
公立学校 state school; public school
补课 take extra lessons; make up a missed lesson
放学 school is over
寒假作业 winter holiday homework
改作业 mark homework
批改作业 mark homework
背课文 learn a text by heart
错题 wrong answer
错题本 notebook of mistakes
记笔记 take notes
三角尺 set square
固体胶 glue stick
课桌 desk; school desk
校门 school gate
校规 school rules
上学期 last term
下学期 next term
成绩单 school report; transcript
学位证 degree certificate
开题报告 research proposal
论文答辩 thesis defence
参考文献 bibliography; references
期末考试 final exam; end-of-term exam
月考 monthly test
模拟考试 mock exam
考研 take the postgraduate entrance exam
考公 take the civil service exam
公务员考试 civil service exam
英语四级 College English Test Band 4
英语六级 College English Test Band 6
零分 zero; no marks
分数线 pass mark
录取分数线 admission score
录取通知书 letter of admission; offer letter
准考证 exam admission card
监考老师 invigilator
考点 exam centre; key point for the exam
答题卡 answer sheet
简答题 short-answer question
听力 listening; listening comprehension; hearing
书面语 written language
作文题 essay topic
附加题 bonus question
开卷考试 open-book exam
闭卷考试 closed-book exam
笔试 written exam; written test
交卷 hand in one's exam paper
押题 guess the exam questions
复读 repeat a year
跳级 skip a year; skip a grade
保送 be admitted without an exam
休学 take time off school
转专业 change one's major
应届生 recent graduate
留学生 international student; overseas student
出国留学 study abroad
家长会 parents' meeting; parents' evening
偏科 be good at some subjects and weak in others
校园欺凌 school bullying
课外活动 after-school activities
社团 club; society
图书证 library card
借书 borrow a book
等于号 equals sign
小数 decimal
方程 equation
实数 real number
乘法口诀 times table
口算 mental arithmetic
质子 proton
元素周期表 periodic table
进化论 theory of evolution
病菌 germ
投简历 send one's CV; apply for a job
应聘者 applicant; candidate
入职 start a new job
离职 leave one's job; resign
转正 become a permanent employee
实习期 internship
正式员工 permanent employee
合同工 contract worker
全职 full-time
自由职业 freelance; self-employed
自由撰稿人 freelance writer
副总经理 deputy general manager
部门经理 department manager
销售经理 sales manager
人事经理 HR manager
财务部 finance department
市场部 the marketing department
销售部 sales department
技术部 technical department
客服部 customer service department
行政部 administration department
研发部 research and development department
前台接待 receptionist
同行 people in the same line of work; travel together
团建 team building
周会 weekly meeting
会议记录 minutes; minutes of a meeting
主持会议 chair a meeting
日程安排 schedule
待办事项 to-do list; things to do
汇报工作 report on one's work
工作汇报 work report
周报 weekly report; weekly newspaper
工作总结 work summary
年终总结 year-end summary
提成 commission; percentage
最低工资 minimum wage
工资单 payslip
扣工资 dock someone's pay
五险一金 social insurance and housing fund
公积金 housing fund
失业金 unemployment benefit
个税 income tax
个人所得税 income tax
报税 file a tax return
考勤 attendance; check attendance
下班时间 time to finish work
事假 personal leave
调休 take time off in lieu
倒班 work in shifts
轮班 work in shifts
值夜班 work the night shift
工作效率 efficiency at work
工作经验 work experience
工作压力 work stress; pressure at work
工作环境 working environment
办公桌 desk; office desk
办公用品 office supplies
文件柜 filing cabinet
打印纸 printing paper
写邮件 write an email
回邮件 reply to an email
抄送 copy someone in; cc
草稿箱 drafts
群发 send to a group
辞职信 letter of resignation
职场新人 newcomer at work
职业规划 career planning
职业生涯 career
还价 bargain; haggle
出货 ship goods
厂长 factory manager
质检 quality inspection
售后 after-sales service
广告词 slogan; advertising slogan
打广告 advertise
展会 exhibition; trade fair
博览会 expo; trade fair
招标 invite tenders
成本价 cost price
收支 income and expenditure
报表 report; statement
财务报表 financial statement
融资 raise money; financing
企业文化 company culture
风险投资 venture capital
炒股 play the stock market; trade shares
理财 manage one's money
人均收入 income per person
贫富差距 the gap between rich and poor
供求关系 supply and demand
网线 network cable
蓝屏 blue screen of death
卸载 uninstall
复制粘贴 copy and paste
解压 relax; unzip
回车 press Enter; Enter key
回车键 Enter key
退格 backspace
删除键 delete key
大写 capital letter
大小写 upper and lower case
加粗 bold
电子表格 spreadsheet
打印预览 print preview
收藏夹 favourites
编程语言 programming language
数据结构 data structure
报错 show an error
错误信息 error message
云存储 cloud storage
云端 the cloud
机器学习 machine learning
指纹识别 fingerprint recognition
自动驾驶 driverless; self-driving
无人驾驶 driverless; self-driving
用户体验 user experience
开源 open-source
导航系统 navigation system
太阳能电池板 solar panel
可再生能源 renewable energy
清洁能源 clean energy
电池寿命 battery life
三维打印 3D printing
科技公司 technology company
实验结果 result of an experiment
数据分析 data analysis
木马 Trojan horse; wooden horse
社会问题 social problem
全民公投 referendum
性别平等 gender equality
非法移民 illegal immigrant
绿卡 green card
法律法规 laws and regulations
辩护律师 defence lawyer
犯罪率 crime rate
贩毒 drug dealing; drug trafficking
醉驾 drink-driving
罚单 ticket; fine
盗版 pirated; piracy
知识产权 intellectual property
劳动法 labour law
交通法规 traffic regulations
营业执照 business licence
驾照 driving licence; driver's license
驾驶证 driving licence; driver's license
突发新闻 breaking news
独家新闻 scoop; exclusive
辟谣 deny a rumour
热点新闻 top news
热点话题 hot topic
社交网络 social network
评论区 comments section; comments
弹幕 comments on the screen
视频网站 video website
流量明星 celebrity with a huge online following
噪音污染 noise pollution
白色污染 plastic pollution
光污染 light pollution
空气质量 air quality
气候变暖 global warming
冰川融化 melting of glaciers
海平面上升 sea level rise
水土流失 soil erosion
森林砍伐 deforestation
乱砍滥伐 deforestation
可回收垃圾 recyclable waste
厨余垃圾 kitchen waste; food waste
有害垃圾 hazardous waste
垃圾场 rubbish dump
垃圾填埋场 landfill
废物利用 recycling; make use of waste
低碳生活 low-carbon life
节能 save energy; energy-saving
节能减排 save energy and cut emissions
节约用电 save electricity
一次性 disposable; single-use; one-off
一次性筷子 disposable chopsticks
一次性用品 disposable products
塑料瓶 plastic bottle
环保袋 reusable bag
水资源 water resources
森林火灾 forest fire
山体滑坡 landslide
救灾 disaster relief
疫情 epidemic; pandemic
戴口罩 wear a mask
接种 vaccinate; be vaccinated
输血 blood transfusion
器官移植 organ transplant
维生素C vitamin C
钙片 calcium tablet
拔罐 cupping
把脉 take someone's pulse
心理医生 psychologist; therapist
心理健康 mental health
焦虑症 anxiety disorder
失眠症 insomnia
心理压力 stress
减压 relieve stress; relax
腰酸背痛 have an aching back
秃头 bald; bald head
均衡饮食 balanced diet
二胎 second child
人口老龄化 ageing population
传统文化 traditional culture
中国文化 Chinese culture
文化差异 cultural difference
世界遗产 World Heritage Site
古迹 historic site
四大发明 the Four Great Inventions
造纸术 papermaking
毛笔字 brush calligraphy
宣纸 rice paper
雕塑家 sculptor
茶道 tea ceremony
汉服 Hanfu; traditional Chinese dress
京剧脸谱 Beijing opera mask
脸谱 painted face in Chinese opera
话剧 play; stage play
相声演员 crosstalk performer
片尾曲 end theme
喜剧片 comedy
反派角色 villain
作词 write lyrics
演奏会 recital; concert
节奏感 sense of rhythm
宋词 Song dynasty poetry
古诗 ancient poem; classical poem
文学作品 literary work
寓言故事 fable
成语故事 story behind an idiom
歇后语 two-part saying
道家 Taoism
和尚 monk; Buddhist monk
尼姑 nun; Buddhist nun
佛像 statue of Buddha
朝圣 pilgrimage; go on a pilgrimage
除夕夜 Chinese New Year's Eve
拜年 wish someone a happy New Year
守岁 stay up late on New Year's Eve
灯会 lantern fair
世界史 world history
中国历史 Chinese history
元朝 Yuan dynasty
古人 people in ancient times
青铜器 bronze ware
农民起义 peasant uprising
教皇 pope
软件工程 software engineering
金融学 finance
市场营销学 marketing
工商管理 business administration
中文系 Chinese department
英语系 English department
理科 science; sciences
工科 engineering
文科生 arts student
理科生 science student
定语从句 relative clause; attributive clause
现在时 present tense
将来时 future tense
现在完成时 present perfect
进行时 continuous tense
被动语态 passive voice
原形 base form; original form
固定搭配 collocation; set phrase
母语者 native speaker
第二语言 second language
语法错误 grammar mistake
书名号 Chinese title marks
中心思想 main idea
议论文 argumentative essay
说明文 expository essay
记叙文 narrative essay
读后感 book review; thoughts on a book
演讲稿 speech
范文 model essay
与其说 rather than
不如说 or rather
综上所述 in conclusion; to sum up
总体来说 on the whole
大体上 on the whole; roughly
简单来说 in short; to put it simply
具体来说 specifically; to be specific
说真的 seriously; honestly
坦白说 frankly; to be frank
坦率地说 frankly; to be frank
对我来说 for me; to me
就我而言 as far as I'm concerned
从某种意义上说 in a sense
在某种程度上 to some extent
在一定程度上 to some extent
与此相反 on the contrary
除此以外 besides; apart from this
除此之外 besides; apart from this
更重要的是 more importantly
更糟糕的是 what's worse
更糟的是 what's worse
从那以后 since then
从此以后 from then on
从现在开始 from now on
到现在为止 so far
截至目前 so far
结果是 the result is
由此可见 this shows that
正因为如此 that's why
这就是为什么 that's why
假如说 if
不然的话 otherwise
尽管如此 nevertheless; even so
就算这样 even so
不管怎么说 anyway
无论什么 whatever; no matter what
无论谁 whoever; no matter who
任何时候 any time; whenever
不仅如此 what's more; not only that
不只是 not only; not just
更不用说 let alone
更别说 let alone
要么 either; or
越来越好 better and better
越来越多 more and more
越多越好 the more the better
越快越好 the sooner the better
举个例子 for example
像这样 like this
在这种情况下 in this case
在这方面 in this respect
在这期间 meanwhile; during this time
在过去 in the past
在未来 in the future
在将来 in the future
随着时间的推移 as time goes by
随着科技的发展 with the development of technology
考虑到 considering; given
一言难尽 it's a long story
顺便说一句 by the way
说起来 come to think of it
毋庸置疑 undoubtedly; without doubt
不可否认 undeniably; there's no denying that
无可否认 undeniably; there's no denying that
正如你所知 as you know
正如我所说 as I said
就像 like; just like
相对来说 relatively; relatively speaking
从长远来看 in the long run
长远来看 in the long run
短期内 in the short term
近年来 in recent years
最近几年 in recent years
当今社会 today's society
现如今 nowadays
一次也没有 not even once
下一次 next time
每一次 every time
好几次 several times
好几个 several
四分之三 three quarters
二分之一 half; one half
一大半 more than half
许多人 many people
有的人 some people
大家都知道 everyone knows
入乡随俗 when in Rome, do as the Romans do
劣势 disadvantage
喧哗 noise; make a lot of noise
塑造 shape; portray
五花八门 all kinds of; all sorts of
方圆 within a radius of
拘留 detain; custody
显然 obviously; clearly; evidently
匆忙 hurried; in a hurry; hasty
繁华 bustling; prosperous
大学生 university student; college student; undergraduate
一心一意 wholeheartedly; single-minded
一路平安 have a safe journey; bon voyage
一路顺风 have a safe journey; have a good trip
人见人爱 loved by everyone
海阔天空 boundless; as wide as the sea and sky
后悔莫及 it's too late for regrets
物极必反 things turn into their opposites at the extreme
从天而降 fall from the sky; appear out of the blue
授人以鱼不如授人以渔 teach a man to fish and you feed him for a lifetime
病从口入 illness comes from what you eat
午休 lunch break; midday nap
到此为止 stop here; call it a day
达成协议 reach an agreement
理解力 understanding; comprehension
论据 argument; grounds
论证 prove; argue
美化 beautify; make more beautiful
随地 anywhere; everywhere
何必 why bother; there's no need
一点点 a little bit
力争 strive; do all one can
里外 inside and out
内外 inside and outside
品格 character; moral character
老手 old hand; experienced person
代言 endorse; be a spokesperson
嘉宾 guest; special guest
老百姓 ordinary people; common people
使劲儿 with all one's might; hard
边疆 frontier; border area
变故 misfortune; accident
查获 seize; track down
打官司 go to court; sue
当务之急 top priority
导向 orientation; guidance
反思 reflect on; rethink
风味 flavour; local flavour
逢 meet; come across
盖章 stamp; put a stamp on
稿件 manuscript; article
工艺品 handicraft
公认 generally accepted
共计 total; add up to
顾虑 worry; concern; misgivings
寒暄 exchange greetings; make small talk
还原 restore; return to the original state
及早 as soon as possible
籍贯 native place; place of origin
夹杂 be mixed with
坚实 solid; firm
解体 disintegrate; break up
戒备 be on guard; guard against
晋升 get promoted
举足轻重 play a key role; very influential
觉悟 awareness; come to understand
侃侃而谈 speak with ease and confidence
靠拢 move closer
空前绝后 never seen before or since
狼狈 in a sorry state; awkward
迈 stride; take a step
美观 attractive; beautiful
眯 narrow one's eyes; squint
难堪 embarrassed; embarrassing
捧 hold in both hands; praise
气势 imposing manner; momentum
恰到好处 just right
潜移默化 influence little by little
丘陵 hill
容貌 appearance; looks
伤脑筋 troublesome; a real headache
声势 influence; momentum
势必 be bound to; certainly
思索 ponder; think deeply
肆无忌惮 unscrupulous; without restraint
俗话 saying; proverb
俗语 saying; proverb
团圆 reunion; get together with one's family
昔日 former; in the past
相声 crosstalk; comic dialogue
心疼 feel sorry for; love dearly
须知 notice; instructions
酗酒 drink too much; heavy drinking
悬殊 very different; poles apart
悬崖峭壁 cliff; steep cliffs
要素 element; factor
一目了然 clear at a glance
以免 so as not to; to avoid
涌现 emerge; spring up
与日俱增 grow day by day
冤枉 accuse wrongly; unfair
运算 calculation; operation
蕴藏 contain; hold
赞叹 marvel at; exclaim in admiration
遭殃 suffer; suffer disaster
朝气蓬勃 full of energy; vigorous
正气 integrity; righteousness
滞留 be stranded; stay
钻研 study in depth
课程表 timetable; class schedule
课表 timetable; class schedule
练习册 workbook; exercise book
校庆 school anniversary
中考 senior high school entrance exam
助学金 student grant; grant
托福 TOEFL
应届毕业生 recent graduate
复读生 student repeating a year
加号 plus sign
盐酸 hydrochloric acid
中性笔 gel pen
月薪 monthly salary
碎纸机 shredder; paper shredder
合作伙伴 partner
进货 stock up; buy in goods
报价 quote; quotation
询价 ask for a quote
仓储 storage; warehousing
签约 sign a contract
解约 cancel a contract
股东大会 shareholders' meeting
民营企业 private enterprise; private company
中小企业 small and medium-sized enterprises
网卡 network card
头条 headline; top story
头条新闻 headline; top story
现场直播 live broadcast
收视率 viewing figures; ratings
侵权 infringe; infringement
亚健康 not in the best of health
遗址 ruins; site
爱情片 romantic film; romance
恐怖片 horror film; horror movie
神话故事 myth
四大名著 the Four Great Classical Novels
本命年 one's zodiac year
秦始皇 Qin Shi Huang; the First Emperor of China
管理学 management
应用文 practical writing
观后感 thoughts on a film
据报道 reportedly; it is reported that
好比 just like
发病率 incidence
请说英语 speak English, please
占用时间 take up time
取消会议 cancel a meeting
推迟会议 put off a meeting
对外汉语 Chinese as a foreign language
可以进来吗 may I come in?
我可以去洗手间吗 may I go to the toilet?
我喜欢英语 I like English
英语很难 English is difficult
姜是老的辣 experience counts
一朝被蛇咬十年怕井绳 once bitten, twice shy
饮水思源 never forget where your happiness comes from
武侠小说 martial arts novel
教学楼 teaching building
学生宿舍 student dormitory
校报 school newspaper
期中 midterm
饭卡 meal card
学生卡 student card
校园卡 campus card
早读 morning reading
晨读 morning reading
朗诵 recite; read aloud
演讲比赛 speech contest
辩论赛 debating competition
奥数 Maths Olympiad
数学竞赛 maths competition
语文课 Chinese class
数学课 maths class
书法课 calligraphy class
手工课 craft class
电脑课 computer class
英语书 English book
数学书 maths book
英汉词典 English-Chinese dictionary
试题 exam question
答题 answer questions
解题 solve a problem
做题 do exercises
做练习 do exercises
写作文 write an essay; write a composition
写论文 write a paper; write a thesis
默读 read silently
精读 intensive reading
泛读 extensive reading
略读 skim
听课 attend a class
教课 teach
代课 teach as a substitute
代课老师 supply teacher; substitute teacher
教师资格证 teaching certificate
教育家 educator
教育体制 education system
职业教育 vocational education
家庭教育 education at home
在线教育 online education
远程教育 distance learning
学习方法 study method
学习计划 study plan
学习习惯 study habits
学习压力 pressure of study
学习成绩 marks; school results
学习态度 attitude to study
知识面 range of knowledge
三好学生 model student
优等生 top student
转校生 transfer student
插班生 transfer student
走读生 day student
住校生 boarder
男校 boys' school
女校 girls' school
系主任 head of department
专科 junior college course
硕士生 master's student
博士学位 doctorate; PhD
学术论文 academic paper
学术期刊 academic journal
期刊 journal; periodical
文献综述 literature review
问卷调查 survey; questionnaire
调查报告 survey report
访谈 interview
平均数 average; mean
平均分 average mark
总分 total score
加分 bonus point; give extra marks
扣分 lose marks; take off marks
第二名 second place
奖杯 trophy; cup
获奖 win a prize; win an award
新员工 new employee
劳动合同 employment contract; labour contract
招聘会 job fair
招聘信息 job advertisement
招聘广告 job advertisement
猎头 headhunter
福利待遇 benefits
工作机会 job opportunity
工作地点 workplace
工作岗位 post; job
铁饭碗 secure job; job for life
稳定的工作 steady job
苦力 hard manual work
打零工 do odd jobs
画大饼 make empty promises
交接 hand over
交接工作 hand over one's work
对接 link up; connect
落地 land; put into practice
集思广益 pool ideas
分工 divide up the work
分工合作 share out the work
合作共赢 win-win cooperation
续约 renew a contract
招商 attract investment
标书 bid
保密协议 confidentiality agreement
委托书 power of attorney; letter of authorization
授权书 letter of authorization
公示 public notice; make public
邮箱地址 email address
邮件地址 email address
收信 receive a letter
发信 send a letter
分机号 extension number
外线 outside line
转接 put through; transfer
语音留言 voice message
打错电话 dial the wrong number
回电 call back
回电话 call back
便条纸 notepaper
白纸 blank paper; white paper
剪子 scissors
没纸了 out of paper
微观经济学 microeconomics
宏观经济学 macroeconomics
散户 small investor
账目 accounts
车险 car insurance
性价比 good value for money
零售价 retail price
现价 current price
全价 full price
降价 cut the price; price cut
涨价 go up in price; price rise
物价上涨 rising prices
纸币 banknote; note; paper money
逃税 tax evasion; evade tax
退税 tax refund
货运 freight; cargo transport
现货 in stock
预售 advance sale
直播带货 sell goods by livestream
实体店 physical shop
专柜 counter
老客户 regular customer
新客户 new customer
潜在客户 potential customer
差评 bad review
好评 good review
五星好评 five-star review
顾客至上 the customer comes first
矩阵 matrix
加减乘除 addition, subtraction, multiplication and division
绿色食品 organic food
黄牛 ox; ticket tout
防腐剂 preservative
线人 informer
圆柱 cylinder; column
球体 sphere
打成平手 tie; draw
教练员 coach; trainer
闭幕 close; come to an end
篮球赛 basketball match
足球赛 football match
足球队 football team
比赛规则 rules of the game
射门 shoot; shot
输了 lost
赢了 won
我们赢了 we won
我们输了 we lost
宇宙大爆炸 the Big Bang
量子计算机 quantum computer
转基因 genetically modified
葡萄糖 glucose
绝缘体 insulator
牛顿定律 Newton's laws
居里夫人 Marie Curie
哥白尼 Copernicus
分式 algebraic fraction
约分 reduce a fraction
最大公约数 greatest common divisor; highest common factor
变数 variable
数列 sequence; sequence of numbers
排列组合 permutations and combinations
表面积 surface area
圆心 centre of a circle
度数 degree
边长 length of a side
大于等于 greater than or equal to
省长 governor; provincial governor
村长 village head
副主席 vice-chairman
参选 run for office
宗教自由 religious freedom; freedom of religion
人身自由 personal freedom
隐私权 right to privacy
知情权 right to know
维权 defend one's rights
消费者权益 consumer rights
弱势群体 disadvantaged groups
贫困地区 poor area
脱贫 lift out of poverty
扶贫 help the poor; poverty relief
救济金 relief payment
公益活动 charity event
公益广告 public service advertisement
志愿服务 voluntary work
志愿活动 voluntary work
募捐 collect donations
红十字会 the Red Cross
敬老院 old people's home; nursing home
留守儿童 left-behind children
人口增长 population growth
离婚率 divorce rate
结婚率 marriage rate
报案 report a crime; report to the police
通缉犯 wanted criminal
正当防卫 self-defence
认罪 plead guilty; admit guilt
减刑 reduce a sentence
刑事案件 criminal case
法律援助 legal aid
法律顾问 legal adviser
违规 break the rules
违章停车 illegal parking
违反规定 break the rules
违反法律 break the law
遵守法律 obey the law
遵纪守法 law-abiding; obey the law
以权谋私 abuse one's power for personal gain
贪官 corrupt official
清官 honest official
洗钱 launder money; money laundering
拐卖 abduct and sell
人口贩卖 human trafficking
黑社会 organised crime; gangster world
黑帮 gang; criminal gang
极端天气 extreme weather
淡水资源 freshwater resources
寒带 frigid zone
生态平衡 ecological balance
污水处理 sewage treatment
垃圾处理 waste disposal
农药 pesticide
有机食品 organic food
有机蔬菜 organic vegetables
食品安全 food safety
食品添加剂 food additive
过期食品 out-of-date food
素食主义者 vegetarian
爱护动物 be kind to animals
皮草 fur
东北虎 Siberian tiger
物种灭绝 extinction of species
节约资源 save resources
节约粮食 save food
浪费粮食 waste food
世界环境日 World Environment Day
地球日 Earth Day
地球一小时 Earth Hour
光盘行动 Clean Plate campaign
拜托 please; ask a favour
昂首 hold one's head high
本土 native; local; homeland
变形 out of shape; change shape
宾客 guest
并存 coexist
病情 patient's condition
不至于 not go so far as to
不解 puzzled; not understand
不宜 unsuitable; not suitable
不朽 immortal; everlasting
不服 refuse to accept
不值 not worth it
残缺 incomplete; damaged
侧重 focus on; emphasize
查处 investigate and punish
拆迁 demolish and relocate
产值 output value
长处 strong point; strength
超前 ahead of its time
成名 become famous
承载 bear the weight of
迟到了 late
抽奖 prize draw; lottery
抽查 spot check
抽空 find the time
出面 step in
出去玩 go out; go out to play
出台 come out; be introduced
出头 get ahead; stand out
出游 go on a trip
触目惊心 shocking
次数 number of times
从小 since childhood
从头 from the beginning; anew
搭乘 travel by; take
打发 send away; pass the time
打官腔 talk like an official
打通 get through; open up
大概率 most likely
大街 street; main street
大局 overall situation
大有可为 have great prospects
大致上 roughly; on the whole
带动 boost; drive
当日 that day; the same day
当时的 of that time
到位 in place
登山 mountaineering; climb a mountain
低头 bow one's head; lower one's head
低迷 in a slump; low
递交 hand in; submit
第三者 third party; the other man or woman
定时 at a fixed time; timed
定做 custom-made; have something made to order
定论 final conclusion
短板 weak point
短文 short passage; short essay
段子 joke; funny story
对得起 be worthy of; not let someone down
对不住 sorry; let someone down
多数人 most people
多亏了 thanks to
夺冠 win the championship
儿科医生 children's doctor; pediatrician
耳熟能详 familiar; well-known
发言权 the right to speak
犯罪分子 criminal
反省 reflect on oneself
饭碗 rice bowl; job
防火 fire prevention; fireproof
防晒 sun protection
防疫 epidemic prevention
奋力 with all one's strength
风采 grace; elegant bearing
风沙 sandstorm
锋芒 sharp edge; talent on display
浮躁 restless; impatient
复苏 recover; revive
富豪 tycoon; rich person
富强 prosperous and strong
概况 overview; general situation
甘心 willing; be willing to
感触 thoughts and feelings
赶不上 can't keep up with; can't catch
高额 large
告诉我 tell me
个案 individual case
各式各样 all kinds of; various
根治 cure completely
功底 basic skills
攻读 study for
贡 tribute
顾不上 be too busy to; have no time to attend to
挂念 worry about; miss
关键时刻 crucial moment
观摩 watch and learn
观赏 enjoy watching; admire
灌输 instil; instill
光环 halo
归宿 home to return to; destination
贵宾 VIP; guest of honour
贵重物品 valuables
国产 domestic; made in China
国情 conditions of a country
国学 Chinese classical studies
国庆节快乐 happy National Day
过半 more than half
过关 pass a test; get through
过渡期 transition period
过节 celebrate a festival
过境 transit; pass through a country
过年 celebrate Chinese New Year
过日子 live; get by
过夜 stay the night; spend the night
过硬 solid; up to the mark
海域 sea area; waters
毫不犹豫 without hesitation
豪宅 mansion; luxury home
好说 no problem; easy to deal with
好学 eager to learn; studious
黑手 person pulling the strings
很难说 it's hard to say
后期 later stage
后台 backstage; back end
后遗症 after-effects
厚道 kind and honest
忽高忽低 go up and down
胡闹 make trouble; fool around
华人 Chinese; ethnic Chinese person
画册 picture book; album
话语 words; speech
怀旧 nostalgic
欢聚 get together
欢快 cheerful; lively
欢笑 laugh happily; laughter
还清 pay off
缓解压力 relieve stress
换成 change into; exchange for
换取 get in exchange for
换位 swap places
慌忙 in a rush; hurriedly
回馈 give back
绘声绘色 vivid; lively
活动室 activity room
互助 help each other
糊 paste; burnt
歌迷 fan; fan of a singer
歌星 singer; famous singer
放学后 after school
广告公司 advertising company
高度重视 take very seriously
极力 do one's utmost
极少 very few; very little
急需 badly need; urgent need
集训 train together; training camp
计算题 calculation problem
记忆犹新 still fresh in one's memory
佳节 festival
家电 home appliance
家用电器 home appliance
家访 home visit
家境 family circumstances
嫁给 marry
坚持到底 keep going to the end
坚信 firmly believe
坚守 stick to; hold fast to
艰辛 hardship; hard
兼顾 balance; take care of both
简便 simple; convenient
简称 short form; abbreviation
简易 simple; simple and easy
见外 stand on ceremony
见效 take effect; work
健美 fitness; strong and healthy
健康状况 state of health
江南 south of the Yangtze River
讲道理 be reasonable; reason with
讲卫生 be clean; care about hygiene
降温 cool down; become cooler
交通安全 road safety
郊游 outing; go on an outing
骄傲自满 arrogant; conceited
侥幸心理 trust to luck
狡辩 make excuses; quibble
阶级 class; social class
节能灯 energy-saving lamp
洁白 pure white
截断 cut off
截然不同 completely different
解围 help someone out
借此 thereby; take this chance to
尽职 conscientious; do one's duty
紧接着 immediately after
进修 further study; take a refresher course
近日 in the past few days; recently
禁止停车 no parking
京城 the capital
精品 quality goods
精疲力竭 exhausted; worn out
竞技 sports; athletics
敬爱 respected; respect and love
敬而远之 keep a respectful distance from
静悄悄 very quiet; silent
境内 within the borders
境地 situation; plight
纠缠 pester; entangle
久违 haven't seen for a long time
久仰 it's an honour to meet you
酒量 capacity for alcohol
旧址 old site
救人 save someone
居高临下 look down from above
举例说明 illustrate; give an example
举止 manner; behaviour
巨额 huge sum; huge
剧组 cast and crew
剧团 theatre company; troupe
卷子 exam paper; test paper
卷入 be involved in
诀别 say farewell; part forever
绝缘 insulate
绝招 secret skill; trick
军火 arms; weapons
精干 capable
进取 enterprising
开动脑筋 use one's brain; think hard
开销 expense; spending
开饭 serve a meal; time to eat
看不懂 can't understand
看不惯 can't stand; dislike
看穿 see through
看懂 understand
看透 see through
看重 value; think highly of
考取 be admitted to; pass an entrance exam
靠边 pull over; keep to the side
可不是 exactly; that's right
可以理解 understandable
客套 polite remarks
课后 after class
课前 before class
空座 empty seat
口令 command; password
口碑 reputation; word of mouth
口头禅 pet phrase
哭声 crying
苦恼 worried; distressed
苦心 great pains
酷似 look exactly like
跨越 step across; cross
困难重重 full of difficulties
来回 back and forth; round trip
来信 letter; send a letter
来得早不如来得巧 perfect timing
懒得 can't be bothered to
老字号 old, famous shop
老乡 fellow villager; person from the same hometown
老人家 elderly person
老实人 honest person
泪流满面 tears streaming down one's face
累计 total; add up
冷门 unpopular; long shot
理论上 in theory; theoretically
力争上游 aim high
历史悠久 with a long history
历险 adventure
立功 win honour; do a great service
立正 stand to attention
连词成句 put the words into a sentence
连滚带爬 scramble
联手 join hands; work together
良性 benign; healthy
良好的习惯 good habit
凉水 cold water
两侧 both sides
亮相 appear in public
疗效 healing effect
列为 be listed as
列入 include in a list
临时抱佛脚 cram at the last minute
领队 team leader; lead a team
领教 ask for advice
领略 experience; appreciate
领军 lead; leading
另行通知 further notice
令人满意 satisfactory; satisfying
令人难忘 unforgettable
令人惊讶 surprising; amazing
留守 stay behind
流向 direction of flow
漏洞百出 full of holes
露面 appear in public; show one's face
绿地 green space
绿叶 green leaf
麻辣 hot and spicy
买不起 can't afford
脉络 vein; main thread
满怀 be full of
慢车 slow train
慢性子 someone who never hurries; slowcoach
忙活 be busy
忙乱 in a rush; hectic
没准儿 maybe; perhaps
没说的 really good; nothing to say
没劲 boring; have no energy
没用的 useless
眉头 brow
美中不足 the only drawback
密集 dense; intensive
密不可分 inseparable
面子问题 a matter of face
民办 private; privately run
民营 private; privately run
民俗 folk custom
名利 fame and fortune
明智之举 wise move
摸底 find out the real situation
模拟题 practice question
磨练 toughen; train
莫非 could it be that
默默无语 silent; without a word
母子 mother and son; mother and child
开玩笑地 jokingly
能人 able person
拍板 make the final decision
上位 move up; rise to a higher position
难以 hard to; difficult to
难以忍受 unbearable; hard to bear
难以想象 unimaginable; hard to imagine
难题 problem; difficult problem
恼羞成怒 fly into a rage from embarrassment
闹矛盾 fall out; not get along
能说会道 have a way with words
能歌善舞 good at singing and dancing
弄虚作假 cheat; use deception
努力奋斗 work hard
女强人 career woman; successful woman
拍马屁 flatter; suck up to
排队等候 wait in line; queue
排行榜 chart; rankings
攀比 try to keep up with others
捧场 come and show one's support
碰钉子 be refused; meet with a refusal
脾气暴躁 bad-tempered; hot-tempered
齐心 united; of one mind
启蒙 enlighten; enlightenment
气馁 discouraged; lose heart
千万别 be sure not to; never
牵头 take the lead
签订 sign
前程 future; prospects
欠缺 lack; be short of
枪毙 shoot; execute
强项 strength; strong point
强者 strong person; the strong
亲身 in person; personal
亲生 one's own; biological
青山 green hills
轻快 light; brisk
倾诉 pour out one's heart
清脆 clear and crisp
清新 fresh
情怀 feelings
请勿 please don't; do not
庆幸 be glad; be thankful
求助 ask for help
求救 call for help
求证 seek proof; verify
球星 sports star; star player
取经 learn from others' experience
取款 withdraw money
取胜 win
取得成功 succeed; achieve success
取得进步 make progress
去向 whereabouts
全程 the whole journey; the whole way
确诊 diagnose; confirmed
让座 give up one's seat
热潮 craze; wave of enthusiasm
人情 favour; human feelings
人缘 popularity
忍无可忍 can't take it any more
忍受不了 can't stand
认清 see clearly
认错 admit one's mistake
任教 teach
日后 later; in the future
如实 truthfully
如意 as one wishes
如愿 get one's wish
如愿以偿 get one's wish
入场 enter; admission
入场券 admission ticket; ticket
入学 start school; enter a school
入学考试 entrance exam
入门 introduction; beginner's course
入选 be selected
若无其事 as if nothing had happened
弱者 weak person; the weak
洒脱 carefree; free and easy
赛场 field; arena
扫兴 spoil the fun
扫墓 visit a grave; sweep a tomb
闪光点 strong point; bright spot
闪闪发光 shine; glitter
伤心欲绝 heartbroken
上报 report to a superior
上映 be on; be released
上厕所 go to the toilet
上空 sky above
少见多怪 be surprised at common things
奢望 hope for too much
社会地位 social status
社会经验 experience of life
社会现象 social phenomenon
申诉 appeal
伸手 reach out; hold out one's hand
伸出援手 lend a hand
身份证号 ID number
身价 worth; value
身心 body and mind
身心健康 physical and mental health
身体素质 physical fitness
深夜 late at night
深信 firmly believe
深思熟虑 think over carefully
深造 further one's studies
升温 get warmer; heat up
升值 appreciate; go up in value
生词 new word
生活习惯 living habits
生活用品 daily necessities
生活常识 everyday knowledge
生死存亡 life and death
生意兴隆 good business; may your business prosper
生气勃勃 full of life
省力 save effort; effortless
谦让 give way politely; modestly decline
生前 in one's lifetime
切身 personal; direct
枢纽 hub
铁路 railway; railroad
失职 neglect one's duty
师资 teaching staff
石器 stone tool
时隔 after an interval of
史无前例 unprecedented
使唤 order around
示弱 show weakness
事后 afterwards; after the event
事先通知 give advance notice
收支平衡 balance the budget
手写 handwritten; write by hand
手足 brothers; hands and feet
受害 suffer harm; be a victim
受理 accept; handle
受骗 be cheated; be taken in
受益匪浅 benefit greatly
数一数二 one of the best
耍赖 cheat; refuse to admit defeat
刷卡 pay by card; swipe a card
双休日 weekend
顺畅 smooth
顺手 handy; easily
说笑 chat and laugh; joke
硕果 great achievement
死心塌地 wholeheartedly; dead set
四季 the four seasons
似懂非懂 only half understand
送礼 give a gift
素养 competence
速战速决 get it done quickly
损人利己 harm others to benefit oneself
所属 belong to
所作所为 what one does; conduct
所见所闻 what one sees and hears
贪玩 too fond of play
摊位 market stall
探亲 visit one's family
逃生 escape; flee for one's life
讨人喜欢 likeable; charming
特例 special case
特制 specially made
提速 speed up
体能 physical fitness; stamina
天桥 footbridge; flyover
天价 sky-high price
填补 fill; fill in
贴近 close to
听从 obey; follow
听话 obedient; do as one is told
听力考试 listening comprehension test
停业 close down; stop trading
通红 bright red; very red
同感 feel the same way
痛心 deeply saddened
偷懒 be lazy; slack off
偷工减料 cut corners
透彻 thorough
透气 breathe; let air in
凸显 highlight; stand out
突发 sudden; happen suddenly
突如其来 sudden; unexpected
土生土长 born and bred
推卸责任 shift the blame
推荐信 letter of recommendation; reference
脱节 out of touch; come apart
脱颖而出 stand out from the rest
外观 appearance; look
弯路 detour; winding road
完工 finish; complete
完全不同 completely different
晚年 old age; later years
晚报 evening paper
挽留 urge to stay
万物 all things
往日 former days; the past
往年 in previous years
往来 contact; dealings
为所欲为 do whatever one likes
围观 crowd round and watch
未经 without
文采 literary talent
文具店 stationery shop
稳妥 safe; reliable
窝囊 spineless; frustrated
我行我素 go one's own way
卧铺 sleeper; berth
无可奉告 no comment
无奇不有 full of strange things
无论怎样 no matter what
无私奉献 selfless devotion
无望 hopeless
无缘 have no chance
无怨无悔 no regrets
无中生有 make something out of nothing; make up
五官 facial features
误区 mistaken idea; misconception
因果 cause and effect
仪表 appearance; meter
下场 end; fate
修订 revise; revision
原创 original
人行道 pavement; sidewalk
下调 lower; cut
醒目 eye-catching; striking
新奇 novel; new
晕倒 faint; pass out
新兴 emerging
压倒 overwhelm
淹 drown; flood
消瘦 get thin; become thin
西餐 Western food
息息相关 closely related
稀客 rare visitor
喜剧演员 comedian
细节决定成败 the devil is in the detail
下册 second volume
下海 go to sea; go into business
下旬 the last ten days of the month
下雨天 rainy day
吓一跳 be startled; get a fright
贤妻良母 a good wife and mother
嫌弃 look down on; dislike
显而易见 obvious; clearly
限于 be limited to
限量 limited; limited edition
献身 devote oneself to; give one's life to
乡亲 fellow villager; villager
相安无事 live in peace
相处融洽 get on well
相爱 be in love; love each other
相见 meet; meet each other
相聚 get together
相通 connected; linked
相提并论 mention in the same breath
想不开 take things too hard
想象中 in one's imagination
消除误会 clear up a misunderstanding
小康 moderately well-off
小心点 be careful
小心地滑 caution: wet floor
孝敬 look after and respect one's parents
笑脸 smiling face; smile
写法 way of writing
心潮澎湃 full of emotion
心烦 upset; troubled
心服口服 be completely convinced
心慌 flustered; nervous
心里话 one's true feelings
心声 one's true feelings; wish
心事 worry; something on one's mind
心酸 sad
心有余悸 still shaken
新冠疫情 Covid pandemic
新房 new house; bridal room
新生代 new generation
新生活 new life
星空 starry sky
行善 do good
幸灾乐祸 gloat; take pleasure in others' misfortune
性价比高 good value for money
袖手旁观 look on and do nothing
虚拟世界 virtual world
宣传册 brochure; leaflet
宣传片 promotional video
炫富 show off one's wealth
学生会主席 president of the student union
血汗 sweat and blood; hard work
寻人启事 missing person notice
循规蹈矩 follow the rules
迅猛 rapid; fast
言辞 words
沿岸 along the coast; coast
沿途 along the way; on the way
演技 acting; acting skills
阳光明媚 sunny; bright and sunny
养老 provide for old age
养生 keep healthy
遥遥领先 far ahead
要好 close; on good terms
要面子 care about saving face
要强 eager to do well
一不小心 accidentally; by accident
一刀切 one size fits all
一概而论 treat as the same
一哄而散 scatter; break up in a rush
一家人 one family; the whole family
一见如故 get on like old friends at once
一块儿 together
一路 all the way
一路上 all the way
一起玩 play together; hang out
一体 one; a whole
一下儿 for a moment; once
一样多 as many; as much
一应俱全 have everything one needs
一早 early in the morning
一共多少钱 how much is it altogether?
医务 medical
医药 medicine
遗体 body; remains
以身试法 knowingly break the law
义工 volunteer
议题 topic; issue
异地 another place
异口同声 with one voice; in unison
译文 translation
易怒 irritable; short-tempered
易拉罐 can
因人而异 vary from person to person
阴天 cloudy day
引领 lead; guide
隐瞒真相 hide the truth
隐身 invisible
迎新 welcome newcomers
影视 film and television
应急 emergency; meet an emergency
应变 adapt to changes
永不放弃 never give up
勇往直前 march forward bravely
优胜 winning
游玩 have fun; go sightseeing
有的是 have plenty of
有害健康 bad for your health
有口皆碑 widely praised
有两下子 know one's stuff
幼儿 young child; infant
与会 attend a meeting
语感 feel for a language
语法书 grammar book
语种 language
预赛 preliminary round; heat
遇险 be in danger
原封不动 untouched
缘分 fate; destiny
源于 come from; originate from
月票 monthly ticket; season ticket
匀称 well-proportioned
宁静的 quiet; peaceful; tranquil
恐怖的 terrible; horrible; scary
恶劣的 bad; nasty; harsh
辛苦的 hard; tough
疲劳的 tired; weary
饥饿的 hungry
倾斜的 sloping; leaning
水平的 horizontal; level
腐烂的 rotten
发霉的 mouldy
甜美的 sweet
欢乐的 joyful; happy
悲伤的 sad; sorrowful
忧虑的 worried; anxious
惊恐的 terrified; frightened
焦急的 anxious; worried
后悔的 regretful
羡慕的 envious
迷惑的 puzzled; confused
机智的 witty; quick-witted
智慧的 wise
犹豫的 hesitant
节约的 economical; thrifty
浪费的 wasteful
文明的 civilized; polite
高雅的 elegant
时尚的 fashionable; stylish
公开的 open; public
秘密的 secret
保密的 confidential
紧迫的 urgent; pressing
不足的 insufficient
落后的 underdeveloped; backward
过早的 premature; too early
及时的 timely
同时的 simultaneous
部分的 partial
高兴地 happily; gladly
开心地 happily
认真地 seriously; carefully
仔细地 carefully
快速地 quickly; fast
安静地 quietly
自然地 naturally
大声地 loudly
着急的 worried; anxious
细小的 tiny; small
空旷的 open; spacious
过量的 excessive
教育局 education bureau
面试问题 interview question
故事情节 plot
竞争激烈 fierce competition
优先权 priority
缺课 miss class
依赖性 dependence
效仿 imitate; follow the example of
语气词 modal particle
破坏环境 damage the environment
确实如此 that's true; indeed
沏茶 make tea
文明礼貌 good manners
精彩绝伦 brilliant; superb
吸毒者 drug user
消极情绪 negative emotions
减少污染 reduce pollution
需要帮助 need help
受伤了 hurt; injured
挑战自我 challenge oneself
解释清楚 explain clearly
慷慨大方 generous
传说中 legendary
移民政策 immigration policy
便于携带 portable; easy to carry
对外开放 open to the outside world
粉丝团 fan club
即将到来 upcoming; coming soon
有名气 famous
详细说明 explain in detail
像 like; be like; look like
导师 tutor; supervisor
赞美 praise; compliment
挥舞 wave; brandish
不多 not many; not much
不听话 disobedient; naughty
渣男 man who treats women badly
二次元 anime and manga culture
生闷气 sulk
手办 action figure; figurine
绩点 grade point average
学习委员 class study leader
自习室 study room
少冰 less ice
打包带走 takeaway
想哭 feel like crying
松了一口气 breathe a sigh of relief
高铁票 high-speed train ticket
模拟考 mock exam
社死 die of embarrassment
借过一下 excuse me
可以刷卡吗 Can I pay by card?
厕所在哪 Where is the toilet?
火车站怎么走 How do I get to the station?
网络不好 poor connection
酸味 sour taste
可信赖 trustworthy
`
    .trim()
    .split('\n')
    .map((line): [string, string[]] => {
      const [, word = '', english = ''] = /^(\S+) (.+)$/.exec(line) ?? [];
      return [word, english.split('; ')];
    }),
);
