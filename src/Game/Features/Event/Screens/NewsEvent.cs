using DB.account;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>An event on the notice board, which leads to its page.</summary>
public sealed partial class NewsEvent : Component
{
    [Authored] private Button _button = null!;
    [Authored] private TextGraphic _title = null!;

    /// <summary>Hidden for what has no end.</summary>
    [Authored] private TextGraphic _period = null!;

    public void Show(t_event_manage_info info)
    {
        _title.Text = TextExtension.GetText(info.event_title);
        _period.Text = EventHead.PeriodOf(info);
        _period.Show(_period.Text.Length > 0);
        _button.OnClick.Set(() => Open(info.event_id));
    }

    private static void Open(EventId id)
    {
        Global.UIManager.CloseUI<UINoticePopup>(true);
        Global.UIManager.OpenUIScene<UIEventRewardScene>(true)?.OpenEventPage(id);
    }
}
