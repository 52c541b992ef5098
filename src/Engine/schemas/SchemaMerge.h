#pragma once

namespace AdvXMLParser
{
class Element;
}

/// Several programs may run at a time, and each writes the whole settings file when it ends. Takes over the schemas
/// that another one has stored or changed since this one saw the file.
///
/// known: the settings as this program read or wrote them last. present: the file now. written: what replaces it.
/// Two versions of one schema both stay, the other program's under a new name.
void mergeSchemas(const AdvXMLParser::Element &known, const AdvXMLParser::Element &present,
                  AdvXMLParser::Element &written);
