using System.Reflection;

namespace Game;

/// <summary>The methods of a class of states that answer to messages, found once for each class.</summary>
public sealed class InvokeContainer
{
    private static readonly Dictionary<Type, InvokeContainer> s_containers = [];

    private InvokeContainer(Type objectType)
    {
        foreach (var method in objectType.GetMethods())
            if (method.GetCustomAttribute<CallAttribute>() is { } call) methodCache[call.MethodHash] = method;
    }

    /// <summary>By the hash of the message.</summary>
    public Dictionary<int, MethodInfo> methodCache { get; } = [];

    public static InvokeContainer GetInvokeContainer(QXComponent initObject)
    {
        var type = initObject.GetType();
        if (!s_containers.TryGetValue(type, out var container)) s_containers.Add(type, container = new InvokeContainer(type));
        return container;
    }

    public MethodInfo? GetInvoke(int methodHash) => methodCache.GetValueOrDefault(methodHash);
}
