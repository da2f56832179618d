/*
 * Switches between the main tabs and the sub tabs under them. A toggle calls OnChangeInvenType or
 * OnChangeItemType, which store the choice in MainTabType and _subTabType, set the toggles to
 * match and refresh the list that is filtered by both. ChangeItemTypeTab takes the same path from
 * code, for a given place on the body. Tabs and toggles are matched by position, so their arrays
 * have to be changed together.
 */
using DB;
using static eInvenTabType;
using static Game.GameNotificationManager;

namespace Game;

// Four kinds of things, each with the kinds that it consists of.
public sealed partial class UIInventoryEquipPage
{
    /// <summary>
    /// DotOf casts a position in here to GameNotificationInvenTabType, so the order has to match
    /// that enum as well.
    /// </summary>
    private static readonly eInvenTabType[] s_mainTabs = [EquipAll, CostumeAll, Gem, ConsumeAll];

    /// <summary>
    /// Each main tab stands here too, as the entry for all of its kinds. ChooseSubTab relies on
    /// that: a missing type would give index -1 and throw.
    /// </summary>
    private static readonly eInvenTabType[] s_subTabs =
        [EquipAll, Weapon, Armor, Accessory, Jewel, CostumeAll, CostumeWeapon, CostumeClothes, CostumeBack, Gem, ConsumeAll, Consumable, MakeMaterial, Etc];

    /// <summary>By <see cref="s_mainTabs"/>, as the rows with their parts and the dots.</summary>
    [Authored] private QXToggle[] mainToggles = [];
    [Authored] private SceneObject[] subTabRows = [];
    [Authored] private SceneObject[] mainTabNotiObjs = [];

    /// <summary>By <see cref="s_subTabs"/>.</summary>
    [Authored] private QXToggle[] subToggles = [];
    private eInvenTabType _subTabType;

    /// <summary>None before the first tab is shown.</summary>
    public eInvenTabType MainTabType { get; private set; }

    /// <summary>Goes to what can be worn in a place.</summary>
    public void ChangeItemTypeTab(eWearingEquipmentType type)
    {
        // Passes false, as the call below refreshes; the list is built once, with both tabs set.
        OnChangeInvenType(EquipAll, false);
        // The ranges go by the numbers of the enum and include both ends. A place that fits none
        // shows all equipment.
        OnChangeItemType(type switch
        {
            eWearingEquipmentType.Weapon => Weapon,
            >= eWearingEquipmentType.Armor and <= eWearingEquipmentType.Shoes => Armor,
            >= eWearingEquipmentType.Necklace and <= eWearingEquipmentType.Ring => Accessory,
            eWearingEquipmentType.Rune or eWearingEquipmentType.Charm => Jewel,
            _ => EquipAll,
        }, true);
    }

    /// <inheritdoc cref="ChangeItemTypeTab(eWearingEquipmentType)"/>
    public void ChangeItemTypeTab(eWearingCostumeType type)
    {
        OnChangeInvenType(CostumeAll, false);
        OnChangeItemType(type switch
        {
            eWearingCostumeType.Weapon => CostumeWeapon,
            eWearingCostumeType.Clothes => CostumeClothes,
            eWearingCostumeType.Back => CostumeBack,
            _ => CostumeAll,
        }, true);
    }

    /// <summary>
    /// Gem, at position 2, becomes the enum value 2. A type that is no main tab, such as None
    /// before the first one is shown, gives None.
    /// </summary>
    private static GameNotificationInvenTabType DotOf(eInvenTabType tab) =>
        Array.IndexOf(s_mainTabs, tab) is >= 0 and var index ? (GameNotificationInvenTabType)index : GameNotificationInvenTabType.None;

    private void BindTabs()
    {
        Bind(mainToggles, s_mainTabs, OnChangeInvenType);
        Bind(subToggles, s_subTabs, OnChangeItemType);
    }

    private static void Bind(QXToggle[] toggles, eInvenTabType[] tabs, Action<eInvenTabType, bool> choose)
    {
        for (var i = 0; i < tabs.Length; i++)
        {
            // A copy for each round: the handlers run later, and would all share the loop's i at
            // its final value.
            var tab = tabs[i];
            toggles[i].OnValueChanged.Set(isOn =>
            {
                // A toggle that goes off also reports its change; only the one that goes on
                // chooses a tab.
                if (isOn) choose(tab, true);
            });
        }
    }

    private void OnChangeInvenType(eInvenTabType type, bool resetInven)
    {
        // Has to come before MainTabType changes, because GetOpenTabType reads it and the marks
        // belong to the tab being left. On the first call there is none.
        if (MainTabType != None) RemoveInventoryInfo(GetOpenTabType());
        MainTabType = type;
        var index = Array.IndexOf(s_mainTabs, type);
        for (var i = 0; i < subTabRows.Length; i++) subTabRows[i].Show(i == index);
        // Set silently, so that the handler from Bind does not start the change a second time.
        mainToggles[index].SetSilently(true);
        // A main tab opens on its entry for all kinds, whichever sub tab was chosen before.
        ChooseSubTab(type);
        ShowFunctions();
        if (resetInven) RefreshInventory(true);
    }

    private void OnChangeItemType(eInvenTabType type, bool resetInven)
    {
        ChooseSubTab(type);
        if (resetInven) RefreshInventory(true);
    }

    private void ChooseSubTab(eInvenTabType type)
    {
        _subTabType = type;
        subToggles[Array.IndexOf(s_subTabs, type)].SetSilently(true);
        inventorySortingPopup.Clear();
        inventorySortingPopup.Close();
        // The item told of may not be listed under the new tab.
        OnItemDetailPopupClose();
    }

    /// <summary>
    /// The unused arguments make it fit the event; Listen also calls it directly, so the dots are
    /// right from the start.
    /// </summary>
    private void _SetMainTabNotiObj(params object[] args)
    {
        for (var i = 0; i < mainTabNotiObjs.Length; i++) mainTabNotiObjs[i].Show(ShowNotification(GameNotificationType.InventoryNoti, i, -1));
    }
}
