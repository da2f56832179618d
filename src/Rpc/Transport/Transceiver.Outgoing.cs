using System.Buffers.Binary;
using System.Net;

namespace ZozivuVIR;

// What leaves: messages are written straight into the batch that the next flush takes, so none is copied or kept.
public abstract partial class Transceiver
{
    private const int FirstBatchSize = 512;

    private readonly Lock _sync = new();
    private readonly Dictionary<long, TwowayOutgoingAsync> _waiting = [];
    private BinaryWriter _batch = new(FirstBatchSize);
    private long _transactionId;
    private volatile bool _isClosed;

    /// <summary>Queues a request and keeps its call until the reply or the end of the connection.</summary>
    internal void Send<TArguments>(TwowayOutgoingAsync call, ObjectPrxHelperBase proxy, uint operationId, TArguments arguments,
        Action<BinaryWriter, TArguments>? write)
    {
        lock (_sync)
        {
            _transactionId = _transactionId == long.MaxValue ? 1 : _transactionId + 1;
            Send(FrameHeader.TwowayRequest(_transactionId, proxy.ServantId, operationId, proxy.Key), arguments, write);
            _waiting.Add(_transactionId, call);
        }
    }

    /// <summary>Queues one message; a message that cannot be written or is too long leaves nothing behind.</summary>
    /// <param name="to">Whom a reply goes to, where a connection has more than one peer.</param>
    internal void Send<TValues>(FrameHeader header, TValues values, Action<BinaryWriter, TValues>? write, IPEndPoint? to = null)
    {
        lock (_sync)
        {
            if (_isClosed) throw new ConnectLostException();
            var start = _batch.Position;
            try
            {
                _batch.Write(0);
                _batch.Write(false);
                header.Write(_batch);
                write?.Invoke(_batch, values);
                var length = _batch.Position - start - sizeof(int);
                // Peers take a frame into a buffer of that size, its length field included.
                if (length + sizeof(int) > FrameHeader.MaxLength) throw new InvalidOperationException($"A message of {length} bytes is too long to send.");
                BinaryPrimitives.WriteInt32LittleEndian(_batch.Buffer.AsSpan(start), length);
                Queued(_batch, to);
            }
            catch
            {
                _batch.Position = start;
                throw;
            }
        }
    }

    /// <summary>The number of bytes that wait for the next flush.</summary>
    protected int BatchLength
    {
        get
        {
            lock (_sync) return _batch.Position;
        }
    }

    /// <summary>Queues text that goes before the first message.</summary>
    protected void Write(ReadOnlySpan<byte> text)
    {
        lock (_sync) _batch.Write(text);
    }

    /// <summary>Runs after each message, under the queue's lock: a transport that does not batch sends it here.</summary>
    protected virtual void Queued(BinaryWriter batch, IPEndPoint? to) { }

    /// <summary>Exchanges an empty batch for the one that has gathered; false when nothing has.</summary>
    protected bool TakeBatch(ref BinaryWriter empty)
    {
        lock (_sync)
        {
            if (_batch.Position == 0) return false;
            (_batch, empty) = (empty, _batch);
            return true;
        }
    }

    private TwowayOutgoingAsync? TakeWaiting(long transactionId)
    {
        lock (_sync) return _waiting.Remove(transactionId, out var call) ? call : null;
    }

    // From here on no call can begin to wait, so those taken out are all that ever will.
    private bool Close(out TwowayOutgoingAsync[] waiting)
    {
        lock (_sync)
        {
            waiting = [.. _waiting.Values];
            _waiting.Clear();
            return !_isClosed && (_isClosed = true);
        }
    }
}
