/*
 * Times named spans and pings hosts, and reports both through AddLog. A global span is started and
 * ended by the same key, which may happen in different methods, while a local one ends when it is
 * disposed.
 */
using System.Net.NetworkInformation;
using System.Net.Sockets;

namespace Game;

// Measures what a developer wants to know; the answers stand in the log.
public sealed partial class LogManager
{
    public Dictionary<string, ElaspsedProfileInfo> timeProfileInfos { get; } = [];

    /// <summary>Measures until it is disposed: <c>using var _ = Global.LogManager.StartLocalElaspsedProfile("Loading", scene);</c></summary>
    public LocalElaspsedProfile StartLocalElaspsedProfile(string key, string data) => new(key, data);

    public void StartGlobalElaspsedProfile(string key, string data)
    {
        // A key that is already there keeps its first start; a second call does not restart it.
        if (Setting.showLogInfo && !timeProfileInfos.ContainsKey(key)) timeProfileInfos[key] = new ElaspsedProfileInfo(key, data);
    }

    public void EndGlobalElaspsedProfile(string key, bool remove, bool showLog)
    {
        if (!Setting.showLogInfo || !timeProfileInfos.TryGetValue(key, out var info)) return;
        var result = info.End("Global");
        // An entry that stays can be ended again, and is then measured from the same start.
        if (remove) timeProfileInfos.Remove(key);
        if (showLog) AddLog(LOG_TYPE.PROFILE, result);
    }

    /// <param name="limitTime">Seconds to wait for each answer.</param>
    public void Ping(string hostName, int iterationCount, float limitTime)
    {
        // The pings run side by side, so their answers may be logged in another order.
        for (var i = 0; i < iterationCount; i++) PingImpl(hostName, limitTime).LeaveRunning();
    }

    private async Task PingImpl(string hostName, float limitTime)
    {
        // Nobody awaits this task, so a failed lookup or ping is turned into a log line here.
        try
        {
            using var ping = new Ping();
            var answer = await ping.SendPingAsync(hostName, TimeSpan.FromSeconds(limitTime));
            AddLog(LOG_TYPE.NETWORK, $"{hostName}: {answer.Status}, {answer.RoundtripTime} ms");
        }
        catch (Exception error) when (error is PingException or SocketException)
        {
            AddLog(LOG_TYPE.NETWORK, $"It's Failed to Find Address of Host[ {hostName} ]");
        }
    }
}
