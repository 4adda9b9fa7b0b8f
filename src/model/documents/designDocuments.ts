import { storeBootstrap } from '../storeBootstrap';

const { blocks, settings } = storeBootstrap.fields;

/** What comes with the design, beside its theme. */
export const homePage = { option: 'lumeno_blocks', name: 'home page', savedMessage: 'Published', type: blocks };
export const appSettings = { option: 'lumeno_settings', name: 'app settings', type: settings };
