namespace Engine;

/// <summary>Handlers that hear a value.</summary>
public sealed class Callbacks<T> : CallbackList<Action<T>>
{
    public void Invoke(T value)
    {
        Invoke(Authored, value);
        Invoke(Added, value);
    }

    private static void Invoke(ReadOnlySpan<Action<T>> handlers, T value)
    {
        foreach (var handler in handlers)
        {
            try
            {
                handler(value);
            }
            catch (Exception error)
            {
                Log.Exception(error, handler.Target);
            }
        }
    }
}
