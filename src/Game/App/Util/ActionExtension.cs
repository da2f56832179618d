using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>Calls back only whoever still lives. A callback that belongs to nobody, to a static method, is not called.</summary>
public static class ActionExtension
{
    public static void SafeDispatch(this Action? self)
    {
        if (self.HasLiveTarget()) self();
    }

    public static void SafeDispatch<T>(this Action<T>? self, T t1)
    {
        if (self.HasLiveTarget()) self(t1);
    }

    public static void SafeDispatch<T1, T2>(this Action<T1, T2>? self, T1 t1, T2 t2)
    {
        if (self.HasLiveTarget()) self(t1, t2);
    }

    internal static bool HasLiveTarget([NotNullWhen(true)] this Delegate? callback) => callback is not null && !callback.Target.IsNullBehaviour();
}
