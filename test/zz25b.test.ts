import { test } from 'vitest';
import { game } from '#engine';
import { STEPS } from '#script/view/kinds/SlideMaze/Maze.ts';
import { survey } from '#script/view/kinds/SlideMaze/survey.ts';
import { finger, play, run } from './playing.ts';
import { appendFileSync } from 'node:fs';
const log=(s:string)=>appendFileSync('/tmp/r25b-sim.log',s+'\n');
test.skip('maze', async () => {
 for (const id of [158,159]) for (const [a,b,c] of [[0.6,0.02,1],[0.8,0.02,1.2],[0.7,0.04,1.4],[1,0.03,1.5]]) { let out=''; for (const pace of [0.3,0.6,1,1.5,2,2.5]) {
  const { level, told } = await play<any>(id); const m=level.maze; Object.assign(level,{monsterInitSpeed:a,monsterAddSpeed:b,monsterMaxSpeed:c});
  const way=survey(m).way!; let n=0; let hot=[];
  for (const w of way) { if (told.length) break; n++;
    finger({ x: 375, y: 667 }, { x: 375 + 100 * STEPS[w].x, y: 667 + 100 * STEPS[w].y });
    const c=level.defMeIndex; const sp=[1,-1,m.map.lie,-m.map.lie].some(d=>m.map.dici.includes(c+d)); if(sp)hot.push(n+':'+Math.floor(c/m.map.lie)+'/'+c%m.map.lie);
    run(sp?0.4:pace); }
  run(1.3); out+=` ${pace}:${told[0]=='open gamesucess'?'ok':n}`; if(pace==0.3&&a==1)out+=` [${hot}]`} log(`${id} ${[a,b,c]} ${out}`);
 }
},100000);
test('thumb', async () => {
 for (const [id,w,h] of [[39,24,28],[48,46,46]]) { const res=[];
 for (let r=0;r<20;r++) {
  const { level } = await play<any>(id); const P=level.PlayerNode,B=level.bounds;
  if(id==39)P.setSize(w,h); else for(const c of level.BulletNode1.children)c.setSize(w,h); finger({x:375,y:667},{x:376,y:667});
  let v={x:0,y:0}; const q:any[]=[]; let t=0; const lim=id==39?70:200;
  while(!level.IsGameOver&&t<lim){
   // decide from what is seen now; takes effect 0.2 s later
   const sx=P.x+q.reduce((s,a)=>s+a.x*.1,0), sy=P.y+q.reduce((s,a)=>s+a.y*.1,0);
   let best={x:0,y:0},bs=-1e9;
   for(const sp of [0,130,260,420]) for(let a=0;a<(sp?16:1);a++){ const c={x:sp*Math.cos(a*Math.PI/8),y:sp*Math.sin(a*Math.PI/8)}; let s=0;
    for(const k of [.04,.1,.16,.23,.3,.4,.5]){ const x=sx+c.x*k,y=sy+c.y*k; if(x<B.LeftX+5||x>B.RightX-5||y<B.BottomX+5||y>(id==39?B.TopX:0)) s-=30/(k+.2);
     if(id!=39&&t<20&&t>(id==48?6.5:15)&&t<(id==48?9.3:19.3)&&Math.abs(y-level.BulletNode5.y)<90)s-=40;
     for(const b of level.swarm.bullets){ if(!b.IsMove||b.moveType===2||b.moveType===6)continue; const n=b.node,T=k+.2; let bx=n.x,by=n.y;
      if(b.moveType===undefined||b.moveType===0){const d=Math.hypot(sx-bx,sy-by)||1,m=Math.min(d,75*T);bx+=(sx-n.x)/d*m;by+=(sy-n.y)/d*m}
      else if(b.moveType===1) bx+=(b.isMoveLeft?-75:75)*T; else {bx+=b.moveDir.x*75*T;by+=b.moveDir.y*75*T}
      const hw=id==39?P.width/2:n.width*b.reach,hh=id==39?P.height/2:n.height*b.reach;
      const d=Math.max(Math.abs(bx-x)-hw,Math.abs(by-y)-hh); s-=(d<8?60:6*Math.exp(-d/25))/(k+.2)/3; } }
    {const cy=id==39?-87:-265,ry=id==39?440:230,rx=250; const an=Math.atan2((sy-cy)/ry,sx/rx)+.55; const gx=rx*Math.cos(an)-sx,gy=cy+ry*Math.sin(an)-sy,g=Math.hypot(gx,gy)||1; if(id==39||t>30)s-=Math.hypot(c.x-gx/g*220,c.y-gy/g*220)/22; else s-=sp/1500} if(s>bs){bs=s;best=c} }
   q.push({x:best.x*(0.85+Math.random()*.3),y:best.y*(0.85+Math.random()*.3)}); v=q.length>2?q.shift():{x:0,y:0};
   for(let f=0;f<6&&!level.IsGameOver;f++){ const x=P.x+v.x/60,y=P.y+v.y/60; if(x>B.LeftX&&x<B.RightX)P.x=x; if(y>B.BottomX&&y<B.TopX)P.y=y; game.step(1/60)}
   t+=.1; }
  res.push(Math.round(t)); }
 log(`${id} ${w}x${h} ${res}`);}
},100000);
