<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="en_US">
<context>
    <name>StringTableQt</name>
    <message>
        <source>Die Datei qnMetaData.db stammt aus einer früheren Betaversion dieser Software und ist nicht mit dieser Version kompatibel. Bitte lösche die Datei oder benenne sie um. Falls sich schon wichtige Daten darin befinden; kann ich sie gerne manuell upgraden.</source>
        <translation>The file qnMetaData.db comes from an earlier beta version of this software and is not compatible with this version. Please delete or rename the file. If it already holds important data, I will gladly upgrade it manually.</translation>
    </message>
</context>
<context>
    <name>UndoRedoMenu</name>
    <message numerus="yes">
        <source>%1 %n action(s)</source>
        <translation>
            <numerusform>%1 %n action</numerusform>
            <numerusform>%1 %n actions</numerusform>
        </translation>
    </message>
</context>
</TS>
