using System.Security.Cryptography;

namespace ZozivuVIR;

/// <summary>
/// An object that this side offers to its peers, called a servant. The dispatcher of each interface derives from it. Only
/// requests that carry its key reach it.
/// </summary>
public abstract class ObjectImpl
{
    /// <summary>Drawn at random for each servant, so that it cannot be guessed from its id.</summary>
    public int Key__ { get; } = BitConverter.ToInt32(RandomNumberGenerator.GetBytes(sizeof(int)));

    /// <summary>Reads the arguments of one request and carries it out, on the main thread.</summary>
    /// <exception cref="OperationNotExistException">The interface has no such operation.</exception>
    public abstract void Dispatch__(ref BinaryReader reader, Current current);

    /// <summary>The fixed id of the interface that the servant speaks.</summary>
    public abstract int IFaceId { get; }

    public (bool, int) Ping() => (true, IFaceId);

    /// <summary>
    /// The reply object of a two-way request whose arguments were read; null, and logged, when nobody is there any more to
    /// answer to.
    /// </summary>
    protected static TwowayResponseAsync? BeginReply(Current current)
    {
        if (current.Transceiver is { IsConnected: true }) return new TwowayResponseAsync(current);
        // Whoever has left meanwhile did nothing wrong.
        current.Log?.Warning("current__.Transceiver == null || !current__.Transceiver.IsConnected");
        return null;
    }
}
