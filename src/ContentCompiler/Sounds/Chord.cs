namespace ContentCompiler.Sounds;

/// <summary>Tones that fit together, written "Bm", "A7" or "D/F#" with another tone in the bass.</summary>
internal sealed record Chord(int[] Tones, int Bass)
{
    private static readonly Dictionary<string, int[]> s_kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["sus4"] = [0, 5, 7],
    };

    public static Chord? Read(string text)
    {
        var parts = text.Split('/');
        if (!Pitch.TryReadName(parts[0], out var root, out var kind) || !s_kinds.TryGetValue(kind, out var tones)) return null;
        var bass = root;
        if (parts.Length > 1 && !Pitch.TryReadName(parts[1], out bass, out _)) return null;
        return new Chord(Array.ConvertAll(tones, tone => (root + tone + 12) % 12), (bass + 12) % 12);
    }

    /// <summary>Finds "r", the bass, or the n-th tone of the chord from a key upwards.</summary>
    public float? Find(string name, int from)
    {
        if (name == "r") return Above(Bass, from);
        if (!int.TryParse(name, out var number) || number < 1) return null;
        var above = Tones.Select(tone => Above(tone, from)).Order().ToArray();
        return above[(number - 1) % above.Length] + (number - 1) / above.Length * 12;
    }

    private static int Above(int tone, int from) => from + ((tone - from) % 12 + 12) % 12;
}
