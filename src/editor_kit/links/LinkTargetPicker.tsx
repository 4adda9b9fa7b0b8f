import { action } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { useAppModel } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconView } from '../../toolkit/controls/IconView';
import { ListTile } from '../../toolkit/controls/ListTile';
import { SearchTextField } from '../../toolkit/controls/SearchTextField';
import { bringIntoView } from '../../toolkit/lists/bringIntoView';
import { Page } from '../../toolkit/navigation/Page';
import { useViews } from '../../toolkit/navigation/useViews';
import { BottomButton } from '../BottomButton';
import { focusWrongField } from '../focusWrongField';
import { PanelRows } from '../PanelRows';
import { contains } from '../pickers/contains';
import { isOffered, type Linked, type LinkType } from './linkTypes';
import type { Target, TargetName } from './targets';
import { targetText } from './targetText';
import { titleForLink } from './titleForLink';
import { useTargetName } from './useTargetName';

/** So many links are seen at a glance, and need no search. */
const FEW = 7;

export interface LinkTargetPickerProps<Item extends Linked<string | number>> {
  item: Item;
  links: readonly LinkType<Item>[];
}

/** Each choice changes the item at once and closes the page, unless the link needs a typed text. */
export const LinkTargetPicker = observer(function LinkTargetPicker<Item extends Linked<string | number>>(
  props: LinkTargetPickerProps<Item>,
) {
  const { item, links } = props;
  const model = useAppModel();
  const views = useViews();
  const [search, setSearch] = useState('');
  const rows = useRef<HTMLDivElement>(null);

  const isCurrent = ({ type }: LinkType<Item>) => type === item.linkType;
  const current = links.find(isCurrent);
  const target = useTargetName(current?.targets, String(item.linkId));
  const choose = useChoice(item, current, target);
  // A link with a typed text stays in the list on platforms that don't offer it, so that the text can be changed.
  const matching = links.filter(
    (link) =>
      contains(`${link.label} ${link.detail ?? ''}`, search) &&
      (isOffered(link, model) || (isCurrent(link) && link.fields)),
  );
  // What isn't called like a kind of link may be a product's or a page's name, which the lists of these find.
  const found = matching.length > 0 ? matching : links.filter((link) => link.targets && isOffered(link, model));
  return (
    <Page
      isNarrow
      label="Link"
      title={links.length > FEW ? <SearchTextField hint="Search Links" value={search} onChange={setSearch} /> : 'Link'}
      bottomBar={
        item.linkType && <BottomButton label="OK" onPress={() => focusWrongField(rows.current!) || views.close(item)} />
      }
    >
      {matching.length === 0 && (
        <p className="panel-note">Nothing found for “{search}”. Look for it in one of these lists:</p>
      )}
      <div ref={rows}>
        {found.map((link, index) => (
          <div key={link.type} ref={isCurrent(link) ? bringIntoView : null}>
            {link.heading !== found[index - 1]?.heading && <h2 className="panel-heading">{link.heading}</h2>}
            {isOffered(link, model) && (
              <ListTile
                leading={<IconView icon={editorIcon(link.icon)} />}
                title={link.label}
                subtitle={(isCurrent(link) && link.targets && targetText(target)) || link.detail}
                trailing={
                  (isCurrent(link) || link.targets) && (
                    <IconView icon={editorIcon(isCurrent(link) ? 'check' : 'chevron_right')} />
                  )
                }
                isSelected={isCurrent(link)}
                // A link without fields to fill in is complete.
                onPress={async () => (await choose(link)) && !link.fields && views.close(item)}
              />
            )}
            {isCurrent(link) && link.fields && <PanelRows panel={link.fields} record={item} />}
          </div>
        ))}
      </div>
    </Page>
  );
});

/**
 * Writes a chosen link into the item. The target's name becomes its title, unless the owner has typed one. Resolves to
 * false if the owner chooses no target.
 */
export function useChoice<Item extends Linked<string | number>>(
  item: Item,
  current: LinkType<Item> | undefined,
  currentTarget: TargetName,
) {
  const views = useViews();
  const typed = useRef(new Map<string, string>());
  const titleBefore = current?.givesTitle ?? currentTarget ?? '';
  return async ({ type, targets, keepsTitle, keepsNew, givesTitle, fields, onChosen }: LinkType<Item>) => {
    const { title, linkType } = item;
    const linkId = String(item.linkId);
    const setId = (id: string) => Object.assign(item, { linkId: typeof item.linkId === 'number' ? Number(id) : id });
    const link = action((target?: Target) => {
      if (current?.fields) typed.current.set(current.type, linkId);
      if (fields && type !== linkType) {
        // Restores the text typed earlier for this kind of link. The id of a product or category makes no useful text.
        setId(typed.current.get(type) ?? (/^\d+$/.test(linkId) ? '' : linkId));
      }
      item.linkType = type;
      if (target) {
        setId(target.id);
        const isLeft = keepsTitle || (keepsNew && ['', 'New'].includes(title));
        if (!isLeft) item.title = titleForLink(title, titleBefore, target.name);
      }
      if (givesTitle) item.title = titleForLink(title, titleBefore, givesTitle);
      onChosen?.(item);
    });
    const target = await targets?.pick(views, type === linkType ? linkId : '', link);
    if (targets && !target?.id) return false;
    link(target);
    return true;
  };
}
