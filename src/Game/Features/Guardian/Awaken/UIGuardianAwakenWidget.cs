/*
 * Lets the player choose a guardian, shows the price of its next grade and asks the server to
 * awaken it. Each choice goes through SelectGuardian to Refresh, which redraws the page from the
 * stored uid. OnGuardianAwaken checks materials and money and opens the list popup, whose
 * confirmation starts ReqGuardianAwaken and holds the page. RecvGuardianAwaken plays the failure
 * or the result; these end in EventAnimAwakenFailFinish and OnAwakenResult, which both free the
 * page through Unlock.
 */
using DB;
using DB.game;
using Engine.UI;
using TBL.Guardian;
using UIExtension;

namespace Game;

/// <summary>Awakens a guardian that has learned enough: it becomes one of the next grade.</summary>
public sealed partial class UIGuardianAwakenWidget : UIGuardianContentsWidget
{
    /// <summary>
    /// The first five are what FindObstacle returns and Choose opens as a message, so none of them
    /// may be 0, which means no obstacle.
    /// </summary>
    private const int NeverAwakens = 6000330, MustLearn = 6000340, IsLocked = 113424, IsExploring = 21000040, WalksWithYou = 6000140, LacksMaterial = 6000310, MayBecome = 10101467, GoToShop = 101705, SleepsOn = 925000640;

    /// <summary>As long as the page's scene for it.</summary>
    private const float FailSeconds = 1.6f;

    [Authored] private UIGuardianSlot _gradeUpGuardianSlot = null!;
    [Authored] private SceneObject _emptyInfoObj = null!;
    [Authored] private SceneObject _chosen = null!;
    [Authored] private GuardianMaterials _materials = null!;
    [Authored] private UICostButton _costAwakenButton = null!;
    [Authored] private Image _gradeGlowImage = null!;
    [Authored] private TextGraphic _nextGrade = null!;
    [Authored] private UIGuardianGachaListPopup _gachaListPopup = null!;
    [Authored] private UISound _soundSingleGacha01 = null!;

    /// <summary>
    /// The default value means nobody is chosen. Only the uid is kept; Selected looks the guardian
    /// up at each read and gives null once it has left the player's list.
    /// </summary>
    private GuardianUid _selectedGuardianUid;

    /// <summary>What the one that is asked for is drawn from.</summary>
    private int _randomGroup;

    private UIGuardianInvenList List => guardianScene!.guardianInvenList;

    private t_guardian? Selected => _selectedGuardianUid == default ? null : RecordHost.Player.guardianList.Find(guardian => guardian.guardian_uid == _selectedGuardianUid);

    public override void OnContentsEnable()
    {
        SortBy(guardianScene!.SetAwakeSorting);
        guardianScene.PlayAnim(UIGuardianScene.Anim_Awaken_Idle);
        ShowList(Choose, static guardian => FindObstacle(guardian) != 0);
        _gachaListPopup.OnConfirm = () => ReqGuardianAwaken().LeaveRunning();
        _gradeUpGuardianSlot.onClickCallback = _ => SelectGuardian(default);
        _costAwakenButton.onClickCallBack = _ => OnGuardianAwaken();
        _materials.Close();
        SelectGuardian(default);
    }

    /// <summary>
    /// Gives the sorting popup back the ordinary order, which OnContentsEnable had replaced with
    /// the one for awakening.
    /// </summary>
    public override void OnContentsDisable() => SortBy(guardianScene!.SetSorting);

    public override bool ProcessBackButton()
    {
        // An open list popup uses up the press: it closes and the answer is false. True comes back
        // only when none was open.
        if (!_gachaListPopup.IsOpen) return true;
        _gachaListPopup.Close();
        return false;
    }

    /// <summary>Counts anew what the player has.</summary>
    public override void OnUpdateGoods()
    {
        // Skipped while going back is locked. Both endings of an awakening call Unlock and then
        // Refresh, so the counts are caught up there.
        if (guardianScene is { isBackLocked: false }) Refresh();
    }

    /// <param name="guardianUid">0 for nobody.</param>
    public void SelectGuardian(GuardianUid guardianUid)
    {
        _selectedGuardianUid = guardianUid;
        // It asks about another one.
        _gachaListPopup.Close();
        // Comes before the preview, because Refresh clears the choice when the guardian has no
        // grade-up row; Selected is then null and the stage is emptied.
        Refresh();
        if (Selected is { } guardian) previewScene?.LoadGuardian(guardian, GuardianPreviewState.FocusMain);
        else previewScene?.ReleaseAll();
    }

    /// <summary>The scene of a failure is over.</summary>
    public void EventAnimAwakenFailFinish()
    {
        Unlock();
        Refresh();
    }

    /// <summary>Why a guardian cannot awaken; 0 when it can.</summary>
    private static int FindObstacle(t_guardian guardian) =>
        guardian.tblGuardian?.tblGrade?.UIUseGradeUp != true ? NeverAwakens
        : GradeUp.For(guardian) is null ? MustLearn
        : guardian.is_lock ? IsLocked
        : guardian.isExploring ? IsExploring
        : guardian.guardian_uid == RecordHost.Player.guardianInfo.equip_guardian_uid ? WalksWithYou
        : 0;

    private void SortBy(Action<SortOrderType, bool> sort)
    {
        guardianScene!.sortingPopup.OnSorting = sort;
        // Applies the current order at once; without a comparer only the handler for later choices
        // changes.
        if (List.comparer is { } order) sort(order.orderType, order.ascendingOrder);
    }

    private void Choose(t_guardian guardian)
    {
        var obstacle = FindObstacle(guardian);
        // Choosing the guardian that is already chosen lets go of it.
        if (obstacle != 0) Global.UIManager.OpenMsgPopup(obstacle);
        else SelectGuardian(guardian.guardian_uid == _selectedGuardianUid ? default : guardian.guardian_uid);
    }

    private void Refresh()
    {
        var guardian = Selected;
        // Selected may be null here. The guardian! below relies on a row being found only for an
        // actual guardian.
        var row = GradeUp.For(guardian);
        List.AllClearSelect();
        _emptyInfoObj.Show(row is null);
        _chosen.Show(row is not null);
        if (row is null)
        {
            _selectedGuardianUid = default;
            return;
        }
        List.SetSlotState(guardian!.guardian_uid, eSlotState.eMainItem);
        _gradeUpGuardianSlot.SetData(guardian);
        // Has to precede ShowNextGrade, which reads the IsEnough that this call works out.
        _materials.Show(row.MaterialContentsUseLinkID, row.Count, countsPieces: true);
        _costAwakenButton.ShowPrice(row.RequireCostType, row.Value);
        // A guardian of grade 3 looks up grade 4; when there is no such row, the glow and the
        // label are hidden.
        ShowNextGrade(Grade.Find(guardian.grade + 1));
    }

    /// <summary>It glows in the colour of what awaits it, once everything is there.</summary>
    private void ShowNextGrade(Grade? next)
    {
        _gradeGlowImage.Show(next is not null && _materials.IsEnough);
        _nextGrade.Show(next is not null);
        if (next is null) return;
        var color = Utility.HexToColor(next.NameFontColor);
        _gradeGlowImage.Color = color;
        (_nextGrade.Text, _nextGrade.Color) = (TextExtension.GetText(next.ListTitleDesc), color);
    }

    private void OnGuardianAwaken()
    {
        // Until the page is free again it shows what there was before.
        if (guardianScene is not { isBackLocked: false } || GradeUp.For(Selected) is not { } row) return;
        // Materials are checked before money, so a player who lacks both hears only of the
        // materials.
        if (!_materials.IsEnough)
        {
            Global.UIManager.OpenMsgPopup(LacksMaterial);
        }
        else if (RecordHost.Player.GetCostType(row.RequireCostType) < row.Value)
        {
            // Reached only when the player holds less than the price: with a price of 500, 499
            // leads here and 500 opens the list.
            Global.UIManager.OpenMsgPopup(GoToShop, null, () => guardianScene!.OnEvent_GoToShop(eCostType.BonusCash));
        }
        else
        {
            // Kept for RecvGuardianAwaken, since the reply brings the new guardian's uid but not
            // the group it was drawn from.
            _randomGroup = row.GuardianRandomGroupID;
            _gachaListPopup.Open(MayBecome, _randomGroup, row.SuccessEnchantLevel, 0);
        }
    }

    private async Task ReqGuardianAwaken()
    {
        HoldPage(true);
        // A false answer means no scene will follow, so the page is freed here. After a true one
        // it stays held until the failure or result has been shown. The test of this covers a
        // widget destroyed during the wait.
        if (!await GuardianAwakenManager.ReqAwakenGuardian(_selectedGuardianUid, RecvGuardianAwaken) && this) HoldPage(false);
    }

    private void RecvGuardianAwaken(bool isSuccess, GuardianUid guardianUID)
    {
        if (!this || !IsValidGuardianScene) return;
        // A reply that claims success but names no guardian is treated as a failure, for there
        // would be nobody to show.
        if (!isSuccess || guardianUID == default)
        {
            guardianScene!.PlayAnim(UIGuardianScene.Anim_Awaken_Fail);
            previewScene?.MainGuardianAction(Guardian.GuardianState.Failed);
            Global.UIManager.OpenMsgPopup(SleepsOn);
            CallLater(nameof(EventAnimAwakenFailFinish), FailSeconds);
            return;
        }
        guardianScene!.ResultOf(GuardianResultType.Awaken).SetAwakenData(guardianUID, _randomGroup, OnAwakenResult);
        _soundSingleGacha01.PlaySound();
        guardianScene.PlayAnim(UIGuardianScene.Anim_Awaken_Result);
    }

    private void OnAwakenResult()
    {
        if (!this || !IsValidGuardianScene) return;
        Unlock();
        // Clears the choice, so the player starts again with nobody selected.
        SelectGuardian(default);
    }

    private void Unlock()
    {
        HoldPage(false);
        guardianScene.Live()?.PlayAnim(UIGuardianScene.Anim_Awaken_Idle);
    }
}
