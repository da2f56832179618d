using System.Globalization;
using ContentCompiler.Models;

namespace ContentCompiler.Sounds;

/// <summary>
/// Reads what is to be played: "D5:2 E5 | F#4+A4:3 - ~". A length in beats holds until the next one, "+" joins, "-" rests, "~"
/// goes on with the tone before, "!" is louder, and "|" ends a bar, or several, which have to be full. (Name) is a phrase.
/// </summary>
internal sealed class Score(double bar, Dictionary<string, string> phrases)
{
    public (List<ScoreStep> Steps, double Beats) Read(string text, Node node)
    {
        var steps = new List<ScoreStep>();
        var (beat, length, barBegan) = (0.0, 1.0, 0.0);
        foreach (var word in Words(text, node))
        {
            if (word == "|")
            {
                var bars = (beat - barBegan) / bar;
                if (bar > 0 && (bars < 0.5 || Math.Abs(bars - Math.Round(bars)) > 0.001))
                    throw node.Error($"Bar {beat / bar:0.##} has {beat - barBegan} beats instead of {bar}.");
                barBegan = beat;
                continue;
            }
            var parts = word.Split(':');
            if (parts.Length > 1 && !double.TryParse(parts[1], NumberStyles.Float, CultureInfo.InvariantCulture, out length))
                throw node.Error($"\"{word}\" has no length.");
            var name = parts[0].TrimEnd('!');
            if (name != "~") steps.Add(new ScoreStep(beat, length, name == "-" ? [] : name.Split('+'), name == parts[0] ? 1 : 1.25f));
            else if (steps.Count > 0) steps[^1] = steps[^1] with { Beats = steps[^1].Beats + length };
            beat += length;
        }
        return (steps, beat);
    }

    private IEnumerable<string> Words(string text, Node node)
    {
        foreach (var word in text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
        {
            if (word[0] != '(') yield return word;
            else if (phrases.TryGetValue(word.Trim('(', ')'), out var phrase))
                foreach (var inner in Words(phrase, node)) yield return inner;
            else throw node.Error($"There is no phrase {word}.");
        }
    }
}
