import { KivoCustomAppBar } from '~/kit/app-bar';
import { KivoScaffold } from '~/kit/scaffold';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { ListView } from '~/toolkit/scrolling/list-view';
import { StatefulWidget } from '~/toolkit/widget';
import countries from './countries.json';
import styles from './country-code-page.module.css';

type Country = (typeof countries)[number];

interface Section {
  /** What the index bar shows for the section, such as “B”. */
  key: string;
  title: string;
  /** Where the section begins in the list, in pixels. */
  top: number;
}

const headerHeight = 30;
const countryHeight = 60;

const sections: Section[] = [];
const rows: (Section | Country)[] = [];
let listHeight = 0;
for (const country of countries) {
  if (country.index !== sections.at(-1)?.key) {
    const section = { key: country.index, title: country.title ?? country.index, top: listHeight };
    sections.push(section);
    rows.push(section);
    listHeight += headerHeight;
  }
  rows.push(country);
  listHeight += countryHeight;
}

const heightOf = (index: number) => ('key' in (rows[index] as Section | Country) ? headerHeight : countryHeight);

/** Lets the learner choose the country or region of a phone number, and closes with its dialling code. */
export class CountryCodePage extends StatefulWidget {
  private readonly _scrollController = this.own(new ScrollController());
  private _currentSection = sections[0] as Section;

  override initState() {
    this._scrollController.addListener(() => {
      const current = sections.findLast(({ top }) => top <= this._scrollController.offset) ?? this._currentSection;
      if (current === this._currentSection) return;
      this.setState(() => {
        this._currentSection = current;
      });
    });
  }

  private readonly _buildRow = (index: number) => {
    const row = rows[index] as Section | Country;
    if ('key' in row) return <Header section={row} />;
    return (
      <KivoGestureDetector className={styles.country} onTap={() => routeOf(this)?.close(row.code)}>
        <span className={styles.name}>{row.name}</span>
        <span className={styles.code}>{row.code}</span>
      </KivoGestureDetector>
    );
  };

  override build() {
    const body = (
      <>
        <ListView
          controller={this._scrollController}
          itemCount={rows.length}
          itemBuilder={this._buildRow}
          itemExtent={heightOf}
          padding="0 0 var(--safe-bottom)"
        />
        <div className={styles.pinned} aria-hidden>
          <Header section={this._currentSection} />
        </div>
        <nav className={styles.index} aria-label="索引">
          {sections.map((section) => (
            <KivoGestureDetector
              key={section.key}
              className={section === this._currentSection ? styles.currentKey : styles.key}
              aria-current={section === this._currentSection}
              onTap={() => this._scrollController.jumpTo(section.top)}
            >
              <span>{section.key}</span>
            </KivoGestureDetector>
          ))}
        </nav>
      </>
    );
    return <KivoScaffold appBar={<KivoCustomAppBar titleText="选择国家地区" />} body={body} />;
  }
}

function Header({ section }: { section: Section }) {
  return <h2 className={styles.header}>{section.title}</h2>;
}
