/*
 * Fills records by reflection over their public fields, so the names of the fields decide what a
 * level may write, and renaming one changes the text format. Fill asks ReadField for a value for
 * each field; ReadField reads an attribute, or leaves lists of records to ReadList, which calls
 * Fill again for the elements inside. Conditions and operations are classes chosen by a name in
 * the text: Make creates them, and Fill treats them like other records.
 */
using System.Collections;
using System.Numerics;
using System.Reflection;
using ContentCompiler.Models;
using LevelDesign;
using Maths;
using ZozivuVIR;

namespace ContentCompiler.Levels;

/// <summary>
/// Fills the records of levels from elements. An attribute is called like its field without the leading underscore, or shorter where
/// many records have the field; lists of records are written as elements inside.
/// </summary>
internal static class RecordText
{
    /// <summary>
    /// The keys are field names without the underscore but before the first letter is made small,
    /// which is why both "Position" and "position" are here.
    /// </summary>
    private static readonly Dictionary<string, string> s_shortNames = new()
    {
        ["networkSceneID"] = "id",
        ["tblID"] = "row",
        ["localScale"] = "scale",
        ["Position"] = "at",
        ["position"] = "at",
        ["spawnPosition"] = "at",
        ["groupPosition"] = "at",
        ["radY"] = "turn",
        ["WarpGateID"] = "gate",
        ["type"] = "fires",
        ["world_type"] = "world",
        ["tbl_id"] = "row",
        ["nodeID"] = "name",
        ["specialNodeID"] = "special",
    };

    /// <summary>
    /// Keeps the fields of a type after the first look. It is shared, so FieldsOf locks it.
    /// </summary>
    private static readonly Dictionary<Type, FieldInfo[]> s_fields = [];

    /// <summary>Fields that the element does not name keep their values. The caller finishes the element.</summary>
    public static T Fill<T>(Node node, T record) where T : notnull
    {
        // Structures are filled in a box of their own.
        object filled = record;
        foreach (var field in FieldsOf(filled.GetType()))
            if (ReadField(node, field, filled) is { } value) field.SetValue(filled, value);
        // For a structure the filled box is a copy, so the caller must use the result; for a class
        // it is the same object that came in.
        return (T)filled;
    }

    /// <summary>The condition of an event: "SpawnClear" for <see cref="LDConditionSpawnClear"/>.</summary>
    public static LDConditionBase ReadCondition(Node node) => FillCondition(node, Make<LDConditionBase>(node, node.Text("event"), "LDCondition"));

    /// <summary>The elements inside are its operations: "HudText" for <see cref="LDOperateHudText"/>.</summary>
    public static T FillCondition<T>(Node node, T condition) where T : LDConditionBase
    {
        Fill(node, condition);
        foreach (var operation in node.Children)
        {
            // "HudText" is looked for as LDOperateHudText first, then as LDOperatorHudText.
            condition._operates.Add(Fill(operation, Make<LDOperateBase>(operation, operation.Kind, "LDOperate", "LDOperator")));
            operation.Finish();
        }
        return condition;
    }

    private static T Make<T>(Node node, string name, params string[] prefixes) where T : Class
    {
        var type = prefixes.Select(prefix => typeof(T).Assembly.GetType($"{typeof(T).Namespace}.{prefix}{name}")).FirstOrDefault(type => type != null);
        // The name comes from the text, so the type must derive from T. The event "Base" would
        // find LDConditionBase itself and is refused, since a class is no subclass of itself.
        return type?.IsSubclassOf(typeof(T)) == true ? (T)Activator.CreateInstance(type)! : throw node.Error($"There is no \"{name}\" here.");
    }

    private static FieldInfo[] FieldsOf(Type type)
    {
        lock (s_fields)
        {
            if (!s_fields.TryGetValue(type, out var fields)) s_fields.Add(type, fields = type.GetFields(BindingFlags.Instance | BindingFlags.Public));
            return fields;
        }
    }

    private static object? ReadField(Node node, FieldInfo field, object record)
    {
        var name = field.Name.TrimStart('_');
        // So "_enabled" is read from "enabled", while "_tbl_id" becomes "tbl_id" and then, by the
        // short names, "row".
        name = s_shortNames.GetValueOrDefault(name, char.ToLowerInvariant(name[0]) + name[1..]);
        // Lists come before the test for an attribute, because they are written as elements. An
        // int[] passes on to the switch, as int does not belong to the assembly of the records.
        if (ElementOf(field.FieldType) is { } element && element.Assembly == typeof(LDScene).Assembly) return ReadList(node, name, field, element);
        // Null tells Fill to leave the field as it is.
        if (!node.Has(name)) return null;
        // Numbers are taken as written, except "turn", which is multiplied by Rotation.Radians. A
        // field of a type without a case throws only when an element names it.
        return field.FieldType switch
        {
            var type when type == typeof(string) => node.Text(name),
            var type when type == typeof(bool) => node.Flag(name),
            var type when type == typeof(int) => node.Id(name, 0),
            var type when type == typeof(NetworkSceneId) => (NetworkSceneId)node.Id(name, 0),
            var type when type == typeof(float) => node.Number(name, 0) * (name == "turn" ? Rotation.Radians : 1),
            var type when type == typeof(Vector3) => node.Vector(name, default),
            var type when type == typeof(int[]) => Array.ConvertAll(node.Numbers(name), number => (int)number),
            { IsEnum: true } type => Enum.TryParse(type, node.Text(name), out var value) ? value
                : throw node.Error($"{name}: \"{node.Text(name)}\" is none of {string.Join(", ", Enum.GetNames(type))}."),
            _ => throw new NotSupportedException($"{record.GetType().Name}.{field.Name}"),
        };
    }

    private static IList? ReadList(Node node, string name, FieldInfo field, Type element)
    {
        var items = node.Children.Where(child => child.Kind == name).Select(child =>
        {
            var item = Fill(child, Activator.CreateInstance(element)!);
            child.Finish();
            return item;
        }).ToArray();
        // Null instead of an empty list, so that a list already in the record stays.
        if (items.Length == 0) return null;
        var list = field.FieldType.IsArray ? Array.CreateInstance(element, items.Length) : (IList)Activator.CreateInstance(field.FieldType)!;
        // An array has its full length from the start and throws on Add, so its places are set;
        // other lists start empty and grow.
        for (var i = 0; i < items.Length; i++)
            if (list.IsFixedSize) list[i] = items[i];
            else list.Add(items[i]);
        return list;
    }

    private static Type? ElementOf(Type type) =>
        type.GetElementType() ?? (type.IsGenericType ? type.GetGenericArguments()[0] : null);
}
