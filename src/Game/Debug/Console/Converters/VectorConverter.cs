/*
 * Gives vector converters their pattern and parses the numbers, leaving the final type to them.
 */
using System.Globalization;
using RTC.Interface;

namespace RTC.Converter;

/// <summary>So many numbers in curly braces.</summary>
public abstract class VectorConverter(int size) : ITypeConverter
{
    public abstract Type Type { get; }

    /// <summary>
    /// Doubled braces stand for literal ones: for size 2 the pattern ends in "){2}}".
    /// </summary>
    public string Regex => $@"{{(\s*-?[0-9]+(\.[0-9]+)?\s*){{{size}}}}}";

    public abstract object ConvertFrom(string regexMatch);

    protected float[] Numbers(string text)
    {
        float[] numbers =
        [
            .. text.Trim('{', '}').Split(default(char[]), StringSplitOptions.RemoveEmptyEntries)
                .Select(number => float.Parse(number, CultureInfo.InvariantCulture)),
        ];
        // The pattern also accepts "{12}" as 1 and 2, but splitting at blanks finds one number, so
        // the count is checked here.
        return numbers.Length == size ? numbers : throw new FormatException($"{size} numbers with blanks between them are needed.");
    }
}
