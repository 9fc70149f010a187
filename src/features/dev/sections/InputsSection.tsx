import { valibotResolver } from '@hookform/resolvers/valibot';
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import * as v from 'valibot';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CodeInput } from '#/components/inputs/CodeInput';
import { CustomInputViewWithTouch } from '#/components/inputs/CustomInputViewWithTouch';
import { CustomTextInput } from '#/components/inputs/CustomTextInput';
import { FormCheckInput } from '#/components/inputs/FormCheckInput';
import { FormColorSelectInput } from '#/components/inputs/FormColorSelectInput';
import { FormDateInput } from '#/components/inputs/FormDateInput';
import { FormImageInput } from '#/components/inputs/FormImageInput';
import { FormRadioInput } from '#/components/inputs/FormRadioInput';
import { FormSelectInput } from '#/components/inputs/FormSelectInput';
import { FormSwitchInput } from '#/components/inputs/FormSwitchInput';
import { FormTextInput } from '#/components/inputs/FormTextInput';
import { LanguageSelectInput } from '#/components/inputs/LanguageSelectInput';
import { SelectMentionBar } from '#/components/inputs/mentions/SelectMentionBar';
import { OnboardingSelectInput } from '#/components/inputs/OnboardingSelectInput';
import { QRCodeScannerModal } from '#/components/inputs/QRCodeScannerModal';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { FormTimeInput } from '#/components/spare/FormTimeInput';
import { CustomText } from '#/components/text/CustomText';
import { SUPPORTED_LANGUAGES } from '#/core/constants';
import { useForm } from '#/core/useForm';
import { setLanguage, useTranslation } from '#/i18n';
import { SheetButtons } from './SheetButtons';
import { Shelf } from './Shelf';

const choices = v.array(v.union([v.string(), v.number()]));

const schema = v.object({
  title: v.pipe(v.string(), v.trim(), v.minLength(1, 'A title is needed')),
  tags: v.pipe(choices, v.minLength(1, 'Choose at least one')),
  color: choices,
  start: v.optional(v.date()),
  doors: v.object({ hour: v.nullable(choices), minute: v.nullable(choices) }),
  open: v.boolean(),
  drink: choices,
  allergies: choices,
  picture: v.union([v.literal(''), v.object({ uri: v.optional(v.string()) })]),
});

const tags = ['Musik', 'Idrott', 'Mat och dryck', 'Åre', 'Spex', 'Öl'].map((label, id) => ({ id, label }));
const colors = [
  { id: '#e73946', color: '#e73946', label: 'Red' },
  { id: '#2a9d8f', color: '#2a9d8f', label: 'Green' },
];
const people = [
  { id: 1, name: 'Åsa Öberg', type: 'user', pictureUrl: null },
  { id: 2, name: 'Mårten Ek', type: 'user', pictureUrl: null },
  { id: 3, name: 'Bolaget AB', type: 'company', pictureUrl: null },
] as const;

/** Every input and sheet of the kit, alive. */
export function InputsSection() {
  const { language } = useTranslation();
  const [caption, setCaption] = useState('Hej @[Åsa Öberg](user:1), ses vi?');
  const [secret, setSecret] = useState('');
  const [code, setCode] = useState('');
  const [scanning, setScanning] = useState(false);
  const captionRef = useRef<TextInput>(null);
  const pictureRef = useRef<SlideUpHandle>(null);
  const { control, handleSubmit } = useForm({
    resolver: valibotResolver(schema),
    defaultValues: {
      title: '',
      tags: [],
      color: [],
      doors: { hour: null, minute: null },
      open: true,
      drink: [],
      allergies: [],
      picture: '',
    },
  });

  return (
    <View style={styles.column}>
      <CustomText bold>Text</CustomText>
      <View>
        <SelectMentionBar text={caption} onSelect={setCaption} inputRef={captionRef} selectionList={[...people]} />
        <CustomTextInput ref={captionRef} mention value={caption} onChange={setCaption} placeholder="Caption" />
      </View>
      <CustomText size="small">{caption}</CustomText>
      <CustomTextInput header="Password" secure value={secret} onChange={setSecret} />
      <Shelf title="Dark, with errors" column dark>
        <CustomTextInput header="Dark" darkMode placeholder="Placeholder" error errorMessage="Something is wrong" />
        <CustomInputViewWithTouch
          header="Opens something"
          darkMode
          showValue
          value="Samhällsvetarnas studentförening i Göteborg och Västra Götaland"
          error
          errorMessage="Föreningen tar inte emot fler medlemmar den här terminen"
        />
      </Shelf>
      <CustomTextInput header="Disabled" disabled value="Kan inte ändras" />
      <CustomInputViewWithTouch header="Opens something" placeholder="Välj studentförening" onPress={() => {}} />
      <CodeInput value={code} setValue={setCode} keyboardType="default" />
      <OnboardingSelectInput textValue="VT2029" />

      <CustomText bold>Form</CustomText>
      <FormTextInput control={control} name="title" header="Title" />
      <FormSelectInput control={control} name="tags" header="Tags" placeholder="Choose tags" data={tags} multiSelect />
      <FormColorSelectInput control={control} name="color" header="Colour" placeholder="Choose" data={colors} />
      <FormDateInput control={control} name="start" header="Start" />
      <FormTimeInput control={control} name="doors" header="Doors open" />
      <FormSwitchInput control={control} name="open" header="Open" infoText="Everyone may join" />
      <FormRadioInput
        control={control}
        name="drink"
        data={[
          { id: 1, value: 'Water' },
          { id: 2, value: 'Juice' },
        ]}
      />
      <FormCheckInput
        control={control}
        name="allergies"
        data={[
          { id: 1, value: 'Nuts' },
          { id: 2, value: 'Milk' },
        ]}
      />
      <FormImageInput control={control} name="picture" slideUpRef={pictureRef} />
      <BasicButton text="Send" onPress={handleSubmit(() => {})} />

      <CustomText bold>Sheets</CustomText>
      <LanguageSelectInput
        data={[...SUPPORTED_LANGUAGES]}
        value={[language]}
        setValue={([id]) => setLanguage(id === 'sv' ? 'sv' : 'en')}
      />
      <SheetButtons />
      <BasicButton text="QR code" onPress={() => setScanning(true)} />
      <QRCodeScannerModal modalVisible={scanning} closeModal={() => setScanning(false)} onReadSuccess={setSecret} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 } });
