/** Chinese words for which the dictionaries lack the English that one would say, or name it late. */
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
件 item; piece; article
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
小姐 Miss, or young lady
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
心中 in one's heart; in one's mind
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
年轻人 young people; young person; youth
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
好事 good thing; good deed; happy event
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
一面 one side; one aspect; while
题 question; problem; topic
区别 difference; distinguish; tell apart
跟踪 follow; track; tail
肯 willing; be willing to; agree
叫做 be called; be known as; call
勒 tighten; strangle; rein in
深入 go deep into; in-depth; thorough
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
趟 trip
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
灰 gray; ash; dust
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
大师 great master; master; expert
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
大事 major event; important matter; big deal
拆 take apart; tear down; tear open
指控 accuse; accusation
汉 Han Chinese; Chinese; man
黑人 Black person
无所谓 not matter; not care; indifferent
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
好听 sound nice; pleasant to hear; melodious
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
全家 whole family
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
看好 be optimistic about; keep an eye on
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
训 train; scold; lecture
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
老子 father; I; Laozi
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
依法 according to law; legally; by law
阳性 positive; masculine
吸引力 attraction; appeal; attractiveness
紧密 closely; close; tight
哭泣 cry; weep; sob
美食 delicious food; fine food; delicacy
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
即可 be enough; that will do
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
日前 a few days ago; the other day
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
求婚 propose; propose marriage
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
效劳 serve; be of service
一千 one thousand; a thousand
礼服 formal dress; evening dress; tuxedo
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
原地 same place; original spot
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
板块 sector; section; tectonic plate
企 enterprise; look forward to
沈阳 Shenyang
大连 Dalian
上半年 first half of the year
评选 choose by vote; select
应对 deal with; respond to; handle
历史上 in history; historically
卧 lie down
找不到 can't find
外地 other places; other parts of the country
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
大片 large area; blockbuster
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
迫不及待 can't wait; eager; impatient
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
为难 make things difficult for; feel awkward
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
新颖 new and original; novel
踏实 down-to-earth; reliable; at ease
立足 gain a foothold; base oneself on
疙瘩 lump; pimple; knot
通俗 easy to understand; popular
衬托 make stand out; set off
以至 to such an extent that; so that; up to
争气 work hard to succeed; make one's family proud
问世 be published; come out
锦上添花 make something good even better; icing on the cake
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
鸦雀无声 dead silence; so quiet one could hear a pin drop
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
眼前 before one's eyes; now
全场 everyone present; whole audience
趴 lie face down; lean over
坏事 bad thing; misdeed
亲眼 with one's own eyes
知情 know the facts
为此 for this reason
安置 find a place for; arrange for
称之为 call it; known as
家属 family member
住院 in hospital; hospitalized
空中 in the sky; in the air
我国 our country; China
漫长 very long; endless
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
垃圾分类 sort the trash; waste sorting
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
手机号 phone number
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
退票 refund a ticket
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
腰疼 backache
想吐 feel sick
发炎 inflamed; inflammation
新冠 COVID-19
新冠病毒 coronavirus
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
剩女 unmarried older woman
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
拔草 pull up weeds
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
注销 log out; cancel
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
脾气好 good-tempered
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
精华液 serum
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
渣男 scumbag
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
汪汪 woof
黑猫 black cat
白猫 white cat
橘猫 ginger cat
波斯猫 Persian cat
德国牧羊犬 German shepherd
黄鼠狼 weasel
黑猩猩 chimpanzee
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
球衣 jersey
乒乓球拍 table tennis bat
网球拍 tennis racket
羽毛球拍 badminton racket
助攻 assist
角球 corner kick; corner
上半场 first half
下半场 second half
中场休息 half-time
点球大战 penalty shoot-out
小组赛 group stage
世界冠军 world champion
颁奖典礼 awards ceremony
健身教练 fitness instructor
游泳课 swimming lesson
滑冰场 ice rink
冰壶 curling
毽子 shuttlecock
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
漫画家 cartoonist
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
双簧管 oboe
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
未读 unread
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
呼吸机 ventilator
健康码 health code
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
万圣节 Halloween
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
姐夫 brother-in-law
妹夫 brother-in-law
舅妈 aunt
伯伯 uncle
伯父 uncle
婶婶 aunt
外甥 nephew
外甥女 niece
谈恋爱 be in a relationship; date
慢走 take care
家教 tutor; upbringing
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
课代表 class representative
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
`
    .trim()
    .split('\n')
    .map((line): [string, string[]] => {
      const [, word = '', english = ''] = /^(\S+) (.+)$/.exec(line) ?? [];
      return [word, english.split('; ')];
    }),
);
