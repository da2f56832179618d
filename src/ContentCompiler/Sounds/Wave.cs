/*
 * Names the waves a Tone can have; Tone.Read parses these names with their case, so renaming one
 * breaks the content that uses it.
 */
namespace ContentCompiler.Sounds;

internal enum Wave
{
    Sine,
    Triangle,
    Saw,
    Pulse,
    Noise,

    /// <summary>A plucked string.</summary>
    String,
}
