/*
 * Fetches a region's servers, asking again after transport errors, and reads them from the
 * answer's "result" member.
 */
using System.Text;
using System.Text.Json;

namespace Game;

public sealed partial class QXLoginManager
{
    private static readonly TimeSpan s_secondTry = TimeSpan.FromSeconds(0.5);

    /// <summary>The servers of a region: none for an answer that is no list, an empty list when no answer comes in time.</summary>
    public async Task<List<Server>?> GetGameServerListAsync(string region_url, DateTime StartTime)
    {
        // Time counts from the caller's StartTime, so a window already used up gives the empty
        // list without a request. It is checked only between tries.
        while (NetworkDevice.Now - StartTime < Global.NetworkDevice.Setting.RepeatTimeout)
        {
            using var request = WebRequest.Get(region_url).Send();
            await request;
            if (request.Outcome != WebOutcome.TransportError) return GetServerList(request.Bytes);
            await Task.Delay(s_secondTry);
        }
        return [];
    }

    public static List<Server>? GetServerList(byte[] body)
    {
        try
        {
            // GetString keeps a byte order mark, which the JSON parser would reject.
            using var json = JsonDocument.Parse(Encoding.UTF8.GetString(body).TrimStart('\uFEFF'));
            // Case is ignored and the last match wins: {"Result":[1],"result":[2]} yields [2].
            var result = json.RootElement.EnumerateObject().LastOrDefault(static member => member.Name.Equals("result", StringComparison.OrdinalIgnoreCase));
            ServerInfoList.LoadServerJson(result.Value, out var servers);
            return servers;
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException)
        {
            // InvalidOperationException covers valid JSON of the wrong shape, such as a root []
            // that has no members to enumerate.
            return null;
        }
    }
}
