/** Common phrases and sentences, and names of places, with their translations. */
export const everydayPhrases = `
A bottle of water | 一瓶水
A cup of tea | 一杯茶
A glass of water | 一杯水
A lot of | 许多
A pair of | 一双；一对
A piece of cake | 一块蛋糕；小菜一碟
A quarter | 一刻钟；四分之一
Above all | 最重要的是
After class | 下课后
After you | 您先请
Air conditioner | 空调
Air quality | 空气质量
All right | 好的；没事
Amusement park | 游乐园
Anything else? | 还有别的吗？
Apple pie | 苹果派
April Fool's Day | 愚人节
Arbor Day | 植树节
Are you hungry? | 你饿了吗？
Are you kidding? | 你在开玩笑吧？
Are you OK? | 你没事吧？
Are you ready? | 你准备好了吗？
Are you sure? | 你确定吗？
As far as | 就……而言；远至
As usual | 像往常一样
As well as | 以及；和……一样好
At home | 在家
At table | 在吃饭
At the age of | 在……岁时
At the beginning | 在开始的时候
At the corner | 在拐角处
At the same time | 同时
At the weekend | 在周末
Baby's breath | 满天星
Back seat | 后座
Bad luck | 坏运气；真倒霉
Bad news | 坏消息
Ball game | 球赛
Bank card | 银行卡
Bank clerk | 银行职员
Be addicted to | 沉迷于；对……上瘾
Be allowed to | 被允许
Be angry with | 生……的气
Be back | 回来了
Be bad for | 对……有害
Be born | 出生
Be busy with | 忙于
Be careful | 小心；当心
Be famous for | 因……而出名
Be friendly to | 对……友好
Be good for | 对……有好处
Be in charge | 负责
Be known as | 被称为；作为……而出名
Be late for | 迟到
Be made in | 在……制造
Be made of | 由……制成
Be patient | 耐心点
Be popular with | 受……欢迎
Be proud of | 为……感到自豪
Be quiet | 安静
Be sick | 生病；呕吐
Be sorry for | 为……感到抱歉；为……难过
Be strict with | 对……要求严格
Be surprised at | 对……感到惊讶
Be worried about | 为……担心
Be yourself | 做你自己
Bedside table | 床头柜
Beef noodles | 牛肉面
Beijing Opera | 京剧
Best man | 伴郎
Best wishes | 最美好的祝愿
Big Ben | 大本钟
Big brother | 哥哥
Big Dipper | 北斗七星
Big tree | 大树
Birthday card | 生日贺卡
Birthday party | 生日聚会
Black coffee | 黑咖啡
Board game | 桌游
Boarding pass | 登机牌
Book store | 书店
Both ... and ... | 既……又……
Brain-teaser | 脑筋急转弯
Break down | 出故障；崩溃；分解
Break into | 强行闯入
Break out | 爆发
Break the rules | 违反规则
Break up | 分手；打碎
Bring about | 引起；导致
Bring back | 带回来；使想起
Bring out | 拿出；推出
Bring up | 抚养；提出
Bronze medal | 铜牌
Brush my teeth | 刷牙
Bus driver | 公交车司机
Bus station | 汽车站
Business class | 商务舱
By bike | 骑自行车
By chance | 偶然；碰巧
By mistake | 错误地；无意中
By the way | 顺便说一下
Bye bye | 拜拜
Call back | 回电话
Call for | 需要；要求
Call me | 给我打电话
Call off | 取消
Call on | 拜访；号召
Call the police | 报警
Call up | 打电话给；使想起
Can I help you? | 我能帮你吗？
Can you help me? | 你能帮我吗？
Cardboard box | 纸箱
Carry on | 继续
Carry out | 执行；实施
Catch fire | 着火
Catch the bus | 赶公交车
Catch up | 赶上
Central heating | 暖气；集中供暖
Certificate of merit | 奖状
Check in | 登记入住；办理登机手续
Check out | 结账离开；退房；查看
Cheer up | 振作起来；高兴起来
Cherry tree | 樱桃树；樱花树
Chicken leg | 鸡腿
Chicken wing | 鸡翅
Children's Day | 儿童节
Chopping board | 砧板；菜板
Christmas carol | 圣诞歌
Christmas Eve | 平安夜
Class teacher | 班主任
Clean up | 打扫干净
Close the door | 关门
Close your books | 合上书
Clothes shop | 服装店
Colour in | 涂色
Come about | 发生
Come along | 一起来
Come back | 回来
Come down | 下来；下降
Come in | 请进
Come on | 快点；加油
Come out | 出来；出版
Come to | 来到；总共是
Come up | 走过来；被提出
Come up with | 想出；提出
Comic book | 漫画书
Computer game | 电脑游戏
Computer memory | 内存
Computer room | 电脑室
Congratulations | 祝贺你
Contact lens | 隐形眼镜
Convenience store | 便利店
Cooking oil | 食用油
Cotton ball | 棉球
Could you please | 请你……好吗？
Count down | 倒数；倒计时
Cover letter | 求职信
Credit card | 信用卡
Cross the road | 过马路
Cross the street | 过马路
Customer service | 客服；客户服务
Cut corners | 偷工减料；抄近路
Cut down | 砍倒；减少
Cut in | 插嘴；插队
Cut in line | 插队
Cut it out | 别闹了
Cut off | 切断；切掉
Cut up | 切碎
Daily life | 日常生活
Dark blue | 深蓝色
Day by day | 一天天地
Deal with | 处理；应对
Dear friend | 亲爱的朋友
Debit card | 借记卡；储蓄卡
Decimal point | 小数点
Dental floss | 牙线
Department store | 百货商店
Dining hall | 食堂
Disabled person | 残疾人
Do good | 行善；做好事
Do homework | 做作业
Do housework | 做家务
Do sports | 做运动
Do the dishes | 洗碗
Do the laundry | 洗衣服
Do well in | 在……方面做得好
Do you like it? | 你喜欢它吗？
Do you mind? | 你介意吗？
Don't be afraid | 别害怕
Don't be late | 别迟到
Don't cry | 别哭
Don't do that | 别那样做
Don't forget | 别忘了
Don't give up | 不要放弃
Don't mention it | 不客气
Don't move | 别动
Don't touch | 别碰
Don't worry | 别担心
Done for | 完蛋了
Double Ninth Festival | 重阳节
Down jacket | 羽绒服
Draw up | 制定；起草
Drawing board | 画板
Dress up | 打扮
Driver's license | 驾照；驾驶证
Drop by | 顺便来访
Drop in | 顺便拜访
Drop off | 让……下车；减少
Drop out | 退学；退出
Dung beetle | 屎壳郎
Dye one's hair | 染发
Each other | 互相
Easter egg | 复活节彩蛋
Eat out | 在外面吃饭
Eat up | 吃光
Eiffel Tower | 埃菲尔铁塔
Either ... or ... | 要么……要么……
Elder brother | 哥哥
Elder sister | 姐姐
Electric heater | 电暖器
Emergency exit | 紧急出口；安全出口
Emergency room | 急诊室；急诊
End up | 最终成为；以……告终
English class | 英语课
English teacher | 英语老师
Enjoy your meal | 祝你用餐愉快
Enjoy yourself | 祝你玩得开心
Environmental protection | 环境保护
Every day | 每天
Except that | 除了；只是
Excuse me | 打扰一下；请问
Exercise book | 练习本；本子
Eye drops | 眼药水
Eye shadow | 眼影
Face mask | 面膜；口罩
Fall asleep | 睡着
Fall behind | 落后
Fall down | 跌倒；倒塌
Fall ill | 生病
Fall in love | 坠入爱河
Family member | 家庭成员
Family tree | 家谱
Fast food | 快餐
Father Christmas | 圣诞老人
Feel like | 想要；感觉像
Feel sorry for | 同情；为……难过
Ferris wheel | 摩天轮
Figure out | 弄清楚；想出
Fill in | 填写
Fill out | 填写
Fill up | 装满；加满
Final exam | 期末考试
Find out | 查明；弄清
First class | 头等舱
First half | 上半场；前半部分
Fishing rod | 鱼竿
Fitting room | 试衣间
Flat tire | 爆胎
Flight attendant | 空乘；空姐
Flower shop | 花店
Focus on | 专注于；集中于
Football match | 足球比赛
For a while | 一会儿
Forbidden City | 故宫；紫禁城
French fries | 薯条
French horn | 圆号
Fried dough stick | 油条
Fried egg | 煎蛋
Front desk | 前台
Fruit salad | 水果沙拉
Full-time job | 全职工作
Gas stove | 煤气灶；燃气灶
Genetic mutation | 基因突变
Get a fright | 吓了一跳
Get a haircut | 剪头发；理发
Get along with | 与……相处
Get away | 逃脱；离开
Get back | 回来；取回
Get engaged | 订婚
Get in | 进去；上车
Get into | 进入；陷入
Get married | 结婚
Get off | 下车
Get on | 上车
Get on with | 与……相处；继续做
Get out | 出去
Get over | 克服；恢复过来
Get promoted | 升职
Get stuck | 被困住；卡住
Get to | 到达
Get together | 聚会；相聚
Get up | 起床
Get well soon | 早日康复
Giant panda | 大熊猫
Give away | 赠送；泄露
Give back | 归还
Give in | 屈服；让步
Give out | 分发
Give up | 放弃
Given name | 名字
Glad to meet you | 很高兴认识你
Go ahead | 请便；继续吧
Go along | 沿着……走
Go bad | 变质；变坏
Go by | 流逝；经过
Go crazy | 抓狂；发疯
Go down | 下降；下去
Go for it | 加油；去争取吧
Go hiking | 去远足
Go off | 响起；爆炸；离开
Go on | 继续；发生
Go out | 出门；出去；熄灭
Go over | 复习；仔细检查
Go shopping | 去购物
Go skiing | 去滑雪
Go straight | 直走
Go straight ahead | 一直往前走
Go straight on | 一直往前走
Go swimming | 去游泳
Go to bed | 去睡觉
Go to court | 打官司；上法庭
Go to school | 去上学
Go to war | 打仗
Go together | 一起去
Go up | 上升；上去
Go upstairs | 上楼
Go wrong | 出错；出毛病
Gold fish | 金鱼
Golden retriever | 金毛
Good boy | 好孩子
Good day | 你好；日安
Good for you | 你真棒
Good friend | 好朋友
Good girl | 好姑娘
Good idea | 好主意
Good job | 干得好
Good looks | 美貌；颜值
Good luck | 祝你好运
Good luck to you | 祝你好运
Good night | 晚安
Good night, mom | 晚安，妈妈
Grandma and grandpa | 爷爷奶奶
Greeting card | 贺卡
Grow up | 长大
Guess what | 猜猜看
Guide dog | 导盲犬
Guinea pig | 豚鼠
Hair dryer | 吹风机
Hair loss | 脱发
Half past | ……点半
Hand in | 上交
Hand out | 分发
Hang in there | 坚持住
Hang on | 等一下；坚持住
Hang out | 闲逛；一起玩
Hang up | 挂断电话；挂起来
Happy birthday | 生日快乐
Happy Mother's Day | 母亲节快乐
Happy New Year | 新年快乐
Happy Teachers' Day | 教师节快乐
Hard-boiled egg | 水煮蛋
Have a crush on | 暗恋
Have a fever | 发烧
Have a good time | 玩得开心；过得愉快
Have a good trip | 旅途愉快
Have a good weekend | 周末愉快
Have a headache | 头痛
Have a meal | 吃饭
Have a nice day | 祝你有美好的一天
Have a party | 开派对
Have a picnic | 去野餐
Have a rest | 休息一下
Have a seat | 请坐
Have an injection | 打针
Have breakfast | 吃早饭
Have fun | 玩得开心
Have lunch | 吃午饭
Have no choice | 别无选择；无奈
Hay fever | 花粉症
Hear from | 收到……的来信
Heavy rain | 大雨
Hello | 你好
Help me | 帮帮我
Help out | 帮忙
Help yourself | 请自便；请随便吃
Here it is | 在这里；给你
Here we are | 我们到了
Here you are | 给你
Here you go | 给你
High school | 高中
High-speed train | 高铁
Hip hop | 嘻哈音乐
Ho Chi Minh City | 胡志明市
Hold hands | 牵手
Hold on | 等一等；别挂断
Hold on, please | 请稍等；请别挂断
Hold out | 伸出；坚持
Hold tight | 抓紧
Hold up | 举起；延误
Hot chocolate | 热巧克力
Housing estate | 小区；住宅区
How about you? | 你呢？
How are you? | 你好吗？
How are you doing? | 你最近怎么样？
How can I get there? | 我怎么去那里？
How do you go to school? | 你怎么去上学？
How do you spell it? | 它怎么拼写？
How far? | 多远？
How is the weather? | 天气怎么样？
How many? | 多少？
How much? | 多少钱？
How much is it? | 多少钱？
How often? | 多久一次？
How old are you? | 你多大了？
How soon? | 多久以后？
How's it going? | 最近怎么样？
Hurry up | 快点
I agree | 我同意
I beg your pardon | 请再说一遍；对不起
I can't wait | 我等不及了
I don't care | 我不在乎
I don't know | 我不知道
I don't like it | 我不喜欢它
I don't think so | 我不这么认为
I don't understand | 我不明白
I feel sick | 我觉得不舒服
I forgot | 我忘了
I have no idea | 我不知道
I hope not | 但愿不是
I like it | 我喜欢它
I love you | 我爱你
I mean it | 我是认真的
I miss you | 我想你
I need help | 我需要帮助
I promise | 我保证
I see | 我明白了
I think so | 我想是的
I understand | 我明白
I'd like | 我想要
I'd love to | 我很乐意
I'm a student | 我是学生
I'm afraid not | 恐怕不行
I'm afraid so | 恐怕是的
I'm coming | 我来了
I'm fine | 我很好
I'm from China | 我来自中国
I'm full | 我吃饱了
I'm glad to hear that | 听到这个我很高兴
I'm hungry | 我饿了
I'm just looking | 我只是看看
I'm late | 我迟到了
I'm lost | 我迷路了
I'm not sure | 我不确定
I'm so sorry | 真对不起
I'm sorry | 对不起
I'm sorry to hear that | 听到这个我很难过
I'm thirsty | 我渴了
I'm tired | 我累了
In a daze | 发呆
In a mess | 乱七八糟
In case | 以防；万一
In case of | 万一发生
In class | 在课堂上
In conclusion | 总之；综上所述
In English | 用英语
In general | 总的来说
In need | 有困难的；需要帮助的
In order | 按顺序；整齐
In person | 亲自
In spite of | 尽管
In surprise | 惊讶地
In the front of | 在……的前部
In the morning | 在早上
In the sun | 在阳光下
In this way | 用这种方法
In trouble | 有麻烦；处于困境
Incoming call | 来电
Input method | 输入法
Instead of | 而不是；代替
Intellectual property | 知识产权
Is it far? | 远吗？
Is that so? | 是这样吗？
It depends | 看情况
It doesn't matter | 没关系
It's cold | 天气很冷
It's delicious | 真好吃
It's hot | 天气很热
It's my pleasure | 这是我的荣幸
It's my turn | 轮到我了
It's nothing | 没什么
It's okay | 没事
It's raining | 下雨了
It's time to | 该……了
It's up to you | 由你决定
It's your turn | 轮到你了
Job interview | 求职面试
Keep a diary | 写日记
Keep away from | 远离；避开
Keep going | 坚持下去
Keep in touch | 保持联系
Keep off the grass | 请勿践踏草地
Keep on | 继续；坚持
Keep trying | 继续努力
Keep up | 保持；坚持
Kiwi fruit | 猕猴桃
Knock down | 撞倒；击倒
Kung fu | 功夫
Laboratory test | 化验
Ladies and gentlemen | 女士们先生们
Last month | 上个月
Last term | 上学期
Last week | 上周；上星期
Laugh at | 嘲笑
Lay off | 解雇
Leading man | 男主角
Leaning Tower of Pisa | 比萨斜塔
Learn by heart | 背下来
Leave a message | 留言
Leave alone | 不打扰；让……独自待着
Leave behind | 留下；忘带
Leave early | 早退
Leave for | 动身前往
Leave me alone | 别烦我
Less than | 少于；不到
Let alone | 更不用说
Let down | 使失望
Let in | 让……进来
Let me go | 放开我；让我走
Let me help you | 让我帮你
Let me know | 告诉我
Let me try | 让我试试
Let out | 放出；发出
Let's begin | 我们开始吧
Let's eat | 我们吃饭吧
Let's go | 我们走吧
Let's play | 我们一起玩吧
License plate | 车牌
Life span | 寿命
Light blue | 浅蓝色；淡蓝色
Light green | 浅绿色
Line up | 排队
Listen carefully | 仔细听
Little brother | 弟弟
Little girl | 小姑娘；小女孩
Little sister | 妹妹
Live on | 以……为生；以……为食
Lock down | 封锁
Log in | 登录
Log out | 退出登录；注销
Long johns | 秋裤
Long time no see | 好久不见
Look after | 照顾
Look around | 环顾四周；四处看看
Look at | 看
Look at me | 看着我
Look at the blackboard | 看黑板
Look back | 回顾；回头看
Look for | 寻找
Look forward to | 期待
Look into | 调查；向里面看
Look like | 看起来像
Look out | 小心
Look over | 仔细检查
Look through | 浏览；翻阅
Look up | 查阅；抬头看
Look up to | 尊敬；仰慕
Lose face | 丢脸；丢人
Lose heart | 灰心
Lose one's hair | 掉头发；脱发
Lose weight | 减肥
Lucky money | 压岁钱
Main course | 主菜
Main street | 大街
Make a decision | 做决定
Make a difference | 有影响；起作用
Make a phone call | 打电话
Make a plan | 制订计划
Make a wish | 许愿
Make friends with | 和……交朋友
Make it | 成功做到；及时赶到
Make noise | 吵闹；发出噪音
Make out | 辨认出；看清
Make progress | 取得进步
Make room for | 给……腾出地方
Make sense | 有道理；讲得通
Make sure | 确保；弄清楚
Make tea | 泡茶
Make up | 编造；组成；化妆；和好
Make up your mind | 下定决心
Make use of | 利用
Martial arts | 武术
May I come in? | 我可以进来吗？
May I have your name? | 请问你叫什么名字？
May I help you? | 需要帮忙吗？
May not | 不可以
Me neither | 我也不
Middle school | 中学；初中
Migrant worker | 外来务工人员；农民工
Milk tea | 奶茶
Mineral water | 矿泉水
Mobile phone | 手机
Moon cake | 月饼
More than | 多于；超过
Mount Everest | 珠穆朗玛峰
Mount Fuji | 富士山
Mouth ulcer | 口腔溃疡
Move in | 搬进来
Move out | 搬出去
Music room | 音乐教室
My pleasure | 不客气；我很乐意
National Day | 国庆节
Natural disaster | 自然灾害
Neither ... nor ... | 既不……也不……
Next month | 下个月
Next to | 在……旁边
Next week | 下周；下个星期
Nice to meet you | 很高兴认识你
Nice to meet you too | 我也很高兴认识你
Nice to see you | 很高兴见到你
No entry | 禁止入内
No idea | 不知道
No matter what | 无论什么；不管怎样
No photos | 禁止拍照
No problem | 没问题
No smoking | 禁止吸烟
No, thanks | 不用了，谢谢
No way | 没门；绝不
No wonder | 难怪
Not bad | 还不错
Not good | 不好；不妙
Not only ... but also ... | 不但……而且……
Not really | 不完全是
Nothing much | 没什么特别的
Obsessive-compulsive disorder | 强迫症
Of course not | 当然不
Oh dear | 哎呀
Oh my god | 我的天啊
Oh my goodness | 天哪
Oh no | 哦，不
Old age | 老年；晚年
Old hand | 老手
Old man | 老人；老头
Old people | 老年人
Older brother | 哥哥
Older sister | 姐姐
On business | 出差
On earth | 究竟；到底；在世上
On fire | 起火；着火
On foot | 步行
On one's own | 独自；独立地
On sale | 出售；打折
On the corner | 在街角
On the floor | 在地上；在地板上
On the hour | 整点
On the Internet | 在网上
On the one hand | 一方面
On the right | 在右边
On the wall | 在墙上
On the way | 在路上
On weekends | 在周末
One moment, please | 请稍等
Online shopping | 网购；网上购物
Only child | 独生子女
Open the door | 开门
Open up | 打开；开辟
Open your books | 翻开书
Opposite to | 在……对面
Orange juice | 橙汁
Out of date | 过时；过期
Out of order | 出故障；乱了次序
Out of stock | 缺货；断货
Out of work | 失业
Paralympic Games | 残奥会
Pardon me | 对不起；请再说一遍
Part-time job | 兼职工作
Pass away | 去世
Pass by | 路过
Pass out | 昏倒；分发
Passenger seat | 副驾驶；乘客座位
Pay back | 偿还；还钱
Pay for | 为……付钱
Pay the bill | 买单；结账
PE class | 体育课
Pearl River | 珠江
Pen friend | 笔友
Penalty kick | 点球
Per cent | 百分之
Pet shop | 宠物店
Phone bill | 话费；电话费
Pick up | 捡起；接人
Piggy bank | 储蓄罐；存钱罐
Play basketball | 打篮球
Play football | 踢足球
Play games | 玩游戏
Play with | 和……一起玩
Playing cards | 扑克牌
Point at | 指着
Police car | 警车
Police station | 警察局
Poor people | 穷人
Pop music | 流行音乐
Pop star | 流行歌手
Postal code | 邮编；邮政编码
Power bank | 充电宝
Power cut | 停电
Power strip | 插线板
Primary school | 小学
Public holiday | 法定假日；公共假期
Pull down | 拆毁；推倒
Puppy love | 早恋
Put away | 收好
Put back | 放回原处
Put down | 放下；写下
Put off | 推迟
Put on | 穿上；上演
Put out | 扑灭
Put together | 组装；放在一起
Put up | 举起；张贴；搭建
Put up your hand | 请举手
Quarter past | ……点一刻
Rain coat | 雨衣
Rainy day | 雨天
Raise your hand | 举手
Range hood | 油烟机；抽油烟机
Rat race | 激烈的竞争；内卷
Rather than | 而不是
Red envelope | 红包
Remote control | 遥控器
Restricted area | 禁区
Rice noodles | 米粉；米线
Ride a bike | 骑车；骑自行车
Right now | 现在；马上
Ring up | 给……打电话
Roast duck | 烤鸭
Run after | 追赶
Run away | 逃跑
Run into | 偶然遇见；撞上
Run out | 用完
Run over | 碾过；撞倒
Running shoes | 跑鞋
Runny nose | 流鼻涕
Saint Petersburg | 圣彼得堡
Same here | 我也一样
Same to you | 你也一样
Save money | 省钱；存钱
Say it again | 再说一遍
Say that again, please | 请再说一遍
School bag | 书包
School day | 上学日
School is over | 放学了；放学
School life | 校园生活
School report | 成绩单
School trip | 学校旅行
Scrambled eggs | 炒蛋
Scratch paper | 草稿纸
Sea food | 海鲜
Second half | 下半场；后半部分
Second hand | 二手的；秒针
Security guard | 保安
See off | 送行
See you | 再见
See you around | 回头见
See you later | 回头见
See you next time | 下次见
See you soon | 一会儿见
See you tomorrow | 明天见
Sell out | 卖光
Send for | 派人去请
Set out | 出发；着手
Set up | 建立；搭建
Settle down | 安定下来；定居
Shop assistant | 售货员
Shopping mall | 购物中心
Show around | 带……参观
Show off | 炫耀
Show up | 出现；露面
Shut up | 闭嘴
Sit down | 坐下
Skip class | 逃课
Slack off | 偷懒；摸鱼
Sleep in | 睡懒觉
Snow man | 雪人
Snow White | 白雪公主
So do I | 我也是
So on | 等等
So that | 以便；因此
So what? | 那又怎样？
Soft drink | 软饮料
Sold out | 售罄；卖完了
Some day | 总有一天
Sore throat | 喉咙痛
Sounds good | 听起来不错
Sounds great | 听起来很棒
Sour milk | 变酸的牛奶
South Korea | 韩国
Soy milk | 豆浆
Soy sauce | 酱油
Spare time | 业余时间
Speak up | 大声点说
Spend money | 花钱
Sports day | 运动会
Sports shoes | 运动鞋
Stand for | 代表；象征
Stand out | 突出；显眼
Stand up | 站起来
Stay at home | 待在家里
Stay away from | 远离
Stay up | 熬夜
Steamed bun | 包子；馒头
Steering wheel | 方向盘
Stick to | 坚持
Stop it | 住手
Stop talking | 别说话了
Storage space | 存储空间
Stray dog | 流浪狗
Student card | 学生证
Study abroad | 留学
Subway station | 地铁站
Such as | 例如
Suffer from | 遭受；患有
Summer holiday | 暑假
Sunny day | 晴天
Sure thing | 当然可以
Surf the Internet | 上网
Sweet dreams | 做个好梦
Sweet potato | 红薯
Switch off | 关掉
Switch on | 打开
Tai chi | 太极；太极拳
Take a break | 休息一下
Take a shower | 洗澡
Take a taxi | 乘出租车；打车
Take action | 采取行动
Take advantage of | 利用；占……的便宜
Take after | 与……相像
Take back | 收回；退回
Take care | 保重；当心
Take exercise | 锻炼身体
Take in | 吸收；理解；收留
Take it easy | 别紧张；放松点
Take medicine | 吃药
Take notes | 做笔记
Take off | 脱下；脱；起飞
Take the bus | 坐公交车；坐车
Take up | 开始从事；占据
Take your time | 慢慢来
Talk about | 谈论
Talk show | 脱口秀；访谈节目
Talk to | 和……交谈
Tea house | 茶馆
Teachers' office | 教师办公室
Tell jokes | 讲笑话
Temple of Heaven | 天坛
Ten thousand | 一万；万
Text book | 课本
Text message | 短信
Thank you | 谢谢
Thank you for your help | 谢谢你的帮助
Thank you so much | 非常感谢
Thank you very much | 非常感谢
Thanks | 谢谢你
Thanks to | 多亏
That's a good idea | 那是个好主意
That's all | 就这些
That's all right | 没关系
That's great | 太好了
That's OK | 没关系；没事
That's right | 对；没错
That's too bad | 太糟糕了
That's true | 那是真的
Think of | 想到；想起
This way | 这边走；这样
This week | 这周；这个星期
Three times | 三次；三倍
Throw away | 扔掉
Thumbs up | 点赞
Tie up | 绑好
Time's up | 时间到了
Times Square | 时代广场
Tomato soup | 番茄汤
Too ... to ... | 太……而不能……
Too late | 太晚了；太迟了
Tooth brush | 牙刷
Top up | 充值；加满
Track and field | 田径
Traditional Chinese medicine | 中医；中药
Traffic jam | 交通堵塞；堵车
Trench coat | 风衣
Trick or treat | 不给糖就捣蛋
Trust me | 相信我
Try again | 再试一次
Try it on | 试穿一下
Try on | 试穿
Try out | 试用；尝试
Turn around | 转身
Turn back | 往回走
Turn down | 调低；拒绝
Turn in | 上交；交出
Turn into | 变成
Turn off | 关掉
Turn on | 打开
Turn out | 结果是；原来是
Turn over | 翻过来
Turn to | 转向；求助于
Turn up | 调高；出现
TV series | 电视剧
TV show | 电视节目
Two days ago | 两天前
Underground station | 地铁站
United Kingdom | 英国
United States | 美国
University student | 大学生
Up to | 直到；多达；由……决定
Used to | 过去常常
Vacuum cleaner | 吸尘器
Variety show | 综艺节目
Verification code | 验证码
Very much | 非常
Video game | 电子游戏
Voice message | 语音；语音消息
Wait a moment | 等一下
Wait for me | 等等我
Wake someone up | 叫醒某人
Walk along | 沿着……走
Warm up | 热身；变暖
Wash my face | 洗脸
Wash the dishes | 洗碗
Wash up | 洗碗；洗手洗脸
Watch out | 当心
Watch your step | 小心脚下
Water Margin | 水浒传
Way to go | 干得漂亮
Wear out | 穿破；用坏；使疲惫
Weather report | 天气预报
Web address | 网址
Web page | 网页
Welcome back | 欢迎回来
Welcome home | 欢迎回家
Welcome to | 欢迎来到
Welcome to China | 欢迎来到中国
Well done | 做得好
Well, well | 哎呀
What about you? | 你呢？
What can I do for you? | 我能为你做什么？
What color is it? | 它是什么颜色的？
What day is it today? | 今天星期几？
What do you do? | 你是做什么工作的？
What do you mean? | 你是什么意思？
What does it mean? | 它是什么意思？
What else? | 还有什么？
What for? | 为了什么？
What grade are you in? | 你上几年级？
What happened? | 发生了什么事？
What is it? | 它是什么？
What time? | 几点？
What time is it? | 几点了？
What would you like? | 你想要什么？
Whatever you like | 你喜欢什么都行
What's that? | 那是什么？
What's the date today? | 今天几号？
What's the matter? | 怎么了？
What's the weather like? | 天气怎么样？
What's this? | 这是什么？
What's up? | 最近怎么样？
What's wrong? | 怎么了？
What's your favorite color? | 你最喜欢什么颜色？
What's your name? | 你叫什么名字？
What's your phone number? | 你的电话号码是多少？
When is your birthday? | 你的生日是什么时候？
Where are you? | 你在哪里？
Where are you from? | 你是哪里人？
Where is it? | 它在哪里？
Where is the toilet? | 厕所在哪里？
Which one? | 哪一个？
Which way | 哪条路
Who is it? | 是谁？
Who knows | 谁知道呢
Who's that? | 那是谁？
Whose is this? | 这是谁的？
Why not? | 为什么不呢？
Win a prize | 中奖
Winter holiday | 寒假
Winter melon | 冬瓜
Winter Olympics | 冬奥会
With pleasure | 乐意效劳
Women's Day | 妇女节
Work on | 致力于；从事
Work out | 解决；计算出；锻炼
Work overtime | 加班
Worn out | 破旧；筋疲力尽
Worry about | 担心
Would you like | 你想要……吗？
Would you mind | 你介意……吗？
Write back | 回信
Write down | 写下
Yes, please | 好的，谢谢
You bet | 当然啦
You first | 你先来
Young man | 年轻人；小伙子
Younger brother | 弟弟
Younger sister | 妹妹
Your turn | 该你了
You're kidding | 你在开玩笑
You're late | 你迟到了
You're right | 你说得对
You're welcome | 不客气
Yours sincerely | 你真诚的
Yours truly | 你忠实的
Youth hostel | 青年旅社
`
  .trim()
  .split('\n')
  .map((line) => line.split(' | '))
  .map(([source, target]) => ({ source, target }));
