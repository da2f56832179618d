using Engine.UI;

namespace Game;

/// <summary>Beside the page: opens one of its tabs. Without contents it stays hidden.</summary>
public sealed partial class GuardianTab : UIComponent
{
    /// <summary>The path of what the tab shows. It is read when the player first opens the tab: all at once would hold up a picture.</summary>
    [Authored] private string _contents = "";
    [Authored] private QXToggle _toggle = null!;
    [Authored] private ContentLock _lock = null!;

    private UIGuardianContentsWidget? _made;

    public QXToggle Toggle => _toggle;

    public ContentLock Lock => _lock;

    public bool HasContents => _contents.Length > 0;

    /// <summary>None before the player has opened the tab.</summary>
    public UIGuardianContentsWidget? Contents => _made.Live();

    public UIGuardianContentsWidget? Open(Transform room)
    {
        if (_made == null && HasContents) _made = UIManager.LoadAsset<SceneObject>(_contents, isBuiltIn: false)?.GetComponent<UIGuardianContentsWidget>()?.Copy(room);
        return _made;
    }
}
