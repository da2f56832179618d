using System.Reflection;

namespace Game;

/// <summary>The handlers of a module by the names of their methods. The first handler of a name stays.</summary>
public class UIModuleAction : IUIActionModule
{
    private readonly Dictionary<string, object> actionContainer = [];

    public void ConnectAction(string? key, object? action) => AddAction(key, action);

    public void ConnectAction(Action action) => AddAction(action.Method.Name, action);

    public void ConnectAction<T>(Action<T> action) => AddAction(action.Method.Name, action);

    public void ConnectAction<T1, T2>(Action<T1, T2> action) => AddAction(action.Method.Name, action);

    public void ConnectAction<T1, T2, T3>(Action<T1, T2, T3> action) => AddAction(action.Method.Name, action);

    public void AddAction(string? key, object? action)
    {
        if (action is not null) actionContainer.TryAdd(key ?? "", action);
    }

    public void DisConnectAction() { }

    public virtual void Clear() => actionContainer.Clear();

    /// <summary>Calls the handler of a name, if it takes these arguments; what it throws reaches the caller.</summary>
    public virtual void MessageCallback(string? key, object[] args)
    {
        if (!actionContainer.TryGetValue(key ?? "", out var action))
        {
            Log.Error($"key not found :{key}");
            return;
        }
        if (action.GetType().GetMethod("Invoke", Type.GetTypeArray(args)) is not { } invoke)
        {
            Log.Error("matching failure");
            return;
        }
        invoke.Invoke(action, BindingFlags.DoNotWrapExceptions, null, args, null);
    }
}
