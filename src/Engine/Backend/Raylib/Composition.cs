using Raylib_cs;

namespace Engine.Backend.Raylib;

/// <summary>
/// Follows what an input method holds back while it puts a syllable together. The drawing library reports every key at once, those that
/// the input method keeps for itself, too, and hears of the syllable only when it is done: a moment after the key that ended it.
/// </summary>
internal sealed class Composition
{
    /// <summary>Longer than a busy machine takes. Who gives a syllable up waits for nothing else.</summary>
    private const double MostSeconds = 0.3;
    private const int FirstSyllable = 0xAC00, LastSyllable = 0xD7A3, Vowels = 21, Finals = 28;

    /// <summary>Vowels and last consonants, in their order, that take two keys.</summary>
    private const int DoubleVowels = 1 << 9 | 1 << 10 | 1 << 11 | 1 << 14 | 1 << 15 | 1 << 16 | 1 << 19;
    private const int DoubleFinals = 1 << 3 | 1 << 5 | 1 << 6 | 1 << 9 | 1 << 10 | 1 << 11 | 1 << 12 | 1 << 13 | 1 << 14 | 1 << 15 | 1 << 18;

    /// <summary>Letters that were pressed and have not become text.</summary>
    private int _strokes;
    private (KeyboardKey Key, double Due)? _late;
    private bool _isErasing;

    /// <summary>A letter's key went down.</summary>
    public void Press() => _strokes++;

    /// <summary>A character has come.</summary>
    public void Type(int character) => _strokes = Math.Max(0, _strokes - character switch
    {
        >= 'a' and <= 'z' or >= 'A' and <= 'Z' => 1,
        >= FirstSyllable and <= LastSyllable => CountStrokes(character - FirstSyllable),
        > 0x7F => 1,
        _ => 0,
    });

    /// <summary>Another text begins.</summary>
    public void Begin() => _strokes = 0;

    /// <summary>To be asked of each key that changes a text or ends it, once all characters are known: false when it is not for the text, or not yet.</summary>
    public bool Passes(KeyboardKey key, double now)
    {
        if (_strokes == 0) return true;
        if (key == KeyboardKey.Backspace)
        {
            _isErasing = true;
            _strokes--;
        }
        else _late = (key, now + MostSeconds);
        return false;
    }

    /// <summary>Whether a key that is down counts as up.</summary>
    public bool Hides(KeyboardKey key) => _late?.Key == key || _isErasing && key == KeyboardKey.Backspace;

    /// <summary>The key that the last syllable has caught up with.</summary>
    public KeyboardKey TakeLate(double now)
    {
        if (_late is not { } late || _strokes > 0 && now < late.Due) return KeyboardKey.Null;
        (_late, _strokes) = (null, 0);
        return late.Key;
    }

    /// <summary>The key that erases is up again.</summary>
    public void EndErasing() => _isErasing = false;

    private static int CountStrokes(int syllable) =>
        2 + (DoubleVowels >> syllable / Finals % Vowels & 1) + (syllable % Finals == 0 ? 0 : 1 + (DoubleFinals >> syllable % Finals & 1));
}
