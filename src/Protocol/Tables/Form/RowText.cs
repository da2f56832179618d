/*
 * Turns the text cells of one row into typed values, with a position that each read moves on by
 * one column. Reads must therefore follow the column order, and the struct has to be passed by
 * reference, since a copy would advance on its own. Single and Many hand the cell to a parser and
 * share Parse for the error, while strings are taken as they stand.
 */
using System.Globalization;
using System.Numerics;

namespace TBL;

/// <summary>Reads a row from one text a column. Elements of an array stand between bars: "10|20|30".</summary>
public struct RowText(IReadOnlyList<Column> columns, IReadOnlyList<string?> cells) : IColumnSource
{
    public const char ElementSeparator = '|';

    private delegate bool Parser<T>(string text, out T value);

    private int _next;

    public T ReadNumber<T>() where T : unmanaged, INumber<T> => Single<T>(TryParseNumber);
    public T ReadEnum<T>() where T : unmanaged, Enum => Single<T>(TryParseEnum);
    public bool ReadBoolean() => Single<bool>(TryParseBoolean);
    public string ReadString() => cells[_next++] ?? "";
    public TimeSpan ReadTimeSpan() => Single<TimeSpan>(TryParseTimeSpan);
    public DateTime ReadDateTime() => Single<DateTime>(TryParseDateTime);

    public T[] ReadNumbers<T>() where T : unmanaged, INumber<T> => Many<T>(TryParseNumber);
    public T[] ReadEnums<T>() where T : unmanaged, Enum => Many<T>(TryParseEnum);
    public bool[] ReadBooleans() => Many<bool>(TryParseBoolean);
    /// <summary>
    /// An empty cell gives no elements, but "a||b" gives three, the middle one empty.
    /// </summary>
    public string[] ReadStrings() => cells[_next++] is { Length: > 0 } cell ? cell.Split(ElementSeparator) : [];
    public TimeSpan[] ReadTimeSpans() => Many<TimeSpan>(TryParseTimeSpan);
    public DateTime[] ReadDateTimes() => Many<DateTime>(TryParseDateTime);

    private T Single<T>(Parser<T> parse) where T : struct
    {
        var column = columns[_next];
        var cell = cells[_next++];
        return string.IsNullOrEmpty(cell) ? default : Parse(column, cell, parse);
    }

    /// <summary>
    /// Only a wholly empty cell means an empty array: "10||30" fails for numbers, because its
    /// middle element is parsed too.
    /// </summary>
    private T[] Many<T>(Parser<T> parse)
    {
        var column = columns[_next];
        var cell = cells[_next++];
        return string.IsNullOrEmpty(cell) ? [] : Array.ConvertAll(cell.Split(ElementSeparator), element => Parse(column, element, parse));
    }

    private static T Parse<T>(Column column, string text, Parser<T> parse) =>
        parse(text, out var value) ? value : throw new FormatException($"{column.Name}: \"{text}\" is no {column.ValueType.Name}.");

    /// <summary>
    /// The invariant culture keeps "0.5" readable on every machine. A value outside the range of T,
    /// such as 300 for a byte, fails.
    /// </summary>
    private static bool TryParseNumber<T>(string text, out T value) where T : INumber<T> =>
        T.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out value!);

    /// <summary>
    /// Enum.TryParse also takes any number that fits, so IsDefined refuses undeclared ones. A list
    /// such as "A, B" is let through, as its combined value may have no name.
    /// </summary>
    private static bool TryParseEnum<T>(string text, out T value) where T : struct, Enum =>
        Enum.TryParse(text, out value) && (Enum.IsDefined(value) || text.Contains(','));

    private static bool TryParseBoolean(string text, out bool value)
    {
        value = text is "1" or "true";
        return value || text is "0" or "false";
    }

    private static bool TryParseTimeSpan(string text, out TimeSpan value) =>
        TimeSpan.TryParse(text, CultureInfo.InvariantCulture, out value);

    /// <summary>
    /// RoundtripKind keeps a time that ends in Z as UTC instead of converting it to local time.
    /// </summary>
    private static bool TryParseDateTime(string text, out DateTime value) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out value);
}
