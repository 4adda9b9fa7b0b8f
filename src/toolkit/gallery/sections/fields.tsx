import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { Dropdown } from '../../controls/Dropdown';
import { SearchTextField } from '../../controls/SearchTextField';
import { TextField } from '../../controls/TextField';
import { PageStack } from '../../navigation/PageStack';
import { DropdownButtonFormFieldShowcase } from '../../samples/inputs/DropdownButtonFormFieldShowcase';
import { TextFieldShowcase } from '../../samples/inputs/TextFieldShowcase';

const fruits = [
  { value: 'apple', label: 'Apple', icon: editorIcon('favorite') },
  { value: 'pear', label: 'Pear', icon: editorIcon('pets') },
  { value: 'plum', label: 'Plum', isDisabled: true },
];

export default function Fields() {
  return (
    <div style={{ height: 1700 }}>
      <PageStack>
        <Samples />
      </PageStack>
    </div>
  );
}

function Samples() {
  const [name, setName] = useState('Blue shoes');
  const [empty, setEmpty] = useState('');
  const [secret, setSecret] = useState('secret');
  const [search, setSearch] = useState('');
  const [fruit, setFruit] = useState('apple');
  return (
    <div style={{ display: 'grid', gap: 16, paddingBlock: 8 }}>
      <SearchTextField hint="Search Links" value={search} onChange={setSearch} />
      {(['underline', 'outline'] as const).map((border) =>
        [false, true].map((isFilled) => (
          <div key={`${border}${isFilled}`} style={{ display: 'grid', gap: 16 }}>
            <TextField label="Title" value={name} onChange={setName} {...{ border, isFilled }} />
            <TextField
              label="Price"
              hint="0.00"
              prefix="€"
              suffix="net"
              help="Without tax"
              value={empty}
              onChange={setEmpty}
              {...{ border, isFilled }}
            />
          </div>
        )),
      )}
      <TextFieldShowcase />
      <TextField label="Password" type="password" value={secret} onChange={setSecret} border="outline" />
      <TextField label="Wrong" error="A name needs an “a”" value={name} onChange={setName} border="outline" />
      <TextField label="Description" value={name} onChange={setName} maxLines={4} maxLength={80} border="outline" />
      <Dropdown label="Fruit" options={fruits} value={fruit} onChange={setFruit} border="outline" />
      <DropdownButtonFormFieldShowcase />
      <Dropdown options={fruits} value={fruit} onChange={setFruit} border="none" />
      <TextField label="Headline" help="Short is best" value={name} onChange={setName} maxLength={8} allowsLonger />
    </div>
  );
}
