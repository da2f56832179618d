/*
 * Runs the costume scene with its four tabs: three share the draw page, the fourth shows the
 * sewing page, and one figure serves for trying on. OnOpenComplete wires the toggles, finds the
 * figure's placement for the class and opens tab 0; from then on each change of tab goes through
 * SetTab, which shows one page and hides the other. The dots on the tabs are renewed once a second
 * and whenever MakeCostumeUpdate is raised.
 */
using System.Numerics;
using DB;
using DB.game;
using Engine.UI;
using TBL.Costume;
using TBL.ItemTable;

namespace Game;

/// <summary>At Rosa Kindle's: costumes come out of baskets or are sewn to order, and are tried on before.</summary>
public sealed partial class UICostumeGachaScene : UIScene
{
    /// <summary>In the order of <see cref="CostumeTabType"/>.</summary>
    [Authored] private QXToggle[] _toggleTabList = [];
    [Authored] private UICostumeGachaPage _gachaPage = null!;
    [Authored] private UICostumeMakePage _makePage = null!;
    [Authored] private FigureStage _figure = null!;
    [Authored] private PlayerSlotSettingInfo[] playerSlotSettingInfoArray = [];
    [Authored] private PlayerSlotSettingInfo defaultPlayerSlotSettingInfo = new();
    [Authored] private Vector3 modelSlotRotation;

    private CostumeTabType _tabType = CostumeTabType.None;
    private PlayerSlotSettingInfo? _playerSlotSetting;
    /// <summary>
    /// The second in which the dots were last renewed by OnUpdate; -1 matches no real second, so
    /// the first update renews them.
    /// </summary>
    private long _secondOfDots = -1;

    public enum CostumeTabType
    {
        Clothes = 0,
        Weapon = 1,
        Back = 2,
        CostumeMake = 3,
        None = 4,
    }

    private static PCTables Player => RecordHost.Player;

    public CostumeTabType GetTabType() => _tabType;

    /// <summary>
    /// CostumeMake and None stand for no single place on the body and both end in None.
    /// </summary>
    public static eWearingCostumeType ConvetCostumeTabTypeToeWearingCostumeType(CostumeTabType tabType) => tabType switch
    {
        CostumeTabType.Clothes => eWearingCostumeType.Clothes,
        CostumeTabType.Weapon => eWearingCostumeType.Weapon,
        CostumeTabType.Back => eWearingCostumeType.Back,
        _ => eWearingCostumeType.None,
    };

    /// <summary>The costume that a row means for the character's class; -1 when there is none for it.</summary>
    public static int GetCostumeId(bool IsClassItemGroup, int id) =>
        !IsClassItemGroup ? id : Array.Find(Costume.Array_, row => row.ClassItemGroupID == id && row.EquipClassType == Player.class_type)?.ID ?? -1;

    /// <summary>
    /// A costume being worn is looked for apart from the stored ones, so both lists must be asked.
    /// </summary>
    public static bool IsOwned(int costumeId) =>
        Player.costume_equipment.Exists(worn => worn.item_id == costumeId) || Player.costume_inventory.Exists(held => held.item_id == costumeId);

    /// <summary>Shows the character in what it wears, and in this.</summary>
    public void UpdateEquipParts(int costumeId) => _figure.Try(
        Player, costumeId, (_playerSlotSetting ?? defaultPlayerSlotSettingInfo).modelSlotOffset, modelSlotRotation, _playerSlotSetting?.distance);

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        Header?.SetSceneBackEvent(OnEvent_BackButton);
    }

    /// <summary>The shop may have sold what was missing.</summary>
    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        // Only the visible page is refreshed; the other gets its data through SetData when SetTab
        // brings it back.
        if (_tabType == CostumeTabType.CostumeMake) _makePage.Refresh();
        else _gachaPage.Refresh();
    }

    public override void SetTab(int index)
    {
        base.SetTab(index);
        // Kept before it is overwritten, because it decides below whether the draw page must be
        // set up anew (coming from None or CostumeMake) or only changes its tab (from Clothes to
        // Weapon, say).
        var previous = _tabType;
        // Set before the toggle is forced: should that raise the toggle's listener, it finds the
        // tab already current and does not call SetTab again.
        _tabType = (CostumeTabType)index;
        if (index >= 0 && index < _toggleTabList.Length) _toggleTabList[index].SetForced(true);
        var makes = _tabType == CostumeTabType.CostumeMake;
        _makePage.Show(makes);
        _gachaPage.Show(!makes);
        if (makes) _makePage.SetData(this);
        else if (previous is CostumeTabType.CostumeMake or CostumeTabType.None) _gachaPage.SetData(this);
        else _gachaPage.ChangeTab();
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        // What can be made changes with the bag, the free draw with the time.
        var second = NetworkDevice.Now.Ticks / TimeSpan.TicksPerSecond;
        // Asking all recipes and free draws is limited to once a second instead of once a frame.
        if (second == _secondOfDots) return;
        _secondOfDots = second;
        ShowDots([]);
    }

    public void OnEvent_BackButton()
    {
        // The draw page may use up the step back itself; the scene closes only when it returns
        // false.
        if (!_gachaPage.OnEvent_BackButton()) Global.UIManager.CloseScene(false, true);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        for (var i = 0; i < _toggleTabList.Length; i++)
        {
            // A copy for each round, since the listeners would otherwise share the loop's variable
            // and all see its final value.
            var tab = i;
            _toggleTabList[i].OnValueChanged.Set(isOn =>
            {
                if (isOn && (int)_tabType != tab) SetTab(tab);
            });
        }
        // Looked up before SetTab opens a page, because UpdateEquipParts reads it. Without an
        // entry for the class it stays null, and the default offset and no distance are used.
        _playerSlotSetting = Array.Find(playerSlotSettingInfoArray, place => place.classType == Player.class_type);
        Global.EventTriggerManager.Hear(true, QXEventTriggerType.MakeCostumeUpdate, ShowDots);
        SetTab(0);
    }

    protected override void OnDestroyed()
    {
        Global.EventTriggerManager.Hear(false, QXEventTriggerType.MakeCostumeUpdate, ShowDots);
        base.OnDestroyed();
    }

    /// <summary>
    /// The sewing tab asks whether any recipe of the whole table can be made, the others whether
    /// their kind has a free draw. The arguments are not read, so OnUpdate can pass an empty array.
    /// </summary>
    private void ShowDots(object[] arguments)
    {
        for (var i = 0; i < _toggleTabList.Length; i++)
            _toggleTabList[i].SetNotify(i == (int)CostumeTabType.CostumeMake
                ? Array.Exists(CostumeMake.Array_, Player.CanMakeCostume)
                : Player.CanFreeCostumeGacha(ConvetCostumeTabTypeToeWearingCostumeType((CostumeTabType)i)));
    }
}
