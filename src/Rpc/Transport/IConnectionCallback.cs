namespace ZozivuVIR;

/// <summary>Watches a connection; called on the main thread.</summary>
public interface IConnectionCallback
{
    /// <summary>The connection is gone.</summary>
    void Closed();

    /// <summary>The peer showed that it is alive.</summary>
    void Heartbeat();
}
