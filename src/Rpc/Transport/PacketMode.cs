namespace ZozivuVIR;

/// <summary>What a frame is; the first byte of its body.</summary>
public enum PacketMode : byte
{
    TwowayRequest = 1,
    TwowayResponse = 2,
    OnewayRequest = 3,
    Ping = 4,
    Pong = 5,
    HandshakeRequest = 6,
    HandshakeResponse = 7,
}
