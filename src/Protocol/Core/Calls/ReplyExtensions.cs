namespace ZozivuVIR;

/// <summary>Answers for operations that return a code and no results.</summary>
public static class ReplyExtensions
{
    public static void Answer<T>(this TwowayResponseAsync reply, T value) where T : unmanaged =>
        reply.Send(value, static (writer, value) => writer.WriteValue(value));
}
