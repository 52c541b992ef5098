#pragma once

#include <QOpenGLShaderProgram>
#include <QString>

#include <map>
#include <memory>

/// The sources of the shaders and the names that they use, by number. The sources are resources of the program.
namespace ShaderStore
{

enum VertexShader {
    VertexColoured = 1,
    VertexPlainTransformed = 16,
    VertexTextured = 29,
    VertexColouredDecibel = 30,
    VertexThickLine = 57,
    VertexSpectrogram = 58,
    VertexColouredTransformed = 68,
    VertexPlain = 70
};

enum FragmentShader {
    FragmentTexture = 6,
    FragmentTextureOpacity = 8,
    FragmentImageBytes = 15, ///< 32-bit pixels as QImage keeps them
    FragmentGradientX = 20,
    FragmentGradientY = 24,
    FragmentSpectrogram = 41,
    FragmentImageBytesOpacity = 65,
    FragmentUniformColour = 67,
    FragmentVertexColour = 74,
    FragmentWaveform = 82
};

/// Attributes have fixed locations, so that a program can be linked again without a new attribute set-up.
enum AttributeLocation {
    PositionLocation = 0,
    ColourLocation = 1,
    TexturePlaceLocation = 1,
    NormalLocation = 1,
    SideLocation = 2
};

enum Uniform {
    HalfWidth = 4,
    Colour = 7,
    GradientOffset = 9,
    DecibelScale = 28,
    SpectrogramParts = 32,
    ColourMap = 38,
    InverseExtent = 42,
    DecibelFloor = 44,
    DecibelOffset = 50,
    AmplitudeScale = 55,
    Spectrogram = 62,
    Transform = 64,
    Opacity = 69,
    Aspect = 75,
    LevelRange = 76,
    SamplePlaces = 77,
    WaveformColumns = 78,
    WaveformColours = 79,
    Selection = 80,
    ViewHeight = 81
};

/// Empty when there is no such shader.
QString source(int shaderId);
/// Empty when there is no such name.
const char *uniformName(int uniformId);

} // namespace ShaderStore

/// These answer false, with a line in the log, when the shader doesn't compile.
bool compileVertexShader(QOpenGLShaderProgram &program, int shaderId);
bool compileFragmentShader(QOpenGLShaderProgram &program, int shaderId);
/// Replaces the program's shaders, and leaves it bound. False, with a line in the log, when that fails. The kind stands
/// in those lines.
bool buildShaderProgram(QOpenGLShaderProgram &program, int vertexShaderId, int fragmentShaderId,
                        const char *kind = "line");

/// Sets its uniforms by their numbers while it is bound. One that could not be built takes them and does nothing.
class SharedProgram : public QOpenGLShaderProgram
{
public:
    template <typename... Values>
    void set(ShaderStore::Uniform id, const Values &...values)
    {
        setUniformValue(location(id), values...);
    }
    template <typename... Values>
    void setArray(ShaderStore::Uniform id, const Values &...values)
    {
        setUniformValueArray(location(id), values...);
    }

private:
    /// The driver is asked once: in each frame that could hold up the drawing.
    int location(ShaderStore::Uniform id);

    std::map<int, int> m_locations;
};

/// The same program for all who draw with these shaders: drivers translate each program anew, which takes longer than
/// to draw the first frame with it. Uniforms are set again after each bind. It is not linked when it cannot be built.
/// With the host window's context current.
std::shared_ptr<SharedProgram> sharedShaderProgram(int vertexShaderId, int fragmentShaderId, const char *kind = "line");
/// Before the context ends.
void releaseSharedShaderPrograms();
