using DB.account;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>What is told of every event: its title, when it is, a few lines and a picture.</summary>
public sealed partial class EventHead : Component
{
    private const int Period = 710000002;

    [Authored] private TextGraphic _titleText = null!;
    [Authored] private TextGraphic _eventPeriodText = null!;
    [Authored] private TextGraphic[] _eventRewardDescTextes = [];
    [Authored] private RawImage _eventBannerImg = null!;
    [Authored] private SceneObject _lodingObj = null!;

    private string _address = "";

    public void Show(t_event_manage_info info)
    {
        _titleText.Text = TextExtension.GetText(info.event_title);
        var period = PeriodOf(info);
        _eventPeriodText.Show(period.Length > 0);
        _eventPeriodText.Text = period;
        foreach (var (line, text) in _eventRewardDescTextes.Index())
        {
            var id = info.description_text.ElementAtOrDefault(line);
            text.Show(id > 0);
            if (id > 0) text.Text = TextExtension.GetText(id);
        }
        LoadBanner(info.insert_image_path ?? "");
    }

    /// <summary>From when to when an event runs; empty for one without an end.</summary>
    public static string PeriodOf(t_event_manage_info info)
    {
        var (from, end) = (info.event_start_time, info.event_end_time);
        if (info.is_event_on == eEventOnType.UnSeasonal || from == DateTime.MinValue || end == DateTime.MinValue) return "";
        // An event ends at midnight: the day before is the last on which one can take part.
        var last = end.AddDays(-1);
        return TextExtension.GetMessageText(Period, from.Year, from.Month, from.Day, last.Year, last.Month, last.Day);
    }

    private void LoadBanner(string address)
    {
        _address = address;
        _eventBannerImg.SetAlpha(0);
        _lodingObj.SetActive(address.Length > 0);
        if (address.Length > 0) WebTextureLoader.LoadImage(address, OnBanner);
    }

    private void OnBanner(WebTexture banner)
    {
        // Another event may be shown by now.
        if (banner.url != _address) return;
        _eventBannerImg.Texture = banner.texture;
        _eventBannerImg.SetAlpha(banner.texture ? 1 : 0);
        _lodingObj.SetActive(false);
    }
}
