using System.Reflection;

namespace Engine;

/// <summary>What the frame needs to know of a component class, found when its first instance is made.</summary>
internal sealed class ComponentKind
{
    private static readonly Dictionary<Type, ComponentKind> s_kinds = [];

    public Hook Hooks { get; }

    public int StepOrder { get; }

    private ComponentKind(Type type)
    {
        StepOrder = type.GetCustomAttribute<StepOrderAttribute>()?.Order ?? 0;
        foreach (var hook in Enum.GetValues<Hook>())
        {
            var method = type.GetMethod("On" + hook, BindingFlags.Instance | BindingFlags.NonPublic, []);
            if (method is { IsVirtual: true } && method.DeclaringType != typeof(Component)) Hooks |= hook;
        }
    }

    public static ComponentKind Of(Type type)
    {
        if (!s_kinds.TryGetValue(type, out var kind)) s_kinds.Add(type, kind = new ComponentKind(type));
        return kind;
    }
}
