namespace Game;

/// <summary>Hears single pushes of a server; whoever else hears them is left alone.</summary>
internal static class Pushes
{
    /// <summary>Begins or ends to hear a push: <c>Pushes.Hear(on, ref server.OnJoin_Callback__, OnJoin);</c></summary>
    public static void Hear<T>(bool on, ref T? push, T handler) where T : Delegate =>
        push = (T?)(on ? Delegate.Combine(push, handler) : Delegate.Remove(push, handler));
}
