/*
 * Turns the text after a command's name into the values for its method's parameters. Parse goes
 * through the parameters in order and lets Match take the front of the remaining text by the
 * converter's pattern. The first problem ends the work, and Failed returns the values read so far
 * with one error.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using RTC.Base;
using RTC.Interface;

namespace RTC.Core;

/// <summary>Cuts one argument after another off the front of the text, each as its parameter's converter knows it.</summary>
public sealed class Parser : AbstractParser
{
    public override ParserResult Parse(AnalyzerResult result, ITypeConverterProvider convertersProvider, ParameterInfo[] parameters)
    {
        var rest = result.Parameters;
        var values = new List<object?>();
        foreach (var parameter in parameters)
        {
            var type = parameter.ParameterType;
            if (convertersProvider.Get(type) is not { } converter) return Failed(values, $"No converter found for type: {type.FullName}");
            rest = rest.Trim();
            // Matching is tied to the start, so the length of the match is what must be cut off
            // below. Patterns must suit the non-backtracking engine, which refuses lookarounds and
            // backreferences.
            var text = Match(converter.Regex, rest);
            if (string.IsNullOrWhiteSpace(text))
            {
                if (!parameter.HasDefaultValue) return Failed(values, "Invalid parameters.");
                // Nothing is cut off here: if a pattern for an optional number takes digits only,
                // "abc" leaves the default and is offered whole to the next parameter.
                values.Add(parameter.DefaultValue);
                continue;
            }
            try
            {
                // Converters report bad text by these two exceptions; others leave Parse uncaught.
                values.Add(converter.ConvertFrom(text));
            }
            catch (Exception error) when (error is FormatException or OverflowException)
            {
                return Failed(values, $"Failed to convert '{text}' to type {type.Name}.{Environment.NewLine}{error.Message}");
            }
            rest = rest[text.Length..];
        }
        return rest.TrimEnd().Length > 0
            ? Failed(values, "Provided parameters do not match with the expected parameters.")
            : new ParserResult([.. values], []);
    }

    private static ParserResult Failed(List<object?> values, string error) => new([.. values], [error]);

    // Lists repeat what itself repeats; only a matcher that never goes back answers a long mistake at once.
    private static string Match(string pattern, string text) => Regex.Match(text, $"^(?:{pattern})", RegexOptions.NonBacktracking).Value;
}
