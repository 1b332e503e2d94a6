/** A browser makes PDFs in its own print dialog and hands no file back. */
export const htmlToPdf = async (
  html: string,
  name: string,
): Promise<{filePath: string} | undefined> => {
  const frame = document.createElement('iframe');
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
  page.onafterprint = () => frame.remove();
  page.focus();
  page.print();
  return undefined;
};
