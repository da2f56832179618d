namespace ZozivuVIR;

/// <summary>The listening side of a transport.</summary>
public abstract class Acceptor(ObjectAdapter objectAdapter, Endpoint endpoint) : IDisposable
{
    public Endpoint Endpoint => endpoint;

    /// <summary>The number of open connections that were accepted here.</summary>
    public virtual int AcceptorsCount => 0;

    protected ObjectAdapter Adapter => objectAdapter;

    public abstract void Dispose();
}
