/*
 * Renders fronts and logos in batches of four, starting at the index given on the command line.
 */
import { fronts, logos } from './fronts';
import { render } from '../pictures/kit';
const all=[...fronts(),...logos()]; const at=Number(process.argv[2]);
// A negative index prints only the count, from which a caller can work out the starts 0, 4, 8 and
// so on.
if(at<0){console.log(all.length);} else { const step=4; for(let i=at;i<Math.min(all.length,at+step);i++){ console.log('try',all[i].name); await render(all[i].draw(),1);} }
