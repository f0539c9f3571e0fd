/** Serves the game while it is made: npm start. */
import { folder, runPackage } from './any-folder.js';

if (folder === process.cwd()) await import('../node_modules/vite/bin/vite.js');
else runPackage('vite/bin/vite.js', ...process.argv.slice(2));
