import { blockTemplate } from '../../src/model/templates';
import type { PictureAddress } from './blocks';
import { cafe, gifts, type HomePage, lookbook, magazine, makers, plants, sale, studio } from './homePages';

const designs: [name: string, description: string, page: HomePage][] = [
  ['Weekend sale', 'Loud and clear, with a clock that ticks.', sale],
  ['New season', 'A lookbook to leaf through.', lookbook],
  ['All makers', 'For shops with many vendors.', makers],
  ['Gift guide', 'For birthdays, thanks and no reason at all.', gifts],
  ['Corner café', 'A large good morning, then the menu.', cafe],
  ['Plant shop', 'Round, green and full of advice.', plants],
  ['Studio', 'Few words and a lot of room.', studio],
  ['Magazine', 'Stories first, things to buy after.', magazine],
];

export const pageTemplates = (address: PictureAddress) =>
  designs.map(([name, description, page]) => blockTemplate.make({ name, description, blocks: page(address) }));
