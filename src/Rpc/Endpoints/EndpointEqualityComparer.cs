namespace ZozivuVIR;

/// <summary>Tells whether two endpoints can share a connection: the same kind, port and host.</summary>
public sealed class EndpointEqualityComparer : IEqualityComparer<Endpoint>
{
    public static readonly EndpointEqualityComparer Instance = new();

    public bool Equals(Endpoint x, Endpoint y)
    {
        if (x.SocketType != y.SocketType || x.Port != y.Port || x.IP != y.IP) return false;
        return x.IP.Length > 0 ? x.IPv6.Length == 0 || y.IPv6.Length == 0 || x.IPv6 == y.IPv6 : x.IPv6.Length > 0 && x.IPv6 == y.IPv6;
    }

    public int GetHashCode(Endpoint obj) => obj.GetHashCode();
}
