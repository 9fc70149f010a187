import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { BasicButton } from '#/components/buttons/BasicButton';
import { BUTTON_SIZE, BUTTON_TYPES, type ButtonSize, type ButtonType } from '#/components/buttons/buttonTypes';
import { CancelSubmitBar } from '#/components/buttons/CancelSubmitBar';
import { CommentButton } from '#/components/buttons/CommentButton';
import { CustomButton } from '#/components/buttons/CustomButton';
import { EditButton } from '#/components/buttons/EditButton';
import { FilterButton } from '#/components/buttons/FilterButton';
import { HandleButton } from '#/components/buttons/HandleButton';
import { SeeMoreButton } from '#/components/buttons/SeeMoreButton';
import { ZeltoraButton } from '#/components/buttons/ZeltoraButton';
import { color, constant } from '#/components/theme';
import { Shelf } from './Shelf';

const press = () => {};
const LONG = 'Ansök om medlemskap i studentföreningen för samhällsvetare';
const heart = <MaterialIcons name="favorite" size={18} color={color.red} />;

export function ButtonsSection() {
  const [isOn, setOn] = useState(false);
  const types = Object.keys(BUTTON_TYPES) as ButtonType[];
  const isDark = (type: ButtonType) => type.startsWith('transparentDark');
  return (
    <>
      <Shelf title="BasicButton">
        {(Object.keys(constant.BUTTON_HEIGHTS) as (keyof typeof constant.BUTTON_HEIGHTS)[]).map((size) => (
          <BasicButton key={size} size={size} text={size} onPress={press} />
        ))}
        <BasicButton text="Gilla" icon={heart} onPress={press} />
        <BasicButton icon={heart} accessibilityLabel="Gilla" onPress={press} />
        <BasicButton text="Spara" loading buttonColor={color.azureBlue} textColor={color.white} onPress={press} />
        <BasicButton text="Spara" disabled buttonColor={color.azureBlue} textColor={color.white} onPress={press} />
        <BasicButton text={LONG} icon={heart} onPress={press} style={{ maxWidth: '100%' }} />
      </Shelf>
      <Shelf title="CustomButton, by type: idle, loading, disabled" column>
        {types.map((type) => (
          <Shelf key={type} title={type} dark={isDark(type)}>
            <CustomButton type={type} text="Bli medlem" onPress={press} />
            <CustomButton type={type} text="Bli medlem" loading onPress={press} />
            <CustomButton type={type} text="Bli medlem" disabled onPress={press} />
          </Shelf>
        ))}
      </Shelf>
      <Shelf title="CustomButton, by size and shape">
        {(Object.keys(BUTTON_SIZE) as ButtonSize[]).map((size) => (
          <CustomButton key={size} type="blue" size={size} text={size} onPress={press} />
        ))}
        <CustomButton type="zeltora" size="mega" text="Köp biljett" subText="från 120 kr" onPress={press} />
        <CustomButton type="blue" size="mega" text="Köp" subText="biljett från 120 kr" onPress={press} />
        <CustomButton type="blue" text={LONG} iconType="add" onPress={press} />
        {(['add', 'back', 'close', 'edit', 'verify', 'cancelMemberRequest', 'handle', 'refresh'] as const).map(
          (icon) => (
            <CustomButton key={icon} round iconType={icon} onPress={press} />
          ),
        )}
        <CustomButton text="Visa mer" iconType="expandMore" onPress={press} />
      </Shelf>
      <Shelf title="ZeltoraButton">
        <ZeltoraButton text="Kom igång" onPress={press} />
        <ZeltoraButton text="Kom igång" size="huge" onPress={press} />
        <ZeltoraButton text="Kom igång" loading onPress={press} />
        <ZeltoraButton
          round
          height={40}
          accessibilityLabel="Lägg till"
          icon={<MaterialIcons name="add" size={26} color={color.white} />}
          onPress={press}
        />
      </Shelf>
      <Shelf title="Ready-made">
        <CommentButton onPress={press} />
        <CommentButton commentCount={3} onPress={press} />
        <CommentButton text={false} onPress={press} />
        <EditButton onPress={press} />
        <EditButton text={false} onPress={press} />
        <SeeMoreButton seeMore={isOn} onPress={() => setOn(!isOn)} />
        <FilterButton text="Filter" active={isOn} onPress={() => setOn(!isOn)} />
        <HandleButton onPress={press} />
      </Shelf>
      <Shelf title="CancelSubmitBar" column>
        <CancelSubmitBar onCancel={press} onSubmit={press} />
        <CancelSubmitBar onCancel={press} onSubmit={press} submitLoading />
      </Shelf>
      <Shelf title="CancelSubmitBar, dark" column dark>
        <CancelSubmitBar darkMode onCancel={press} onSubmit={press} submitDisabled />
      </Shelf>
    </>
  );
}
