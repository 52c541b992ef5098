/*
 * Runs the profile dialogs modally, with saving leading on to the manager when the user asked for
 * it.
 */
#include "profiles/ProfileDialogs.h"

#include "profiles/ProfileManagerDlg.h"
#include "profiles/SaveProfileDialog.h"

void saveProfile(QWidget *parent)
{
    SaveProfileDialog dialog(parent);
    dialog.exec();
    if (dialog.advancedRequested())
        manageProfiles(parent);
}

void manageProfiles(QWidget *parent)
{
    ProfileManagerDlg(parent).exec();
}
