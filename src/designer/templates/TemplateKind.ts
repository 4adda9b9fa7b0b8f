import type { ReactNode } from 'react';
import type { App } from '../../api/App';
import type { GrowingList } from '../../toolkit/lists/LoadMoreList';
import type { Views } from '../../toolkit/navigation/useViews';
import type { Themes } from '../../toolkit/theme/ThemeScope';

export interface Template {
  name: string | null;
  description: string | null;
}

export const nameOf = ({ name }: Template) => name?.trim() || 'Untitled';

/** Describes a list of ready-made designs, which `TemplatesPage` shows. */
export interface TemplateKind<Of extends Template> {
  title: string;
  /** Explains to the owner what the list is for, while it is empty. */
  purpose?: string;
  load(app: App): GrowingList<Of>;
  /** Buttons in the app bar of the list. */
  actions?: ReactNode;
  /** The page of the app that is shown on the template's phone. */
  preview(template: Of): ReactNode;
  /** Themes that belong to the template. Keep the result for each template, since the list asks for it often. */
  themes?(template: Of): Themes | null;
  /** A button that uses the template without opening it, below its phone or at the end of its row. */
  button?(template: Of): ReactNode;
  /** Called when the template is tapped. */
  open(template: Of, views: Views): unknown;
}
