/** The easy words of the clips and sentences. They stand in no book, but can be looked up. */
export const everydayWords = `
a ə art. 一个
about əˈbaʊt prep. 关于；adv. 大约
above əˈbʌv prep. 在……上方
across əˈkrɒːs prep. 横过；在……对面
after ˈaːftər prep. 在……之后
afternoon ˌaːftərˈnuːn n. 下午
again əˈɡen adv. 又；再一次
all ɔːl pron. 全部
almost ˈɔːlməʊst adv. 几乎
always ˈɔːlweɪz adv. 总是
an ən art. 一个
and ənd conj. 和；然后
animal ˈænɪml n. 动物
answer ˈaːnsər n. 回答；v. 回答
any ˈeni adj. 任何的
are ɑːr v. 是（be 的现在式）
area ˈeəriə n. 地区；面积
arm ɑːrm n. 手臂
around əˈraʊnd prep. 围绕；在周围
arrow ˈærəʊ n. 箭；箭头
as əz conj. 像；当……时
ask aːsk v. 问；请求
at ət prep. 在（某处、某时）
aunt ɑːnt/ænt n. 姑姑；阿姨
autumn ˈɔːtəm n. 秋天
awake əˈweɪk adj. 醒着的
away əˈweɪ adv. 离开；远离
back bæk adv. 回来；n. 背部
bag bæɡ n. 包；袋子
balcony ˈbælkəni n. 阳台
balloon bəˈluːn n. 气球
bathroom ˈbaːθruːm n. 浴室
be bi v. 是；存在
become bɪˈkʌm v. 变成；成为
been biːn/bɪn v. 是（be 的过去分词）
before bɪˈfɔːr prep. 在……之前
begin bɪˈɡɪn v. 开始
below bɪˈləʊ prep. 在……下面
between bɪˈtwiːn prep. 在……之间
bicycle ˈbaɪsɪkl n. 自行车
big bɪɡ adj. 大的
bill bɪl n. 账单；纸币
billion ˈbɪljən num. 十亿
bird bɜːrd n. 鸟
black blæk adj. 黑色的
block blɒk n. 积木；街区；v. 挡住
boat bəʊt n. 小船
book bʊk n. 书；v. 预订
bottle ˈbɒtl n. 瓶子
boy bɔɪ n. 男孩
brain breɪn n. 大脑
bread bred n. 面包
breathe briːð v. 呼吸
bridge brɪdʒ n. 桥
bright braɪt adj. 明亮的
bring brɪŋ v. 带来
broaden ˈbrɔːdn v. 拓宽；开阔
build bɪld v. 建造
built bɪlt v. 建造（build 的过去式）
bus bʌs n. 公交车
but bʌt conj. 但是
butter ˈbʌtər n. 黄油
butterfly ˈbʌtərflaɪ n. 蝴蝶
buy baɪ v. 买
by baɪ prep. 在……旁；被
cactus ˈkæktəs n. 仙人掌
café ˈkæfeɪ/kæˈfeɪ n. 咖啡馆
cake keɪk n. 蛋糕
camp kæmp v. 露营；n. 营地
can kæn v. 能；可以；n. 罐头
can't kɑːnt/kænt v. 不能（cannot）
captain ˈkæptɪn n. 队长；船长
car kɑːr n. 汽车
carry ˈkæri v. 搬运；携带
cat kæt n. 猫
change tʃeɪndʒ v. 改变；n. 变化
cheap tʃiːp adj. 便宜的
chess tʃes n. 国际象棋
chick tʃɪk n. 小鸡
child tʃaɪld n. 孩子
children ˈtʃɪldrən n. 孩子们（child 的复数）
choose tʃuːz v. 选择
city ˈsɪti n. 城市
clap klæp v. 鼓掌
clean kliːn adj. 干净的
clear klɪər adj. 清楚的；晴朗的
climb klaɪm v. 爬
close kləʊz v. 关上
closer ˈkləʊsər adv. 更近地（close 的比较级）
cloth klɒːθ n. 布
coin kɔɪn n. 硬币
cold kəʊld adj. 冷的
come kʌm v. 来
company ˈkʌmpəni n. 公司；陪伴
computer kəmˈpjuːtər n. 电脑
could kʊd v. 能（can 的过去式）
cover ˈkʌvər v. 覆盖；n. 封面
cup kʌp n. 杯子
dare deər v. 敢
dark dɑːrk adj. 黑暗的
daughter ˈdɔːtər n. 女儿
day deɪ n. 天；白天
dear dɪər adj. 亲爱的
deep diːp adj. 深的
did dɪd v. 做（do 的过去式）
do duː v. 做
doctor ˈdɒktər n. 医生
dog dɒːɡ n. 狗
dolphin ˈdɒlfɪn n. 海豚
don't dəʊnt v. 不（do not）
donkey ˈdɒŋki n. 驴
dove dʌv n. 鸽子
down daʊn adv. 向下
draw drɔː v. 画
dream driːm n. 梦；梦想
drew druː v. 画（draw 的过去式）
drop drɒp v. 落下；n. 一滴
duck dʌk n. 鸭子
each iːtʃ adj. 每个
early ˈɜːrli adj. 早的
earth ɜːrθ n. 地球；泥土
easy ˈiːzi adj. 容易的
edition ɪˈdɪʃn n. 版本
egg eɡ n. 蛋
eighty ˈeɪti num. 八十
electric ɪˈlektrɪk adj. 电的；电动的
elephant ˈelɪfənt n. 大象
English ˈɪŋɡlɪʃ n. 英语
enough ɪˈnʌf adj. 足够的
even ˈiːvn adv. 甚至
ever ˈevər adv. 曾经；究竟
every ˈevri adj. 每个
everyone ˈevriwʌn pron. 每个人
everything ˈevriθɪŋ pron. 一切
eye aɪ n. 眼睛
face feɪs n. 脸；v. 面对
factory ˈfæktri n. 工厂
fall fɔːl v. 落下；跌倒
far fɑːr adv. 远
farmer ˈfɑːrmər n. 农民
feel fiːl v. 感觉
fell fel v. 落下（fall 的过去式）
festival ˈfestɪvl n. 节日
few fjuː adj. 很少的
film fɪlm n. 电影；胶片
find faɪnd v. 找到
fire ˈfaɪər n. 火
firefly ˈfaɪərflaɪ n. 萤火虫
first fɜːrst adj. 第一的；adv. 首先
fish fɪʃ n. 鱼
five faɪv num. 五
flower ˈflaʊər n. 花
fly flaɪ v. 飞
fog fɒːɡ n. 雾
follower ˈfɒləʊər n. 追随者
footprint ˈfʊtprɪnt n. 脚印
for fɔːr prep. 为了；给
forest ˈfɒːrɪst n. 森林
forty ˈfɔːrti num. 四十
found faʊnd v. 找到（find 的过去式）
Friday ˈfraɪdeɪ n. 星期五
friend frend n. 朋友
friendship ˈfrendʃɪp n. 友谊
frog frɒːɡ n. 青蛙
from frɒm/frʌm prep. 从；来自
front frʌnt n. 前面
frozen ˈfrəʊzn adj. 冻住的
fruit fruːt n. 水果
full fʊl adj. 满的
future ˈfjuːtʃər n. 未来
futuristic ˌfjuːtʃəˈrɪstɪk adj. 未来派的
game ɡeɪm n. 游戏；比赛
garden ˈɡɑːrdn n. 花园
get ɡet v. 得到；变得
give ɡɪv v. 给
glass ɡlaːs n. 玻璃；玻璃杯
glasses ˈɡlaːsɪz n. 眼镜
go ɡəʊ v. 去
gold ɡəʊld n. 金子
golden ˈɡəʊldən adj. 金色的
gone ɡɒːn v. 离开（go 的过去分词）
good ɡʊd adj. 好的
goodbye ˌɡʊdˈbaɪ int. 再见
got ɡɒt v. 得到（get 的过去式）
grandma ˈɡrænmɑː n. 奶奶；外婆
grandpa ˈɡrænpɑː n. 爷爷；外公
great ɡreɪt adj. 伟大的；很棒的
green ɡriːn adj. 绿色的
ground ɡraʊnd n. 地面
had hæd v. 有（have 的过去式）
hand hænd n. 手
happen ˈhæpən v. 发生
happy ˈhæpi adj. 快乐的
hard hɑːrd adj. 困难的；硬的
hardly ˈhɑːrdli adv. 几乎不
has hæz v. 有（have 的第三人称单数）
hat hæt n. 帽子
have hæv v. 有
he hiː pron. 他
health helθ n. 健康
hear hɪər v. 听见
heart hɑːrt n. 心
heavy ˈhevi adj. 重的
hello həˈləʊ int. 你好
help help v. 帮助
her hɜːr pron. 她的；她
here hɪər adv. 这里
hidden ˈhɪdn adj. 隐藏的
hill hɪl n. 小山
him hɪm pron. 他
his hɪz pron. 他的
hold həʊld v. 握住；举行
home həʊm n. 家
horse hɔːrs n. 马
hot hɒt adj. 热的
hour ˈaʊər n. 小时
house haʊs n. 房子
how haʊ adv. 怎样；多么
hundred ˈhʌndrəd num. 百
hurry ˈhʌri v. 赶快
hydrogen ˈhaɪdrədʒən n. 氢
I aɪ pron. 我
icy ˈaɪsi adj. 结冰的；冰冷的
idea aɪˈdɪə/aɪˈdiːə n. 主意
if ɪf conj. 如果
in ɪn prep. 在……里
individuality ˌɪndɪˌvɪdʒuˈæləti n. 个性
insect ˈɪnsekt n. 昆虫
inside ˌɪnˈsaɪd prep. 在……里面
into ˈɪntuː prep. 进入
invitation ˌɪnvɪˈteɪʃn n. 邀请
iron ˈaɪən/ˈaɪərn n. 铁
is ɪz v. 是（be 的现在式）
island ˈaɪlənd n. 岛
it ɪt pron. 它
its ɪts pron. 它的
jar dʒɑːr n. 罐子
joy dʒɔɪ n. 快乐
jump dʒʌmp v. 跳
just dʒʌst adv. 只；刚刚
keep kiːp v. 保持；保留
kind kaɪnd n. 种类；adj. 善良的
kite kaɪt n. 风筝
kitten ˈkɪtn n. 小猫
knee niː n. 膝盖
know nəʊ v. 知道；认识
ladder ˈlædər n. 梯子
lake leɪk n. 湖
lamp læmp n. 灯
land lænd v. 降落；n. 陆地
language ˈlæŋɡwɪdʒ n. 语言
lantern ˈlæntərn n. 灯笼
last laːst adj. 最后的；v. 持续
later ˈleɪtər adv. 后来
leader ˈliːdər n. 领导人
leaf liːf n. 叶子
learn lɜːrn v. 学习
let let v. 让
let's lets v. 让我们（let us）
letter ˈletər n. 信；字母
library ˈlaɪbrəri/ˈlaɪbreri n. 图书馆
life laɪf n. 生活；生命
lift lɪft v. 举起
light laɪt n. 光；灯
like laɪk v. 喜欢；prep. 像
listen ˈlɪsn v. 听
little ˈlɪtl adj. 小的
live lɪv v. 居住；生活
long lɒːŋ adj. 长的
look lʊk v. 看
lost lɒːst adj. 走失的；迷路的
lot lɒt n. 许多
love lʌv v. 爱；喜欢
low ləʊ adj. 低的
machine məˈʃiːn n. 机器
magnet ˈmæɡnət n. 磁铁
make meɪk v. 制作；使
man mæn n. 男人
many ˈmeni adj. 许多
map mæp n. 地图
market ˈmɑːrkɪt n. 市场
may meɪ v. 可以；也许；n. 五月（May）
me miː pron. 我
meet miːt v. 见面
meeting ˈmiːtɪŋ n. 会议
met met v. 见面（meet 的过去式）
metal ˈmetl n. 金属
meter ˈmiːtər n. 米
midnight ˈmɪdnaɪt n. 午夜
mind maɪnd n. 头脑；v. 介意
minute ˈmɪnɪt n. 分钟
missing ˈmɪsɪŋ adj. 丢失的；找不到的
moment ˈməʊmənt n. 片刻；时刻
moon muːn n. 月亮
more mɔːr adj. 更多的
morning ˈmɔːrnɪŋ n. 早晨
motivation ˌməʊtɪˈveɪʃn n. 动力
mountain ˈmaʊntn n. 山
mouse maʊs n. 老鼠；鼠标
move muːv v. 移动
museum mjuˈziːəm n. 博物馆
music ˈmjuːzɪk n. 音乐
must mʌst v. 必须
my maɪ pron. 我的
name neɪm n. 名字
neck nek n. 脖子
need niːd v. 需要
neighbor ˈneɪbər n. 邻居
never ˈnevər adv. 从不
new n(j)uː adj. 新的
news n(j)uːz n. 新闻；消息
next nekst adj. 下一个
night naɪt n. 夜晚
no nəʊ adv. 不；adj. 没有
nobody ˈnəʊbədi pron. 没有人
north nɔːrθ n. 北方
not nɒt adv. 不
novel ˈnɒvl n. 小说
now naʊ adv. 现在
number ˈnʌmbər n. 数字；号码
o'clock əˈklɒk adv. ……点钟
ocean ˈəʊʃn n. 海洋
of əv prep. ……的
off ɒːf adv. 离开；关掉
office ˈɒːfɪs n. 办公室
oh əʊ int. 哦
old əʊld adj. 老的；旧的
on ɒn prep. 在……上
once wʌns adv. 一次；从前
one wʌn num. 一
only ˈəʊnli adv. 只
open ˈəʊpən v. 打开；adj. 开着的
our ˈaʊər pron. 我们的
out aʊt adv. 出去；在外
over ˈəʊvər prep. 越过；在……上方
owl aʊl n. 猫头鹰
oxygen ˈɒksɪdʒən n. 氧气
page peɪdʒ n. 页
painting ˈpeɪntɪŋ n. 画
pan pæn n. 平底锅
paper ˈpeɪpər n. 纸
password ˈpaːswɜːrd n. 密码
peace piːs n. 和平
penguin ˈpeŋɡwɪn n. 企鹅
people ˈpiːpl n. 人们
perfect ˈpɜːrfɪkt adj. 完美的
person ˈpɜːrsn n. 人
phone fəʊn n. 电话；手机
photo ˈfəʊtəʊ n. 照片
picture ˈpɪktʃər n. 图画；照片
piece piːs n. 块；片
pilot ˈpaɪlət n. 飞行员
plan plæn n. 计划；v. 计划
planet ˈplænɪt n. 行星
plant plaːnt n. 植物；v. 种植
platform ˈplætfɔːrm n. 平台
play pleɪ v. 玩；演奏
please pliːz int. 请
point pɔɪnt v. 指向；n. 点；分数
police pəˈliːs n. 警察
polite pəˈlaɪt adj. 礼貌的
pond pɒnd n. 池塘
possibility ˌpɒsəˈbɪləti n. 可能性
pour pɔːr v. 倒；倾泻
power ˈpaʊər n. 电力；力量
price praɪs n. 价格
printer ˈprɪntər n. 打印机
problem ˈprɒbləm n. 问题
promise ˈprɒmɪs v. 答应；n. 诺言
public ˈpʌblɪk adj. 公共的
pull pʊl v. 拉
put pʊt v. 放
quiet ˈkwaɪət adj. 安静的
rabbit ˈræbɪt n. 兔子
radio ˈreɪdiəʊ n. 收音机
rain reɪn n. 雨；v. 下雨
rainbow ˈreɪnbəʊ n. 彩虹
read riːd v. 阅读
ready ˈredi adj. 准备好的
real ˈriːəl adj. 真的
really ˈriːəli adv. 真正地；非常
receive rɪˈsiːv v. 收到
red red adj. 红色的
report rɪˈpɔːrt n. 报告；v. 报道
rest rest n. 休息；其余部分
rice raɪs n. 米饭；水稻
right raɪt adj. 对的；右边的；n. 权利
ring rɪŋ v. 响；n. 戒指；环
river ˈrɪvər n. 河
robot ˈrəʊbɒt n. 机器人
rocket ˈrɒkɪt n. 火箭
roof ruːf n. 屋顶
room ruːm n. 房间
rope rəʊp n. 绳子
rose rəʊz n. 玫瑰
rule ruːl n. 规则
run rʌn v. 跑
runner ˈrʌnər n. 跑步者
safe seɪf adj. 安全的
sale seɪl n. 销售；销量
same seɪm adj. 相同的
sank sæŋk v. 下沉（sink 的过去式）
Saturn ˈsætɜːn/ˈsætərn n. 土星
save seɪv v. 节省；拯救
savings ˈseɪvɪŋz n. 积蓄
say seɪ v. 说
school skuːl n. 学校
scientist ˈsaɪəntɪst n. 科学家
sea siː n. 海
seat siːt n. 座位
secret ˈsiːkrət n. 秘密
see siː v. 看见
seen siːn v. 看见（see 的过去分词）
sell sel v. 卖
seller ˈselər n. 卖家
send send v. 发送
sent sent v. 发送（send 的过去式）
shall ʃæl v. 将；要不要
share ʃeər v. 分享
she ʃiː pron. 她
sheep ʃiːp n. 绵羊
shine ʃaɪn v. 发光；照耀
ship ʃɪp n. 船
shoe ʃuː n. 鞋
shop ʃɒp n. 商店
short ʃɔːrt adj. 短的；矮的
should ʃʊd v. 应该
show ʃəʊ v. 展示；给……看
side saɪd n. 边；侧面
sign saɪn v. 签名；n. 标志
silk sɪlk n. 丝绸
sing sɪŋ v. 唱歌
sink sɪŋk v. 下沉；n. 水槽
six sɪks num. 六
skate skeɪt n. 溜冰鞋；v. 滑冰
sky skaɪ n. 天空
sleep sliːp v. 睡觉
slow sləʊ adj. 慢的
small smɔːl adj. 小的
smile smaɪl v. 微笑
snow snəʊ n. 雪
snowman ˈsnəʊmæn n. 雪人
so səʊ adv. 这么；所以
sold səʊld v. 卖（sell 的过去式）
some sʌm adj. 一些
something ˈsʌmθɪŋ pron. 某物
song sɒːŋ n. 歌曲
soon suːn adv. 很快
sound saʊnd n. 声音
south saʊθ n. 南方
speak spiːk v. 说话
spend spend v. 花费；度过
spent spent v. 花费（spend 的过去式）
spice spaɪs n. 香料
spider ˈspaɪdər n. 蜘蛛
splash splæʃ v. 溅起水花；n. 水花
spoke spəʊk v. 说话（speak 的过去式）
spring sprɪŋ n. 春天
square skweər n. 正方形；adj. 正方形的
stand stænd v. 站立
star stɑːr n. 星星
station ˈsteɪʃn n. 车站
stay steɪ v. 停留；保持
step step n. 脚步；台阶
still stɪl adv. 仍然；adj. 静止的
stone stəʊn n. 石头
stood stʊd v. 站立（stand 的过去式）
stop stɒp v. 停止
storm stɔːrm n. 暴风雨
story ˈstɔːri n. 故事
stream striːm n. 小溪
street striːt n. 街道
strong strɒːŋ adj. 强壮的；强烈的
stuck stʌk adj. 卡住的
student ˈst(j)uːdnt n. 学生
summer ˈsʌmər n. 夏天
sun sʌn n. 太阳
sunlight ˈsʌnlaɪt n. 阳光
surface ˈsɜːrfɪs n. 表面
swan swɒn n. 天鹅
swim swɪm v. 游泳
table ˈteɪbl n. 桌子
take teɪk v. 拿；花费
tall tɔːl adj. 高的
tap tæp n. 水龙头；v. 轻敲
tea tiː n. 茶
team tiːm n. 队；组
tell tel v. 告诉
ten ten num. 十
tend tend v. 往往
tent tent n. 帐篷
than ðæn conj. 比
that ðæt pron. 那个
the ðə art. 这；那
their ðeər pron. 他们的
them ðem pron. 他们
then ðen adv. 然后
there ðeər adv. 那里
these ðiːz pron. 这些
they ðeɪ pron. 他们
thief θiːf n. 小偷
thirty ˈθɜːrti num. 三十
this ðɪs pron. 这个
thousand ˈθaʊznd num. 千
three θriː num. 三
through θruː prep. 穿过
throw θrəʊ v. 扔
thunder ˈθʌndər n. 雷声
tight taɪt adj. 紧的
time taɪm n. 时间
to tuː prep. 到；向
today təˈdeɪ adv. 今天
tomorrow təˈmɒrəʊ adv. 明天
tonight təˈnaɪt adv. 今晚
too tuː adv. 也；太
took tʊk v. 拿；花费（take 的过去式）
top tɒp n. 顶部
tower ˈtaʊər n. 塔
town taʊn n. 城镇
train treɪn n. 火车；v. 训练
travel ˈtrævl v. 旅行
tree triː n. 树
trench trentʃ n. 沟渠
trip trɪp n. 旅行
try traɪ v. 尝试
turn tɜːrn v. 转动；n. 轮到的机会
two tuː num. 二
umbrella ʌmˈbrelə n. 雨伞
uncommon ʌnˈkɒmən adj. 不寻常的
under ˈʌndər prep. 在……下面
up ʌp adv. 向上
us ʌs pron. 我们
useful ˈjuːsfl adj. 有用的
valley ˈvæli n. 山谷
vase vɑːz/veɪs n. 花瓶
very ˈveri adv. 非常
view vjuː n. 景色；看法
village ˈvɪlɪdʒ n. 村庄
visitor ˈvɪzɪtər n. 参观者；来访者
voice vɔɪs n. 声音；嗓音
volcano vɒlˈkeɪnəʊ n. 火山
wait weɪt v. 等待
wake weɪk v. 醒来
walk wɔːk v. 走；n. 散步
want wɒnt v. 想要
warm wɔːrm adj. 温暖的
was wɒz/wʌz v. 是（be 的过去式）
watch wɒtʃ v. 观看；n. 手表
water ˈwɔːtər n. 水
way weɪ n. 路；方法
we wiː pron. 我们
wear weər v. 穿；戴
web web n. 网；蜘蛛网
website ˈwebsaɪt n. 网站
week wiːk n. 星期；周
weekend ˌwiːkˈend/ˈwiːkend n. 周末
weight weɪt n. 重量
well wel adv. 好；n. 井
went went v. 去（go 的过去式）
were wɜːr v. 是（be 的过去式）
whale weɪl n. 鲸
what wɒt/wʌt pron. 什么
wheat wiːt n. 小麦
when wen adv. 什么时候；conj. 当……时
where weər adv. 哪里
which wɪtʃ pron. 哪个
white waɪt adj. 白色的
who huː pron. 谁
whole həʊl adj. 整个的
will wɪl v. 将要
willing ˈwɪlɪŋ adj. 愿意的
wind wɪnd n. 风
window ˈwɪndəʊ n. 窗户
wing wɪŋ n. 翅膀
winner ˈwɪnər n. 获胜者
winter ˈwɪntər n. 冬天
wish wɪʃ v. 希望；n. 愿望
with wɪð prep. 和……一起；带有
without wɪˈðaʊt prep. 没有
woke wəʊk v. 醒来（wake 的过去式）
wood wʊd n. 木头
work wɜːrk v. 工作；n. 工作
worry ˈwʌri v. 担心
would wʊd v. 将；愿意
write raɪt v. 写
wrong rɒːŋ adj. 错误的
wrote rəʊt v. 写（write 的过去式）
year jɪər n. 年
yet jet adv. 还；尚
you juː pron. 你
your jɔː/jʊr pron. 你的
yourself jɔːˈself/jʊrˈself pron. 你自己
zero ˈzɪərəʊ/ˈzɪroʊ num. 零
`
  .trim()
  .split('\n');
