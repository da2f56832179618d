namespace TBL.ItemConvert;

public sealed partial class ConvertInfo
{
    /// <summary>A recipe of whichever sheet.</summary>
    public static ConvertInfo? FindAny(int id) =>
        Map_.TryGetValue(id, out var row) ? row
        : ConvertInfoField.Map_.TryGetValue(id, out var field) ? field
        : ConvertInfoField2.Map_.TryGetValue(id, out var field2) ? field2
        : ConvertInfoField3.Map_.TryGetValue(id, out var field3) ? field3
        : ConvertInfoField4.Map_.TryGetValue(id, out var field4) ? field4
        : (ConvertInfo?)null;

    /// <summary>The recipes of a sheet, by its name; none for an unknown one.</summary>
    public static IEnumerable<ConvertInfo> OfSheet(string sheet) => sheet switch
    {
        nameof(ConvertInfo) => Array_,
        nameof(ConvertInfoField) => ConvertInfoField.Array_.Select(static row => (ConvertInfo)row),
        nameof(ConvertInfoField2) => ConvertInfoField2.Array_.Select(static row => (ConvertInfo)row),
        nameof(ConvertInfoField3) => ConvertInfoField3.Array_.Select(static row => (ConvertInfo)row),
        nameof(ConvertInfoField4) => ConvertInfoField4.Array_.Select(static row => (ConvertInfo)row),
        _ => [],
    };
}
