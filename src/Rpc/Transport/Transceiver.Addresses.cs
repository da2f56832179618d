using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;

namespace ZozivuVIR;

// The device's own addresses.
public abstract partial class Transceiver
{
    private const int MillisecondsBetweenLooks = 10_000;

    private static long s_nextLook;
    private static bool s_hasIpv6;

    /// <summary>
    /// Whether the device has an IPv6 address that leads beyond its own link. Looked up now and then: to go through the networks takes
    /// about a millisecond, and peers decide how often it is asked.
    /// </summary>
    public static bool IsSupportIpv6
    {
        get
        {
            if (Environment.TickCount64 < s_nextLook) return s_hasIpv6;
            s_hasIpv6 = FindGlobalIpv6();
            s_nextLook = Environment.TickCount64 + MillisecondsBetweenLooks;
            return s_hasIpv6;
        }
    }

    /// <summary>An address of the device that others can reach: of the given family, or the best one of any; empty for none.</summary>
    public static string GetLocalIP(AddressFamily addressFamily)
    {
        var isAny = addressFamily is not (AddressFamily.InterNetwork or AddressFamily.InterNetworkV6);
        if (addressFamily == AddressFamily.InterNetworkV6 && !IsSupportIpv6) return "";

        var component = addressFamily == AddressFamily.InterNetworkV6 ? NetworkInterfaceComponent.IPv6 : NetworkInterfaceComponent.IPv4;
        var candidates = new List<IPAddress>();
        foreach (var network in isAny ? Networks() : Networks(component))
        {
            if (network.OperationalStatus != OperationalStatus.Up) continue;
            var addresses = Addresses(network);
            if (addressFamily == AddressFamily.InterNetworkV6) addresses.RemoveAll(address => address.IsIPv6LinkLocal);
            if (IsWireless(network) && addresses.Count > 0) return addresses[0].ToString();
            candidates.AddRange(addresses.Where(address => isAny || address.AddressFamily == addressFamily));
        }
        return candidates.MinBy(Rank)?.ToString() ?? "";
    }

    private static bool FindGlobalIpv6()
    {
        foreach (var network in Networks(NetworkInterfaceComponent.IPv6))
        {
            var addresses = Addresses(network);
            // The first address of a wireless network tells what that network offers.
            if (IsWireless(network) && addresses.Count > 0) return IsGlobalIpv6(addresses[0]);
            if (addresses.Exists(IsGlobalIpv6)) return true;
        }
        return false;
    }

    private static IEnumerable<NetworkInterface> Networks() =>
        NetworkInterface.GetAllNetworkInterfaces().OrderByDescending(IsWireless);

    private static IEnumerable<NetworkInterface> Networks(NetworkInterfaceComponent component) =>
        Networks().Where(network => network.Supports(component));

    private static List<IPAddress> Addresses(NetworkInterface network) =>
        [.. network.GetIPProperties().UnicastAddresses.Select(entry => entry.Address).Where(address => !IPAddress.IsLoopback(address))];

    private static bool IsWireless(NetworkInterface network) => network.NetworkInterfaceType == NetworkInterfaceType.Wireless80211;

    private static bool IsGlobalIpv6(IPAddress address) =>
        address.AddressFamily == AddressFamily.InterNetworkV6 && !address.IsIPv6LinkLocal;

    private static int Rank(IPAddress address) => address switch
    {
        { AddressFamily: AddressFamily.InterNetwork } => 4,
        { IsIPv6Multicast: true } => 0,
        { IsIPv6SiteLocal: true } => 1,
        { IsIPv6LinkLocal: true } => 3,
        _ => 2,
    };
}
