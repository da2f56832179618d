using System.Numerics;
using DB.game;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Tells how far quests have come, and what is done, while the player fights or works, the newest first.</summary>
public sealed partial class UIQuestNotice : UIHUD
{
    /// <summary>As far from the upper edge as the signs of places and new levels reach down, and what a level adds to the battle power.</summary>
    private const float BelowSigns = -234;

    /// <summary>Between a notice or a warning and the first line.</summary>
    private const float Gap = 4;

    [Authored] private Rect _verticalLayout = null!;
    private Vector2 _place;

    /// <summary>As many lines as can be seen at once.</summary>
    [Authored] private UIQuestNoticeContainer[] _assetNoticeContainer = [];

    /// <summary>Those shown last come first.</summary>
    private readonly List<UIQuestNoticeContainer> _containers = [];

    private static bool IsSignShown =>
        Global.UIManager.FindChildHUD<UIZoneSignHUD>(eHUDName.ZoneSign).Live() is { Owner.Active: true } || UILevelUpWidget.Shown is not null;

    private static float MessageEdge => Global.UIManager.FindChildHUD<UIScreenMessageWidget>(eHUDName.ScreenMessage).Live()?.LowerEdge ?? 0;

    public void OnNotice(t_quest quest) => OnNotice($"{TextExtension.GetMessageText(quest.tbl_questTask?.TaskDesc ?? 0)} {quest.quantity}/{quest.MaxQuantity}");

    public void OnNotice(string text)
    {
        if (_containers is not [.., var line]) return;
        _containers.Remove(line);
        _containers.Insert(0, line);
        line.Init(text);
        line.Owner.SetActive(true);
        line.Transform.SetAsFirstSibling();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _place = _verticalLayout.AnchoredPosition;
        foreach (var line in _assetNoticeContainer)
        {
            line.Owner.SetActive(false);
            _containers.Add(line);
        }
    }

    /// <summary>The blow that ends a task may bring a new level, and the last step of a way a new place. Notices stand right below both.</summary>
    protected override void OnFrame() => _verticalLayout.AnchoredPosition = IsSignShown ? _place with { Y = Math.Min(BelowSigns, MessageEdge - Gap) } : _place;
}
