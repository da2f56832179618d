using ZozivuVIR.StreamExtensions;

namespace ZozivuVIR;

/// <summary>
/// This side's handle on an object at a peer: which object it is and the connection to it. The proxy class of each interface
/// derives from it and turns its operations into <see cref="Call{TReply, TArguments}"/> and <see cref="Notify{TArguments}"/>.
/// </summary>
public class ObjectPrxHelperBase
{
    /// <summary>The operation "Ping" that every object answers.</summary>
    internal const uint PingOperationId = 0xD01558B8;

    public ObjectPrxHelperBase() { }

    public ObjectPrxHelperBase(Transceiver? transceiver, Endpoint endpoint, bool collocateObj) =>
        CopyFrom__(transceiver, endpoint, collocateObj);

    /// <summary>A proxy of the same object over the same connection, without the hooks.</summary>
    public ObjectPrxHelperBase(ObjectPrxHelperBase? prx) => CopyFrom__(prx);

    public Transceiver? Transceiver { get; private set; }

    /// <summary>Its connection has ended, for good.</summary>
    public bool IsLost => Transceiver is { IsDisposed: true };

    public Endpoint Endpoint { get; private set; }

    /// <summary>The object lives on this side, as a servant of this process.</summary>
    public bool CollocatedObject { get; private set; }

    public ObjectAdapter? ObjectAdapter => Transceiver?.Adapter;

    public uint ServantId => Endpoint.ServantId;

    public int Key => Endpoint.Key;

    /// <summary>Whether it names no object.</summary>
    public bool IsNull => Endpoint.IsNull;

    /// <summary>The fixed id of the interface that the proxy speaks.</summary>
    public virtual int IFaceId => 0;

    /// <summary>Runs before a ping is sent, with the operation's name.</summary>
    public Action<string>? _beforeInvoke { get; set; }

    /// <summary>Runs when a call has succeeded, with the operation's name, before its results are read.</summary>
    public Action<string>? _afterInvoke { get; set; }

    /// <summary>Runs when a call could not be sent or the peer answered with an exception.</summary>
    public Action<string, Exception>? _afterInvokeException { get; set; }

    /// <summary>
    /// What the caller of a failed call gets: the exception at its await, or, when false, the result with every value at its
    /// default. An exception that the peer answered with, and a call without any connection, are the same for both.
    /// </summary>
    protected virtual bool ThrowsWhenLost => false;

    public void CopyFrom__(Transceiver? transceiver, Endpoint endpoint, bool collocateObj) =>
        (Transceiver, Endpoint, CollocatedObject) = (transceiver, endpoint, collocateObj);

    public void CopyFrom__(ObjectPrxHelperBase? from)
    {
        if (from != null) CopyFrom__(from.Transceiver, from.Endpoint, from.CollocatedObject);
    }

    /// <summary>Makes it a proxy of no object again.</summary>
    public void Init() => CopyFrom__(null, default, false);

    /// <summary>Sends further calls over another connection.</summary>
    public void SetTransceiver(Transceiver? transceiver)
    {
        Transceiver = transceiver;
        if (transceiver != null) CollocatedObject = transceiver == transceiver.Adapter.LocalTransceiver;
    }

    public override string ToString() => Endpoint.ToString();

    /// <summary>Asks whether the object is there and which interface it has.</summary>
    public ValueTask<TwowayResponseObject_Ping__> Ping()
    {
        if (Transceiver != null) _beforeInvoke?.Invoke("Ping before");
        return Call(new TwowayResponseObject_Ping__(), "Ping", PingOperationId);
    }

    /// <summary>Calls a two-way operation without arguments.</summary>
    protected ValueTask<TReply> Call<TReply>(TReply reply, string operation, uint operationId)
        where TReply : TwowayOutgoingAsync<TReply>, new() => Call<TReply, object?>(reply, operation, operationId, null, null);

    /// <summary>
    /// Calls a two-way operation. <paramref name="reply"/> is the new object that will hold the results;
    /// <paramref name="write"/> puts the arguments into the message and must be static, so that a call allocates nothing else.
    /// </summary>
    protected ValueTask<TReply> Call<TReply, TArguments>(TReply reply, string operation, uint operationId, TArguments arguments,
        Action<BinaryWriter, TArguments>? write) where TReply : TwowayOutgoingAsync<TReply>, new()
    {
        if (Transceiver == null) return ValueTask.FromException<TReply>(new InvalidOperationException("Transceiver == null"));
        reply.Begin(this, Transceiver, operation, ThrowsWhenLost);
        if (!Transceiver.IsConnected)
        {
            reply.Fail(new InvalidOperationException("!Transceiver.IsConnected"));
            return reply.Task;
        }
        try
        {
            Transceiver.Send(reply, this, operationId, arguments, write);
        }
        catch (Exception exception)
        {
            Report(operation, exception);
            reply.Fail(exception);
        }
        return reply.Task;
    }

    /// <summary>Calls a one-way operation without arguments.</summary>
    protected void Notify(string operation, uint operationId) => Notify<object?>(operation, operationId, null, null);

    /// <summary>Calls a one-way operation; a call that cannot be sent is reported to the hook and dropped.</summary>
    protected void Notify<TArguments>(string operation, uint operationId, TArguments arguments, Action<BinaryWriter, TArguments>? write)
    {
        if (Transceiver is { IsConnected: false })
        {
            Transceiver.ReportLoss();
            return;
        }
        try
        {
            if (Transceiver == null) throw new InvalidOperationException("Transceiver == null");
            Transceiver.Send(FrameHeader.OnewayRequest(ServantId, operationId, Key), arguments, write);
        }
        catch (Exception exception)
        {
            Report(operation, exception);
        }
    }

    /// <summary>A message that nobody can send is a fault of this side, which its peer never hears of.</summary>
    private void Report(string operation, Exception exception)
    {
        if (Transceiver != null && exception is not ConnectLostException) Transceiver.Log.Error($"{operation} is not sent to {Transceiver.RemoteEndPoint}", exception);
        _afterInvokeException?.Invoke(operation, exception);
    }
}
