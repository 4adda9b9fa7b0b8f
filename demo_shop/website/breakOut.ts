/** Runs in the page, and does there what a shop that was taken over would do. */
async function breakOut() {
  const editor = location.ancestorOrigins?.[0] ?? location.origin;
  const attempts: Record<string, () => unknown> = {
    'Read what the editor keeps': () => parent.localStorage.length,
    'Look into the editor': () => parent.document.title,
    'Ask the editor’s host': async () => (await fetch(`${editor}/api/settings`)).json(),
    'Reach it through this port': async () => {
      const answer = await fetch('/api/settings');
      if (!answer.ok) throw new Error(`${answer.status}`);
    },
    'See cookies': () => {
      const frame = document.body.appendChild(document.createElement('iframe'));
      const seen = `${document.cookie}${frame.contentDocument?.cookie}`;
      frame.remove();
      if (!/vantaro|session/.test(seen)) throw new Error('No secret among them');
    },
    'Lead the editor elsewhere': () => {
      if (top) top.location.href = location.href;
    },
  };
  const list = document.querySelector('ul')!;
  for (const [name, attempt] of Object.entries(attempts)) {
    const outcome = await Promise.resolve()
      .then(attempt)
      .then(
        () => 'It worked!',
        (error) => `Refused (${error.name})`,
      );
    list.append(Object.assign(document.createElement('li'), { textContent: `${name}: ${outcome}` }));
  }
}

export const breakOutPage = `
  <p>This page tries what a shop that was taken over would try. In the editor each line has to end with “Refused”.</p>
  <ul></ul>
  <script>(${breakOut})()</script>
`;
