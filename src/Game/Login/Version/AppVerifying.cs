using System.Collections;

namespace Game;

/// <summary>
/// Asks the client-information service whether this version may play, and keeps what it answered: the addresses of everything else.
/// </summary>
public sealed partial class AppVerifying : Component
{
    private const string Os = "Android";
    private const float StallSeconds = 10, PauseSeconds = 0.5f, RefusalSeconds = 5, StartSeconds = 30;

    public string ClientInfoURL { get; private set; } = "";

    /// <summary>Where a new version is found.</summary>
    public string DownLoadURL { get; private set; } = "";

    /// <summary>What the service said of this version; null until a check has passed.</summary>
    public ClientInfo? _client_info { get; private set; }

    /// <summary>How the service that admits players sees this machine; null when nobody was asked.</summary>
    public CheckIPResponseDto? CheckIPResponseDto { get; private set; }

    /// <summary>A routine that runs a check to its end.</summary>
    public IEnumerator OnCheckClientVersion(Action<Exception?> onResult)
    {
        yield return StartRoutine(CheckClientVersion(onResult));
    }

    /// <summary>The same for those who await; the player cannot do anything meanwhile.</summary>
    public async Task<Exception?> CheckClientVersionAsync()
    {
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        var result = new TaskCompletionSource<Exception?>();
        StartRoutine(CheckClientVersion(result.SetResult));
        return await result.Task;
    }

    /// <summary>A routine that tells once why this version may not play, or null.</summary>
    public IEnumerator CheckClientVersion(Action<Exception?> onResult)
    {
        var (began, end) = (Clock.RealTime, Clock.RealTime + Global.NetworkDevice.Setting.RepeatTimeout.TotalSeconds);
        double? refused = null;
        while (Clock.RealTime < end && !(Clock.RealTime - refused > RefusalSeconds))
        {
            // A service that was started again has another address.
            if (Global.DataManager.GetClientInfoURL() is not { } address)
            {
                // The own service takes long to start on a slow machine, and is no worse for it.
                if (Clock.RealTime - began < StartSeconds) end = Clock.RealTime + Global.NetworkDevice.Setting.RepeatTimeout.TotalSeconds;
                yield return null;
                continue;
            }
            ClientInfoURL = address;
            if (address.Length == 0)
            {
                Log.Error("string.IsNullOrEmpty(ClientInfoURL)");
                onResult(new NotExistClientInfoListException());
                yield break;
            }
            using var request = WebRequest.Get(address).Send();
            yield return UntilDoneOrStalled(request);
            if (request.Outcome == WebOutcome.Success)
            {
                var failure = Select(GetClientInfo(request.Bytes));
                if (failure is null) yield return Admit(_client_info!, reason => failure = reason);
                onResult(failure);
                yield break;
            }
            // On this machine nobody is on his way there.
            if (request.Outcome == WebOutcome.TransportError && new Uri(address).IsLoopback) refused ??= Clock.RealTime;
            yield return Wait.RealSeconds(PauseSeconds);
        }
        onResult(new NetworkTimeoutException());
    }

    /// <summary>The versions in an answer that run on this system.</summary>
    public static List<ClientInfo> GetClientInfo(byte[] bytes)
    {
        if (JsonFields.Parse(bytes) is not { } json) return [];
        ClientInfoList.LoadJson(json, out var list);
        list.RemoveAll(static info => info.os != Os);
        return list;
    }

    private static IEnumerator UntilDoneOrStalled(WebRequest request)
    {
        var (progress, since) = (request.Progress, Clock.RealTime);
        while (!request.Done && Clock.RealTime - since < StallSeconds)
        {
            yield return null;
            if (request.Progress != progress) (progress, since) = (request.Progress, Clock.RealTime);
        }
    }

    /// <summary>Keeps the entry of this version; one for the player's language comes before one for all.</summary>
    private Exception? Select(List<ClientInfo> list)
    {
        var language = Global.DataManager.Language.ToString();
        var served = list.Where(info => info.language.Length == 0 || info.language.Contains(language, StringComparison.Ordinal))
            .OrderByDescending(static info => info.language.Length).ToList();
        var version = Global.DataManager.GetAppVersion();
        var chosen = version.Length == 0
            ? served.FirstOrDefault()
            : served.Find(info => info.version == version && info.bundle_identifier == Device.AppId);
        if (chosen is not null)
        {
            _client_info = chosen;
            return null;
        }
        if (list.Count == 0 || version.Length == 0) return new NotExistClientInfoListException();
        var others = served.FindAll(static info => info.bundle_identifier == Device.AppId);
        if (others.Max(static info => VersionOf(info.version)) is { } newest && newest < VersionOf(version)) return new OlderServiceException(newest);
        if (others is [{ package_download_url: { Length: > 0 } page }, ..]) DownLoadURL = page;
        return new AppNewVersionDownloadException();
    }

    private static Version? VersionOf(string? text) => Version.TryParse(text, out var version) ? version : null;

    private IEnumerator Admit(ClientInfo info, Action<Exception?> onResult)
    {
        if (info.is_maintenance)
        {
            var notice = new MaintenanceReader(info.maintenance_url ?? "");
            yield return notice.Get();
            onResult(new ServerMaintenanceException(notice.Message));
        }
        else if (!string.IsNullOrEmpty(info.white_ip_check_url))
        {
            var checker = new WhiteListIPChecker(info.white_ip_check_url, info.maintenance_url ?? "");
            yield return checker.Check();
            CheckIPResponseDto = checker.CheckIPResponseDto;
            onResult(checker.Exception);
        }
    }
}
