/** Words that have no clip, only a meaning and a sentence. They fill the books and lists. */
export const plainWords = `
ability əˈbɪləti n. 能力；才能 | She has the [ability] to make people laugh. | 她有逗人发笑的[能力]。
absent ˈæbsənt adj. 缺席的 | Two students are [absent] today. | 今天有两名学生[缺席]。
absorb əbˈzɔːrb v. 吸收 | Plants [absorb] water through their roots. | 植物通过根[吸收]水分。
academic ˌækəˈdemɪk adj. 学术的 | His [academic] work is excellent. | 他的[学术]成绩非常优秀。
accept əkˈsept v. 接受 | Please [accept] this small gift. | 请[收下]这份小礼物。
accident ˈæksɪdənt n. 事故；意外 | He broke his arm in an [accident]. | 他在一次[事故]中摔断了胳膊。
accompany əˈkʌmpəni v. 陪伴 | I will [accompany] you to the station. | 我会[陪]你去车站。
account əˈkaʊnt n. 账户；叙述 | She opened an [account] at the bank. | 她在银行开了一个[账户]。
accuse əˈkjuːz v. 指责；控告 | They [accuse] him of telling lies. | 他们[指责]他说谎。
acquire əˈkwaɪər v. 获得 | Children [acquire] a language quickly. | 孩子们很快就能[学会]一门语言。
active ˈæktɪv adj. 积极的；活跃的；主动的 | My grandfather is still very [active]. | 我爷爷仍然很[活跃]。
activity ækˈtɪvəti n. 活动 | Swimming is my favorite [activity]. | 游泳是我最喜欢的[活动]。
actual ˈæktʃuəl adj. 实际的 | The [actual] price was much lower. | [实际的]价格要低得多。
address əˈdres n. 地址；演说 | Write your [address] on this card. | 把你的[地址]写在这张卡片上。
adequate ˈædɪkwət adj. 足够的 | We have [adequate] food for the trip. | 我们带了[足够的]食物上路。
adjust əˈdʒʌst v. 调整 | You can [adjust] the height of the chair. | 你可以[调整]椅子的高度。
admit ədˈmɪt v. 承认；准许进入 | He will never [admit] his mistake. | 他永远不会[承认]自己的错误。
adopt əˈdɒpt v. 采用；收养 | They want to [adopt] a little dog. | 他们想[收养]一只小狗。
advance ədˈvaːns v. 前进；n. 进步 | The soldiers [advance] toward the river. | 士兵们向河边[前进]。
advantage ədˈvaːntɪdʒ n. 优势 | Her height is an [advantage] in basketball. | 她的身高是打篮球的[优势]。
advice ədˈvaɪs n. 建议 | My father gave me good [advice]. | 父亲给了我很好的[建议]。
affair əˈfeər n. 事务 | This is a private [affair]. | 这是一件私[事]。
affect əˈfekt v. 影响 | The weather can [affect] your mood. | 天气会[影响]你的心情。
afford əˈfɔːrd v. 负担得起 | We cannot [afford] a new car. | 我们[买不起]新车。
agency ˈeɪdʒənsi n. 代理机构 | She works for a travel [agency]. | 她在一家旅行[社]工作。
aggressive əˈɡresɪv adj. 好斗的；有进取心的 | That dog looks [aggressive]. | 那条狗看起来很[好斗]。
agree əˈɡriː v. 同意 | I [agree] with every word you said. | 你说的每句话我都[同意]。
agriculture ˈæɡrɪkʌltʃər n. 农业 | Most people here depend on [agriculture]. | 这里的大多数人以[农业]为生。
allow əˈlaʊ v. 允许 | They do not [allow] dogs in the shop. | 店里不[允许]带狗。
alter ˈɔːltər v. 改变 | We had to [alter] our plans. | 我们不得不[改变]计划。
alternative ɔːlˈtɜːrnətɪv n. 替代品 | Tea is a good [alternative] to coffee. | 茶是咖啡的一种很好的[替代品]。
amaze əˈmeɪz v. 使惊奇 | His magic tricks always [amaze] me. | 他的魔术总是[让我惊奇]。
ambition æmˈbɪʃn n. 雄心；抱负 | Her [ambition] is to be a doctor. | 她的[抱负]是当一名医生。
amount əˈmaʊnt n. 数量 | A small [amount] of salt is enough. | 少[量]的盐就够了。
amuse əˈmjuːz v. 逗乐 | The clown tried to [amuse] the children. | 小丑想[逗乐]孩子们。
analyze ˈænəlaɪz v. 分析 | We must [analyze] the results first. | 我们必须先[分析]结果。
ancestor ˈænsestər n. 祖先 | My [ancestors] came here by ship. | 我的[祖先]是坐船来这里的。
angle ˈæŋɡl n. 角度 | Look at the picture from this [angle]. | 从这个[角度]看这幅画。
anniversary ˌænɪˈvɜːrsəri n. 周年纪念日；纪念日 | Today is their wedding [anniversary]. | 今天是他们的结婚[纪念日]。
annoy əˈnɔɪ v. 使恼怒 | Loud phone calls [annoy] me. | 大声打电话让我很[恼火]。
annual ˈænjuəl adj. 每年的 | The [annual] meeting is in May. | [年度]会议在五月举行。
anxious ˈæŋkʃəs adj. 焦虑的 | She felt [anxious] before the exam. | 考试前她感到很[焦虑]。
apologize əˈpɒlədʒaɪz v. 道歉 | You should [apologize] to your sister. | 你应该向你妹妹[道歉]。
apparent əˈpærənt adj. 明显的 | The reason soon became [apparent]. | 原因很快就变得[明显]了。
appeal əˈpiːl v. 呼吁；吸引；上诉；n. 呼吁；吸引力 | The police [appeal] for more information. | 警方[呼吁]大家提供更多信息。
appear əˈpɪər v. 出现；似乎 | Stars [appear] in the sky at night. | 夜晚星星[出现]在天空中。
applause əˈplɔːz n. 掌声 | The singer bowed to loud [applause]. | 歌手在热烈的[掌声]中鞠躬。
application ˌæplɪˈkeɪʃn n. 申请；应用 | I sent my [application] yesterday. | 我昨天寄出了我的[申请]。
apply əˈplaɪ v. 申请；应用 | You can [apply] for the job online. | 你可以在网上[申请]这份工作。
appoint əˈpɔɪnt v. 任命；指定 | They will [appoint] a new manager. | 他们将[任命]一位新经理。
approve əˈpruːv v. 批准；赞成 | My parents [approve] of my decision. | 我父母[赞成]我的决定。
argue ˈɑːrɡjuː v. 争论 | They often [argue] about money. | 他们经常为钱[争论]。
arise əˈraɪz v. 出现；产生 | Problems [arise] when nobody listens. | 没有人倾听时，问题就会[出现]。
arrange əˈreɪndʒ v. 安排 | I can [arrange] a meeting for you. | 我可以为你[安排]一次会面。
arrest əˈrest v. 逮捕 | The police came to [arrest] the thief. | 警察来[逮捕]小偷。
arrive əˈraɪv v. 到达 | The train will [arrive] at noon. | 火车将在中午[到达]。
aspect ˈæspekt n. 方面 | Think about every [aspect] of the plan. | 想一想这个计划的每个[方面]。
assess əˈses v. 评估 | The teacher will [assess] your writing. | 老师会[评估]你的写作。
assign əˈsaɪn v. 分配；指派 | She will [assign] a task to each of us. | 她会给我们每个人[分配]一项任务。
assist əˈsɪst v. 帮助；n. 助攻 | A nurse will [assist] the doctor. | 一名护士会[协助]医生。
associate əˈsəʊsieɪt v. 联想；n. 伙伴 | I [associate] summer with the sea. | 我一想到夏天就会[联想]到大海。
assume əˈs(j)uːm v. 假定；承担 | I [assume] you know the way. | 我[假定]你认识路。
assure əˈʃʊər v. 使确信 | I [assure] you that it is safe. | 我向你[保证]这是安全的。
attach əˈtætʃ v. 附上；系上 | Please [attach] a photo to the form. | 请在表格上[附上]一张照片。
attempt əˈtempt n. 尝试；v. 尝试；企图 | It was his first [attempt] to cook. | 这是他第一次[尝试]做饭。
attend əˈtend v. 出席；照料 | Two hundred people will [attend] the party. | 将有两百人[出席]聚会。
attitude ˈætɪt(j)uːd n. 态度 | She has a positive [attitude] to life. | 她对生活有积极的[态度]。
available əˈveɪləbl adj. 可获得的；有空的 | Is this table [available]? | 这张桌子[有空]吗？
average ˈævərɪdʒ adj. 平均的 | My [average] speed was forty miles an hour. | 我的[平均]速度是每小时四十英里。
avoid əˈvɔɪd v. 避免 | Leave early to [avoid] the traffic. | 早点出发，[避开]拥堵。
award əˈwɔːrd n. 奖品；v. 授予；颁发 | She won an [award] for her new film. | 她凭新电影获得了一个[奖]。
aware əˈweər adj. 意识到的 | Are you [aware] of the danger? | 你[意识到]危险了吗？
awkward ˈɔːkwərd adj. 尴尬的；笨拙的 | There was an [awkward] silence. | 出现了一阵[尴尬的]沉默。
baggage ˈbæɡɪdʒ n. 行李 | Leave your [baggage] at the hotel. | 把你的[行李]留在酒店。
bake beɪk v. 烘烤 | I [bake] bread every Sunday. | 我每个星期天都[烤]面包。
bare beər adj. 赤裸的 | He walked on the sand with [bare] feet. | 他[光]着脚走在沙滩上。
basic ˈbeɪsɪk adj. 基本的 | Learn the [basic] rules first. | 先学[基本的]规则。
battery ˈbætəri n. 电池 | My phone needs a new [battery]. | 我的手机需要一块新[电池]。
beam biːm n. 光束；横梁 | A [beam] of light came through the window. | 一[束]光从窗户照进来。
behave bɪˈheɪv v. 表现 | Please [behave] well at the table. | 请在餐桌上好好[表现]。
belief bɪˈliːf n. 信念 | It is my [belief] that we can win. | 我们能赢，这是我的[信念]。
belong bɪˈlɒːŋ v. 属于 | These keys [belong] to my brother. | 这些钥匙[属于]我哥哥。
beneath bɪˈniːθ prep. 在……之下 | The cat is sleeping [beneath] the table. | 猫正睡在桌子[下面]。
benefit ˈbenɪfɪt n. 好处；v. 受益 | One [benefit] of walking is fresh air. | 散步的一个[好处]是能呼吸新鲜空气。
betray bɪˈtreɪ v. 背叛 | He would never [betray] a friend. | 他绝不会[背叛]朋友。
bitter ˈbɪtər adj. 苦的 | This medicine tastes [bitter]. | 这药尝起来很[苦]。
blame bleɪm v. 责怪；n. 责备 | Do not [blame] me for the rain. | 下雨可别[怪]我。
blank blæŋk adj. 空白的；n. 空格 | Write your name on the [blank] page. | 把你的名字写在[空白]页上。
bless bles v. 祝福 | May God [bless] this house. | 愿上帝[保佑]这个家。
board bɔːrd n. 木板；董事会；v. 登上（船、车、飞机） | He cut the [board] in half. | 他把[木板]锯成了两半。
boast bəʊst v. 吹嘘 | They [boast] about their new car. | 他们[吹嘘]自己的新车。
bold bəʊld adj. 大胆的；粗体的 | It was a [bold] plan, and it worked. | 这是个[大胆的]计划，而且成功了。
boom buːm n. 繁荣 | The town enjoyed a [boom] in business. | 这个镇子的生意一片[繁荣]。
border ˈbɔːrdər n. 边界 | We crossed the [border] at night. | 我们在夜里越过了[边界]。
bore bɔːr v. 使厌烦；钻孔 | Long speeches [bore] me. | 冗长的讲话让我[厌烦]。
borrow ˈbɒrəʊ v. 借入 | Can I [borrow] your pen? | 我能[借]你的笔吗？
bother ˈbɒðər v. 打扰；n. 麻烦 | Do not [bother] him while he works. | 他工作时别[打扰]他。
bounce baʊns v. 弹起 | The ball will [bounce] off the wall. | 球会从墙上[弹]回来。
brake breɪk n. 刹车 | Press the [brake] to stop the car. | 踩[刹车]让车停下。
branch braːntʃ n. 树枝；分部 | A bird sat on the [branch]. | 一只鸟停在[树枝]上。
brave breɪv adj. 勇敢的 | The [brave] girl saved her brother. | [勇敢的]女孩救了她的弟弟。
breath breθ n. 呼吸 | Take a deep [breath] and relax. | 深[吸一口气]，放松。
breed briːd v. 繁殖；n. 品种 | These birds [breed] in spring. | 这些鸟在春天[繁殖]。
brief briːf adj. 简短的 | He wrote a [brief] letter home. | 他给家里写了一封[简短的]信。
broad brɔːd adj. 宽阔的 | A [broad] river runs through the city. | 一条[宽阔的]河流穿过城市。
broadcast ˈbrɔːdkaːst v. 广播 | They [broadcast] the news every hour. | 他们每小时[广播]一次新闻。
bubble ˈbʌbl n. 气泡 | A [bubble] rose to the surface. | 一个[气泡]升到了水面。
bundle ˈbʌndl n. 捆；束 | She carried a [bundle] of old letters. | 她拿着一[捆]旧信。
burst bɜːrst v. 爆裂 | The balloon will [burst] in the sun. | 气球在太阳下会[爆]。
bury ˈberi v. 埋葬 | Dogs like to [bury] bones. | 狗喜欢把骨头[埋]起来。
button ˈbʌtn n. 纽扣；按钮 | Press the red [button] to start. | 按红色[按钮]开始。
calculate ˈkælkjuleɪt v. 计算 | Can you [calculate] the total? | 你能[算出]总数吗？
campaign kæmˈpeɪn n. 活动；战役 | The [campaign] for clean water goes on. | 争取清洁用水的[活动]在继续。
cancel ˈkænsl v. 取消 | We had to [cancel] the picnic. | 我们不得不[取消]野餐。
candidate ˈkændɪdət n. 候选人；考生 | She is the best [candidate] for the job. | 她是这份工作的最佳[候选人]。
capable ˈkeɪpəbl adj. 有能力的 | He is [capable] of better work. | 他有[能力]做得更好。
capacity kəˈpæsəti n. 容量；能力 | The hall has a [capacity] of one thousand. | 大厅的[容量]是一千人。
capital ˈkæpɪtl n. 首都；资本 | Paris is the [capital] of France. | 巴黎是法国的[首都]。
career kəˈrɪər n. 职业 | She began her [career] as a teacher. | 她的[职业]生涯从当老师开始。
careful ˈkeərfl adj. 小心的；仔细的；细心的 | Be [careful] with that knife. | [小心]那把刀。
cargo ˈkɑːrɡəʊ n. 货物 | The ship carries a [cargo] of bananas. | 这艘船运的[货物]是香蕉。
carve kɑːrv v. 雕刻 | He can [carve] a horse out of wood. | 他能用木头[雕刻]出一匹马。
castle ˈkaːsl n. 城堡 | An old [castle] stands on the hill. | 山上有一座古老的[城堡]。
casual ˈkæʒuəl adj. 随意的 | You can wear [casual] clothes today. | 今天你可以穿[休闲的]衣服。
category ˈkætəɡəri/ˈkætəɡɔːri n. 类别 | Which [category] does this book belong to? | 这本书属于哪个[类别]？
cattle ˈkætl n. 牛 | The [cattle] are eating grass. | [牛]正在吃草。
cause kɔːz n. 原因；v. 引起 | What was the [cause] of the fire? | 火灾的[原因]是什么？
cave keɪv n. 洞穴 | Bats sleep inside the [cave]. | 蝙蝠睡在[洞穴]里。
cease siːs v. 停止 | The noise did not [cease] all night. | 噪音整夜没有[停止]。
ceiling ˈsiːlɪŋ n. 天花板 | There is a spider on the [ceiling]. | [天花板]上有一只蜘蛛。
ceremony ˈserəməni/ˈserəmoʊni n. 典礼 | The wedding [ceremony] was short and sweet. | 婚[礼]简短而温馨。
certain ˈsɜːrtn adj. 确定的 | Are you [certain] about the date? | 你[确定]日期吗？
challenge ˈtʃælɪndʒ n. 挑战 | Climbing this wall is a real [challenge]. | 爬这面墙真是个[挑战]。
champion ˈtʃæmpiən n. 冠军 | She is the world [champion] in chess. | 她是国际象棋世界[冠军]。
chance tʃaːns n. 机会 | Give me one more [chance]. | 再给我一次[机会]。
channel ˈtʃænl n. 频道；海峡 | Turn to another [channel], please. | 请换个[频道]。
chapter ˈtʃæptər n. 章 | The last [chapter] made me cry. | 最后一[章]让我哭了。
character ˈkærəktər n. 性格；人物；字符 | She has a strong [character]. | 她[性格]坚强。
charge tʃɑːrdʒ v. 收费；充电；指控；n. 费用；罪名 | They [charge] ten dollars for parking. | 他们停车[收费]十美元。
charity ˈtʃærəti n. 慈善 | He gave all his money to [charity]. | 他把所有的钱都捐给了[慈善]机构。
charm tʃɑːrm n. 魅力 | The old town has a special [charm]. | 这座老城有一种特别的[魅力]。
chase tʃeɪs v. 追赶；n. 追逐 | Our cat loves to [chase] birds. | 我们的猫喜欢[追]鸟。
cheat tʃiːt v. 欺骗；作弊；n. 骗子 | Do not [cheat] in the exam. | 考试不要[作弊]。
cheer tʃɪər v. 欢呼 | The fans [cheer] for their team. | 球迷们为自己的球队[欢呼]。
chemical ˈkemɪkl adj. 化学的 | There was a [chemical] smell in the room. | 房间里有一股[化学]气味。
circumstance ˈsɜːkəmstəns/ˈsɜːrkəmstæns n. 情况 | I would not do it under any [circumstances]. | 在任何[情况]下我都不会这么做。
citizen ˈsɪtɪzn n. 公民 | Every [citizen] has the right to vote. | 每个[公民]都有投票权。
claim kleɪm v. 声称 | They [claim] to know the answer. | 他们[声称]知道答案。
clarify ˈklærəfaɪ v. 澄清 | Could you [clarify] the last point? | 你能[说明]一下最后一点吗？
classic ˈklæsɪk adj. 经典的 | It is a [classic] love story. | 这是一个[经典的]爱情故事。
client ˈklaɪənt n. 客户 | He is having lunch with a [client]. | 他正在和一位[客户]吃午饭。
cliff klɪf n. 悬崖 | Do not stand near the edge of the [cliff]. | 不要站在[悬崖]边上。
clue kluː n. 线索 | The police found a new [clue]. | 警方发现了一条新[线索]。
coach kəʊtʃ n. 教练；大巴；v. 指导；训练 | Our [coach] makes us run every day. | 我们的[教练]让我们每天跑步。
coast kəʊst n. 海岸 | We drove along the [coast]. | 我们沿着[海岸]开车。
collect kəˈlekt v. 收集；领取 | I [collect] stamps from all over the world. | 我[收集]世界各地的邮票。
column ˈkɒləm n. 专栏；柱；列 | She writes a [column] for the newspaper. | 她为报纸写[专栏]。
comfort ˈkʌmfərt n. 舒适；安慰 | This chair was made for [comfort]. | 这把椅子是为了[舒适]而做的。
command kəˈmaːnd n. 命令；v. 指挥；命令 | The dog obeyed his [command]. | 狗服从了他的[命令]。
comment ˈkɒment n. 评论 | He made no [comment] on the news. | 他对这条消息没有发表[评论]。
commit kəˈmɪt v. 犯（错、罪）；承诺 | Why do people [commit] crimes? | 人们为什么会[犯]罪？
common ˈkɒmən adj. 常见的；共同的 | Colds are [common] in winter. | 感冒在冬天很[常见]。
community kəˈmjuːnəti n. 社区 | The whole [community] helped to build the school. | 整个[社区]都帮忙建了这所学校。
companion kəmˈpæniən n. 同伴 | The dog was his only [companion]. | 狗是他唯一的[伴侣]。
compare kəmˈpeər v. 比较；对照 | Always [compare] prices before you buy. | 买东西前一定要[比较]价格。
compensate ˈkɒmpenseɪt v. 补偿 | They will [compensate] you for the damage. | 他们会[赔偿]你的损失。
complain kəmˈpleɪn v. 抱怨 | The neighbors [complain] about the noise. | 邻居们[抱怨]噪音。
complete kəmˈpliːt adj. 完整的；v. 完成 | This is a [complete] list of names. | 这是一份[完整的]名单。
conceal kənˈsiːl v. 隐藏 | He tried to [conceal] his tears. | 他试图[掩饰]自己的眼泪。
concentrate ˈkɒnsntreɪt v. 集中；专心；浓缩 | I cannot [concentrate] with the radio on. | 开着收音机我无法[集中]注意力。
concept ˈkɒnsept n. 概念 | Time is a difficult [concept]. | 时间是个很难懂的[概念]。
concern kənˈsɜːrn n. 关心；担忧 | Thank you for your [concern]. | 谢谢你的[关心]。
conclude kənˈkluːd v. 得出结论 | What can we [conclude] from this? | 我们能从中[得出什么结论]？
concrete ˈkɒŋkriːt adj. 具体的；n. 混凝土 | Give me a [concrete] example. | 给我一个[具体的]例子。
condition kənˈdɪʃn n. 条件；状况 | I will go on one [condition]. | 我去，但有一个[条件]。
conduct kənˈdʌkt v. 进行；指挥；n. 行为 | They [conduct] a test every month. | 他们每个月[进行]一次测试。
conference ˈkɒnfərəns n. 会议 | Experts met at a [conference] in Rome. | 专家们在罗马的一次[会议]上见面。
confess kənˈfes v. 坦白 | I must [confess] that I ate the cake. | 我必须[坦白]，蛋糕是我吃的。
confident ˈkɒnfɪdənt adj. 自信的 | She feels [confident] about the exam. | 她对考试很有[信心]。
confirm kənˈfɜːrm v. 确认；证实 | Please call to [confirm] your booking. | 请打电话[确认]你的预订。
conflict ˈkɒnflɪkt n. 冲突 | They want to end the [conflict]. | 他们想结束这场[冲突]。
confuse kənˈfjuːz v. 使困惑 | Too many signs [confuse] the drivers. | 太多的标志会[迷惑]司机。
congratulate kənˈɡrætʃuleɪt v. 祝贺 | We came to [congratulate] the winner. | 我们来[祝贺]获胜者。
conscious ˈkɒnʃəs adj. 有意识的 | The boy was still [conscious] after the fall. | 男孩摔倒后仍然[清醒]。
consequence ˈkɒnsɪkwəns/ˈkɑːnsəkwens n. 后果 | Every choice has a [consequence]. | 每个选择都有[后果]。
consider kənˈsɪdər v. 考虑 | Please [consider] my offer. | 请[考虑]我的提议。
consist kənˈsɪst v. 由……组成 | The tests [consist] of three parts. | 测试由三个部分[组成]。
constant ˈkɒnstənt adj. 持续的；n. 常数 | The baby needs [constant] care. | 婴儿需要[持续的]照顾。
consult kənˈsʌlt v. 咨询 | You should [consult] a doctor. | 你应该[咨询]医生。
consume kənˈs(j)uːm v. 消费；消耗 | Big cars [consume] a lot of gas. | 大车[消耗]很多汽油。
contact ˈkɒntækt n. 联系；v. 联系；接触 | We lost [contact] after school. | 毕业后我们失去了[联系]。
contain kənˈteɪn v. 包含；容纳 | These boxes [contain] old books. | 这些箱子里[装着]旧书。
content ˈkɒntent n. 内容；adj. 满足的 | I like the [content] of your letter. | 我喜欢你信的[内容]。
contest ˈkɒntest n. 比赛 | She won the singing [contest]. | 她赢得了歌唱[比赛]。
continent ˈkɒntɪnənt n. 大陆 | Africa is a huge [continent]. | 非洲是一块巨大的[大陆]。
continue kənˈtɪnjuː v. 继续 | Please [continue] with your story. | 请[继续]讲你的故事。
contribute kənˈtrɪbjuːt v. 贡献 | Everyone can [contribute] something. | 每个人都能[贡献]一点什么。
control kənˈtrəʊl v. 控制；操纵；n. 控制 | He lost [control] of the car. | 他失去了对汽车的[控制]。
convenient kənˈviːniənt adj. 方便的 | Is three o'clock [convenient] for you? | 三点钟你[方便]吗？
convey kənˈveɪ v. 传达 | Words cannot [convey] my thanks. | 言语无法[表达]我的感谢。
convince kənˈvɪns v. 使信服 | I could not [convince] him to stay. | 我没能[说服]他留下。
correct kəˈrekt adj. 正确的 | Your answer is [correct]. | 你的答案是[正确的]。
cottage ˈkɒtɪdʒ n. 村舍 | They live in a small [cottage] by the lake. | 他们住在湖边的一座小[村舍]里。
cotton ˈkɒtn n. 棉花 | This shirt is made of [cotton]. | 这件衬衫是[棉]做的。
council ˈkaʊnsl n. 委员会 | The city [council] meets on Monday. | 市[议会]星期一开会。
count kaʊnt v. 数；计算；重要 | She can [count] to one hundred. | 她能[数]到一百。
courtesy ˈkɜːrtəsi n. 礼貌 | He held the door open out of [courtesy]. | 他出于[礼貌]扶着门。
crash kræʃ v. 碰撞；坠毁；死机 | Two cars [crash] here every week. | 这里每周都有两辆车[相撞]。
crazy ˈkreɪzi adj. 疯狂的 | You must be [crazy] to swim in winter. | 你冬天游泳真是[疯]了。
create kriˈeɪt v. 创造 | Artists [create] new worlds. | 艺术家[创造]新的世界。
creature ˈkriːtʃər n. 生物 | The whale is a gentle [creature]. | 鲸是一种温和的[生物]。
credit ˈkredɪt n. 信用；学分 | She bought the sofa on [credit]. | 她[赊账]买了沙发。
crew kruː n. 全体船员 | The [crew] was ready to sail. | [全体船员]准备好起航了。
crisis ˈkraɪsɪs n. 危机 | Stay calm in a [crisis]. | 在[危机]中保持冷静。
critical ˈkrɪtɪkl adj. 关键的；批评的 | This is a [critical] moment in the game. | 这是比赛的[关键]时刻。
crop krɒp n. 庄稼；收成 | Rice is the main [crop] here. | 水稻是这里的主要[庄稼]。
crowd kraʊd n. 人群 | A large [crowd] waited outside. | 一大[群人]在外面等着。
crucial ˈkruːʃl adj. 至关重要的 | Sleep is [crucial] for your health. | 睡眠对健康[至关重要]。
cruel ˈkruːəl adj. 残忍的 | It is [cruel] to hurt animals. | 伤害动物是[残忍的]。
crush krʌʃ v. 压碎；粉碎 | This machine can [crush] stones. | 这台机器能[压碎]石头。
culture ˈkʌltʃər n. 文化 | Food is part of our [culture]. | 食物是我们[文化]的一部分。
cure kjʊər v. 治愈；n. 治疗；疗法 | This medicine can [cure] a headache. | 这种药能[治好]头痛。
current ˈkʌrənt adj. 当前的；n. 水流 | What is your [current] job? | 你[目前的]工作是什么？
curtain ˈkɜːrtn n. 窗帘；幕 | Close the [curtain], please. | 请拉上[窗帘]。
curve kɜːrv n. 曲线 | The road makes a [curve] to the left. | 路向左拐了一个[弯]。
custom ˈkʌstəm n. 风俗 | It is the [custom] here to take off your shoes. | 脱鞋是这里的[风俗]。
damage ˈdæmɪdʒ n. 损害；v. 损坏；破坏 | The storm did a lot of [damage]. | 暴风雨造成了很大的[损害]。
damp dæmp adj. 潮湿的 | My socks are still [damp]. | 我的袜子还是[潮]的。
debate dɪˈbeɪt n. 辩论；v. 辩论；争论 | We had a [debate] about school rules. | 我们就校规进行了一场[辩论]。
debt det n. 债务 | He paid back the whole [debt]. | 他还清了全部[债务]。
decade ˈdekeɪd n. 十年 | She has lived here for a [decade]. | 她在这里住了[十年]。
decent ˈdiːsnt adj. 体面的 | Everyone needs a [decent] place to live. | 每个人都需要一个[体面的]住处。
declare dɪˈkleər v. 宣布 | I [declare] the games open. | 我[宣布]比赛开幕。
decrease dɪˈkriːs v. 减少 | The doctor told me to [decrease] my salt intake. | 医生叫我[减少]盐的摄入量。
deed diːd n. 行为 | That was a good [deed]. | 那是一件好[事]。
defeat dɪˈfiːt v. 击败；n. 失败 | Nobody can [defeat] our team. | 没有人能[击败]我们队。
defend dɪˈfend v. 保卫；辩护；防守 | They built walls to [defend] the city. | 他们修筑城墙来[保卫]城市。
define dɪˈfaɪn v. 下定义 | How do you [define] success? | 你怎样[定义]成功？
degree dɪˈɡriː n. 程度；学位；度 | She has a [degree] in history. | 她有历史学[学位]。
delay dɪˈleɪ v. 推迟；n. 延误；耽搁 | Rain may [delay] the flight. | 下雨可能会[推迟]航班。
delight dɪˈlaɪt n. 高兴 | The child laughed with [delight]. | 孩子[高兴]地笑了。
demand dɪˈmaːnd n. 需求；v. 要求 | There is a great [demand] for houses. | 人们对住房有很大的[需求]。
deny dɪˈnaɪ v. 否认 | He did not [deny] the truth. | 他没有[否认]事实。
depart dɪˈpɑːrt v. 离开 | The buses [depart] every ten minutes. | 公共汽车每十分钟[发]一班。
depend dɪˈpend v. 依靠 | You can always [depend] on me. | 你随时可以[依靠]我。
deposit dɪˈpɒzɪt n. 押金；存款；v. 存放；存入 | We paid a [deposit] for the room. | 我们付了房间的[押金]。
depth depθ n. 深度 | What is the [depth] of this lake? | 这个湖的[深度]是多少？
derive dɪˈraɪv v. 源自 | Many English words [derive] from Latin. | 许多英语单词[源自]拉丁语。
describe dɪˈskraɪb v. 描述；形容 | Can you [describe] the man you saw? | 你能[描述]一下你看到的那个人吗？
desert ˈdezərt n. 沙漠 | It hardly ever rains in the [desert]. | [沙漠]里几乎从不下雨。
deserve dɪˈzɜːrv v. 值得 | You [deserve] a long holiday. | 你[应该]好好休个长假。
design dɪˈzaɪn v. 设计；n. 设计；图案 | They [design] toys for small children. | 他们为小孩子[设计]玩具。
desire dɪˈzaɪər n. 渴望；v. 渴望 | He has a strong [desire] to learn. | 他有强烈的学习[愿望]。
despair dɪˈspeər n. 绝望 | She cried in [despair]. | 她[绝望]地哭了。
destroy dɪˈstrɔɪ v. 毁坏 | The fire could [destroy] the forest. | 大火可能会[毁掉]森林。
detail ˈdiːteɪl n. 细节 | Tell me every [detail] of the trip. | 告诉我旅行的每个[细节]。
detect dɪˈtekt v. 察觉 | Dogs can [detect] smells that we cannot. | 狗能[察觉]我们闻不到的气味。
determine dɪˈtɜːrmɪn v. 决定 | You must [determine] your own future. | 你必须[决定]自己的未来。
develop dɪˈveləp v. 发展 | Plants [develop] from tiny seeds. | 植物由小小的种子[发育]而来。
device dɪˈvaɪs n. 装置 | This [device] measures your heart rate. | 这个[装置]测量你的心率。
devote dɪˈvəʊt v. 致力于 | They [devote] their lives to science. | 他们把一生[奉献]给科学。
differ ˈdɪfər v. 不同 | Our opinions [differ] on this point. | 在这一点上我们的看法[不同]。
dig dɪɡ v. 挖 | We will [dig] a hole for the tree. | 我们要[挖]一个坑来种树。
digest daɪˈdʒest v. 消化 | It takes hours to [digest] a big meal. | [消化]一顿大餐需要几个小时。
dignity ˈdɪɡnəti n. 尊严 | He lost the game with [dignity]. | 他输得很有[尊严]。
diligent ˈdɪlɪdʒənt adj. 勤奋的；用功的 | She is a [diligent] student. | 她是一个[勤奋的]学生。
direct dəˈrekt adj. 直接的；v. 指挥；指导；导演 | Is there a [direct] flight to London? | 有飞往伦敦的[直]航班吗？
disappear ˌdɪsəˈpɪər v. 消失 | The stars [disappear] at dawn. | 黎明时星星[消失]了。
disaster dɪˈzaːstər n. 灾难 | The flood was a great [disaster]. | 那场洪水是一场大[灾难]。
discipline ˈdɪsəplɪn n. 纪律 | Sport teaches children [discipline]. | 体育教会孩子们[纪律]。
discount ˈdɪskaʊnt n. 折扣 | Students get a [discount] on tickets. | 学生买票有[折扣]。
discuss dɪˈskʌs v. 讨论 | We need to [discuss] the plan. | 我们需要[讨论]这个计划。
disease dɪˈziːz n. 疾病 | The doctors found a cure for the [disease]. | 医生们找到了治疗这种[疾病]的方法。
dismiss dɪsˈmɪs v. 解散；解雇 | The teacher will [dismiss] the class early. | 老师会提前[下]课。
display dɪˈspleɪ v. 展示；显示；n. 展示；显示 | The shops [display] toys in the window. | 商店在橱窗里[展示]玩具。
dispute dɪˈspjuːt n. 争端 | The [dispute] over the land lasted for years. | 关于这块土地的[争端]持续了多年。
distinct dɪˈstɪŋkt adj. 明显不同的 | The two birds have [distinct] songs. | 这两种鸟的叫声[明显不同]。
distribute dɪˈstrɪbjuːt v. 分发 | They [distribute] food to the poor. | 他们给穷人[分发]食物。
disturb dɪˈstɜːrb v. 打扰 | Please do not [disturb] the baby. | 请不要[打扰]宝宝。
dive daɪv v. 潜水；跳水 | They [dive] for pearls. | 他们[潜水]采珍珠。
diverse daɪˈvɜːrs adj. 多样的 | The city has a [diverse] population. | 这座城市的人口很[多样]。
divide dɪˈvaɪd v. 分开；除以 | Let us [divide] the cake into six. | 我们把蛋糕[分]成六块吧。
domestic dəˈmestɪk adj. 国内的；家庭的 | All [domestic] flights leave from here. | 所有[国内]航班都从这里起飞。
dominate ˈdɒmɪneɪt v. 支配；主导 | Tall buildings [dominate] the city. | 高楼[主导]着这座城市的风貌。
doubt daʊt n. 怀疑 | There is no [doubt] about it. | 这一点毫无[疑问]。
draft draːft n. 草稿；气流 | This is only the first [draft]. | 这只是初[稿]。
dramatic drəˈmætɪk adj. 戏剧性的 | The film has a [dramatic] ending. | 这部电影有一个[戏剧性的]结局。
due d(j)uː adj. 到期的 | The rent is [due] on Friday. | 房租星期五[到期]。
dull dʌl adj. 枯燥的；迟钝的 | The book was so [dull] that I fell asleep. | 这本书太[枯燥]，我睡着了。
dust dʌst n. 灰尘 | The old piano was covered with [dust]. | 旧钢琴上落满了[灰尘]。
duty ˈd(j)uːti n. 职责 | It is our [duty] to help. | 帮忙是我们的[职责]。
earn ɜːrn v. 赚得 | How much do you [earn] a month? | 你一个月[赚]多少钱？
economy ɪˈkɒnəmi n. 经济；节约 | The [economy] is growing again. | [经济]又开始增长了。
edge edʒ n. 边缘 | He sat on the [edge] of the bed. | 他坐在床[边]。
edit ˈedɪt v. 编辑；剪辑 | I [edit] my photos on my phone. | 我在手机上[编辑]照片。
educate ˈedʒukeɪt v. 教育 | Parents [educate] their children every day. | 父母每天都在[教育]孩子。
effect ɪˈfekt n. 效果 | The medicine had no [effect]. | 这药没有[效果]。
efficient ɪˈfɪʃnt adj. 高效的 | The new engine is more [efficient]. | 新发动机更[高效]。
effort ˈefərt n. 努力 | Learning takes time and [effort]. | 学习需要时间和[努力]。
elect ɪˈlekt v. 选举 | We will [elect] a new leader today. | 今天我们将[选举]新的领导人。
element ˈelɪmənt n. 元素 | Oxygen is an [element]. | 氧是一种[元素]。
eliminate ɪˈlɪmɪneɪt v. 消除 | We must [eliminate] these mistakes. | 我们必须[消除]这些错误。
embarrass ɪmˈbærəs v. 使尴尬 | My parents always [embarrass] me. | 我父母总是让我[尴尬]。
embrace ɪmˈbreɪs v. 拥抱 | The two friends [embrace] each other. | 两个朋友互相[拥抱]。
emergency ɪˈmɜːrdʒənsi n. 紧急情况 | Call this number in an [emergency]. | 遇到[紧急情况]请拨打这个号码。
emotion ɪˈməʊʃn n. 情感 | Love is a powerful [emotion]. | 爱是一种强烈的[情感]。
emphasize ˈemfəsaɪz v. 强调 | I want to [emphasize] one point. | 我想[强调]一点。
employ ɪmˈplɔɪ v. 雇用 | The factory will [employ] fifty workers. | 工厂将[雇用]五十名工人。
empty ˈempti adj. 空的 | The fridge is [empty] again. | 冰箱又[空]了。
enable ɪˈneɪbl v. 使能够 | These glasses [enable] me to read. | 这副眼镜[使我能够]阅读。
encounter ɪnˈkaʊntər v. 遇到；n. 相遇；遭遇 | You may [encounter] bears in this forest. | 在这片森林里你可能会[遇到]熊。
encourage ɪnˈkʌrɪdʒ v. 鼓励 | Good teachers [encourage] their students. | 好老师会[鼓励]学生。
endure ɪnˈd(j)ʊər v. 忍受 | She could not [endure] the pain. | 她无法[忍受]疼痛。
engage ɪnˈɡeɪdʒ v. 从事；参与 | They [engage] in many sports. | 他们[参与]许多运动。
enhance ɪnˈhaːns v. 提高 | A little salt will [enhance] the taste. | 少许盐会[提升]味道。
ensure ɪnˈʃʊər v. 确保 | Please [ensure] that the door is locked. | 请[确保]门锁好了。
entertain ˌentərˈteɪn v. 娱乐 | He told stories to [entertain] his guests. | 他讲故事给客人[解闷]。
enthusiasm ɪnˈθ(j)uːziæzəm n. 热情 | She talks about music with [enthusiasm]. | 她[热情]地谈论音乐。
entire ɪnˈtaɪər adj. 整个的 | I read the [entire] book in one day. | 我一天读完了[整]本书。
entry ˈentri n. 进入；条目 | There is no [entry] without a ticket. | 没有票不得[进入]。
envy ˈenvi n. 羡慕 | He looked at my new bike with [envy]. | 他[羡慕]地看着我的新自行车。
essay ˈeseɪ n. 文章 | I must write an [essay] about my holiday. | 我得写一篇关于假期的[文章]。
essential ɪˈsenʃl adj. 必要的 | Water is [essential] for life. | 水对生命是[必要的]。
establish ɪˈstæblɪʃ v. 建立 | They want to [establish] a new school. | 他们想[建立]一所新学校。
estimate ˈestɪmeɪt v. 估计 | I [estimate] that it will take an hour. | 我[估计]需要一个小时。
event ɪˈvent n. 事件 | The concert is the [event] of the year. | 这场音乐会是今年的一大[盛事]。
eventually ɪˈventʃuəli adv. 最终 | The bus [eventually] came. | 公共汽车[最终]来了。
exact ɪɡˈzækt adj. 精确的 | What is the [exact] time? | 现在[准确的]时间是几点？
examine ɪɡˈzæmɪn v. 检查 | The doctor will [examine] your eyes. | 医生会[检查]你的眼睛。
example ɪɡˈzaːmpl n. 例子 | Can you give me an [example]? | 你能给我举个[例子]吗？
exceed ɪkˈsiːd v. 超过 | Do not [exceed] the speed limit. | 不要[超过]限速。
excellent ˈeksələnt adj. 优秀的 | The food here is [excellent]. | 这里的食物[非常好]。
exchange ɪksˈtʃeɪndʒ v. 交换；n. 交换；交易所 | Can I [exchange] this shirt for a blue one? | 我能把这件衬衫[换]成蓝色的吗？
excite ɪkˈsaɪt v. 使兴奋 | Do not [excite] the dog before bed. | 睡觉前别让狗太[兴奋]。
excuse ɪkˈskjuːs n. 借口 | Being tired is no [excuse]. | 累不是[借口]。
exhaust ɪɡˈzɔːst v. 使精疲力尽；n. 尾气；废气 | The long walk will [exhaust] the children. | 走这么远会把孩子们[累坏]。
exhibit ɪɡˈzɪbɪt v. 展览 | She will [exhibit] her paintings in June. | 她将在六月[展出]她的画。
exist ɪɡˈzɪst v. 存在 | Do you think that ghosts [exist]? | 你认为鬼[存在]吗？
expect ɪkˈspekt v. 期待 | I [expect] you to be on time. | 我[期望]你能准时到。
expense ɪkˈspens n. 费用 | We went by train to save the [expense]. | 我们坐火车去，以节省[费用]。
expert ˈekspɜːrt n. 专家 | My uncle is an [expert] on birds. | 我叔叔是鸟类[专家]。
explain ɪkˈspleɪn v. 解释；说明 | Please [explain] the rules again. | 请再[解释]一遍规则。
expose ɪkˈspəʊz v. 暴露 | Do not [expose] your skin to the sun. | 不要让皮肤[暴露]在阳光下。
express ɪkˈspres v. 表达 | It is hard to [express] my feelings. | 我很难[表达]自己的感受。
extend ɪkˈstend v. 延伸 | They plan to [extend] the railway. | 他们计划[延长]铁路。
extra ˈekstrə adj. 额外的 | I need an [extra] blanket. | 我需要一条[额外的]毯子。
extreme ɪkˈstriːm adj. 极端的 | Few plants live in [extreme] cold. | 很少有植物能在[极端的]寒冷中生存。
facility fəˈsɪləti n. 设施 | The hotel has sports [facilities]. | 酒店有运动[设施]。
factor ˈfæktər n. 因素 | Price is an important [factor]. | 价格是一个重要[因素]。
fade feɪd v. 褪色 | The colors will [fade] in the sun. | 颜色在阳光下会[褪]掉。
failure ˈfeɪljər n. 失败 | His first film was a [failure]. | 他的第一部电影是个[失败]之作。
faint feɪnt adj. 微弱的；v. 昏倒 | I heard a [faint] sound outside. | 我听到外面有[微弱的]声音。
faith feɪθ n. 信念 | I have great [faith] in you. | 我对你很有[信心]。
familiar fəˈmɪliər adj. 熟悉的 | Your face looks [familiar]. | 你看起来很[面熟]。
famine ˈfæmɪn n. 饥荒 | Thousands died in the [famine]. | 成千上万人死于那场[饥荒]。
fancy ˈfænsi adj. 花哨的 | She wore a [fancy] hat. | 她戴了一顶[花哨的]帽子。
fare feər n. 车费 | The bus [fare] is two dollars. | 公共汽车[车费]是两美元。
fascinate ˈfæsɪneɪt v. 使着迷 | The stars [fascinate] me. | 星星让我[着迷]。
fashion ˈfæʃn n. 时尚 | Long coats are in [fashion] again. | 长大衣又[流行]起来了。
fate feɪt n. 命运 | It was [fate] that we met. | 我们相遇是[命运]。
fault fɔːlt n. 过错；缺点；故障 | It was not your [fault]. | 这不是你的[错]。
favor ˈfeɪvər n. 恩惠；帮助 | Can you do me a [favor]? | 你能[帮]我个忙吗？
feature ˈfiːtʃər n. 特征 | The best [feature] of the house is the garden. | 这所房子最大的[特色]是花园。
fetch fetʃ v. 取来 | Please [fetch] me a glass of water. | 请给我[拿]杯水来。
fiction ˈfɪkʃn n. 小说 | I like to read [fiction]. | 我喜欢读[小说]。
fierce fɪərs adj. 凶猛的；凶的 | A [fierce] dog guards the house. | 一条[凶猛的]狗看守着房子。
figure ˈfɪɡə/ˈfɪɡjər n. 数字；人物；身材；图形 | Write the [figure] in this box. | 把[数字]写在这个方框里。
firm fɜːrm adj. 坚定的；牢固的；n. 公司 | She gave a [firm] answer. | 她给了一个[坚定的]回答。
flame fleɪm n. 火焰 | The [flame] went out in the wind. | [火焰]在风中熄灭了。
flavor ˈfleɪvər n. 味道 | This soup has no [flavor]. | 这汤没有[味道]。
flexible ˈfleksəbl adj. 灵活的 | My working hours are [flexible]. | 我的工作时间很[灵活]。
flight flaɪt n. 航班；飞行 | Our [flight] leaves at six. | 我们的[航班]六点起飞。
flood flʌd n. 洪水；v. 淹没 | The [flood] covered the fields. | [洪水]淹没了田地。
flourish ˈflʌrɪʃ v. 繁荣 | These flowers [flourish] in the shade. | 这些花在阴凉处长得很[茂盛]。
focus ˈfəʊkəs v. 集中；聚焦；n. 焦点 | Try to [focus] on your work. | 试着[集中]精力工作。
fold fəʊld v. 折叠；n. 褶 | Please [fold] your clothes. | 请把你的衣服[叠]好。
forbid fərˈbɪd v. 禁止；不准 | I [forbid] you to go out tonight. | 我[禁止]你今晚出门。
forecast ˈfɔːrkaːst n. 预报 | The weather [forecast] says rain. | 天气[预报]说有雨。
forgive fərˈɡɪv v. 原谅 | Please [forgive] me for being late. | 请[原谅]我迟到了。
formal ˈfɔːrml adj. 正式的 | It was a [formal] dinner. | 那是一次[正式的]晚宴。
fortune ˈfɔːtʃuːn/ˈfɔːrtʃən n. 运气；财富 | He made a [fortune] in gold. | 他靠黄金发了[财]。
foundation faʊnˈdeɪʃn n. 基础；粉底 | Trust is the [foundation] of friendship. | 信任是友谊的[基础]。
frame freɪm n. 框架；v. 陷害 | The picture needs a new [frame]. | 这幅画需要一个新[框]。
frequent ˈfriːkwənt adj. 频繁的 | She is a [frequent] visitor here. | 她是这里的[常]客。
fright fraɪt n. 惊吓 | The noise gave me a [fright]. | 那声音吓了我一[跳]。
frustrate frʌˈstreɪt/ˈfrʌstreɪt v. 使沮丧 | These computer problems [frustrate] me. | 这些电脑问题让我[沮丧]。
function ˈfʌŋkʃn n. 功能；函数；v. 运行；起作用 | What is the [function] of this button? | 这个按钮有什么[功能]？
fund fʌnd n. 基金；资金 | We started a [fund] for the new library. | 我们为新图书馆设立了一个[基金]。
furniture ˈfɜːrnɪtʃər n. 家具 | We bought new [furniture] for the house. | 我们给家里买了新[家具]。
gap ɡæp n. 缺口；差距 | There is a [gap] in the fence. | 篱笆上有一个[缺口]。
gentle ˈdʒentl adj. 温和的；温柔的 | He spoke in a [gentle] voice. | 他用[温和的]声音说话。
genuine ˈdʒenjuɪn adj. 真正的 | Is this bag [genuine] leather? | 这个包是[真]皮的吗？
gesture ˈdʒestʃər n. 手势 | He made a [gesture] with his hand. | 他用手做了个[手势]。
glance ɡlaːns v. 瞥一眼；n. 一瞥 | She gave him a quick [glance]. | 她匆匆[瞥]了他一眼。
glory ˈɡlɔːri n. 荣誉 | The team returned home in [glory]. | 球队[荣耀]归来。
glow ɡləʊ v. 发光 | The lamps [glow] in the dark. | 灯在黑暗中[发光]。
gradual ˈɡrædʒuəl adj. 逐渐的 | There was a [gradual] change in the weather. | 天气在[逐渐]变化。
graduate ˈɡrædʒueɪt v. 毕业；n. 毕业生 | I will [graduate] next summer. | 我明年夏天[毕业]。
grain ɡreɪn n. 谷物 | The farmers store [grain] in this tower. | 农民们把[谷物]存放在这座塔里。
grant ɡraːnt v. 授予 | The king will [grant] your wish. | 国王会[满足]你的愿望。
grasp ɡraːsp v. 抓住；理解；把握 | It is hard to [grasp] this idea. | 这个想法很难[理解]。
grateful ˈɡreɪtfl adj. 感激的 | I am [grateful] for your help. | 我很[感激]你的帮助。
greet ɡriːt v. 问候 | She came out to [greet] us. | 她出来[迎接]我们。
grief ɡriːf n. 悲伤 | He was full of [grief] after the loss. | 失去亲人后他充满[悲伤]。
guarantee ˌɡærənˈtiː v. 保证；n. 保证；担保；保修 | We [guarantee] fast delivery. | 我们[保证]快速送货。
guard ɡɑːrd n. 卫兵；保安；v. 看守 | A [guard] stood at the gate. | 一名[卫兵]站在门口。
guide ɡaɪd n. 向导；指南；v. 指导；带领 | Our [guide] knew every street. | 我们的[向导]认识每条街道。
guilty ˈɡɪlti adj. 内疚的；有罪的 | I feel [guilty] about the lie. | 我为那个谎言感到[内疚]。
habit ˈhæbɪt n. 习惯 | Reading in bed is a bad [habit]. | 在床上看书是个坏[习惯]。
handle ˈhændl v. 处理；n. 把手 | I can [handle] this problem myself. | 我自己能[处理]这个问题。
harbor ˈhɑːrbər n. 港口 | The ship is in the [harbor]. | 船在[港口]里。
harmony ˈhɑːrməni n. 和谐 | The two families live in [harmony]. | 两家人[和睦]相处。
harsh hɑːrʃ adj. 严厉的 | His words were too [harsh]. | 他的话太[严厉]了。
heal hiːl v. 治愈 | The wound will [heal] in a week. | 伤口一周后就会[愈合]。
hero ˈhɪərəʊ n. 英雄 | The [hero] saved the whole town. | [英雄]拯救了整座城。
hire ˈhaɪər v. 雇用 | They want to [hire] a new cook. | 他们想[雇]一名新厨师。
honest ˈɒnɪst adj. 诚实的 | Please be [honest] with me. | 请对我[诚实]。
honor ˈɒnər n. 荣誉；v. 尊敬 | It is an [honor] to meet you. | 见到您是我的[荣幸]。
host həʊst n. 主人；主持人；v. 主办 | Our [host] gave us tea. | [主人]给我们端来了茶。
huge hjuːdʒ adj. 巨大的 | Whales are [huge] animals. | 鲸是[巨大的]动物。
humble ˈhʌmbl adj. 谦逊的；谦虚的 | She is famous but [humble]. | 她很有名，但很[谦逊]。
humor ˈhjuːmər n. 幽默 | I like his sense of [humor]. | 我喜欢他的[幽默]感。
ideal aɪˈdiːəl adj. 理想的 | It is an [ideal] day for a picnic. | 今天是野餐的[理想]日子。
identify aɪˈdentɪfaɪ v. 识别 | Can you [identify] this flower? | 你能[认出]这种花吗？
ignore ɪɡˈnɔːr v. 忽视 | Do not [ignore] the red light. | 不要[忽视]红灯。
image ˈɪmɪdʒ n. 图像；形象 | I saw my [image] in the water. | 我在水里看到了自己的[影像]。
immediate ɪˈmiːdiət adj. 立即的 | We need an [immediate] answer. | 我们需要[立即]得到答复。
impact ˈɪmpækt n. 影响；冲击 | The book had a great [impact] on me. | 这本书对我[影响]很大。
imply ɪmˈplaɪ v. 暗示 | What does her silence [imply]? | 她的沉默[暗示]着什么？
import ɪmˈpɔːrt v. 进口；n. 进口 | We [import] tea from India. | 我们从印度[进口]茶叶。
impress ɪmˈpres v. 给……留下印象 | He tried to [impress] the girls. | 他想给女孩们[留下深刻印象]。
improve ɪmˈpruːv v. 改善 | I want to [improve] my English. | 我想[提高]我的英语。
incident ˈɪnsɪdənt n. 事件 | The police know about the [incident]. | 警方知道这起[事件]。
include ɪnˈkluːd v. 包括 | Does the price [include] breakfast? | 价格[包括]早餐吗？
income ˈɪnkʌm n. 收入 | His [income] is higher than mine. | 他的[收入]比我高。
increase ɪnˈkriːs v. 增加；n. 增加 | They will [increase] the price of bread. | 他们将[提高]面包的价格。
indicate ˈɪndɪkeɪt v. 表明 | Dark clouds [indicate] rain. | 乌云[预示]着下雨。
individual ˌɪndɪˈvɪdʒuəl n. 个人；adj. 个别的；个人的 | Each [individual] has a different story. | 每个[人]都有不同的故事。
infect ɪnˈfekt v. 感染 | One sick child can [infect] the whole class. | 一个生病的孩子就能[传染]全班。
influence ˈɪnfluəns n. 影响；v. 影响 | My teacher had a great [influence] on me. | 老师对我[影响]很大。
inform ɪnˈfɔːrm v. 通知 | Please [inform] me of any changes. | 有任何变化请[通知]我。
initial ɪˈnɪʃl adj. 最初的 | My [initial] plan was too simple. | 我[最初的]计划太简单了。
injure ˈɪndʒər v. 使受伤 | Be careful not to [injure] yourself. | 小心别[伤]到自己。
innocent ˈɪnəsnt adj. 无辜的 | The court found him [innocent]. | 法庭判他[无罪]。
insist ɪnˈsɪst v. 坚持 | I [insist] on paying for dinner. | 我[坚持]要付晚餐的钱。
inspire ɪnˈspaɪər v. 激励 | Her words [inspire] me every day. | 她的话每天都在[激励]我。
install ɪnˈstɔːl v. 安装 | He will [install] the new lamp today. | 他今天会[安装]新灯。
instant ˈɪnstənt adj. 立刻的；n. 瞬间 | The song was an [instant] success. | 这首歌[立刻]获得了成功。
instruct ɪnˈstrʌkt v. 指导 | She will [instruct] the new workers. | 她将[指导]新工人。
insurance ɪnˈʃʊərəns n. 保险 | The [insurance] will pay for the car. | [保险]会赔偿这辆车。
intend ɪnˈtend v. 打算 | I [intend] to learn French this year. | 我[打算]今年学法语。
intense ɪnˈtens adj. 强烈的 | The heat was [intense]. | 热得[厉害]。
interpret ɪnˈtɜːrprɪt v. 解释；口译 | How do you [interpret] this poem? | 你怎么[解释]这首诗？
interrupt ˌɪntəˈrʌpt v. 打断 | Please do not [interrupt] me. | 请不要[打断]我。
introduce ˌɪntrəˈd(j)uːs v. 介绍；引入 | Let me [introduce] my wife. | 让我[介绍]一下我的妻子。
invade ɪnˈveɪd v. 入侵 | They planned to [invade] the island. | 他们计划[入侵]那座岛。
invent ɪnˈvent v. 发明 | Who can [invent] a better lamp? | 谁能[发明]更好的灯？
invite ɪnˈvaɪt v. 邀请 | I will [invite] all my friends. | 我会[邀请]所有的朋友。
involve ɪnˈvɒlv v. 涉及 | These games [involve] a lot of luck. | 这些游戏[包含]很大的运气成分。
issue ˈɪʃuː n. 问题；期；v. 发布；发给 | This is a serious [issue]. | 这是一个严肃的[问题]。
item ˈaɪtəm n. 项目 | What is the next [item] on the list? | 清单上的下一[项]是什么？
jealous ˈdʒeləs adj. 嫉妒的；吃醋的 | He is [jealous] of his brother. | 他[嫉妒]他的哥哥。
joint dʒɔɪnt adj. 共同的；n. 关节 | It was a [joint] decision. | 这是一个[共同的]决定。
judge dʒʌdʒ v. 判断；n. 法官；评委 | Do not [judge] a book by its cover. | 不要凭封面[判断]一本书。
justice ˈdʒʌstɪs n. 正义；司法 | They fight for [justice]. | 他们为[正义]而战。
justify ˈdʒʌstɪfaɪ v. 证明……有理 | Nothing can [justify] such cruel words. | 没有什么能[证明]这么残忍的话是对的。
keen kiːn adj. 热衷的；敏锐的 | She is a [keen] swimmer. | 她是个[热衷]游泳的人。
kingdom ˈkɪŋdəm n. 王国 | The king ruled a small [kingdom]. | 国王统治着一个小[王国]。
knowledge ˈnɒlɪdʒ n. 知识 | His [knowledge] of plants is amazing. | 他的植物[知识]令人惊叹。
label ˈleɪbl n. 标签 | Read the [label] on the bottle. | 读一读瓶子上的[标签]。
labor ˈleɪbər n. 劳动 | Building a house takes hard [labor]. | 盖房子需要辛苦的[劳动]。
lack læk n. 缺乏；v. 缺乏 | The plants died from a [lack] of water. | 植物因[缺]水而死。
laboratory ləˈbɒrətri/ˈlæbrətɔːri n. 实验室 | She tests the water in her [laboratory]. | 她在[实验室]里检测水质。
lean liːn v. 倾斜；倚靠 | Do not [lean] on that wall. | 不要[靠]在那面墙上。
lecture ˈlektʃər n. 讲座；v. 讲课；训斥 | The [lecture] lasted two hours. | [讲座]持续了两个小时。
legal ˈliːɡl adj. 合法的 | Is it [legal] to park here? | 在这里停车[合法]吗？
legend ˈledʒənd n. 传说 | There is a [legend] about this lake. | 关于这个湖有一个[传说]。
liberty ˈlɪbərti n. 自由 | They gave their lives for [liberty]. | 他们为[自由]献出了生命。
license ˈlaɪsns n. 执照；许可证 | You need a [license] to drive. | 开车需要[驾照]。
likely ˈlaɪkli adj. 可能的 | It is [likely] to snow tonight. | 今晚[可能]会下雪。
limit ˈlɪmɪt n. 限制；v. 限制；限定 | There is a [limit] to my patience. | 我的耐心是有[限度]的。
link lɪŋk n. 联系；环节；链接；v. 连接 | There is a [link] between sleep and health. | 睡眠和健康之间有[联系]。
liquid ˈlɪkwɪd n. 液体；adj. 液体的 | Water is a [liquid]. | 水是一种[液体]。
literature ˈlɪtrətʃər n. 文学 | She teaches English [literature]. | 她教英国[文学]。
locate ləʊˈkeɪt/ˈloʊkeɪt v. 位于；定位 | I cannot [locate] the village on the map. | 我在地图上[找不到]那个村庄。
logic ˈlɒdʒɪk n. 逻辑 | There is no [logic] in what you say. | 你说的话没有[逻辑]。
lonely ˈləʊnli adj. 孤独的 | The old man felt [lonely]. | 老人感到[孤独]。
loyal ˈlɔɪəl adj. 忠诚的 | A dog is a [loyal] friend. | 狗是[忠诚的]朋友。
maintain meɪnˈteɪn v. 维持 | It costs a lot to [maintain] a boat. | [保养]一艘船要花很多钱。
major ˈmeɪdʒər adj. 主要的；重大的；n. 专业；少校 | Traffic is a [major] problem here. | 交通是这里的[主要]问题。
manage ˈmænɪdʒ v. 管理；设法 | She can [manage] a large team. | 她能[管理]一个大团队。
manner ˈmænər n. 方式；礼貌 | He spoke in a friendly [manner]. | 他说话的[态度]很友好。
margin ˈmɑːrdʒɪn n. 边缘 | Write your notes in the [margin]. | 把笔记写在页[边]空白处。
master ˈmaːstər v. 掌握；n. 主人；大师 | It takes years to [master] the violin. | [掌握]小提琴需要很多年。
material məˈtɪəriəl n. 材料；adj. 物质的 | What [material] is this bag made of? | 这个包是什么[材料]做的？
mature məˈtʃʊər adj. 成熟的 | She is very [mature] for her age. | 以她的年龄来说，她很[成熟]。
maximum ˈmæksɪməm n. 最大值 | The [maximum] is ten people. | [最多]十个人。
meanwhile ˈmiːnwaɪl adv. 同时 | Cook the rice, and [meanwhile] cut the meat. | 煮米饭，[同时]切肉。
medal ˈmedl n. 奖章 | He won a gold [medal]. | 他赢得了一枚金[牌]。
medium ˈmiːdiəm n. 媒介；adj. 中等的；中号的 | Television is a powerful [medium]. | 电视是一种强大的[媒介]。
mental ˈmentl adj. 精神的 | Stress can hurt your [mental] health. | 压力会损害你的[心理]健康。
mention ˈmenʃn v. 提到 | Did he [mention] my name? | 他[提到]我的名字了吗？
mercy ˈmɜːrsi n. 仁慈 | The king showed no [mercy]. | 国王毫不[留情]。
method ˈmeθəd n. 方法 | This [method] is quick and easy. | 这种[方法]又快又简单。
military ˈmɪlətri/ˈmɪləteri adj. 军事的 | His father had a [military] career. | 他父亲有一段[军]旅生涯。
mild maɪld adj. 温和的 | We had a [mild] winter. | 我们过了一个[温和的]冬天。
minor ˈmaɪnər adj. 次要的；n. 未成年人 | It is only a [minor] problem. | 这只是个[小]问题。
miracle ˈmɪrəkl n. 奇迹 | It is a [miracle] that he is alive. | 他还活着真是个[奇迹]。
misery ˈmɪzəri n. 痛苦 | The war brought [misery] to everyone. | 战争给每个人带来了[痛苦]。
mission ˈmɪʃn n. 任务 | Their [mission] is to save the whales. | 他们的[任务]是拯救鲸。
mixture ˈmɪkstʃər n. 混合物 | Pour the [mixture] into a pan. | 把[混合物]倒进锅里。
modest ˈmɒdɪst adj. 谦虚的 | He is [modest] about his success. | 他对自己的成功很[谦虚]。
monitor ˈmɒnɪtər v. 监控；n. 显示器 | Doctors [monitor] his heart all day. | 医生们整天[监测]他的心脏。
mood muːd n. 心情 | She is in a good [mood] today. | 她今天[心情]很好。
moral ˈmɒːrəl adj. 道德的 | The story has a [moral] message. | 这个故事有一个[道德]寓意。
motion ˈməʊʃn n. 运动；动作；议案 | The [motion] of the boat made me sick. | 船的[晃动]让我恶心。
motive ˈməʊtɪv n. 动机 | What was his [motive] for the crime? | 他犯罪的[动机]是什么？
multiply ˈmʌltɪplaɪ v. 乘；增加 | Now [multiply] this number by three. | 现在把这个数[乘]以三。
muscle ˈmʌsl n. 肌肉 | He hurt a [muscle] in his leg. | 他拉伤了腿上的一块[肌肉]。
mutual ˈmjuːtʃuəl adj. 相互的 | Friendship needs [mutual] trust. | 友谊需要[相互的]信任。
naked ˈneɪkɪd adj. 裸露的 | The trees are [naked] in winter. | 冬天树木[光秃秃的]。
narrow ˈnærəʊ adj. 狭窄的 | The street is too [narrow] for cars. | 这条街太[窄]，汽车过不去。
native ˈneɪtɪv adj. 本地的 | Pandas are [native] to China. | 熊猫是中国[本土]动物。
neglect nɪˈɡlekt v. 忽视 | Do not [neglect] your health. | 不要[忽视]你的健康。
negotiate nɪˈɡəʊʃieɪt v. 谈判 | They want to [negotiate] a better price. | 他们想[商谈]一个更好的价格。
neutral ˈn(j)uːtrəl adj. 中立的 | Switzerland stayed [neutral] in the war. | 瑞士在战争中保持[中立]。
noble ˈnəʊbl adj. 高尚的 | Helping others is a [noble] deed. | 帮助别人是[高尚的]行为。
normal ˈnɔːrml adj. 正常的 | His temperature is [normal] again. | 他的体温又[正常]了。
notice ˈnəʊtɪs v. 注意到；n. 通知；注意；布告 | Did you [notice] her new shoes? | 你[注意到]她的新鞋了吗？
notion ˈnəʊʃn n. 概念 | He has a strange [notion] of time. | 他对时间有奇怪的[概念]。
numerous ˈn(j)uːmərəs adj. 许多的 | She has [numerous] friends. | 她有[许多]朋友。
obey əˈbeɪ v. 服从 | Soldiers must [obey] orders. | 士兵必须[服从]命令。
object ˈɒbdʒɪkt/ˈɑːbdʒekt n. 物体；对象；宾语；v. 反对 | What is that strange [object]? | 那个奇怪的[物体]是什么？
obtain əbˈteɪn v. 获得 | Where can I [obtain] a ticket? | 我在哪里能[得到]一张票？
obvious ˈɒbviəs adj. 明显的 | The answer is [obvious]. | 答案很[明显]。
occasion əˈkeɪʒn n. 场合 | She wore red for the special [occasion]. | 她为这个特殊的[场合]穿了红色。
occupy ˈɒkjupaɪ v. 占据 | Books [occupy] most of the room. | 书[占据]了大半个房间。
occur əˈkɜːr v. 发生 | When did the accident [occur]? | 事故是什么时候[发生]的？
odd ɒd adj. 奇怪的；奇数的 | It is [odd] that nobody came. | 没有人来真[奇怪]。
offend əˈfend v. 冒犯 | I did not mean to [offend] you. | 我不是有意[冒犯]你。
operate ˈɒpəreɪt v. 操作；运营 | Can you [operate] this machine? | 你会[操作]这台机器吗？
opinion əˈpɪnjən n. 意见 | What is your [opinion] of the film? | 你对这部电影有什么[看法]？
opportunity ˌɒpərˈt(j)uːnəti n. 机会 | This is a great [opportunity] for you. | 这对你是个很好的[机会]。
oppose əˈpəʊz v. 反对 | Many people [oppose] the new road. | 许多人[反对]修新路。
option ˈɒpʃn n. 选择 | You have only one [option]. | 你只有一个[选择]。
ordinary ˈɔːdnri/ˈɔːrdneri adj. 普通的；一般的 | It was an [ordinary] day. | 那是[普通的]一天。
organize ˈɔːrɡənaɪz v. 组织 | She will [organize] the party. | 她会[组织]聚会。
origin ˈɒːrɪdʒɪn n. 起源 | Nobody knows the [origin] of the word. | 没有人知道这个词的[起源]。
outcome ˈaʊtkʌm n. 结果 | What was the [outcome] of the game? | 比赛的[结果]怎么样？
outstanding aʊtˈstændɪŋ adj. 杰出的 | She is an [outstanding] player. | 她是一名[杰出的]球员。
overcome ˌəʊvərˈkʌm v. 克服 | He worked hard to [overcome] his fear. | 他努力[克服]恐惧。
owe əʊ v. 欠 | I [owe] you ten dollars. | 我[欠]你十美元。
`
  .trim()
  .split('\n');
