using Engine.UI;

namespace Game;

/// <summary>Beside the page: opens one of its tabs. Without contents it stays hidden.</summary>
public sealed partial class GuardianTab : UIComponent
{
    /// <summary>What the tab shows; made when the player first opens it.</summary>
    [Authored] private UIGuardianContentsWidget? _contents;
    [Authored] private QXToggle _toggle = null!;
    [Authored] private ContentLock _lock = null!;

    private UIGuardianContentsWidget? _made;

    public QXToggle Toggle => _toggle;

    public ContentLock Lock => _lock;

    public bool HasContents => _contents;

    /// <summary>None before the player has opened the tab.</summary>
    public UIGuardianContentsWidget? Contents => _made.Live();

    public UIGuardianContentsWidget? Open(Transform room)
    {
        if (_made == null && _contents) _made = _contents.Copy(room);
        return _made;
    }
}
