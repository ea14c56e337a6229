export const asText = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

/** A page that is shown beside the game, with its fonts. */
export const htmlPage = (title: string, style: string, body: string) => `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${asText(title)}</title>
<link rel="stylesheet" href="/font/fonts.css">
<style>${style}</style>
<body>
${body}
</html>`;
