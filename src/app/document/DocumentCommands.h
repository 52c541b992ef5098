#pragma once

#include "framework/SGViewBase.h"

class AppEngine;
class FileSession;
class OvertoneGraphView;
class SliderData;

namespace Options
{
class SorvaneGraphOptions;
}

/// What the commands of a document view work on, and the steps that several of them share. The commands themselves are
/// rows of src/app/actions. GUI thread only.
class DocumentCommands final : public SGViewBase
{
public:
    /// Belongs to the view.
    explicit DocumentCommands(OvertoneGraphView &view);

    OvertoneGraphView &view() const { return m_view; }
    FileSession &session() const;
    AppEngine &engine() const;
    Options::SorvaneGraphOptions &options() const;
    SliderData &sliders() const;
    bool hasSelection() const;
    /// False while a take runs in the document: an edit would end it.
    bool canEditSound() const;

    /// Every document lays its views out again.
    void layOutViews() const;

    void OnTransportRecord() override;

private:
    OvertoneGraphView &m_view;
};
