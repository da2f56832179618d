/*
 * Shows one event's title and banner, and opens that event's page when pressed. Init keeps the
 * event, then starts loading the picture; OnBanner compares the address that comes back with the
 * kept event before it draws.
 */
using DB.account;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>The picture of an event, which leads to its page.</summary>
public sealed partial class UIEventNotiSlot : Component
{
    [Authored] private Button bannerBtn = null!;
    [Authored] private SceneObject lodingObj = null!;
    [Authored] private RawImage bannerImg = null!;
    [Authored] private TextGraphic _titleText = null!;

    private t_event_manage_info? _eventManageInfo;

    public void Init(t_event_manage_info eventManageInfo_)
    {
        _eventManageInfo = eventManageInfo_;
        bannerBtn.OnClick.Set(Open);
        _titleText.Text = TextExtension.GetText(eventManageInfo_.event_title);
        // The loading sign covers the wait while the picture is transparent, so a reused slot does
        // not show its former banner.
        lodingObj.SetActive(true);
        bannerImg.SetAlpha(0);
        WebTextureLoader.LoadImage(eventManageInfo_.insert_popupimage_path, OnBanner);
    }

    private void OnBanner(WebTexture banner)
    {
        // The slot may show another event by now.
        if (banner.url != _eventManageInfo?.insert_popupimage_path) return;
        bannerImg.Texture = banner.texture;
        // A load without a texture leaves the picture transparent, and the loading sign goes off
        // all the same.
        bannerImg.SetAlpha(banner.texture ? 1 : 0);
        lodingObj.SetActive(false);
    }

    private void Open()
    {
        if (_eventManageInfo is not { } info) return;
        Global.UIManager.OpenUIScene<UIEventRewardScene>(true)?.OpenEventPage(info.event_id);
        Global.UIManager.CloseUI<UIEventNotiPopup>(false, false);
    }
}
