import { useEffect, useEffectEvent, useState } from 'react';
import type { PdfViewProps } from './PdfView';

const isPdf = async (file: Blob) => (await file.slice(0, 1024).text()).includes('%PDF-');

/** Browsers open links by themselves. They don't report what they can't render: `isPdf` checks it first. */
export const PdfView = ({ uri, onLoad, onError }: PdfViewProps) => {
  const [document, setDocument] = useState<string>();
  const fail = useEffectEvent(onError);

  useEffect(() => {
    let shown: string | undefined;
    let isGone = false;

    const show = async () => {
      const file = await (await fetch(uri)).blob();
      if (isGone) return;
      if (!(await isPdf(file))) return fail();
      shown = URL.createObjectURL(new Blob([file], { type: 'application/pdf' }));
      setDocument(shown);
    };
    show().catch(() => fail());

    return () => {
      isGone = true;
      if (shown) URL.revokeObjectURL(shown);
    };
  }, [uri]);

  return document && <iframe onLoad={onLoad} src={document} style={{ border: 0, flex: 1 }} title="PDF" />;
};
