import { useRef } from 'react';
import { Input, SearchField, type SearchFieldProps } from 'react-aria-components';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconButton } from './IconButton';
import { IconView } from './IconView';
import './SearchTextField.css';

export interface SearchTextFieldProps extends Pick<SearchFieldProps, 'autoFocus' | 'onSubmit'> {
  value: string;
  onChange: (value: string) => void;
  hint?: string;
  /** The “Clear” button also removes the focus from the field, which hides a phone's keyboard. */
  endsWhenCleared?: boolean;
}

/** A search field for a page's app bar. Each change of the text scrolls the results back to the top. */
export function SearchTextField(props: SearchTextFieldProps) {
  const { hint = 'Search', endsWhenCleared = false, value, onChange, ...field } = props;
  const frame = useRef<HTMLDivElement>(null);
  const search = (text: string) => {
    const page = frame.current!.closest('.page');
    for (const list of page?.querySelectorAll('.page-body, .virtual-items') ?? []) list.scrollTop = 0;
    // A list that is replaced sends no scroll event, so the page wouldn't notice that it is at the top.
    page?.removeAttribute('data-scrolled');
    onChange(text);
  };
  const leave = () => frame.current!.querySelector('input')!.blur();
  return (
    <SearchField {...field} ref={frame} value={value} onChange={search} aria-label={hint} className="search-text-field">
      <IconView icon={editorIcon('search')} size={18} />
      <Input dir="auto" placeholder={hint} enterKeyHint="search" />
      {value && (
        <IconButton
          slot="clear"
          label="Clear"
          icon={editorIcon('close')}
          iconSize={18}
          hasTooltip={false}
          onPress={endsWhenCleared ? leave : undefined}
        />
      )}
    </SearchField>
  );
}
