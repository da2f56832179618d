namespace ZozivuVIR;

/// <summary>Which side opened a connection.</summary>
public enum SocketConnectionType : int
{
    Accept = 0,
    Connect = 1,
}
