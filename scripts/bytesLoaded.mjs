/** What a page has loaded so far, as it came through the line: bytes by kind. */
export const bytesLoaded = (page) =>
  page.evaluate(() => {
    const files = performance.getEntriesByType('resource');
    const bytesOf = (ending) =>
      files.reduce((sum, { name, encodedBodySize }) => sum + (name.endsWith(ending) ? encodedBodySize : 0), 0);
    return { script: bytesOf('.js'), style: bytesOf('.css'), fonts: bytesOf('.woff2') };
  });
