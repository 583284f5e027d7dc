/** What people say every day, and names of places, with translations that don't follow from their words. */
export const everydayPhrases = `
A lot of | 许多
At home | 在家
Brush my teeth | 刷牙
Come in | 请进
Don't worry | 别担心
Excuse me | 打扰一下
Get up | 起床
Go home | 回家
Go to bed | 去睡觉
Go to school | 去上学
Good afternoon | 下午好
Good evening | 晚上好
Good luck | 祝你好运
Good morning | 早上好
Good night | 晚安
Great Wall | 长城
Happy birthday | 生日快乐
Happy New Year | 新年快乐
Have a meal | 吃饭
Hong Kong | 香港
How are you? | 你好吗？
How much is it? | 多少钱？
How old are you? | 你多大了？
Hurry up | 快点
I don't know | 我不知道
I love you | 我爱你
I'm fine | 我很好
I'm sorry | 对不起
Ice cream | 冰淇淋
It doesn't matter | 没关系
Let's go | 我们走吧
Look after | 照顾
Look for | 寻找
Look forward to | 期待
Look out | 小心
Los Angeles | 洛杉矶
New York | 纽约
New Zealand | 新西兰
Nice to meet you | 很高兴认识你
No problem | 没问题
Of course | 当然
Put on | 穿上
See you later | 回头见
See you tomorrow | 明天见
See you | 再见
Sit down | 坐下
Stand up | 站起来
Take off | 脱下；起飞
Thank you very much | 非常感谢
Thank you | 谢谢
Thanks | 谢谢你
Turn off | 关掉
Turn on | 打开
United States | 美国
Wake up | 醒来
Well done | 做得好
What time is it? | 几点了？
What's your name? | 你叫什么名字？
Where are you from? | 你是哪里人？
You're welcome | 不客气
`
  .trim()
  .split('\n')
  .map((line) => line.split(' | '))
  .map(([source, target]) => ({ source, target }));
