// @vitest-environment jsdom
import { expect, test } from 'vitest';
import { cleanHtml } from './cleanHtml';
import { htmlToPlainText } from './htmlToPlainText';

test.each([
  ['', 'nothing stays nothing', ''],
  ['Sea & sand', 'a lone ampersand is no reference', 'Sea & sand'],
  ['<p>Salt &amp; pepper</p>', 'a reference inside a paragraph', 'Salt & pepper'],
  ['Salt &amp;amp; pepper', 'escaped once more by the site', 'Salt & pepper'],
  ['&lt;b&gt;New&lt;/b&gt; in', 'markup escaped by the site', 'New in'],
  ['<span class="amount">12,50</span>&nbsp;&euro;', 'the no-break space of a price stays', '12,50\u00a0€'],
  ['1 < 2', 'a sign that opens no tag', '1 < 2'],
  ['Salt &#8217;n&#8217; pepper', 'a number in place of a sign', 'Salt ’n’ pepper'],
  ['The &lt;b&gt; of HTML', 'a name that is about markup', 'The <b> of HTML'],
  ['The <b> of HTML', 'the same, as an owner types it', 'The <b> of HTML'],
  ['<p>Cut off by the si', 'what lacks its end', 'Cut off by the si'],
  ['<p>Oak.</p><p>Oiled<br>by hand.</p>\n', 'lines stay apart', 'Oak. Oiled by hand.'],
  ['Comes with<ul><li>a lid</li><li>a bag</li></ul>', 'entries stay apart', 'Comes with a lid a bag'],
  ['<table><tr><td>Width</td><td>40 cm</td></tr></table>', 'cells stay apart', 'Width 40 cm'],
  ['Un<b>believ</b>able', 'a word stays whole', 'Unbelievable'],
  ['Oak<style>p { color: red }</style><script>go()</script><!-- wp:html -->', 'what nobody reads', 'Oak'],
  ['&lt;p&gt;Oak&lt;/p&gt;&lt;style&gt;p{}&lt;/style&gt;', 'the same, escaped by the site', 'Oak'],
  ['[row]<p>Oak [gallery ids="1,2"]</p>[/row]', 'codes for plug-ins', 'Oak'],
  ['Lamp [new]', 'brackets that somebody has written', 'Lamp [new]'],
])('plain text of %j: %s', (html, _why, text) => expect(htmlToPlainText(html)).toBe(text));

test.each([
  ['<p style="color: red">Hi</p>', 'a style stays', '<p style="color: red">Hi</p>'],
  ['<p onclick="steal()">Hi</p><script>steal()</script>', 'nothing runs', '<p>Hi</p>'],
  ['<a href="javascript:steal()">Hi</a>', 'a link that would run', '<a>Hi</a>'],
  ['<a href="/admin">Hi</a>', 'an address inside the application', '<a>Hi</a>'],
  ['<form action="https://elsewhere.example"><b>Hi</b></form>', 'a form keeps its words only', '<b>Hi</b>'],
  ['<iframe src="https://elsewhere.example"></iframe>Hi', 'a frame', 'Hi'],
])('clean HTML of %j: %s', (html, _why, clean) => expect(cleanHtml(html)).toBe(clean));

test('a link of a known kind opens outside and gets no way back', () => {
  const link = new DOMParser().parseFromString(cleanHtml('<a href="https://shop.example/a?b">Hi</a>'), 'text/html')
    .links[0];
  expect(link?.href).toBe('https://shop.example/a?b');
  expect(link?.rel).toContain('noopener');
});
