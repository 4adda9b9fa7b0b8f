import type { ReactNode } from 'react';
import type { App } from '../../api/App';
import type { GrowingList } from '../../toolkit/lists/LoadMoreList';
import type { Views } from '../../toolkit/navigation/useViews';
import type { Themes } from '../../toolkit/theme/ThemeScope';

/** What every ready-made design says about itself. */
export interface Template {
  name: string | null;
  description: string | null;
}

/** What a template is called where it has to be called something. */
export const nameOf = ({ name }: Template) => name || 'Untitled';

/** What distinguishes one list of ready-made designs from another; `TemplatesPage` shows them all. */
export interface TemplateKind<Of extends Template> {
  title: string;
  /** What the list is for, said while it is empty. */
  purpose?: string;
  load(app: App): GrowingList<Of>;
  /** In the list's bar. */
  actions?: ReactNode;
  /** The first page of the app on its phone. */
  preview(template: Of): ReactNode;
  /** Of its own, if it has any. The same ones each time, since they are asked for often. */
  themes?(template: Of): Themes | null;
  /** Under its phone, or at the end of its row: what can be done without opening it. */
  button?(template: Of): ReactNode;
  /** What a tap does. */
  open(template: Of, views: Views): unknown;
}
