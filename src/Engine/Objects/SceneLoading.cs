namespace Engine;

/// <summary>
/// A scene on its way. Its progress rests at 0.9 until activation is allowed; then the old scene goes, the new one wakes, and the
/// operation is done.
/// </summary>
public sealed class SceneLoading : AsyncOperation
{
    private readonly string _name;
    private readonly SceneMode _mode;
    private SceneContent? _content;
    private bool _read;

    internal SceneLoading(string name, SceneMode mode)
    {
        _name = name;
        _mode = mode;
        _ = Read();
    }

    /// <summary>Set to false right after the call that loads, it holds the scene back.</summary>
    public bool ActivationAllowed
    {
        get;
        set
        {
            field = value;
            ActivateSoon();
        }
    } = true;

    private async Task Read()
    {
        var path = Host.Current.Store.FindPath(_name, TemplateNode.SceneExtension);
        _content = path is null ? null : await Assets.LoadAsync<SceneContent>(path);
        _read = true;
        Progress = 0.9f;
        ActivateSoon();
    }

    /// <summary>At the beginning of a frame, since whoever allows it may belong to a scene that goes.</summary>
    private void ActivateSoon()
    {
        if (_read && ActivationAllowed) Host.Current.MainThread.Post(_ => Activate(), null);
    }

    private void Activate()
    {
        if (Done || !ActivationAllowed) return;
        if (_content) Scenes.Activate(Path.GetFileName(_name), _content, _mode);
        else Log.Error($"There is no scene \"{_name}\".");
        Host.Current.MainThread.LetRestWait();
        Complete(null);
    }
}
