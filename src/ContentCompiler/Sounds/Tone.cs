using ContentCompiler.Models;

namespace ContentCompiler.Sounds;

/// <summary>One layer of an instrument: a wave, how it swells and fades, and what is filtered out of it.</summary>
internal sealed record Tone
{
    public Wave Wave { get; private init; }

    public float Level { get; private init; }

    /// <summary>Multiplies the note's frequency.</summary>
    public float Ratio { get; private init; }

    /// <summary>Seconds after the note's beginning.</summary>
    public float Delay { get; private init; }

    public float Attack { get; private init; }

    /// <summary>Seconds until a struck or plucked tone has died away; 0 holds it as long as the note.</summary>
    public float Fade { get; private init; }

    /// <summary>Seconds that it sounds on after the note; 0 lets it fade as if the note went on.</summary>
    public float Release { get; private init; }

    /// <summary>Half tones off the pitch at the beginning and the end.</summary>
    public (float From, float To) Bend { get; private init; }

    /// <summary>Seconds that bend and filter take for their way; 0 takes the whole note.</summary>
    public float Sweep { get; private init; }

    /// <summary>Times a second, and half tones up and down.</summary>
    public (float Rate, float Depth) Vibrato { get; private init; }

    /// <summary>Times a second, and the part of the level that it takes away.</summary>
    public (float Rate, float Depth) Tremolo { get; private init; }

    /// <summary>A second wave that bends the first, by its frequency's ratio and its depth: the shine of bells and mallets.</summary>
    public (float Ratio, float Depth) Ring { get; private init; }

    /// <summary>Takes away what lies above, at the beginning and the end of the sweep; 0 for nothing.</summary>
    public (float From, float To) Low { get; private init; }

    /// <summary>Takes away what lies below.</summary>
    public float High { get; private init; }

    /// <summary>How much the frequencies around the filter's edge stand out.</summary>
    public float Peak { get; private init; }

    public static Tone Read(Node node)
    {
        if (!Enum.TryParse<Wave>(node.Text("wave", "Sine"), out var wave)) throw node.Error($"There is no wave {node.Text("wave")}.");
        var fade = node.Number("fade", 0);
        return new Tone
        {
            Wave = wave,
            Level = node.Number("level", 1),
            Ratio = node.Number("ratio", 1) * MathF.Pow(2, node.Number("detune", 0) / 1200),
            Delay = node.Number("delay", 0),
            Attack = MathF.Max(0.001f, node.Number("attack", 0.004f)),
            Fade = fade,
            Release = node.Number("release", fade > 0 ? 0 : 0.08f),
            Bend = Pair(node, "bend"),
            Sweep = node.Number("sweep", 0),
            Vibrato = Pair(node, "vibrato"),
            Tremolo = Pair(node, "tremolo"),
            Ring = Pair(node, "ring"),
            Low = Pair(node, "low"),
            High = node.Number("high", 0),
            Peak = node.Number("peak", 0.7f),
        };
    }

    /// <summary>The same tone of a thing so much smaller, in half tones: noise has no pitch, but its filters have one.</summary>
    public Tone Raise(float halfTones)
    {
        var factor = MathF.Pow(2, halfTones / 12);
        return this with { Low = (Low.From * factor, Low.To * factor), High = High * factor };
    }

    /// <summary>A single number stands for both.</summary>
    private static (float, float) Pair(Node node, string name) => node.Numbers(name) switch
    {
        [] => default,
        [var both] => (both, both),
        [var first, var second] => (first, second),
        _ => throw node.Error($"{name} takes two numbers."),
    };
}
