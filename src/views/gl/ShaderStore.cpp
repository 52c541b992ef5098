#include "gl/ShaderStore.h"

#include "foundation/Logger.h"

#include <QFile>
#include <QOpenGLShaderProgram>

#include <map>
#include <utility>

/// Resources of a static library must be asked for by name, outside of any namespace.
static void initShaderResources()
{
    Q_INIT_RESOURCE(shaders);
}

namespace
{

std::map<std::pair<int, int>, std::shared_ptr<QOpenGLShaderProgram>> sharedPrograms; ///< by vertex and fragment shader

const char *fileName(int shaderId)
{
    switch (shaderId) {
    case ShaderStore::VertexColoured:
        return "coloured.vert";
    case ShaderStore::VertexPlainTransformed:
        return "plain-transformed.vert";
    case ShaderStore::VertexTextured:
        return "textured.vert";
    case ShaderStore::VertexColouredDecibel:
        return "coloured-decibel.vert";
    case ShaderStore::VertexThickLine:
        return "thick-line.vert";
    case ShaderStore::VertexSpectrogram:
        return "spectrogram.vert";
    case ShaderStore::VertexColouredTransformed:
        return "coloured-transformed.vert";
    case ShaderStore::VertexPlain:
        return "plain.vert";
    case ShaderStore::FragmentTexture:
        return "texture.frag";
    case ShaderStore::FragmentTextureOpacity:
        return "texture-opacity.frag";
    case ShaderStore::FragmentImageBytes:
        return "image-bytes.frag";
    case ShaderStore::FragmentGradientX:
        return "gradient-x.frag";
    case ShaderStore::FragmentGradientY:
        return "gradient-y.frag";
    case ShaderStore::FragmentSpectrogram:
        return "spectrogram.frag";
    case ShaderStore::FragmentImageBytesOpacity:
        return "image-bytes-opacity.frag";
    case ShaderStore::FragmentUniformColour:
        return "uniform-colour.frag";
    case ShaderStore::FragmentVertexColour:
        return "vertex-colour.frag";
    case ShaderStore::FragmentWaveform:
        return "waveform.frag";
    default:
        return nullptr;
    }
}

bool compileShader(QOpenGLShaderProgram &program, QOpenGLShader::ShaderType type, int shaderId)
{
    if (program.addShaderFromSourceCode(type, ShaderStore::source(shaderId)))
        return true;
    logErrorf("failed to compile %s shader %i", type == QOpenGLShader::Vertex ? "vertex" : "fragment", shaderId);
    return false;
}

} // namespace

QString ShaderStore::source(int shaderId)
{
    initShaderResources();
    const char *name = fileName(shaderId);
    QFile file(QStringLiteral(":/shaders/") + QLatin1String(name));
    return name && file.open(QIODevice::ReadOnly) ? QString::fromUtf8(file.readAll()) : QString();
}

const char *ShaderStore::uniformName(int uniformId)
{
    switch (uniformId) {
    case HalfWidth:
        return "halfWidth";
    case Colour:
        return "colour";
    case GradientOffset:
        return "gradientOffset";
    case DecibelScale:
        return "decibelScale";
    case SpectrogramParts:
        return "parts";
    case ColourMap:
        return "colourMap";
    case InverseExtent:
        return "inverseExtent";
    case DecibelFloor:
        return "decibelFloor";
    case DecibelOffset:
        return "decibelOffset";
    case AmplitudeScale:
        return "amplitudeScale";
    case Spectrogram:
        return "spectrogram";
    case SamplePlaces:
        return "samplePlaces";
    case WaveformColumns:
        return "columns";
    case WaveformColours:
        return "colours";
    case Selection:
        return "selection";
    case ViewHeight:
        return "viewHeight";
    case Transform:
        return "transform";
    case Opacity:
        return "opacity";
    case Aspect:
        return "aspect";
    case LevelRange:
        return "levelRange";
    default:
        return "";
    }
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
    program.removeAllShaders();
    if (!compileVertexShader(program, vertexShaderId))
        return fail("init", "vshader");
    if (!compileFragmentShader(program, fragmentShaderId))
        return fail("init", "fshader");
    if (!program.link())
        return fail("link", "shader");
    return program.bind() || fail("bind", "shader");
}

std::shared_ptr<QOpenGLShaderProgram> sharedShaderProgram(int vertexShaderId, int fragmentShaderId, const char *kind)
{
    std::shared_ptr<QOpenGLShaderProgram> &program = sharedPrograms[{vertexShaderId, fragmentShaderId}];
    if (!program) {
        program = std::make_shared<QOpenGLShaderProgram>();
        buildShaderProgram(*program, vertexShaderId, fragmentShaderId, kind);
    }
    return program;
}

void releaseSharedShaderPrograms()
{
    sharedPrograms.clear();
}
