import { useState } from 'react';
import { Avatar } from '#/components/avatars/Avatar';
import { AvatarList } from '#/components/avatars/AvatarList';
import { AvatarWithBorder } from '#/components/avatars/AvatarWithBorder';
import { CustomPagination } from '#/components/chips/CustomPagination';
import { MetadataList } from '#/components/chips/MetadataList';
import { RatingStars } from '#/components/chips/RatingStars';
import { TagList } from '#/components/chips/TagList';
import { Triangle } from '#/components/chips/Triangle';
import { Carousel } from '#/components/containers/Carousel';
import { BackgroundImage } from '#/components/images/BackgroundImage';
import { BasicImage } from '#/components/images/BasicImage';
import { CustomImage } from '#/components/images/CustomImage';
import { ImageBoard } from '#/components/images/ImageBoard';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { Shelf } from './Shelf';

const painted = (hue: number) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="300" height="300"><rect width="300" height="300" fill="hsl(${hue} 60% 70%)"/><circle cx="150" cy="120" r="55" fill="hsl(${hue} 50% 40%)"/><path d="M40 300a110 110 0 0 1 220 0z" fill="hsl(${hue} 50% 40%)"/></svg>`,
  )}`;
const people = Array.from({ length: 13 }, (_, id) => ({
  id,
  userType: 'STUDENT',
  fullName: `Student ${id}`,
  pictureUrl: id % 4 === 3 ? null : painted(id * 40),
}));
const tags = ['Musik', 'Mat och dryck', 'Längdskidåkning', 'Spex', 'Öl', 'Böcker'].map((label, index) => ({
  id: index + 1,
  label,
}));

export function PicturesSection() {
  const [score, setScore] = useState(3.5);
  const [active, setActive] = useState([2]);
  const toggle = (id: number) => setActive(active.includes(id) ? active.filter((one) => one !== id) : [...active, id]);
  return (
    <>
      <Shelf title="Avatars">
        <Avatar pictureUrl={painted(200)} isActive name="Åsa" />
        <Avatar pictureUrl={painted(20)} additionalPictureUrl={painted(120)} name="Mårten" />
        <Avatar />
        <AvatarWithBorder size={60} borderWidth={3} borderColor={color.azureBlue} pictureUrl={painted(300)} name="Bo" />
        <AvatarWithBorder size={140} borderWidth={6} expandModal isActive pictureUrl={painted(60)} name="Öppnas" />
      </Shelf>
      <Shelf title="AvatarList" column>
        <AvatarList data={people} avatarSize={40} borderWidth={2} />
        <AvatarList data={people.slice(0, 3)} avatarSize={40} borderWidth={2} />
        <AvatarList data={people.slice(0, 5)} avatarSize={40} borderWidth={2} maxNumber={5} total={6} />
        <AvatarList data={[{ pictureUrl: painted(10) }, { pictureUrl: null }]} avatarSize={40} borderWidth={2} />
      </Shelf>
      <Shelf title="Pictures, with and without an address">
        <CustomImage pictureUrl={painted(180)} style={{ width: 80, height: 80 }} />
        <CustomImage pictureUrl={painted(180)} blurRadius={8} style={{ width: 80, height: 80 }} />
        <CustomImage style={{ width: 80, height: 80 }} emptyIconSize={30} />
        <BasicImage style={{ width: 80, height: 80 }} />
        <BackgroundImage pictureUrl={painted(90)} style={{ width: 165, height: 110 }}>
          <CustomText bold color={color.white}>
            Vårbal
          </CustomText>
        </BackgroundImage>
        <BackgroundImage opacityColor="white" style={{ width: 165, height: 110 }} />
      </Shelf>
      <Shelf title="ImageBoard">
        <ImageBoard pictureUrlList={[painted(0), painted(90), painted(180)]} onPressImage={() => {}} />
        <ImageBoard roundedInside={false} pictureUrlList={[painted(0), painted(90), painted(180), painted(270)]} />
        <ImageBoard emptyDarkMode emptyItem="add" />
      </Shelf>
      <Shelf title="MetadataList, all and small" column>
        <MetadataList data={tags} />
        <MetadataList data={tags} small />
      </Shelf>
      <Shelf title="TagList" column>
        <TagList
          data={tags.map(({ id, label }) => ({ id, name: label, active: active.includes(id) }))}
          onPressTag={toggle}
        />
        <TagList data={tags.map(({ id, label }) => ({ id, name: label, active: id % 2 === 0 }))} />
      </Shelf>
      <Shelf title="RatingStars">
        <RatingStars score={score} onPressStar={setScore} />
        <RatingStars score={4.26} ratingRight />
        <RatingStars score={2.5} ratingUnder numOfRatings={12} />
      </Shelf>
      <Shelf title="Carousel" column>
        <Carousel>
          {[20, 140, 260].map((hue) => (
            <CustomImage key={hue} pictureUrl={painted(hue)} resizeMode="cover" style={{ height: 120 }} />
          ))}
        </Carousel>
      </Shelf>
      <Shelf title="Carousel with its neighbours, and dots that grow" column>
        <Carousel
          width={WINDOW_WIDTH - 114}
          peek={30}
          aside={{ scale: 0.95, opacity: 0.7 }}
          dots="growing"
          startIndex={1}
        >
          {[20, 140, 260].map((hue) => (
            <CustomImage key={hue} pictureUrl={painted(hue)} resizeMode="cover" style={{ height: 120 }} />
          ))}
        </Carousel>
      </Shelf>
      <Shelf title="Carousel with many pages" column>
        <Carousel>
          {people.concat(people).map(({ fullName }, index) => (
            <CustomText key={index} textAlign="center">
              {fullName}
            </CustomText>
          ))}
        </Carousel>
      </Shelf>
      <Shelf title="CustomPagination and Triangle">
        <CustomPagination dotsLength={5} activeDotIndex={2} />
        <Triangle size={30} color={color.azureBlue} />
        <Triangle size={30} color={color.azureBlue} rotate={90} />
      </Shelf>
    </>
  );
}
