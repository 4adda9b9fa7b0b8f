/** Compressed size of what a page has loaded so far, by kind. Pictures don't count, since they belong to the shop. */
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
