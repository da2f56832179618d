using DB;
using Engine.UI;
using TBL.ContentsTable;
using TBL.Shop;

namespace Game;

/// <summary>
/// Tells a newcomer who has fallen where to grow stronger. Each way leads home first, and opens there. The player can switch it off for
/// his character.
/// </summary>
public partial class UICharGrowthPopup : Component
{
    private const int Question = 8200000;
    private const string Shop = "UIShopScene", Guardians = "UIGuardianScene", Potions = "UIPotionShopWidget", Forge = "UIForgePage", Making = "UIItemMakingScene";

    [Authored] private Button buttonGuardianGacha = null!;
    [Authored] private Button buttonGuardianGrowth = null!;
    [Authored] private Button buttonBuyTopPotion = null!;
    [Authored] private Button buttonMakingTopPotion = null!;
    [Authored] private Button buttonMakingItem = null!;
    [Authored] private Button buttonEnchantItem = null!;
    [Authored] private Button buttonOptionOpenItem = null!;
    [Authored] private Button buttonGemEquipItem = null!;
    [Authored] private Button buttonGrowthNotShow = null!;

    /// <summary>Shown while the guide will not come again.</summary>
    [Authored] private SceneObject growthNotShowMark = null!;

    private bool _initOpen;
    private int _offered;

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    private static string Key => $"GrowthNotShow_{RecordHost.Player.character.character_uid}";

    private static bool IsGrowthNotShow => Preferences.GetInt(Key) == 1;

    /// <summary>From now on <see cref="Open"/> may show it.</summary>
    public void InitOpen()
    {
        _initOpen = true;
        Open();
    }

    /// <summary>Shows itself to whom it may help, if it has anything to offer.</summary>
    public void Open()
    {
        if (!_initOpen) return;
        var isMeant = IsOfferedHere() && !IsGrowthNotShow && RecordHost.Player.character.level < eConstValue.GROWUP_GUIDE_SHOW_LEVEL.GetConstValue();
        if (isMeant) SetButtons();
        Owner.SetActive(isMeant && _offered > 0);
    }

    public void Close() => Owner.SetActive(false);

    public void SetButtons()
    {
        _offered = 0;
        SetButtonDetail(Shop, buttonGuardianGacha, If(Shop, static () => Leave(Shop, ShowGuardianDraws)));
        SetButtonDetail(Guardians, buttonGuardianGrowth, If(Guardians, static () => Leave(Guardians, null)));
        SetButtonDetail(Potions, buttonBuyTopPotion, ToContent(Potions, "", static id => Main.Instance.ContentsLink(id, -1)));
        SetButtonDetail(Making, buttonMakingTopPotion, If(Forge, static () => Leave("", static () => UIForgePage.OpenContent<UIItemMakingScene>()?.SelectMakeCategory(eMakeItemSubType.Guardian_Etc))));
        SetForgeButton(Making, buttonMakingItem);
        SetForgeButton("UIItemEnchantScene", buttonEnchantItem);
        SetForgeButton("UIItemOptionOpenScene", buttonOptionOpenItem);
        SetForgeButton("UIItemGemEquipment", buttonGemEquipItem);
        buttonGrowthNotShow.OnClick.Set(OnGrowthNotShow);
        growthNotShowMark.SetActive(IsGrowthNotShow);
    }

    /// <summary>Offers a way, after a question, unless its screen is still closed to the player.</summary>
    /// <param name="action">None when there is nothing at its end.</param>
    public void SetButtonDetail(string uiClass, Button button, Action? action)
    {
        var isOpen = action is not null && ContentsOpenManager.GetContentsOpenStatus(uiClass, saveInfo: true) != ContentsOpenStatus.NotOpen;
        button.Owner.SetActive(isOpen);
        if (!isOpen) return;
        _offered++;
        button.OnClick.Set(() => Global.UIManager.OpenMsgPopup(Question, null, action));
    }

    public void OnGrowthNotShow()
    {
        Preferences.SetInt(Key, IsGrowthNotShow ? 0 : 1);
        Preferences.Flush();
        growthNotShowMark.SetActive(IsGrowthNotShow);
    }

    /// <summary>From a field to the nearest open town, from elsewhere to where the character came from.</summary>
    public static void GoToTown()
    {
        if (Ingame.WorldType is not (eWorldType.Dungeon or eWorldType.HuntingField) || Ingame is { WorldType: eWorldType.Dungeon, WorldTypeArg: 1 })
            Level.Instance.Live()?.BaseGameMgr.Live()?.OutgameTransition_RecentPlayZone();
        else if (ZoneTravel.FindNearestTown() is { } town) Main.Instance.RequestJoinWorld(eWorldType.Town, town, 0, 0);
    }

    private static bool IsOfferedHere() =>
        Ingame.TblGameMode is { } mode && (mode.UsableGrowthGuide || Ingame is { WorldType: eWorldType.Dungeon, WorldTypeArg: 0 });

    private static void Leave(string screen, Action? then)
    {
        Ingame.AddRecentUIData(screen, then);
        GoToTown();
    }

    private static void ShowGuardianDraws()
    {
        if (Array.Find(GachaShop.Array_, static row => row.GachaShopSubType == eGachaShopSubType.Guardian) is not { } draws) return;
        Global.UIManager.GetOrOpenUIScene<UIShopScene>()?.SelectShopMenu(eCashShopCategoryType.GachaShop, draws.ShopSubGroupID);
    }

    private void SetForgeButton(string content, Button button) =>
        SetButtonDetail(content, button, ToContent(Forge, content, static id => Main.Instance.OpenContentsAction(id)));

    /// <summary>None when no row leads there.</summary>
    private static Action? ToContent(string page, string part, Action<int> open) =>
        Array.Find(Contents.Array_, row => row.UIMainClassName == page && (part.Length == 0 || row.UISubClassName == part)) is { } row
            ? If(page, () => Leave("", () => open(row.ID)))
            : null;

    /// <summary>None when nobody has drawn the page yet.</summary>
    private static Action? If(string page, Action way) => Global.UIManager.IsDrawn(page) ? way : null;
}
