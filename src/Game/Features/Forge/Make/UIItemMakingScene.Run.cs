/*
 * Drives a run of makes on a timer. OnFrame advances _run; when it reports that a make is due,
 * TryItemMake checks once more and sends the request, and ShowMade presents the reply.
 * NextItem_StartAutoMake then continues or ends the run, so the next make begins only after the
 * last result has been dealt with. Cancelling, a failed check and a failed request all end in
 * StopAutoMake. ShowRun derives the controls from _run and has to follow each change of it.
 */
using DB.game;
using Engine.UI;
using OutGame;
using TBL.ItemTable;
using UIExtension;

namespace Game;

// One make after another, until all are made, something is missing, or the player has enough.
public sealed partial class UIItemMakingScene
{
    private const int ProgressText = 110269, MadeText = 110271, Stopped = 101715, MadeThis = 7100000;
    /// <summary>
    /// Reasons that CheckItemMake hands to the message popup. They share one range of numbers with
    /// eSERVER_ERROR, and 0 stands for no obstacle.
    /// </summary>
    private const int ChooseCount = 7100030, IsLocked = 7002000, OtherPlace = 7100100, TooYoungToWear = 7100120, WrongEnchant = 7100110;

    [Authored] private Button _btnMaking = null!;
    [Authored] private Button _btnCancel = null!;
    [Authored] private SceneObject _objMakeGauge = null!;
    [Authored] private Image _imgMakingGauge = null!;
    [Authored] private SceneObject _makingItemFx = null!;
    [Authored] private TextGraphic _txtItemMakeState = null!;

    private readonly TimedRun _run = new();

    protected override void OnFrame()
    {
        if (_run.Advance()) TryItemMake();
        // Asked after Advance, because TryItemMake may just have ended the run.
        if (_run.IsActive) _imgMakingGauge.FillAmount = _run.Share;
    }

    private void PrepareRun()
    {
        _price.onClickCallBack = _ =>
        {
            // The check comes before UseUp, so a make that cannot happen does not get as far as
            // StartAutoMake.
            if (!_run.IsActive && CheckItemMake()) ForgeUtility.UseUp([Material], keepsEnchantment: true, StartAutoMake);
        };
        _btnCancel.OnClick.Set(() =>
        {
            // A request already sent is not called back; its reply is still counted and shown.
            StopAutoMake();
            Global.UIManager.OpenMsgPopup(Stopped);
        });
        ShowRun();
    }

    private void StartAutoMake()
    {
        _run.Begin(_count.count, _selected!.tblMakeInfo.MakeTime);
        isForgeLocked = true;
        ShowRun();
    }

    private void StopAutoMake()
    {
        _run.End();
        isForgeLocked = false;
        ShowRun();
        // The materials are counted again in OnLateFrame, not here.
        _isStale = true;
    }

    private void ShowRun()
    {
        _itemMakeList.IsHeld = _run.IsActive;
        _count.Enabled = !_run.IsActive;
        _btnMaking.Show(!_run.IsActive);
        _btnCancel.Show(_run.IsActive);
        _objMakeGauge.Show(_run.IsActive);
        _makingItemFx.Show(_run.IsActive);
        _costDiscountEvent.Show(!_run.IsActive);
        _txtItemMakeState.SetText(ProgressText, _run.Number, _run.Goal);
    }

    /// <summary>The last result has been seen.</summary>
    private void NextItem_StartAutoMake()
    {
        if (!_run.IsWaiting) return;
        // IsDone is asked first, because CheckItemMake may open a message, which would be out of
        // place after the last make.
        if (_run.IsDone || !CheckItemMake())
        {
            StopAutoMake();
            return;
        }
        _run.Continue(_selected!.tblMakeInfo.MakeTime);
        ShowRun();
    }

    private void TryItemMake()
    {
        // Goods, level or storage may have changed while the gauge filled, so the check is
        // repeated for each make.
        if (CheckItemMake()) RequestItemMake(_selected!, Material).LeaveRunning();
        else StopAutoMake();
    }

    /// <summary>Whether one more can be made; tells the player why not.</summary>
    private bool CheckItemMake()
    {
        if (_selected is not { } recipe) return false;
        var row = recipe.tblMakeInfo;
        // This is the price of one make only, as the check comes back before the next one. With a
        // count of 0 it is skipped, so that the reasons below are found instead.
        if (_count.count >= 1 && !ShopUtility.CanPay(row.CostType, CalculateCost())) return false;
        // The first obstacle in this order is the one told. With a count of 0, a recipe that could
        // be made 3 times gives ChooseCount; one that could be made 0 times passes on to
        // NOT_ENOUGH_RESOURCE, unless level or storage stops it earlier.
        var obstacle = _count.count < 1 && recipe.canMakeCount > 0 && recipe.needEquipmentMaterial is null ? ChooseCount
            : Player.character.level < row.RequireLevel ? (int)eSERVER_ERROR.NEED_LEVEL_UP
            : Player.CheckStorageIsFull(row.CompleteItemID, row.CompleteItemCount) ? (int)eSERVER_ERROR.NO_MORE_ITEM_SLOT
            : recipe.needEquipmentMaterial is null ? 0 : FindMaterialObstacle(recipe);
        if (obstacle == 0 && recipe.canMakeCount < 1) obstacle = (int)eSERVER_ERROR.NOT_ENOUGH_RESOURCE;
        if (obstacle != 0) Global.UIManager.OpenMsgPopup(obstacle);
        return obstacle == 0 && (_material == 0 || !ItemMananger.CheckItemOptionOpenPending(_material, true));
    }

    private int FindMaterialObstacle(ItemMakeData recipe)
    {
        if (Material is not { } piece) return (int)eSERVER_ERROR.NOT_ENOUGH_RESOURCE;
        var isWorn = Player.equipment.Contains(piece);
        // A worn piece must turn into something for the same slot that the player's level allows.
        // A result that is no equipment has no slot and ends at OtherPlace, which is why
        // tblEquipItem can be taken as present in the line after.
        return piece.is_lock ? IsLocked
            : isWorn && recipe.tblEquipItem?.EquipSlot != piece.GetEquipSlot() ? OtherPlace
            : isWorn && Player.character.level < recipe.tblEquipItem!.RequireLv ? TooYoungToWear
            : Condition < 0 ? WrongEnchant : 0;
    }

    private async Task RequestItemMake(ItemMakeData recipe, t_equip_item? material)
    {
        var paper = _paper == 0 ? null : Player.consume_inventory.Find(stack => stack.item_id == _paper);
        // The server is sent the condition counted from 1: index 0 goes out as 1, and -1 as 0. The
        // gems are counted before the request, while the piece of material is still there.
        var (condition, returned) = (Condition + 1, material?.GetEquipedGemCount() ?? 0);
        RewardInfo? made = null;
        await ItemMananger.AskToChangeWorn(server => server.ItemMake(recipe.tblMakeInfo.ID, material?.item_uid ?? 0, condition, paper?.item_uid ?? 0), reply => made = reply.out_reward_info);
        if (!this) return;
        // The reply callback alone fills made, so null means that no result came.
        if (made is null)
        {
            StopAutoMake();
            return;
        }
        // Counted before ShowMade, which can lead straight to NextItem_StartAutoMake and its
        // question whether the run is done.
        _run.Count();
        _material = 0;
        ShowMade(made, returned);
    }

    private void ShowMade(RewardInfo made, int returned)
    {
        var ui = Global.UIManager;
        // Only the first piece gets the result window, and the run waits until that is closed. If
        // there is no piece, or the window does not open, the run goes on at once below.
        if (made.items is [var first, ..] && ui.OpenUI<UIItemMakeReusltScene>(false) is { } result)
        {
            result.OnCloseCallback = NextItem_StartAutoMake;
            result.SetTitle(MadeText);
            result.SetTweenPositionFormTarget(_itemSlot.Transform);
            result.SetData(first, returned);
            foreach (var piece in made.items) ui.ShowItemDropWidget(piece);
            foreach (var stack in made.consumeItems) ui.ShowItemDropWidget(stack);
            return;
        }
        if (made.consumeItems is [var item, ..] && Item.Map_.TryGetValue(item.item_id, out var row)) ui.OpenMsgPopup(MadeThis, null, null, TextExtension.GetText(row.Name));
        NextItem_StartAutoMake();
    }
}
