using System.Reflection;

namespace Game;

/// <summary>A field that is linked by name, looked up once for each class.</summary>
internal sealed class LinkedField(FieldInfo info, UIAutoLinkByName link)
{
    private static readonly Dictionary<Type, LinkedField[]> s_ofClass = [];

    public string Name => info.Name;

    public UIAutoLinkByName Link => link;

    /// <summary>The class of the field, or of its entries.</summary>
    public Type Type { get; } = info.FieldType.GetElementType() ?? info.FieldType;

    public bool IsArray => info.FieldType.IsArray;

    /// <summary>Those that a class declares itself, and those it inherits unless they are private.</summary>
    public static LinkedField[] Of(Type type)
    {
        if (!s_ofClass.TryGetValue(type, out var fields)) s_ofClass.Add(type, fields = [.. Find(type)]);
        return fields;
    }

    public void Set(Component component, object? value) => info.SetValue(component, value);

    private static IEnumerable<LinkedField> Find(Type type) =>
        from field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
        let link = field.GetCustomAttribute<UIAutoLinkByName>()
        where link is not null && (field.FieldType.GetElementType() ?? field.FieldType).IsAssignableTo(typeof(EngineObject))
        select new LinkedField(field, link);
}
