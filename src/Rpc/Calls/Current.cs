using System.Net;

namespace ZozivuVIR;

/// <summary>Where a request came from and what it asks for.</summary>
public readonly struct Current(Transceiver transceiver, IPEndPoint remoteEndPoint, uint operationId, long transactionId)
{
    public Transceiver? Transceiver => transceiver;

    public IPEndPoint RemoteEndPoint => remoteEndPoint;

    public uint OperationId => operationId;

    /// <summary>The number that the reply carries back; 0 for a one-way request.</summary>
    public long TransactionId => transactionId;

    public Logger? Log => transceiver?.Log;
}
