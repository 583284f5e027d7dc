import { pictureUrl } from '../addresses';

const names = `
小岚 阿知 南风知意 早起的鸟 橙子汽水 山有木兮 Luna 一颗土豆 背单词的猫 周同学 云朵收藏家 半糖 大鹏 追光者 林间小鹿
柚子茶 会飞的鱼 老王爱学习 晚安星球 芝麻糊 Kevin 青柠 不吃香菜 小满 风吹麦浪 七点半 豆浆油条 远山 Momo 海盐
拾光 一只企鹅 桂花酿 北岛 阿橘 冬日暖阳 西瓜最中间 小宇宙 踏雪 纸飞机 番茄炒蛋 白日梦 松果 银河便利店 雨天 木子 热心市民
`
  .trim()
  .split(/\s+/);

/** Made-up learners, for teams, rankings and the like. The invite code of the first is KIVO88. */
export const people = names.map((name, index) => ({
  id: 7_310_000_001_319_841_384n + BigInt(index),
  name,
  avatar: pictureUrl(`people/${index + 1}`),
}));
