namespace Engine;

/// <summary>Handlers without arguments.</summary>
public sealed class Callbacks : CallbackList<Action>
{
    public void Invoke()
    {
        Invoke(Authored);
        Invoke(Added);
    }

    private static void Invoke(ReadOnlySpan<Action> handlers)
    {
        foreach (var handler in handlers)
        {
            try
            {
                handler();
            }
            catch (Exception error)
            {
                Log.Exception(error, handler.Target);
            }
        }
    }
}
