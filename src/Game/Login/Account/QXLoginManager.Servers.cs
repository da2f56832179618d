using System.Text.Json;

namespace Game;

// The lists that lead to a server. Each is asked for until an answer comes or the time is up.
public sealed partial class QXLoginManager
{
    private const int AttemptsForRegions = 5;

    private static readonly TimeSpan s_pauseBetweenAttempts = TimeSpan.FromSeconds(1), s_secondTry = TimeSpan.FromSeconds(0.5);

    /// <summary>
    /// The regions; empty when there are none to be had. A service that has just been started may know none yet and is asked again, but the
    /// player waits for a silent one only once.
    /// </summary>
    public async Task<List<Region>> AskForRegions()
    {
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        var start = NetworkDevice.Now;
        for (var attempt = 1; ; attempt++)
        {
            if (await GetGameRegionListAsync(start, Global.AppVerifying._client_info!) is { Count: > 0 } regions) return regions;
            if (attempt == AttemptsForRegions || TimeLeft(start) <= TimeSpan.Zero) return [];
            await Task.Delay(s_pauseBetweenAttempts);
        }
    }

    /// <summary>The regions to choose from: none when no answer comes in time, or for one that is no JSON.</summary>
    public async Task<List<Region>?> GetGameRegionListAsync(DateTime StartTime, ClientInfo clientInfo) =>
        await AskForList(clientInfo.region_list_url ?? "", StartTime) is { } body ? GetRegionList(body) : null;

    /// <summary>The servers of a region: none for an answer that is no JSON, an empty list when no answer comes in time.</summary>
    public async Task<List<Server>?> GetGameServerListAsync(string region_url, DateTime StartTime) =>
        await AskForList(region_url, StartTime) is { } body ? GetServerList(body) : [];

    public static List<Region>? GetRegionList(byte[] body) => ReadList<Region>(body, ServerInfoList.LoadRegionJson);

    public static List<Server>? GetServerList(byte[] body) => ReadList<Server>(body, ServerInfoList.LoadServerJson);

    /// <summary>For how long the player still waits for an answer.</summary>
    private static TimeSpan TimeLeft(DateTime start) => Global.NetworkDevice.Setting.RepeatTimeout - (NetworkDevice.Now - start);

    private static async Task<byte[]?> AskForList(string address, DateTime start)
    {
        for (TimeSpan left; (left = TimeLeft(start)) > TimeSpan.Zero;)
        {
            using var request = WebRequest.Get(address).Send(left);
            await request;
            if (request.Outcome != WebOutcome.TransportError) return request.Bytes;
            await Task.Delay(s_secondTry);
        }
        return null;
    }

    private static List<T>? ReadList<T>(byte[] body, ListReader<T> read)
    {
        if (ApiResponseDto.Read(body) is not { } answer) return null;
        read(answer.result, out var list);
        return list;
    }

    private delegate bool ListReader<T>(JsonElement data, out List<T> list);
}
