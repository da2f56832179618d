/*
 * Turns one entry of a region's server list into an object that can't be changed afterwards. The
 * constructor looks up each value under the property's own name, so renaming a property changes
 * the JSON key it reads.
 */
using System.Text.Json;

namespace Game;

/// <summary>A server of a region and the object on it that lets players in.</summary>
public sealed class Server
{
    public Server(JsonElement json)
    {
        host = json.Text(nameof(host));
        external_host = json.Text(nameof(external_host));
        host_ipv6 = json.Text(nameof(host_ipv6));
        port = json.Number(nameof(port));
        role = json.Text(nameof(role));
        role_index = json.Number(nameof(role_index));
        region_index = json.Number(nameof(region_index));
        status = json.Number(nameof(status));
        // TryGetUInt32 throws on anything but a JSON number, hence the check of the kind first. A
        // number that is no uint, such as -1 or 1.5, leaves 0.
        if (json.Member(nameof(servant_id)) is { ValueKind: JsonValueKind.Number } id && id.TryGetUInt32(out var number)) servant_id = number;
        key = json.Number(nameof(key));
        update_date = json.Date(nameof(update_date));
    }

    public string? host { get; }

    public string? external_host { get; }

    public string? host_ipv6 { get; }

    public int port { get; }

    public string? role { get; }

    public int role_index { get; }

    public int region_index { get; }

    /// <summary>The higher, the freer.</summary>
    public int status { get; }

    public uint servant_id { get; }

    public int key { get; }

    public DateTime update_date { get; }
}
