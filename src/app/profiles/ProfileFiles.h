#pragma once

#include "schemas/SchemaManager.h"

#include <QString>

class QWidget;

// Settings profiles as files of their own, with the suffix "qnpr".

bool isProfileFile(const QString &path);
/// Where file dialogs begin.
QString profileFolder();

/// Adds the profile to the collection, where it becomes current; one that is there already only becomes current. The
/// user sees what the file holds, may change its name, and is told of the result. False when nothing was imported.
bool importProfile(const QString &path, SettingsSchemaManager &collection, QWidget *parent);
/// Asks for the file to write the collection's current profile to.
void exportProfile(const SettingsSchemaManager &collection, QWidget *parent);
/// Opens a profile file: imports it without questions and puts its settings into force.
void openProfile(const QString &path);

/// The profile dialogs are done with their copy: the program takes it over, with the profiles' shortcuts.
void commitProfiles(const SettingsSchemaManager &profiles);
