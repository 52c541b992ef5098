#pragma once

namespace AdvXMLParser
{
class Element;
}

/// Several programs may run at a time, and each writes the whole settings file when it ends. These take over what
/// another one has changed there since this one saw the file.
///
/// known: the file as this program read it, or the settings that it wrote last. present: the file now. written: what
/// replaces it.

/// Plain options, each by itself; one that this program has changed too keeps its own value. loaded: the settings of
/// this program when it read or wrote the file last, which have values also where the file had none.
void mergeOptions(const AdvXMLParser::Element &known, const AdvXMLParser::Element &loaded,
                  const AdvXMLParser::Element &present, AdvXMLParser::Element &written);

/// Schemas that are new or changed. Two versions of one schema both stay, the other program's under a new name.
void mergeSchemas(const AdvXMLParser::Element &known, const AdvXMLParser::Element &present,
                  AdvXMLParser::Element &written);

/// Schemas that are gone from the file, unless they were changed or chosen here. After mergeOptions.
void dropDeletedSchemas(const AdvXMLParser::Element &known, const AdvXMLParser::Element &present,
                        AdvXMLParser::Element &written);
