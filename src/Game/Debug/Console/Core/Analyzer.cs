/*
 * Splits a console line into command name and parameter text and collects what is wrong with it.
 * Problems are returned in the result, not thrown, so a quote error and a bracket error can be
 * reported together.
 */
using RTC.Base;

namespace RTC.Core;

/// <summary>Parts a line at its first blank, and tells what is missing of quotes and brackets.</summary>
public sealed class Analyzer : AbstractAnalyzer
{
    public override AnalyzerResult Analyze(string rawCommand)
    {
        var line = rawCommand.Trim();
        if (line.Length == 0) return new AnalyzerResult("", "", ["No command specified."]);
        // "give [1 2]" becomes "give" and "[1 2]"; later blanks stay in the parameters.
        var parts = line.Split(' ', 2);
        var parameters = parts.Length > 1 ? parts[1] : "";
        var errors = new List<string>();
        if (parameters.Count(character => character == '"') % 2 == 1) errors.Add("Missing a quote.");
        if (CheckBrackets(parameters) is { } error) errors.Add(error);
        return new AnalyzerResult(parts[0].Trim(), parameters, [.. errors]);
    }

    /// <summary>What is wrong with the brackets outside quotes, if anything is.</summary>
    private static string? CheckBrackets(string text)
    {
        // The innermost open bracket lies on top and must be closed first: "[{]" gives "Missing
        // '}'."
        var open = new Stack<char>();
        var isQuoted = false;
        foreach (var character in text)
        {
            // Brackets inside quotes are plain text and are not counted.
            if (character == '"') isQuoted = !isQuoted;
            if (isQuoted) continue;
            if (character is '[' or '{') open.Push(character);
            if (character is not (']' or '}')) continue;
            if (open.Count == 0) return $"Extra '{character}' found.";
            var expected = Closing(open.Pop());
            if (expected != character) return $"Missing '{expected}'.";
        }
        // Whatever is still open is counted by kind: "[[1" is reported as 2x ']'.
        return open.Count == 0 ? null
            : "Missing " + string.Join(' ', open.GroupBy(bracket => bracket).Select(left => $"({left.Count()}x '{Closing(left.Key)}') "));
    }

    private static char Closing(char bracket) => bracket == '[' ? ']' : '}';
}
