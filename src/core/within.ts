/** An outcome if it comes in time, in milliseconds; nothing where it comes later. */
export const within = <Outcome>(limit: number, outcome: Promise<Outcome>) =>
  new Promise<Outcome | undefined>((resolve, reject) => {
    const timer = setTimeout(resolve, limit, undefined);
    outcome.finally(() => clearTimeout(timer)).then(resolve, reject);
  });
