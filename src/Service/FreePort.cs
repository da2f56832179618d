using System.Net;
using System.Net.Sockets;

namespace Service;

/// <summary>Finds ports that nobody listens on.</summary>
internal static class FreePort
{
    private const int Attempts = 20;

    /// <summary>Opens something that listens. Another program may take the port first; then the next one is tried.</summary>
    public static T Open<T>(Func<int, T> listen)
    {
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                return listen(Next());
            }
            catch (Exception exception) when (attempt < Attempts && exception is SocketException or HttpListenerException)
            {
                // Taken in the meantime.
            }
        }
    }

    private static int Next()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        return ((IPEndPoint)listener.LocalEndpoint).Port;
    }
}
