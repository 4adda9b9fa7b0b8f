import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { useAppModel } from '../../app_context/useApp';
import type { MenuItem } from '../../model/menuItem';
import { SearchTextField } from '../../toolkit/controls/SearchTextField';
import { Page } from '../../toolkit/navigation/Page';
import { useViews } from '../../toolkit/navigation/useViews';
import { PanelRows } from '../PanelRows';
import { contains } from '../pickers/contains';
import { NothingFound } from '../pickers/NothingFound';
import { SaveButtonBar } from '../SaveButtonBar';
import { LinkRow } from './LinkRow';
import { type LinkType, linkTypes } from './linkTypes';
import { titleForLink } from './titleForLink';
import { useTargetName } from './useTargetName';

const bringIntoView = (element: Element | null) => element?.scrollIntoView({ block: 'nearest' });

/** Where an item leads when it is tapped. Each choice is in the item at once. */
export const LinkTargetPicker = observer(function LinkTargetPicker({ item }: { item: MenuItem }) {
  const model = useAppModel();
  const views = useViews();
  const [search, setSearch] = useState('');

  const platform = model.currentSite.site.type;
  const isOffered = ({ platforms, when }: LinkType) => platforms.includes(platform) && (when?.(model) ?? true);
  const isCurrent = ({ type }: LinkType) => type === item.linkType;
  const current = linkTypes.find(isCurrent);
  const target = useTargetName(current?.targets, current?.targets ? item.linkId : '');
  const choose = useChoice(item, current, target);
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
            <LinkRow {...link} isCurrent={isCurrent(link)} target={target} onPress={() => choose(link)} />
          )}
          {isCurrent(link) && link.fields && <PanelRows panel={link.fields} record={item} />}
        </div>
      ))}
      {found.length === 0 && <NothingFound search={search} />}
    </Page>
  );
});

/** Puts the chosen link into the item, and what it leads to into a title that nobody has typed. */
function useChoice(item: MenuItem, current: LinkType | undefined, currentTarget: string) {
  const model = useAppModel();
  const views = useViews();
  const typed = useRef(new Map<string, string>());
  return async ({ type, targets, keepsTitle, fields }: LinkType) => {
    const target = await targets?.pick(views, model, type === item.linkType ? item.linkId : '');
    if (targets && !target?.id) return;
    runInAction(() => {
      if (current?.fields) typed.current.set(current.type, item.linkId);
      if (fields && type !== item.linkType) {
        // What was typed is there again after another kind was looked at; the number of a product is no beginning for it.
        item.linkId = typed.current.get(type) ?? (/^\d+$/.test(item.linkId) ? '' : item.linkId);
      }
      item.linkType = type;
      if (!target) return;
      item.linkId = target.id;
      if (!keepsTitle) item.title = titleForLink(item.title, currentTarget, target.name);
    });
  };
}
