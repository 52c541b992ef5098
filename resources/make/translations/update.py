#!/usr/bin/env python3
"""Brings resources/translations/*.ts up to date with the sources and lists what is not translated yet.

lupdate reads the tr() calls; the texts of the command table, which it cannot see, are handed to it in a
temporary file. Existing translations stay. Texts that have gone are kept as "vanished" until --tidy drops them.
"""
import argparse
import pathlib
import re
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
    menu = rf"\{{\s*({LITERAL}),\s*(?:nullptr|({LITERAL})),\s*\{{"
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


def drop_source_texts(path):
    """English is the source language: its file holds only texts that read differently there."""
    text = path.read_text(encoding="utf-8")
    text = re.sub(r'    <message>(?:(?!</message>).)*<translation type="unfinished"></translation>\s*</message>\n', "",
                  text, flags=re.S)
    text = re.sub(r"<context>\s*<name>[^<]*</name>\s*</context>\n", "", text)
    path.write_text(text, encoding="utf-8")


def missing(path):
    for context in ElementTree.parse(path).getroot().iter("context"):
        for message in context.iter("message"):
            if message.find("translation").get("type") == "unfinished":
                yield context.findtext("name"), message.findtext("source")


def main():
    parser = argparse.ArgumentParser(description=__doc__, formatter_class=argparse.RawDescriptionHelpFormatter)
    parser.add_argument("--tidy", action="store_true", help="drop the translations of texts that have gone")
    tidy = parser.parse_args().tidy

    files = sorted(TRANSLATIONS.glob("qn_*.ts"))
    update(files, tidy)
    drop_source_texts(TRANSLATIONS / "qn_en_US.ts")
    languages = {}
    for path in files:
        for text in missing(path):
            languages.setdefault(text, []).append(path.stem.removeprefix("qn_"))
    for (context, source), names in languages.items():
        print(f"{context}: {source!r} ({', '.join(names)})")
    return 1 if languages else 0


if __name__ == "__main__":
    sys.exit(main())
