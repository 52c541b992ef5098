#pragma once

class QWidget;

// The dialogs of the settings profiles. What the user changes there is in force when they return.

/// Stores the present settings as a profile, and goes on to the profile manager if the user wants to.
void saveProfile(QWidget *parent);
void manageProfiles(QWidget *parent);
