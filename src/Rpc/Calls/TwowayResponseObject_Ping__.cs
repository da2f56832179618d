namespace ZozivuVIR;

/// <summary>What an object answers to a ping.</summary>
public sealed class TwowayResponseObject_Ping__ : TwowayOutgoingAsync<TwowayResponseObject_Ping__>
{
    /// <summary>Whether the object is there.</summary>
    public bool ret__;

    /// <summary>The fixed id of its interface.</summary>
    public int IFaceId__;

    protected override void Read(ref BinaryReader reader, Transceiver connection)
    {
        ret__ = reader.ReadBoolean();
        IFaceId__ = reader.ReadInt32();
    }
}
