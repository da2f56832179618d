/*
 * Starts a service process on a temporary directory for each test and signs clients in to it,
 * reading the addresses it needs from the service's own client information.
 */
using System.Text.Json;
using OutGame;
using Service.Tests;

namespace Game.Tests.Net;

/// <summary>A client beside a real service.</summary>
public abstract class ServiceHost : GameHost
{
    private readonly string _serviceData = Directory.CreateTempSubdirectory("service").FullName;

    protected ServiceHost() => Service = new ServiceProcess(_serviceData);

    private protected ServiceProcess Service { get; }

    /// <summary>
    /// The client goes first, then the service, and the directory last, because files that the
    /// process still holds open can make the deletion fail.
    /// </summary>
    public override void Dispose()
    {
        base.Dispose();
        Service.Dispose();
        Directory.Delete(_serviceData, recursive: true);
    }

    protected Task<GameServerPrx?> SignIn(string id)
    {
        var login = Get(Information().GetProperty("login_url").GetString() + id);
        return Global.NetworkDevice.OutGameServerConnect(Region(), new DevelopAuth { OTP = login.GetProperty("otp").GetString()! }, false);
    }

    protected Region Region() => new(Get(Information().GetProperty("region_list_url").GetString()!)[0]);

    private JsonElement Information() => Get(Service.ClientInfoUrl).GetProperty("client_info_list")[0];

    private static JsonElement Get(string url)
    {
        // Task.Run keeps the awaited request off the caller's synchronization context, which the
        // blocking Result would otherwise deadlock. The JsonDocument must not be disposed here, as
        // the returned element reads from it.
        using var web = new HttpClient();
        return JsonDocument.Parse(Task.Run(() => web.GetStringAsync(url)).Result).RootElement.GetProperty("result");
    }
}
