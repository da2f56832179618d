/*
 * Keeps a level preview in step with the guardians picked as materials. Choosing a guardian or
 * changing the materials runs UpdateExp, which gives the simulator a new total; UpdatePreviewStat
 * is its callback and shows the level reached. Check_AddMaterial decides who may join, both for
 * single picks and, through IsAutoAdd, for the automatic choice and its button. RefreshFoot puts
 * the basket in place of the usual info, and OpenBasket opens it on the server and then selects a
 * guardian again.
 */
using DB;
using DB.game;
using Engine.UI;
using OutGame;
using TBL.Guardian;
using UIExtension;

namespace Game;

/// <summary>
/// Gives a guardian the experience of those who join it. The gauge shows at once how far they would bring it. Who has a single guardian is
/// reminded of the one in his basket, and everybody of one that waits to join.
/// </summary>
public sealed partial class UIGuardianGrowthWidget : GuardianRaisingWidget
{
    private const int LevelText = 700776, IsAtTheTop = 6000130, IsEnough = 6000150, Plain = 1;

    private readonly GuardianComposeOnlyCompare _plainestFirst = new() { ascendingOrder = true };

    [Authored] private TextGraphic txtLevel = null!;
    [Authored] private TextGraphic txtNextLevel = null!;

    /// <summary>Shown while the others would bring it to another level.</summary>
    [Authored] private SceneObject _nextLevel = null!;
    [Authored] private Transform _stats = null!;
    [Authored] private UIGuardianExpSimulator expSimulator = null!;

    /// <summary>In place of all else while nobody could join, and somebody sleeps in a basket.</summary>
    [Authored] private SceneObject _basket = null!;
    [Authored] private Button _btnBasket = null!;

    /// <summary>
    /// A plain basket comes first, however many guardians there are. Another kind counts only while
    /// the player has exactly one guardian.
    /// </summary>
    private static t_consume_item? Basket => FindBasket(HoldsHelper) ?? (RecordHost.Player.guardianList.Count == 1 ? FindBasket(static _ => true) : null);

    protected override int MostMaterials => 10;

    protected override int IdleAnimation => UIGuardianScene.Anim_GrowthIdle;

    protected override int ResultAnimation => UIGuardianScene.Anim_GrowthResult;

    protected override GuardianResultType Result => GuardianResultType.Growth;

    protected override string Report => AppsFlyerController.GUARDIAN_LEVEL_UP_COUNT;

    /// <summary>Everybody has a level above the first one sooner or later.</summary>
    protected override DirtyFlag Regrets
    {
        get
        {
            var flags = Materials.CheckGuardianEnchant(Selected!.grade);
            flags.Remove((ulong)GuardianWarningFlag.Level);
            return flags;
        }
    }

    public override void OnContentsEnable()
    {
        Global.TutorialManager.CheckTutorialCondition(eTutorialConditionType.GuardianGrowthPageOpen, 0, "");
        guardianScene!.btnAutoSelect.OnClick.Set(OnClick_AutoSelect);
        guardianScene.btnAutoSelect.Show(true);
        expSimulator.onChangeLevelCallback = UpdatePreviewStat;
        base.OnContentsEnable();
    }

    public override bool Check_GuardianSelect(t_guardian? newSelectGuardian) => newSelectGuardian switch
    {
        null => false,
        { isExploring: true } => Refuse(IsExploring),
        { IsMaxLevel: true } => Refuse(IsAtTheTop),
        _ => true,
    };

    /// <summary>
    /// The order decides which message appears. An obstacle is reported first; no selection, the
    /// selected guardian itself and one already added are refused without a message; enough
    /// experience and a full list are reported if showError is set.
    /// </summary>
    public override bool Check_AddMaterial(t_guardian materialGuardian, bool showError)
    {
        if (ObstacleOf(materialGuardian) is not 0 and var obstacle) return Refuse(obstacle, showError);
        if (Selected is null || materialGuardian.guardian_uid == SelectedUid) return false;
        if (expSimulator.IsOverExp) return Refuse(IsEnough, showError);
        if (Materials.ContainsMaterialItem(materialGuardian.guardian_uid)) return false;
        return Materials.IsEmptySlot || Refuse(IsFull, showError);
    }

    /// <summary>
    /// A guardian without a table row is not dimmed. While nobody is selected, those at the top
    /// level are dimmed, as they cannot be raised; afterwards IsBarred decides.
    /// </summary>
    public override bool OnCheck_GuardianDimmed(t_guardian check_guardian) => check_guardian.tblGuardian is not null && (check_guardian.isExploring
        || (Selected is null ? check_guardian.IsMaxLevel : IsBarred(check_guardian)));

    protected override int GoldFor(BaseGrowth level) => level.RequireGold;

    protected override Task<bool> Ask(GuardianUid guardian, List<GuardianUid> others) => Requests.Ask(server => server.GuardianLevelUp(guardian, others));

    protected override void ShowSelected(t_guardian chosen)
    {
        txtLevel.SetText(LevelText, chosen.level, chosen.tblGuardian!.MaxLevel);
        // The simulator must start from this guardian before UpdateExp hands it a total.
        expSimulator.InitExp(chosen);
        UpdateExp();
        // Called with the guardian's own level, this hides the next-level mark and shows its stats
        // without a comparison.
        if (chosen.tblBaseGrowth is { } level) UpdatePreviewStat(level);
    }

    protected override void OnChangeMaterial()
    {
        UpdateExp();
        base.OnChangeMaterial();
    }

    protected override void RefreshFoot()
    {
        base.RefreshFoot();
        UpdateAutoSelectButtonState();
        var isReminded = Basket is not null && (Selected is null || RecordHost.Player.guardianList.Count == 1);
        _basket.Show(isReminded);
        if (!isReminded) return;
        // Must come after base.RefreshFoot, so that these two stay hidden behind the basket.
        objEmptyInfo.Show(false);
        objSelectedGuardianInfo.Show(false);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _btnBasket.OnClick.Set(() => OpenBasket().LeaveRunning());
    }

    protected override void OnUpdateGuardianInfo(object[] args) => UpdateAutoSelectButtonState();

    private async Task OpenBasket()
    {
        if (Basket is not { } basket || RecordHost.Player.guardianList is not [var oldest, ..]) return;
        // Both are settled before the request, since opening the basket changes the stack and the
        // guardian list that they are read from.
        var isHelper = HoldsHelper(basket);
        var first = RecordHost.Player.FindEquipGuardian() ?? oldest;
        // The widget or its scene may be gone by the time the server answers, so both are checked
        // again before anything is touched.
        if (!await Requests.Ask(server => server.ItemUse(new ItemUIDInfo { item_uid = basket.item_uid, item_count = 1 })) || !this || !IsValidGuardianScene) return;
        List.SetDirty(true);
        // The default uid, meaning no selection, is passed when the first guardian is exploring or
        // already at the top level.
        SelectGuardian(Check_GuardianSelect(first) ? first.guardian_uid : default, true);
        // The last guardian in the list is taken to be the newcomer.
        if (isHelper) Materials.AddMaterialItem(RecordHost.Player.guardianList[^1]);
    }

    private static t_consume_item? FindBasket(Predicate<t_consume_item> isMeant) =>
        RecordHost.Player.consume_inventory.Find(stack => stack.GetItemUseType() == eItemUseType.RandomGuardianBox && isMeant(stack));

    /// <summary>Whoever sleeps in a plain basket only waits to join somebody.</summary>
    private static bool HoldsHelper(t_consume_item basket) => basket.GetGrade() == Plain;

    private void UpdateExp()
    {
        if (Selected is not { } chosen) return;
        var joining = (Materials.ToGuardianUidList() ?? []).Sum(static uid => RecordHost.Player.guardianList.Find(guardian => guardian.guardian_uid == uid)?.tblBaseGrowth?.GiveExp ?? 0);
        // AddExp gets the whole total and not the increase: with 500 gathered and materials worth
        // 100 and 50 it gets 650. A material no longer in the list, or without a growth row, adds
        // 0.
        expSimulator.AddExp(chosen.accumulatedExp + joining);
    }

    private void UpdatePreviewStat(BaseGrowth level)
    {
        if (Selected is not { tblBaseGrowth: { } now } chosen) return;
        var rises = level.Level != now.Level;
        _nextLevel.Show(rises);
        txtNextLevel.SetText(LevelText, level.Level, chosen.tblGuardian!.MaxLevel);
        // Without a rise no second level is passed, so the rows show no arrow.
        _stats.ShowStats(now, rises ? level : null);
    }

    /// <summary>
    /// Runs for the whole list whenever the button is refreshed, so refusals must stay silent.
    /// </summary>
    private bool IsAutoAdd(t_guardian guardian) => guardian.tblGuardian is { GrowrhAutoSelection: true } && Check_AddMaterial(guardian, false);

    private void UpdateAutoSelectButtonState()
    {
        if (guardianScene.Live() is { } scene) scene.btnAutoSelect.Interactable = Selected is not null && RecordHost.Player.guardianList.Exists(IsAutoAdd);
    }

    /// <summary>The plainest first, until it is enough.</summary>
    private void OnClick_AutoSelect()
    {
        // Works on a sorted copy, so the player's list keeps its order.
        foreach (var guardian in RecordHost.Player.guardianList.Order(_plainestFirst).ToArray())
        {
            if (!Materials.IsEmptySlot) break;
            // Asked afresh for each guardian, so once the simulator reports enough experience the
            // rest are passed over.
            if (!IsAutoAdd(guardian)) continue;
            Materials.AddMaterialItem(guardian);
            GameNotificationManager.RemoveGuardianInfo(guardian.id);
        }
    }
}
