using DB.game;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Tells how far quests have come, and what is done, while the player fights or works, the newest first.</summary>
public sealed partial class UIQuestNotice : UIHUD
{
    [Authored] private Rect _verticalLayout = null!;

    /// <summary>As many lines as can be seen at once.</summary>
    [Authored] private UIQuestNoticeContainer[] _assetNoticeContainer = [];

    /// <summary>Those shown last come first.</summary>
    private readonly List<UIQuestNoticeContainer> _containers = [];

    public void OnNotice(t_quest quest) =>
        OnNotice($"{TextExtension.GetMessageText(quest.tbl_questTask?.TaskDesc ?? 0)} {quest.quantity}/{quest.MaxQuantity}");

    public void OnNotice(string text)
    {
        if (_containers is not [.., var line]) return;
        _containers.RemoveAt(_containers.Count - 1);
        _containers.Insert(0, line);
        line.Init(text);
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
