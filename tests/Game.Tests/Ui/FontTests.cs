/*
 * Walks the .tsv and .xml files under the content folder and reports file, line and code point of
 * characters that neither the default font nor one of its fallbacks can draw.
 */
using System.Text;
using Engine.Text;

namespace Game.Tests.Ui;

public sealed class FontTests : GameHost
{
    public FontTests() : base(ShippedContent) { }

    /// <summary>What the font lacks is drawn as an empty box.</summary>
    [Fact]
    public void The_font_has_each_letter_of_both_languages()
    {
        var font = Font.Default;
        // Holds one verdict per character, so the fonts are asked only at its first appearance.
        var known = new Dictionary<Rune, bool>();
        var content = Path.Combine(ShippedContent, "../../content");
        var missing = Directory.EnumerateFiles(content, "*", SearchOption.AllDirectories)
            .Where(file => Path.GetExtension(file) is ".tsv" or ".xml")
            .SelectMany(file => File.ReadLines(file).Select((text, line) => (File: Path.GetRelativePath(content, file), Line: line + 1, Text: text)))
            .SelectMany(line => line.Text.EnumerateRunes().Where(IsMissing).Select(letter => $"{line.File}:{line.Line} {letter} (U+{letter.Value:X4})"));
        // The query is lazy: files are read only here, and reading stops at the twentieth gap.
        Assert.Empty(missing.Take(20));
        // An empty folder would pass the check above; a Hangul letter in the cache proves that
        // text was read.
        Assert.Contains(new Rune('등'), known.Keys);

        bool IsMissing(Rune letter)
        {
            if (!known.TryGetValue(letter, out var isKnown))
                known[letter] = isKnown = Rune.IsControl(letter) || font.Has(letter.Value) || font.Fallbacks.Exists(other => other.Has(letter.Value));
            return !isKnown;
        }
    }
}
