import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { type HTMLElement, type Node, NodeType, parse } from 'node-html-parser';
import type { AntagningCourse, AntagningCoursePart, AntagningInstitution } from '../types';

const filledNodes = (element: HTMLElement): Node[] =>
  element.childNodes.filter((node) => node.nodeType !== NodeType.COMMENT_NODE && node.rawText.trim() !== '');

const oneLine = (text: string) => text.replace(/[\r\n\t]/g, '');

/** Names are shown to people, so `&amp;` and its like become the characters that they stand for. */
function readName(element: HTMLElement): string | undefined {
  const [first] = filledNodes(element);
  return first && oneLine(first.text);
}

function readCell(element: HTMLElement): string {
  const [first] = filledNodes(element);
  return first ? oneLine(first.rawText) : '';
}

const isDate = (text: string) => /^\d{4}-?\d{2}-?\d{2}/.test(text.trim()) && isValid(parseISO(text.trim()));

/** The portal's columns: name, code, credits, grade, date. The grade stays with the student. */
function readRow(row: HTMLElement): { isPart: boolean; fields: AntagningCoursePart } {
  const cells = row.childNodes.filter((node): node is HTMLElement => node.nodeType === NodeType.ELEMENT_NODE);
  const [name, code, credits, , date] = cells;
  const fields: AntagningCoursePart = { courseName: readName(name) };
  if (code) {
    fields.courseCode = readCell(code).trim();
  }
  if (credits) {
    const text = readCell(credits).trim();
    fields.credits = /^[+-]?[.]?\d/.test(text) ? text : null;
  }
  if (date) {
    const text = readCell(date);
    fields.date = isDate(text) ? text : null;
  }
  return { isPart: name.getAttribute('scope') !== 'row', fields };
}

function inside(element: HTMLElement, selector: string): HTMLElement {
  const found = element.querySelector(selector);
  if (!found) {
    throw new Error(`The portal's page has no ${selector}`);
  }
  return found;
}

function readInstitution(block: HTMLElement): AntagningInstitution {
  const institution = readName(inside(block, 'h2'));
  const body = inside(inside(block, '.table-desktop'), 'tbody');
  let course: AntagningCourse = { courseParts: [] };
  const courses = [course];
  body.querySelectorAll('tr').forEach((row, position) => {
    const { isPart, fields } = readRow(row);
    if (isPart) {
      course.courseParts.push(fields);
    } else if (position === 0) {
      Object.assign(course, fields);
    } else {
      course = { ...fields, courseParts: [] };
      courses.push(course);
    }
  });
  return { institution, courses };
}

/**
 * Reads the institutions and courses from the admissions portal's page of academic credentials. A block that does not
 * look as expected is left out; the others still count.
 */
export function parseAntagningHtml(html?: string): AntagningInstitution[] {
  try {
    return parse(html ?? '')
      .querySelectorAll('.credential-wrapper')
      .flatMap((block) => {
        try {
          return [readInstitution(block)];
        } catch {
          return [];
        }
      });
  } catch {
    return [];
  }
}
