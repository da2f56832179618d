using DB;
using DB.game;
using Engine.UI;
using TBL.Guardian;
using UIExtension;

namespace Game;

/// <summary>A tab in which others join a chosen guardian, for gold, to make it better. What they give differs.</summary>
public abstract partial class GuardianRaisingWidget : UIGuardianContentsWidget
{
    protected const int IsExploring = 21000040, WalksWithYou = 6000140, IsLocked = 113424, IsFull = 6000160;

    [Authored] protected TextGraphic txtName = null!;
    [Authored] protected SceneObject objGuardianLock = null!;
    [Authored] protected SceneObject objEmptyInfo = null!;
    [Authored] protected SceneObject objSelectedGuardianInfo = null!;

    /// <summary>Begins, and says what it costs.</summary>
    [Authored] protected UICostButton _price = null!;
    [Authored] protected Button _btnBegin = null!;

    protected GuardianUid SelectedUid { get; private set; }

    /// <summary>Who is to become better.</summary>
    protected t_guardian? Selected { get; private set; }

    protected UIGuardianInvenList List => guardianScene!.guardianInvenList;

    protected UIGuardianMaterialList Materials => guardianScene!.guardianMaterialList;

    /// <summary>How many may join at once.</summary>
    protected abstract int MostMaterials { get; }

    protected abstract int IdleAnimation { get; }

    /// <summary>The gold that each of the others costs.</summary>
    protected abstract int GoldFor(BaseGrowth level);

    protected long Price => Selected?.tblBaseGrowth is { } level ? (long)GoldFor(level) * Materials.Count : 0;

    public override void OnContentsEnable()
    {
        guardianScene!.PlayAnim(IdleAnimation);
        List.CheckDimmedCallback = OnCheck_GuardianDimmed;
        List.onClickCallback = OnClick_GuardianSlot;
        List.ShowPanel();
        Materials.onChangeMaterialCallback = OnChangeMaterial;
        Materials.checkAddMaterialCallBack = Check_AddMaterial;
        Materials.Init(MostMaterials);
        SelectGuardian(default, true);
        Listen(true);
    }

    public override void OnContentsDisable() => Listen(false);

    /// <summary>Who comes back from the shop can pay now.</summary>
    public override void OnUpdateGoods()
    {
        if (guardianScene is { isBackLocked: false }) RefreshFoot();
    }

    /// <param name="guardianUid">None for nobody.</param>
    public void SelectGuardian(GuardianUid guardianUid, bool forceRefresh)
    {
        if (guardianUid == SelectedUid && !forceRefresh) return;
        SelectedUid = guardianUid;
        Selected = guardianUid == default ? null : RecordHost.Player.guardianList.Find(guardian => guardian.guardian_uid == guardianUid && guardian.tblGuardian is not null);
        List.AllClearSelect();
        Materials.AllClearMaterialSlot();
        objSelectedGuardianInfo.Show(Selected is not null);
        objEmptyInfo.Show(Selected is null);
        Materials.Show(Selected is not null);
        if (Selected is { } chosen)
        {
            (txtName.Text, txtName.Color) = (TextExtension.GetText(chosen.tblGuardian!.Name), chosen.nameColor);
            objGuardianLock.Show(chosen.is_lock);
            List.SetSlotState(guardianUid, eSlotState.eMainItem);
            ShowSelected(chosen);
            previewScene?.LoadGuardian(chosen, GuardianPreviewState.FocusMain);
        }
        else previewScene?.ReleaseAll();
        RefreshFoot();
    }

    /// <summary>Whether somebody can become better here; says why not.</summary>
    public abstract bool Check_GuardianSelect(t_guardian? newSelectGuardian);

    /// <summary>Whether somebody may join the chosen one.</summary>
    public abstract bool Check_AddMaterial(t_guardian materialGuardian, bool showError);

    public abstract bool OnCheck_GuardianDimmed(t_guardian check_guardian);

    /// <summary>Fills what is shown of the chosen one.</summary>
    protected abstract void ShowSelected(t_guardian chosen);

    protected virtual void OnChangeMaterial() => RefreshFoot();

    /// <summary>The player's guardians have changed.</summary>
    protected abstract void OnUpdateGuardianInfo(object[] args);

    protected override void OnCreated() => _price.onClickCallBack = _ => Try(checksRegrets: true);

    protected override void OnDestroyed()
    {
        if (Global.EventTriggerManager is not null) Listen(false);
    }

    protected virtual void RefreshFoot()
    {
        _price.ShowPrice(eCostType.Gold, Price);
        _btnBegin.Interactable = Selected is not null && Materials.Count > 0;
    }

    /// <summary>Why nobody could join anybody in this way; 0 when nothing is in the way.</summary>
    protected static int ObstacleOf(t_guardian material) =>
        material.guardian_uid == RecordHost.Player.guardianInfo.equip_guardian_uid ? WalksWithYou
        : material.isExploring ? IsExploring
        : material.is_lock ? IsLocked
        : 0;

    /// <summary>The companion is dimmed even while it is the chosen one.</summary>
    protected bool IsBarred(t_guardian guardian) => ObstacleOf(guardian) is not 0 and var obstacle && (obstacle == WalksWithYou || guardian.guardian_uid != SelectedUid);

    protected static bool Refuse(int message, bool showError = true)
    {
        if (showError && message > 0) Global.UIManager.OpenMsgPopup(message);
        return false;
    }

    private void Listen(bool on) => Global.EventTriggerManager.Hear(on, QXEventTriggerType.GuardianInfoChange, OnUpdateGuardianInfo);

    private void OnClick_GuardianSlot(UIGuardianSlot slot)
    {
        if (slot.guardianData is not { } guardian) return;
        if (IsGuardianInfoMode) List.ShowDetails(guardian);
        else if (guardian.guardian_uid == SelectedUid) SelectGuardian(default, false);
        else if (Selected is not null) Materials.AddMaterialItem(guardian);
        else if (Check_GuardianSelect(guardian)) SelectGuardian(guardian.guardian_uid, false);
    }
}
