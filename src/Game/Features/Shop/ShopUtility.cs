using DB;

namespace Game;

/// <summary>What every screen that takes a price needs of the shop.</summary>
public static partial class ShopUtility
{
    private const int GoToShop = 101705, NotEnough = 6000100;

    /// <summary>Whether the player has so much of a currency; if not, he is told and offered the shop.</summary>
    public static bool CanPay(eCostType type, long price)
    {
        if (RecordHost.Player.GetCostType(type) >= price) return true;
        ShowBuyCostPopup(type);
        return false;
    }

    /// <summary>Tells that a currency does not suffice, and leads to where it is sold.</summary>
    public static void ShowBuyCostPopup(eCostType costType)
    {
        if (IsMoveShopCashPage(costType)) Global.UIManager.OpenMsgPopup(GoToShop, null, () => OpenShop(costType));
        else Global.UIManager.OpenMsgPopup(NotEnough);
    }

    /// <summary>Whether the shop sells a currency, and the player does not look at it already.</summary>
    public static bool IsMoveShopCashPage(eCostType costType) =>
        costType is eCostType.Gold or eCostType.BonusCash or eCostType.Cash
        && !(Global.UIManager.GetCurScene() is UIShopScene shop && shop.IsSelectedCostCategory(costType));

    public static void OpenShop(eCostType costType)
    {
        if (Global.UIManager.GetCurScene() is UIShopGachaResultPage or UIGuardianGachaResultScene) Global.UIManager.CloseScene(false, false);
        Global.UIManager.GetOrOpenUIScene<UIShopScene>()?.SelectGoods(costType);
    }
}
