import { valibotResolver } from '@hookform/resolvers/valibot';
import { act } from 'react';
import * as v from 'valibot';
import { drawPage, find } from '#/core/testing/drawPage';
import { useForm } from '#/core/useForm';
import { FormTextInput } from './FormTextInput';

const schema = v.object({ title: v.pipe(v.string(), v.trim(), v.minLength(1, 'Titel saknas')) });
const sent = jest.fn();

function Form() {
  const { control, handleSubmit } = useForm({
    resolver: valibotResolver(schema),
    defaultValues: { title: '' },
  });
  return (
    <>
      <FormTextInput control={control} name="title" header="Titel" />
      <button type="button" onClick={handleSubmit(sent)}>
        Spara
      </button>
    </>
  );
}

test('a required field holds the form back until it is filled', async () => {
  await drawPage(<Form />);
  const submit = () => act(async () => find('button').click());
  const field = find('[aria-label="Titel"]');

  await submit();
  expect(document.body.textContent).toContain('Titel saknas');
  expect(sent).not.toHaveBeenCalled();

  await act(async () => {
    Object.getOwnPropertyDescriptor(HTMLTextAreaElement.prototype, 'value')!.set!.call(field, ' Vårbal ');
    field.dispatchEvent(new Event('input', { bubbles: true }));
  });
  await submit();
  expect(document.body.textContent).not.toContain('Titel saknas');
  expect(sent.mock.calls[0][0]).toEqual({ title: 'Vårbal' });
});
