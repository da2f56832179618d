namespace Game;

/// <summary>An asset that somebody waits for.</summary>
public sealed class LoadAsyncOrderWaitingInfo(int ticket, string resourcePath, bool isResourcesLoad, Action<AsyncOperation?, bool>? resultCallBack)
{
    public enum eState
    {
        None = 0,
        Wait = 1,
        Doing = 2,
    }

    /// <summary>Names the load to whoever may cancel it.</summary>
    public int _ticketRefCount { get; } = ticket;

    /// <summary>A path of the built-in store, or a key of the bundles.</summary>
    public string _resourcePath { get; } = resourcePath;

    public bool isResourcesLoad { get; } = isResourcesLoad;

    public Action<AsyncOperation?, bool>? _resultCallBack { get; } = resultCallBack;

    public eState _state { get; internal set; } = eState.Wait;

    /// <summary>False once the load was cancelled while it ran.</summary>
    public bool isSuccess { get; internal set; } = true;
}
