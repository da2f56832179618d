/*
 * Builds values by reflection from a type alone, for tests that compare what was sent with what
 * arrived. Make chooses by type and calls itself for elements and fields, while one counter,
 * raised at every call, keeps neighbours apart.
 */
using System.Collections;
using System.Numerics;
using System.Reflection;
using ZozivuVIR;

namespace Protocol.Tests.Core;

/// <summary>Makes values of any type that travels, each different from the others made near it.</summary>
internal sealed class Distinct
{
    private int _made;

    public object[] Make(IEnumerable<ParameterInfo> parameters) => [.. parameters.Select(parameter => Make(parameter.ParameterType))];

    public object Make(Type type)
    {
        _made++;
        if (type.IsEnum) return Enum.ToObject(type, Make(Enum.GetUnderlyingType(type)));
        // The remainder keeps numbers from 1 to 120, so they fit even a signed byte and are never
        // zero: 119 gives 120, and 120 gives 1 again. Booleans merely alternate.
        if (type.IsPrimitive) return type == typeof(bool) ? _made % 2 == 0 : Convert.ChangeType(_made % 120 + 1, type);
        if (type == typeof(string)) return $"text {_made}";
        if (type == typeof(DateTime)) return new DateTime(_made);
        if (type == typeof(TimeSpan)) return new TimeSpan(_made);
        if (type == typeof(Vector3)) return new Vector3(_made, -_made, _made / 2f);
        // Arrays are lists too, so they must be caught before the next line, which expects a
        // generic argument.
        if (type.IsArray) return MakeArray(type.GetElementType()!);
        if (typeof(IList).IsAssignableFrom(type)) return Activator.CreateInstance(type, MakeArray(type.GetGenericArguments()[0]))!;
        if (typeof(ObjectPrxHelperBase).IsAssignableFrom(type)) return MakeProxy(type);
        return MakeFields(type);
    }

    private Array MakeArray(Type element)
    {
        // Two elements are enough to show a mixed-up order.
        var array = Array.CreateInstance(element, 2);
        for (var i = 0; i < array.Length; i++) array.SetValue(Make(element), i);
        return array;
    }

    private object MakeProxy(Type type)
    {
        var endpoint = new Endpoint($"tcp: -s {_made} -k {_made + 1} -h 10.0.0.2 -p 3000");
        return Activator.CreateInstance(type, null, endpoint, false)!;
    }

    private object MakeFields(Type type)
    {
        var made = Activator.CreateInstance(type)!;
        // A struct is boxed in made, so setting its fields changes the box that is returned.
        foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
        {
            // The flag gets a fixed value, as a made-up number would not be a valid state of the
            // row.
            if (Travels(field)) field.SetValue(made, field.FieldType == typeof(eDirtyFlag) ? eDirtyFlag.TRANSPORT : Make(field.FieldType));
        }
        return made;
    }

    /// <summary>Identifiers keep their number to themselves; rows of tables are looked up, not sent.</summary>
    private static bool Travels(FieldInfo field) => (field.IsPublic || field.DeclaringType!.IsValueType)
        && !(field.FieldType.Namespace?.StartsWith("TBL", StringComparison.Ordinal) ?? false);
}
