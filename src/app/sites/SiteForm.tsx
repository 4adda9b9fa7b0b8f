import type { FormEvent, ReactNode } from 'react';
import { flushSync } from 'react-dom';
import logo from '../../../assets/images/logo.png';
import { Page } from '../../toolkit/navigation/Page';
import { useMessages } from '../../toolkit/overlays/useMessages';
import './SiteForm.css';

export interface SiteFormProps {
  title: string;
  onSubmit(): void;
  children: ReactNode;
}

/** What the owner fills in to get to a site. */
export function SiteForm({ title, onSubmit, children }: SiteFormProps) {
  const messages = useMessages();
  const submit = (event: FormEvent) => {
    event.preventDefault();
    messages.dismissOutcomes();
    flushSync(onSubmit);
    event.currentTarget.querySelector<HTMLInputElement>('[aria-invalid]')?.focus();
  };
  return (
    <Page title={title}>
      <form noValidate className="site-form" onSubmit={submit}>
        <img src={logo} alt="vantaro" />
        {children}
      </form>
    </Page>
  );
}
