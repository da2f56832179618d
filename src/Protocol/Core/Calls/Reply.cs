namespace ZozivuVIR;

/// <summary>The answer to a two-way call: a return code, or whatever the operation returns, and then its results.</summary>
public abstract class Reply<TSelf, TReturn> : TwowayOutgoingAsync<TSelf>
    where TSelf : Reply<TSelf, TReturn>, new()
    where TReturn : unmanaged
{
    /// <summary>Stays 0 when the call was not answered.</summary>
    public TReturn ret__;

    protected sealed override void Read(ref BinaryReader reader, Transceiver connection)
    {
        ret__ = reader.ReadValue<TReturn>();
        ReadResults(ref reader, connection);
    }

    protected virtual void ReadResults(ref BinaryReader r, Transceiver connection) { }
}
