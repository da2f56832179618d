namespace Engine;

/// <summary>Calls every listener of an event; one that throws is logged and does not keep the others from hearing it.</summary>
internal static class Listeners
{
    public static void Raise(this Action? listeners)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener();
            }
            catch (Exception error)
            {
                Log.Exception(error, listener.Target);
            }
        }
    }

    public static void Raise<T>(this Action<T>? listeners, T value)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener(value);
            }
            catch (Exception error)
            {
                Log.Exception(error, listener.Target);
            }
        }
    }
}
