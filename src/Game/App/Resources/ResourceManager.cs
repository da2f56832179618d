namespace Game;

/// <summary>Loads assets, at most ten at a time beside the frames, and scenes.</summary>
public sealed partial class ResourceManager : GlobalManager<ResourceManagerSetting>
{
    private const int NoTicket = -1;

    /// <summary>How many loads may run at once; the rest wait in their order.</summary>
    public int MAX_CONCURRENT_ASSET_ASYNC_LOADING = 10;

    private readonly List<LoadAsyncOrderWaitingInfo> _requestBundleQueue = [];
    private int ticketRefCount;

    protected override string MissingSettingText => "ResourceManagerSetting is null.";

    public override void OnAppEnd() => Assets.FreeUnused();

    /// <summary>Who waits is forgotten; who was begun is still told.</summary>
    public override void OnLevelEnd() => _requestBundleQueue.Clear();

    public override void OnUpdate(float deltaTime)
    {
        for (var i = 0; i < _requestBundleQueue.Count && HasRoom; i++)
        {
            var load = _requestBundleQueue[i];
            if (load._state != LoadAsyncOrderWaitingInfo.eState.Wait || Begin(load)) continue;
            _requestBundleQueue.RemoveAt(i--);
            load._resultCallBack?.Invoke(null, false);
        }
    }

    /// <param name="isResourceLoad">True for what is built in, false for what comes in bundles.</param>
    public T? LoadAsset<T>(string? Resourcepath, bool isResourceLoad) where T : class
    {
        if (string.IsNullOrEmpty(Resourcepath)) return null;
        return isResourceLoad ? Assets.Load<T>(Resourcepath) : Global.AssetBundleManager.LoadAsset<T>(Resourcepath);
    }

    /// <summary>
    /// Loads a template beside the frames and answers a ticket to cancel it with; −1 when it cannot begin. The callback is told the
    /// finished load, or none, and whether the template is still wanted.
    /// </summary>
    /// <param name="Resourcepath">A path of what is built in, or a key of the bundles.</param>
    public int LoadAssetAsync(string? Resourcepath, Action<AsyncOperation?, bool>? action, bool isResourceLoad)
    {
        if (!string.IsNullOrEmpty(Resourcepath))
        {
            var load = new LoadAsyncOrderWaitingInfo(ticketRefCount++, Resourcepath, isResourceLoad, action);
            if (!HasRoom || Begin(load))
            {
                _requestBundleQueue.Add(load);
                return load._ticketRefCount;
            }
        }
        action?.Invoke(null, false);
        return NoTicket;
    }

    /// <summary>A load that waits is dropped silently; one that runs tells its requester false at its end.</summary>
    public void CancelTicket(int ticket)
    {
        var at = ticket == NoTicket ? -1 : _requestBundleQueue.FindIndex(load => load._ticketRefCount == ticket);
        if (at < 0) return;
        if (_requestBundleQueue[at]._state == LoadAsyncOrderWaitingInfo.eState.Wait) _requestBundleQueue.RemoveAt(at);
        else _requestBundleQueue[at].isSuccess = false;
    }

    /// <summary>How many loads run now.</summary>
    public int GetMAX_CONCURRENT_ASSET_ASYNC_LOADING()
    {
        var running = 0;
        foreach (var load in _requestBundleQueue)
            if (load._state == LoadAsyncOrderWaitingInfo.eState.Doing) running++;
        return running;
    }

    /// <summary>Where the program's own files lie, as an address.</summary>
    public string GetRelativePath() => new Uri(Path.GetFullPath(Host.Current.Settings.ContentFolder)).AbsoluteUri;

    private bool HasRoom => GetMAX_CONCURRENT_ASSET_ASYNC_LOADING() < MAX_CONCURRENT_ASSET_ASYNC_LOADING;

    private bool Begin(LoadAsyncOrderWaitingInfo load)
    {
        var operation = load.isResourcesLoad
            ? Assets.LoadAsync<SceneObject>(load._resourcePath)
            : Global.AssetBundleManager.LoadAssetAsyncByKey<SceneObject>(load._resourcePath);
        if (operation is null) return false;

        load._state = LoadAsyncOrderWaitingInfo.eState.Doing;
        operation.Completed += finished =>
        {
            // First of all, so that the requester may ask for more.
            _requestBundleQueue.Remove(load);
            load._resultCallBack?.Invoke(finished, load.isSuccess);
        };
        return true;
    }
}
