#!/usr/bin/env python3
"""Fills the missing translations of resources/translations/*.ts from a table.

The table is a JSON file: {"de_DE": {"source text": "translation", "Context\\u0004source text": "translation"}, …}.
What it lacks is taken over when another context has one and the same translation for the text. Finished
translations stay. A translation whose placeholders or markup differ from the source is refused.
"""
import collections
import json
import pathlib
import re
import sys
from xml.sax.saxutils import escape, unescape

TRANSLATIONS = pathlib.Path(__file__).resolve().parents[2] / "translations"
QUOTES = {'"': "&quot;", "'": "&apos;"}
MESSAGE = re.compile(r"<source>(?P<source>[^<]*)</source>(?P<between>\s*(?:<comment>[^<]*</comment>\s*)?)"
                     r'<translation(?P<type> type="\w+")?>(?P<text>[^<]*)</translation>')
PLACEHOLDER = re.compile(r"%(?:\d|n|[.\d]*[sdif])|</?[a-z]+/?>")


def plain(text):
    return unescape(text, {entity: quote for quote, entity in QUOTES.items()})


def known_translations(contexts):
    """The finished translations, for the texts that have only one."""
    found = collections.defaultdict(set)
    for context in contexts:
        for message in MESSAGE.finditer(context):
            if not message["type"]:
                found[plain(message["source"])].add(plain(message["text"]))
    return {source: texts.pop() for source, texts in found.items() if len(texts) == 1}


def fill(path, table):
    contexts = re.split(r"(?=<context>)", path.read_text(encoding="utf-8"))
    known = known_translations(contexts)
    faults = 0

    def translate(context, message):
        nonlocal faults
        if message["type"] != ' type="unfinished"':
            return message[0]
        source = plain(message["source"])
        text = table.get(f"{context}\x04{source}") or table.get(source) or known.get(source)
        if text is None:
            return message[0]
        if sorted(PLACEHOLDER.findall(source)) != sorted(PLACEHOLDER.findall(text)):
            print(f"{path.name}: placeholders differ: {source!r} -> {text!r}")
            faults += 1
            return message[0]
        return (f"<source>{message['source']}</source>{message['between']}"
                f"<translation>{escape(text, QUOTES)}</translation>")

    for index, context in enumerate(contexts):
        name = re.search(r"<name>([^<]*)</name>", context)
        if name:
            contexts[index] = MESSAGE.sub(lambda message: translate(name[1], message), context)
    path.write_text("".join(contexts), encoding="utf-8")
    return faults


def main():
    if len(sys.argv) != 2:
        sys.exit(f"usage: {sys.argv[0]} TABLE.json")
    tables = json.loads(pathlib.Path(sys.argv[1]).read_text(encoding="utf-8"))
    return 1 if sum(fill(TRANSLATIONS / f"qn_{name}.ts", table) for name, table in tables.items()) else 0


if __name__ == "__main__":
    sys.exit(main())
