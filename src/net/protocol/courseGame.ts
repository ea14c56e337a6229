import { unused } from './schema';

export const courseGame = {
  CourseGame_Submit: unused('CourseGame.Submit'),
  CourseGame_List: unused('CourseGame.List'),
  CourseGame_RecAwards: unused('CourseGame.RecAwards'),
};
