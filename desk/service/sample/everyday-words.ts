/** Words that are in no book, with their meanings. Missing phonetics come from the lexicon. */
export const everydayWords = `
a ə art. 一个
Abigail n. 阿比盖尔（人名）
able ˈeɪbl adj. 能够的
aboard əˈbɔːrd adv. 在船上；在飞机上；在火车上；prep. 在（船、飞机、火车）上
abortion əˈbɔːrʃn n. 堕胎；人工流产
about əˈbaʊt prep. 关于；adv. 大约
above əˈbʌv prep. 在……上方；adv. 在上面
abroad əˈbrɔːd adv. 在国外；到国外
abuse əˈbjuːs n. 滥用；虐待；v. 滥用；虐待
accent ˈæksənt/ˈæksent n. 口音；重音
access ˈækses n. 通道；进入；使用权；v. 访问；进入
accommodate v. 容纳；提供住宿
according adv. 根据；按照（与 to 连用）
accountant əˈkaʊntənt n. 会计；会计师
accumulate əˈkjuːmjəleɪt v. 积累；积聚
accustomed əˈkʌstəmd adj. 习惯的；v. 使习惯（accustom 的过去式和过去分词）
achievement əˈtʃiːvmənt n. 成就；成绩
acne n. 青春痘；痤疮
acquaintance əˈkweɪntəns n. 熟人；相识
acrobatics n. 杂技
across əˈkrɒːs prep. 横过；在……对面
act ækt v. 行动；表演；n. 行为；（戏剧的）幕
action ˈækʃn n. 行动；动作；行为
actor ˈæktər n. 演员；男演员
actually ˈæktʃuəli adv. 其实；实际上
acupuncture n. 针灸
acute əˈkjuːt adj. 严重的；急性的；敏锐的
Adam n. 亚当（人名）
add æd v. 加；添加
addicted əˈdɪktɪd adj. 上瘾的；入迷的
addition əˈdɪʃn n. 增加；加法；增加物
adorable adj. 可爱的；讨人喜欢的
adult n. 成年人；大人；adj. 成年的
advanced adj. 先进的；高级的；v. 前进（advance 的过去式和过去分词）
adverbial n. 状语
advertisement ədˈvɜːtɪsmənt/ˌædvərˈtaɪzmənt n. 广告；启事
adviser n. 顾问
advocate ˈædvəkeɪt v. 提倡；拥护；n. 提倡者；拥护者
affection əˈfekʃn n. 喜爱；感情
affectionate adj. 深情的；亲热的
affordable əˈfɔːrdəbl adj. 买得起的；价格合理的
afraid əˈfreɪd adj. 害怕的
after ˈaːftər prep. 在……之后
afternoon ˌaːftərˈnuːn n. 下午
again əˈɡen adv. 又；再；再一次
against əˈɡenst prep. 反对；靠着
age eɪdʒ n. 年龄
aged eɪdʒd adj. ……岁的；年老的
agent ˈeɪdʒənt n. 代理人；经纪人；特工；中介
ahead əˈhed adv. 在前面；向前；提前
AI ˌeɪˈaɪ n. 人工智能
AIDS eɪdz n. 艾滋病
ain't eɪnt v. 不是（口语）
air eər n. 空气
airbag n. 安全气囊
airline ˈeərlaɪn n. 航空公司
airport ˈeərpɔːrt n. 机场
Alan n. 艾伦（人名）
Albert n. 艾伯特（人名）
album ˈælbəm n. 相册；音乐专辑
alcoholic ˌælkəˈhɒlɪk adj. 含酒精的；n. 酗酒者
Alex ˈælɪks n. 亚历克斯（人名）
Alice n. 爱丽丝（人名）
alien ˈeɪliən n. 外星人；外国人；adj. 外国的；陌生的
alive əˈlaɪv adj. 活着的
all ɔːl pron. 全部；都；adj. 所有的
alleged əˈledʒd adj. 据称的
Allen n. 艾伦（人名）
alley n. 小巷；胡同
allowance əˈlaʊəns n. 津贴；零花钱；限额
almost ˈɔːlməʊst adv. 几乎；差不多
alone əˈləʊn adj. 单独的；adv. 独自
along əˈlɒːŋ prep. 沿着
alongside əˌlɒːŋˈsaɪd prep. 在……旁边；与……一起；adv. 在旁边
aloof adj. 冷淡的；高冷的
alphabet ˈælfəbet n. 字母表
Alps n. 阿尔卑斯山
already ɔːlˈredi adv. 已经
also ˈɔːlsəʊ adv. 也
altogether ˌɔːltəˈɡeðər adv. 总共；完全
always ˈɔːlweɪz adv. 总是；一直
am æm v. 是（be 的现在式）
Amanda n. 阿曼达（人名）
amazed əˈmeɪzd adj. 惊奇的
amazing əˈmeɪzɪŋ adj. 令人惊叹的；了不起的；厉害的；v. 使惊奇（amaze 的现在分词）
ambitious adj. 有雄心的；上进的
America əˈmerɪkə n. 美国；美洲
amusement əˈmjuːzmənt n. 娱乐；消遣
Amy n. 艾米（人名）
an ən art. 一个
and ənd conj. 和；并且
Andrew n. 安德鲁（人名）
Andy n. 安迪（人名）
Angela n. 安吉拉（人名）
anger ˈæŋɡər n. 愤怒；怒气；v. 激怒
angry ˈæŋɡri adj. 生气的；愤怒的
animal ˈænɪml n. 动物
animation ˌænɪˈmeɪʃn n. 动画；动画片
anime ˈænɪmeɪ n. 日本动画；动漫
ankle ˈæŋkl n. 脚踝
Ann n. 安（人名）
Anna n. 安娜（人名）
Anne n. 安妮（人名）
Annie n. 安妮（人名）
announcer n. 播音员
annoyed əˈnɔɪd adj. 恼怒的；生气的
annoying adj. 烦人的；讨厌的
another əˈnʌðər adj. 另一个
answer ˈaːnsər n. 回答；答案；v. 回答
Antarctic ænˈtɑːrktɪk adj. 南极的；n. 南极地区
anticipate v. 预料；预期
any ˈeni adj. 任何的
anybody ˈenibɒdi pron. 任何人
anything ˈeniθɪŋ pron. 任何事
anywhere ˈeniweər adv. 在任何地方；无论哪里
apart əˈpɑːrt adv. 分开；相距
apartment əˈpɑːrtmənt n. 公寓
ape n. 猿；猩猩
app æp n. 应用程序；手机软件
apparently adv. 看来；似乎
appearance əˈpɪərəns n. 外表；出现
applaud əˈplɔːd v. 鼓掌；称赞
appointment əˈpɔɪntmənt n. 预约；约会；任命
appraise v. 评价；鉴定
appropriate adj. 适当的；合适的；得体的
arbitrary ˈɑːbɪtrəri/ˈɑːrbətreri adj. 任意的；武断的
arch ɑːrtʃ n. 拱门；拱；v. 拱起
archery n. 射箭
arduous adj. 艰巨的；费力的
are ɑːr v. 是（be 的现在式）
area ˈeəriə n. 地区；面积
aren't ɑːnt/ɑːrnt v. 不是（are not）
arm ɑːrm n. 手臂；胳膊
armed adj. 武装的；带武器的
around əˈraʊnd prep. 围绕；在周围
arrangement əˈreɪndʒmənt n. 安排；布置；排列
array n. 一系列；大量；数组
arrow ˈærəʊ n. 箭；箭头
art ɑːrt n. 艺术
Arthur n. 亚瑟（人名）
artist ˈɑːrtɪst n. 艺术家
as əz conj. 像；当……时；prep. 作为
aside əˈsaɪd adv. 在旁边；到一边
ask aːsk v. 问；请求
asleep əˈsliːp adj. 睡着的
assignment n. 任务；作业
assistant əˈsɪstənt n. 助手；助理；店员；adj. 助理的；副的
astonished əˈstɒnɪʃt adj. 吃惊的；惊讶的
astronaut ˈæstrənɔːt n. 宇航员；航天员
at ət prep. 在（某处、某时）
athletics æθˈletɪks n. 田径运动；体育运动
ATM ˌeɪtiːˈem n. 自动取款机
attachment əˈtætʃmənt n. 附件；依恋
attendance n. 出席；出勤；出席人数
attic n. 阁楼
attorney n. 律师
August ˈɔːɡəst n. 八月
aunt ɑːnt/ænt n. 姑姑；阿姨；姨妈
Australia ɒːˈstreɪliə n. 澳大利亚
authentic ɔːˈθentɪk adj. 真正的；真实的；可靠的
automatic ˌɔːtəˈmætɪk adj. 自动的
autumn ˈɔːtəm n. 秋天
avalanche n. 雪崩
avatar ˈævətɑːr n. 头像；化身
avocado n. 牛油果；鳄梨
awake əˈweɪk adj. 醒着的
awareness n. 意识；觉悟
away əˈweɪ adv. 离开；远离
awesome ˈɔːsəm adj. 极好的；令人惊叹的
awful ˈɔːfl adj. 糟糕的；可怕的
azalea n. 杜鹃花
baby ˈbeɪbi n. 婴儿；宝宝
back bæk adv. 回来；向后；n. 背部；背；v. 支持
backache n. 背痛；腰疼
backfire v. 适得其反
backing n. 支持；资助
backpack n. 背包；双肩包
backpacker n. 背包客
bacon ˈbeɪkən n. 培根；咸猪肉
bad bæd adj. 坏的
badminton ˈbædmɪntən n. 羽毛球
baffling adj. 令人困惑的；莫名其妙的
bag bæɡ n. 包；袋子
bait n. 鱼饵；诱饵
balcony ˈbælkəni n. 阳台
bald adj. 秃头的；秃顶的
ball bɔːl n. 球
balloon bəˈluːn n. 气球
ballpoint ˈbɔːlpɔɪnt n. 圆珠笔
band bænd n. 乐队；带子
band-aid n. 创可贴
bandage n. 绷带
bang bæŋ n. 砰的一声；巨响；v. 猛击；砰地关上
bank bæŋk n. 银行；河岸
bar bɑːr n. 酒吧；条；棒
Barbara n. 芭芭拉（人名）
barbershop ˈbɑːrbərʃɒp n. 理发店
bark bɑːrk v. 吠叫；n. 狗叫声；树皮
base beɪs n. 基础；底部；基地；v. 以……为基础
basil n. 罗勒
basket ˈbaːskɪt n. 篮子
bat bæt n. 蝙蝠；球棒
batch n. 一批
bath baːθ n. 洗澡；浴缸
bathroom ˈbaːθruːm n. 浴室
bay beɪ n. 海湾
be bi v. 是；存在
beach biːtʃ n. 海滩；沙滩
bear beər n. 熊；v. 忍受
beard bɪərd n. 胡子；胡须
beast biːst n. 野兽；牲畜
beat biːt v. 敲打；打败；跳动；n. 节拍
beautiful ˈbjuːtɪfl adj. 美丽的；漂亮的
beauty n. 美；美女；美人
because bɪˈkɒːz conj. 因为
Becky n. 贝基（人名）
become bɪˈkʌm v. 变成；成为
bed bed n. 床
beddings ˈbedɪŋz n. 被褥；床上用品
bedroom ˈbedruːm n. 卧室
bee biː n. 蜜蜂
beef biːf n. 牛肉
been biːn/bɪn v. 是（be 的过去分词）
before bɪˈfɔːr prep. 在……之前
beginning bɪˈɡɪnɪŋ n. 开始；开端；v. 开始（begin 的现在分词）
behalf bɪˈhaːf n. 代表（on behalf of）；利益
behind bɪˈhaɪnd prep. 在……后面
beige n. 米色；adj. 米色的
Beijing ˌbeɪˈdʒɪŋ n. 北京
being ˈbiːɪŋ v. 是（be 的现在分词）；n. 存在；生物
belly ˈbeli n. 肚子；腹部
below bɪˈləʊ prep. 在……下面
belt belt n. 腰带；皮带；地带
Ben n. 本（人名）
bench n. 长椅；板凳
Benjamin n. 本杰明（人名）
bent bent v. 弯曲（bend 的过去式和过去分词）；adj. 弯曲的
Berlin n. 柏林
beside bɪˈsaɪd prep. 在……旁边
best best adj. 最好的（good 的最高级）；adv. 最好地（well 的最高级）
better ˈbetər adj. 更好的（good 的比较级）；adv. 更好地（well 的比较级）
Betty n. 贝蒂（人名）
beyond bɪˈjɒnd prep. 超出；在……的那一边；adv. 在更远处
Bible n. 圣经
bid bɪd v. 出价；投标；n. 出价；投标
big bɪɡ adj. 大的
bike baɪk n. 自行车
bikini bɪˈkiːni n. 比基尼泳装
bill bɪl n. 账单；纸币；法案；钞票
billiards n. 台球
billion ˈbɪljən num. 十亿
Billy n. 比利（人名）
binder ˈbaɪndər n. 活页夹
bingo ˈbɪŋɡəʊ n. 宾果游戏
biosphere ˈbaɪəʊsfɪər n. 生物圈
bird bɜːrd n. 鸟
birthplace ˈbɜːrθpleɪs n. 出生地
bit bɪt n. 一点；少量；v. 咬（bite 的过去式）
bitcoin ˈbɪtkɔɪn n. 比特币
bite baɪt v. 咬；叮；n. 咬；一口
black blæk adj. 黑色的
blackhead n. 黑头
bland adj. 淡的；平淡的
blanket ˈblæŋkɪt n. 毯子
blazer ˈbleɪzər n. 西装外套
blender ˈblendər n. 搅拌机
blind blaɪnd adj. 失明的；瞎的；盲目的；v. 使失明；n. 窗帘；百叶窗
blink v. 眨眼
blister n. 水泡
block blɒk n. 积木；街区；v. 挡住；屏蔽
blockbuster n. 大片
blockchain ˈblɒktʃeɪn n. 区块链
blogger ˈblɒɡər n. 博主
blood blʌd n. 血；血液
blouse blaʊz/blaʊs n. 女式衬衫
blow bləʊ v. 吹
blue bluː adj. 蓝色的；n. 蓝色
blueberry ˈbluːbəri/ˈbluːberi n. 蓝莓
Bluetooth ˈbluːtuːθ n. 蓝牙
blusher n. 腮红
boarder n. 寄宿生
boarding n. 登机；上船；寄宿
boat bəʊt n. 小船
Bob n. 鲍勃（人名）
boba ˈbəʊbə n. 珍珠奶茶；（奶茶里的）珍珠
Bobby n. 博比（人名）
body ˈbɒdi n. 身体
boil bɔɪl v. 煮沸；沸腾；煮
bond bɒnd n. 纽带；联系；债券；v. 使黏合；建立感情
bone bəʊn n. 骨头
bonfire n. 篝火
Bonnie n. 邦妮（人名）
book bʊk n. 书；v. 预订
boost v. 促进；提高
boot buːt n. 靴子；（汽车的）后备厢；v. 启动（电脑）
booth buːθ n. 小隔间；电话亭；货摊
bored bɔːrd adj. 无聊的；厌倦的；v. 使厌烦（bore 的过去式）
boring ˈbɔːrɪŋ adj. 无聊的；乏味的；v. 使厌烦（bore 的现在分词）
born bɔːrn v. 出生（bear 的过去分词）；adj. 天生的
boss bɒːs n. 老板；上司
botanical bəˈtænɪkl adj. 植物学的；植物的
both bəʊθ pron. 两者都
bottle ˈbɒtl n. 瓶子
bottom ˈbɒtəm n. 底部
bound baʊnd adj. 一定的；有义务的；v. 捆绑（bind 的过去式）；跳跃
bow baʊ v. 鞠躬；n. 弓（与 go 押韵）
bowl bəʊl n. 碗
bowling ˈbəʊlɪŋ n. 保龄球运动；v. 打保龄球（bowl 的现在分词）
box bɒks n. 箱子；盒子；方框
boxed bɒkst adj. 盒装的
boxing ˈbɒksɪŋ n. 拳击；v. 打拳击（box 的现在分词）
boyfriend ˈbɔɪfrend n. 男朋友
bra brɑː n. 胸罩；文胸
bracelet n. 手镯；手链
bracket n. 括号；支架
Brad n. 布拉德（人名）
brain breɪn n. 大脑；脑子
brand n. 牌子；品牌
brass braːs n. 黄铜；铜管乐器；adj. 黄铜的
bread bred n. 面包
break breɪk v. 打破；折断；n. 休息；课间
breakfast ˈbrekfəst n. 早餐；早饭
breakup ˈbreɪkʌp n. 分手；破裂
breast brest n. 乳房；胸部
breaststroke n. 蛙泳
breathe briːð v. 呼吸
Brian n. 布赖恩（人名）
bridesmaid n. 伴娘
bridge brɪdʒ n. 桥
bright braɪt adj. 明亮的
bring brɪŋ v. 带来；带
Britain ˈbrɪtn n. 英国
broaden ˈbrɔːdn v. 拓宽；开阔
broccoli ˈbrɒkəli n. 西兰花
broken ˈbrəʊkən adj. 破碎的；坏了的；v. 打破（break 的过去分词）
broom bruːm n. 扫帚；扫把
brother ˈbrʌðər n. 哥哥；弟弟
brother-in-law ˈbrʌðərɪnlɔː n. 姐夫；妹夫
brown braʊn adj. 棕色的；n. 棕色
browser ˈbraʊzər n. 浏览器
Bruce n. 布鲁斯（人名）
bruise n. 淤青；瘀伤
brush brʌʃ v. 刷；n. 刷子
buck n. 美元；雄鹿
buffet ˈbʊfeɪ/bəˈfeɪ n. 自助餐
bug bʌɡ n. 虫子；（程序的）漏洞；v. 烦扰
build bɪld v. 建造
building ˈbɪldɪŋ n. 建筑物；v. 建造（build 的现在分词）
built bɪlt v. 建造（build 的过去式）
bulb bʌlb n. 灯泡；（植物的）球茎
bulk n. 大量；大部分
bulldog ˈbʊldɒːɡ n. 斗牛犬
bully ˈbʊli v. 欺负；n. 欺负弱小的人；恶霸
bus bʌs n. 公交车
bush bʊʃ n. 灌木；灌木丛
business ˈbɪznəs n. 生意
businesswoman ˈbɪznəswʊmən n. 女商人；女企业家
busy ˈbɪzi adj. 忙的
but bʌt conj. 但是
butt n. 屁股；烟头
butter ˈbʌtər n. 黄油
buy baɪ v. 买
by baɪ prep. 在……旁；被
bye baɪ int. 再见
cab kæb n. 出租车
cabbage ˈkæbɪdʒ n. 卷心菜；白菜
cabinet n. 柜子；内阁
cactus ˈkæktəs n. 仙人掌
café ˈkæfeɪ/kæˈfeɪ n. 咖啡馆
cage n. 笼子
cake keɪk n. 蛋糕
calculator ˈkælkjuleɪtər n. 计算器
calculus n. 微积分
calf n. 小腿；小牛
call kɔːl v. 打电话；叫；n. 电话
caller n. 来电者
calligraphy n. 书法；毛笔字
camel n. 骆驼
camera ˈkæmrə n. 照相机；摄像头
camp kæmp v. 露营；n. 营地
can kæn v. 能；可以；会；n. 罐头
Canadian kəˈneɪdiən adj. 加拿大的；n. 加拿大人
canal kəˈnæl n. 运河
cancer ˈkænsər n. 癌症
candle ˈkændl n. 蜡烛
candy ˈkændi n. 糖果
cannot ˈkænɒt v. 不能（can not）
can't kɑːnt/kænt v. 不能（cannot）
canteen kænˈtiːn n. 食堂
Cantonese n. 粤语；广东话
cap kæp n. 帽子
cappuccino ˌkæpuˈtʃiːnəʊ n. 卡布奇诺咖啡
captain ˈkæptɪn n. 队长；船长；机长
car kɑːr n. 汽车
card kɑːrd n. 卡片
care keər n. 照顾；v. 关心；在乎
carefree adj. 无忧无虑的；自由自在的
careless adj. 粗心的；马虎的；粗心大意的
Carl n. 卡尔（人名）
Carol n. 卡罗尔（人名）
carriage ˈkærɪdʒ n. 马车；火车车厢
carry ˈkæri v. 搬运；携带
Carter n. 卡特（人名）
cartoon kɑːrˈtuːn n. 动画片；卡通片；漫画
cartoonist n. 漫画家
case keɪs n. 情况；案件；箱子；病例
cashier n. 收银员；出纳员
casserole n. 砂锅；炖菜
cast kaːst v. 投；抛；投射；n. 全体演员
cat kæt n. 猫
cataract n. 白内障；大瀑布
catch kætʃ v. 抓住；接住；赶上；捕捉
caterpillar ˈkætərpɪlər n. 毛毛虫
Catherine n. 凯瑟琳（人名）
Catholic ˈkæθlɪk adj. 天主教的；n. 天主教徒
cauliflower n. 花菜；菜花
CD ˌsiːˈdiː n. 光盘；激光唱片
CD-ROM ˌsiːdiːˈrɒm n. 只读光盘
celebrity səˈlebrəti n. 名人
cell sel n. 细胞；牢房；电池
cellphone ˈselfəʊn n. 手机
center ˈsentər n. 中心
centigrade ˈsentɪɡreɪd adj. 摄氏的
centipede n. 蜈蚣
ceramics n. 陶瓷
certainly ˈsɜːrtnli adv. 当然；一定
certificate sərˈtɪfɪkət n. 证书；证明
chain tʃeɪn n. 链子；连锁店；一连串；v. 用链子拴住
chair tʃeər n. 椅子
challenging ˈtʃælɪndʒɪŋ adj. 有挑战性的；v. 挑战（challenge 的现在分词）
chameleon kəˈmiːliən n. 变色龙
champagne n. 香槟
change tʃeɪndʒ v. 改变；更换；n. 变化
changeable ˈtʃeɪndʒəbl adj. 易变的；多变的
chant tʃaːnt v. 反复地喊；吟唱；n. 反复的呼喊；圣歌
chaos ˈkeɪɒs n. 混乱
characteristic ˌkærəktəˈrɪstɪk n. 特征；特点；adj. 特有的；典型的
charger ˈtʃɑːrdʒər n. 充电器
Charles n. 查尔斯（人名）
Charlie ˈtʃɑːrli n. 查理（人名）
Charlotte n. 夏洛特（人名）
charming adj. 迷人的；有魅力的
chat tʃæt v. 聊天；闲聊；n. 聊天；闲谈
chatbot ˈtʃætbɒt n. 聊天机器人
chatterbox n. 话多的人；话痨
cheap tʃiːp adj. 便宜的
check tʃek v. 检查；核对；n. 检查；支票
checkers ˈtʃekərz n. 西洋跳棋
checkup ˈtʃekʌp n. 体检
cheek tʃiːk n. 脸颊；面颊
cheeky ˈtʃiːki adj. 调皮的；厚脸皮的
cheerful adj. 开朗的；快乐的
cheese tʃiːz n. 奶酪
Chengdu n. 成都
cherry n. 樱桃；车厘子
chestnut n. 栗子
chick tʃɪk n. 小鸡
chicken ˈtʃɪkɪn n. 鸡；鸡肉
child tʃaɪld n. 孩子
childhood n. 童年
childish adj. 幼稚的；孩子气的
children ˈtʃɪldrən n. 孩子们（child 的复数）
chill n. 寒冷；v. 使变冷；放松
chimpanzee n. 黑猩猩
China ˈtʃaɪnə n. 中国
Chinese ˌtʃaɪˈniːz n. 中文；语文；中国人；adj. 中国的
chip n. 芯片；薯片；碎片
chocolate ˈtʃɒːklət n. 巧克力
choice tʃɔɪs n. 选择
choir ˈkwaɪər n. 合唱团；唱诗班
choose tʃuːz v. 选择
chop v. 剁碎；砍
Chris n. 克里斯（人名）
Christian ˈkrɪstʃən n. 基督徒；adj. 基督教的
church tʃɜːrtʃ n. 教堂
cilantro sɪˈlæntrəʊ/sɪˈlɑːntroʊ n. 香菜
Cindy n. 辛迪（人名）
cinema ˈsɪnəmə n. 电影院
cinnamon n. 肉桂；桂皮
circle ˈsɜːrkl n. 圆；圆圈；v. 圈出；环绕
citrus n. 柑橘
city ˈsɪti n. 城市
civil ˈsɪvl adj. 公民的；国内的；有礼貌的
clap klæp v. 鼓掌
class klaːs n. 班级；课；种类
classmate ˈklaːsmeɪt n. 同学；同班同学
claw n. 爪子；钳子
clay kleɪ n. 黏土；陶土
clean kliːn adj. 干净的；v. 打扫
cleaner n. 清洁工；清洁剂
cleaning n. 打扫；清洁
clear klɪər adj. 清楚的；晴朗的
clearing n. 空地；清理
clerk klɑːk/klɜːrk n. 职员；店员；办事员
clever ˈklevər adj. 聪明的
click klɪk v. 点击；发出咔嗒声；n. 点击；咔嗒声
climb klaɪm v. 爬；攀登
clip n. 片段；夹子
clock klɒk n. 时钟
clone kləʊn v. 克隆；n. 克隆；克隆体
close kləʊz v. 关上；关；结束；adj. 近的；亲密的
closed adj. 关闭的；封闭的；v. 关上（close 的过去式和过去分词）
closer ˈkləʊsər adv. 更近地（close 的比较级）
closet n. 壁橱；衣柜
cloth klɒːθ n. 布
cloud klaʊd n. 云
clown klaʊn n. 小丑
club klʌb n. 俱乐部；社团
coat kəʊt n. 外套；大衣
coax v. 哄；劝诱
cock kɒk n. 公鸡
cocktail n. 鸡尾酒
coder ˈkəʊdər n. 程序员
coffee ˈkɒːfi n. 咖啡
coin kɔɪn n. 硬币
coke kəʊk n. 可乐；可口可乐
cola ˈkəʊlə n. 可乐
cold kəʊld adj. 冷的；n. 感冒
collaboration kəˌlæbəˈreɪʃn n. 合作；协作
collar ˈkɒlər n. 衣领；项圈
collective kəˈlektɪv adj. 集体的；共同的；n. 集体
collocation n. 搭配；固定搭配
color ˈkʌlər n. 颜色
colored adj. 彩色的；有色的
colourful adj. 五颜六色的；鲜艳的
comb kəʊm n. 梳子；v. 梳
combat n. 战斗
come kʌm v. 来
comfortable ˈkʌmftəbl adj. 舒适的；舒服的
comic n. 漫画；adj. 滑稽的
comma ˈkɒmə n. 逗号
commission n. 佣金；提成；委员会
commitment kəˈmɪtmənt n. 承诺；投入；奉献
commute kəˈmjuːt v. 通勤；上下班往返；n. 通勤
company ˈkʌmpəni n. 公司；陪伴；连队
compelling adj. 令人信服的；引人入胜的
competence ˈkɒmpɪtəns n. 能力；胜任
competition ˌkɒmpəˈtɪʃn n. 比赛；竞争
complaint n. 抱怨；投诉；牢骚
complication n. 复杂情况；并发症
comprehensive adj. 全面的；综合的
compromise ˈkɒmprəmaɪz n. 妥协；折中；v. 妥协；让步
compulsory adj. 必修的；强制的
computer kəmˈpjuːtər n. 电脑；计算机
concentration n. 集中；专心；浓度
concert ˈkɒnsərt n. 音乐会；演唱会
condemn kənˈdem v. 谴责；判刑
condiment n. 调料
conditioner n. 护发素
conductor kənˈdʌktər n. 乐队指挥；售票员；导体
cone n. 圆锥；蛋筒
confused kənˈfjuːzd adj. 困惑的；糊涂的
congee ˈkɒndʒiː n. 粥；稀饭
Congo n. 刚果
congrats kənˈɡræts int. 恭喜；祝贺
congratulations kənˌɡrætʃuˈleɪʃnz int. 恭喜；祝贺
congress ˈkɒŋɡres/ˈkɑːŋɡrəs n. 国会；代表大会
connected adj. 相连的；有关联的；v. 连接（connect 的过去式和过去分词）
conscientious adj. 认真负责的
consensus kənˈsensəs n. 共识；一致意见
conservative kənˈsɜːrvətɪv adj. 保守的；守旧的
constitute ˈkɒnstɪt(j)uːt v. 构成；组成
constitution ˌkɒnstɪˈt(j)uːʃn n. 宪法；章程；体质
contract n. 合同；v. 收缩
contradictory ˌkɒntrəˈdɪktəri adj. 矛盾的；对立的
contrary ˈkɒntrəri/ˈkɑːntreri adj. 相反的
contribution ˌkɒntrɪˈbjuːʃn n. 贡献；捐款
controller n. 手柄；控制器
controversial ˌkɒntrəˈvɜːrʃl adj. 有争议的；引起争论的
convenience kənˈviːniəns n. 方便；便利
cook kʊk v. 做饭；煮；n. 厨师
cooker ˈkʊkər n. 炊具；炉灶
cookies ˈkʊkiz n. 饼干；曲奇（cookie 的复数）
cooking n. 做饭；烹饪；v. 做饭（cook 的现在分词）
cool kuːl adj. 凉爽的；凉快的；酷的；v. 使冷却；冷却
cope v. 应付；处理
Copenhagen n. 哥本哈根
cordless ˈkɔːrdləs adj. 无绳的
core n. 核心；果核
corgi ˈkɔːrɡi n. 柯基犬
coriander n. 香菜
corn kɔːrn n. 玉米；谷物
corner ˈkɔːrnər n. 角落
coronavirus kəˈrəʊnəvaɪrəs n. 冠状病毒；新冠病毒
corresponding adj. 相应的；对应的
corrupt kəˈrʌpt adj. 腐败的；贪污的；v. 使腐败；使堕落
corruption n. 腐败；贪污
cost kɒːst v. 花费；n. 费用
costume n. 服装；戏服
cosy ˈkəʊzi adj. 温暖舒适的；舒适的
couch n. 长沙发
could kʊd v. 能（can 的过去式）
couldn't ˈkʊdnt v. 不能（could not）
counselling ˈkaʊnsəlɪŋ n. 咨询；心理咨询
counsellor n. 顾问；咨询师；辅导员
counter ˈkaʊntər n. 柜台；计数器；v. 反驳；对抗
counterpart n. 对应的人；对应的事物
country ˈkʌntri n. 国家；乡下
countryside ˈkʌntrisaɪd n. 乡村；农村
coup n. 政变
couple ˈkʌpl n. 夫妇；一对；几个；情侣
couplet n. 对联；对句
coupon ˈkuːpɒn n. 优惠券
courier ˈkʊriər n. 快递员；信使
course kɔːrs n. 课程；过程；路线
court kɔːrt n. 法庭；球场
cousin ˈkʌzn n. 堂亲；表亲
cover ˈkʌvər v. 覆盖；n. 封面
COVID ˈkəʊvɪd n. 新冠病毒感染
COVID-19 ˌkəʊvɪdnaɪnˈtiːn n. 新冠
cow kaʊ n. 牛；奶牛
coward n. 胆小鬼
cozy adj. 舒适的；温馨的
crab n. 螃蟹；蟹
cramp n. 抽筋
crane n. 鹤；起重机
crawl v. 爬；爬行
cream kriːm n. 奶油；面霜；adj. 奶油色的
creepy ˈkriːpi adj. 令人毛骨悚然的
crime kraɪm n. 罪；犯罪
crippling ˈkrɪplɪŋ adj. 造成重创的；使人残疾的
crispy ˈkrɪspi adj. 酥脆的；松脆的
crooked adj. 歪的；弯曲的
cross krɒːs v. 穿过；越过；交叉；n. 十字
crossing ˈkrɒːsɪŋ n. 人行横道；十字路口；横渡；v. 穿过（cross 的现在分词）
crossroads ˈkrɒːsrəʊdz n. 十字路口
crosstalk n. 相声；串扰
crow krəʊ n. 乌鸦；v. （公鸡）啼叫
crowded ˈkraʊdɪd adj. 拥挤的；v. 挤满（crowd 的过去式）
cry kraɪ v. 哭；喊
cube n. 立方体；正方体
cucumber ˈkjuːkʌmbər n. 黄瓜
cue n. 提示；暗示
cuisine kwɪˈziːn n. 菜肴；烹饪
cup kʌp n. 杯子
cupboard ˈkʌbərd n. 橱柜；碗橱
cupping n. 拔罐
curry n. 咖喱
cushion n. 垫子；靠垫；抱枕
custody n. 监护权；抚养权；拘留
customer ˈkʌstəmər n. 顾客；客户
customs ˈkʌstəmz n. 海关；风俗（custom 的复数）
cut kʌt v. 切；剪；割；n. 伤口；切口
cute adj. 可爱的；萌的
CV ˌsiːˈviː n. 简历
cyberbullying ˈsaɪbərbʊliɪŋ n. 网络暴力
cycling ˈsaɪklɪŋ n. 骑自行车；自行车运动；v. 骑自行车（cycle 的现在分词）
cyclist ˈsaɪklɪst n. 骑自行车的人
cylinder n. 圆柱体；汽缸
dad dæd n. 爸爸
Dali n. 大理
dam dæm n. 水坝；大坝；v. 筑坝拦水
Dan n. 丹（人名）
dance daːns v. 跳舞；n. 舞蹈
dandelion ˈdændɪlaɪən n. 蒲公英
danger ˈdeɪndʒər n. 危险
Daniel n. 丹尼尔（人名）
Danny n. 丹尼（人名）
dare deər v. 敢
dark dɑːrk adj. 黑暗的
dash dæʃ v. 猛冲；飞奔；n. 破折号；猛冲；短跑
data ˈdeɪtə n. 数据；资料
date deɪt n. 日期；约会
dated adj. 过时的；注明日期的
daughter ˈdɔːtər n. 女儿
daughter-in-law ˈdɔːtərɪnlɔː n. 儿媳
Dave n. 戴夫（人名）
David n. 大卫（人名）
dawn dɔːn n. 黎明
day deɪ n. 天；白天；日
daydream v. 做白日梦；发呆；n. 白日梦
daylight ˈdeɪlaɪt n. 日光；白天
dead ded adj. 死的
deadline n. 截止日期
dear dɪər adj. 亲爱的；int. 哎呀（oh dear）
debug v. 调试
decide dɪˈsaɪd v. 决定
decision dɪˈsɪʒn n. 决定
deep diːp adj. 深的
defender n. 后卫；保卫者
definitely adv. 肯定；一定
delicacy n. 佳肴；美味
delighted dɪˈlaɪtɪd adj. 高兴的；愉快的；v. 使高兴（delight 的过去式）
delivery dɪˈlɪvəri n. 送货；递送
denominator n. 分母
dentist ˈdentɪst n. 牙医；牙科医生
dependent adj. 依赖的
depressed adj. 沮丧的；郁闷的
depressing dɪˈpresɪŋ adj. 令人沮丧的
depression n. 抑郁；萧条；洼地
descendant n. 后代；子孙
designer n. 设计师
desk desk n. 书桌
deskmate ˈdeskmeɪt n. 同桌
desperate ˈdespərət adj. 绝望的；拼命的；极度渴望的
despite dɪˈspaɪt prep. 尽管；不顾
dessert n. 甜点；甜品
destroyer n. 驱逐舰
determined adj. 坚决的；有决心的；v. 决定（determine 的过去式和过去分词）
developed dɪˈveləpt adj. 发达的；v. 发展（develop 的过去式和过去分词）
devotion dɪˈvəʊʃn n. 奉献；忠诚；热爱
dial ˈdaɪəl v. 拨号；拨打；n. 刻度盘；钟面
Diana n. 黛安娜（人名）
Dick n. 迪克（人名）
dictionary ˈdɪkʃənri/ˈdɪkʃəneri n. 词典；字典
did dɪd v. 做（do 的过去式）
didn't ˈdɪdnt v. 没有（did not）
die daɪ v. 死
diet ˈdaɪət n. 饮食；节食；v. 节食
different ˈdɪfrənt adj. 不同的
digger ˈdɪɡər n. 挖掘机
digital ˈdɪdʒɪtl adj. 数字的；数码的
dine daɪn v. 用餐；进餐
dinner ˈdɪnər n. 晚餐；晚饭；宴会
dip dɪp v. 蘸；浸；n. 蘸酱
director dəˈrektər n. 导演；主任；董事
dirty ˈdɜːrti adj. 脏的
disability ˌdɪsəˈbɪləti n. 残疾；缺陷
disabled dɪsˈeɪbld adj. 残疾的；v. 使残疾（disable 的过去式）
disadvantage n. 缺点；劣势
disagree ˌdɪsəˈɡriː v. 不同意；有分歧
disagreement ˌdɪsəˈɡriːmənt n. 分歧；争论；不一致
disappointed ˌdɪsəˈpɔɪntɪd adj. 失望的
discrimination dɪˌskrɪmɪˈneɪʃn n. 歧视；区别
disgusting dɪsˈɡʌstɪŋ adj. 令人恶心的；令人厌恶的；v. 使厌恶（disgust 的现在分词）
disinfectant n. 消毒液；消毒剂
dislike dɪsˈlaɪk v. 不喜欢；讨厌；n. 不喜欢；厌恶
disobey ˌdɪsəˈbeɪ v. 不服从；违抗
dispatch v. 派遣；发出；发货
disposable adj. 一次性的
district n. 区；地区
disturbing dɪˈstɜːrbɪŋ adj. 令人不安的；v. 打扰（disturb 的现在分词）
dividend n. 红利；股息
division dɪˈvɪʒn n. 划分；除法；部门
dizzy ˈdɪzi adj. 头晕的；眩晕的
DJ ˈdiːdʒeɪ n. 音乐节目主持人；打碟师
do duː v. 做
doctor ˈdɒktər n. 医生
documentary n. 纪录片
does dʌz v. 做；干（do 的第三人称单数）
doesn't ˈdʌznt v. 不（does not）
dog dɒːɡ n. 狗
doggy ˈdɒːɡi n. 小狗；狗狗
doll dɒl n. 洋娃娃；玩偶
dollar ˈdɒlər n. 美元
dolphin ˈdɒlfɪn n. 海豚
domino ˈdɒmɪnəʊ n. 多米诺骨牌
Don n. 唐（人名）
donkey ˈdɒŋki n. 驴
Donna n. 唐娜（人名）
don't dəʊnt v. 不；不要（do not）
donut ˈdəʊnʌt n. 甜甜圈
Dora n. 多拉（人名）
double ˈdʌbl adj. 两倍的；双的；v. 加倍；n. 两倍
dove dʌv n. 鸽子
down daʊn adv. 向下；下
download ˌdaʊnˈləʊd v. 下载；n. 下载
downstairs ˌdaʊnˈsteərz adv. 在楼下；往楼下；adj. 楼下的；n. 楼下
doze v. 打瞌睡；打盹
dozen ˈdʌzn n. 一打；十二个
Dr ˈdɒktər n. 医生；博士
drag dræɡ v. 拖；拉；n. 累赘
dragon ˈdræɡən n. 龙
dragonfly ˈdræɡənflaɪ n. 蜻蜓
drain v. 排水；耗尽；n. 下水道
draw drɔː v. 画；画画；打平；n. 平局
drawback n. 缺点；弊端
drawing ˈdrɔːɪŋ n. 图画；绘画；v. 画（draw 的现在分词）
dream driːm n. 梦；梦想；v. 做梦；梦见
dress dres n. 连衣裙；v. 穿衣
drew druː v. 画（draw 的过去式）
dribble v. 运球；流口水
drier ˈdraɪər n. 烘干机；adj. 更干燥的（dry 的比较级）
drill drɪl n. 训练；练习；钻头；v. 钻孔；训练
drink drɪŋk v. 喝；n. 饮料
drive draɪv v. 开车；驾驶
driver ˈdraɪvər n. 司机
drizzle n. 毛毛雨；细雨；v. 下毛毛雨
drone drəʊn n. 无人机；嗡嗡声；雄蜂
drop drɒp v. 落下；n. 一滴
drug drʌɡ n. 药物；毒品
drunk drʌŋk adj. 喝醉的；v. 喝（drink 的过去分词）
dry draɪ adj. 干的；v. 弄干
dub v. 配音
duck dʌk n. 鸭子
dude d(j)uːd n. 老兄；家伙
dumb adj. 愚蠢的；哑的
dummy n. 奶嘴；假人
dump v. 倾倒；扔掉
dumpling ˈdʌmplɪŋ n. 饺子
dunk dʌŋk v. 扣篮；（把饼干等）浸一下；n. 扣篮
during ˈd(j)ʊərɪŋ prep. 在……期间
dusk dʌsk n. 黄昏；傍晚
dusting n. 除尘
dustpan n. 簸箕
DVD ˌdiːviːˈdiː n. 数字影碟；数字视频光盘
dwarf n. 小矮人
dynasty ˈdɪnəsti/ˈdaɪnəsti n. 朝代；王朝
each iːtʃ adj. 每个；pron. 每个；各自
eagle n. 鹰；老鹰
ear ɪər n. 耳朵
earbuds ˈɪərbʌdz n. 入耳式耳机
early ˈɜːrli adj. 早的
earth ɜːrθ n. 地球；泥土
earwax n. 耳屎
ease iːz n. 容易；轻松；自在；v. 减轻；缓解
east iːst n. 东方；东；adj. 东方的
eastern ˈiːstərn adj. 东方的；东部的
eastwards ˈiːstwərdz adv. 向东；朝东
easy ˈiːzi adj. 容易的；简单的
easygoing adj. 随和的
eat iːt v. 吃
e-bike ˈiːbaɪk n. 电动自行车
edition ɪˈdɪʃn n. 版本
editor ˈedɪtər n. 编辑；主编
Edward n. 爱德华（人名）
egg eɡ n. 蛋；鸡蛋
eight eɪt num. 八
eighteen ˌeɪˈtiːn num. 十八
eighty ˈeɪti num. 八十
either ˈaɪðə/ˈiːðər pron. 两者中任何一个；conj. 或者；adv. 也（用于否定句）
elbow n. 手肘；胳膊肘
elder ˈeldər adj. 年长的；较年长的；n. 长辈；老人
electric ɪˈlektrɪk adj. 电的；电动的
electrician ɪˌlekˈtrɪʃn n. 电工
elephant ˈelɪfənt n. 大象
eleven ɪˈlevn num. 十一
elf n. 精灵
Elizabeth n. 伊丽莎白（人名）
Ella n. 埃拉（人名）
e-mail ˈiːmeɪl n. 电子邮件；v. 发电子邮件
email ˈiːmeɪl n. 电子邮件；v. 发电子邮件
emails ˈiːmeɪlz n. 电子邮件（email 的复数）
embarrassed ɪmˈbærəst adj. 尴尬的；不好意思的
Emily n. 埃米莉（人名）
Emma n. 埃玛（人名）
emulator n. 模拟器
end end n. 结局；末尾；终点；v. 结束
ending ˈendɪŋ n. 结局；结尾；v. 结束（end 的现在分词）
engaged ɪnˈɡeɪdʒd adj. 已订婚的；忙于……的；v. 从事（engage 的过去式和过去分词）
engagement ɪnˈɡeɪdʒmənt n. 订婚；约定
engine ˈendʒɪn n. 发动机；引擎
English ˈɪŋɡlɪʃ n. 英语；adj. 英语的；英国的
enjoy ɪnˈdʒɔɪ v. 享受；喜欢
enjoyable ɪnˈdʒɔɪəbl adj. 令人愉快的；有乐趣的
enough ɪˈnʌf adj. 足够的；adv. 足够地
enthusiastic ɪnˌθ(j)uːziˈæstɪk adj. 热情的；热心的
entrance ˈentrəns n. 入口；进入
epidemic n. 流行病；疫情
episode n. 一集；插曲
equation ɪˈkweɪʒn n. 等式
eraser ɪˈreɪzə/ɪˈreɪsər n. 橡皮；黑板擦
Eric n. 埃里克（人名）
e-sports ˈiːspɔːrts n. 电子竞技
escalator n. 自动扶梯；扶梯
EU ˌiːˈjuː n. 欧盟
eunuch n. 太监
Eva n. 伊娃（人名）
even ˈiːvn adv. 甚至；adj. 均匀的；平坦的
evening ˈiːvnɪŋ n. 傍晚；晚上
ever ˈevər adv. 曾经；究竟
every ˈevri adj. 每个
everyone ˈevriwʌn pron. 每个人；大家
everything ˈevriθɪŋ pron. 一切
evil adj. 邪恶的；n. 邪恶
evolve v. 进化；逐渐发展
eww ˈiːuː int. 呃，真恶心
ex n. 前任
exactly adv. 确切地；正是；完全
exam ɪɡˈzæm n. 考试
excavator ˈekskəveɪtər n. 挖掘机
except ɪkˈsept prep. 除了；除……之外；conj. 只是
excited ɪkˈsaɪtɪd adj. 兴奋的；激动的
executive n. 主管；高管；adj. 执行的
exercise ˈeksərsaɪz n. 锻炼；练习；行使；v. 锻炼
exhausted adj. 筋疲力尽的；疲惫的
exhibition ˌeksɪˈbɪʃn n. 展览；展览会
existing adj. 现有的；v. 存在（exist 的现在分词）
expel v. 开除；驱逐
explicit ɪkˈsplɪsɪt adj. 明确的；清楚的
explode v. 爆炸；炸
exploit ɪkˈsplɔɪt v. 利用；开发；剥削
export v. 出口；n. 出口
expression ɪkˈspreʃn n. 表达；表情；词语
extension ɪkˈstenʃn n. 延长；扩展；分机
extraordinary ɪkˈstrɔːdnri/ɪkˈstrɔːrdəneri adj. 非凡的；不寻常的
extravagant ɪkˈstrævəɡənt adj. 奢侈的；铺张的；过分的
extremely ɪkˈstriːmli adv. 极其；非常
eye aɪ n. 眼睛
eyeball n. 眼珠；眼球
eyeliner n. 眼线；眼线笔
F ef n. 华氏度
face feɪs n. 脸；v. 面对；面临
facial ˈfeɪʃl adj. 面部的
factory ˈfæktri n. 工厂
fail v. 失败；不及格
fair feər adj. 公平的；合理的；n. 集市；展览会
fairly ˈfeərli adv. 相当；公平地
fairness ˈfeərnəs n. 公平；公正
fake adj. 假的；山寨的；n. 假货
fall fɔːl v. 落下；跌倒；n. 秋天；下降
family ˈfæməli n. 家庭；家人
famous ˈfeɪməs adj. 有名的
fan fæn n. 迷；粉丝；扇子；风扇
fantastic fænˈtæstɪk adj. 极好的；奇异的
FAQ ˌefeɪˈkjuː n. 常见问题
far fɑːr adv. 远
farm fɑːrm n. 农场
farmer ˈfɑːrmər n. 农民
fascinated ˈfæsɪneɪtɪd adj. 着迷的
fast faːst adj. 快的；adv. 快地
fat fæt adj. 胖的；n. 脂肪
father ˈfɑːðər n. 父亲；爸爸
favorite ˈfeɪvərɪt adj. 最喜欢的
favour ˈfeɪvər n. 帮助；恩惠；v. 赞成；偏爱
favourite ˈfeɪvərɪt adj. 最喜欢的；n. 最喜欢的人或事物
fax fæks n. 传真；v. 发传真
fear fɪər n. 恐惧；v. 害怕
featured ˈfiːtʃərd adj. 作为特色的；特别推荐的
February ˈfebruəri/ˈfebrueri n. 二月
fee fiː n. 费用；酬金
feed fiːd v. 喂养；饲养；n. 饲料
feel fiːl v. 感觉；觉得；摸
feeling ˈfiːlɪŋ n. 感受；感觉
fell fel v. 落下（fall 的过去式）
fellow ˈfeləʊ n. 家伙；同伴；adj. 同伴的；同类的
fence fens n. 篱笆；围栏
fencing ˈfensɪŋ n. 击剑
festival ˈfestɪvl n. 节日
few fjuː adj. 很少的；几个（a few）
fiancé fiˈɒnseɪ n. 未婚夫
fiancée fiˈɒnseɪ n. 未婚妻
field fiːld n. 田地；领域；场
fifteen ˌfɪfˈtiːn num. 十五
fifty ˈfɪfti num. 五十
fig fɪɡ n. 无花果
fight faɪt v. 战斗；打架；n. 战斗
file faɪl n. 文件；档案；v. 归档
fill fɪl v. 装满；填满
film fɪlm n. 电影；胶片；薄膜
filter n. 过滤器；滤镜；v. 过滤；筛选
final ˈfaɪnl adj. 最后的；最终的；n. 决赛；期末考试
finally ˈfaɪnəli adv. 最后；终于
find faɪnd v. 找到；找
fine faɪn adj. 好的；健康的；晴朗的；n. 罚款；adv. 很好
finger ˈfɪŋɡər n. 手指
finish ˈfɪnɪʃ v. 完成；结束
Fiona fiˈəʊnə n. 菲奥娜（人名）
fire ˈfaɪər n. 火；火灾；v. 解雇；开火
fired ˈfaɪərd v. 解雇；开火（fire 的过去式和过去分词）
firefighter ˈfaɪərfaɪtər n. 消防员
firefighting n. 消防；灭火
firefly ˈfaɪərflaɪ n. 萤火虫
firework ˈfaɪərwɜːrk n. 烟花；烟火
firing n. 开火；解雇
firmly ˈfɜːrmli adv. 坚定地；牢固地
first fɜːrst adj. 第一的；adv. 首先
fish fɪʃ n. 鱼；v. 钓鱼；捕鱼
fisherman n. 渔民；渔夫
fishing ˈfɪʃɪŋ n. 钓鱼；捕鱼
fit fɪt v. 适合；合身；安装；adj. 健康的；合适的
fitness n. 健身；健康
five faɪv num. 五
fix fɪks v. 修理；固定；确定；n. 解决办法
fixed adj. 固定的；v. 修理（fix 的过去式和过去分词）
flag flæɡ n. 旗；旗帜
flaming ˈfleɪmɪŋ adj. 燃烧的；v. 燃烧（flame 的现在分词）
flat flæt adj. 平的；平坦的；扁的；n. 公寓
flatter ˈflætər v. 奉承；讨好
flee fliː v. 逃跑；逃离
flesh fleʃ n. 肉；肉体
flip v. 翻转；快速翻动
flooding n. 洪水；泛滥
floor flɔːr n. 地板；楼层
flour n. 面粉
flourishing adj. 繁荣的；蒸蒸日上的
flow fləʊ v. 流动；n. 流动；流量
flower ˈflaʊər n. 花；v. 开花
fluency ˈfluːənsi n. 流利；流畅
flustered adj. 慌张的
flute fluːt n. 笛子；长笛
fly flaɪ v. 飞；n. 苍蝇
fog fɒːɡ n. 雾
foggy ˈfɒːɡi adj. 有雾的；多雾的
follow ˈfɒləʊ v. 跟随；遵循
follower ˈfɒləʊər n. 追随者
following ˈfɒləʊɪŋ adj. 接下来的；下列的；v. 跟随（follow 的现在分词）；n. 下列各项
food fuːd n. 食物
foodie n. 美食家；吃货
fool fuːl n. 傻瓜；蠢人；v. 愚弄；欺骗
foolproof adj. 万无一失的
foot fʊt n. 脚；英尺
footbridge n. 天桥；人行桥
footer n. 页脚
footprint ˈfʊtprɪnt n. 脚印
for fɔːr prep. 为了；对于
forced adj. 被迫的；v. 强迫（force 的过去式和过去分词）
forehead ˈfɔːrhed n. 额头；前额
foreign ˈfɒːrən adj. 外国的
foreigner ˈfɒːrənər n. 外国人
forest ˈfɒːrɪst n. 森林
forget fərˈɡet v. 忘记
forgetful adj. 健忘的；丢三落四的
fork n. 叉子；岔路口
form fɔːrm n. 表格；形式；v. 形成；组成
format ˈfɔːrmæt n. 格式；版式；v. 格式化
former ˈfɔːrmər adj. 以前的；前者的
formula n. 公式；配方
forthcoming ˌfɔːrθˈkʌmɪŋ adj. 即将到来的
fortunately ˈfɔːrtʃənətli adv. 幸运地；幸好
forty ˈfɔːrti num. 四十
forward ˈfɔːrwərd adv. 向前；adj. 向前的；v. 转发；n. 前锋
foul n. 犯规；adj. 恶臭的
found faʊnd v. 找到（find 的过去式）；创立
founder n. 创始人；创立者
founding ˈfaʊndɪŋ n. 创立；建立；v. 创立（found 的现在分词）
fountain ˈfaʊntən n. 喷泉
four fɔːr num. 四
fourteen ˌfɔːrˈtiːn num. 十四
fox fɒks n. 狐狸
fragmentary adj. 零星的；不完整的
framed freɪmd adj. 有框的
framework ˈfreɪmwɜːrk n. 框架；结构
France fraːns n. 法国
frank adj. 坦率的；直率的
Frankfurt ˈfræŋkfɜːt/ˈfræŋkfərt n. 法兰克福
fraud n. 诈骗；欺诈
Fred n. 弗雷德（人名）
free friː adj. 自由的；免费的；空闲的
freelancer ˈfriːlaːnsər n. 自由职业者
freestyle n. 自由泳；自由式
freezer ˈfriːzər n. 冰柜；冷冻室
freezing ˈfriːzɪŋ adj. 极冷的；冰冻的；v. 结冰；冻住（freeze 的现在分词）
French frentʃ n. 法语；adj. 法国的
fresh freʃ adj. 新鲜的
freshman ˈfreʃmən n. 大学一年级学生；新生
Friday ˈfraɪdeɪ n. 星期五；周五
fridge frɪdʒ n. 冰箱
fried fraɪd adj. 油炸的；油煎的；v. 油炸（fry 的过去式和过去分词）
friend frend n. 朋友
friendly ˈfrendli adj. 友好的
friendship ˈfrendʃɪp n. 友谊
fries fraɪz n. 薯条；v. 油炸（fry 的第三人称单数）
frightened ˈfraɪtnd adj. 害怕的；受惊的
frisbee ˈfrɪzbi n. 飞盘
from frɒm/frʌm prep. 从；来自
front frʌnt n. 前面
frost frɒːst n. 霜；霜冻；v. 结霜
frozen ˈfrəʊzn adj. 冻住的
fruit fruːt n. 水果；果实
fry fraɪ v. 油炸；油煎；炒；n. 鱼苗
full fʊl adj. 满的；饱的
fun fʌn n. 乐趣；adj. 有趣的
fundamental ˌfʌndəˈmentl adj. 基本的；根本的；n. 基本原理
funded ˈfʌndɪd adj. 得到资助的
funding ˈfʌndɪŋ n. 资金；经费
funny ˈfʌni adj. 好笑的
fur fɜːr n. 毛皮；软毛
furnished ˈfɜːrnɪʃt adj. 配有家具的；v. 布置（furnish 的过去式和过去分词）
further ˈfɜːrðər adv. 更远；进一步（far 的比较级）；adj. 更多的；进一步的
future ˈfjuːtʃər n. 未来
futuristic ˌfjuːtʃəˈrɪstɪk adj. 未来派的
gain ɡeɪn v. 获得；增加；n. 收获；增加
gallery ˈɡæləri n. 画廊；美术馆
game ɡeɪm n. 游戏；比赛
gaming n. 玩电子游戏；赌博
garage ˈɡærɑːʒ/ɡəˈrɑːʒ n. 车库；汽车修理厂
garden ˈɡɑːrdn n. 花园
Gary ˈɡæri n. 加里（人名）
gas ɡæs n. 气体；汽油；煤气
gate ɡeɪt n. 大门；登机口
gay ɡeɪ adj. 同性恋的；快乐的（旧用法）；n. 同性恋者
GDP ˌdʒiːdiːˈpiː n. 国内生产总值
gear n. 装备；齿轮
geek ɡiːk n. 极客；电脑迷
gender n. 性别
general ˈdʒenrəl adj. 总的；一般的；普遍的；n. 将军
generally adv. 通常；大体上
Geneva dʒəˈniːvə n. 日内瓦
genre ˈʒɒnrə n. 体裁；类型
geography dʒiˈɒɡrəfi n. 地理；地理学
George n. 乔治（人名）
germ n. 细菌；病菌
German n. 德语；德国人；adj. 德国的
get ɡet v. 得到；变得
ghost ɡəʊst n. 鬼
GIF ɡɪf n. 动图
gift ɡɪft n. 礼物；天赋
gifted ˈɡɪftɪd adj. 有天赋的
giggle v. 傻笑；咯咯笑
gimme ˈɡɪmi v. 给我（give me 的口语）
Gina n. 吉娜（人名）
ginger ˈdʒɪndʒər n. 生姜；姜
ginkgo ˈɡɪŋkəʊ n. 银杏
girl ɡɜːrl n. 女孩
girlfriend ˈɡɜːrlfrend n. 女朋友
give ɡɪv v. 给
glad ɡlæd adj. 高兴的
glare ɡleər v. 怒视；发出刺眼的光；n. 强光；怒视
glass ɡlaːs n. 玻璃；玻璃杯
glasses ˈɡlaːsɪz n. 眼镜
glitch ɡlɪtʃ n. 小故障
gloomy adj. 阴沉的；郁闷的
Gloria n. 格洛丽亚（人名）
glue n. 胶水；v. 粘
go ɡəʊ v. 去
goal ɡəʊl n. 目标；进球；球门
goat ɡəʊt n. 山羊
god ɡɒd n. 神；上帝（God）
gold ɡəʊld n. 金子
golden ˈɡəʊldən adj. 金色的
gone ɡɒːn v. 离开（go 的过去分词）
good ɡʊd adj. 好的
good-tempered ˌɡʊdˈtempərd adj. 脾气好的
goodbye ˌɡʊdˈbaɪ int. 再见
good-looking ˌɡʊdˈlʊkɪŋ adj. 好看的；漂亮的
goodness ˈɡʊdnəs n. 善良；美德；int. 天哪
goods ɡʊdz n. 货物；商品
goose ɡuːs n. 鹅；鹅肉
gossip n. 八卦；流言蜚语；v. 说闲话
got ɡɒt v. 得到（get 的过去式）
gown ɡaʊn n. 长礼服；长袍
GPA ˌdʒiːpiːˈeɪ n. 平均绩点
GPS ˌdʒiːpiːˈes n. 全球定位系统；卫星导航
grab v. 抓住；抢
grade ɡreɪd n. 年级；成绩；等级；v. 评分；分级
Graham n. 格雷厄姆（人名）
gram n. 克
grammar ˈɡræmər n. 语法
grand ɡrænd adj. 宏伟的；盛大的
grandchild ˈɡræntʃaɪld n. 孙子或孙女；外孙或外孙女
grandfather ˈɡrænfɑːðər n. 爷爷；外公；祖父
grandma ˈɡrænmɑː n. 奶奶；外婆
grandmother ˈɡrænmʌðər n. 奶奶；外婆；祖母
grandpa ˈɡrænpɑː n. 爷爷；外公
grandparents ˈɡrænpeərənts n. 祖父母；外祖父母
grapefruit ˈɡreɪpfruːt n. 葡萄柚；西柚
graph ɡraːf n. 图表；曲线图
grass ɡraːs n. 草
grave adj. 严重的；n. 坟墓
gray ɡreɪ adj. 灰色的；n. 灰色
great ɡreɪt adj. 伟大的；很棒的
greedy adj. 贪婪的；贪心的；馋的
green ɡriːn adj. 绿色的
greeting ˈɡriːtɪŋ n. 问候；招呼；v. 问候；打招呼（greet 的现在分词）
grey ɡreɪ adj. 灰色的；n. 灰色
grill ɡrɪl n. 烤架；烤肉；v. 烧烤
grim adj. 严峻的；严肃的
grip v. 紧握；n. 紧握
groom ɡruːm n. 新郎；v. 梳理；打扮
gross ɡrəʊs adj. 恶心的；总的
ground ɡraʊnd n. 地面
group ɡruːp n. 组；群；团体
grow ɡrəʊ v. 生长；增长；种植
gruel ˈɡruːəl n. 稀粥
Guangzhou n. 广州
guess ɡes v. 猜；n. 猜测
guest ɡest n. 客人
guesthouse n. 民宿；宾馆
gum ɡʌm n. 口香糖；牙龈
gut n. 肠胃；内脏
guy ɡaɪ n. 家伙；小伙子
gym dʒɪm n. 体育馆；健身房；体育课
ha hɑː int. 哈；哈哈
hacker ˈhækər n. 黑客
had hæd v. 有（have 的过去式）
hadn't ˈhædnt v. 没有（had not）
hail n. 冰雹；v. 下冰雹
hair heər n. 头发
half haːf n. 一半；半
half-time ˌhaːfˈtaɪm n. 中场休息
hall hɔːl n. 大厅
Halloween n. 万圣节
ham hæm n. 火腿
hammer ˈhæmər n. 锤子；铁锤；v. 锤打；敲打
hand hænd n. 手
handball n. 手球
handful ˈhændfʊl n. 一把；少数
handsome ˈhænsəm adj. 英俊的；帅的
hang hæŋ v. 悬挂；吊
hangry ˈhæŋɡri adj. 饿得发脾气的
Hangzhou n. 杭州
happen ˈhæpən v. 发生
happiness ˈhæpinəs n. 幸福；快乐
happy ˈhæpi adj. 快乐的；高兴的；开心的
Harbin n. 哈尔滨
harbour ˈhɑːrbər n. 港口；海港
hard hɑːrd adj. 困难的；难的；硬的；adv. 努力地
hardly ˈhɑːrdli adv. 几乎不
hardworking ˌhɑːrdˈwɜːrkɪŋ adj. 勤劳的；努力的
harmless ˈhɑːrmləs adj. 无害的
harmonious adj. 和谐的；和睦的；融洽的
Harry n. 哈里（人名）
has hæz v. 有（have 的第三人称单数）
hasn't ˈhæznt v. 没有（has not）
hasty adj. 匆忙的；仓促的；草率的
hat hæt n. 帽子
hatch hætʃ v. 孵化；孵出；n. 舱口
hate heɪt v. 讨厌；恨；n. 恨；厌恶
haul v. 拖；拉
have hæv v. 有；必须（have to）
haven't ˈhævnt v. 没有（have not）
hawk hɔːk n. 鹰；v. 叫卖
hay heɪ n. 干草
hazard n. 危险；隐患
he hiː pron. 他
head hed n. 头；负责人；v. 率领
headache ˈhedeɪk n. 头痛；头疼
headband n. 发带
header n. 页眉
heading n. 标题
headlight n. 车灯；前灯
headline n. 头条；标题
headphones ˈhedfəʊnz n. 耳机；头戴式耳机
headteacher ˌhedˈtiːtʃər n. 校长
health helθ n. 健康；卫生
hear hɪər v. 听见；审理
hearing ˈhɪərɪŋ n. 听力；听觉；v. 听见（hear 的现在分词）
heart hɑːrt n. 心
heat hiːt n. 热；高温；v. 加热
heavily ˈhevɪli adv. 大量地；沉重地；严重地
heavy ˈhevi adj. 重的
Hebei n. 河北
hedgehog ˈhedʒhɒːɡ n. 刺猬
heel hiːl n. 脚后跟；鞋跟
height haɪt n. 高度；身高
Helen n. 海伦（人名）
helicopter ˈhelɪkɒptər n. 直升机
hello həˈləʊ int. 你好
helmet ˈhelmɪt n. 头盔
help help v. 帮助；帮忙；n. 帮助
hemisphere ˈhemɪsfɪər n. 半球
hen n. 母鸡
Henan ˌhʌˈnæn n. 河南
Henry n. 亨利（人名）
here hɪər adv. 这里
heroine ˈherəʊɪn n. 女主角；女英雄
hey heɪ int. 嘿；喂
hi haɪ int. 嗨；你好
hibernate ˈhaɪbərneɪt v. 冬眠
hibernation ˌhaɪbərˈneɪʃn n. 冬眠
hidden ˈhɪdn adj. 隐藏的
hide haɪd v. 藏；隐藏
high haɪ adj. 高的
hike v. 徒步；远足；n. 徒步；远足
hill hɪl n. 小山
hip hɪp n. 臀部；髋部；adj. 时髦的
hippo ˈhɪpəʊ n. 河马
history ˈhɪstri n. 历史
hit hɪt v. 打；击中
hive haɪv n. 蜂箱；蜂巢
hmm hm int. 嗯（表示思考或犹豫）
hobby ˈhɒbi n. 爱好；业余爱好
hold həʊld v. 握住；举行
hole həʊl n. 洞；坑；孔
holiday ˈhɒlədeɪ n. 假期；节日
hollow adj. 空心的；空的
home həʊm n. 家
homebody n. 喜欢待在家里的人；宅男；宅女
homeland ˈhəʊmlænd n. 祖国；家乡
homesick adj. 想家的
hometown n. 家乡；故乡；老家
homework ˈhəʊmwɜːrk n. 家庭作业；作业
honey ˈhʌni n. 蜂蜜；亲爱的
honk v. 按喇叭
honored ˈɒnərd adj. 荣幸的；受尊敬的
hoodie ˈhʊdi n. 连帽衫
hoof n. 蹄子
hook n. 钩子；挂钩
hooray hʊˈreɪ int. 好哇；万岁
hope həʊp v. 希望；n. 希望
hopeful ˈhəʊpfl adj. 有希望的；抱有希望的
hopefully ˈhəʊpfəli adv. 但愿；希望如此
horrible ˈhɒːrəbl adj. 可怕的；糟糕的
horror n. 恐怖；惊恐
horse hɔːrs n. 马
hospitable adj. 好客的
hospital ˈhɒspɪtl n. 医院
hostel n. 青年旅社
hot hɒt adj. 热的；辣的
hotdog ˈhɒtdɒːɡ n. 热狗
hotel həʊˈtel n. 酒店；宾馆
hotpot ˈhɒtpɒt n. 火锅
hour ˈaʊər n. 小时；钟头
hourglass ˈaʊərɡlaːs n. 沙漏
house haʊs n. 房子
housework ˈhaʊswɜːrk n. 家务；家务活
housing ˈhaʊzɪŋ n. 住房；住宅
how haʊ adv. 怎样；怎么；多么；如何
howl haʊl v. 嚎叫；怒吼；n. 嚎叫声
HR ˌeɪtʃˈɑːr n. 人力资源；人事部；小时（hr）
hub n. 枢纽；中心
hug hʌɡ v. 拥抱；紧抱；抱；n. 拥抱
humidifier n. 加湿器
humorous ˈhjuːmərəs adj. 幽默的；滑稽的
humour ˈhjuːmər n. 幽默；幽默感
Hunan n. 湖南
hundred ˈhʌndrəd num. 百
hundreds ˈhʌndrədz n. 数百；许多
hunger ˈhʌŋɡər n. 饥饿；渴望；v. 渴望
hungry ˈhʌŋɡri adj. 饿的
hunter n. 猎人
hunting n. 打猎
hurricane ˈhʌrɪkən/ˈhɜːrəkeɪn n. 飓风
hurry ˈhʌri v. 赶快
hurt hɜːrt v. 伤害；疼
husband ˈhʌzbənd n. 丈夫；老公
husky ˈhʌski n. 哈士奇；雪橇犬；adj. （声音）沙哑的
hypocritical adj. 虚伪的
ice aɪs n. 冰
ice-cream ˌaɪsˈkriːm n. 冰淇淋
icon n. 图标；偶像
icy ˈaɪsi adj. 结冰的；冰冷的
ID ˌaɪˈdiː n. 身份证；身份证明
idea aɪˈdɪə/aɪˈdiːə n. 主意
if ɪf conj. 如果
ill ɪl adj. 生病的
illness ˈɪlnəs n. 疾病；病
immediately ɪˈmiːdiətli adv. 立即；马上
implement ˈɪmplɪment v. 实施；执行
implication n. 含意；言外之意
impolite adj. 没礼貌的
important ɪmˈpɔːrtnt adj. 重要的
impulsive adj. 冲动的
in ɪn prep. 在……里
inbox ˈɪnbɒks n. 收件箱
including ɪnˈkluːdɪŋ prep. 包括；v. 包括（include 的现在分词）
indecisive adj. 犹豫不决的
independent ˌɪndɪˈpendənt adj. 独立的；有主见的
India ˈɪndiə n. 印度
indifferent adj. 冷漠的；不关心的
individuality ˌɪndɪˌvɪdʒuˈæləti n. 个性
industry ˈɪndəstri n. 工业；行业
inferior adj. 较差的；劣等的
inflammation n. 炎症；发炎
inflation n. 通货膨胀
influencer ˈɪnfluənsər n. 网红；有影响力的人
influential ˌɪnfluˈenʃl adj. 有影响力的
information ˌɪnfərˈmeɪʃn n. 信息
ingredient n. 配料；食材；成分
initiate v. 开始；发起
initiative n. 主动性；主动权
injured adj. 受伤的；v. 使受伤（injure 的过去式和过去分词）
injury ˈɪndʒəri n. 损伤；伤害
inn ɪn n. 小旅馆；客栈
insect ˈɪnsekt n. 昆虫
insert ɪnˈsɜːrt v. 插入；嵌入
inside ˌɪnˈsaɪd prep. 在……里面；n. 里面；内部
insomnia ɪnˈsɒmniə n. 失眠
inspiration n. 灵感；启示
instance n. 例子；情况
instead ɪnˈsted adv. 代替；反而
institute ˈɪnstɪt(j)uːt n. 学院；研究所
insure ɪnˈʃʊər v. 给……上保险；投保
interested ˈɪntrəstɪd adj. 感兴趣的
interesting ˈɪntrəstɪŋ adj. 有趣的
intern ˈɪntɜːrn n. 实习生
international ˌɪntərˈnæʃnəl adj. 国际的
internet ˈɪntərnet n. 互联网；因特网
internship n. 实习
interpreter ɪnˈtɜːrprɪtər n. 口译员
interview ˈɪntərvjuː n. 面试；采访；v. 采访；面试
intestine n. 肠子
into ˈɪntuː prep. 进入
introverted ˈɪntrəvɜːrtɪd adj. 内向的
invitation ˌɪnvɪˈteɪʃn n. 邀请
Irene n. 艾琳（人名）
iron ˈaɪən/ˈaɪərn n. 铁；熨斗；v. 熨；烫
irritable adj. 烦躁的；易怒的
is ɪz v. 是（be 的现在式）
island ˈaɪlənd n. 岛
isn't ˈɪznt v. 不是（is not）
isolated adj. 孤立的；v. 使隔离（isolate 的过去式和过去分词）
itchy ˈɪtʃi adj. 发痒的
Jack n. 杰克（人名）
jack-o'-lantern ˌdʒækəˈlæntərn n. 南瓜灯
jacket ˈdʒækɪt n. 夹克；短上衣
Jake n. 杰克（人名）
jam n. 果酱；堵塞；v. 堵塞；卡住
James n. 詹姆斯（人名）
Jane n. 简（人名）
Janet n. 珍妮特（人名）
janitor ˈdʒænɪtər n. 清洁工；看门人
January ˈdʒænjuəri/ˈdʒænjueri n. 一月
Japanese n. 日语；日本人；adj. 日本的
jar dʒɑːr n. 罐子
jasmine n. 茉莉；茉莉花
Jason ˈdʒeɪsn n. 贾森（人名）
jaw dʒɔː n. 下巴；颌
jeans dʒiːnz n. 牛仔裤
jeep dʒiːp n. 吉普车
Jennifer n. 珍妮弗（人名）
Jenny n. 珍妮（人名）
Jerry n. 杰瑞（人名）
jersey n. 球衣；运动衫
jet dʒet n. 喷气式飞机；喷射流；v. 喷射
Jew n. 犹太人
jewel ˈdʒuːəl n. 宝石；珠宝
jewelry n. 珠宝；首饰
jigsaw ˈdʒɪɡsɔː n. 拼图
Jim n. 吉姆（人名）
Jimmy n. 吉米（人名）
Joan dʒəʊn n. 琼（人名）
job dʒɒb n. 工作
Jodie n. 乔迪（人名）
Joe n. 乔（人名）
jog dʒɒɡ v. 慢跑；n. 慢跑
John n. 约翰（人名）
Johnny n. 约翰尼（人名）
Jordan n. 约旦
Joseph n. 约瑟夫（人名）
Josh n. 乔希（人名）
joy dʒɔɪ n. 快乐
judgement ˈdʒʌdʒmənt n. 判断；判断力；判决
Judy n. 朱迪（人名）
juice dʒuːs n. 果汁
juicer n. 榨汁机
juicy ˈdʒuːsi adj. 多汁的
jujube n. 枣；红枣
Julia n. 朱莉娅（人名）
Julian n. 朱利安（人名）
July dʒuˈlaɪ n. 七月
jump dʒʌmp v. 跳
jumper ˈdʒʌmpər n. 套头毛衣
junction n. 路口；交叉口
junior ˈdʒuːniər adj. 年少的；初级的；n. 年少者；大学三年级学生
Jupiter ˈdʒuːpɪtər n. 木星
just dʒʌst adv. 只；刚刚；刚才
k keɪ n. 字母 k
Karen ˈkærən n. 卡伦（人名）
Kate n. 凯特（人名）
Katie n. 凯蒂（人名）
kayak ˈkaɪæk n. 皮划艇；v. 划皮划艇
keep kiːp v. 保持；保留
keeper ˈkiːpər n. 饲养员；看守人；守门员
Kelly n. 凯利（人名）
kelp n. 海带
Ken n. 肯（人名）
ketchup n. 番茄酱
kettle ˈketl n. 水壶
Kevin ˈkevɪn n. 凯文（人名）
key kiː n. 钥匙；关键
kick kɪk v. 踢；n. 踢
kid kɪd n. 小孩；v. 开玩笑
kill kɪl v. 杀死
kilo ˈkiːləʊ n. 千克；公斤
kilometre ˈkɪləmiːtə/kɪˈlɑːmɪtər n. 千米；公里
kind kaɪnd n. 种类；adj. 善良的；好心的；亲切的
kindergarten ˈkɪndərɡɑːrtn n. 幼儿园
kindness ˈkaɪndnəs n. 善良；好意
king kɪŋ n. 国王
kitchen ˈkɪtʃɪn n. 厨房
kite kaɪt n. 风筝
kitten ˈkɪtn n. 小猫
kitty n. 猫咪
kiwi ˈkiːwiː n. 猕猴桃；几维鸟
knee niː n. 膝盖
knife naɪf n. 刀
know nəʊ v. 知道；认识
known adj. 已知的；有名的；v. 知道（know 的过去分词）
koala kəʊˈɑːlə n. 考拉；树袋熊
Korean n. 韩语；韩国人；adj. 韩国的
KTV ˌkeɪtiːˈviː n. 卡拉OK歌厅
Kyle n. 凯尔（人名）
ladder ˈlædər n. 梯子
lady ˈleɪdi n. 女士；夫人
lag v. 卡顿；落后；n. 延迟
laid-back adj. 悠闲的；佛系的
lake leɪk n. 湖
lamb læm n. 小羊；羔羊；羊肉
lame adj. 瘸的；跛的
lamp læmp n. 灯
land lænd v. 降落；n. 陆地；土地
landline n. 固定电话
language ˈlæŋɡwɪdʒ n. 语言
lantern ˈlæntərn n. 灯笼
lap læp n. 大腿（坐着时）；（跑道的）一圈
laptop ˈlæptɒp n. 笔记本电脑
large lɑːrdʒ adj. 大的；大号的
Larry n. 拉里（人名）
lasagna ləˈzænjə/ləˈzɑːnjə n. 千层面
last laːst adj. 最后的；上一个；v. 持续
late leɪt adj. 迟到的；晚的；adv. 晚
later ˈleɪtər adv. 后来；以后
latest ˈleɪtɪst adj. 最新的；最近的
Latin ˈlætɪn/ˈlætn n. 拉丁语
laugh laːf v. 笑
laundry ˈlɔːndri n. 要洗的衣物；洗衣店
Laura n. 劳拉（人名）
lavatory ˈlævətri/ˈlævətɔːri n. 厕所；洗手间
lavender n. 薰衣草
law lɔː n. 法律；法则；定律
lawn n. 草坪；草地
lay leɪ v. 放置；产（卵）；躺（lie 的过去式）
layer n. 层；层次
lazy ˈleɪzi adj. 懒的
lazybones ˈleɪzibəʊnz n. 懒鬼
lead liːd v. 带领；领导；通向；n. 领先；铅（与 bed 押韵）
leader ˈliːdər n. 领导人
leading ˈliːdɪŋ adj. 主要的；领先的；v. 带领（lead 的现在分词）
leaf liːf n. 叶子
leap v. 跳跃
learn lɜːrn v. 学习
learned lɜːrnd v. 学；学会（learn 的过去式和过去分词）；adj. 有学问的
least liːst adj. 最少的（little 的最高级）；adv. 最少；最不
leather ˈleðər n. 皮革
leave liːv v. 离开；留下
leaves liːvz v. 离开（leave 的第三人称单数）；n. 叶子（leaf 的复数）
Lee n. 李（人名）
left left n. 左边；adj. 左边的；v. 离开（leave 的过去式）
leftover ˈleftəʊvər n. 剩饭；剩菜；adj. 剩余的
leg leɡ n. 腿
leggings ˈleɡɪŋz n. 打底裤；紧身裤
lemme ˈlemi v. 让我（let me 的口语）
lend lend v. 借给；借出
lens n. 镜头；镜片
Leo n. 利奥（人名）
leopard n. 豹子
less les adj. 更少的（little 的比较级）；adv. 更少；较少
lesson ˈlesn n. 课；教训
let let v. 让
let's lets v. 让我们（let us）
letter ˈletər n. 信；字母
lettuce n. 生菜
level ˈlevl n. 水平；级别；关卡；adj. 平的；v. 使平坦
Lewis n. 刘易斯（人名）
liberal adj. 自由的；开明的
liberation ˌlɪbəˈreɪʃn n. 解放
library ˈlaɪbrəri/ˈlaɪbreri n. 图书馆
lie laɪ n. 谎言；v. 说谎；躺；位于
life laɪf n. 生活；生命
lifeguard ˈlaɪfɡɑːrd n. 救生员
lift lɪft v. 举起
light laɪt n. 光；灯；adj. 轻的；浅色的；清淡的；v. 点燃；点着
lighter ˈlaɪtər n. 打火机；adj. 更轻的（light 的比较级）
lighting n. 灯光；照明
lightning ˈlaɪtnɪŋ n. 闪电
like laɪk v. 喜欢；点赞；prep. 像
lime laɪm n. 青柠；酸橙；石灰
limited adj. 有限的；v. 限制（limit 的过去式和过去分词）
Linda ˈlɪndə n. 琳达（人名）
line laɪn n. 线；队伍；行
lion ˈlaɪən n. 狮子
lip lɪp n. 嘴唇
Lisa n. 莉萨（人名）
list lɪst n. 名单；清单；v. 列出
listen ˈlɪsn v. 听
listening n. 听力；v. 听（listen 的现在分词）
litre ˈliːtər n. 升
little ˈlɪtl adj. 小的；很少的
live lɪv v. 居住；住；生活；adj. 活的；现场的（与 five 押韵）
lively adj. 活泼的；热闹的；生动的
liver ˈlɪvər n. 肝；肝脏
lives laɪvz n. 生命；生活（life 的复数）
livestream ˈlaɪvstriːm n. 网络直播；v. 直播
living ˈlɪvɪŋ n. 生活；生计；adj. 活着的；v. 居住（live 的现在分词）
loaf ləʊf n. 一条面包
lobby n. 大堂；大厅
local ˈləʊkl adj. 当地的；本地的；n. 当地人
lock lɒk v. 锁上；n. 锁
lockdown ˈlɒkdaʊn n. 封锁；封控
locker ˈlɒkər n. 储物柜
loft n. 阁楼
login ˈlɒːɡɪn n. 登录
logistics n. 物流；后勤
logout ˈlɒːɡaʊt n. 退出登录
long lɒːŋ adj. 长的
long-winded adj. 啰嗦的；冗长的
look lʊk v. 看；看起来；n. 样子；神色
loophole n. 漏洞
loose luːs adj. 松的；宽松的
lose luːz v. 失去；输；丢
loss lɒːs n. 失去；损失
lost lɒːst adj. 走失的；迷路的；v. 失去；输掉（lose 的过去式）
lot lɒt n. 许多
lotion n. 乳液；护肤液
loud laʊd adj. 大声的
lounge laʊndʒ n. 休息室；候机室；v. 懒洋洋地坐着；闲逛
louse n. 虱子
Louvre ˈluːvrə n. 卢浮宫
love lʌv v. 爱；喜欢；n. 爱情；爱心
lover n. 恋人；情人
low ləʊ adj. 低的
lower adj. 较低的；下面的；v. 降低；放下
luck lʌk n. 运气
lucky ˈlʌki adj. 幸运的
Lucy n. 露西（人名）
ludo n. 飞行棋
Luke n. 卢克（人名）
lunch lʌntʃ n. 午饭；午餐
luxury n. 奢侈；奢侈品；adj. 奢侈的
lychee n. 荔枝
machine məˈʃiːn n. 机器
mad mæd adj. 发疯的；生气的；着迷的
Maggie n. 玛吉（人名）
magic ˈmædʒɪk n. 魔术；魔法；adj. 神奇的
magician n. 魔术师
magnet ˈmæɡnət n. 磁铁
magpie n. 喜鹊
mahjong ˌmɑːˈdʒɒŋ/ˌmɑːˈʒɑːŋ n. 麻将
maid meɪd n. 女仆；保姆
mailbox ˈmeɪlbɒks n. 邮箱；信箱
main meɪn adj. 主要的
make meɪk v. 制作；使
make-up ˈmeɪkʌp n. 化妆品；化妆
makeup ˈmeɪkʌp n. 化妆品；化妆
mall mɔːl n. 购物中心；商场
man mæn n. 男人
manager ˈmænɪdʒər n. 经理
Mandarin ˈmændərɪn n. 普通话
manual n. 手册；adj. 手工的
many ˈmeni adj. 许多；多
map mæp n. 地图
maple n. 枫树
March mɑːrtʃ n. 三月
Maria məˈriːə n. 玛丽亚（人名）
marine adj. 海洋的
marker ˈmɑːrkər n. 记号笔；标记
market ˈmɑːrkɪt n. 市场；v. 推销；销售
marketing n. 市场营销
married ˈmærid adj. 已婚的；v. 结婚（marry 的过去式）
marry ˈmæri v. 结婚；娶；嫁
Mars mɑːrz n. 火星
marshmallow ˌmɑːʃˈmæləʊ/ˈmɑːrʃmeloʊ n. 棉花糖
Martin n. 马丁（人名）
Mary n. 玛丽（人名）
mascara mæˈskɑːrə/mæˈskærə n. 睫毛膏
mask maːsk n. 口罩；面具；v. 掩饰
mass mæs n. 大量；团；质量；adj. 大规模的；大众的
mat mæt n. 垫子；席子
match n. 比赛；火柴；对手；v. 搭配；相配
mate meɪt n. 伙伴；朋友；配偶
matrix n. 矩阵
Matt n. 马特（人名）
matter ˈmætər n. 事情；问题；物质；v. 要紧；有关系
Max n. 马克斯（人名）
may meɪ v. 可以；也许；n. 五月（May）
maybe ˈmeɪbi adv. 也许
MC ˌemˈsiː n. 主持人；司仪
meal miːl n. 一餐；饭
mean miːn v. 意味着；有意；adj. 刻薄的；卑鄙的；吝啬的；n. 平均数
meaning ˈmiːnɪŋ n. 意思；意义；v. 意思是（mean 的现在分词）
means miːnz n. 方法；手段；v. 意思是（mean 的第三人称单数）
measurement ˈmeʒərmənt n. 测量；尺寸
meat miːt n. 肉
meatball n. 肉丸；丸子
mechanic n. 修理工；机修工
mechanics məˈkænɪks n. 力学；机械学
medical ˈmedɪkl adj. 医学的；医疗的
medicine ˈmedsn/ˈmedɪsn n. 药；医学
meet miːt v. 见面；开会；相遇
meeting ˈmiːtɪŋ n. 会议
Melissa n. 梅利莎（人名）
meme miːm n. 网络梗；表情包
mend mend v. 修理；修补
mentality n. 心态
menu ˈmenjuː n. 菜单
mercury ˈmɜːrkjəri n. 水银；汞；水星（Mercury）
mere adj. 仅仅的
mermaid n. 美人鱼
mess mes n. 混乱；脏乱；v. 弄乱；弄脏
message ˈmesɪdʒ n. 信息；寓意
messy ˈmesi adj. 凌乱的；脏乱的
met met v. 见面（meet 的过去式）
metal ˈmetl n. 金属
meter ˈmiːtər n. 米；仪表
metre ˈmiːtər n. 米
Mexican ˈmeksɪkən adj. 墨西哥的；n. 墨西哥人
Mia ˈmiːə n. 米娅（人名）
Michael n. 迈克尔（人名）
Mickey n. 米奇（人名）
middle ˈmɪdl n. 中间
midnight ˈmɪdnaɪt n. 午夜
might maɪt v. 可能；也许（may 的过去式）；n. 力量
Mike n. 迈克（人名）
mile maɪl n. 英里
milk mɪlk n. 牛奶
mill mɪl n. 磨坊
millet n. 小米
million ˈmɪljən num. 百万
mince n. 肉馅；v. 剁碎
mind maɪnd n. 头脑；v. 介意
mine maɪn pron. 我的；n. 矿；v. 开采
minibus ˈmɪnibʌs n. 小型公共汽车；中巴
mining n. 采矿；采矿业
miniskirt n. 短裙；超短裙
minister ˈmɪnɪstər n. 部长；大臣；牧师
minivan ˈmɪnivæn n. 小型面包车；多用途汽车
mint n. 薄荷
minus ˈmaɪnəs prep. 减；减去；adj. 负的；n. 减号；负号
minute ˈmɪnɪt n. 分钟；adj. 微小的（重音在后）
mirror n. 镜子；v. 反映
miss mɪs v. 想念；错过；遗漏
missile ˈmɪsaɪl/ˈmɪsl n. 导弹
missing ˈmɪsɪŋ adj. 丢失的；找不到的
mistake mɪˈsteɪk n. 错误
mistaken mɪˈsteɪkən adj. 错误的；弄错的；v. 弄错；误解（mistake 的过去分词）
mix mɪks v. 混合；搅拌；n. 混合；混合物
mixed adj. 混合的；混杂的；v. 混合（mix 的过去式和过去分词）
mm ˈmɪlɪmiːtər n. 毫米
mobile ˈməʊbaɪl/ˈmoʊbl adj. 可移动的；流动的；n. 手机
mocha ˈmɒkə/ˈmoʊkə n. 摩卡咖啡
model n. 模特；模型；榜样；v. 当模特
modeling ˈmɒdlɪŋ n. 模特工作
modern ˈmɒdərn adj. 现代的
moist adj. 湿润的；潮湿的
Molly n. 莫莉（人名）
mom mɒm n. 妈妈
moment ˈməʊmənt n. 片刻；时刻
Monday ˈmʌndeɪ n. 星期一；周一
money ˈmʌni n. 钱
monkey ˈmʌŋki n. 猴子
monster n. 怪物；怪兽
moon muːn n. 月亮
mop mɒp n. 拖把；v. 拖地；擦
more mɔːr adj. 更多的；adv. 更
morning ˈmɔːrnɪŋ n. 早晨；早上；上午
mortgage n. 按揭贷款；抵押
Moscow ˈmɒskəʊ/ˈmɑːskaʊ n. 莫斯科
most məʊst adj. 大多数的；adv. 最
mostly ˈməʊstli adv. 主要地；大多
moth n. 飞蛾；蛾子
mother ˈmʌðər n. 母亲；妈妈
mother-in-law ˈmʌðərɪnlɔː n. 婆婆；岳母
motivation ˌməʊtɪˈveɪʃn n. 动力
motorbike ˈməʊtərbaɪk n. 摩托车
motorhome n. 房车
motto ˈmɒtəʊ n. 座右铭；格言
mountain ˈmaʊntn n. 山
mouse maʊs n. 老鼠；鼠标
moustache məˈstɑːʃ/ˈmʌstæʃ n. 小胡子
mouth maʊθ n. 嘴；口
mouthwash n. 漱口水
move muːv v. 移动；搬家；感动
moved muːvd adj. 感动的；v. 移动；感动（move 的过去式和过去分词）
movement ˈmuːvmənt n. 动作；活动；运动
moving adj. 感人的；动人的；v. 移动（move 的现在分词）
Mr ˈmɪstər n. 先生
Ms mɪz n. 女士
much mʌtʃ adj. 许多的；多的；adv. 非常；……得多
mud n. 泥；泥巴
mudslide n. 泥石流
mum mʌm n. 妈妈
mummy ˈmʌmi n. 妈妈；木乃伊
Munich ˈmjuːnɪk n. 慕尼黑
museum mjuˈziːəm n. 博物馆
mushroom ˈmʌʃruːm n. 蘑菇
music ˈmjuːzɪk n. 音乐
musical ˈmjuːzɪkl adj. 音乐的；n. 音乐剧
must mʌst v. 必须
mustard n. 芥末
mustn't ˈmʌsnt v. 不许（must not）
mute adj. 静音的；哑的；v. 静音
myself maɪˈself pron. 我自己
myth n. 神话
nag v. 唠叨
nah næ int. 不（口语）
Nairobi n. 内罗毕
name neɪm n. 名字；v. 命名
named adj. 名叫……的
Nancy n. 南希（人名）
Nanjing n. 南京
nap n. 小睡；午觉；午睡；v. 打盹
nappy n. 尿布；纸尿裤
natural ˈnætʃrəl adj. 自然的；天然的
naughty adj. 调皮的；淘气的
near nɪər prep. 在……附近；adj. 近的
neat niːt adj. 整洁的；整齐的；巧妙的
neck nek n. 脖子；颈
need niːd v. 需要
needn't ˈniːdnt v. 不必（need not）
negative adj. 消极的；否定的；负的；阴性的
neighbor ˈneɪbər n. 邻居
neighbour ˈneɪbər n. 邻居
neighbourhood ˈneɪbərhʊd n. 街区；附近；邻近地区
neither ˈnaɪðə/ˈniːðər pron. 两者都不；adv. 也不；conj. 既不
Nelson n. 纳尔逊（人名）
nerd nɜːrd n. 书呆子
nerdy ˈnɜːrdi adj. 书呆子气的
nerve n. 神经；勇气
nervous ˈnɜːrvəs adj. 紧张的；不安的；神经的
Netherlands n. 荷兰
never ˈnevər adv. 从不
new n(j)uː adj. 新的
news n(j)uːz n. 新闻；消息
newspaper ˈn(j)uːzpeɪpər n. 报纸
next nekst adj. 下一个
nice naɪs adj. 令人愉快的；友好的；好的
Nick n. 尼克（人名）
niece n. 侄女；外甥女
night naɪt n. 夜晚；晚上；夜里
nightmare n. 噩梦
nine naɪn num. 九
nineteen ˌnaɪnˈtiːn num. 十九
ninety ˈnaɪnti num. 九十
ninja ˈnɪndʒə n. 忍者
no nəʊ adv. 不；adj. 没有
nobody ˈnəʊbədi pron. 没有人
noise nɔɪz n. 噪音；声音
noisy adj. 吵的；吵闹的
none nʌn pron. 没有一个；毫无
noodle ˈnuːdl n. 面条
noon nuːn n. 中午
Norman n. 诺曼（人名）
north nɔːrθ n. 北方
northern ˈnɔːrðərn adj. 北方的；北部的
nose nəʊz n. 鼻子
not nɒt adv. 不
note nəʊt n. 笔记；便条；音符
nothing ˈnʌθɪŋ pron. 没有什么
novel ˈnɒvl n. 小说；adj. 新颖的
now naʊ adv. 现在
nowadays ˈnaʊədeɪz adv. 现在；如今
nowhere ˈnəʊweər adv. 任何地方都不；无处
nuclear ˈn(j)uːkliər adj. 核的；原子能的
nugget ˈnʌɡɪt n. （鸡肉等的）小块；金块
numb adj. 麻木的；发麻的
number ˈnʌmbər n. 数字；号码
nurse nɜːrs n. 护士
nursing ˈnɜːrsɪŋ n. 护理；v. 护理（nurse 的现在分词）
nut n. 坚果；螺母
nutrient n. 营养物
oatmeal n. 燕麦片；麦片
obedient adj. 听话的；顺从的
oboe n. 双簧管
ocean ˈəʊʃn n. 海洋
o'clock əˈklɒk adv. ……点钟
octopus ˈɒktəpəs n. 章鱼
of əv prep. ……的
off ɒːf adv. 离开；关掉
offer ˈɒːfər n. 提议；v. 提供
office ˈɒːfɪs n. 办公室
officer ˈɒːfɪsər n. 军官；官员；警官
official əˈfɪʃl adj. 官方的；正式的；n. 官员
offline ˌɒːfˈlaɪn adj. 离线的；线下的；adv. 离线；在线下
offshore ˌɒːfˈʃɔːr adj. 近海的；海上的；adv. 在近海；向海面
often ˈɒːfn adv. 经常
oil n. 油；石油
ointment n. 药膏
OK əʊˈkeɪ adj. 好的；可以的；adv. 不错；int. 好；行
old əʊld adj. 老的；旧的
Oliver n. 奥利弗（人名）
Olympic əˈlɪmpɪk adj. 奥林匹克的；奥运会的
omg ˌəʊemˈdʒiː int. 我的天啊
on ɒn prep. 在……上
once wʌns adv. 一次；从前；曾经；conj. 一旦
one wʌn num. 一
one-sided adj. 片面的；一边倒的
onion ˈʌnjən n. 洋葱
online ˌɒnˈlaɪn adv. 在网上；adj. 在线的
only ˈəʊnli adv. 只；仅仅；adj. 唯一的
onto ˈɒntuː prep. 到……上
open ˈəʊpən v. 打开；开；adj. 开着的
opener ˈəʊpənər n. 开瓶器；开罐器
opening ˈəʊpənɪŋ n. 开口；开幕；空缺；adj. 开头的；v. 打开（open 的现在分词）
opposite ˈɒpəzɪt adj. 相反的；对面的；prep. 在……对面；n. 反义词；对立面
or ɔːr conj. 或者；还是
oral ˈɔːrəl adj. 口头的；口语的；n. 口试
orange ˈɒːrɪndʒ n. 橙子；adj. 橙色的
order ˈɔːrdər n. 命令；顺序；v. 点（菜）；订购
organ ˈɔːrɡən n. 器官；风琴
organic ɔːrˈɡænɪk adj. 有机的；不用化肥农药的
organiser ˈɔːrɡənaɪzər n. 组织者
origami n. 折纸
Osaka n. 大阪
osmanthus n. 桂花
other ˈʌðər adj. 其他的
others ˈʌðərz pron. 别人；其他人
ouch aʊtʃ int. 哎哟
ought ɔːt v. 应该；应当
out aʊt adv. 出去；在外
outdoors ˌaʊtˈdɔːrz adv. 在户外；在野外；n. 户外
outfit n. 全套服装
outgoing ˈaʊtɡəʊɪŋ adj. 外向的；友好的
outing ˈaʊtɪŋ n. 远足；短途旅行
outlet n. 专卖店；插座；出口
outrageous adj. 令人愤慨的；岂有此理的
outside ˌaʊtˈsaɪd adv. 在外面；prep. 在……外面；n. 外面；外表
oven n. 烤箱
over ˈəʊvər prep. 越过；在……上方
overcast ˌəʊvərˈkaːst adj. 阴的；阴天的
overcoat ˈəʊvərkəʊt n. 大衣；外套
overhead ˌəʊvərˈhed adv. 在头顶上；在空中；adj. 头顶上的；高架的；n. 日常开支
overlook ˌəʊvərˈlʊk v. 忽视；忽略；俯瞰
overtake v. 超车；超过
overweight ˌəʊvərˈweɪt adj. 超重的；过胖的
overwhelm v. 压倒；使不知所措
overwhelming adj. 压倒性的
owl aʊl n. 猫头鹰
own əʊn adj. 自己的；v. 拥有
oxygen ˈɒksɪdʒən n. 氧气
oyster n. 牡蛎；生蚝
Pacific pəˈsɪfɪk n. 太平洋；adj. 太平洋的
pack pæk v. 收拾行李；打包；n. 包；一群
package ˈpækɪdʒ n. 包裹；包装
page peɪdʒ n. 页
pain peɪn n. 疼痛
paint peɪnt v. 绘画；刷油漆；n. 油漆；颜料
painting ˈpeɪntɪŋ n. 画
pajamas pəˈdʒɑːməz n. 睡衣
palace ˈpæləs n. 宫殿；皇宫
pale peɪl adj. 苍白的；浅色的；v. 变苍白
pampered adj. 娇生惯养的
pan pæn n. 平底锅
pancake n. 煎饼；薄饼
panda ˈpændə n. 熊猫
panel n. 专家组；面板
panic n. 恐慌；v. 惊慌
pant v. 喘气
panties ˈpæntiz n. 女式内裤
papaya pəˈpaɪə n. 木瓜
paper ˈpeɪpər n. 纸；论文；报纸
paragraph ˈpærəɡraːf n. 段落
parallel ˈpærəlel adj. 平行的；类似的；n. 平行线；相似之处
parallelism n. 平行；排比
parasol n. 太阳伞；阳伞
parcel ˈpɑːrsl n. 包裹
parent ˈpeərənt n. 父亲；母亲；家长
parents ˈpeərənts n. 父母
park pɑːrk v. 停车；n. 公园
parking ˈpɑːrkɪŋ n. 停车；停车位；v. 停车（park 的现在分词）
parkour pɑːrˈkʊər n. 跑酷
parliament n. 议会；国会
part pɑːrt n. 部分；零件
particle n. 微粒；粒子；助词
particular pərˈtɪkjələr adj. 特别的；特定的；挑剔的
partner ˈpɑːrtnər n. 伙伴；搭档；合伙人；对象
party ˈpɑːrti n. 聚会；政党；派对
pass paːs v. 经过；通过；传递；n. 及格；通行证
passive ˈpæsɪv adj. 被动的；消极的
passport ˈpaːspɔːrt n. 护照
password ˈpaːswɜːrd n. 密码
past paːst n. 过去；adj. 过去的；prep. 经过；晚于
patch n. 补丁；小块
path paːθ n. 小路；道路
patience ˈpeɪʃns n. 耐心
pattern ˈpætərn n. 模式；图案；花纹
Patty n. 帕蒂（人名）
Paul n. 保罗（人名）
Pauline ˈpɔːliːn/pɔːˈliːn n. 波琳（人名）
pause v. 暂停；n. 停顿
pay peɪ v. 付钱；付款
PDF ˌpiːdiːˈef n. PDF 文件；便携式文档格式
PE ˌpiːˈiː n. 体育课；体育
pea n. 豌豆
peace piːs n. 和平
peach piːtʃ n. 桃子；桃树
peanut n. 花生
pear peər n. 梨
pearl pɜːrl n. 珍珠
peasant ˈpeznt n. 农民
pedestrian n. 行人
pee piː v. 小便；撒尿；n. 小便；尿
peel v. 剥；削；剥皮；削皮；n. 果皮
peer n. 同龄人；同辈；v. 凝视
pen pen n. 钢笔；笔
penalty n. 处罚；罚款；点球
pence pens n. 便士（penny 的复数）
pencil ˈpensl n. 铅笔
penguin ˈpeŋɡwɪn n. 企鹅
peony n. 牡丹；芍药
people ˈpiːpl n. 人们
percent pərˈsent n. 百分之……
perfect ˈpɜːrfɪkt adj. 完美的
perfectionist n. 完美主义者
perform pərˈfɔːrm v. 表演；执行
performance pərˈfɔːrməns n. 表演；表现；成绩；性能
perfume n. 香水；香味
perhaps pərˈhæps adv. 也许
period ˈpɪəriəd n. 时期；一段时间；课时；月经
perm n. 烫发；v. 烫发
permanent ˈpɜːrmənənt adj. 永久的；长期的
permanently ˈpɜːrmənəntli adv. 永久地
permit pərˈmɪt v. 允许；许可；n. 许可证
persistent adj. 坚持不懈的；执着的；持续的
person ˈpɜːrsn n. 人
personal ˈpɜːrsənl adj. 个人的；私人的
personality n. 性格；个性
personally ˈpɜːrsənəli adv. 就个人而言；亲自
perspective n. 观点；角度
persuade pərˈsweɪd v. 说服；劝说
pest pest n. 害虫；讨厌的人
pet pet n. 宠物；v. 抚摸
Peter n. 彼得（人名）
pharmacy n. 药房；药店
phase n. 阶段
Phil n. 菲尔（人名）
Phoebe n. 菲比（人名）
phone fəʊn n. 电话；手机
photo ˈfəʊtəʊ n. 照片
photocopier n. 复印机
photocopy v. 复印；n. 复印件
photograph ˈfəʊtəɡraːf n. 照片；v. 拍照
phrase freɪz n. 短语；词组
physicist ˈfɪzɪsɪst n. 物理学家
physics ˈfɪzɪks n. 物理；物理学
piano piˈænəʊ n. 钢琴
pick pɪk v. 采摘；挑选
pickle n. 泡菜；腌黄瓜；v. 腌
pickup n. 皮卡；接人
picnic ˈpɪknɪk n. 野餐
picture ˈpɪktʃər n. 图画；照片；v. 想象
pie paɪ n. 馅饼；派
piece piːs n. 块；片；件
pig pɪɡ n. 猪
pill pɪl n. 药片；药丸
pillow ˈpɪləʊ n. 枕头
pilot ˈpaɪlət n. 飞行员；v. 驾驶
pimple ˈpɪmpl n. 粉刺；痘痘
pin pɪn n. 别针；大头针；v. 别住；钉住
pine paɪn n. 松树；松木
pineapple ˈpaɪnæpl n. 菠萝
pink pɪŋk adj. 粉色的；n. 粉色
pioneer ˌpaɪəˈnɪər n. 先锋；开拓者；v. 开创
pipa n. 琵琶
pipe paɪp n. 管子；管道；烟斗
pirated ˈpaɪrətɪd adj. 盗版的
pistachio pɪˈstæʃiəʊ n. 开心果
pitcher n. 大水罐；投手
pizza ˈpiːtsə n. 披萨；比萨饼
place pleɪs n. 地方；v. 放置
plain pleɪn adj. 朴素的；清楚的；简单的；n. 平原
plan plæn n. 计划；方案；v. 计划
plane pleɪn n. 飞机；平面
planet ˈplænɪt n. 行星
plank n. 木板；平板支撑
plant plaːnt n. 植物；v. 种植
plaster ˈplaːstər n. 石膏；灰泥；创可贴
plate pleɪt n. 盘子
platform ˈplætfɔːrm n. 平台；站台
play pleɪ v. 玩；演奏；播放；n. 戏剧；游戏
player ˈpleɪə/ˈpleɪər n. 运动员；选手；球员；玩家
please pliːz int. 请
pleased pliːzd adj. 高兴的；满意的；v. 使高兴（please 的过去式）
pleasure ˈpleʒər n. 快乐；乐事
plenty ˈplenti pron. 大量；充足
plot plɒt n. 情节；阴谋；小块土地；v. 密谋；绘制
plug plʌɡ n. 插头；塞子；v. 塞住；插上（插头）
plum n. 李子；梅子
plumber n. 水管工
plummet v. 暴跌；一落千丈
plump adj. 丰满的；胖乎乎的
PM ˌpiːˈem adv. 下午
pocket ˈpɒkɪt n. 口袋
poem ˈpəʊɪm/ˈpoʊəm n. 诗
point pɔɪnt v. 指向；n. 点；分数
pointed adj. 尖的；v. 指向（point 的过去式和过去分词）
poker ˈpəʊkər n. 扑克牌
pole pəʊl n. 杆；柱子；极地
police pəˈliːs n. 警察
polish ˈpɒlɪʃ v. 擦亮；润色；n. 上光剂；光泽；adj. 波兰的（Polish）
polite pəˈlaɪt adj. 礼貌的
politeness n. 礼貌
politician ˌpɒləˈtɪʃn n. 政治家；政客
poll n. 民意调查；投票
pollution n. 污染
pond pɒnd n. 池塘
pony ˈpəʊni n. 小马；矮种马
ponytail n. 马尾
poo puː n. 大便；便便；v. 大便
poodle ˈpuːdl n. 贵宾犬；卷毛狗
poop puːp n. 大便；便便；v. 大便
poor pʊər adj. 贫穷的；可怜的
pop pɒp n. 流行音乐；adj. 流行的；v. 砰地爆开；突然出现
pop-up ˈpɒpʌp adj. 弹出的；n. 弹窗
pope n. 教皇
popular ˈpɒpjələr adj. 受欢迎的；流行的；热门的
population ˌpɒpjuˈleɪʃn n. 人口
porridge ˈpɒːrɪdʒ n. 粥；麦片粥
port pɔːrt n. 港口；港市
porter ˈpɔːrtər n. 行李搬运工；门房
portfolio n. 作品集；投资组合
pose v. 摆姿势；造成；n. 姿势
position pəˈzɪʃn n. 位置；职位；地位；立场
positive ˈpɒzətɪv adj. 积极的；正面的；阳性的
possibility ˌpɒsəˈbɪləti n. 可能性
possible ˈpɒsəbl adj. 可能的
post pəʊst n. 邮件；帖子；职位；v. 邮寄；发布；张贴
pot pɒt n. 锅；壶；罐
potato pəˈteɪtəʊ n. 土豆；马铃薯
potential pəˈtenʃl adj. 潜在的；可能的；n. 潜力；潜能
potion ˈpəʊʃn n. 魔药；药水
pottery n. 陶艺；陶器
potty ˈpɒti n. 便盆
pour pɔːr v. 倒；倾泻；灌
powder n. 粉；粉末
power ˈpaʊər n. 电力；力量；权力
powerful ˈpaʊərfl adj. 强大的；强烈的
PPT ˌpiːpiːˈtiː n. 幻灯片；演示文稿
practice ˈpræktɪs n. 练习；实践；v. 练习
practise ˈpræktɪs v. 练习；实践
pragmatic adj. 务实的；注重实效的
praise v. 表扬；称赞；赞扬；夸奖；n. 赞美；称赞
prefer prɪˈfɜːr v. 更喜欢；宁愿
premier ˈpremiə/prɪˈmɪr n. 总理；首相；adj. 首要的；最好的
premium n. 保险费；adj. 优质的
prescription n. 处方；药方
present ˈpreznt n. 礼物；现在；adj. 现在的；出席的；v. 赠送；呈现
presentation ˌpreznˈteɪʃn n. 展示；报告；颁发
president n. 总统；主席；总裁；董事长
press pres v. 按；压；n. 新闻界；报刊
pressure ˈpreʃər n. 压力；压强
pretend v. 假装；装
pretty ˈprɪti adj. 漂亮的；adv. 相当
prevent v. 阻止；预防；防止
previous adj. 以前的；先前的
prey n. 猎物
price praɪs n. 价格
primary ˈpraɪməri/ˈpraɪmeri adj. 主要的；初级的；小学的
prime adj. 主要的；最好的
primitive ˈprɪmətɪv adj. 原始的；简陋的
princess n. 公主；王妃
principal n. 校长；adj. 主要的
printer ˈprɪntər n. 打印机
printing ˈprɪntɪŋ n. 印刷；印刷术；v. 打印；印刷（print 的现在分词）
prison ˈprɪzn n. 监狱
private ˈpraɪvət adj. 私人的
probable ˈprɒbəbl adj. 很可能的
problem ˈprɒbləm n. 问题
process ˈprəʊses/ˈprɑːses n. 过程；程序；v. 加工；处理
procrastination n. 拖延症
produce prəˈd(j)uːs v. 生产；产生；n. 农产品
proficiency prəˈfɪʃnsi n. 熟练；精通
profile n. 简介；侧面；个人资料
programme ˈprəʊɡræm n. 节目；计划；课程；v. 编程
programmer ˈprəʊɡræmər n. 程序员
programming n. 编程
project ˈprɒdʒekt n. 项目；计划；工程
projected prəˈdʒektɪd adj. 预计的；投射的
projector prəˈdʒektər n. 投影仪
promise ˈprɒmɪs v. 答应；n. 诺言
promising ˈprɒmɪsɪŋ adj. 有希望的；有前途的
promotion n. 升职；促销
prompt v. 促使；提示；adj. 迅速的
prop n. 道具；支柱；v. 支撑
proper ˈprɒpər adj. 合适的；正确的
property n. 财产；房产；性质；物业
propose v. 提议；求婚
proposition n. 主张；提议；命题
prospect n. 前景；可能性；v. 勘探
PS ˌpiːˈes n. 附言；又及
psychologist n. 心理学家；心理医生
public ˈpʌblɪk adj. 公共的；n. 公众
publicly ˈpʌblɪkli adv. 公开地
pull pʊl v. 拉
pulse pʌls n. 脉搏；脉冲；v. 跳动
pump pʌmp n. 泵；抽水机；打气筒；v. 用泵抽；打气
punch n. 拳打；v. 用拳猛击
punctual ˈpʌŋktʃuəl adj. 准时的；守时的
punctuate ˈpʌŋktʃueɪt v. 加标点
puppy n. 小狗
purchase v. 购买；采购；n. 购买
purple ˈpɜːrpl adj. 紫色的；n. 紫色
purpose ˈpɜːrpəs n. 目的；意图
purse pɜːrs n. 钱包；手提包
pursue v. 追求
push pʊʃ v. 推；推动
push-up ˈpʊʃʌp n. 俯卧撑
put pʊt v. 放；摆
puzzled ˈpʌzld adj. 困惑的；v. 使困惑（puzzle 的过去式和过去分词）
pyramid ˈpɪrəmɪd n. 金字塔；棱锥体
Qingdao n. 青岛
QR ˌkjuːˈɑːr n. 二维码（QR code）
quake kweɪk n. 地震；v. 颤抖；震动
qualified adj. 合格的；有资格的；v. 取得资格（qualify 的过去式和过去分词）
quality ˈkwɒləti n. 质量；品质；adj. 优质的
quarrel v. 吵架；争吵；n. 吵架；争吵
quarter ˈkwɔːrtər n. 四分之一；一刻钟；季度
queen kwiːn n. 女王；王后
question ˈkwestʃən n. 问题；v. 询问；审问
queue kjuː n. 队；行列；v. 排队
quick kwɪk adj. 快的
quiet ˈkwaɪət adj. 安静的
quilt kwɪlt n. 被子
quit kwɪt v. 停止；放弃；辞职；退出
quite kwaɪt adv. 相当
quiz kwɪz n. 小测验；知识竞赛
quote v. 引用；报价
rabbit ˈræbɪt n. 兔子
race reɪs n. 赛跑；比赛；种族；v. 赛跑
radio ˈreɪdiəʊ n. 收音机；无线电
radish n. 萝卜；小萝卜
rag ræɡ n. 抹布；破布
rail reɪl n. 铁轨；铁路；栏杆
railway ˈreɪlweɪ n. 铁路
rain reɪn n. 雨；v. 下雨
rainbow ˈreɪnbəʊ n. 彩虹
rainstorm n. 暴雨
raise reɪz v. 举起；提高；筹集；饲养；n. 加薪
rally n. 集会；v. 集合
ramen ˈrɑːmən n. 日式拉面
random ˈrændəm adj. 随机的；任意的
Randy n. 兰迪（人名）
range reɪndʒ n. 范围；山脉；v. 在……范围内变化
rank ræŋk n. 等级；级别；军衔；v. 排名；把……分等级
ranking n. 排名；名次
rap ræp n. 说唱音乐；v. 说唱；敲击
rapper ˈræpər n. 说唱歌手
rare reər adj. 稀有的；罕见的
raspberry ˈrɑːzbəri/ˈræzberi n. 树莓；覆盆子
rat ræt n. 老鼠；大鼠
rate reɪt n. 速率；比率
rather ˈraːðər adv. 相当；宁愿
rating n. 等级；评分
raw rɔː adj. 生的；未加工的
razor ˈreɪzər n. 剃须刀；剃刀
reach riːtʃ v. 到达；够到；n. 伸手可及的范围
read riːd v. 阅读；读；看书
reading ˈriːdɪŋ n. 阅读；读物；v. 读（read 的现在分词）
ready ˈredi adj. 准备好的
real ˈriːəl adj. 真的；现实的
realise ˈrɪəlaɪz/ˈriːəlaɪz v. 意识到；认识到；实现
reality riˈæləti n. 现实；真实
realize v. 意识到；实现
really ˈriːəli adv. 真正地；非常；实在
reason ˈriːzn n. 原因；理由
rebuild ˌriːˈbɪld v. 重建；改建
receipt n. 收据；小票
receive rɪˈsiːv v. 收到
recession n. 经济衰退
recipe n. 食谱；菜谱；秘诀
recipient n. 接受者；收件人
recital n. 独奏会；演奏会
recognise ˈrekəɡnaɪz v. 认出；识别；承认
record ˈrekɔːd/ˈrekərd n. 记录；唱片；v. 记录；录制；记载
recorder rɪˈkɔːrdər n. 录音机；录像机；竖笛
recover rɪˈkʌvər v. 恢复；康复；找回；痊愈
recruit v. 招聘；招募；n. 新兵；新成员
red red adj. 红色的
redirect ˌriːdəˈrekt v. 使改变方向；转寄
refer rɪˈfɜːr v. 提到；参考；查阅
referee ˌrefəˈriː n. 裁判；v. 担任裁判
reform v. 改革；n. 改革
refresh rɪˈfreʃ v. 使恢复精神；刷新
refreshing adj. 爽的；使人清爽的
refreshments rɪˈfreʃmənts n. 茶点；点心
refrigerator rɪˈfrɪdʒəreɪtər n. 冰箱；电冰箱
refund ˈriːfʌnd n. 退款；v. 退还（钱款）
refuse rɪˈfjuːz v. 拒绝
regard rɪˈɡɑːrd v. 把……看作；n. 尊重；问候；关心
regarding prep. 关于；v. 看待（regard 的现在分词）
regardless rɪˈɡɑːrdləs adv. 不管；不顾
regards rɪˈɡɑːrdz n. 问候；致意；v. 看作（regard 的第三人称单数）
register ˈredʒɪstər v. 登记；注册；挂号；n. 登记簿
regret rɪˈɡret v. 后悔；遗憾；n. 遗憾；后悔
regular ˈreɡjələr adj. 有规律的；定期的；经常的
reimburse v. 报销；偿还
reject rɪˈdʒekt v. 拒绝；不接受
relate rɪˈleɪt v. 联系；有关联；讲述
related adj. 有关的；相关的；v. 联系（relate 的过去式和过去分词）
relative ˈrelətɪv n. 亲戚；adj. 相对的；比较的
relax rɪˈlæks v. 放松
relaxed rɪˈlækst adj. 放松的；轻松的
relay ˈriːleɪ n. 接力赛；v. 转播；转达
release v. 释放；发布；n. 发布
reliable adj. 可靠的；靠谱的
religious rɪˈlɪdʒəs adj. 宗教的；虔诚的
remaining rɪˈmeɪnɪŋ adj. 剩下的
remove rɪˈmuːv v. 移走；去掉；脱掉
Renaissance rɪˈneɪsns/ˈrenəsɑːns n. 文艺复兴
rent rent n. 租金；房租；v. 租
repairs rɪˈpeərz n. 修理；v. 修理（repair 的第三人称单数）
repeat rɪˈpiːt v. 重复；重说
replacement n. 替换；替代品
report rɪˈpɔːrt n. 报告；v. 报道；汇报
repost v. 转发；转载
represent ˌreprɪˈzent v. 代表；表示
representative ˌreprɪˈzentətɪv n. 代表；adj. 有代表性的；典型的
reservation ˌrezərˈveɪʃn n. 预订；保留
resist rɪˈzɪst v. 抵抗；抵制；忍住
resistance n. 抵抗；阻力；电阻
resit v. 补考；重考；n. 补考
resolution n. 决心；决议；分辨率
resolve v. 解决；决心
resort n. 度假胜地
respect v. 尊重；n. 尊敬
respond rɪˈspɒnd v. 回答；回应；反应
respondent n. 回答者；受访者
responsible adj. 负责任的；负责的
rest rest n. 休息；其余部分
restart v. 重启；重新开始
restaurant ˈrestrɒnt/ˈrestrɑːnt n. 餐厅；饭馆；饭店
result rɪˈzʌlt n. 结果
retell ˌriːˈtel v. 复述；重讲
retire rɪˈtaɪər v. 退休；退役
retreat v. 撤退；后退；n. 撤退
return rɪˈtɜːrn v. 返回；归还；n. 返回；归还
reverse v. 倒车；颠倒；n. 反面；adj. 相反的
review rɪˈvjuː v. 复习；回顾；评论；n. 评论；复习
revision rɪˈvɪʒn n. 修改；修订；复习
rewind ˌriːˈwaɪnd v. 倒带；倒回
rhino ˈraɪnəʊ n. 犀牛
rice raɪs n. 米饭；水稻
rich rɪtʃ adj. 富有的
Richard n. 理查德（人名）
Rick n. 里克（人名）
rid rɪd v. 使摆脱；使去除
riddle ˈrɪdl n. 谜语；谜
ride raɪd v. 骑；乘；n. 乘坐；骑行
right raɪt adj. 对的；右边的；n. 权利；adv. 正好
rigid ˈrɪdʒɪd adj. 严格的；僵硬的；死板的
Riley n. 赖利（人名）
ring rɪŋ v. 响；n. 戒指；环；铃声
rip v. 撕；扯；n. 裂口
ripe adj. 成熟的；熟的
rise raɪz v. 上升；升起；增加；n. 上升；增加
risk rɪsk n. 风险；危险；v. 冒……的危险
river ˈrɪvər n. 河；江
RMB ˌɑːremˈbiː n. 人民币
road rəʊd n. 路
roast rəʊst v. 烤；烘烤；adj. 烤过的；n. 烤肉
rob rɒb v. 抢劫；抢夺
robber n. 强盗；抢劫犯
Robert n. 罗伯特（人名）
robot ˈrəʊbɒt n. 机器人
rocket ˈrɒkɪt n. 火箭
Roger n. 罗杰（人名）
roll rəʊl v. 滚动；翻滚；n. 卷；面包卷
Rome rəʊm n. 罗马
Ron rɒn n. 罗恩（人名）
roof ruːf n. 屋顶
rookie n. 新手；菜鸟
room ruːm n. 房间
roommate ˈruːmmeɪt n. 室友
root ruːt n. 根
rope rəʊp n. 绳子
rose rəʊz n. 玫瑰；v. 上升（rise 的过去式）
rot rɒt v. 腐烂；n. 腐烂
rough rʌf adj. 粗糙的；粗略的；粗暴的
round raʊnd adj. 圆的；prep. 围绕；在……周围；n. 一轮；回合
roundabout ˈraʊndəbaʊt n. 环岛；环形交叉路口；adj. 迂回的
row rəʊ n. 一排；一行；v. 划船；划
royal ˈrɔɪəl adj. 王室的；皇家的；n. 王室成员
rub v. 擦；揉；搓
rubber ˈrʌbər n. 橡胶；橡皮
rubbish ˈrʌbɪʃ n. 垃圾；废话
rude ruːd adj. 粗鲁的；无礼的
ruin ˈruːɪn v. 毁掉；毁坏；n. 毁灭；废墟
rule ruːl n. 规则；v. 统治
ruler ˈruːlər n. 尺子；直尺；统治者
run rʌn v. 跑；运行；经营
runner ˈrʌnər n. 跑步者
running ˈrʌnɪŋ v. 跑（run 的现在分词）；n. 跑步
runny ˈrʌni adj. 流鼻涕的；太稀的
rush rʌʃ v. 冲；匆忙；n. 匆忙；高峰期
Russia ˈrʌʃə n. 俄罗斯
Ruth n. 鲁思（人名）
ruthless adj. 冷酷的；无情的
sack n. 麻袋；v. 解雇；炒鱿鱼
sad sæd adj. 难过的；伤心的；悲哀的
safe seɪf adj. 安全的；n. 保险箱
safety ˈseɪfti n. 安全
sail seɪl v. 航行；n. 帆
sailing ˈseɪlɪŋ n. 帆船运动；航行；v. 航行（sail 的现在分词）
salad ˈsæləd n. 沙拉
salary ˈsæləri n. 薪水；工资
sale seɪl n. 销售；销量
sales seɪlz n. 销售；销售额
saliva n. 口水；唾液
Sally n. 萨莉（人名）
salmon n. 三文鱼；鲑鱼
salt sɔːlt n. 盐
salty ˈsɒːlti adj. 咸的；含盐的
salute səˈluːt v. 敬礼；致敬；n. 敬礼
salvation sælˈveɪʃn n. 拯救；救赎
Sam n. 萨姆（人名）
same seɪm adj. 相同的
sample ˈsaːmpl n. 样品；样本；v. 抽样
sand sænd n. 沙子
sandal n. 凉鞋
sandstorm ˈsændstɔːrm n. 沙尘暴
sandwich ˈsænwɪtʃ n. 三明治
Sandy n. 桑迪（人名）
sank sæŋk v. 下沉（sink 的过去式）
Sara n. 萨拉（人名）
Sarah n. 萨拉（人名）
satisfied ˈsætɪsfaɪd adj. 满意的
Saturday ˈsætərdeɪ n. 星期六；周六
Saturn ˈsætɜːn/ˈsætərn n. 土星
sauce sɔːs n. 酱；调味汁
savage ˈsævɪdʒ adj. 野蛮的；凶猛的
save seɪv v. 节省；拯救；挽救；节约；保存
savings ˈseɪvɪŋz n. 积蓄
saw n. 锯子；v. 锯；看见（see 的过去式）
say seɪ v. 说
saying ˈseɪɪŋ n. 谚语；格言；v. 说（say 的现在分词）
scale n. 规模；刻度；秤；鳞片
scam n. 诈骗；骗局
scan skæn v. 扫描；浏览；n. 扫描
scar n. 伤疤；疤
scarce skeərs adj. 缺乏的；稀少的
scarcely ˈskeərsli adv. 几乎不；勉强
scarcity ˈskeərsəti n. 缺乏；不足
scare skeər v. 惊吓；使害怕；n. 惊吓；恐慌
scared skeərd adj. 害怕的
scarf skɑːrf n. 围巾；头巾；丝巾
scary ˈskeəri adj. 可怕的；吓人的
scatter v. 撒；散开
scattered adj. 分散的；零散的；v. 撒（scatter 的过去式和过去分词）
scene siːn n. 场景；现场；景色；镜头
sceptical ˈskeptɪkl adj. 怀疑的
scholarship ˈskɒlərʃɪp n. 奖学金；学问
school skuːl n. 学校
schoolmate ˈskuːlmeɪt n. 同校同学
science ˈsaɪəns n. 科学
scold skəʊld v. 责骂；训斥
scoop n. 勺子；独家新闻；v. 舀
scooter n. 滑板车；小型摩托车
scope n. 范围
score skɔːr n. 得分；比分；v. 得分
scores skɔːrz n. 分数（score 的复数）；许多；v. 得分（score 的第三人称单数）
scratch skrætʃ v. 抓；挠；划伤；n. 抓痕；划痕
screen skriːn n. 屏幕；银幕
screw n. 螺丝；v. 拧
screwdriver n. 螺丝刀
script n. 剧本；脚本
scroll skrəʊl v. 滚动（屏幕）；n. 卷轴
sea siː n. 海
seagull ˈsiːɡʌl n. 海鸥
seal siːl n. 海豹；印章；封条；v. 密封；封上
search sɜːrtʃ v. 搜索；寻找；n. 搜索；搜寻
seashell ˈsiːʃel n. 贝壳
seaside ˈsiːsaɪd n. 海边；海滨
seat siːt n. 座位
seating n. 座位
seaweed n. 海草；紫菜
second ˈsekənd num. 第二；n. 秒；adj. 第二的
second-hand adj. 二手的
secondhand ˌsekəndˈhænd adj. 二手的；旧的
secret ˈsiːkrət n. 秘密
section ˈsekʃn n. 部分；部门；区域
sector n. 部门；行业
security sɪˈkjʊərəti n. 安全；保安
see siː v. 看见
seed siːd n. 种子
seem siːm v. 似乎；好像
seen siːn v. 看见（see 的过去分词）
seldom ˈseldəm adv. 很少；不常
select sɪˈlekt v. 选择；挑选；adj. 精选的
self self n. 自己；自我
selfie ˈselfi n. 自拍；自拍照
sell sel v. 卖
seller ˈselər n. 卖家
send send v. 发送；寄
senior ˈsiːniər adj. 年长的；高级的；n. 年长者；毕业班学生
sense sens n. 感觉；意识
sensible adj. 懂事的；明智的
sensing ˈsensɪŋ n. 感知
sent sent v. 发送（send 的过去式）
sentence ˈsentəns n. 句子；判决；v. 判决
Seoul səʊl n. 首尔
separate ˈseprət adj. 单独的；分开的；v. 分开；分离
separately ˈseprətli adv. 分别地；单独地
series n. 系列；连续
serious ˈsɪəriəs adj. 严肃的；严重的；认真的
serum n. 精华液；血清
serve sɜːrv v. 服务；接待；端上；n. 发球
server ˈsɜːrvər n. 服务器；服务员
service ˈsɜːrvɪs n. 服务；v. 维修；保养
session ˈseʃn n. 会议；一段时间
set set v. 放；设置；落下；n. 一套；一组；adj. 固定的
settle ˈsetl v. 定居；解决；安顿；沉淀
settlement ˈsetlmənt n. 解决；协议；定居点
settler ˈsetlər n. 定居者；移民
seven ˈsevn num. 七
seventeen ˌsevnˈtiːn num. 十七
seventy ˈsevnti num. 七十
severe sɪˈvɪər adj. 严重的；严厉的
sex seks n. 性别；性
sexy adj. 性感的
shabby ˈʃæbi adj. 破旧的；衣衫褴褛的
shade ʃeɪd n. 阴凉处
shake ʃeɪk v. 摇动；发抖；n. 摇动
shall ʃæl v. 将；要不要
shallow ˈʃæləʊ adj. 浅的；肤浅的
shampoo ʃæmˈpuː n. 洗发水
Shanghai ˌʃæŋˈhaɪ n. 上海
Shanxi ˌʃænˈʃiː n. 山西
share ʃeər v. 分享；共有；n. 份额；股份
shark ʃɑːrk n. 鲨鱼
sharp ʃɑːrp adj. 锋利的；急剧的；敏锐的；尖的；adv. 准时地；整
sharp-tongued adj. 说话刻薄的；毒舌的
sharpen ˈʃɑːrpən v. 削尖；磨快
sharpener ˈʃɑːrpnər n. 卷笔刀；削笔刀
shave ʃeɪv v. 刮胡子；剃；n. 刮脸
shaver ˈʃeɪvər n. 电动剃须刀
sheep ʃiːp n. 绵羊
sheet ʃiːt n. 床单；一张（纸）；薄片
Sheila n. 希拉（人名）
shell n. 壳；贝壳；炮弹
Shenzhen ˌʃenˈdʒen n. 深圳
shine ʃaɪn v. 发光；照耀
ship ʃɪp n. 船
shipping n. 运输；航运
shirt ʃɜːrt n. 衬衫
shock ʃɒk n. 震惊；冲击；电击；v. 使震惊
shocked ʃɒkt adj. 震惊的
shoe ʃuː n. 鞋；鞋子
shoot ʃuːt v. 射击；投篮；拍摄；射门；n. 嫩芽
shooting ˈʃuːtɪŋ n. 射击；枪击；拍摄；v. 射击（shoot 的现在分词）
shop ʃɒp n. 商店
shopkeeper ˈʃɒpkiːpər n. 店主
shopping ˈʃɒpɪŋ n. 购物；v. 购物（shop 的现在分词）
shore ʃɔːr n. 岸；海滨
short ʃɔːrt adj. 短的；矮的
shot ʃɒt n. 射击；投篮；镜头；v. 射击（shoot 的过去式）
should ʃʊd v. 应该
shouldn't ˈʃʊdnt v. 不应该（should not）
shout ʃaʊt v. 喊叫；n. 喊叫；呼喊
show ʃəʊ v. 展示；给……看；表现；n. 演出；展览
shower ˈʃaʊər n. 淋浴；阵雨；v. 洗淋浴
showerhead n. 花洒
shrimp ʃrɪmp n. 虾
shrink ʃrɪŋk v. 收缩；缩小；退缩
shrug v. 耸肩
shut ʃʌt v. 关上
shuttle ˈʃʌtl n. 班车；航天飞机；梭子；v. 往返；穿梭
shuttlecock n. 羽毛球；毽子
shy ʃaɪ adj. 害羞的；腼腆的
sibling ˈsɪblɪŋ n. 兄弟姐妹
sick sɪk adj. 恶心的；生病的
side saɪd n. 边；侧面
sigh v. 叹气；n. 叹息
sight saɪt n. 视力；看见；景象
sighting ˈsaɪtɪŋ n. 看见；目击
sign saɪn v. 签名；n. 标志；征兆
sign-in ˈsaɪnɪn n. 登录；签到
silence ˈsaɪləns n. 沉默；安静
silk sɪlk n. 丝绸
silver n. 银；银色；adj. 银色的
similar ˈsɪmɪlər adj. 相似的；类似的
Simon n. 西蒙（人名）
simple ˈsɪmpl adj. 简单的
simplify ˈsɪmplɪfaɪ v. 简化；使简单
since sɪns prep. 自从；conj. 因为；既然
sincere adj. 真诚的；诚恳的；真挚的
sing sɪŋ v. 唱歌
single ˈsɪŋɡl adj. 单一的；单身的；单程的；n. 单程票；单曲
sinister adj. 阴险的；不祥的
sink sɪŋk v. 下沉；n. 水槽
sister ˈsɪstər n. 姐姐；妹妹
sister-in-law ˈsɪstərɪnlɔː n. 嫂子；弟媳
sit sɪt v. 坐
site n. 地点；网站
situation ˌsɪtʃuˈeɪʃn n. 情况；形势
six sɪks num. 六
sixteen ˌsɪksˈtiːn num. 十六
sixty ˈsɪksti num. 六十
size saɪz n. 大小；尺寸；尺码
skate skeɪt n. 溜冰鞋；v. 滑冰
skateboard ˈskeɪtbɔːrd n. 滑板
skeleton n. 骨骼；骷髅
sketch n. 素描；草图；v. 画素描
ski skiː v. 滑雪；n. 滑雪板
skillfully ˈskɪlfəli adv. 熟练地；巧妙地
skin skɪn n. 皮肤
skinny ˈskɪni adj. 极瘦的；皮包骨的
skip skɪp v. 跳过；蹦跳；跳绳；n. 蹦跳
skipping ˈskɪpɪŋ v. 跳（skip 的现在分词）；n. 跳绳
skirt skɜːrt n. 裙子
sky skaɪ n. 天空
skyscraper ˈskaɪskreɪpər n. 摩天大楼
slanting adj. 斜的
slash v. 猛砍；大幅削减；n. 斜杠
slavery ˈsleɪvəri n. 奴隶制；奴役
sleep sliːp v. 睡觉；n. 睡眠
sleepover ˈsliːpəʊvər n. 在朋友家过夜的聚会
sleepy adj. 困的
sleeve n. 袖子
sleigh sleɪ n. 雪橇
slice slaɪs n. 薄片；片；v. 把……切成薄片
slide slaɪd v. 滑动；滑行；n. 滑梯；幻灯片
slight slaɪt adj. 轻微的；少量的
slightly adv. 稍微；略微；有点儿
slip slɪp v. 滑倒；滑落；溜走；n. 纸条；小错误
slipper n. 拖鞋
slogan n. 口号；标语；广告语
sloth sləʊθ n. 树懒；懒惰
slow sləʊ adj. 慢的；迟钝的
small smɔːl adj. 小的；小号的
smart smɑːrt adj. 聪明的；智能的；时髦的
smash v. 打碎；砸；n. 破碎声
smell smel n. 气味；v. 闻；嗅
smile smaɪl v. 微笑；n. 微笑；笑容
smog smɒɡ n. 雾霾；烟雾
smoke n. 烟；v. 抽烟；吸烟；冒烟
smoking ˈsməʊkɪŋ n. 吸烟；v. 吸烟（smoke 的现在分词）
smooth smuːð adj. 光滑的；平稳的；顺利的；v. 弄平；使光滑
smoothie ˈsmuːði n. 果昔；水果奶昔
SMS ˌesemˈes n. 短信
snack n. 零食；小吃；点心
snap v. 啪地折断；抓拍
snatch snætʃ v. 抢夺；夺走；n. 抢夺；片段
sneak v. 偷偷地走
sneaker ˈsniːkər n. 运动鞋；胶底运动鞋
sneeze sniːz v. 打喷嚏；n. 喷嚏
sniff snɪf v. 闻；嗅；吸鼻子；n. 吸气声；嗅
snore v. 打呼噜；打鼾；n. 鼾声
snorkeling ˈsnɔːrkəlɪŋ n. 浮潜
snow snəʊ n. 雪；v. 下雪
so səʊ adv. 这么；如此；conj. 所以；因此
soap səʊp n. 肥皂
soccer ˈsɒkər n. 足球
social ˈsəʊʃl adj. 社会的；社交的
socialize v. 社交；交际；应酬
sock sɒk n. 袜子
socket ˈsɒkɪt n. 插座；插孔
socks sɒks n. 袜子；短袜（sock 的复数）
soda n. 汽水；苏打水
soft sɒːft adj. 软的；柔和的
softball ˈsɒːftbɔːl n. 垒球
sold səʊld v. 卖（sell 的过去式）
soldier ˈsəʊldʒər n. 士兵；军人
sole adj. 唯一的；n. 鞋底；脚底
solid ˈsɒlɪd adj. 固体的；坚固的；n. 固体
some sʌm adj. 一些；pron. 一些；若干
somebody ˈsʌmbədi pron. 某人；有人
something ˈsʌmθɪŋ pron. 某物
sometime ˈsʌmtaɪm adv. 在某个时候；改天
sometimes ˈsʌmtaɪmz adv. 有时
somewhat adv. 有点；稍微
somewhere ˈsʌmweər adv. 在某处；到某处
son sʌn n. 儿子
song sɒːŋ n. 歌曲
soon suːn adv. 很快；不久
sooner ˈsuːnər adv. 更早；更快（soon 的比较级）
sorry ˈsɒri adj. 抱歉的；对不起；难过的
soul səʊl n. 灵魂；心灵
sound saʊnd n. 声音；v. 听起来；adj. 健全的
soundtrack ˈsaʊndtræk n. 电影原声；配乐
soup suːp n. 汤
sour adj. 酸的
south saʊθ n. 南方
southern ˈsʌðərn adj. 南方的；南部的
souvenir n. 纪念品
sow səʊ v. 播种
soybean n. 大豆；黄豆
space speɪs n. 空间；太空
spacious adj. 宽敞的
spade speɪd n. 铁锹；铲子
spam spæm n. 垃圾邮件；v. 发送垃圾邮件
Spanish ˈspænɪʃ n. 西班牙语；adj. 西班牙的；西班牙语的
spare speər adj. 空闲的；备用的；多余的；v. 抽出（时间）；饶恕；n. 备用品
spatula n. 锅铲；刮刀
speak spiːk v. 说话；讲
speaker n. 说话者；演讲者；音箱；扬声器
spear spɪər n. 矛；长矛
special ˈspeʃl adj. 特别的
specialist ˈspeʃəlɪst n. 专家；专科医生；adj. 专门的
species n. 物种；种类
specific spəˈsɪfɪk adj. 具体的；特定的；明确的
speech spiːtʃ n. 讲话；演讲
speechless adj. 说不出话的；无语的
speed spiːd n. 速度
speeding n. 超速
spell spel v. 拼写；n. 咒语；魔力
spelling ˈspelɪŋ n. 拼写；拼法；v. 拼写（spell 的现在分词）
Spencer n. 斯潘塞（人名）
spend spend v. 花费；度过
spending n. 支出；开支；v. 花费（spend 的现在分词）
spent spent v. 花费（spend 的过去式）
sphere n. 球体；领域
spice spaɪs n. 香料
spicy ˈspaɪsi adj. 辣的；辛辣的
spider ˈspaɪdər n. 蜘蛛
spin spɪn v. 旋转；纺（纱）；n. 旋转
spinach n. 菠菜
spine n. 脊椎；脊柱；书脊
spirit ˈspɪrɪt n. 精神；灵魂
spiritual ˈspɪrɪtʃuəl adj. 精神的；心灵的
spit spɪt v. 吐；吐唾沫；n. 唾液
splash splæʃ v. 溅起水花；n. 水花
splendid ˈsplendɪd adj. 极好的；壮丽的
split splɪt v. 分开；裂开；n. 裂缝；分裂
spoiler ˈspɔɪlər n. 剧透
spoke spəʊk v. 说话（speak 的过去式）
spoken ˈspəʊkən adj. 口语的；口头的；v. 说（speak 的过去分词）
sponsor ˈspɒnsər n. 赞助商；赞助者；v. 赞助；资助
spoon spuːn n. 勺子
sport spɔːrt n. 体育；运动
spot spɒt n. 斑点；地点；现场；v. 发现；认出
spray spreɪ v. 喷；喷洒；n. 喷雾；浪花
spread spred v. 传播；展开；蔓延；n. 传播；蔓延
spring sprɪŋ n. 春天；泉水；弹簧
sprout v. 发芽；n. 嫩芽
square skweər n. 正方形；平方；adj. 正方形的
squat v. 深蹲；蹲
squid skwɪd n. 鱿鱼
squirrel ˈskwɪrəl/ˈskwɜːrəl n. 松鼠
stadium ˈsteɪdiəm n. 体育场；运动场
staff staːf n. 全体员工；职员
stain steɪn n. 污渍；污点；v. 弄脏；染色
stainless ˈsteɪnləs adj. 不锈的
stair steər n. 楼梯；梯级
stairs steərz n. 楼梯
stake n. 股份；赌注
stale steɪl adj. 不新鲜的；走味的；陈旧的
stamp stæmp n. 邮票；印章
stand stænd v. 站立；n. 架子
standby n. 备用；待机
stapler ˈsteɪplər n. 订书机
star stɑːr n. 星星；明星；v. 主演
starch n. 淀粉
starring ˈstɑːrɪŋ v. 主演（star 的现在分词）
start stɑːrt v. 开始；启动；n. 开始
start-up ˈstɑːrtʌp n. 初创公司；启动
startup ˈstɑːrtʌp n. 初创公司；启动
statement n. 声明；陈述；说法
station ˈsteɪʃn n. 车站；v. 派驻；驻扎
statistics stəˈtɪstɪks n. 统计数据；统计学
status ˈsteɪtəs n. 地位；身份；状态
stave n. 五线谱
stay steɪ v. 停留；保持
steal stiːl v. 偷；偷窃
steam stiːm n. 蒸汽；水蒸气；v. 蒸
steamer n. 蒸锅；汽船
steel stiːl n. 钢；钢铁
steep stiːp adj. 陡峭的；急剧的；v. 浸泡
steer v. 驾驶；掌舵
Stella ˈstelə n. 斯特拉（人名）
step step n. 脚步；台阶
stepfather n. 继父；后爸
stepmother n. 继母；后妈
stereo n. 音响；adj. 立体声的
Steve stiːv n. 史蒂夫（人名）
stew v. 炖；焖；n. 炖菜
steward ˈst(j)uːərd n. 男乘务员；管家
stick stɪk n. 棍子；枝条；v. 粘贴；刺；坚持
sticker n. 贴纸
stiff adj. 僵硬的
still stɪl adv. 仍然；还；adj. 静止的
stingy adj. 小气的；抠门的；吝啬的
stir v. 搅拌；激起
stir-fry v. 炒；n. 炒菜
stock n. 股票；库存
stomach ˈstʌmək n. 胃；肚子
stomachache ˈstʌməkeɪk n. 肚子疼；胃痛
stone stəʊn n. 石头
stood stʊd v. 站立（stand 的过去式）
stool n. 凳子
stop stɒp v. 停止；n. 车站
stopwatch ˈstɒpwɒtʃ n. 秒表
storage ˈstɔːrɪdʒ n. 储存；贮藏；存储
store stɔːr v. 存放；n. 商店
storm stɔːrm n. 暴风雨
story ˈstɔːri n. 故事
stout staʊt adj. 粗壮的；结实的
stove stəʊv n. 炉子；火炉
straight streɪt adj. 直的；坦率的；adv. 直接；笔直地
straightforward ˌstreɪtˈfɔːrwərd adj. 简单明了的；坦率的
strain n. 压力；拉伤
strait streɪt n. 海峡
strange streɪndʒ adj. 奇怪的
straw n. 吸管；稻草
stream striːm n. 小溪；v. 流；流动
streamer ˈstriːmər n. 主播；彩带
streaming ˈstriːmɪŋ n. 流媒体；在线播放
street striːt n. 街道；马路
strength n. 力量；优点；实力
strenuous adj. 费力的；吃力的
stress stres n. 压力；重音；v. 强调
stressed strest adj. 压力大的；焦虑的；v. 强调（stress 的过去式和过去分词）
stressful ˈstresfl adj. 压力大的；令人紧张的
strict strɪkt adj. 严格的；严厉的
strike straɪk v. 打；撞击；罢工；n. 罢工
striker ˈstraɪkər n. （足球）前锋；罢工者
striking ˈstraɪkɪŋ adj. 显著的；惊人的
strip n. 长条；v. 脱去
stroke n. 中风；笔画；v. 抚摸
stroller ˈstrəʊlər n. 婴儿车
strong strɒːŋ adj. 强壮的；强烈的；坚强的
stubborn adj. 固执的；倔强的
stuck stʌk adj. 卡住的
student ˈst(j)uːdnt n. 学生
study ˈstʌdi v. 学习；读书；n. 研究；书房
stuff n. 东西；材料；v. 塞满
stupid ˈst(j)uːpɪd adj. 笨的；愚蠢的
sty n. 麦粒肿；猪圈
style staɪl n. 风格；样式；时尚；款式
subject ˈsʌbdʒekt n. 科目；主题；主语
submit səbˈmɪt v. 提交；呈递；服从
subordinate n. 下属；adj. 次要的
subscribe səbˈskraɪb v. 订阅；订购
subsidize v. 补贴；资助
substantial adj. 大量的；重大的
substitute ˈsʌbstɪt(j)uːt n. 替代品；代替者；v. 代替；替代
subtitle n. 字幕；副标题
subtraction səbˈtrækʃn n. 减法
subway ˈsʌbweɪ n. 地铁
success səkˈses n. 成功
succulent n. 多肉植物；adj. 多汁的
such sʌtʃ adj. 这样的
sudden ˈsʌdn adj. 突然的
suffering ˈsʌfərɪŋ n. 痛苦；苦难；v. 遭受（suffer 的现在分词）
sugar ˈʃʊɡər n. 糖
suggest səˈdʒest/səɡˈdʒest v. 建议；提议；暗示
suggestion səˈdʒestʃən n. 建议；提议
suit n. 西装；套装；诉讼；v. 适合
suitable ˈsuːtəbl adj. 合适的；适宜的
suitcase n. 行李箱；旅行箱
suite swiːt n. 套房；一套
sultry adj. 闷热的
summer ˈsʌmər n. 夏天
sun sʌn n. 太阳
sunbathe v. 晒太阳
sunburnt ˈsʌnbɜːrnt adj. 晒伤的；晒黑的
Sunday ˈsʌndeɪ n. 星期日；星期天；周日
sunglasses ˈsʌnɡlaːsɪz n. 太阳镜；墨镜
sunlight ˈsʌnlaɪt n. 阳光
sunny ˈsʌni adj. 晴朗的；阳光充足的
sunscreen ˈsʌnskriːn n. 防晒霜
super ˈsuːpər adj. 极好的；超级的；adv. 非常
superb suːˈpɜːrb adj. 极好的；出色的
superior suːˈpɪəriər adj. 更好的；上级的；n. 上级
superlative n. 最高级
superman ˈsuːpərmæn n. 超人
supermarket ˈsuːpərmɑːrkɪt n. 超市；超级市场
supply səˈplaɪ v. 供应；提供；n. 供应；供应品；物资
support səˈpɔːrt v. 支持；支撑；n. 支持；支撑；援助
supposed adj. 应该的；假定的
supreme suːˈpriːm adj. 最高的；至高无上的
sure ʃʊər adj. 确定的
surface ˈsɜːrfɪs n. 表面
surfing ˈsɜːrfɪŋ n. 冲浪
surging adj. 汹涌的
surprise sərˈpraɪz n. 惊喜；v. 使惊讶
surprised sərˈpraɪzd adj. 惊讶的
surround səˈraʊnd v. 围绕；包围
surrounding səˈraʊndɪŋ adj. 周围的；v. 围绕；包围（surround 的现在分词）
survey ˈsɜːrveɪ n. 调查；v. 调查
Susan n. 苏珊（人名）
suspend v. 暂停；悬挂
suspension səˈspenʃn n. 暂停；停职；悬挂
Suzhou n. 苏州
swallow ˈswɒləʊ v. 吞下；咽下；吞咽；n. 燕子
swan swɒn n. 天鹅
swap swɒp v. 交换；n. 交换
swear sweər v. 发誓；咒骂
sweat n. 汗；汗水；v. 出汗
sweatshirt ˈswetʃɜːrt n. 运动衫；卫衣
sweep swiːp v. 扫；打扫；n. 打扫
sweet swiːt adj. 甜的；温馨的；n. 糖果
swell swel v. 肿胀；膨胀；增大
swift swɪft adj. 迅速的；敏捷的；n. 雨燕
swim swɪm v. 游泳
swimmer ˈswɪmər n. 游泳者
swimming ˈswɪmɪŋ n. 游泳；v. 游泳（swim 的现在分词）
swimsuit n. 泳衣
swing swɪŋ v. 摇摆；摆动；n. 秋千；摆动
swipe swaɪp v. 滑动（屏幕）；刷（卡）
swollen adj. 肿的；肿起来的
sword sɔːrd n. 剑；刀
table ˈteɪbl n. 桌子
tablecloth n. 桌布
tablet ˈtæblət n. 药片；平板电脑
tackle v. 处理；解决
taco ˈtækəʊ/ˈtɑːkoʊ n. 墨西哥玉米卷
tactic n. 策略；战术
tail teɪl n. 尾巴；尾部；v. 跟踪
Taiwan ˌtaɪˈwɑːn n. 台湾
take teɪk v. 拿；花费；取；需要
takeaway ˈteɪkəweɪ n. 外卖；外卖餐馆；adj. 外带的
takeout ˈteɪkaʊt n. 外卖
talent n. 才华；天赋；人才
talented adj. 有才华的
talk tɔːk v. 谈话；n. 谈话
talkative adj. 健谈的；话多的
tall tɔːl adj. 高的
tan v. 晒黑；n. 晒黑的肤色
tangerine n. 橘子
tank tæŋk n. 坦克；箱；罐
tanker ˈtæŋkər n. 油轮；油罐车
tap tæp n. 水龙头；v. 轻敲
tape teɪp n. 磁带；胶带；v. 录音；录像
Tara ˈtɑːrə n. 塔拉（人名）
task taːsk n. 任务
taste teɪst n. 味道；品味；v. 尝起来；品尝
tattoo təˈtuː/tæˈtuː n. 文身；v. 文身
tax tæks n. 税；v. 对……征税
taxi ˈtæksi n. 出租车
tea tiː n. 茶
teach tiːtʃ v. 教
teacher ˈtiːtʃər n. 老师
teahouse n. 茶馆
team tiːm n. 队；组
teamwork ˈtiːmwɜːrk n. 团队合作；协作
tear tɪər n. 眼泪；v. 撕；撕裂（与 bear 押韵）
tease tiːz v. 取笑；戏弄；逗弄
technology n. 技术；科技
Ted n. 特德（人名）
teddy ˈtedi n. 泰迪熊；玩具熊
teen tiːn n. 青少年；adj. 青少年的
teenager ˈtiːneɪdʒər n. 青少年
telescope ˈtelɪskəʊp n. 望远镜
television ˈtelɪvɪʒn n. 电视
tell tel v. 告诉
temple ˈtempl n. 寺庙；庙宇；太阳穴
ten ten num. 十
tenacious adj. 顽强的；坚韧的
tenant n. 租客；房客
tend tend v. 往往；照料
tender adj. 嫩的；温柔的
tent tent n. 帐篷
tentative ˈtentətɪv adj. 暂定的；试探性的
term tɜːrm n. 学期；术语；期限
terminal ˈtɜːrmɪnl n. 航站楼；终点站；终端；adj. 晚期的；末端的
terrace n. 露台；看台；梯田
Terry n. 特里（人名）
test test n. 测试；v. 检测
text tekst n. 课文；文本；短信；v. 发短信
textbook n. 课本；教科书；教材
than ðæn conj. 比
thank θæŋk v. 感谢；n. 感谢
thanks θæŋks n. 谢谢；感谢
Thanksgiving ˌθæŋksˈɡɪvɪŋ n. 感恩节
that ðæt pron. 那个；那
the ðə art. （特指）这，那
theatre ˈθɪətə/ˈθiːətər n. 剧院；戏剧
them ðem pron. 他们
then ðen adv. 然后；那时
there ðeər adv. 那里；有（there is）
thermos n. 保温瓶；保温杯
they ðeɪ pron. 他们
thick θɪk adj. 厚的；浓的；粗的
thief θiːf n. 小偷；贼
thin θɪn adj. 薄的；瘦的；细的
thing θɪŋ n. 东西；事情；事物
think θɪŋk v. 想；认为；思考
thinking ˈθɪŋkɪŋ n. 思考；想法；v. 想（think 的现在分词）
thirst θɜːrst n. 口渴；渴望
thirsty ˈθɜːrsti adj. 口渴的；渴的
thirteen ˌθɜːrˈtiːn num. 十三
thirty ˈθɜːrti num. 三十
this ðɪs pron. 这个；这
Thomas n. 托马斯（人名）
thorough ˈθʌrə/ˈθɜːroʊ adj. 彻底的；全面的
thoroughly adv. 彻底地；完全地
though ðəʊ conj. 虽然；尽管；adv. 不过；然而
thought θɔːt v. 想（think 的过去式）；n. 想法；思想
thousand ˈθaʊznd num. 千
threat n. 威胁
three θriː num. 三
thrifty adj. 节俭的
thrill θrɪl n. 激动；兴奋；v. 使激动；使兴奋
thriller ˈθrɪlər n. 惊险小说；惊险电影
throat θrəʊt n. 喉咙；咽喉
through θruː prep. 穿过
throughout θruːˈaʊt prep. 遍及；贯穿；adv. 自始至终；到处
throw θrəʊ v. 扔；投
thumb n. 拇指；大拇指
thunder ˈθʌndər n. 雷声；v. 打雷
thunderstorm n. 雷雨
Thursday ˈθɜːrzdeɪ n. 星期四；周四
thus ðʌs adv. 因此；这样
thx θæŋks int. 谢谢（thanks 的缩写）
Tianjin n. 天津
tick tɪk v. 打钩；滴答响；n. 钩号；滴答声
ticket ˈtɪkɪt n. 票；罚单
tidy ˈtaɪdi adj. 整洁的；整齐的；v. 整理；收拾
tie taɪ n. 领带；平局；v. 系；捆；扎
Tiffany n. 蒂法妮（人名）
tight taɪt adj. 紧的
tights taɪts n. 连裤袜；紧身裤
till tɪl prep. 直到；conj. 直到……为止；v. 耕种
Tim n. 蒂姆（人名）
time taɪm n. 时间；v. 计时
Timothy n. 蒂莫西（人名）
tin tɪn n. 罐头；锡
Tina n. 蒂娜（人名）
tiny ˈtaɪni adj. 微小的
tip tɪp n. 小费；尖端；建议；v. 给小费；倾斜
tire ˈtaɪər v. 使疲倦；厌倦；n. 轮胎
tired ˈtaɪərd adj. 疲倦的；累的
tissue ˈtɪʃuː n. 纸巾；（生物）组织
title ˈtaɪtl n. 标题；题目；头衔
to tuː prep. 到；向
toaster n. 烤面包机
today təˈdeɪ adv. 今天
together təˈɡeðər adv. 一起
toilet ˈtɔɪlət n. 厕所；洗手间；马桶
tolerate ˈtɒləreɪt v. 容忍；忍受
Tom n. 汤姆（人名）
tomato təˈmɑːtəʊ/təˈmeɪtoʊ n. 西红柿；番茄
tomb tuːm n. 坟墓
tomorrow təˈmɒrəʊ adv. 明天
toner n. 爽肤水；碳粉
tongue tʌŋ n. 舌头；语言
tonight təˈnaɪt adv. 今晚
Tony n. 托尼（人名）
too tuː adv. 也；太
took tʊk v. 拿；花费（take 的过去式）
tool tuːl n. 工具
tooth tuːθ n. 牙齿；牙
toothache ˈtuːθeɪk n. 牙疼；牙痛
top tɒp n. 顶部；上衣
topping n. 配料；浇头
torch tɔːrtʃ n. 手电筒；火把；火炬
tore tɔːr v. 撕；撕裂（tear 的过去式）
torn tɔːrn v. 撕；撕裂（tear 的过去分词）；adj. 撕破的
tortoise ˈtɔːrtəs n. 乌龟
toss v. 扔；抛
total ˈtəʊtl n. 总数；adj. 总的
touch tʌtʃ v. 触摸；感动；碰
touching adj. 感人的；动人的；v. 触摸（touch 的现在分词）
tough tʌf adj. 艰难的；坚强的；坚韧的
tourism ˈtʊərɪzəm n. 旅游业
tourist ˈtʊərɪst n. 游客；旅行者
toward təˈwɔːd/tɔːrd prep. 朝；向
towel ˈtaʊəl n. 毛巾
tower ˈtaʊər n. 塔
town taʊn n. 城镇
toy tɔɪ n. 玩具
track træk n. 跑道；足迹；轨道；v. 跟踪；追踪
tradition trəˈdɪʃn n. 传统
traffic ˈtræfɪk n. 交通
trail n. 小路；踪迹；v. 拖；跟踪
trailer ˈtreɪlər n. 拖车；预告片
train treɪn n. 火车；v. 训练
trainer ˈtreɪnər n. 教练；驯兽师；运动鞋
training ˈtreɪnɪŋ n. 训练；培训；v. 训练（train 的现在分词）
tram træm n. 有轨电车
transfer v. 转移；转账；换乘；n. 转移；转账
translator trænsˈleɪtər n. 翻译；译者
travel ˈtrævl v. 旅行
treadmill n. 跑步机
treat triːt v. 对待；治疗；招待；请客；n. 款待
tree triː n. 树
tremble ˈtrembl v. 颤抖；发抖；n. 颤抖
trench trentʃ n. 沟渠
trend n. 趋势；潮流
trial ˈtraɪəl n. 审判；试验
trick trɪk n. 戏法；诡计；v. 欺骗
tricycle n. 三轮车
trigger v. 触发；n. 扳机
trim v. 修剪
trip trɪp n. 旅行
troll trəʊl n. （故事里的）巨怪；网上故意捣乱的人
troops truːps n. 军队；部队
trophy n. 奖杯
trouble ˈtrʌbl n. 麻烦；v. 使烦恼；困扰
troubling ˈtrʌblɪŋ adj. 令人不安的
truck trʌk n. 卡车
true truː adj. 真的
trunk trʌŋk n. 树干；象鼻；（汽车的）后备箱
trust trʌst n. 信任；v. 信任
truth truːθ n. 真相；事实
try traɪ v. 尝试；审判
T-shirt ˈtiːʃɜːrt n. T恤衫
tube t(j)uːb n. 管子；软管；地铁
tuck v. 塞进；掖好
Tuesday ˈt(j)uːzdeɪ n. 星期二；周二
tumor n. 肿瘤
tune t(j)uːn n. 曲调；旋律；v. 调音；调整
turkey ˈtɜːrki n. 火鸡；火鸡肉；土耳其（Turkey）
turn tɜːrn v. 转动；变成；转弯；n. 轮到的机会
turnover n. 营业额；周转
tutor n. 家教；家庭教师；导师；v. 辅导
TV ˌtiːˈviː n. 电视
twelve twelv num. 十二
twenty ˈtwenti num. 二十
twice twaɪs adv. 两次
twin twɪn n. 双胞胎；adj. 双胞胎的；成对的
twist twɪst v. 扭；拧；扭伤；n. 转折；扭动
two tuː num. 二
tyre ˈtaɪər n. 轮胎
ugh ʌɡ int. 呃（表示厌恶或不快）
ugly ˈʌɡli adj. 丑的
UK ˌjuːˈkeɪ n. 英国
ukulele n. 尤克里里
ultimate adj. 最终的
umbrella ʌmˈbrelə n. 雨伞
UN ˌjuːˈen n. 联合国
uncle ˈʌŋkl n. 叔叔；舅舅；伯伯
uncommon ʌnˈkɒmən adj. 不寻常的
unconscious ʌnˈkɒnʃəs adj. 失去知觉的；无意识的；未察觉的
under ˈʌndər prep. 在……下面
undergraduate n. 本科生
underground ˈʌndərɡraʊnd adj. 地下的；adv. 在地下；n. 地铁
undermine v. 削弱；逐渐破坏
underpants n. 内裤
understand ˌʌndərˈstænd v. 理解；明白；懂
understanding ˌʌndərˈstændɪŋ n. 理解；谅解；adj. 体谅的；v. 理解（understand 的现在分词）
undertake ˌʌndərˈteɪk v. 承担；从事；承诺
undo v. 撤销；解开
unexpectedly ˌʌnɪkˈspektɪdli adv. 意外地；出乎意料地；竟然
unfamiliar adj. 陌生的；不熟悉的
unfit ʌnˈfɪt adj. 不适合的；不健康的
unfollow ʌnˈfɒləʊ v. 取消关注
unfortunately ʌnˈfɔːrtʃənətli adv. 不幸的是；遗憾的是
unicorn n. 独角兽
uniform n. 制服；adj. 统一的；均匀的
uniformed adj. 穿制服的
unit ˈjuːnɪt n. 单元；单位
universal ˌjuːnɪˈvɜːrsl adj. 普遍的；全世界的；通用的
university ˌjuːnɪˈvɜːrsəti n. 大学
unless ənˈles conj. 除非；如果不
unlike ˌʌnˈlaɪk prep. 不像；与……不同
unlucky adj. 不幸的；倒霉的；不吉利的
unread adj. 未读的
unreliable adj. 不可靠的；不靠谱的
unrest ʌnˈrest n. 动荡；骚乱
until ənˈtɪl prep. 直到；conj. 直到
up ʌp adv. 向上
upload ˌʌpˈləʊd v. 上传
uploader ˈʌpləʊdər n. 上传者；up主
upper ˈʌpər adj. 上面的；较高的
upset ʌpˈset adj. 难过的；不高兴的；v. 使难过；打翻；打乱
upstairs ˌʌpˈsteərz adv. 在楼上；往楼上；adj. 楼上的
upward ˈʌpwərd adj. 向上的；adv. 向上
urge ɜːrdʒ v. 力劝；敦促；n. 冲动；强烈的愿望
use juːz v. 使用
used juːzd v. 使用（use 的过去式）；adj. 用过的；二手的；习惯的
useful ˈjuːsfl adj. 有用的
user n. 用户；使用者
username ˈjuːzərneɪm n. 用户名
usually ˈjuːʒuəli adv. 通常
vaccine ˈvæksiːn/vækˈsiːn n. 疫苗
vacuum ˈvækjuːm n. 真空
vague adj. 模糊的；含糊的
vain veɪn adj. 徒劳的；自负的
valid ˈvælɪd adj. 有效的；有根据的
valley ˈvæli n. 山谷
van n. 面包车；厢式货车
various ˈveəriəs adj. 各种各样的；不同的
vase vɑːz/veɪs n. 花瓶
VCD ˌviːsiːˈdiː n. 影碟；视频光盘
veal viːl n. 小牛肉
vegetable ˈvedʒtəbl n. 蔬菜
ventilator n. 呼吸机；换气扇
venue ˈvenjuː n. 举办地点；会场
Vera n. 薇拉（人名）
Veronica n. 维罗妮卡（人名）
versatile adj. 多才多艺的；多用途的
version ˈvɜːʃn/ˈvɜːrʒn n. 版本；译本
very ˈveri adv. 很；非常
vibrate v. 震动；振动
vice vaɪs n. 恶习；罪恶；adj. 副的
victim n. 受害者；灾民
videophone ˈvɪdiəʊfəʊn n. 可视电话
Vietnamese n. 越南语；越南人；adj. 越南的
view vjuː n. 景色；看法；见解
viewer ˈvjuːər n. 观众；观看者
village ˈvɪlɪdʒ n. 村庄
villain n. 坏人；反派
vine n. 藤；葡萄藤
vinegar ˈvɪnɪɡər n. 醋
violate ˈvaɪəleɪt v. 违反；侵犯
violence ˈvaɪələns n. 暴力
violin n. 小提琴
Virgo n. 处女座
virtual adj. 虚拟的；实际上的
visa ˈviːzə n. 签证
visit ˈvɪzɪt v. 拜访；参观；游览；n. 参观
visitor ˈvɪzɪtər n. 参观者；来访者
vital ˈvaɪtl adj. 至关重要的；维持生命的
vitamin ˈvɪtəmɪn/ˈvaɪtəmɪn n. 维生素
vlogger ˈvlɒːɡər n. 视频博主
voice vɔɪs n. 声音；嗓音
volume n. 音量；体积；册
voluntary ˈvɒləntri/ˈvɑːlənteri adj. 自愿的；志愿的
vote vəʊt v. 投票；n. 选票
voucher n. 代金券；凭证
waffle ˈwɒfl n. 华夫饼；v. 说废话
wage weɪdʒ n. 工资；v. 发动（战争）
waistcoat n. 马甲
wait weɪt v. 等待；等
waiter ˈweɪtər n. 服务员；侍者
waitress ˈweɪtrəs n. 女服务员
wake weɪk v. 醒来
Wales weɪlz n. 威尔士
walk wɔːk v. 走；走路；遛；n. 散步
walkman ˈwɔːkmən n. 随身听
wall wɔːl n. 墙
wallet ˈwɒlɪt n. 钱包；皮夹
walnut ˈwɔːlnʌt n. 核桃
wand wɒnd n. 魔杖；细棒
want wɒnt v. 想要；要；需要
war wɔːr n. 战争
ward wɔːrd n. 病房
warm wɔːrm adj. 温暖的；暖和的；温馨的
warning ˈwɔːrnɪŋ n. 警告；v. 警告（warn 的现在分词）
was wɒz/wʌz v. 是（be 的过去式）
wash wɒʃ v. 洗
wasn't ˈwɒznt/ˈwʌznt v. 不是（was not）
watch wɒtʃ v. 观看；n. 手表
water ˈwɔːtər n. 水；v. 浇水
waterfall ˈwɔːtərfɔːl n. 瀑布
watermelon ˈwɔːtərmelən n. 西瓜
wave weɪv n. 波浪；波；v. 挥手；挥动；挥舞
wax wæks n. 蜡；v. 给……打蜡
way weɪ n. 路；方法
weak wiːk adj. 弱的
weakness ˈwiːknəs n. 弱点；缺点；虚弱
wear weər v. 穿；戴
weasel n. 黄鼠狼
weather ˈweðər n. 天气；v. 风化
web web n. 网；蜘蛛网
website ˈwebsaɪt n. 网站
WeChat ˈwiːtʃæt n. 微信
wedding ˈwedɪŋ n. 婚礼
Wednesday ˈwenzdeɪ n. 星期三；周三
weekday ˈwiːkdeɪ n. 工作日
weekend ˌwiːkˈend/ˈwiːkend n. 周末
weekly ˈwiːkli adj. 每周的；adv. 每周；n. 周刊
weep wiːp v. 哭泣；流泪
weigh weɪ v. 称……的重量；重量为；权衡
weight weɪt n. 重量；体重
weird wɪərd adj. 奇怪的；怪异的
weirdo n. 怪人；奇葩
welcome ˈwelkəm v. 欢迎；adj. 受欢迎的；int. 欢迎
well wel adv. 好；int. 好吧；n. 井
well-behaved ˌwelbɪˈheɪvd adj. 乖的；听话的
Wellington n. 惠灵顿
Wendy n. 温迪（人名）
went went v. 去（go 的过去式）
Wenzhou n. 温州
were wɜːr v. 是（be 的过去式）
weren't wɜːnt/wɜːrnt v. 不是（were not）
west west n. 西方；西；adj. 西方的
western ˈwestərn adj. 西方的；西部的；n. 西部片
westerner ˈwestərnər n. 西方人
wet wet adj. 湿的
whale weɪl n. 鲸；鲸鱼
what wɒt/wʌt pron. 什么；adj. 什么样的；多么
whatever pron. 无论什么；随便
when wen adv. 什么时候；conj. 当……时
where weər adv. 哪里
wherever weərˈevər conj. 无论在哪里；无论到哪里；adv. 究竟在哪里
whether ˈweðər conj. 是否；不管
which wɪtʃ pron. 哪个
whichever wɪtʃˈevər pron. 无论哪个；任何一个
while waɪl conj. 当……的时候；n. 一会儿
whip n. 鞭子；v. 抽打
white waɪt adj. 白色的
whole həʊl adj. 整个的；n. 整体；全部
why waɪ adv. 为什么
wide waɪd adj. 宽的；广泛的；adv. 充分地
widespread ˈwaɪdspred adj. 广泛的；普遍的
wife waɪf n. 妻子；老婆
Wi-Fi ˈwaɪfaɪ n. 无线网络
wifi ˈwaɪfaɪ n. 无线网络
wig n. 假发
wild waɪld adj. 野生的；狂野的；n. 野外；荒野
wildfire n. 山火；野火
will wɪl v. 将要；会；n. 意志；遗嘱
William n. 威廉（人名）
willing ˈwɪlɪŋ adj. 愿意的
willingly ˈwɪlɪŋli adv. 乐意地；情愿地
willingness ˈwɪlɪŋnəs n. 愿意；乐意
wilt v. 枯萎
win wɪn v. 赢；获胜
win-win ˌwɪnˈwɪn adj. 双赢的；共赢的
wind wɪnd n. 风；v. 蜿蜒；缠绕（与 kind 押韵）
windbreaker ˈwɪndbreɪkər n. 防风夹克；风衣
winding ˈwaɪndɪŋ adj. 弯曲的；蜿蜒的
window ˈwɪndəʊ n. 窗户
windy ˈwɪndi adj. 有风的；多风的
wine waɪn n. 葡萄酒；酒
wing wɪŋ n. 翅膀；机翼
winner ˈwɪnər n. 获胜者
winter ˈwɪntər n. 冬天
wipe waɪp v. 擦；擦去
wish wɪʃ v. 希望；n. 愿望
with wɪð prep. 和……一起；带有
within wɪˈðɪn prep. 在……之内；adv. 在里面
without wɪˈðaʊt prep. 没有
wizard n. 巫师；奇才
woke wəʊk v. 醒来（wake 的过去式）
woman ˈwʊmən n. 女人
wonder ˈwʌndər v. 想知道；感到惊讶；n. 奇迹；惊奇
wonderful ˈwʌndərfl adj. 极好的；精彩的；奇妙的
won't wəʊnt v. 不会（will not）
wood wʊd n. 木头；树林
wooden ˈwʊdn adj. 木制的
woof int. 汪汪（狗叫声）
woollen ˈwʊlən adj. 羊毛的；毛纺的
word wɜːrd n. 单词；话
work wɜːrk v. 工作；n. 工作；劳动
workday ˈwɜːrkdeɪ n. 工作日
worker ˈwɜːrkər n. 工人
workforce ˈwɜːrkfɔːrs n. 劳动力；全体员工
workmate ˈwɜːrkmeɪt n. 同事
workout ˈwɜːrkaʊt n. 锻炼；健身
workplace ˈwɜːrkpleɪs n. 工作场所
works wɜːrks v. 工作（work 的第三人称单数）；n. 作品；工厂
worksheet ˈwɜːrkʃiːt n. 练习题
world wɜːrld n. 世界
worm wɜːrm n. 虫子；蠕虫
worn wɔːrn v. 穿；戴（wear 的过去分词）；adj. 破旧的；磨损的
worried ˈwʌrid adj. 担心的；担忧的；v. 担心（worry 的过去式）
worry ˈwʌri v. 担心；n. 烦恼；忧虑
worse wɜːrs adj. 更坏的；更差的（bad 的比较级）；adv. 更糟；更差（badly 的比较级）
worst wɜːrst adj. 最坏的；最差的（bad 的最高级）；adv. 最糟；最差（badly 的最高级）；n. 最坏的情况
worth wɜːrθ adj. 值得的；值……的；n. 价值
worthwhile ˌwɜːrθˈwaɪl adj. 值得做的；值得花时间的
worthy ˈwɜːrði adj. 值得的；值得尊敬的
wouldn't ˈwʊdnt v. 不会（would not）
wound wuːnd n. 伤口；v. 使受伤
wounded ˈwuːndɪd adj. 受伤的；v. 使受伤（wound 的过去式和过去分词）
wrap v. 包；裹
wrestle ˈresl v. 摔跤；搏斗
write raɪt v. 写
writer ˈraɪtər n. 作家；作者
writing ˈraɪtɪŋ n. 写作；书写；v. 写（write 的现在分词）
wrong rɒːŋ adj. 错误的；错的
wrote rəʊt v. 写（write 的过去式）
Wuhan n. 武汉
X-ray ˈeksreɪ n. X光；X射线；v. 用X光检查
ya jə pron. 你；你们（you 的口语）
y'all jɔːl pron. 你们大家（口语）
yam n. 山药
yard jɑːrd n. 院子；码
year jɪər n. 年
yellow ˈjeləʊ adj. 黄色的；n. 黄色
yen n. 日元
yes jes int. 是；是的
yesterday ˈjestərdeɪ adv. 昨天
yet jet adv. 还；尚
yoga ˈjəʊɡə n. 瑜伽
yoghurt ˈjɒɡət/ˈjoʊɡərt n. 酸奶
yogurt ˈjɒɡət/ˈjoʊɡərt n. 酸奶
young jʌŋ adj. 年轻的
your jɔː/jʊr pron. 你的
yourself jɔːˈself/jʊrˈself pron. 你自己
yourselves jɔːˈselvz/jʊrˈselvz pron. 你们自己
youth n. 青春；青年
Yunnan n. 云南
zebra ˈzebrə/ˈziːbrə n. 斑马
zero ˈzɪərəʊ/ˈzɪroʊ num. 零
zip zɪp n. 拉链；v. 拉上拉链
Zoe n. 佐伊（人名）
zombie ˈzɒmbi n. 僵尸；丧尸
zone zəʊn n. 地区；地带
zoom zuːm v. 快速移动；猛增；n. 变焦镜头
zucchini zuˈkiːni n. 西葫芦
Zurich n. 苏黎世
`
  .trim()
  .split('\n');
