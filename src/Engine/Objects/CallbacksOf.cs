/*
 * Hands one value to authored handlers, then to added ones.
 */
namespace Engine;

/// <summary>Handlers that hear a value.</summary>
public sealed class Callbacks<T> : CallbackList<Action<T>>
{
    public void Invoke(T value)
    {
        var added = Added;
        // Spares boxing a value type when nothing is authored.
        if (AuthoredCount > 0) InvokeAuthored(value);
        foreach (var handler in added) handler.Raise(value);
    }
}
