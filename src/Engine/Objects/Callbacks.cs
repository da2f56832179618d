/*
 * Runs authored handlers first, then those that code had added before the call began.
 */
namespace Engine;

/// <summary>Handlers without arguments.</summary>
public sealed class Callbacks : CallbackList<Action>
{
    public void Invoke()
    {
        var added = Added;
        InvokeAuthored(null);
        foreach (var handler in added) handler.Raise();
    }
}
