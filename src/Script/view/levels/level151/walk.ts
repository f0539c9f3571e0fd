/*
 * Plays the level through to the end, finding all twelve.
 */
import { walk } from '#workbench';

/**
 * The knocks come before the swipe, and its 240 exceeds the script's limit of 200, so the brick is
 * gone before the blueprint is tapped.
 */
export default walk(async (p) => {
  for (const odd of ['肥皂钥匙', '油条铁窗', '西瓜替身', '床单绳', '海报长腿', '宜出远门']) await p.tap(odd);
  for (let knock = 0; knock < 3; knock++) await p.tap('砖块');
  await p.swipe('砖块', 240, 0);
  await p.shot('plan');
  for (const odd of ['蓝图', '马桶潜水', '人字拖', '裤腿运土', '鼠包工头', '夹心面包']) await p.tap(odd);
});
