using ZozivuVIR.StreamExtensions;

namespace ZozivuVIR;

/// <summary>
/// The reply to one two-way request; may be sent later and from any thread. The first reply counts: whatever is sent after it
/// is dropped and logged, so that a servant that fails after it has answered cannot answer twice.
/// </summary>
public sealed class TwowayResponseAsync(Current current)
{
    private int _answered;

    /// <summary>Answers without results.</summary>
    public void Send() => Send<object?>(null, null);

    /// <summary>Answers with results; <paramref name="write"/> puts them into the message.</summary>
    public void Send<TValues>(TValues values, Action<BinaryWriter, TValues>? write)
    {
        if (!IsFirst()) return;
        try
        {
            current.Transceiver!.Send(FrameHeader.Response(current.TransactionId, ResponseType.Success), values, write, current.RemoteEndPoint);
        }
        catch (Exception exception)
        {
            SendException(exception);
        }
    }

    /// <summary>Answers that the request failed; the caller learns the message.</summary>
    public void Send(Exception exception)
    {
        if (IsFirst()) SendException(exception);
    }

    private bool IsFirst()
    {
        if (Interlocked.Exchange(ref _answered, 1) == 0) return true;
        current.Log?.Error($"Operation 0x{current.OperationId:X8} was answered before; this answer is dropped.");
        return false;
    }

    private void SendException(Exception exception)
    {
        // Whoever has left in the meantime needs no answer.
        if (exception is not ConnectLostException) current.Log?.Error($"Operation 0x{current.OperationId:X8} failed", exception);
        if (!current.Transceiver!.IsConnected) return;
        current.Transceiver.Send(FrameHeader.Response(current.TransactionId, ResponseType.Exception), exception.Message,
            static (writer, message) => message.EncryptToStream(writer), current.RemoteEndPoint);
    }
}
