using DB.account;
using TBL.Shop;

namespace Game;

/// <summary>The page of an event. Below what is told of every event, each kind shows its own.</summary>
public abstract partial class UIEventRewardBasePage : Component
{
    [Authored] private EventHead _head = null!;

    protected UIEventRewardScene _eventRewardScene = null!;

    /// <summary>The event that is shown.</summary>
    protected t_event_manage_info? _eventManageInfo;

    protected static EventRewardInfoManager Manager => Global.EventRewardManager;

    /// <summary>The event's row in the table of its kind.</summary>
    protected int Group => _eventManageInfo!.ref_event_id;

    public void Init(UIEventRewardScene eventRewardScene_) => _eventRewardScene = eventRewardScene_;

    public void SelectTab(EventId eventID_)
    {
        _eventManageInfo = Manager.GetEventInfo(eventID_);
        if (_eventManageInfo is not { } info) return;
        _head.Show(info);
        _SetRewardInfo(true);
    }

    /// <summary>Shows the event as it is now.</summary>
    public void Refresh(bool resetPos_)
    {
        if (_eventManageInfo != null) _SetRewardInfo(resetPos_);
    }

    /// <param name="resetPos_">Lists begin at their first row again.</param>
    protected abstract void _SetRewardInfo(bool resetPos_);

    /// <summary>Asks whether to buy a product that the event offers.</summary>
    /// <param name="eventName_">Is noted when it is bought; none for "".</param>
    protected void _Buy(ShopOffer offer_, string eventName_ = "")
    {
        var product = new ShopProductData
        {
            successCalblack = (_, _) =>
            {
                Note(eventName_, _eventManageInfo!);
                if (this) Refresh(false);
            },
        };
        product.InitData(offer_.shopCategory, offer_.row!);
        ShopPurchaseManager.TryItemShopBuy(product, true);
    }

    private static void Note(string eventName, t_event_manage_info info)
    {
        if (eventName.Length > 0) AppsFlyerController.Ins.Live()?.SendCombineIDEventLog(eventName, (int)info.event_id.Value);
    }
}
