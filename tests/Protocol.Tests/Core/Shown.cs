/*
 * Renders a value as text, going down through lists and structures, so that tests compare contents
 * instead of references.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using ZozivuVIR;

namespace Protocol.Tests.Core;

/// <summary>Shows what a value holds, so that two values can be compared.</summary>
internal static class Shown
{
    /// <summary>
    /// The order of the cases matters: a string is also an IEnumerable, and a date is also
    /// IFormattable, whose text would lose fractions of a second. Structures without a format of
    /// their own are shown field by field, private fields included.
    /// </summary>
    public static string Of(object? value) => value switch
    {
        null => "-",
        Class message => Wire.Hex(message),
        ObjectPrxHelperBase proxy => proxy.ToString()!,
        string text => $"\"{text}\"",
        DateTime date => date.Ticks.ToString(CultureInfo.InvariantCulture),
        IEnumerable list => $"[{string.Join(" ", list.Cast<object?>().Select(Of))}]",
        IFormattable plain => plain.ToString(null, CultureInfo.InvariantCulture),
        _ when value.GetType() is { IsValueType: true, IsPrimitive: false } type => $"({string.Join(" ", FieldsOf(type).Select(field => Of(field.GetValue(value))))})",
        _ => value.ToString()!,
    };

    private static FieldInfo[] FieldsOf(Type type) => type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic);
}
