using DB.game;
using Engine.UI;

namespace Game;

/// <summary>Tells how far a quest has come while the player fights or works, the newest first.</summary>
public sealed partial class UIQuestNotice : UIHUD
{
    [Authored] private Rect _verticalLayout = null!;

    /// <summary>As many lines as can be seen at once.</summary>
    [Authored] private UIQuestNoticeContainer[] _assetNoticeContainer = [];

    /// <summary>Those shown last come first.</summary>
    private readonly List<UIQuestNoticeContainer> _containers = [];

    public void OnNotice(t_quest quest)
    {
        if (_containers is not [.., var line]) return;
        _containers.RemoveAt(_containers.Count - 1);
        _containers.Insert(0, line);
        line.Init(quest);
        line.Owner.SetActive(true);
        line.Transform.SetAsFirstSibling();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        foreach (var line in _assetNoticeContainer)
        {
            line.Owner.SetActive(false);
            _containers.Add(line);
        }
    }
}
