import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useAppModel } from '../../app_context/useApp';
import type { MenuItem } from '../../model/menuItem';
import { SearchTextField } from '../../toolkit/controls/SearchTextField';
import { Page } from '../../toolkit/navigation/Page';
import { useViews } from '../../toolkit/navigation/useViews';
import { useMessages } from '../../toolkit/overlays/useMessages';
import { PanelRows } from '../PanelRows';
import { contains } from '../pickers/contains';
import { NothingFound } from '../pickers/NothingFound';
import { SaveButtonBar } from '../SaveButtonBar';
import { LinkRow } from './LinkRow';
import { type LinkType, linkTypes } from './linkTypes';

const bringIntoView = (element: Element | null) => element?.scrollIntoView({ block: 'nearest' });

/** Where an item leads when it is tapped. Each choice is in the item at once. */
export const LinkTargetPicker = observer(function LinkTargetPicker({ item }: { item: MenuItem }) {
  const model = useAppModel();
  const views = useViews();
  const choose = useChoice(item);
  const [search, setSearch] = useState('');

  const platform = model.currentSite.site.type;
  const isOffered = ({ platforms, when }: LinkType) => platforms.includes(platform) && (when?.(model) ?? true);
  const isCurrent = ({ type }: LinkType) => type === item.linkType;
  // What was typed for another platform's kind of link can still be changed.
  const found = linkTypes.filter(
    (link) => contains(link.label, search) && (isOffered(link) || (isCurrent(link) && link.fields)),
  );
  return (
    <Page
      isNarrow
      label="Link"
      title={<SearchTextField hint="Search Links" value={search} onChange={setSearch} />}
      bottomBar={item.linkType && <SaveButtonBar label="OK" onSave={() => views.close(item)} />}
    >
      {found.map((link) => (
        <div key={link.type} ref={isCurrent(link) ? bringIntoView : null}>
          {isOffered(link) && (
            <LinkRow {...link} isCurrent={isCurrent(link)} linkId={item.linkId} onPress={() => choose(link)} />
          )}
          {isCurrent(link) && link.fields && <PanelRows panel={link.fields} record={item} />}
        </div>
      ))}
      {found.length === 0 && <NothingFound search={search} />}
    </Page>
  );
});

function useChoice(item: MenuItem) {
  const model = useAppModel();
  const views = useViews();
  const messages = useMessages();
  return async ({ type, targets, keepsTitle, fields }: LinkType) => {
    const target = await targets?.pick(views, model, type === item.linkType ? item.linkId : '');
    if (targets && !target?.id) return;
    const title = item.title;
    runInAction(() => {
      // The number of a product is no beginning for an address. What was typed stays, whatever was touched since.
      if (fields && type !== item.linkType && /^\d+$/.test(item.linkId)) item.linkId = '';
      item.linkType = type;
      if (!target) return;
      item.linkId = target.id;
      if (!keepsTitle) item.title = target.name;
    });
    if (title === item.title || title === '' || title === 'New') return;
    const undo = () => {
      item.title = title;
    };
    messages.show({ text: `The title is now “${item.title}”`, action: { label: 'Undo', onPress: undo } });
  };
}
