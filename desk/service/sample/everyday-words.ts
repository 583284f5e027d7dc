/** The easy words that are spoken in the clips. They stand in no book, but can be looked up. */
export const everydayWords = `
a art. 一个
above prep. 在……上方
afternoon n. 下午
again adv. 又；再一次
all pron. 全部
almost adv. 几乎
always adv. 总是
an art. 一个
and conj. 和；然后
are v. 是（be 的现在式）
around prep. 围绕；在周围
as conj. 像；当……时
at prep. 在（某处、某时）
awake adj. 醒着的
away adv. 离开；远离
back adv. 回来；n. 背部
balloon n. 气球
be v. 是；存在
been v. 是（be 的过去分词）
begin v. 开始
big adj. 大的
bill n. 账单；纸币
bird n. 鸟
block v. 挡住；n. 街区
boat n. 小船
bread n. 面包
breathe v. 呼吸
bridge n. 桥
bright adj. 明亮的
bring v. 带来
build v. 建造
by prep. 在……旁；被
cactus n. 仙人掌
cake n. 蛋糕
can v. 能；可以
cat n. 猫
city n. 城市
clean adj. 干净的
clear adj. 清楚的；晴朗的
climb v. 爬
close v. 关上；adj. 近的
cold adj. 冷的
come v. 来
dare v. 敢
dark adj. 黑暗的
day n. 天；白天
dear adj. 亲爱的
deep adj. 深的
did v. 做（do 的过去式）
do v. 做
dog n. 狗
don't v. 不（do not）
down adv. 向下
drop v. 落下；n. 一滴
duck n. 鸭子
eighty num. 八十
enough adj. 足够的
even adv. 甚至
ever adv. 曾经；究竟
every adj. 每个
everyone pron. 每个人
eye n. 眼睛
far adv. 远
feel v. 感觉
fell v. 落下（fall 的过去式）
fire n. 火
firefly n. 萤火虫
first adj. 第一的；adv. 首先
fish n. 鱼
five num. 五
flower n. 花
fly v. 飞
for prep. 为了；给
forest n. 森林
friend n. 朋友
from prep. 从；来自
frozen adj. 冻住的
full adj. 满的
get v. 得到；变得
give v. 给
glass n. 玻璃；玻璃杯
glasses n. 眼镜
go v. 去
golden adj. 金色的
gone v. 离开（go 的过去分词）
good adj. 好的
goodbye int. 再见
grandma n. 奶奶；外婆
grandpa n. 爷爷；外公
great adj. 伟大的；很棒的
green adj. 绿色的
ground n. 地面
happy adj. 快乐的
has v. 有（have 的现在式）
hat n. 帽子
have v. 有
he pron. 他
hear v. 听见
heart n. 心
hello int. 你好
her pron. 她的；她
here adv. 这里
hidden adj. 隐藏的
hill n. 小山
his pron. 他的
hold v. 握住；举行
home n. 家
hour n. 小时
house n. 房子
how adv. 怎样；多么
hurry v. 赶快
i pron. 我
icy adj. 结冰的
idea n. 主意
in prep. 在……里
into prep. 进入
is v. 是（be 的现在式）
island n. 岛
it pron. 它
its pron. 它的
jump v. 跳
just adv. 只；刚刚
keep v. 保持；保留
kitten n. 小猫
know v. 知道；认识
ladder n. 梯子
lake n. 湖
lamp n. 灯
last adj. 最后的；v. 持续
let v. 让
let's v. 让我们（let us）
light n. 光；灯
like v. 喜欢；prep. 像
listen v. 听
little adj. 小的
long adj. 长的
look v. 看
low adj. 低的
make v. 制作；使
man n. 男人
many adj. 许多
map n. 地图
me pron. 我
midnight n. 午夜
moment n. 片刻；时刻
moon n. 月亮
more adj. 更多的
morning n. 早晨
move v. 移动
my pron. 我的
need v. 需要
neighbor n. 邻居
never adv. 从不
next adj. 下一个
night n. 夜晚
no adv. 不；adj. 没有
nobody pron. 没有人
north n. 北方
not adv. 不
now adv. 现在
o'clock adv. ……点钟
of prep. ……的
off adv. 离开；关掉
oh int. 哦
old adj. 老的；旧的
on prep. 在……上
once adv. 一次；从前
one num. 一
only adv. 只
our pron. 我们的
out adv. 出去；在外
over prep. 越过；在……上方
paper n. 纸
penguin n. 企鹅
perfect adj. 完美的
planet n. 行星
play v. 玩；演奏
please int. 请
pond n. 池塘
promise v. 答应；n. 诺言
pull v. 拉
put v. 放
quiet adj. 安静的
rabbit n. 兔子
rain n. 雨；v. 下雨
ready adj. 准备好的
right adj. 对的；右边的
ring v. 响；n. 戒指
river n. 河
rocket n. 火箭
roof n. 屋顶
rope n. 绳子
run v. 跑
same adj. 相同的
saturn n. 土星
sea n. 海
seat n. 座位
secret n. 秘密
see v. 看见
seen v. 看见（see 的过去分词）
send v. 发送
shall v. 将；要不要
share v. 分享
she pron. 她
sheep n. 绵羊
shine v. 发光；照耀
ship n. 船
shop n. 商店
short adj. 短的；矮的
show v. 展示；给……看
sing v. 唱歌
six num. 六
skate n. 溜冰鞋；v. 滑冰
sky n. 天空
sleep v. 睡觉
small adj. 小的
smile v. 微笑
snow n. 雪
snowman n. 雪人
so adv. 这么；所以
something pron. 某物
soon adv. 很快
south n. 南方
splash v. 溅起水花
spring n. 春天
stand v. 站立
star n. 星星
step n. 脚步；台阶
still adv. 仍然；adj. 静止的
stone n. 石头
stop v. 停止
storm n. 暴风雨
story n. 故事
stream n. 小溪
street n. 街道
strong adj. 强壮的；强烈的
stuck adj. 卡住的
sun n. 太阳
swim v. 游泳
take v. 拿；花费
tall adj. 高的
tell v. 告诉
that pron. 那个
the art. 这；那
their pron. 他们的
them pron. 他们
then adv. 然后
there adv. 那里
they pron. 他们
this pron. 这个
thousand num. 千
three num. 三
through prep. 穿过
throw v. 扔
tight adj. 紧的
time n. 时间
to prep. 到；向
today adv. 今天
tomorrow adv. 明天
tonight adv. 今晚
tower n. 塔
train n. 火车；v. 训练
tree n. 树
try v. 尝试
turn v. 转动；n. 轮到的机会
two num. 二
umbrella n. 雨伞
under prep. 在……下面
up adv. 向上
us pron. 我们
valley n. 山谷
very adv. 非常
view n. 景色；看法
village n. 村庄
wait v. 等待
want v. 想要
warm adj. 温暖的
was v. 是（be 的过去式）
watch v. 观看；n. 手表
water n. 水
way n. 路；方法
we pron. 我们
wear v. 穿；戴
well adv. 好；n. 井
whale n. 鲸
what pron. 什么
wheat n. 小麦
where adv. 哪里
who pron. 谁
whole adj. 整个的
will v. 将要
wind n. 风
window n. 窗户
winter n. 冬天
wish v. 希望；n. 愿望
with prep. 和……一起；带有
worry v. 担心
would v. 将；愿意
year n. 年
yet adv. 还；尚
you pron. 你
your pron. 你的
`
  .trim()
  .split('\n');
