using System.Reflection;

namespace Service;

/// <summary>Copies the columns that two kinds of records have in common. The market tells of the same goods in ten of them.</summary>
internal static class Columns
{
    private static readonly Dictionary<(Type From, Type To), (FieldInfo From, FieldInfo To)[]> s_common = [];

    public static void TakeColumns(this Record to, Record from)
    {
        if (!s_common.TryGetValue((from.GetType(), to.GetType()), out var common)) s_common[(from.GetType(), to.GetType())] = common = [.. FindCommon(from.GetType(), to.GetType())];
        foreach (var (source, target) in common)
        {
            var value = source.GetValue(from);
            target.SetValue(to, value is Array elements ? elements.Clone() : value);
        }
    }

    private static IEnumerable<(FieldInfo From, FieldInfo To)> FindCommon(Type from, Type to)
    {
        foreach (var source in from.GetFields())
            if (!source.IsStatic && source.DeclaringType != typeof(Record) && to.GetField(source.Name) is { } target && target.FieldType == source.FieldType) yield return (source, target);
    }
}
