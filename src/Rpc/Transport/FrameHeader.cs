namespace ZozivuVIR;

/// <summary>
/// What stands before the arguments or results of a message. A frame is an int32 with the number of bytes that follow it, a byte
/// that tells whether the rest is compressed, and the body, which begins with this header.
/// </summary>
internal readonly struct FrameHeader
{
    /// <summary>The most that the length field may announce.</summary>
    public const int MaxLength = 262144;

    private readonly PacketMode _mode;
    private readonly ResponseType _result;
    private readonly long _transactionId;
    private readonly uint _servantId, _operationId;
    private readonly int _key;

    private FrameHeader(PacketMode mode, long transactionId, uint servantId, uint operationId, int key, ResponseType result) =>
        (_mode, _transactionId, _servantId, _operationId, _key, _result) = (mode, transactionId, servantId, operationId, key, result);

    public static FrameHeader TwowayRequest(long transactionId, uint servantId, uint operationId, int key) =>
        new(PacketMode.TwowayRequest, transactionId, servantId, operationId, key, default);

    public static FrameHeader OnewayRequest(uint servantId, uint operationId, int key) =>
        new(PacketMode.OnewayRequest, 0, servantId, operationId, key, default);

    public static FrameHeader Response(long transactionId, ResponseType result) =>
        new(PacketMode.TwowayResponse, transactionId, 0, 0, 0, result);

    public static FrameHeader HeartBeat(PacketMode mode) => new(mode, 0, 0, 0, 0, default);

    public void Write(BinaryWriter writer)
    {
        writer.Write((byte)_mode);
        if (_mode is PacketMode.TwowayRequest or PacketMode.TwowayResponse) writer.Write(_transactionId);
        if (_mode is PacketMode.TwowayResponse) writer.Write((byte)_result);
        if (_mode is not (PacketMode.TwowayRequest or PacketMode.OnewayRequest)) return;
        writer.Write(_servantId);
        writer.Write(_operationId);
        writer.Write(_key);
    }
}
