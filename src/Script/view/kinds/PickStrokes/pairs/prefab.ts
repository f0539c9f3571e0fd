import { type Finds, setsOf, wayOf } from '../StrokeAnswerData.ts';

/** What two characters, or parts of some, write together: 木 and 口 are 困, kùn. */
const PAIRS = `
  一丨十shí 口十叶yè 一了子zǐ 丶厂广guǎng 一人大dà 一力万wàn 一卜上shàng 一卜下xià 一口日rì 一夕歹dǎi 一小不bù 一个不bù 一丁工gōng 一丁于yú 一十土tǔ 一十士shì 一十干gān
  一土王wáng 一干王wáng 一工王wáng 一大天tiān 一大夫fū 一千午wǔ 一千牛niú 一日旦dàn 一日目mù 一日且qiě 一月且qiě 一白百bǎi 一白自zì 一平羊yáng 一半羊yáng 一木本běn
  一木未wèi 一木末mò 一米来lái 一火灭miè 日十早zǎo 日干旱hàn 一古吉jí 一内丙bǐng 一叶吐tǔ 二小示shì 二人天tiān 二人夫fū 二十丰fēng 十八木mù 八木米mǐ 八人火huǒ 八力办bàn
  八力分fēn 八干平píng 八王羊yáng 八三兰lán 八未来lái 八天关guān 八天夹jiā 八和积jī 八全金jīn 丨口中zhōng 丨三丰fēng 丨人个gè 丨八小xiǎo 丨大木mù 口丁叮dīng
  丨日旧jiù 丨日田tián 丨日由yóu 丨日甲jiǎ 丨日申shēn 丿日白bái 丿目自zì 丿小少shǎo 丿木禾hé 丿十千qiān 丿十才cái 丿干午wǔ 丿干井jǐng 丿干开kāi 丿土牛niú 丿巾币bì 丿未朱zhū
  丿大夭yāo 丿夫失shī 丿目百bǎi 丿古舌shé 丿王生shēng 丿个介jiè 丶大太tài 丶大犬quǎn 丶王玉yù 丶王主zhǔ 丶木术shù 丶十寸cùn 丶丁下xià 丶又叉chā 丶丨卜bǔ 广木床chuáng
  广大庆qìng 广土庄zhuāng 广占店diàn 广由庙miào 广付府fǔ 丶厂大dà 人王全quán 人示余yú 人人从cóng 大小尖jiān 大寸夺duó 大田奋fèn 大可奇qí 大示奈nài 小土尘chén 小子孙sūn
  土寸寺sì 土土圭guī 土川圳zhèn 土立垃lā 土平坪píng 土旦坦tǎn 土不坏huài 土里埋mái 王不环huán 王里理lǐ 上卜卡kǎ 厂丁厅tīng 厂力历lì 厂口石shí 厂口右yòu 厂工左zuǒ 厂犬厌yàn
  厂又反fǎn 厂又友yǒu 厂巾布bù 厂万厉lì 工力功gōng 羊工差chà 羊大美měi 穴力穷qióng 穴工空kōng 穴犬突tū 又十支zhī 又寸对duì 又土圣shèng 夕卜外wài 夕卜处chù 宀子字zì
  宀八穴xué 宀丁宁níng 宀木宋sòng 宀于宇yǔ 宀寸守shǒu 宀示宗zōng 宀且宜yí 宀由宙zhòu 宀申审shěn 宀玉宝bǎo 宀火灾zāi 宀牛牢láo 宀各客kè 宀吕宫gōng 亻二仁rén 亻十什shén
  亻卜仆pú 亻千仟qiān 亻土仕shì 亻中仲zhòng 亻本体tǐ 亻木休xiū 亻立位wèi 亻寸付fù 亻半伴bàn 亻古估gū 亻旦但dàn 亻主住zhù 亻牛件jiàn 亻可何hé 亻呆保bǎo 亻火伙huǒ 亻犬伏fú
  亻申伸shēn 亻介价jià 亻白伯bó 日土里lǐ 口十古gǔ 口十田tián 口口回huí 口丁可kě 口八只zhǐ 口八叭bā 口八四sì 口人囚qiú 口二目mù 口五吾wú 口于吁xū 口大合hé 口力加jiā 口力另lìng
  口加咖kā 口卜占zhàn 口卜卟bǔ 口又叹tàn 口夕名míng 口夕各gè 口大因yīn 口土吐tǔ 口土吉jí 口天吴wú 口天吞tūn 口玉国guó 口吕品pǐn 口干吁xū 口千舌shé 口才团tuán 口巾吊diào
  口下吓xià 口王呈chéng 口木呆dāi 口木杏xìng 口木困kùn 口木束shù 口内呐nà 口禾和hé 口未味wèi 口米咪mī 口贝员yuán 口古固gù 口古咕gū 口乎呼hū 口丫吖ā 口吾唔wú 口少吵chǎo
  口合哈hā 口可呵hē 口自咱zán 口因咽yàn 口分吩fēn 口不否fǒu 日寸时shí 日王旺wàng 日木果guǒ 日木杳yǎo 日禾香xiāng 日天昊hào 日未昧mèi 日生星xīng 日日昌chāng 目木相xiāng
  目丁盯dīng 目米眯mī 目来睐lài 少目省shěng 田力男nán 田介界jiè 且力助zhù 少力劣liè 白巾帕pà 白巾帛bó 白王皇huáng 月半胖pàng 月干肝gān 月土肚dù 月寸肘zhǒu 月小肖xiào
  月生胜shèng 月夫肤fū 月王青qīng 贝工贡gòng 贝王责zé 贝土坝bà 贝卜贞zhēn 门日间jiān 门口问wèn 门木闲xián 门才闭bì 门人闪shǎn 厂贝页yè 木又权quán 木寸村cūn 木才材cái
  木木林lín 木子李lǐ 木羊样yàng 木主柱zhù 木果棵kē 木各格gé 木反板bǎn 木加架jià 木干杆gān 木工杠gàng 木土杜dù 木卜朴pǔ 才丁打dǎ 才口扣kòu 才卜扑pū 才工扛káng 才白拍pāi
  才立拉lā 才旦担dān 才斗抖dǒu 才合拾shí 才寺持chí 才夫扶fú 才另拐guǎi 木不杯bēi 木王枉wǎng 木示标biāo 木古枯kū 木白柏bǎi 木旦查chá 木市柿shì 木平枰píng 木宁柠níng 木吾梧wú
  木兰栏lán 木辛梓zǐ 禾干秆gǎn 禾斗科kē 禾中种zhǒng 禾且租zū 禾口和hé 禾呈程chéng 米大类lèi 米立粒lì 米占粘zhān 米青精jīng 立占站zhàn 火丁灯dēng 火因烟yān 火兰烂làn
  火土灶zào 石少砂shā 石开研yán 米且粗cū 米白粕pò 立木亲qīn 立十辛xīn 音十章zhāng 音土童tóng 丶冂门mén 冂八贝bèi 八干半bàn 冂二月yuè`;

/** What two or more whole parts write, and no others are made of: 亠, 口 and 小 are 京, jīng. */
const WHOLES = `
  八又父fù 六又交jiāo 亠又文wén 亠八六liù 六一立lì 亠二口言yán 亠口小京jīng 亠口冂口高gāo 亠冂丨市shì 忄不怀huái 忄丿土一性xìng 冂一口同tóng 丿冂口向xiàng 冂人内nèi
  冂干用yòng 丨月用yòng 厂月有yǒu 亻丶冂们men 夕丶丶冬dōng 夕木条tiáo 夕田备bèi 百夕复fù 目一八具jù 十目一直zhí 十目一八真zhēn 八宀子学xué 八六兴xīng 口帘常cháng 八平来lái
  口平单dān 丶丶大头tóu 丿天口知zhī 才兰拦lán 才半拌bàn 才末抹mǒ 才八扒bā 才土在zài 厂贝丁顶dǐng 厂贝工项xiàng 丿丿一口后hòu 丿土口告gào 丿平并bìng 亻亠二口信xìn
  八一丿目首shǒu 忄丿日怕pà 口夕丶丶图tú 宀一口田富fù 宀丿丨百宿sù 口口日一唱chàng 人王八金jīn 一冂人人两liǎng 冂人人肉ròu 穴人口容róng 八人口谷gǔ 忄亠口小惊jīng 卜日木桌zhuō
  三人日春chūn 冂土口周zhōu 土八干幸xìng 亠口子享xiǎng 亻立口倍bèi 口才立啦la 口才贝损sǔn 才日丨抽chōu 丿二丿目看kàn 八三丿目着zhe 木十目一植zhí 厂丿日小原yuán 口口丨串chuàn 口口一人丶哭kū
  口丿冂口响xiǎng 宀一日一宣xuān 忄人一口恰qià 立日音yīn 六一日音yīn 六一卜口站zhàn 王冂再zài 口工一丶国guó`;

/** Strokes that are no find, but write others together with one: each part and its ways. */
export type Parts = Record<string, readonly string[]>;

/**
 * Adds what two of the finds, or a find and a part, write together, wherever they lie, and then what that writes with
 * others. Strokes of a single large character that have been given as something stay that: the upper half of 王 is 干, and
 * no 土. Two finds there write one thing, the first in the table, and others only if nothing else writes them. What whole
 * parts write is read first, and leaves to all others what they had.
 */
export function withPairs(finds: Finds, parts: Parts = {}, large: Record<string, { insteadOf?: string }> = {}): Finds {
  const canBePicked = (way: string): boolean =>
    !Object.entries(large).some(([name, { insteadOf }]) => insteadOf && way.includes(name) && way.includes(insteadOf));
  const isNew = (way: string, isGiven: boolean): boolean => canBePicked(way) && !isGiven;
  const once = paired(PAIRS, finds, parts, (way, isGiven) => canBePicked(way) && !(isGiven && isOfOne(way)));
  const pairs = paired(PAIRS, once, parts, isNew);
  const withWholes = (onto: Finds): Finds => paired(WHOLES, finds, parts, isNew, onto);
  return { ...withWholes({}), ...withWholes(pairs) };
}

const isOfOne = (way: string): boolean => new Set(way.match(/[^ \d]/g)).size === 1;
const sorted = (ids: readonly string[]): string => wayOf([...ids].sort());

function paired(
  table: string,
  finds: Finds,
  parts: Parts,
  counts: (way: string, isGiven: boolean) => boolean,
  onto = finds,
): Finds {
  const all = { ...onto };
  const waysOf = (name: string): string[][] => (parts[name] ?? finds[name]?.slice(1) ?? []).flatMap(setsOf);
  const given = new Set(Object.keys(finds).flatMap(waysOf).map(sorted));
  const taken = new Set<string>();
  for (const [, members = '', both = '', pinyin = ''] of table.matchAll(/(\p{Lo}+)(\p{Lo})(\p{Ll}+)/gu)) {
    const joined = [...members].reduce<string[][]>(
      (sets, name) => sets.flatMap((some) => waysOf(name).map((more) => [...some, ...more])),
      [[]],
    );
    const apart = joined.filter((ids) => new Set(ids).size === ids.length).map(sorted);
    const open = apart.filter((way) => counts(way, given.has(way)));
    const free = open.filter((way) => !taken.has(way));
    const [reading, ...known] = all[both] ?? [pinyin];
    const ways = free.length + known.length > 0 ? free : open;
    if (ways.length > 0) all[both] = [reading, ...new Set([...known, ...ways])];
    for (const way of open.filter(isOfOne)) taken.add(way);
  }
  return all;
}
