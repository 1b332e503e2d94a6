/** A browser makes PDFs in its own print dialog and hands no file back. */
export const htmlToPdf = async (
  html: string,
  name: string,
): Promise<{filePath: string} | undefined> => {
  // Some browsers still draw from the page after the dialog has closed, so it stays until the next one.
  document.getElementById('printed')?.remove();
  const frame = document.createElement('iframe');
  frame.id = 'printed';
  // Without "allow-scripts" nothing that somebody wrote into the page runs.
  frame.setAttribute('sandbox', 'allow-same-origin allow-modals');
  frame.style.cssText = 'position:fixed;width:0;height:0;border:0';
  frame.srcdoc = html;
  await new Promise(resolve => {
    frame.onload = resolve;
    document.body.append(frame);
  });
  const page = frame.contentWindow!;
  page.document.title = name;
  page.focus();
  page.print();
  return undefined;
};
