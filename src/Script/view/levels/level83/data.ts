/** Six findings. */
export const rows = ['铁石心胸宰', '毛飞肠有相', '腿软竹成肚', '头骨脑能里', '开大洞撑船'];
/**
 * Together these use up the 25 characters of the rows, once each.
 */
export const words = ['胸有成竹', '脑洞大开', '铁石心肠', '软骨头', '宰相肚里能撑船', '飞毛腿'];
