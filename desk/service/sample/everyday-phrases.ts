/** What people say every day, and names of places, with translations that don't follow from their words. */
export const everydayPhrases = `
Excuse me | 打扰一下
Good afternoon | 下午好
Good evening | 晚上好
Good luck | 祝你好运
Good morning | 早上好
Good night | 晚安
Great Wall | 长城
Happy birthday | 生日快乐
Happy New Year | 新年快乐
Hong Kong | 香港
How are you? | 你好吗？
How much is it? | 多少钱？
How old are you? | 你多大了？
I don't know | 我不知道
I love you | 我爱你
I'm fine | 我很好
I'm sorry | 对不起
Los Angeles | 洛杉矶
New York | 纽约
New Zealand | 新西兰
Nice to meet you | 很高兴认识你
No problem | 没问题
Of course | 当然
See you later | 回头见
See you tomorrow | 明天见
Thank you | 谢谢
Thank you very much | 非常感谢
United States | 美国
What time is it? | 几点了？
What's your name? | 你叫什么名字？
Where are you from? | 你是哪里人？
You're welcome | 不客气
`
  .trim()
  .split('\n')
  .map((line) => line.split(' | '))
  .map(([source, target]) => ({ source, target }));
