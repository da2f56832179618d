using System.Globalization;

namespace ZozivuVIR;

/// <summary>
/// Names an object and where to reach it. Its text form travels between peers, so that its parts, their order and the blanks
/// between them are fixed. Two endpoints are equal when they lead to the same process, whatever object they name there.
/// </summary>
public readonly struct Endpoint : IEquatable<Endpoint>
{
    private readonly string? _ip, _ipv6;

    public Endpoint(SocketType type, string ip, string ipv6, int port, uint servantId, int key)
    {
        SocketType = type;
        ServantId = servantId;
        Key = key;
        _ip = ip;
        _ipv6 = ipv6.Length > 0 && Transceiver.IsSupportIpv6 ? ipv6 : "";
        Port = port;
    }

    public Endpoint(uint servantId, string ip, string ipv6, int port, int key) : this(SocketType.tcp, ip, ipv6, port, servantId, key) { }

    public Endpoint(uint servantId, int key) : this(SocketType.tcp, "", "", 0, servantId, key) { }

    /// <summary>Parses the text form; parts may come in any order, and what means nothing is skipped.</summary>
    /// <exception cref="FormatException">An option lacks its value, or its value is no number.</exception>
    /// <exception cref="OverflowException">A number is too large for its option.</exception>
    public Endpoint(string endpoints)
    {
        var (type, ip, ipv6, port, servantId, key) = (SocketType.tcp, "", "", 0, 0u, 0);
        var pieces = endpoints.Split(' ');
        for (var i = 0; i < pieces.Length; i++)
        {
            switch (pieces[i].Trim())
            {
                case "-s": servantId = uint.Parse(Value(), CultureInfo.InvariantCulture); break;
                case "-k": key = int.Parse(Value(), CultureInfo.InvariantCulture); break;
                case "-h": ip = Value(); break;
                case "-h6": ipv6 = Value(); break;
                case "-p": port = int.Parse(Value(), CultureInfo.InvariantCulture); break;
                case var kind when kind.Contains(':'):
                    if (kind.Contains("tcp", StringComparison.OrdinalIgnoreCase)) type = SocketType.tcp;
                    else if (kind.Contains("udp", StringComparison.OrdinalIgnoreCase)) type = SocketType.udp;
                    break;
            }

            string Value() => ++i < pieces.Length ? pieces[i] : throw new FormatException($"{pieces[^1]} lacks its value.");
        }
        this = new Endpoint(type, ip, ipv6, port, servantId, key);
    }

    public SocketType SocketType { get; }

    public uint ServantId { get; }

    public int Key { get; }

    /// <summary>The host: an IPv4 address or a name; empty for none.</summary>
    public string IP => _ip ?? "";

    /// <summary>The host's IPv6 address; empty for none, and always on a device without IPv6.</summary>
    public string IPv6 => _ipv6 ?? "";

    public int Port { get; }

    /// <summary>Whether it names no object.</summary>
    public bool IsNull => ServantId == 0 && Key == 0;

    public static bool operator ==(Endpoint left, Endpoint right) => left.Equals(right);

    public static bool operator !=(Endpoint left, Endpoint right) => !left.Equals(right);

    /// <summary>The same address for another object there.</summary>
    public Endpoint For(uint servantId, int key) => new(SocketType, IP, IPv6, Port, servantId, key);

    public bool Equals(Endpoint other) => SocketType == other.SocketType && Port == other.Port && IP == other.IP;

    public override bool Equals(object? obj) => obj is Endpoint other && Equals(other);

    public override int GetHashCode() => HashCode.Combine(SocketType, Port, IP);

    // An unset part keeps its place between the blanks.
    public override string ToString() => string.Join(' ',
        $"{SocketType}:", Option("-s", ServantId), Option("-k", Key), Option("-h", IP), Option("-h6", IPv6), Option("-p", Port));

    private static string Option<T>(string name, T value) =>
        value is "" || value!.Equals(default(T)) ? "" : string.Create(CultureInfo.InvariantCulture, $"{name} {value}");
}
