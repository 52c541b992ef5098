#!/usr/bin/env python3
"""Brings resources/translations/*.ts up to date with the sources and lists what is not translated yet.

lupdate reads the tr() calls; the texts of the command table, which it cannot see, are handed to it in a
temporary file. Existing translations stay. Texts that have gone are kept as "vanished" until --tidy drops them.
--check changes nothing; it tells what is missing or stale, and how to mend it.
"""
import argparse
import pathlib
import re
import shutil
import subprocess
import sys
import tempfile
import xml.etree.ElementTree as ElementTree

ROOT = pathlib.Path(__file__).resolve().parents[3]
TRANSLATIONS = ROOT / "resources" / "translations"
COMMANDS = ROOT / "src" / "Engine" / "commands"
LITERAL = r'"(?:[^"\\]|\\.)*"'


def command_texts():
    """The literals of texts, status tips, menu titles and headers, as they stand in the source."""
    for line in (COMMANDS / "Commands.def").read_text().splitlines():
        if re.match(r"[A-Z_]+_COMMAND\(", line):
            yield from re.findall(LITERAL, line)
    menu = rf"\{{\s*({LITERAL}),\s*\{{[^}}]*\}}(?:,\s*({LITERAL}))?\}}"
    for title, header in re.findall(menu, (COMMANDS / "CommandTable.cpp").read_text()):
        yield title
        yield header


def update(files, tidy):
    with tempfile.NamedTemporaryFile("w", suffix=".cpp") as table:
        for literal in dict.fromkeys(command_texts()):
            if literal not in ("", '""'):
                table.write(f'QT_TRANSLATE_NOOP("MainWindowBase", {literal})\n')
        table.flush()
        subprocess.run(
            ["lupdate", "-silent", "-locations", "none", *(["-no-obsolete"] if tidy else []),
             "-disable-heuristic", "similartext", "-disable-heuristic", "number",
             str(ROOT / "src"), table.name, "-ts", *map(str, files)], check=True)
    # English is the source language: its file holds only texts that read differently there.
    for path in files:
        if path.name == "qn_en_US.ts":
            drop_source_texts(path)


def drop_source_texts(path):
    text = path.read_text(encoding="utf-8")
    text = re.sub(r'    <message>(?:(?!</message>).)*<translation type="unfinished">[^<]*</translation>\s*</message>\n', "",
                  text, flags=re.S)
    text = re.sub(r"<context>\s*<name>[^<]*</name>\s*</context>\n", "", text)
    path.write_text(text, encoding="utf-8")


def missing(path):
    for context in ElementTree.parse(path).getroot().iter("context"):
        for message in context.iter("message"):
            if message.find("translation").get("type") == "unfinished":
                yield context.findtext("name"), message.findtext("source")


def print_missing(files):
    """Answers whether there are any."""
    languages = {}
    for path in files:
        for text in missing(path):
            languages.setdefault(text, []).append(path.stem.removeprefix("qn_"))
    for (context, source), names in languages.items():
        print(f"{context}: {source!r} ({', '.join(names)})")
    return bool(languages)


def check(files):
    with tempfile.TemporaryDirectory() as folder:
        fresh = [pathlib.Path(shutil.copy(path, folder)) for path in files]
        update(fresh, tidy=True)
        untranslated = print_missing(fresh)
        stale = [path.name for path, other in zip(files, fresh) if path.read_bytes() != other.read_bytes()]
    if stale:
        print(f"Other texts than in the sources: {', '.join(stale)}. Run resources/make/translations/update.py --tidy.")
    if untranslated:
        print("Translate the texts above by hand or with resources/make/translations/fill.py.")
    return stale or untranslated


def main():
    parser = argparse.ArgumentParser(description=__doc__, formatter_class=argparse.RawDescriptionHelpFormatter)
    parser.add_argument("--tidy", action="store_true", help="drop the translations of texts that have gone")
    parser.add_argument("--check", action="store_true", help="change nothing, fail if there is anything to do")
    options = parser.parse_args()

    files = sorted(TRANSLATIONS.glob("qn_*.ts"))
    if options.check:
        return 1 if check(files) else 0
    update(files, options.tidy)
    return 1 if print_missing(files) else 0


if __name__ == "__main__":
    sys.exit(main())
