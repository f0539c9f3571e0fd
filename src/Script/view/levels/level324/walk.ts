import { tellStory } from '#script/view/kinds/StoryScene/clues/walk.ts';
import { walk } from '#workbench';
import { story } from './data.ts';

export default walk((p) => tellStory(p, story));
