/** Words that schools teach, as a teacher would explain them. For these the lexicon has rare or old senses first. */
export const schoolWords = `
aboard əˈbɔːrd adv. 在船上；在飞机上；在火车上；prep. 在（船、飞机、火车）上
abortion əˈbɔːrʃn n. 堕胎；人工流产
abroad əˈbrɔːd adv. 在国外；到国外
abuse əˈbjuːs n. 滥用；虐待；v. 滥用；虐待
accent ˈæksənt/ˈæksent n. 口音；重音
access ˈækses n. 通道；进入；使用权；v. 访问；进入
accumulate əˈkjuːmjəleɪt v. 积累；积聚
accustomed əˈkʌstəmd adj. 习惯的；v. 使习惯（accustom 的过去式和过去分词）
achievement əˈtʃiːvmənt n. 成就；成绩
acquaintance əˈkweɪntəns n. 熟人；相识
act ækt v. 行动；表演；n. 行为；（戏剧的）幕
action ˈækʃn n. 行动；动作；行为
actor ˈæktər n. 演员；男演员
actually ˈæktʃuəli adv. 其实；实际上
acute əˈkjuːt adj. 严重的；急性的；敏锐的
addicted əˈdɪktɪd adj. 上瘾的；入迷的
addition əˈdɪʃn n. 增加；加法；增加物
advocate ˈædvəkeɪt v. 提倡；拥护；n. 提倡者；拥护者
affection əˈfekʃn n. 喜爱；感情
agent ˈeɪdʒənt n. 代理人；经纪人；特工
ahead əˈhed adv. 在前面；向前；提前
AIDS eɪdz n. 艾滋病
airline ˈeərlaɪn n. 航空公司
airport ˈeərpɔːrt n. 机场
album ˈælbəm n. 相册；音乐专辑
alcoholic ˌælkəˈhɒlɪk adj. 含酒精的；n. 酗酒者
allowance əˈlaʊəns n. 津贴；零花钱；限额
alongside əˌlɒːŋˈsaɪd prep. 在……旁边；与……一起；adv. 在旁边
alphabet ˈælfəbet n. 字母表
altogether ˌɔːltəˈɡeðər adv. 总共；完全
am æm v. 是（be 的现在式）
amazed əˈmeɪzd adj. 惊奇的
amazing əˈmeɪzɪŋ adj. 令人惊叹的；了不起的；v. 使惊奇（amaze 的现在分词）
amusement əˈmjuːzmənt n. 娱乐；消遣
anger ˈæŋɡər n. 愤怒；怒气；v. 激怒
ankle ˈæŋkl n. 脚踝
annoyed əˈnɔɪd adj. 恼怒的；生气的
Antarctic ænˈtɑːrktɪk adj. 南极的；n. 南极地区
anybody ˈenibɒdi pron. 任何人
anywhere ˈeniweər adv. 在任何地方；无论哪里
apart əˈpɑːrt adv. 分开；相距
apartment əˈpɑːrtmənt n. 公寓
appearance əˈpɪərəns n. 外表；出现
applaud əˈplɔːd v. 鼓掌；称赞
appointment əˈpɔɪntmənt n. 预约；约会；任命
arbitrary ˈɑːbɪtrəri/ˈɑːrbətreri adj. 任意的；武断的
arch ɑːrtʃ n. 拱门；拱；v. 拱起
arrangement əˈreɪndʒmənt n. 安排；布置；排列
aside əˈsaɪd adv. 在旁边；到一边
assistant əˈsɪstənt n. 助手；助理；店员；adj. 助理的；副的
astronaut ˈæstrənɔːt n. 宇航员；航天员
athletics æθˈletɪks n. 田径运动；体育运动
Australia ɒːˈstreɪliə n. 澳大利亚
authentic ɔːˈθentɪk adj. 真正的；真实的；可靠的
automatic ˌɔːtəˈmætɪk adj. 自动的
awesome ˈɔːsəm adj. 极好的；令人惊叹的
awful ˈɔːfl adj. 糟糕的；可怕的
bacon ˈbeɪkən n. 培根；咸猪肉
badminton ˈbædmɪntən n. 羽毛球
ballpoint ˈbɔːlpɔɪnt n. 圆珠笔
band bænd n. 乐队；带子
bang bæŋ n. 砰的一声；巨响；v. 猛击；砰地关上
bar bɑːr n. 酒吧；条；棒
barbershop ˈbɑːrbərʃɒp n. 理发店
bark bɑːrk v. 吠叫；n. 狗叫声；树皮
base beɪs n. 基础；底部；基地；v. 以……为基础
bay beɪ n. 海湾
beard bɪərd n. 胡子；胡须
beast biːst n. 野兽；牲畜
beat biːt v. 敲打；打败；跳动；n. 节拍
beddings ˈbedɪŋz n. 被褥；床上用品
beef biːf n. 牛肉
beginning bɪˈɡɪnɪŋ n. 开始；开端；v. 开始（begin 的现在分词）
behalf bɪˈhaːf n. 代表（on behalf of）；利益
being ˈbiːɪŋ v. 是（be 的现在分词）；n. 存在；生物
belly ˈbeli n. 肚子；腹部
belt belt n. 腰带；皮带；地带
bent bent v. 弯曲（bend 的过去式和过去分词）；adj. 弯曲的
better ˈbetər adj. 更好的（good 的比较级）；adv. 更好地（well 的比较级）
beyond bɪˈjɒnd prep. 超出；在……的那一边；adv. 在更远处
bid bɪd v. 出价；投标；n. 出价；投标
bingo ˈbɪŋɡəʊ n. 宾果游戏
biochemistry ˌbaɪəʊˈkemɪstri n. 生物化学
birthplace ˈbɜːrθpleɪs n. 出生地
bit bɪt n. 一点；少量；v. 咬（bite 的过去式）
bite baɪt v. 咬；叮；n. 咬；一口
blind blaɪnd adj. 失明的；瞎的；盲目的；v. 使失明；n. 窗帘；百叶窗
blood blʌd n. 血；血液
blouse blaʊz/blaʊs n. 女式衬衫
boil bɔɪl v. 煮沸；沸腾；煮
bond bɒnd n. 纽带；联系；债券；v. 使黏合；建立感情
boot buːt n. 靴子；v. 启动（电脑）
booth buːθ n. 小隔间；电话亭；货摊
bored bɔːrd adj. 无聊的；厌倦的；v. 使厌烦（bore 的过去式）
boring ˈbɔːrɪŋ adj. 无聊的；乏味的；v. 使厌烦（bore 的现在分词）
born bɔːrn v. 出生（bear 的过去分词）；adj. 天生的
boss bɒːs n. 老板；上司
botanical bəˈtænɪkl adj. 植物学的；植物的
bound baʊnd adj. 一定的；有义务的；v. 捆绑（bind 的过去式）；跳跃
bowling ˈbəʊlɪŋ n. 保龄球运动；v. 打保龄球（bowl 的现在分词）
boxing ˈbɒksɪŋ n. 拳击；v. 打拳击（box 的现在分词）
breast brest n. 乳房；胸部
broken ˈbrəʊkən adj. 破碎的；坏了的；v. 打破（break 的过去分词）
broom bruːm n. 扫帚
buffet ˈbʊfeɪ/bəˈfeɪ n. 自助餐
bush bʊʃ n. 灌木；灌木丛
businesswoman ˈbɪznəswʊmən n. 女商人；女企业家
bye baɪ int. 再见
cab kæb n. 出租车
Canadian kəˈneɪdiən adj. 加拿大的；n. 加拿大人
canal kəˈnæl n. 运河
cancer ˈkænsər n. 癌症
candy ˈkændi n. 糖果
canteen kænˈtiːn n. 食堂
carriage ˈkærɪdʒ n. 马车；火车车厢
cartoon kɑːrˈtuːn n. 动画片；卡通片；漫画
case keɪs n. 情况；案件；箱子
cast kaːst v. 投；抛；投射；n. 全体演员
catch kætʃ v. 抓住；接住；赶上
Catholic ˈkæθlɪk adj. 天主教的；n. 天主教徒
CD ˌsiːˈdiː n. 光盘；激光唱片
CD-ROM ˌsiːdiːˈrɒm n. 只读光盘
cell sel n. 细胞；牢房；电池
centigrade ˈsentɪɡreɪd adj. 摄氏的
certainly ˈsɜːrtnli adv. 当然；一定
certificate sərˈtɪfɪkət n. 证书；证明
chain tʃeɪn n. 链子；连锁店；一连串；v. 用链子拴住
challenging ˈtʃælɪndʒɪŋ adj. 有挑战性的；v. 挑战（challenge 的现在分词）
changeable ˈtʃeɪndʒəbl adj. 易变的；多变的
chant tʃaːnt v. 反复地喊；吟唱；n. 反复的呼喊；圣歌
chaos ˈkeɪɒs n. 混乱
characteristic ˌkærəktəˈrɪstɪk n. 特征；特点；adj. 特有的；典型的
chat tʃæt v. 聊天；闲聊；n. 聊天；闲谈
check tʃek v. 检查；核对；n. 检查；支票
cheek tʃiːk n. 脸颊；面颊
choir ˈkwaɪər n. 合唱团；唱诗班
Christian ˈkrɪstʃən n. 基督徒；adj. 基督教的
circle ˈsɜːrkl n. 圆；圆圈；v. 圈出；环绕
civil ˈsɪvl adj. 公民的；国内的；有礼貌的
classmate ˈklaːsmeɪt n. 同学；同班同学
clay kleɪ n. 黏土；陶土
click klɪk v. 点击；发出咔嗒声；n. 点击；咔嗒声
clone kləʊn v. 克隆；n. 克隆；克隆体
club klʌb n. 俱乐部；社团
cock kɒk n. 公鸡
coke kəʊk n. 可乐；可口可乐
collar ˈkɒlər n. 衣领；项圈
comb kəʊm n. 梳子；v. 梳
comfortable ˈkʌmftəbl adj. 舒适的；舒服的
comma ˈkɒmə n. 逗号
commitment kəˈmɪtmənt n. 承诺；投入；奉献
competence ˈkɒmpɪtəns n. 能力；胜任
competition ˌkɒmpəˈtɪʃn n. 比赛；竞争
compromise ˈkɒmprəmaɪz n. 妥协；折中；v. 妥协；让步
condemn kənˈdem v. 谴责；判刑
conductor kənˈdʌktər n. 乐队指挥；售票员；导体
confused kənˈfjuːzd adj. 困惑的；糊涂的
consensus kənˈsensəs n. 共识；一致意见
conservative kənˈsɜːrvətɪv adj. 保守的；守旧的
constitution ˌkɒnstɪˈt(j)uːʃn n. 宪法；章程；体质
contradictory ˌkɒntrəˈdɪktəri adj. 矛盾的；对立的
contribution ˌkɒntrɪˈbjuːʃn n. 贡献；捐款
controversial ˌkɒntrəˈvɜːrʃl adj. 有争议的；引起争论的
cooker ˈkʊkər n. 炊具；炉灶
cordless ˈkɔːrdləs adj. 无绳的
corn kɔːrn n. 玉米；谷物
corrupt kəˈrʌpt adj. 腐败的；贪污的；v. 使腐败；使堕落
cosy ˈkəʊzi adj. 温暖舒适的；舒适的
counter ˈkaʊntər n. 柜台；计数器；v. 反驳；对抗
countryside ˈkʌntrisaɪd n. 乡村；农村
couple ˈkʌpl n. 夫妇；一对；几个
course kɔːrs n. 课程；过程；路线
cream kriːm n. 奶油；面霜；adj. 奶油色的
crossing ˈkrɒːsɪŋ n. 人行横道；十字路口；横渡；v. 穿过（cross 的现在分词）
crossroads ˈkrɒːsrəʊdz n. 十字路口
crowded ˈkraʊdɪd adj. 拥挤的；v. 挤满（crowd 的过去式）
cuisine kwɪˈziːn n. 菜肴；烹饪
cupboard ˈkʌbərd n. 橱柜；碗橱
customer ˈkʌstəmər n. 顾客；客户
customs ˈkʌstəmz n. 海关；风俗（custom 的复数）
cyclist ˈsaɪklɪst n. 骑自行车的人
dam dæm n. 水坝；大坝；v. 筑坝拦水
dash dæʃ v. 猛冲；飞奔；n. 破折号；猛冲；短跑
data ˈdeɪtə n. 数据；资料
daylight ˈdeɪlaɪt n. 日光；白天
delighted dɪˈlaɪtɪd adj. 高兴的；愉快的；v. 使高兴（delight 的过去式）
dentist ˈdentɪst n. 牙医；牙科医生
desperate ˈdespərət adj. 绝望的；拼命的；极度渴望的
devotion dɪˈvəʊʃn n. 奉献；忠诚；热爱
dial ˈdaɪəl v. 拨号；拨打；n. 刻度盘；钟面
diet ˈdaɪət n. 饮食；节食；v. 节食
digital ˈdɪdʒɪtl adj. 数字的；数码的
dine daɪn v. 用餐；进餐
dip dɪp v. 蘸；浸；n. 蘸酱
director dəˈrektər n. 导演；主任；董事
disability ˌdɪsəˈbɪləti n. 残疾；缺陷
disabled dɪsˈeɪbld adj. 残疾的；v. 使残疾（disable 的过去式）
disagree ˌdɪsəˈɡriː v. 不同意；有分歧
disagreement ˌdɪsəˈɡriːmənt n. 分歧；争论；不一致
disappointed ˌdɪsəˈpɔɪntɪd adj. 失望的
discrimination dɪˌskrɪmɪˈneɪʃn n. 歧视；区别
disgusting dɪsˈɡʌstɪŋ adj. 令人恶心的；令人厌恶的；v. 使厌恶（disgust 的现在分词）
dislike dɪsˈlaɪk v. 不喜欢；讨厌；n. 不喜欢；厌恶
disobey ˌdɪsəˈbeɪ v. 不服从；违抗
disturbing dɪˈstɜːrbɪŋ adj. 令人不安的；v. 打扰（disturb 的现在分词）
division dɪˈvɪʒn n. 划分；除法；部门
dizzy ˈdɪzi adj. 头晕的；眩晕的
does dʌz v. 做；干（do 的第三人称单数）
doll dɒl n. 洋娃娃；玩偶
double ˈdʌbl adj. 两倍的；双的；v. 加倍；n. 两倍
download ˌdaʊnˈləʊd v. 下载；n. 下载
downstairs ˌdaʊnˈsteərz adv. 在楼下；往楼下；adj. 楼下的；n. 楼下
dozen ˈdʌzn n. 一打；十二个
Dr ˈdɒktər n. 医生；博士
drag dræɡ v. 拖；拉；n. 累赘
drawing ˈdrɔːɪŋ n. 图画；绘画；v. 画（draw 的现在分词）
drier ˈdraɪər n. 烘干机；adj. 更干燥的（dry 的比较级）
drill drɪl n. 训练；练习；钻头；v. 钻孔；训练
drug drʌɡ n. 药物；毒品
drunk drʌŋk adj. 喝醉的；v. 喝（drink 的过去分词）
dumpling ˈdʌmplɪŋ n. 饺子
during ˈd(j)ʊərɪŋ prep. 在……期间
dusk dʌsk n. 黄昏；傍晚
DVD ˌdiːviːˈdiː n. 数字影碟；数字视频光盘
ease iːz n. 容易；轻松；自在；v. 减轻；缓解
eastern ˈiːstərn adj. 东方的；东部的
eastwards ˈiːstwərdz adv. 向东；朝东
editor ˈedɪtər n. 编辑；主编
either ˈaɪðə/ˈiːðər pron. 两者中任何一个；conj. 或者；adv. 也（用于否定句）
elder ˈeldər adj. 年长的；较年长的；n. 长辈；老人
email ˈiːmeɪl n. 电子邮件；v. 发电子邮件
embarrassed ɪmˈbærəst adj. 尴尬的；不好意思的
ending ˈendɪŋ n. 结局；结尾；v. 结束（end 的现在分词）
enjoyable ɪnˈdʒɔɪəbl adj. 令人愉快的；有乐趣的
enthusiastic ɪnˌθ(j)uːziˈæstɪk adj. 热情的；热心的
entrance ˈentrəns n. 入口；进入
eraser ɪˈreɪzə/ɪˈreɪsər n. 橡皮；黑板擦
except ɪkˈsept prep. 除了；除……之外；conj. 只是
excited ɪkˈsaɪtɪd adj. 兴奋的；激动的
exhibition ˌeksɪˈbɪʃn n. 展览；展览会
explicit ɪkˈsplɪsɪt adj. 明确的；清楚的
exploit ɪkˈsplɔɪt v. 利用；开发；剥削
expression ɪkˈspreʃn n. 表达；表情；词语
extension ɪkˈstenʃn n. 延长；扩展；分机
extraordinary ɪkˈstrɔːdnri/ɪkˈstrɔːrdəneri adj. 非凡的；不寻常的
extremely ɪkˈstriːmli adv. 极其；非常
F ef n. 华氏度
facial ˈfeɪʃl adj. 面部的
fair feər adj. 公平的；合理的；n. 集市；展览会
fairly ˈfeərli adv. 相当；公平地
fairness ˈfeərnəs n. 公平；公正
fantastic fænˈtæstɪk adj. 极好的；奇异的
favour ˈfeɪvər n. 帮助；恩惠；v. 赞成；偏爱
favourite ˈfeɪvərɪt adj. 最喜欢的；n. 最喜欢的人或事物
fax fæks n. 传真；v. 发传真
fee fiː n. 费用；酬金
feed fiːd v. 喂养；饲养；n. 饲料
fellow ˈfeləʊ n. 家伙；同伴；adj. 同伴的；同类的
file faɪl n. 文件；档案；v. 归档
fill fɪl v. 装满；填满
final ˈfaɪnl adj. 最后的；最终的；n. 决赛；期末考试
finally ˈfaɪnəli adv. 最后；终于
fine faɪn adj. 好的；健康的；晴朗的；n. 罚款；adv. 很好
firework ˈfaɪərwɜːrk n. 烟花；烟火
firmly ˈfɜːrmli adv. 坚定地；牢固地
fit fɪt v. 适合；合身；安装；adj. 健康的；合适的
fix fɪks v. 修理；固定；确定；n. 解决办法
flag flæɡ n. 旗；旗帜
flaming ˈfleɪmɪŋ adj. 燃烧的；v. 燃烧（flame 的现在分词）
flat flæt adj. 平的；平坦的；n. 公寓
flee fliː v. 逃跑；逃离
flesh fleʃ n. 肉；肉体
flow fləʊ v. 流动；n. 流动；流量
fluency ˈfluːənsi n. 流利；流畅
foggy ˈfɒːɡi adj. 有雾的；多雾的
following ˈfɒləʊɪŋ adj. 接下来的；下列的；v. 跟随（follow 的现在分词）；n. 下列各项
fool fuːl n. 傻瓜；蠢人；v. 愚弄；欺骗
forehead ˈfɔːrhed n. 额头；前额
format ˈfɔːrmæt n. 格式；版式；v. 格式化
former ˈfɔːrmər adj. 以前的；前者的
forward ˈfɔːrwərd adv. 向前；adj. 向前的；v. 转发
founding ˈfaʊndɪŋ n. 创立；建立；v. 创立（found 的现在分词）
fountain ˈfaʊntən n. 喷泉
fox fɒks n. 狐狸
framework ˈfreɪmwɜːrk n. 框架；结构
freezing ˈfriːzɪŋ adj. 极冷的；冰冻的；v. 结冰；冻住（freeze 的现在分词）
fried fraɪd adj. 油炸的；油煎的；v. 油炸（fry 的过去式和过去分词）
frightened ˈfraɪtnd adj. 害怕的；受惊的
frost frɒːst n. 霜；霜冻；v. 结霜
fry fraɪ v. 油炸；油煎
fundamental ˌfʌndəˈmentl adj. 基本的；根本的；n. 基本原理
fur fɜːr n. 毛皮；软毛
furnished ˈfɜːrnɪʃt adj. 配有家具的；v. 布置（furnish 的过去式和过去分词）
gain ɡeɪn v. 获得；增加；n. 收获；增加
gallery ˈɡæləri n. 画廊；美术馆
garage ˈɡærɑːʒ/ɡəˈrɑːʒ n. 车库；汽车修理厂
gay ɡeɪ adj. 同性恋的；快乐的（旧用法）；n. 同性恋者
general ˈdʒenrəl adj. 总的；一般的；普遍的；n. 将军
geography dʒiˈɒɡrəfi n. 地理；地理学
gifted ˈɡɪftɪd adj. 有天赋的
glare ɡleər v. 怒视；发出刺眼的光；n. 强光；怒视
goal ɡəʊl n. 目标；进球；球门
goat ɡəʊt n. 山羊
goodness ˈɡʊdnəs n. 善良；美德；int. 天哪
goose ɡuːs n. 鹅；鹅肉
gown ɡaʊn n. 长礼服；长袍
grade ɡreɪd n. 年级；成绩；等级；v. 评分；分级
grammar ˈɡræmər n. 语法
grand ɡrænd adj. 宏伟的；盛大的
grandchild ˈɡræntʃaɪld n. 孙子或孙女；外孙或外孙女
grandparents ˈɡrænpeərənts n. 祖父母；外祖父母
gray ɡreɪ adj. 灰色的；n. 灰色
greeting ˈɡriːtɪŋ n. 问候；招呼；v. 问候；打招呼（greet 的现在分词）
grey ɡreɪ adj. 灰色的；n. 灰色
grill ɡrɪl n. 烤架；烤肉；v. 烧烤
group ɡruːp n. 组；群；团体
gruel ˈɡruːəl n. 稀粥
gym dʒɪm n. 体育馆；健身房；体育课
ha hɑː int. 哈；哈哈
ham hæm n. 火腿
hammer ˈhæmər n. 锤子；铁锤；v. 锤打；敲打
handful ˈhændfʊl n. 一把；少数
hang hæŋ v. 悬挂；吊
happiness ˈhæpinəs n. 幸福；快乐
harbour ˈhɑːrbər n. 港口；海港
hardworking ˌhɑːrdˈwɜːrkɪŋ adj. 勤劳的；努力的
harmless ˈhɑːrmləs adj. 无害的
hatch hætʃ v. 孵化；孵出；n. 舱口
hawk hɔːk n. 鹰
hay heɪ n. 干草
headteacher ˌhedˈtiːtʃər n. 校长
hearing ˈhɪərɪŋ n. 听力；听觉；v. 听见（hear 的现在分词）
heavily ˈhevɪli adv. 大量地；沉重地；严重地
heel hiːl n. 脚后跟；鞋跟
helicopter ˈhelɪkɒptər n. 直升机
helmet ˈhelmɪt n. 头盔
heroine ˈherəʊɪn n. 女主角；女英雄
hey heɪ int. 嘿；喂
hibernate ˈhaɪbərneɪt v. 冬眠
hibernation ˌhaɪbərˈneɪʃn n. 冬眠
hide haɪd v. 藏；隐藏
hive haɪv n. 蜂箱；蜂巢
hobby ˈhɒbi n. 爱好；业余爱好
homeland ˈhəʊmlænd n. 祖国；家乡
homework ˈhəʊmwɜːrk n. 家庭作业；作业
honey ˈhʌni n. 蜂蜜；亲爱的
hooray hʊˈreɪ int. 好哇；万岁
hopeful ˈhəʊpfl adj. 有希望的；抱有希望的
horrible ˈhɒːrəbl adj. 可怕的；糟糕的
hotdog ˈhɒtdɒːɡ n. 热狗
housework ˈhaʊswɜːrk n. 家务；家务活
howl haʊl v. 嚎叫；怒吼；n. 嚎叫声
hug hʌɡ v. 拥抱；紧抱；n. 拥抱
humorous ˈhjuːmərəs adj. 幽默的；滑稽的
humour ˈhjuːmər n. 幽默；幽默感
hundreds ˈhʌndrədz n. 数百；许多
hunger ˈhʌŋɡər n. 饥饿；渴望；v. 渴望
hurricane ˈhʌrɪkən/ˈhɜːrəkeɪn n. 飓风
illness ˈɪlnəs n. 疾病；病
immediately ɪˈmiːdiətli adv. 立即；马上
independent ˌɪndɪˈpendənt adj. 独立的；有主见的
industry ˈɪndəstri n. 工业；行业
injury ˈɪndʒəri n. 损伤；伤害
inn ɪn n. 小旅馆；客栈
insert ɪnˈsɜːrt v. 插入；嵌入
instead ɪnˈsted adv. 代替；反而
institute ˈɪnstɪt(j)uːt n. 学院；研究所
insure ɪnˈʃʊər v. 给……上保险；投保
interested ˈɪntrəstɪd adj. 感兴趣的
international ˌɪntərˈnæʃnəl adj. 国际的
internet ˈɪntərnet n. 互联网；因特网
interpreter ɪnˈtɜːrprɪtər n. 口译员
interview ˈɪntərvjuː n. 面试；采访；v. 采访；面试
jacket ˈdʒækɪt n. 夹克；短上衣
jaw dʒɔː n. 下巴；颌
jeans dʒiːnz n. 牛仔裤
jeep dʒiːp n. 吉普车
jet dʒet n. 喷气式飞机；喷射流；v. 喷射
jewel ˈdʒuːəl n. 宝石；珠宝
jog dʒɒɡ v. 慢跑；n. 慢跑
judgement ˈdʒʌdʒmənt n. 判断；判断力；判决
juicy ˈdʒuːsi adj. 多汁的
junior ˈdʒuːniər adj. 年少的；初级的；n. 年少者；大学三年级学生
keeper ˈkiːpər n. 饲养员；看守人；守门员
kettle ˈketl n. 水壶
kick kɪk v. 踢；n. 踢
kid kɪd n. 小孩；v. 开玩笑
kilo ˈkiːləʊ n. 千克；公斤
kilometre ˈkɪləmiːtə/kɪˈlɑːmɪtər n. 千米；公里
kindergarten ˈkɪndərɡɑːrtn n. 幼儿园
kindness ˈkaɪndnəs n. 善良；好意
lady ˈleɪdi n. 女士；夫人
lamb læm n. 小羊；羔羊；羊肉
lap læp n. 大腿（坐着时）；（跑道的）一圈
latest ˈleɪtɪst adj. 最新的；最近的
laundry ˈlɔːndri n. 要洗的衣物；洗衣店
lavatory ˈlævətri/ˈlævətɔːri n. 厕所；洗手间
law lɔː n. 法律；法则；定律
lay leɪ v. 放置；产（卵）；躺（lie 的过去式）
lead liːd v. 带领；领导；通向；n. 领先
leading ˈliːdɪŋ adj. 主要的；领先的；v. 带领（lead 的现在分词）
learned lɜːrnd v. 学；学会（learn 的过去式和过去分词）；adj. 有学问的
least liːst adj. 最少的（little 的最高级）；adv. 最少；最不
leftover ˈleftəʊvər n. 剩饭；剩菜；adj. 剩余的
lend lend v. 借给；借出
less les adj. 更少的（little 的比较级）；adv. 更少；较少
level ˈlevl n. 水平；级别；adj. 平的；v. 使平坦
liberation ˌlɪbəˈreɪʃn n. 解放
lightning ˈlaɪtnɪŋ n. 闪电
lip lɪp n. 嘴唇
living ˈlɪvɪŋ n. 生活；生计；adj. 活着的；v. 居住（live 的现在分词）
loaf ləʊf n. 一条面包
local ˈləʊkl adj. 当地的；本地的；n. 当地人
loose luːs adj. 松的；宽松的
lounge laʊndʒ n. 休息室；候机室；v. 懒洋洋地坐着；闲逛
mad mæd adj. 发疯的；生气的；着迷的
maid meɪd n. 女仆；保姆
mailbox ˈmeɪlbɒks n. 邮箱；信箱
married ˈmærid adj. 已婚的；v. 结婚（marry 的过去式）
mask maːsk n. 口罩；面具；v. 掩饰
mass mæs n. 大量；团；质量；adj. 大规模的；大众的
mat mæt n. 垫子；席子
matter ˈmætər n. 事情；问题；物质；v. 要紧；有关系
meaning ˈmiːnɪŋ n. 意思；意义；v. 意思是（mean 的现在分词）
means miːnz n. 方法；手段；v. 意思是（mean 的第三人称单数）
medical ˈmedɪkl adj. 医学的；医疗的
mend mend v. 修理；修补
mess mes n. 混乱；脏乱；v. 弄乱；弄脏
messy ˈmesi adj. 凌乱的；脏乱的
metre ˈmiːtər n. 米
Mexican ˈmeksɪkən adj. 墨西哥的；n. 墨西哥人
might maɪt v. 可能；也许（may 的过去式）；n. 力量
million ˈmɪljən num. 百万
minibus ˈmɪnibʌs n. 小型公共汽车；中巴
minister ˈmɪnɪstər n. 部长；大臣；牧师
minus ˈmaɪnəs prep. 减；减去；adj. 负的；n. 减号；负号
missile ˈmɪsaɪl/ˈmɪsl n. 导弹
mistaken mɪˈsteɪkən adj. 错误的；弄错的；v. 弄错；误解（mistake 的过去分词）
mix mɪks v. 混合；搅拌；n. 混合；混合物
mm ˈmɪlɪmiːtər n. 毫米
mobile ˈməʊbaɪl/ˈmoʊbl adj. 可移动的；流动的；n. 手机
mom mɒm n. 妈妈
mop mɒp n. 拖把；v. 拖地；擦
motorbike ˈməʊtərbaɪk n. 摩托车
motorcycle ˈməʊtərsaɪkl n. 摩托车
motto ˈmɒtəʊ n. 座右铭；格言
moustache məˈstɑːʃ/ˈmʌstæʃ n. 小胡子
movement ˈmuːvmənt n. 动作；活动；运动
Mr. ˈmɪstər n. 先生
Ms. mɪz n. 女士
mushroom ˈmʌʃruːm n. 蘑菇
musical ˈmjuːzɪkl adj. 音乐的；n. 音乐剧
natural ˈnætʃrəl adj. 自然的；天然的
neat niːt adj. 整洁的；整齐的；巧妙的
neighbour ˈneɪbər n. 邻居
neighbourhood ˈneɪbərhʊd n. 街区；附近；邻近地区
neither ˈnaɪðə/ˈniːðər pron. 两者都不；adv. 也不；conj. 既不
nervous ˈnɜːrvəs adj. 紧张的；不安的；神经的
none nʌn pron. 没有一个；毫无
noodle ˈnuːdl n. 面条
northern ˈnɔːrðərn adj. 北方的；北部的
nowadays ˈnaʊədeɪz adv. 现在；如今
nowhere ˈnəʊweər adv. 任何地方都不；无处
nuclear ˈn(j)uːkliər adj. 核的；原子能的
nursing ˈnɜːrsɪŋ n. 护理；v. 护理（nurse 的现在分词）
officer ˈɒːfɪsər n. 军官；官员；警官
official əˈfɪʃl adj. 官方的；正式的；n. 官员
offshore ˌɒːfˈʃɔːr adj. 近海的；海上的；adv. 在近海；向海面
OK əʊˈkeɪ adj. 好的；可以的；adv. 不错；int. 好；行
Olympic əˈlɪmpɪk adj. 奥林匹克的；奥运会的
onion ˈʌnjən n. 洋葱
onto ˈɒntuː prep. 到……上
opener ˈəʊpənər n. 开瓶器；开罐器
opening ˈəʊpənɪŋ n. 开口；开幕；空缺；adj. 开头的；v. 打开（open 的现在分词）
opposite ˈɒpəzɪt adj. 相反的；对面的；prep. 在……对面；n. 反义词；对立面
oral ˈɔːrəl adj. 口头的；口语的；n. 口试
organ ˈɔːrɡən n. 器官；风琴
organiser ˈɔːrɡənaɪzər n. 组织者
ouch aʊtʃ int. 哎哟
ought ɔːt v. 应该；应当
outdoors ˌaʊtˈdɔːrz adv. 在户外；在野外；n. 户外
outgoing ˈaʊtɡəʊɪŋ adj. 外向的；友好的
outing ˈaʊtɪŋ n. 远足；短途旅行
overcoat ˈəʊvərkəʊt n. 大衣；外套
overhead ˌəʊvərˈhed adv. 在头顶上；在空中；adj. 头顶上的；高架的；n. 日常开支
overlook ˌəʊvərˈlʊk v. 忽视；忽略；俯瞰
overweight ˌəʊvərˈweɪt adj. 超重的；过胖的
Pacific pəˈsɪfɪk n. 太平洋；adj. 太平洋的
pack pæk v. 收拾行李；打包；n. 包；一群
package ˈpækɪdʒ n. 包裹；包装
paint peɪnt v. 绘画；刷油漆；n. 油漆；颜料
palace ˈpæləs n. 宫殿；皇宫
pale peɪl adj. 苍白的；浅色的；v. 变苍白
paragraph ˈpærəɡraːf n. 段落
parallel ˈpærəlel adj. 平行的；类似的；n. 平行线；相似之处
parcel ˈpɑːrsl n. 包裹
parents ˈpeərənts n. 父母
parking ˈpɑːrkɪŋ n. 停车；停车位；v. 停车（park 的现在分词）
particular pərˈtɪkjələr adj. 特别的；特定的；挑剔的
partner ˈpɑːrtnər n. 伙伴；搭档；合伙人
pass paːs v. 经过；通过；传递；n. 及格；通行证
passive ˈpæsɪv adj. 被动的；消极的
past paːst n. 过去；adj. 过去的；prep. 经过；晚于
path paːθ n. 小路；道路
pattern ˈpætərn n. 模式；图案
peach piːtʃ n. 桃子；桃树
pear peər n. 梨
peasant ˈpeznt n. 农民
pence pens n. 便士（penny 的复数）
percent pərˈsent n. 百分之……
perform pərˈfɔːrm v. 表演；执行
performance pərˈfɔːrməns n. 表演；表现；成绩
period ˈpɪəriəd n. 时期；一段时间；课时
permanent ˈpɜːrmənənt adj. 永久的；长期的
permit pərˈmɪt v. 允许；许可；n. 许可证
personal ˈpɜːrsənl adj. 个人的；私人的
personally ˈpɜːrsənəli adv. 就个人而言；亲自
persuade pərˈsweɪd v. 说服；劝说
pest pest n. 害虫；讨厌的人
pet pet n. 宠物；v. 抚摸
photograph ˈfəʊtəɡraːf n. 照片；v. 拍照
phrase freɪz n. 短语；词组
physicist ˈfɪzɪsɪst n. 物理学家
physics ˈfɪzɪks n. 物理；物理学
pick pɪk v. 采摘；挑选
pie paɪ n. 馅饼；派
pill pɪl n. 药片；药丸
pillow ˈpɪləʊ n. 枕头
pin pɪn n. 别针；大头针；v. 别住；钉住
pine paɪn n. 松树；松木
pineapple ˈpaɪnæpl n. 菠萝
pioneer ˌpaɪəˈnɪər n. 先锋；开拓者；v. 开创
pipe paɪp n. 管子；管道；烟斗
plain pleɪn adj. 朴素的；清楚的；简单的；n. 平原
pleased pliːzd adj. 高兴的；满意的；v. 使高兴（please 的过去式）
pleasure ˈpleʒər n. 快乐；乐事
plenty ˈplenti pron. 大量；充足
plot plɒt n. 情节；阴谋；小块土地；v. 密谋；绘制
plug plʌɡ n. 插头；塞子；v. 塞住；插上（插头）
pole pəʊl n. 杆；柱子；极地
polish ˈpɒlɪʃ v. 擦亮；润色；n. 上光剂；光泽；adj. 波兰的（Polish）
politician ˌpɒləˈtɪʃn n. 政治家；政客
pop pɒp n. 流行音乐；adj. 流行的；v. 砰地爆开；突然出现
popular ˈpɒpjələr adj. 受欢迎的；流行的
port pɔːrt n. 港口；港市
porter ˈpɔːrtər n. 行李搬运工；门房
position pəˈzɪʃn n. 位置；职位；地位
post pəʊst n. 邮件；帖子；职位；v. 邮寄；发布；张贴
pot pɒt n. 锅；壶；罐
potential pəˈtenʃl adj. 潜在的；可能的；n. 潜力；潜能
practice ˈpræktɪs n. 练习；实践；v. 练习
practise ˈpræktɪs v. 练习；实践
prefer prɪˈfɜːr v. 更喜欢；宁愿
premier ˈpremiər/prɪˈmɪr n. 总理；首相；adj. 首要的；最好的
present ˈpreznt n. 礼物；现在；adj. 现在的；出席的；v. 赠送；呈现
presentation ˌpreznˈteɪʃn n. 展示；报告；颁发
pressure ˈpreʃər n. 压力；压强
primary ˈpraɪməri/ˈpraɪmeri adj. 主要的；初级的；小学的
primitive ˈprɪmətɪv adj. 原始的；简陋的
printing ˈprɪntɪŋ n. 印刷；印刷术；v. 打印；印刷（print 的现在分词）
prison ˈprɪzn n. 监狱
probable ˈprɒbəbl adj. 很可能的
process ˈprəʊses/ˈprɑːses n. 过程；程序；v. 加工；处理
produce prəˈd(j)uːs v. 生产；产生；n. 农产品
programme ˈprəʊɡræm n. 节目；计划；课程；v. 编程
project ˈprɒdʒekt n. 项目；计划；工程
proper ˈprɒpər adj. 合适的；正确的
publicly ˈpʌblɪkli adv. 公开地
pulse pʌls n. 脉搏；脉冲
pump pʌmp n. 泵；抽水机；打气筒；v. 用泵抽；打气
punctual ˈpʌŋktʃuəl adj. 准时的；守时的
punctuate ˈpʌŋktʃueɪt v. 加标点
purple ˈpɜːrpl adj. 紫色的；n. 紫色
purpose ˈpɜːrpəs n. 目的；意图
purse pɜːrs n. 钱包；手提包
puzzled ˈpʌzld adj. 困惑的；v. 使困惑（puzzle 的过去式和过去分词）
pyramid ˈpɪrəmɪd n. 金字塔；棱锥体
quake kweɪk n. 地震；v. 颤抖；震动
quality ˈkwɒləti n. 质量；品质；adj. 优质的
quarter ˈkwɔːrtər n. 四分之一；一刻钟；季度
queue kjuː n. 队；行列；v. 排队
quilt kwɪlt n. 被子
quit kwɪt v. 停止；放弃；辞职
quiz kwɪz n. 小测验；知识竞赛
race reɪs n. 赛跑；比赛；种族；v. 赛跑
rag ræɡ n. 抹布；破布
rail reɪl n. 铁轨；铁路；栏杆
raise reɪz v. 举起；提高；筹集；n. 加薪
random ˈrændəm adj. 随机的；任意的
range reɪndʒ n. 范围；山脉；v. 在……范围内变化
rank ræŋk n. 等级；级别；军衔；v. 排名；把……分等级
rare reər adj. 稀有的；罕见的
rat ræt n. 老鼠；大鼠
rather ˈraːðər adv. 相当；宁愿
raw rɔː adj. 生的；未加工的
razor ˈreɪzər n. 剃须刀；剃刀
reach riːtʃ v. 到达；够到；n. 伸手可及的范围
reading ˈriːdɪŋ n. 阅读；读物；v. 读（read 的现在分词）
realise ˈrɪəlaɪz/ˈriːəlaɪz v. 意识到；认识到；实现
reality riˈæləti n. 现实；真实
rebuild ˌriːˈbɪld v. 重建；改建
recognise ˈrekəɡnaɪz v. 认出；识别；承认
record ˈrekɔːd/ˈrekərd n. 记录；唱片；v. 记录；录制
recorder rɪˈkɔːrdər n. 录音机；录像机；竖笛
recover rɪˈkʌvər v. 恢复；康复；找回
redirect ˌriːdəˈrekt v. 使改变方向；转寄
refer rɪˈfɜːr v. 提到；参考；查阅
referee ˌrefəˈriː n. 裁判；v. 担任裁判
refresh rɪˈfreʃ v. 使恢复精神；刷新
refreshments rɪˈfreʃmənts n. 茶点；点心
refrigerator rɪˈfrɪdʒəreɪtər n. 冰箱；电冰箱
refuse rɪˈfjuːz v. 拒绝
regard rɪˈɡɑːrd v. 把……看作；n. 尊重；问候；关心
regardless rɪˈɡɑːrdləs adv. 不管；不顾
regards rɪˈɡɑːrdz n. 问候；致意；v. 看作（regard 的第三人称单数）
register ˈredʒɪstər v. 登记；注册；n. 登记簿
regret rɪˈɡret v. 后悔；遗憾；n. 遗憾；后悔
regular ˈreɡjələr adj. 有规律的；定期的；经常的
reject rɪˈdʒekt v. 拒绝；不接受
relate rɪˈleɪt v. 联系；有关联；讲述
relative ˈrelətɪv n. 亲戚；adj. 相对的；比较的
relaxed rɪˈlækst adj. 放松的；轻松的
relay ˈriːleɪ n. 接力赛；v. 转播；转达
religious rɪˈlɪdʒəs adj. 宗教的；虔诚的
remove rɪˈmuːv v. 移走；去掉；脱掉
repairs rɪˈpeərz n. 修理；v. 修理（repair 的第三人称单数）
repeat rɪˈpiːt v. 重复；重说
represent ˌreprɪˈzent v. 代表；表示
representative ˌreprɪˈzentətɪv n. 代表；adj. 有代表性的；典型的
reservation ˌrezərˈveɪʃn n. 预订；保留
resist rɪˈzɪst v. 抵抗；抵制；忍住
respond rɪˈspɒnd v. 回答；回应；反应
restaurant ˈrestrɒnt/ˈrestrɑːnt n. 餐厅；饭馆
retell ˌriːˈtel v. 复述；重讲
retire rɪˈtaɪər v. 退休；退役
review rɪˈvjuː v. 复习；回顾；评论；n. 评论；复习
revision rɪˈvɪʒn n. 修改；修订；复习
rewind ˌriːˈwaɪnd v. 倒带；倒回
rid rɪd v. 使摆脱；使去除
riddle ˈrɪdl n. 谜语；谜
rigid ˈrɪdʒɪd adj. 严格的；僵硬的；死板的
rise raɪz v. 上升；升起；增加；n. 上升；增加
risk rɪsk n. 风险；危险；v. 冒……的危险
roast rəʊst v. 烤；烘烤；adj. 烤过的；n. 烤肉
rob rɒb v. 抢劫；抢夺
roll rəʊl v. 滚动；翻滚；n. 卷；面包卷
rot rɒt v. 腐烂；n. 腐烂
rough rʌf adj. 粗糙的；粗略的；粗暴的
round raʊnd adj. 圆的；prep. 围绕；在……周围；n. 一轮；回合
roundabout ˈraʊndəbaʊt n. 环岛；环形交叉路口；adj. 迂回的
row rəʊ n. 一排；一行；v. 划船
royal ˈrɔɪəl adj. 王室的；皇家的；n. 王室成员
rubber ˈrʌbər n. 橡胶；橡皮
rubbish ˈrʌbɪʃ n. 垃圾；废话
rude ruːd adj. 粗鲁的；无礼的
ruin ˈruːɪn v. 毁掉；毁坏；n. 毁灭；废墟
ruler ˈruːlər n. 尺子；直尺；统治者
running ˈrʌnɪŋ v. 跑（run 的现在分词）；n. 跑步
rush rʌʃ v. 冲；匆忙；n. 匆忙；高峰期
Russia ˈrʌʃə n. 俄罗斯
safety ˈseɪfti n. 安全
sailing ˈseɪlɪŋ n. 帆船运动；航行；v. 航行（sail 的现在分词）
salad ˈsæləd n. 沙拉
salary ˈsæləri n. 薪水；工资
sales seɪlz n. 销售；销售额
salty ˈsɒːlti adj. 咸的；含盐的
salute səˈluːt v. 敬礼；致敬；n. 敬礼
sandwich ˈsænwɪtʃ n. 三明治
satisfied ˈsætɪsfaɪd adj. 满意的
sauce sɔːs n. 酱；调味汁
savage ˈsævɪdʒ adj. 野蛮的；凶猛的
saying ˈseɪɪŋ n. 谚语；格言；v. 说（say 的现在分词）
scan skæn v. 扫描；浏览；n. 扫描
scare skeər v. 惊吓；使害怕；n. 惊吓；恐慌
scared skeərd adj. 害怕的
scarf skɑːrf n. 围巾；头巾
scene siːn n. 场景；现场；景色
sceptical ˈskeptɪkl adj. 怀疑的
scholarship ˈskɒlərʃɪp n. 奖学金；学问
schoolmate ˈskuːlmeɪt n. 同校同学
scold skəʊld v. 责骂；训斥
score skɔːr n. 得分；比分；v. 得分
scores skɔːrz n. 分数（score 的复数）；许多；v. 得分（score 的第三人称单数）
scratch skrætʃ v. 抓；挠；划伤；n. 抓痕；划痕
screen skriːn n. 屏幕；银幕
seagull ˈsiːɡʌl n. 海鸥
seal siːl n. 海豹；印章；封条；v. 密封；封上
search sɜːrtʃ v. 搜索；寻找；n. 搜索；搜寻
seashell ˈsiːʃel n. 贝壳
seaside ˈsiːsaɪd n. 海边；海滨
second ˈsekənd num. 第二；n. 秒；adj. 第二的
secondhand ˌsekəndˈhænd adj. 二手的；旧的
section ˈsekʃn n. 部分；部门；区域
seem siːm v. 似乎；好像
seldom ˈseldəm adv. 很少；不常
select sɪˈlekt v. 选择；挑选；adj. 精选的
self self n. 自己；自我
senior ˈsiːniər adj. 年长的；高级的；n. 年长者；毕业班学生
separate ˈseprət adj. 单独的；分开的；v. 分开；分离
separately ˈseprətli adv. 分别地；单独地
serve sɜːrv v. 服务；接待；端上；n. 发球
service ˈsɜːrvɪs n. 服务；v. 维修；保养
session ˈseʃn n. 会议；一段时间
set set v. 放；设置；落下；n. 一套；一组；adj. 固定的
settle ˈsetl v. 定居；解决；安顿
settlement ˈsetlmənt n. 解决；协议；定居点
settler ˈsetlər n. 定居者；移民
severe sɪˈvɪər adj. 严重的；严厉的
sex seks n. 性别；性
shabby ˈʃæbi adj. 破旧的；衣衫褴褛的
shake ʃeɪk v. 摇动；发抖；n. 摇动
shallow ˈʃæləʊ adj. 浅的；肤浅的
shark ʃɑːrk n. 鲨鱼
sharp ʃɑːrp adj. 锋利的；急剧的；敏锐的；adv. 准时地；整
sharpen ˈʃɑːrpən v. 削尖；磨快
sharpener ˈʃɑːrpnər n. 卷笔刀；削笔刀
shave ʃeɪv v. 刮胡子；剃；n. 刮脸
shaver ˈʃeɪvər n. 电动剃须刀
sheet ʃiːt n. 床单；一张（纸）；薄片
shock ʃɒk n. 震惊；冲击；电击；v. 使震惊
shocked ʃɒkt adj. 震惊的
shoot ʃuːt v. 射击；投篮；拍摄；n. 嫩芽
shooting ˈʃuːtɪŋ n. 射击；枪击；拍摄；v. 射击（shoot 的现在分词）
shopkeeper ˈʃɒpkiːpər n. 店主
shopping ˈʃɒpɪŋ n. 购物；v. 购物（shop 的现在分词）
shore ʃɔːr n. 岸；海滨
shot ʃɒt n. 射击；投篮；镜头；v. 射击（shoot 的过去式）
shower ˈʃaʊər n. 淋浴；阵雨；v. 洗淋浴
shrink ʃrɪŋk v. 收缩；缩小；退缩
shuttle ˈʃʌtl n. 班车；航天飞机；梭子；v. 往返；穿梭
shy ʃaɪ adj. 害羞的；腼腆的
sight saɪt n. 视力；看见；景象
similar ˈsɪmɪlər adj. 相似的；类似的
simplify ˈsɪmplɪfaɪ v. 简化；使简单
single ˈsɪŋɡl adj. 单一的；单身的；单程的；n. 单程票；单曲
situation ˌsɪtʃuˈeɪʃn n. 情况；形势
size saɪz n. 大小；尺寸；尺码
skateboard ˈskeɪtbɔːrd n. 滑板
ski skiː v. 滑雪；n. 滑雪板
skillfully ˈskɪlfəli adv. 熟练地；巧妙地
skip skɪp v. 跳过；蹦跳；跳绳；n. 蹦跳
skipping ˈskɪpɪŋ v. 跳（skip 的现在分词）；n. 跳绳
skirt skɜːrt n. 裙子
skyscraper ˈskaɪskreɪpər n. 摩天大楼
slavery ˈsleɪvəri n. 奴隶制；奴役
slice slaɪs n. 薄片；片；v. 把……切成薄片
slide slaɪd v. 滑动；滑行；n. 滑梯；幻灯片
slight slaɪt adj. 轻微的；少量的
slip slɪp v. 滑倒；滑落；溜走；n. 纸条；小错误
smart smɑːrt adj. 聪明的；智能的；时髦的
smog smɒɡ n. 雾霾；烟雾
smoking ˈsməʊkɪŋ n. 吸烟；v. 吸烟（smoke 的现在分词）
smooth smuːð adj. 光滑的；平稳的；顺利的；v. 弄平；使光滑
snatch snætʃ v. 抢夺；夺走；n. 抢夺；片段
sneaker ˈsniːkər n. 运动鞋；胶底运动鞋
sneeze sniːz v. 打喷嚏；n. 喷嚏
sniff snɪf v. 闻；嗅；吸鼻子；n. 吸气声；嗅
soap səʊp n. 肥皂
soccer ˈsɒkər n. 足球
social ˈsəʊʃl adj. 社会的；社交的
socket ˈsɒkɪt n. 插座；插孔
socks sɒks n. 袜子；短袜（sock 的复数）
soft sɒːft adj. 软的；柔和的
softball ˈsɒːftbɔːl n. 垒球
solid ˈsɒlɪd adj. 固体的；坚固的；n. 固体
somebody ˈsʌmbədi pron. 某人；有人
somewhere ˈsʌmweər adv. 在某处；到某处
soul səʊl n. 灵魂；心灵
southern ˈsʌðərn adj. 南方的；南部的
sow səʊ v. 播种
space speɪs n. 空间；太空
spade speɪd n. 铁锹；铲子
Spanish ˈspænɪʃ n. 西班牙语；adj. 西班牙的；西班牙语的
spare speər adj. 空闲的；备用的；多余的；v. 抽出（时间）；饶恕；n. 备用品
spear spɪər n. 矛；长矛
specialist ˈspeʃəlɪst n. 专家；专科医生；adj. 专门的
specific spəˈsɪfɪk adj. 具体的；特定的；明确的
spell spel v. 拼写；n. 咒语；魔力
spelling ˈspelɪŋ n. 拼写；拼法；v. 拼写（spell 的现在分词）
spin spɪn v. 旋转；纺（纱）；n. 旋转
spirit ˈspɪrɪt n. 精神；灵魂
spiritual ˈspɪrɪtʃuəl adj. 精神的；心灵的
spit spɪt v. 吐；吐唾沫；n. 唾液
splendid ˈsplendɪd adj. 极好的；壮丽的
split splɪt v. 分开；裂开；n. 裂缝；分裂
spoken ˈspəʊkən adj. 口语的；口头的；v. 说（speak 的过去分词）
sponsor ˈspɒnsər n. 赞助商；赞助者；v. 赞助；资助
spot spɒt n. 斑点；地点；v. 发现；认出
spray spreɪ v. 喷；喷洒；n. 喷雾；浪花
spread spred v. 传播；展开；蔓延；n. 传播；蔓延
squid skwɪd n. 鱿鱼
squirrel ˈskwɪrəl/ˈskwɜːrəl n. 松鼠
stadium ˈsteɪdiəm n. 体育场；运动场
staff staːf n. 全体员工；职员
stain steɪn n. 污渍；污点；v. 弄脏；染色
stainless ˈsteɪnləs adj. 不锈的
stair steər n. 楼梯；梯级
stairs steərz n. 楼梯
statistics stəˈtɪstɪks n. 统计数据；统计学
status ˈsteɪtəs n. 地位；身份；状态
steal stiːl v. 偷；偷窃
steam stiːm n. 蒸汽；水蒸气；v. 蒸
steel stiːl n. 钢；钢铁
steep stiːp adj. 陡峭的；急剧的
steward ˈst(j)uːərd n. 男乘务员；管家
stick stɪk n. 棍子；枝条；v. 粘贴；刺；坚持
stomach ˈstʌmək n. 胃；肚子
stopwatch ˈstɒpwɒtʃ n. 秒表
storage ˈstɔːrɪdʒ n. 储存；贮藏；存储
stout staʊt adj. 粗壮的；结实的
stove stəʊv n. 炉子；火炉
straight streɪt adj. 直的；坦率的；adv. 直接；笔直地
straightforward ˌstreɪtˈfɔːrwərd adj. 简单明了的；坦率的
strait streɪt n. 海峡
strict strɪkt adj. 严格的；严厉的
strike straɪk v. 打；撞击；罢工；n. 罢工
style staɪl n. 风格；样式；时尚
subject ˈsʌbdʒekt n. 科目；主题；主语
submit səbˈmɪt v. 提交；呈递；服从
subscribe səbˈskraɪb v. 订阅；订购
substitute ˈsʌbstɪt(j)uːt n. 替代品；代替者；v. 代替；替代
subtraction səbˈtrækʃn n. 减法
subway ˈsʌbweɪ n. 地铁
sudden ˈsʌdn adj. 突然的
suffering ˈsʌfərɪŋ n. 痛苦；苦难；v. 遭受（suffer 的现在分词）
suggest səˈdʒest/səɡˈdʒest v. 建议；提议；暗示
suggestion səˈdʒestʃən n. 建议；提议
suitable ˈsuːtəbl adj. 合适的；适宜的
suite swiːt n. 套房；一套
sunburnt ˈsʌnbɜːrnt adj. 晒伤的；晒黑的
sunglasses ˈsʌnɡlaːsɪz n. 太阳镜；墨镜
sunny ˈsʌni adj. 晴朗的；阳光充足的
super ˈsuːpər adj. 极好的；超级的；adv. 非常
superb suːˈpɜːrb adj. 极好的；出色的
superior suːˈpɪəriər adj. 更好的；上级的；n. 上级
superman ˈsuːpərmæn n. 超人
supermarket ˈsuːpərmɑːrkɪt n. 超市；超级市场
supply səˈplaɪ v. 供应；提供；n. 供应；供应品
support səˈpɔːrt v. 支持；支撑；n. 支持；支撑
supreme suːˈpriːm adj. 最高的；至高无上的
surprised sərˈpraɪzd adj. 惊讶的
surround səˈraʊnd v. 围绕；包围
surrounding səˈraʊndɪŋ adj. 周围的；v. 围绕；包围（surround 的现在分词）
suspension səˈspenʃn n. 暂停；停职；悬挂
swallow ˈswɒləʊ v. 吞下；咽下；n. 燕子
swap swɒp v. 交换；n. 交换
swear sweər v. 发誓；咒骂
sweep swiːp v. 扫；打扫；n. 打扫
swell swel v. 肿胀；膨胀；增大
swift swɪft adj. 迅速的；敏捷的；n. 雨燕
swimming ˈswɪmɪŋ n. 游泳；v. 游泳（swim 的现在分词）
swing swɪŋ v. 摇摆；摆动；n. 秋千；摆动
sword sɔːrd n. 剑；刀
T-shirt ˈtiːʃɜːrt n. T恤衫
tail teɪl n. 尾巴；尾部
tank tæŋk n. 坦克；箱；罐
tanker ˈtæŋkər n. 油轮；油罐车
tape teɪp n. 磁带；胶带；v. 录音；录像
tax tæks n. 税；v. 对……征税
teamwork ˈtiːmwɜːrk n. 团队合作；协作
tease tiːz v. 取笑；戏弄；逗弄
teenager ˈtiːneɪdʒər n. 青少年
telescope ˈtelɪskəʊp n. 望远镜
temple ˈtempl n. 寺庙；庙宇；太阳穴
tentative ˈtentətɪv adj. 暂定的；试探性的
term tɜːrm n. 学期；术语；期限
terminal ˈtɜːrmɪnl n. 航站楼；终点站；终端；adj. 晚期的；末端的
text tekst n. 课文；文本；短信；v. 发短信
thanks θæŋks n. 谢谢；感谢
theatre ˈθɪətə/ˈθiːətər n. 剧院；戏剧
thinking ˈθɪŋkɪŋ n. 思考；想法；v. 想（think 的现在分词）
thirst θɜːrst n. 口渴；渴望
thorough ˈθʌrə/ˈθɜːroʊ adj. 彻底的；全面的
though ðəʊ conj. 虽然；尽管；adv. 不过；然而
thought θɔːt v. 想（think 的过去式）；n. 想法；思想
thrill θrɪl n. 激动；兴奋；v. 使激动；使兴奋
thriller ˈθrɪlər n. 惊险小说；惊险电影
throat θrəʊt n. 喉咙；咽喉
throughout θruːˈaʊt prep. 遍及；贯穿；adv. 自始至终；到处
thus ðʌs adv. 因此；这样
tick tɪk v. 打钩；滴答响；n. 钩号；滴答声
tidy ˈtaɪdi adj. 整洁的；整齐的；v. 整理；收拾
tie taɪ n. 领带；平局；v. 系；捆
till tɪl prep. 直到；conj. 直到……为止
tin tɪn n. 罐头；锡
tip tɪp n. 小费；尖端；建议；v. 给小费；倾斜
tire taɪər v. 使疲倦；厌倦；n. 轮胎
tissue ˈtɪʃuː n. 纸巾；（生物）组织
title ˈtaɪtl n. 标题；题目；头衔
tolerate ˈtɒləreɪt v. 容忍；忍受
tomb tuːm n. 坟墓
tongue tʌŋ n. 舌头；语言
tool tuːl n. 工具
tough tʌf adj. 艰难的；坚强的；坚韧的
tourism ˈtʊərɪzəm n. 旅游业
tourist ˈtʊərɪst n. 游客；旅行者
towel ˈtaʊəl n. 毛巾
track træk n. 跑道；足迹；轨道；v. 跟踪；追踪
tradition trəˈdɪʃn n. 传统
trainer ˈtreɪnər n. 教练；驯兽师；运动鞋
training ˈtreɪnɪŋ n. 训练；培训；v. 训练（train 的现在分词）
tram træm n. 有轨电车
treat triːt v. 对待；治疗；招待；n. 款待
tremble ˈtrembl v. 颤抖；发抖；n. 颤抖
trial ˈtraɪəl n. 审判；试验
truck trʌk n. 卡车
trunk trʌŋk n. 树干；象鼻；（汽车的）后备箱
tube t(j)uːb n. 管子；软管；地铁
tune t(j)uːn n. 曲调；旋律；v. 调音；调整
turkey ˈtɜːrki n. 火鸡；火鸡肉
twin twɪn n. 双胞胎之一；adj. 双胞胎的；成对的
twist twɪst v. 扭；拧；扭伤；n. 转折；扭动
tyre ˈtaɪər n. 轮胎
unconscious ʌnˈkɒnʃəs adj. 失去知觉的；无意识的；未察觉的
underground ˈʌndərɡraʊnd adj. 地下的；adv. 在地下；n. 地铁
understanding ˌʌndərˈstændɪŋ n. 理解；谅解；adj. 体谅的；v. 理解（understand 的现在分词）
undertake ˌʌndərˈteɪk v. 承担；从事；承诺
unfit ʌnˈfɪt adj. 不适合的；不健康的
unfortunately ʌnˈfɔːrtʃənətli adv. 不幸的是；遗憾的是
unit ˈjuːnɪt n. 单元；单位
universal ˌjuːnɪˈvɜːrsl adj. 普遍的；全世界的；通用的
unless ənˈles conj. 除非；如果不
unlike ˌʌnˈlaɪk prep. 不像；与……不同
unrest ʌnˈrest n. 动荡；骚乱
upper ˈʌpər adj. 上面的；较高的
upset ʌpˈset adj. 难过的；不高兴的；v. 使难过；打翻；打乱
upstairs ˌʌpˈsteərz adv. 在楼上；往楼上；adj. 楼上的
upward ˈʌpwərd adj. 向上的；adv. 向上
urge ɜːrdʒ v. 力劝；敦促；n. 冲动；强烈的愿望
used juːzd v. 使用（use 的过去式）；adj. 用过的；二手的；习惯的
vain veɪn adj. 徒劳的；自负的
valid ˈvælɪd adj. 有效的；有根据的
various ˈveəriəs adj. 各种各样的；不同的
VCD ˌviːsiːˈdiː n. 影碟；视频光盘
veal viːl n. 小牛肉
version ˈvɜːʃn/ˈvɜːrʒn n. 版本；译本
vice vaɪs n. 恶习；罪恶；adj. 副的
videophone ˈvɪdiəʊfəʊn n. 可视电话
viewer ˈvjuːər n. 观众；观看者
vinegar ˈvɪnɪɡər n. 醋
violate ˈvaɪəleɪt v. 违反；侵犯
violence ˈvaɪələns n. 暴力
visa ˈviːzə n. 签证
vital ˈvaɪtl adj. 至关重要的；维持生命的
voluntary ˈvɒləntri/ˈvɑːlənteri adj. 自愿的；志愿的
wage weɪdʒ n. 工资；v. 发动（战争）
waiter ˈweɪtər n. 服务员；侍者
waitress ˈweɪtrəs n. 女服务员
walkman ˈwɔːkmən n. 随身听
wallet ˈwɒlɪt n. 钱包；皮夹
walnut ˈwɔːlnʌt n. 核桃
ward wɔːrd n. 病房
warning ˈwɔːrnɪŋ n. 警告；v. 警告（warn 的现在分词）
wave weɪv n. 波浪；波；v. 挥手；挥动
wax wæks n. 蜡；v. 给……打蜡
weakness ˈwiːknəs n. 弱点；缺点；虚弱
weekday ˈwiːkdeɪ n. 工作日
weekly ˈwiːkli adj. 每周的；adv. 每周；n. 周刊
weep wiːp v. 哭泣；流泪
weigh weɪ v. 称……的重量；重量为；权衡
welcome ˈwelkəm v. 欢迎；adj. 受欢迎的；int. 欢迎
western ˈwestərn adj. 西方的；西部的；n. 西部片
westerner ˈwestərnər n. 西方人
wherever weərˈevər conj. 无论在哪里；无论到哪里；adv. 究竟在哪里
whether ˈweðər conj. 是否；不管
whichever wɪtʃˈevər pron. 无论哪个；任何一个
wide waɪd adj. 宽的；广泛的；adv. 充分地
widespread ˈwaɪdspred adj. 广泛的；普遍的
wild waɪld adj. 野生的；狂野的；n. 野外；荒野
willingly ˈwɪlɪŋli adv. 乐意地；情愿地
willingness ˈwɪlɪŋnəs n. 愿意；乐意
windbreaker ˈwɪndbreɪkər n. 防风夹克；风衣
windy ˈwɪndi adj. 有风的；多风的
wine waɪn n. 葡萄酒；酒
wipe waɪp v. 擦；擦去
within wɪˈðɪn prep. 在……之内；adv. 在里面
wonder ˈwʌndər v. 想知道；感到惊讶；n. 奇迹；惊奇
woollen ˈwʊlən adj. 羊毛的；毛纺的
workday ˈwɜːrkdeɪ n. 工作日
workforce ˈwɜːrkfɔːrs n. 劳动力；全体员工
workmate ˈwɜːrkmeɪt n. 同事
workplace ˈwɜːrkpleɪs n. 工作场所
works wɜːrks v. 工作（work 的第三人称单数）；n. 作品；工厂
worm wɜːrm n. 虫子；蠕虫
worn wɔːrn v. 穿；戴（wear 的过去分词）；adj. 破旧的；磨损的
worried ˈwʌrid adj. 担心的；担忧的；v. 担心（worry 的过去式）
worse wɜːrs adj. 更坏的；更差的（bad 的比较级）；adv. 更糟；更差（badly 的比较级）
worst wɜːrst adj. 最坏的；最差的（bad 的最高级）；adv. 最糟；最差（badly 的最高级）；n. 最坏的情况
worth wɜːrθ adj. 值得的；值……的；n. 价值
worthwhile ˌwɜːrθˈwaɪl adj. 值得做的；值得花时间的
worthy ˈwɜːrði adj. 值得的；值得尊敬的
wounded ˈwuːndɪd adj. 受伤的；v. 使受伤（wound 的过去式和过去分词）
wrestle ˈresl v. 摔跤；搏斗
writer ˈraɪtər n. 作家；作者
writing ˈraɪtɪŋ n. 写作；书写；v. 写（write 的现在分词）
X-ray ˈeksreɪ n. X光；X射线；v. 用X光检查
yard jɑːrd n. 院子；码
yoghurt ˈjɒɡət/ˈjoʊɡərt n. 酸奶
yourselves jɔːˈselvz/jʊrˈselvz pron. 你们自己
zip zɪp n. 拉链；v. 拉上拉链
zone zəʊn n. 地区；地带
zoom zuːm v. 快速移动；猛增；n. 变焦镜头
`
  .trim()
  .split('\n');
