/*
 * Turns shader and uniform numbers into resource texts and names, and builds programs from them.
 * Finished programs stay in one map under their pair of shader numbers, so that those who ask for
 * the same pair share one object, its uniform values included. A failed step is logged and the
 * program is handed out all the same; whoever needs to know asks isLinked.
 */
#include "gl/ShaderStore.h"

#include "foundation/Logger.h"

#include <QFile>

#include <utility>

/// Resources of a static library must be asked for by name, outside of any namespace.
static void initShaderResources()
{
    Q_INIT_RESOURCE(shaders);
}

namespace
{

std::map<std::pair<int, int>, std::shared_ptr<SharedProgram>> sharedPrograms; ///< by vertex and fragment shader

/// Empty when the table lacks the number.
const char *find(const std::map<int, const char *> &table, int id)
{
    const auto found = table.find(id);
    return found == table.end() ? "" : found->second;
}

bool compileShader(QOpenGLShaderProgram &program, QOpenGLShader::ShaderType type, int shaderId)
{
    if (program.addShaderFromSourceCode(type, ShaderStore::source(shaderId)))
        return true;
    // This line names the stage and the number; buildShaderProgram adds a second one with the
    // caller's kind and the program's log.
    logErrorf("failed to compile %s shader %i", type == QOpenGLShader::Vertex ? "vertex" : "fragment", shaderId);
    return false;
}

} // namespace

QString ShaderStore::source(int shaderId)
{
    static const std::map<int, const char *> files = {
        {VertexColoured, "coloured.vert"},
        {VertexPlainTransformed, "plain-transformed.vert"},
        {VertexTextured, "textured.vert"},
        {VertexColouredDecibel, "coloured-decibel.vert"},
        {VertexThickLine, "thick-line.vert"},
        {VertexSpectrogram, "spectrogram.vert"},
        {VertexColouredTransformed, "coloured-transformed.vert"},
        {VertexPlain, "plain.vert"},
        {FragmentTexture, "texture.frag"},
        {FragmentTextureOpacity, "texture-opacity.frag"},
        {FragmentImageBytes, "image-bytes.frag"},
        {FragmentGradientX, "gradient-x.frag"},
        {FragmentGradientY, "gradient-y.frag"},
        {FragmentSpectrogram, "spectrogram.frag"},
        {FragmentImageBytesOpacity, "image-bytes-opacity.frag"},
        {FragmentUniformColour, "uniform-colour.frag"},
        {FragmentVertexColour, "vertex-colour.frag"},
        {FragmentWaveform, "waveform.frag"},
    };
    initShaderResources();
    QFile file(QStringLiteral(":/shaders/") + QLatin1String(find(files, shaderId)));
    return file.open(QIODevice::ReadOnly) ? QString::fromUtf8(file.readAll()) : QString();
}

const char *ShaderStore::uniformName(int uniformId)
{
    static const std::map<int, const char *> names = {
        {HalfWidth, "halfWidth"},
        {Colour, "colour"},
        {GradientOffset, "gradientOffset"},
        {DecibelScale, "decibelScale"},
        {SpectrogramParts, "parts"},
        {ColourMap, "colourMap"},
        {InverseExtent, "inverseExtent"},
        {DecibelFloor, "decibelFloor"},
        {DecibelOffset, "decibelOffset"},
        {AmplitudeScale, "amplitudeScale"},
        {Spectrogram, "spectrogram"},
        {SamplePlaces, "samplePlaces"},
        {WaveformColumns, "columns"},
        {WaveformColours, "colours"},
        {Selection, "selection"},
        {ViewHeight, "viewHeight"},
        {Transform, "transform"},
        {Opacity, "opacity"},
        {Aspect, "aspect"},
        {LevelRange, "levelRange"},
    };
    return find(names, uniformId);
}

bool compileVertexShader(QOpenGLShaderProgram &program, int shaderId)
{
    return compileShader(program, QOpenGLShader::Vertex, shaderId);
}

bool compileFragmentShader(QOpenGLShaderProgram &program, int shaderId)
{
    return compileShader(program, QOpenGLShader::Fragment, shaderId);
}

bool buildShaderProgram(QOpenGLShaderProgram &program, int vertexShaderId, int fragmentShaderId, const char *kind)
{
    const auto fail = [&](const char *step, const char *part) {
        logErrorf("error %s %s %s: %s", step, kind, part, qUtf8Printable(program.log()));
        return false;
    };
    // When a program is built again, the old shaders would otherwise stay attached, and linking
    // would meet two main functions for each stage.
    program.removeAllShaders();
    if (!compileVertexShader(program, vertexShaderId))
        return fail("init", "vshader");
    if (!compileFragmentShader(program, fragmentShaderId))
        return fail("init", "fshader");
    if (!program.link())
        return fail("link", "shader");
    return program.bind() || fail("bind", "shader");
}

int SharedProgram::location(ShaderStore::Uniform id)
{
    // The -1 holds the place until the driver has answered. It is also Qt's answer for a uniform
    // that the program lacks, so misses are remembered too, and setting a uniform at -1 does
    // nothing.
    const auto [found, isNew] = m_locations.try_emplace(id, -1);
    if (isNew)
        found->second = uniformLocation(ShaderStore::uniformName(id));
    return found->second;
}

std::shared_ptr<SharedProgram> sharedShaderProgram(int vertexShaderId, int fragmentShaderId, const char *kind)
{
    // For a new pair the map makes an empty pointer, and the reference lets the assignment below
    // fill that very entry.
    std::shared_ptr<SharedProgram> &program = sharedPrograms[{vertexShaderId, fragmentShaderId}];
    if (!program) {
        program = std::make_shared<SharedProgram>();
        // The result is not looked at: the entry stays even after a failure, so that a broken pair
        // is compiled and logged once and not at every request.
        buildShaderProgram(*program, vertexShaderId, fragmentShaderId, kind);
    }
    return program;
}

void releaseSharedShaderPrograms()
{
    // This gives up the map's share only. A sink that still holds its pointer keeps that program
    // alive, and the next request for the pair builds a new one.
    sharedPrograms.clear();
}
