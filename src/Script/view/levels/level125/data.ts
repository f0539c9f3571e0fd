/** What is wrong with six flats. */
export const rows = ['子鸽山见门', '笼烂家徒开', '楼尾宁四雨', '鸡犬不壁夜', '屋漏偏逢连'];
export const words = ['家徒四壁', '开门见山', '鸽子笼', '鸡犬不宁', '烂尾楼', '屋漏偏逢连夜雨'];
