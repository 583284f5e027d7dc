/** Easy words, among them those of all clips and sentences. They stand in no book, but can be looked up. */
export const everydayWords = `
a ə art. 一个
able ˈeɪbl adj. 能够的
about əˈbaʊt prep. 关于；adv. 大约
above əˈbʌv prep. 在……上方
across əˈkrɒːs prep. 横过；在……对面
add æd v. 加；添加
afraid əˈfreɪd adj. 害怕的
Africa ˈæfrɪkə n. 非洲
after ˈaːftər prep. 在……之后
afternoon ˌaːftərˈnuːn n. 下午
again əˈɡen adv. 又；再；再一次
against əˈɡenst prep. 反对；靠着
age eɪdʒ n. 年龄
ago əˈɡəʊ adv. 以前
AI ˌeɪˈaɪ n. 人工智能
ain't eɪnt v. 不是（口语）
air eər n. 空气
alien ˈeɪliən n. 外星人；外国人；adj. 外国的；陌生的
alive əˈlaɪv adj. 活着的
all ɔːl pron. 全部；都
almost ˈɔːlməʊst adv. 几乎
alone əˈləʊn adj. 单独的；adv. 独自
along əˈlɒːŋ prep. 沿着
already ɔːlˈredi adv. 已经
also ˈɔːlsəʊ adv. 也
always ˈɔːlweɪz adv. 总是
America əˈmerɪkə n. 美国
among əˈmʌŋ prep. 在……之中
an ən art. 一个
and ənd conj. 和；并且
angry ˈæŋɡri adj. 生气的
animal ˈænɪml n. 动物
animation ˌænɪˈmeɪʃn n. 动画；动画片
anime ˈænɪmeɪ n. 日本动画；动漫
another əˈnʌðər adj. 另一个
answer ˈaːnsər n. 回答；答案；v. 回答
any ˈeni adj. 任何的
anything ˈeniθɪŋ pron. 任何事
app æp n. 应用程序；手机软件
April ˈeɪprəl n. 四月
are ɑːr v. 是（be 的现在式）
area ˈeəriə n. 地区；面积
aren't ɑːnt/ɑːrnt v. 不是（are not）
arm ɑːrm n. 手臂
around əˈraʊnd prep. 围绕；在周围
arrow ˈærəʊ n. 箭；箭头
art ɑːrt n. 艺术
artist ˈɑːrtɪst n. 艺术家
as əz conj. 像；当……时；prep. 作为
ask aːsk v. 问；请求
asleep əˈsliːp adj. 睡着的
at ət prep. 在（某处、某时）
ATM ˌeɪtiːˈem n. 自动取款机
attachment əˈtætʃmənt n. 附件；依恋
August ˈɔːɡəst n. 八月
aunt ɑːnt/ænt n. 姑姑；阿姨
autumn ˈɔːtəm n. 秋天
avatar ˈævətɑːr n. 头像；化身
awake əˈweɪk adj. 醒着的
away əˈweɪ adv. 离开；远离
baby ˈbeɪbi n. 婴儿；宝宝
back bæk adv. 回来；向后；n. 背部
bad bæd adj. 坏的
bag bæɡ n. 包；袋子
balcony ˈbælkəni n. 阳台
ball bɔːl n. 球
balloon bəˈluːn n. 气球
banana bəˈnaːnə n. 香蕉
bank bæŋk n. 银行；河岸
basket ˈbaːskɪt n. 篮子
basketball ˈbaːskɪtbɔːl n. 篮球
bat bæt n. 蝙蝠；球棒
bath baːθ n. 洗澡；浴缸
bathroom ˈbaːθruːm n. 浴室
be bi v. 是；存在
beach biːtʃ n. 海滩
bear beər n. 熊；v. 忍受
beautiful ˈbjuːtɪfl adj. 美丽的；漂亮的
because bɪˈkɒːz conj. 因为
become bɪˈkʌm v. 变成；成为
bed bed n. 床
bedroom ˈbedruːm n. 卧室
bee biː n. 蜜蜂
been biːn/bɪn v. 是（be 的过去分词）
before bɪˈfɔːr prep. 在……之前
begin bɪˈɡɪn v. 开始
behind bɪˈhaɪnd prep. 在……后面
Beijing ˌbeɪˈdʒɪŋ n. 北京
believe bɪˈliːv v. 相信
bell bel n. 铃；钟
below bɪˈləʊ prep. 在……下面
beside bɪˈsaɪd prep. 在……旁边
best best adj. 最好的（good 的最高级）；adv. 最好地（well 的最高级）
between bɪˈtwiːn prep. 在……之间
bicycle ˈbaɪsɪkl n. 自行车
big bɪɡ adj. 大的
bike baɪk n. 自行车
bikini bɪˈkiːni n. 比基尼泳装
bill bɪl n. 账单；纸币
billion ˈbɪljən num. 十亿
binder ˈbaɪndər n. 活页夹
bird bɜːrd n. 鸟
birthday ˈbɜːrθdeɪ n. 生日
bitcoin ˈbɪtkɔɪn n. 比特币
black blæk adj. 黑色的
blanket ˈblæŋkɪt n. 毯子
blazer ˈbleɪzər n. 西装外套
blender ˈblendər n. 搅拌机
block blɒk n. 积木；街区；v. 挡住
blow bləʊ v. 吹
blue bluː adj. 蓝色的；n. 蓝色
blueberry ˈbluːbəri/ˈbluːberi n. 蓝莓
boat bəʊt n. 小船
boba ˈbəʊbə n. 珍珠奶茶；（奶茶里的）珍珠
body ˈbɒdi n. 身体
bone bəʊn n. 骨头
book bʊk n. 书；v. 预订
both bəʊθ pron. 两者都
bottle ˈbɒtl n. 瓶子
bottom ˈbɒtəm n. 底部
bow baʊ v. 鞠躬
bowl bəʊl n. 碗
box bɒks n. 箱子；方框
boy bɔɪ n. 男孩
bra brɑː n. 胸罩；文胸
brain breɪn n. 大脑
bread bred n. 面包
break breɪk v. 打破；折断；n. 休息
breakfast ˈbrekfəst n. 早餐；早饭
breakup ˈbreɪkʌp n. 分手；破裂
breathe briːð v. 呼吸
bridge brɪdʒ n. 桥
bright braɪt adj. 明亮的
bring brɪŋ v. 带来；带
Britain ˈbrɪtn n. 英国
broaden ˈbrɔːdn v. 拓宽；开阔
broccoli ˈbrɒkəli n. 西兰花
brother ˈbrʌðər n. 哥哥；弟弟
brown braʊn adj. 棕色的；n. 棕色
browser ˈbraʊzər n. 浏览器
brush brʌʃ v. 刷；n. 刷子
bug bʌɡ n. 虫子；（程序的）漏洞；v. 烦扰
build bɪld v. 建造
building ˈbɪldɪŋ n. 建筑物；v. 建造（build 的现在分词）
built bɪlt v. 建造（build 的过去式）
bulb bʌlb n. 灯泡；（植物的）球茎
bulldog ˈbʊldɒːɡ n. 斗牛犬
bully ˈbʊli v. 欺负；n. 欺负弱小的人；恶霸
bus bʌs n. 公交车
business ˈbɪznəs n. 生意
busy ˈbɪzi adj. 忙的
but bʌt conj. 但是
butter ˈbʌtər n. 黄油
butterfly ˈbʌtərflaɪ n. 蝴蝶
buy baɪ v. 买
by baɪ prep. 在……旁；被
cactus ˈkæktəs n. 仙人掌
café ˈkæfeɪ/kæˈfeɪ n. 咖啡馆
cake keɪk n. 蛋糕
calculator ˈkælkjuleɪtər n. 计算器
call kɔːl v. 打电话；叫；n. 电话
camera ˈkæmrə n. 照相机
camp kæmp v. 露营；n. 营地
can kæn v. 能；可以；会；n. 罐头
can't kɑːnt/kænt v. 不能（cannot）
candle ˈkændl n. 蜡烛
cannot ˈkænɒt v. 不能（can not）
cap kæp n. 帽子
cappuccino ˌkæpuˈtʃiːnəʊ n. 卡布奇诺咖啡
captain ˈkæptɪn n. 队长；船长
car kɑːr n. 汽车
card kɑːrd n. 卡片
care keər n. 照顾；v. 关心；在乎
carry ˈkæri v. 搬运；携带
cat kæt n. 猫
cellphone ˈselfəʊn n. 手机
center ˈsentər n. 中心
chair tʃeər n. 椅子
chameleon kəˈmiːliən n. 变色龙
change tʃeɪndʒ v. 改变；n. 变化
chatbot ˈtʃætbɒt n. 聊天机器人
cheap tʃiːp adj. 便宜的
checkers ˈtʃekərz n. 西洋跳棋
checkup ˈtʃekʌp n. 体检
cheese tʃiːz n. 奶酪
chess tʃes n. 国际象棋
chick tʃɪk n. 小鸡
chicken ˈtʃɪkɪn n. 鸡；鸡肉
child tʃaɪld n. 孩子
children ˈtʃɪldrən n. 孩子们（child 的复数）
China ˈtʃaɪnə n. 中国
Chinese ˌtʃaɪˈniːz n. 中文；中国人；adj. 中国的
chocolate ˈtʃɒːklət n. 巧克力
choice tʃɔɪs n. 选择
choose tʃuːz v. 选择
church tʃɜːrtʃ n. 教堂
cinema ˈsɪnəmə n. 电影院
city ˈsɪti n. 城市
clap klæp v. 鼓掌
class klaːs n. 班级；课
clean kliːn adj. 干净的
clear klɪər adj. 清楚的；晴朗的
clever ˈklevər adj. 聪明的
climb klaɪm v. 爬
clock klɒk n. 时钟
close kləʊz v. 关上；关
closer ˈkləʊsər adv. 更近地（close 的比较级）
cloth klɒːθ n. 布
clothes kləʊðz n. 衣服
cloud klaʊd n. 云
clown klaʊn n. 小丑
coat kəʊt n. 外套；大衣
coder ˈkəʊdər n. 程序员
coffee ˈkɒːfi n. 咖啡
coin kɔɪn n. 硬币
cola ˈkəʊlə n. 可乐
cold kəʊld adj. 冷的；n. 感冒
color ˈkʌlər n. 颜色
come kʌm v. 来
company ˈkʌmpəni n. 公司；陪伴
computer kəmˈpjuːtər n. 电脑
concert ˈkɒnsərt n. 音乐会
congee ˈkɒndʒiː n. 粥；稀饭
congrats kənˈɡræts int. 恭喜；祝贺
cook kʊk v. 做饭；煮；n. 厨师
cool kuːl adj. 凉爽的；酷的
corgi ˈkɔːrɡi n. 柯基犬
corner ˈkɔːrnər n. 角落
cost kɒːst v. 花费；n. 费用
could kʊd v. 能（can 的过去式）
couldn't ˈkʊdnt v. 不能（could not）
country ˈkʌntri n. 国家；乡下
coupon ˈkuːpɒn n. 优惠券
courier ˈkʊriər n. 快递员；信使
court kɔːrt n. 法庭；球场
cousin ˈkʌzn n. 堂亲；表亲
cover ˈkʌvər v. 覆盖；n. 封面
COVID ˈkəʊvɪd n. 新冠病毒感染
cow kaʊ n. 牛；奶牛
creepy ˈkriːpi adj. 令人毛骨悚然的
crime kraɪm n. 罪；犯罪
crispy ˈkrɪspi adj. 酥脆的；松脆的
cross krɒːs v. 穿过；越过
crow krəʊ n. 乌鸦；v. （公鸡）啼叫
cry kraɪ v. 哭；喊
cup kʌp n. 杯子
cut kʌt v. 切；剪
cycling ˈsaɪklɪŋ n. 骑自行车；自行车运动；v. 骑自行车（cycle 的现在分词）
dad dæd n. 爸爸
dance daːns v. 跳舞；n. 舞蹈
dandelion ˈdændɪlaɪən n. 蒲公英
danger ˈdeɪndʒər n. 危险
dare deər v. 敢
dark dɑːrk adj. 黑暗的
date deɪt n. 日期；约会
daughter ˈdɔːtər n. 女儿
dawn dɔːn n. 黎明
day deɪ n. 天；白天
dead ded adj. 死的
dear dɪər adj. 亲爱的；int. 哎呀（oh dear）
December dɪˈsembər n. 十二月
decide dɪˈsaɪd v. 决定
decision dɪˈsɪʒn n. 决定
deep diːp adj. 深的
delivery dɪˈlɪvəri n. 送货；递送
depressing dɪˈpresɪŋ adj. 令人沮丧的
desk desk n. 书桌
did dɪd v. 做（do 的过去式）
didn't ˈdɪdnt v. 没有（did not）
die daɪ v. 死
different ˈdɪfrənt adj. 不同的
difficult ˈdɪfɪkəlt adj. 困难的
digger ˈdɪɡər n. 挖掘机
dinner ˈdɪnər n. 晚餐；晚饭；宴会
dirty ˈdɜːrti adj. 脏的
DJ ˈdiːdʒeɪ n. 音乐节目主持人；打碟师
do duː v. 做
doctor ˈdɒktər n. 医生
doesn't ˈdʌznt v. 不（does not）
dog dɒːɡ n. 狗
doggy ˈdɒːɡi n. 小狗；狗狗
dollar ˈdɒlər n. 美元
dolphin ˈdɒlfɪn n. 海豚
domino ˈdɒmɪnəʊ n. 多米诺骨牌
don't dəʊnt v. 不（do not）
donkey ˈdɒŋki n. 驴
donut ˈdəʊnʌt n. 甜甜圈
door dɔːr n. 门
dove dʌv n. 鸽子
down daʊn adv. 向下；下
draw drɔː v. 画
dream driːm n. 梦；梦想
dress dres n. 连衣裙；v. 穿衣
drew druː v. 画（draw 的过去式）
drink drɪŋk v. 喝；n. 饮料
drive draɪv v. 开车；驾驶
driver ˈdraɪvər n. 司机
drone drəʊn n. 无人机；嗡嗡声；雄蜂
drop drɒp v. 落下；n. 一滴
dry draɪ adj. 干的；v. 弄干
duck dʌk n. 鸭子
dude d(j)uːd n. 老兄；家伙
dunk dʌŋk v. 扣篮；（把饼干等）浸一下；n. 扣篮
each iːtʃ adj. 每个
ear ɪər n. 耳朵
earbuds ˈɪərbʌdz n. 入耳式耳机
early ˈɜːrli adj. 早的
earth ɜːrθ n. 地球；泥土
east iːst n. 东方；东；adj. 东方的
easy ˈiːzi adj. 容易的；简单的
eat iːt v. 吃
e-bike ˈiːbaɪk n. 电动自行车
edition ɪˈdɪʃn n. 版本
egg eɡ n. 蛋；鸡蛋
eight eɪt num. 八
eighteen ˌeɪˈtiːn num. 十八
eighty ˈeɪti num. 八十
electric ɪˈlektrɪk adj. 电的；电动的
electrician ɪˌlekˈtrɪʃn n. 电工
elephant ˈelɪfənt n. 大象
eleven ɪˈlevn num. 十一
end end n. 结局；末尾；v. 结束
engaged ɪnˈɡeɪdʒd adj. 已订婚的；忙于……的；v. 从事（engage 的过去式和过去分词）
engine ˈendʒɪn n. 发动机
England ˈɪŋɡlənd n. 英格兰
English ˈɪŋɡlɪʃ n. 英语
enjoy ɪnˈdʒɔɪ v. 享受；喜欢
enough ɪˈnʌf adj. 足够的
e-sports ˈiːspɔːrts n. 电子竞技
EU ˌiːˈjuː n. 欧盟
even ˈiːvn adv. 甚至
evening ˈiːvnɪŋ n. 傍晚；晚上
ever ˈevər adv. 曾经；究竟
every ˈevri adj. 每个
everyone ˈevriwʌn pron. 每个人；大家
everything ˈevriθɪŋ pron. 一切
eww ˈiːuː int. 呃，真恶心
exam ɪɡˈzæm n. 考试
excavator ˈekskəveɪtər n. 挖掘机
exercise ˈeksərsaɪz n. 锻炼；练习；v. 锻炼
eye aɪ n. 眼睛
face feɪs n. 脸；v. 面对
factory ˈfæktri n. 工厂
fall fɔːl v. 落下；跌倒
family ˈfæməli n. 家庭；家人
famous ˈfeɪməs adj. 有名的
fan fæn n. 迷；粉丝；扇子
FAQ ˌefeɪˈkjuː n. 常见问题
far fɑːr adv. 远
farm fɑːrm n. 农场
farmer ˈfɑːrmər n. 农民
fast faːst adj. 快的；adv. 快地
fat fæt adj. 胖的；n. 脂肪
father ˈfɑːðər n. 父亲；爸爸
favorite ˈfeɪvərɪt adj. 最喜欢的
fear fɪər n. 恐惧；v. 害怕
February ˈfebruəri/ˈfebrueri n. 二月
feel fiːl v. 感觉；觉得
feeling ˈfiːlɪŋ n. 感受；感觉
fell fel v. 落下（fall 的过去式）
fence fens n. 篱笆；围栏
fencing ˈfensɪŋ n. 击剑
festival ˈfestɪvl n. 节日
few fjuː adj. 很少的；几个（a few）
field fiːld n. 田地；领域
fifteen ˌfɪfˈtiːn num. 十五
fifty ˈfɪfti num. 五十
fig fɪɡ n. 无花果
fight faɪt v. 战斗；打架；n. 战斗
film fɪlm n. 电影；胶片
find faɪnd v. 找到
finger ˈfɪŋɡər n. 手指
finish ˈfɪnɪʃ v. 完成；结束
fire ˈfaɪər n. 火
firefly ˈfaɪərflaɪ n. 萤火虫
first fɜːrst adj. 第一的；adv. 首先
fish fɪʃ n. 鱼
five faɪv num. 五
floor flɔːr n. 地板；楼层
flower ˈflaʊər n. 花
fly flaɪ v. 飞
fog fɒːɡ n. 雾
follow ˈfɒləʊ v. 跟随
follower ˈfɒləʊər n. 追随者
food fuːd n. 食物
foot fʊt n. 脚；英尺
footprint ˈfʊtprɪnt n. 脚印
for fɔːr prep. 为了；对于
forest ˈfɒːrɪst n. 森林
forget fərˈɡet v. 忘记
form fɔːrm n. 表格；形式；v. 形成
forty ˈfɔːrti num. 四十
found faʊnd v. 找到（find 的过去式）
four fɔːr num. 四
fourteen ˌfɔːrˈtiːn num. 十四
France fraːns n. 法国
free friː adj. 自由的；免费的
freelancer ˈfriːlaːnsər n. 自由职业者
French frentʃ n. 法语；adj. 法国的
fresh freʃ adj. 新鲜的
freshman ˈfreʃmən n. 大学一年级学生；新生
Friday ˈfraɪdeɪ n. 星期五
fridge frɪdʒ n. 冰箱
friend frend n. 朋友
friendly ˈfrendli adj. 友好的
friendship ˈfrendʃɪp n. 友谊
fries fraɪz n. 薯条；v. 油炸（fry 的第三人称单数）
frisbee ˈfrɪzbi n. 飞盘
frog frɒːɡ n. 青蛙
from frɒm/frʌm prep. 从；来自
front frʌnt n. 前面
frozen ˈfrəʊzn adj. 冻住的
fruit fruːt n. 水果
full fʊl adj. 满的
fun fʌn n. 乐趣；adj. 有趣的
funny ˈfʌni adj. 好笑的
further ˈfɜːrðər adv. 更远；进一步（far 的比较级）；adj. 更多的；进一步的
future ˈfjuːtʃər n. 未来
futuristic ˌfjuːtʃəˈrɪstɪk adj. 未来派的
game ɡeɪm n. 游戏；比赛
garden ˈɡɑːrdn n. 花园
gas ɡæs n. 气体；汽油
gate ɡeɪt n. 大门
GDP ˌdʒiːdiːˈpiː n. 国内生产总值
geek ɡiːk n. 极客；电脑迷
Geneva dʒəˈniːvə n. 日内瓦
get ɡet v. 得到；变得
ghost ɡəʊst n. 鬼
GIF ɡɪf n. 动图
gift ɡɪft n. 礼物；天赋
gimme ˈɡɪmi v. 给我（give me 的口语）
girl ɡɜːrl n. 女孩
give ɡɪv v. 给
glad ɡlæd adj. 高兴的
glass ɡlaːs n. 玻璃；玻璃杯
glasses ˈɡlaːsɪz n. 眼镜
glitch ɡlɪtʃ n. 小故障
go ɡəʊ v. 去
god ɡɒd n. 神；上帝
gold ɡəʊld n. 金子
golden ˈɡəʊldən adj. 金色的
gone ɡɒːn v. 离开（go 的过去分词）
good ɡʊd adj. 好的
goodbye ˌɡʊdˈbaɪ int. 再见
got ɡɒt v. 得到（get 的过去式）
GPA ˌdʒiːpiːˈeɪ n. 平均绩点
GPS ˌdʒiːpiːˈes n. 全球定位系统；卫星导航
grandfather ˈɡrænfɑːðər n. 爷爷；外公
grandma ˈɡrænmɑː n. 奶奶；外婆
grandmother ˈɡrænmʌðər n. 奶奶；外婆
grandpa ˈɡrænpɑː n. 爷爷；外公
grapefruit ˈɡreɪpfruːt n. 葡萄柚；西柚
grass ɡraːs n. 草
great ɡreɪt adj. 伟大的；很棒的
green ɡriːn adj. 绿色的
groom ɡruːm n. 新郎；v. 梳理；打扮
gross ɡrəʊs adj. 恶心的；总的
ground ɡraʊnd n. 地面
grow ɡrəʊ v. 生长；增长
guess ɡes v. 猜；n. 猜测
guest ɡest n. 客人
gum ɡʌm n. 口香糖；牙龈
guy ɡaɪ n. 家伙；小伙子
hacker ˈhækər n. 黑客
had hæd v. 有（have 的过去式）
hadn't ˈhædnt v. 没有（had not）
hair heər n. 头发
half haːf n. 一半
hall hɔːl n. 大厅
hand hænd n. 手
hangry ˈhæŋɡri adj. 饿得发脾气的
happen ˈhæpən v. 发生
happy ˈhæpi adj. 快乐的
hard hɑːrd adj. 困难的；难的；硬的；adv. 努力地
hardly ˈhɑːrdli adv. 几乎不
has hæz v. 有（have 的第三人称单数）
hasn't ˈhæznt v. 没有（has not）
hat hæt n. 帽子
hate heɪt v. 讨厌；恨
have hæv v. 有；必须（have to）
haven't ˈhævnt v. 没有（have not）
he hiː pron. 他
head hed n. 头
headache ˈhedeɪk n. 头痛
health helθ n. 健康
hear hɪər v. 听见
heart hɑːrt n. 心
heat hiːt n. 热；高温；v. 加热
heavy ˈhevi adj. 重的
hedgehog ˈhedʒhɒːɡ n. 刺猬
height haɪt n. 高度；身高
hello həˈləʊ int. 你好
help help v. 帮助；帮忙；n. 帮助
her hɜːr pron. 她的；她
here hɪər adv. 这里
hi haɪ int. 嗨；你好
hidden ˈhɪdn adj. 隐藏的
high haɪ adj. 高的
hill hɪl n. 小山
him hɪm pron. 他
hip hɪp n. 臀部；髋部；adj. 时髦的
his hɪz pron. 他的
history ˈhɪstri n. 历史
hit hɪt v. 打；击中
hmm hm int. 嗯（表示思考或犹豫）
hold həʊld v. 握住；举行
hole həʊl n. 洞；坑
holiday ˈhɒlədeɪ n. 假期；节日
home həʊm n. 家
hoodie ˈhʊdi n. 连帽衫
hope həʊp v. 希望；n. 希望
hopefully ˈhəʊpfəli adv. 但愿；希望如此
horse hɔːrs n. 马
hospital ˈhɒspɪtl n. 医院
hot hɒt adj. 热的；辣的
hotel həʊˈtel n. 酒店
hotpot ˈhɒtpɒt n. 火锅
hour ˈaʊər n. 小时
house haʊs n. 房子
how haʊ adv. 怎样；怎么；多么
HR ˌeɪtʃˈɑːr n. 人力资源；人事部；小时（hr）
hundred ˈhʌndrəd num. 百
hungry ˈhʌŋɡri adj. 饿的
hurry ˈhʌri v. 赶快
hurt hɜːrt v. 伤害；疼
husband ˈhʌzbənd n. 丈夫
husky ˈhʌski n. 哈士奇；雪橇犬；adj. （声音）沙哑的
hydrogen ˈhaɪdrədʒən n. 氢
I aɪ pron. 我
ice aɪs n. 冰
icy ˈaɪsi adj. 结冰的；冰冷的
ID ˌaɪˈdiː n. 身份证；身份证明
idea aɪˈdɪə/aɪˈdiːə n. 主意
if ɪf conj. 如果
ill ɪl adj. 生病的
important ɪmˈpɔːrtnt adj. 重要的
in ɪn prep. 在……里
inbox ˈɪnbɒks n. 收件箱
India ˈɪndiə n. 印度
individuality ˌɪndɪˌvɪdʒuˈæləti n. 个性
influencer ˈɪnfluənsər n. 网红；有影响力的人
information ˌɪnfərˈmeɪʃn n. 信息
insect ˈɪnsekt n. 昆虫
inside ˌɪnˈsaɪd prep. 在……里面
interesting ˈɪntrəstɪŋ adj. 有趣的
into ˈɪntuː prep. 进入
invitation ˌɪnvɪˈteɪʃn n. 邀请
iron ˈaɪən/ˈaɪərn n. 铁
is ɪz v. 是（be 的现在式）
island ˈaɪlənd n. 岛
isn't ˈɪznt v. 不是（is not）
it ɪt pron. 它
itchy ˈɪtʃi adj. 发痒的
its ɪts pron. 它的
janitor ˈdʒænɪtər n. 清洁工；看门人
January ˈdʒænjuəri/ˈdʒænjueri n. 一月
Japan dʒəˈpæn n. 日本
jar dʒɑːr n. 罐子
jigsaw ˈdʒɪɡsɔː n. 拼图
job dʒɒb n. 工作
joy dʒɔɪ n. 快乐
juice dʒuːs n. 果汁
July dʒuˈlaɪ n. 七月
jump dʒʌmp v. 跳
jumper ˈdʒʌmpər n. 套头毛衣
June dʒuːn n. 六月
Jupiter ˈdʒuːpɪtər n. 木星
just dʒʌst adv. 只；刚刚
k keɪ n. 字母 k
kayak ˈkaɪæk n. 皮划艇；v. 划皮划艇
keep kiːp v. 保持；保留
key kiː n. 钥匙；关键
kill kɪl v. 杀死
kind kaɪnd n. 种类；adj. 善良的
king kɪŋ n. 国王
kitchen ˈkɪtʃɪn n. 厨房
kite kaɪt n. 风筝
kitten ˈkɪtn n. 小猫
kiwi ˈkiːwiː n. 猕猴桃；几维鸟
knee niː n. 膝盖
knife naɪf n. 刀
know nəʊ v. 知道；认识
koala kəʊˈɑːlə n. 考拉；树袋熊
KTV ˌkeɪtiːˈviː n. 卡拉OK歌厅
ladder ˈlædər n. 梯子
lake leɪk n. 湖
lamp læmp n. 灯
land lænd v. 降落；n. 陆地
language ˈlæŋɡwɪdʒ n. 语言
lantern ˈlæntərn n. 灯笼
laptop ˈlæptɒp n. 笔记本电脑
large lɑːrdʒ adj. 大的
lasagna ləˈzænjə/ləˈzɑːnjə n. 千层面
last laːst adj. 最后的；上一个；v. 持续
late leɪt adj. 迟到的；晚的；adv. 晚
later ˈleɪtər adv. 后来；以后
Latin ˈlætɪn/ˈlætn n. 拉丁语
laugh laːf v. 笑
lazy ˈleɪzi adj. 懒的
leader ˈliːdər n. 领导人
leaf liːf n. 叶子
learn lɜːrn v. 学习
leather ˈleðər n. 皮革
leave liːv v. 离开；留下
leaves liːvz v. 离开（leave 的第三人称单数）；n. 叶子（leaf 的复数）
left left n. 左边；adj. 左边的；v. 离开（leave 的过去式）
leg leɡ n. 腿
leggings ˈleɡɪŋz n. 打底裤；紧身裤
lemme ˈlemi v. 让我（let me 的口语）
lesson ˈlesn n. 课；教训
let let v. 让
let's lets v. 让我们（let us）
letter ˈletər n. 信；字母
library ˈlaɪbrəri/ˈlaɪbreri n. 图书馆
lie laɪ n. 谎言；v. 说谎；躺
life laɪf n. 生活；生命
lifeguard ˈlaɪfɡɑːrd n. 救生员
lift lɪft v. 举起
light laɪt n. 光；灯；adj. 轻的
lighter ˈlaɪtər n. 打火机；adj. 更轻的（light 的比较级）
like laɪk v. 喜欢；prep. 像
lime laɪm n. 青柠；酸橙；石灰
line laɪn n. 线；队伍
lion ˈlaɪən n. 狮子
list lɪst n. 名单；清单
listen ˈlɪsn v. 听
little ˈlɪtl adj. 小的；很少的
live lɪv v. 居住；住；生活
lives laɪvz n. 生命；生活（life 的复数）
livestream ˈlaɪvstriːm n. 网络直播；v. 直播
lock lɒk v. 锁上；n. 锁
lockdown ˈlɒkdaʊn n. 封锁；封控
locker ˈlɒkər n. 储物柜
login ˈlɒːɡɪn n. 登录
logout ˈlɒːɡaʊt n. 退出登录
London ˈlʌndən n. 伦敦
long lɒːŋ adj. 长的
look lʊk v. 看；看起来
lose luːz v. 失去；输掉
loss lɒːs n. 失去；损失
lost lɒːst adj. 走失的；迷路的；v. 失去；输掉（lose 的过去式）
lot lɒt n. 许多
loud laʊd adj. 大声的
love lʌv v. 爱；喜欢
low ləʊ adj. 低的
luck lʌk n. 运气
lucky ˈlʌki adj. 幸运的
lunch lʌntʃ n. 午饭
machine məˈʃiːn n. 机器
magic ˈmædʒɪk n. 魔术；魔法；adj. 神奇的
magnet ˈmæɡnət n. 磁铁
main meɪn adj. 主要的
make meɪk v. 制作；使
makeup ˈmeɪkʌp n. 化妆品；化妆
mall mɔːl n. 购物中心；商场
man mæn n. 男人
manager ˈmænɪdʒər n. 经理
Mandarin ˈmændərɪn n. 普通话
many ˈmeni adj. 许多；多
map mæp n. 地图
March mɑːrtʃ n. 三月
marker ˈmɑːrkər n. 记号笔；标记
market ˈmɑːrkɪt n. 市场
marry ˈmæri v. 结婚
Mars mɑːrz n. 火星
marshmallow ˌmɑːʃˈmæləʊ/ˈmɑːrʃmeloʊ n. 棉花糖
mascara mæˈskɑːrə/mæˈskærə n. 睫毛膏
may meɪ v. 可以；也许；n. 五月（May）
maybe ˈmeɪbi adv. 也许
MC ˌemˈsiː n. 主持人；司仪
me miː pron. 我
meal miːl n. 一餐；饭
mean miːn v. 意味着；有意
meat miːt n. 肉
medicine ˈmedsn/ˈmedɪsn n. 药；医学
meet miːt v. 见面；开会
meeting ˈmiːtɪŋ n. 会议
meme miːm n. 网络梗；表情包
mercury ˈmɜːrkjəri n. 水银；汞；水星（Mercury）
message ˈmesɪdʒ n. 信息；寓意
met met v. 见面（meet 的过去式）
metal ˈmetl n. 金属
meter ˈmiːtər n. 米
middle ˈmɪdl n. 中间
midnight ˈmɪdnaɪt n. 午夜
mile maɪl n. 英里
milk mɪlk n. 牛奶
mill mɪl n. 磨坊
mind maɪnd n. 头脑；v. 介意
mine maɪn pron. 我的；n. 矿
minivan ˈmɪnivæn n. 小型面包车；多用途汽车
minute ˈmɪnɪt n. 分钟
miss mɪs v. 想念；错过
missing ˈmɪsɪŋ adj. 丢失的；找不到的
mistake mɪˈsteɪk n. 错误
mocha ˈmɒkə/ˈmoʊkə n. 摩卡咖啡
modern ˈmɒdərn adj. 现代的
moment ˈməʊmənt n. 片刻；时刻
Monday ˈmʌndeɪ n. 星期一
money ˈmʌni n. 钱
monkey ˈmʌŋki n. 猴子
month mʌnθ n. 月
moon muːn n. 月亮
more mɔːr adj. 更多的
morning ˈmɔːrnɪŋ n. 早晨；早上
most məʊst adj. 大多数的；adv. 最
mostly ˈməʊstli adv. 主要地；大多
mother ˈmʌðər n. 母亲；妈妈
motivation ˌməʊtɪˈveɪʃn n. 动力
mountain ˈmaʊntn n. 山
mouse maʊs n. 老鼠；鼠标
mouth maʊθ n. 嘴
move muːv v. 移动
moved muːvd adj. 感动的；v. 移动；感动（move 的过去式和过去分词）
movie ˈmuːvi n. 电影
Ms mɪz n. 女士
much mʌtʃ adj. 许多的；多的；adv. 非常；……得多
mum mʌm n. 妈妈
mummy ˈmʌmi n. 妈妈；木乃伊
museum mjuˈziːəm n. 博物馆
music ˈmjuːzɪk n. 音乐
must mʌst v. 必须
mustn't ˈmʌsnt v. 不许（must not）
my maɪ pron. 我的
myself maɪˈself pron. 我自己
nah næ int. 不；不要
name neɪm n. 名字
near nɪər prep. 在……附近；adj. 近的
neck nek n. 脖子
need niːd v. 需要
needn't ˈniːdnt v. 不必（need not）
neighbor ˈneɪbər n. 邻居
nerd nɜːrd n. 书呆子
nerdy ˈnɜːrdi adj. 书呆子气的
never ˈnevər adv. 从不
new n(j)uː adj. 新的
news n(j)uːz n. 新闻；消息
newspaper ˈn(j)uːzpeɪpər n. 报纸
next nekst adj. 下一个
nice naɪs adj. 令人愉快的；友好的；好的
night naɪt n. 夜晚；晚上
nine naɪn num. 九
nineteen ˌnaɪnˈtiːn num. 十九
ninety ˈnaɪnti num. 九十
ninja ˈnɪndʒə n. 忍者
no nəʊ adv. 不；adj. 没有
nobody ˈnəʊbədi pron. 没有人
noise nɔɪz n. 噪音；声音
noon nuːn n. 中午
north nɔːrθ n. 北方
nose nəʊz n. 鼻子
not nɒt adv. 不
note nəʊt n. 笔记；便条
nothing ˈnʌθɪŋ pron. 没有什么
novel ˈnɒvl n. 小说
November nəʊˈvembər n. 十一月
now naʊ adv. 现在
nugget ˈnʌɡɪt n. （鸡肉等的）小块；金块
number ˈnʌmbər n. 数字；号码
nurse nɜːrs n. 护士
o'clock əˈklɒk adv. ……点钟
ocean ˈəʊʃn n. 海洋
October ɒkˈtəʊbər n. 十月
of əv prep. ……的
off ɒːf adv. 离开；关掉
offer ˈɒːfər n. 提议；v. 提供
office ˈɒːfɪs n. 办公室
offline ˌɒːfˈlaɪn adj. 离线的；线下的；adv. 离线；在线下
often ˈɒːfn adv. 经常
oh əʊ int. 哦
old əʊld adj. 老的；旧的
omg ˌəʊemˈdʒiː int. 我的天啊
on ɒn prep. 在……上
once wʌns adv. 一次；从前
one wʌn num. 一
online ˌɒnˈlaɪn adv. 在网上；adj. 在线的
only ˈəʊnli adv. 只；adj. 唯一的
open ˈəʊpən v. 打开；开；adj. 开着的
or ɔːr conj. 或者；还是
orange ˈɒːrɪndʒ n. 橙子；adj. 橙色的
order ˈɔːrdər n. 命令；顺序；v. 点（菜）；订购
organic ɔːrˈɡænɪk adj. 有机的；不用化肥农药的
other ˈʌðər adj. 其他的
others ˈʌðərz pron. 别人；其他人
our ˈaʊər pron. 我们的
out aʊt adv. 出去；在外
outside ˌaʊtˈsaɪd adv. 在外面；prep. 在……外面
over ˈəʊvər prep. 越过；在……上方
owl aʊl n. 猫头鹰
own əʊn adj. 自己的；v. 拥有
oxygen ˈɒksɪdʒən n. 氧气
page peɪdʒ n. 页
pain peɪn n. 疼痛
painting ˈpeɪntɪŋ n. 画
pan pæn n. 平底锅
panda ˈpændə n. 熊猫
panties ˈpæntiz n. 女式内裤
papaya pəˈpaɪə n. 木瓜
paper ˈpeɪpər n. 纸
parent ˈpeərənt n. 父亲；母亲
Paris ˈpærɪs n. 巴黎
park pɑːrk v. 停车；n. 公园
parkour pɑːrˈkʊər n. 跑酷
part pɑːrt n. 部分
party ˈpɑːrti n. 聚会；政党
password ˈpaːswɜːrd n. 密码
patience ˈpeɪʃns n. 耐心
pay peɪ v. 付钱
PDF ˌpiːdiːˈef n. PDF 文件；便携式文档格式
PE ˌpiːˈiː n. 体育课；体育
peace piːs n. 和平
pearl pɜːrl n. 珍珠
pee piː v. 小便；撒尿；n. 小便；尿
pen pen n. 钢笔；笔
pencil ˈpensl n. 铅笔
penguin ˈpeŋɡwɪn n. 企鹅
people ˈpiːpl n. 人们
perfect ˈpɜːrfɪkt adj. 完美的
perhaps pərˈhæps adv. 也许
person ˈpɜːrsn n. 人
phone fəʊn n. 电话；手机
photo ˈfəʊtəʊ n. 照片
piano piˈænəʊ n. 钢琴
picnic ˈpɪknɪk n. 野餐
picture ˈpɪktʃər n. 图画；照片
piece piːs n. 块；片
pig pɪɡ n. 猪
pilot ˈpaɪlət n. 飞行员
pimple ˈpɪmpl n. 粉刺；痘痘
pink pɪŋk adj. 粉色的；n. 粉色
pistachio pɪˈstæʃiəʊ n. 开心果
place pleɪs n. 地方；v. 放置
plan plæn n. 计划；v. 计划
plane pleɪn n. 飞机
planet ˈplænɪt n. 行星
plant plaːnt n. 植物；v. 种植
plate pleɪt n. 盘子
platform ˈplætfɔːrm n. 平台
play pleɪ v. 玩；演奏
player ˈpleɪə/ˈpleɪər n. 运动员；选手
please pliːz int. 请
PM ˌpiːˈem adv. 下午
pocket ˈpɒkɪt n. 口袋
poem ˈpəʊɪm/ˈpoʊəm n. 诗
point pɔɪnt v. 指向；n. 点；分数
poker ˈpəʊkər n. 扑克牌
police pəˈliːs n. 警察
polite pəˈlaɪt adj. 礼貌的
pond pɒnd n. 池塘
pony ˈpəʊni n. 小马；矮种马
poo puː n. 大便；便便；v. 大便
poodle ˈpuːdl n. 贵宾犬；卷毛狗
poop puːp n. 大便；便便；v. 大便
poor pʊər adj. 贫穷的；可怜的
population ˌpɒpjuˈleɪʃn n. 人口
positive ˈpɒzətɪv adj. 积极的
possibility ˌpɒsəˈbɪləti n. 可能性
possible ˈpɒsəbl adj. 可能的
potato pəˈteɪtəʊ n. 土豆
potion ˈpəʊʃn n. 魔药；药水
pour pɔːr v. 倒；倾泻
power ˈpaʊər n. 电力；力量
powerful ˈpaʊərfl adj. 强大的；强烈的
PPT ˌpiːpiːˈtiː n. 幻灯片；演示文稿
press pres v. 按；压；n. 新闻界
pretty ˈprɪti adj. 漂亮的；adv. 相当
price praɪs n. 价格
printer ˈprɪntər n. 打印机
private ˈpraɪvət adj. 私人的
problem ˈprɒbləm n. 问题
projector prəˈdʒektər n. 投影仪
promise ˈprɒmɪs v. 答应；n. 诺言
PS ˌpiːˈes n. 附言；又及
public ˈpʌblɪk adj. 公共的
pull pʊl v. 拉
push pʊʃ v. 推
put pʊt v. 放
QR ˌkjuːˈɑːr n. 二维码（QR code）
queen kwiːn n. 女王；王后
question ˈkwestʃən n. 问题
quick kwɪk adj. 快的
quiet ˈkwaɪət adj. 安静的
quite kwaɪt adv. 相当
rabbit ˈræbɪt n. 兔子
radio ˈreɪdiəʊ n. 收音机
railway ˈreɪlweɪ n. 铁路
rain reɪn n. 雨；v. 下雨
rainbow ˈreɪnbəʊ n. 彩虹
ramen ˈrɑːmən n. 日式拉面
rap ræp n. 说唱音乐；v. 说唱；敲击
rapper ˈræpər n. 说唱歌手
raspberry ˈrɑːzbəri/ˈræzberi n. 树莓；覆盆子
rate reɪt n. 速率；比率
read riːd v. 阅读
ready ˈredi adj. 准备好的
real ˈriːəl adj. 真的
really ˈriːəli adv. 真正地；非常
reason ˈriːzn n. 原因
receive rɪˈsiːv v. 收到
red red adj. 红色的
refund ˈriːfʌnd n. 退款；v. 退还（钱款）
relax rɪˈlæks v. 放松
rent rent n. 租金；v. 租
report rɪˈpɔːrt n. 报告；v. 报道
rest rest n. 休息；其余部分
result rɪˈzʌlt n. 结果
return rɪˈtɜːrn v. 返回；归还
rhino ˈraɪnəʊ n. 犀牛
rice raɪs n. 米饭；水稻
rich rɪtʃ adj. 富有的
ride raɪd v. 骑；乘
right raɪt adj. 对的；右边的；n. 权利；adv. 正好
ring rɪŋ v. 响；n. 戒指；环
river ˈrɪvər n. 河
road rəʊd n. 路
robot ˈrəʊbɒt n. 机器人
rocket ˈrɒkɪt n. 火箭
Rome rəʊm n. 罗马
roof ruːf n. 屋顶
room ruːm n. 房间
root ruːt n. 根
rope rəʊp n. 绳子
rose rəʊz n. 玫瑰；v. 上升（rise 的过去式）
rule ruːl n. 规则；v. 统治
run rʌn v. 跑；运行
runner ˈrʌnər n. 跑步者
runny ˈrʌni adj. 流鼻涕的；太稀的
sad sæd adj. 难过的
safe seɪf adj. 安全的
sail seɪl v. 航行；n. 帆
sale seɪl n. 销售；销量
salt sɔːlt n. 盐
same seɪm adj. 相同的
sand sænd n. 沙子
sank sæŋk v. 下沉（sink 的过去式）
Saturday ˈsætərdeɪ n. 星期六
Saturn ˈsætɜːn/ˈsætərn n. 土星
save seɪv v. 节省；拯救
savings ˈseɪvɪŋz n. 积蓄
say seɪ v. 说
scary ˈskeəri adj. 可怕的；吓人的
school skuːl n. 学校
science ˈsaɪəns n. 科学
scientist ˈsaɪəntɪst n. 科学家
scroll skrəʊl v. 滚动（屏幕）；n. 卷轴
sea siː n. 海
seat siːt n. 座位
secret ˈsiːkrət n. 秘密
see siː v. 看见
seed siːd n. 种子
seen siːn v. 看见（see 的过去分词）
sell sel v. 卖
seller ˈselər n. 卖家
send send v. 发送
sense sens n. 感觉；意识
sent sent v. 发送（send 的过去式）
sentence ˈsentəns n. 句子
Seoul səʊl n. 首尔
September sepˈtembər n. 九月
serious ˈsɪəriəs adj. 严肃的；严重的
server ˈsɜːrvər n. 服务器；服务员
seven ˈsevn num. 七
seventeen ˌsevnˈtiːn num. 十七
seventy ˈsevnti num. 七十
shade ʃeɪd n. 阴凉处
shall ʃæl v. 将；要不要
Shanghai ˌʃæŋˈhaɪ n. 上海
share ʃeər v. 分享
she ʃiː pron. 她
sheep ʃiːp n. 绵羊
shine ʃaɪn v. 发光；照耀
ship ʃɪp n. 船
shirt ʃɜːrt n. 衬衫
shoe ʃuː n. 鞋
shop ʃɒp n. 商店
short ʃɔːrt adj. 短的；矮的
should ʃʊd v. 应该
shouldn't ˈʃʊdnt v. 不应该（should not）
shout ʃaʊt v. 喊叫
show ʃəʊ v. 展示；给……看
shut ʃʌt v. 关上
sibling ˈsɪblɪŋ n. 兄弟姐妹
sick sɪk adj. 恶心的；生病的
side saɪd n. 边；侧面
sign saɪn v. 签名；n. 标志
sign-in ˈsaɪnɪn n. 登录；签到
silence ˈsaɪləns n. 沉默；安静
silk sɪlk n. 丝绸
simple ˈsɪmpl adj. 简单的
since sɪns prep. 自从；conj. 因为
sing sɪŋ v. 唱歌
singer ˈsɪŋər n. 歌手
sink sɪŋk v. 下沉；n. 水槽
sister ˈsɪstər n. 姐姐；妹妹
sit sɪt v. 坐
six sɪks num. 六
sixteen ˌsɪksˈtiːn num. 十六
sixty ˈsɪksti num. 六十
skate skeɪt n. 溜冰鞋；v. 滑冰
skin skɪn n. 皮肤
skinny ˈskɪni adj. 极瘦的；皮包骨的
sky skaɪ n. 天空
sleep sliːp v. 睡觉；n. 睡眠
sleigh sleɪ n. 雪橇
sloth sləʊθ n. 树懒；懒惰
slow sləʊ adj. 慢的
small smɔːl adj. 小的
smell smel n. 气味；v. 闻
smile smaɪl v. 微笑
smoothie ˈsmuːði n. 果昔；水果奶昔
SMS ˌesemˈes n. 短信
snorkeling ˈsnɔːrkəlɪŋ n. 浮潜
snow snəʊ n. 雪
snowman ˈsnəʊmæn n. 雪人
so səʊ adv. 这么；所以
sock sɒk n. 袜子
sofa ˈsəʊfə n. 沙发
sold səʊld v. 卖（sell 的过去式）
soldier ˈsəʊldʒər n. 士兵
some sʌm adj. 一些
something ˈsʌmθɪŋ pron. 某物
sometime ˈsʌmtaɪm adv. 在某个时候；改天
sometimes ˈsʌmtaɪmz adv. 有时
son sʌn n. 儿子
song sɒːŋ n. 歌曲
soon suːn adv. 很快
sorry ˈsɒri adj. 抱歉的；对不起；难过的
sound saʊnd n. 声音
soundtrack ˈsaʊndtræk n. 电影原声；配乐
soup suːp n. 汤
south saʊθ n. 南方
spam spæm n. 垃圾邮件；v. 发送垃圾邮件
speak spiːk v. 说话
special ˈspeʃl adj. 特别的
speech spiːtʃ n. 讲话；演讲
speed spiːd n. 速度
spend spend v. 花费；度过
spent spent v. 花费（spend 的过去式）
spice spaɪs n. 香料
spicy ˈspaɪsi adj. 辣的；辛辣的
spider ˈspaɪdər n. 蜘蛛
splash splæʃ v. 溅起水花；n. 水花
spoiler ˈspɔɪlər n. 剧透
spoke spəʊk v. 说话（speak 的过去式）
spoon spuːn n. 勺子
sport spɔːrt n. 体育；运动
spring sprɪŋ n. 春天
square skweər n. 正方形；adj. 正方形的
stamp stæmp n. 邮票
stand stænd v. 站立
stapler ˈsteɪplər n. 订书机
star stɑːr n. 星星
start stɑːrt v. 开始；n. 开始
station ˈsteɪʃn n. 车站
stay steɪ v. 停留；保持
step step n. 脚步；台阶
still stɪl adv. 仍然；还；adj. 静止的
stone stəʊn n. 石头
stood stʊd v. 站立（stand 的过去式）
stop stɒp v. 停止；n. 车站
store stɔːr v. 存放；n. 商店
storm stɔːrm n. 暴风雨
story ˈstɔːri n. 故事
strange streɪndʒ adj. 奇怪的
stream striːm n. 小溪
streamer ˈstriːmər n. 主播；彩带
streaming ˈstriːmɪŋ n. 流媒体；在线播放
street striːt n. 街道
stress stres n. 压力
stressed strest adj. 压力大的；焦虑的；v. 强调（stress 的过去式和过去分词）
stressful ˈstresfl adj. 压力大的；令人紧张的
striker ˈstraɪkər n. （足球）前锋；罢工者
stroller ˈstrəʊlər n. 婴儿车
strong strɒːŋ adj. 强壮的；强烈的
stuck stʌk adj. 卡住的
student ˈst(j)uːdnt n. 学生
study ˈstʌdi v. 学习；n. 研究
success səkˈses n. 成功
such sʌtʃ adj. 这样的
sugar ˈʃʊɡər n. 糖
summer ˈsʌmər n. 夏天
sun sʌn n. 太阳
Sunday ˈsʌndeɪ n. 星期日；星期天
sunlight ˈsʌnlaɪt n. 阳光
sunscreen ˈsʌnskriːn n. 防晒霜
sure ʃʊər adj. 确定的
surface ˈsɜːrfɪs n. 表面
surprise sərˈpraɪz n. 惊喜；v. 使惊讶
swan swɒn n. 天鹅
sweatshirt ˈswetʃɜːrt n. 运动衫；卫衣
sweet swiːt adj. 甜的；温馨的；n. 糖果
swim swɪm v. 游泳
swimmer ˈswɪmər n. 游泳者
swipe swaɪp v. 滑动（屏幕）；刷（卡）
Switzerland ˈswɪtsərlənd n. 瑞士
table ˈteɪbl n. 桌子
tablet ˈtæblət n. 药片；平板电脑
taco ˈtækəʊ/ˈtɑːkoʊ n. 墨西哥玉米卷
take teɪk v. 拿；花费
takeaway ˈteɪkəweɪ n. 外卖；外卖餐馆；adj. 外带的
takeout ˈteɪkaʊt n. 外卖
talk tɔːk v. 谈话；n. 谈话
tall tɔːl adj. 高的
tap tæp n. 水龙头；v. 轻敲
task taːsk n. 任务
taste teɪst n. 味道；v. 尝起来
tattoo təˈtuː/tæˈtuː n. 文身；v. 文身
taxi ˈtæksi n. 出租车
tea tiː n. 茶
teach tiːtʃ v. 教
teacher ˈtiːtʃər n. 老师
team tiːm n. 队；组
tear tɪər n. 眼泪
teddy ˈtedi n. 泰迪熊；玩具熊
teen tiːn n. 青少年；adj. 青少年的
television ˈtelɪvɪʒn n. 电视
tell tel v. 告诉
ten ten num. 十
tend tend v. 往往
tent tent n. 帐篷
test test n. 测试；v. 检测
than ðæn conj. 比
thank θæŋk v. 感谢；n. 感谢
Thanksgiving ˌθæŋksˈɡɪvɪŋ n. 感恩节
that ðæt pron. 那个；那
the ðə art. （特指）这，那
their ðeər pron. 他们的
them ðem pron. 他们
then ðen adv. 然后；那时
there ðeər adv. 那里；有（there is）
these ðiːz pron. 这些
they ðeɪ pron. 他们
thick θɪk adj. 厚的
thief θiːf n. 小偷
thin θɪn adj. 薄的；瘦的
thing θɪŋ n. 东西；事情
think θɪŋk v. 想；认为
thirsty ˈθɜːrsti adj. 口渴的；渴的
thirteen ˌθɜːrˈtiːn num. 十三
thirty ˈθɜːrti num. 三十
this ðɪs pron. 这个；这
those ðəʊz pron. 那些
thousand ˈθaʊznd num. 千
three θriː num. 三
through θruː prep. 穿过
throw θrəʊ v. 扔
thunder ˈθʌndər n. 雷声
Thursday ˈθɜːrzdeɪ n. 星期四
thx θæŋks int. 谢谢（thanks 的缩写）
ticket ˈtɪkɪt n. 票
tight taɪt adj. 紧的
tights taɪts n. 连裤袜；紧身裤
time taɪm n. 时间
tiny ˈtaɪni adj. 微小的
tired ˈtaɪərd adj. 疲倦的；累的
to tuː prep. 到；向
today təˈdeɪ adv. 今天
together təˈɡeðər adv. 一起
toilet ˈtɔɪlət n. 厕所；洗手间
tomato təˈmɑːtəʊ/təˈmeɪtoʊ n. 西红柿
tomorrow təˈmɒrəʊ adv. 明天
tonight təˈnaɪt adv. 今晚
too tuː adv. 也；太
took tʊk v. 拿；花费（take 的过去式）
tooth tuːθ n. 牙齿
top tɒp n. 顶部
torch tɔːrtʃ n. 手电筒；火把；火炬
total ˈtəʊtl n. 总数；adj. 总的
touch tʌtʃ v. 触摸；感动
toward təˈwɔːd/tɔːrd prep. 朝；向
tower ˈtaʊər n. 塔
town taʊn n. 城镇
toy tɔɪ n. 玩具
traffic ˈtræfɪk n. 交通
trailer ˈtreɪlər n. 拖车；预告片
train treɪn n. 火车；v. 训练
travel ˈtrævl v. 旅行
tree triː n. 树
trench trentʃ n. 沟渠
trick trɪk n. 戏法；诡计；v. 欺骗
trip trɪp n. 旅行
troll trəʊl n. （故事里的）巨怪；网上故意捣乱的人
trouble ˈtrʌbl n. 麻烦
true truː adj. 真的
trust trʌst n. 信任；v. 信任
truth truːθ n. 真相；事实
try traɪ v. 尝试
Tuesday ˈt(j)uːzdeɪ n. 星期二
turn tɜːrn v. 转动；变成；n. 轮到的机会
TV ˌtiːˈviː n. 电视
twelve twelv num. 十二
twenty ˈtwenti num. 二十
twice twaɪs adv. 两次
two tuː num. 二
ugh ʌɡ int. 呃（表示厌恶或不快）
ugly ˈʌɡli adj. 丑的
UK ˌjuːˈkeɪ n. 英国
umbrella ʌmˈbrelə n. 雨伞
UN ˌjuːˈen n. 联合国
uncle ˈʌŋkl n. 叔叔；舅舅
uncommon ʌnˈkɒmən adj. 不寻常的
under ˈʌndər prep. 在……下面
understand ˌʌndərˈstænd v. 理解；明白
unfollow ʌnˈfɒləʊ v. 取消关注
university ˌjuːnɪˈvɜːrsəti n. 大学
until ənˈtɪl prep. 直到；conj. 直到
up ʌp adv. 向上
upload ˌʌpˈləʊd v. 上传
us ʌs pron. 我们
use juːz v. 使用
useful ˈjuːsfl adj. 有用的
username ˈjuːzərneɪm n. 用户名
usually ˈjuːʒuəli adv. 通常
vaccine ˈvæksiːn/vækˈsiːn n. 疫苗
valley ˈvæli n. 山谷
vase vɑːz/veɪs n. 花瓶
vegetable ˈvedʒtəbl n. 蔬菜
very ˈveri adv. 很；非常
view vjuː n. 景色；看法
village ˈvɪlɪdʒ n. 村庄
violin ˌvaɪəˈlɪn n. 小提琴
visit ˈvɪzɪt v. 拜访；参观；n. 参观
visitor ˈvɪzɪtər n. 参观者；来访者
vlogger ˈvlɒːɡər n. 视频博主
voice vɔɪs n. 声音；嗓音
volcano vɒlˈkeɪnəʊ n. 火山
vote vəʊt v. 投票；n. 选票
waffle ˈwɒfl n. 华夫饼；v. 说废话
wait weɪt v. 等待
wake weɪk v. 醒来
Wales weɪlz n. 威尔士
walk wɔːk v. 走；n. 散步
wall wɔːl n. 墙
wand wɒnd n. 魔杖；细棒
want wɒnt v. 想要
war wɔːr n. 战争
warm wɔːrm adj. 温暖的；暖和的
was wɒz/wʌz v. 是（be 的过去式）
wash wɒʃ v. 洗
wasn't ˈwɒznt/ˈwʌznt v. 不是（was not）
watch wɒtʃ v. 观看；n. 手表
water ˈwɔːtər n. 水
way weɪ n. 路；方法
we wiː pron. 我们
weak wiːk adj. 弱的
wear weər v. 穿；戴
weather ˈweðər n. 天气
web web n. 网；蜘蛛网
website ˈwebsaɪt n. 网站
wedding ˈwedɪŋ n. 婚礼
Wednesday ˈwenzdeɪ n. 星期三
week wiːk n. 星期；周
weekend ˌwiːkˈend/ˈwiːkend n. 周末
weight weɪt n. 重量
weird wɪərd adj. 奇怪的；怪异的
well wel adv. 好；int. 好吧；n. 井
went went v. 去（go 的过去式）
were wɜːr v. 是（be 的过去式）
weren't wɜːnt/wɜːrnt v. 不是（were not）
west west n. 西方；西；adj. 西方的
wet wet adj. 湿的
whale weɪl n. 鲸
what wɒt/wʌt pron. 什么
wheat wiːt n. 小麦
when wen adv. 什么时候；conj. 当……时
where weər adv. 哪里
which wɪtʃ pron. 哪个
while waɪl conj. 当……的时候；n. 一会儿
white waɪt adj. 白色的
who huː pron. 谁
whole həʊl adj. 整个的
why waɪ adv. 为什么
wife waɪf n. 妻子
Wi-Fi ˈwaɪfaɪ n. 无线网络
wifi ˈwaɪfaɪ n. 无线网络
will wɪl v. 将要；会
willing ˈwɪlɪŋ adj. 愿意的
win wɪn v. 赢
wind wɪnd n. 风
window ˈwɪndəʊ n. 窗户
wing wɪŋ n. 翅膀
winner ˈwɪnər n. 获胜者
winter ˈwɪntər n. 冬天
wish wɪʃ v. 希望；n. 愿望
with wɪð prep. 和……一起；带有
without wɪˈðaʊt prep. 没有
woke wəʊk v. 醒来（wake 的过去式）
woman ˈwʊmən n. 女人
wonderful ˈwʌndərfl adj. 极好的
won't wəʊnt v. 不会（will not）
wood wʊd n. 木头
wooden ˈwʊdn adj. 木制的
word wɜːrd n. 单词；话
work wɜːrk v. 工作；n. 工作
worker ˈwɜːrkər n. 工人
workout ˈwɜːrkaʊt n. 锻炼；健身
worksheet ˈwɜːrkʃiːt n. 练习题
world wɜːrld n. 世界
worry ˈwʌri v. 担心
would wʊd v. 将；愿意
wouldn't ˈwʊdnt v. 不会（would not）
wound wuːnd n. 伤口；v. 使受伤
write raɪt v. 写
wrong rɒːŋ adj. 错误的；错的
wrote rəʊt v. 写（write 的过去式）
ya jə pron. 你；你们（you 的口语）
y'all jɔːl pron. 你们大家（口语）
year jɪər n. 年
yellow ˈjeləʊ adj. 黄色的；n. 黄色
yes jes int. 是；是的
yesterday ˈjestərdeɪ adv. 昨天
yet jet adv. 还；尚
yogurt ˈjɒɡət/ˈjoʊɡərt n. 酸奶
you juː pron. 你；你们
young jʌŋ adj. 年轻的
your jɔː/jʊr pron. 你的
yourself jɔːˈself/jʊrˈself pron. 你自己
zero ˈzɪərəʊ/ˈzɪroʊ num. 零
zombie ˈzɒmbi n. 僵尸；丧尸
zoo zuː n. 动物园
zucchini zuˈkiːni n. 西葫芦
`
  .trim()
  .split('\n');
