/*
 * Shows a button whose press leads to a web page, a shop item or an achievement. _SetRewardInfo
 * finds the event's link and labels the button; Follow picks the target by ContentsType, and
 * Choose turns the link's text arguments into a category and a number for the scene just opened.
 */
using System.Globalization;
using Engine.UI;
using TBL.EventReward;
using UIExtension;

namespace Game;

/// <summary>An event that leads elsewhere: to a web page, a product, or an achievement.</summary>
public sealed partial class UIEventRewardEventLinkPage : UIEventRewardBasePage
{
    [Authored] private Button _btn = null!;
    [Authored] private TextGraphic _btnText = null!;

    private EventLink? _eventLink;

    protected override void _SetRewardInfo(bool resetPos_)
    {
        _eventLink = EventLink.Map_.GetValueOrDefault(Group);
        if (_eventLink is not { } link) return;
        _btnText.SetText(link.ButtonTextID);
        _btn.OnClick.Set(Follow);
    }

    private void Follow()
    {
        // A link of another type does nothing when pressed.
        switch (_eventLink!.ContentsType)
        {
            case eEventImageLinkType.OfficialCafe:
                WebPage.Show(_eventManageInfo!.insert_popup_link_url);
                break;
            case eEventImageLinkType.Shop:
                if (Global.UIManager.OpenUIScene<UIShopScene>() is { } shop) Choose<eCashShopCategoryType>(shop.SelectShopItem);
                break;
            case eEventImageLinkType.Achievement:
                if (Global.UIManager.OpenUIScene<UIAchievePage>() is { } achievements) Choose<eAchievementCategory>(achievements.SelectAchievement);
                break;
        }
    }

    /// <summary>The link's first argument names a category, the second perhaps a thing in it.</summary>
    private void Choose<T>(Action<T, int> choose) where T : struct, Enum
    {
        var arguments = _eventLink!.Argument;
        // Checks the exact, case-sensitive name first, because Enum.Parse throws on an unknown
        // one.
        if (arguments.FirstOrDefault() is not { } name || !Enum.IsDefined(typeof(T), name)) return;
        // Stays −1 when the second argument is missing or empty, so only the category is named.
        // "12" passes 12, while "abc" fails to parse and nothing is chosen.
        var id = -1;
        if (arguments.ElementAtOrDefault(1) is not { Length: > 0 } number || int.TryParse(number, CultureInfo.InvariantCulture, out id)) choose(Enum.Parse<T>(name), id);
    }
}
