import { useRef, useState } from 'react';

/**
 * For searches whose answer only the field itself needs: `find` asks for it. Only the answer to the newest text counts,
 * and no text finds nothing.
 */
export function useFind<Result>(find: (text: string) => Promise<Result[]>) {
  const [text, setText] = useState('');
  const [results, setResults] = useState<Result[]>([]);
  const [loading, setLoading] = useState(false);
  const [failed, setFailed] = useState(false);
  const newest = useRef('');

  const search = async (wanted: string) => {
    setText(wanted);
    newest.current = wanted;
    setFailed(false);
    setLoading(wanted.trim() !== '');
    if (!wanted.trim()) {
      setResults([]);
      return;
    }
    const answer = await find(wanted).catch(() => null);
    if (newest.current !== wanted) return;
    if (answer) setResults(answer);
    setFailed(!answer);
    setLoading(false);
  };

  return { text, search, results, loading, failed };
}
