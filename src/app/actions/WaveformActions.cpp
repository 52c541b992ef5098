/*
 * Binds the four waveform styles, symmetric or skyline crossed with linear or decibel, as toggles
 * on the active document's options. The two flags in the window layout are the only state, so the
 * styles exclude each other without a group.
 */
#include "actions/Actions.h"
#include "commands/CommandIds.h"
#include "document/DocumentCommands.h"
#include "mainwindow/CommandBindings.h"
#include "options/SorvaneGraphOptions.h"

void Actions::bindWaveform(CommandBindings &commands)
{
    struct WaveformStyle {
        int id;
        bool symmetric;
        bool decibels;
    };
    // The style is captured by value below, because this list ends with the loop while the bound
    // functions live on.
    for (const WaveformStyle style : {WaveformStyle{ID_WAVEFORM_SYMMETRIC_LINEAR, true, false},
                                      WaveformStyle{ID_WAVEFORM_SYMMETRIC_DECIBEL, true, true},
                                      WaveformStyle{ID_WAVEFORM_SKYLINE_LINEAR, false, false},
                                      WaveformStyle{ID_WAVEFORM_SKYLINE_DECIBEL, false, true}}) {
        commands.bindToggle(
            style.id,
            [style](DocumentCommands &document) {
                // Both flags are set before the notification, so listeners don't see a
                // half-changed style. Choosing the style that is already on sets the same values
                // again and doesn't switch it off.
                document.options().windowLayout.symmetricWaveform = style.symmetric;
                document.options().windowLayout.waveformUseDB = style.decibels;
                document.options().notifyAmplitudeChanged();
                document.layOutViews(); // The amplitude scale gets another width.
            },
            [style](DocumentCommands &document) {
                const Options::WindowLayout &layout = document.options().windowLayout;
                return layout.symmetricWaveform == style.symmetric && layout.waveformUseDB == style.decibels;
            });
    }
}
