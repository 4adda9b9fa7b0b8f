/** What a page has loaded so far, as it came through the line: bytes by kind. Pictures are the shop's own. */
export const bytesLoaded = (page) =>
  page.evaluate(() => {
    const files = performance.getEntriesByType('resource');
    const bytesOf = (ending) =>
      files.reduce((sum, { name, encodedBodySize }) => sum + (ending.test(name) ? encodedBodySize : 0), 0);
    return {
      script: bytesOf(/\.js$/),
      style: bytesOf(/\.css$/),
      fonts: bytesOf(/\.woff2$/),
      data: bytesOf(/\/api\/|\.json$/),
    };
  });
