import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { BasicButtonSlideUp } from '#/components/sheets/BasicButtonSlideUp';
import { BasicSlideUp } from '#/components/sheets/BasicSlideUp';
import { ButtonSlideUp } from '#/components/sheets/ButtonSlideUp';
import { ClubsAndCompaniesSlideUp } from '#/components/sheets/ClubsAndCompaniesSlideUp';
import { ClubsSlideUp } from '#/components/sheets/ClubsSlideUp';
import { CodeInputSlideUp } from '#/components/sheets/CodeInputSlideUp';
import { CustomSlideUp } from '#/components/sheets/CustomSlideUp';
import { SelectProgramSlideUp } from '#/components/sheets/SelectProgramSlideUp';
import { SelectSlideUp } from '#/components/sheets/SelectSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import type { SelectionId } from '#/components/sheets/selection';
import { UsersSlideUp } from '#/components/sheets/UsersSlideUp';
import { WebSlideUp } from '#/components/sheets/WebSlideUp';
import { AddCustomTagsSlideUp } from '#/components/spare/AddCustomTagsSlideUp';
import { DoubleSelectSlideUp } from '#/components/spare/DoubleSelectSlideUp';
import { LikesSlideUp } from '#/components/spare/LikesSlideUp';
import { SelectDateSlideUp } from '#/components/spare/SelectDateSlideUp';
import { TripleSelectSlideUp } from '#/components/spare/TripleSelectSlideUp';
import { CustomText } from '#/components/text/CustomText';
import { WINDOW_HEIGHT } from '#/core/constants';

const hobbies = ['Matlagning', 'Löpning', 'Läsning', 'Musik', 'Måleri', 'Resor'].map((label, id) => ({ id, label }));
const months = ['Januari', 'Februari', 'Mars', 'April', 'Maj', 'Juni'].map((label, id) => ({ id, label }));
const years = [2027, 2028, 2029].map((id) => ({ id, label: String(id) }));
const people = Array.from({ length: 20 }, (_, id) => ({ id, fullName: `Åsa-Märta Öberg Söderström ${id + 1}` }));

/** A button for each sheet that no input opens. */
export function SheetButtons() {
  const [chosen, setChosen] = useState<SelectionId[]>([1]);
  const [month, setMonth] = useState<{ one: SelectionId[]; two: SelectionId[] }>({ one: [5], two: [] });
  const [questions, setQuestions] = useState(['Varför vill du vara med?']);
  const frame = useRef<SlideUpHandle>(null);
  const tall = useRef<SlideUpHandle>(null);
  const basic = useRef<SlideUpHandle>(null);
  const actions = useRef<SlideUpHandle>(null);
  const menu = useRef<SlideUpHandle>(null);
  const select = useRef<SlideUpHandle>(null);
  const program = useRef<SlideUpHandle>(null);
  const code = useRef<SlideUpHandle>(null);
  const clubs = useRef<SlideUpHandle>(null);
  const organizers = useRef<SlideUpHandle>(null);
  const users = useRef<SlideUpHandle>(null);
  const web = useRef<SlideUpHandle>(null);
  const double = useRef<SlideUpHandle>(null);
  const triple = useRef<SlideUpHandle>(null);
  const texts = useRef<SlideUpHandle>(null);
  const date = useRef<SlideUpHandle>(null);
  const likes = useRef<SlideUpHandle>(null);
  const sheets = {
    double,
    triple,
    texts,
    date,
    likes,
    frame,
    tall,
    basic,
    actions,
    menu,
    select,
    program,
    code,
    clubs,
    organizers,
    users,
    web,
  };
  return (
    <View style={styles.row}>
      {Object.entries(sheets).map(([name, ref]) => (
        <BasicButton key={name} text={name} onPress={() => ref.current?.setModalVisible()} />
      ))}
      <CustomSlideUp slideUpRef={frame} title="A heading" subTitle="and a second line">
        <CustomText>Content</CustomText>
      </CustomSlideUp>
      <DoubleSelectSlideUp
        slideUpRef={double}
        title="Examen"
        data={{ one: months, two: years }}
        selected={month}
        onSelect={setMonth}
      />
      <TripleSelectSlideUp
        slideUpRef={triple}
        title="Three lists"
        listFlex={[2, 1, 1]}
        data={{ one: hobbies, two: years, three: years }}
        selected={{ one: [1], two: [], three: [] }}
        onSelect={() => {}}
      />
      <AddCustomTagsSlideUp
        slideUpRef={texts}
        title="Frågor"
        subTitle="Det vi vill veta av den som söker"
        placeholder="Skriv en fråga"
        selected={questions}
        onSelect={setQuestions}
      />
      <SelectDateSlideUp slideUpRef={date} title="Datum" />
      <LikesSlideUp
        slideUpRef={likes}
        likes={people.map((student) => ({ id: student.id, student }))}
        navigation={{ push: () => {} }}
      />
      <CustomSlideUp slideUpRef={tall} title="Higher than the window">
        {people.map(({ id, fullName }) => (
          <CustomText key={id} size="ultra" textAlign="center">
            {fullName}
          </CustomText>
        ))}
      </CustomSlideUp>
      <BasicSlideUp slideUpRef={basic} title="A heading" gestureEnabled>
        <CustomText>Pull me down</CustomText>
      </BasicSlideUp>
      <ButtonSlideUp
        slideUpRef={actions}
        title="Actions"
        buttons={[
          { isStatus: true, text: 'Member', type: 'green' },
          // One sheet opens another, a place where phones are touchy.
          {
            text: 'Open another',
            type: 'add',
            onPress: () => {
              actions.current?.hide();
              menu.current?.show();
            },
          },
          { text: 'Remove', type: 'delete' },
          { text: 'Zeltora', type: 'zeltora' },
        ]}
      />
      <BasicButtonSlideUp
        slideUpRef={menu}
        title="Menu"
        buttons={[
          { text: 'Dark', type: 'dark' },
          { text: 'Zeltora', type: 'zeltora' },
          { text: 'Cancel', type: 'cancel', onPress: () => menu.current?.hide() },
        ]}
      />
      <SelectSlideUp
        slideUpRef={select}
        title="Hobbies"
        data={hobbies}
        selected={chosen}
        onSelect={setChosen}
        multiSelect
        maxNumToSelect={4}
      />
      <SelectProgramSlideUp slideUpRef={program} onSelect={() => {}} />
      <CodeInputSlideUp slideUpRef={code} onSubmit={() => code.current?.setModalVisible(false)} />
      <ClubsSlideUp slideUpRef={clubs} clubs={[{ zelClubId: 1, zelClubName: 'Spexet' }, { zelClubId: 2 }]} />
      <ClubsAndCompaniesSlideUp
        slideUpRef={organizers}
        data={[
          { id: 1, companyName: 'Samhällsbyggnadsbolaget i Norra Norrland AB' },
          { id: 1, zelClubName: 'Spexet' },
        ]}
      />
      <UsersSlideUp slideUpRef={users} users={people} onPressUser={() => users.current?.hide()} />
      <WebSlideUp slideUpRef={web} url="https://example.com" height={0.8 * WINDOW_HEIGHT} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
