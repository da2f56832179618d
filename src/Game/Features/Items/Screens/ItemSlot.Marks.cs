/*
 * Switches the marks that lie over a slot's picture and works out the lock, trade and class marks
 * from the item shown. Painting an item runs ResetMarks, after which the filling method sets the
 * marks that apply, so a mark set from outside lasts only until the slot is painted again. Lock
 * and trade marks are also worked out anew when a lock change is announced for the piece in the
 * slot.
 */
using DB;
using DB.game;
using UIExtension;

namespace Game;

public sealed partial class ItemSlot
{
    [Authored] private SceneObject lockObj = null!;
    [Authored] private SceneObject tradeableObj = null!;
    [Authored] private SceneObject highArrowObj = null!;
    [Authored] private SceneObject prohibitionObj = null!;
    [Authored] private SceneObject dimmedObj = null!;
    [Authored] private SceneObject dogiFrame = null!;
    [Authored] private SceneObject newMark = null!;
    [Authored] private SceneObject importantMark = null!;
    [Authored] private SceneObject checkMark_Equip = null!;
    [Authored] private SceneObject checkMark_Main = null!;
    [Authored] private SceneObject checkMark_Select = null!;
    [Authored] private SceneObject checkMark_Sub = null!;
    [Authored] private SceneObject checkMark_Sell = null!;

    public enum ItemTradeLcokState
    {
        None = 0,
        NonTradeable = 1,
        Lock = 2,
    }

    /// <summary>
    /// At most one of these four shows, and eNone hides them all. The mark for worn items is
    /// separate and may stand beside them.
    /// </summary>
    public void SetCheckMark(eSlotState state)
    {
        checkMark_Main.Show(state == eSlotState.eMainItem);
        checkMark_Select.Show(state == eSlotState.eSelectItem);
        checkMark_Sub.Show(state == eSlotState.eSubItem);
        checkMark_Sell.Show(state == eSlotState.eSellItem);
    }

    /// <summary>Marks what is worn.</summary>
    public void SetEquipItemCheckMark(bool isOn) => checkMark_Equip.Show(isOn);

    /// <summary>Marks what the player has not looked at yet.</summary>
    public void SetNewMark(bool isNew) => newMark.Show(isNew);

    /// <summary>Warns that something would be lost with the item.</summary>
    public void SetImportant(bool isImportant) => importantMark.Show(isImportant);

    public void SetDimmed(bool dimmed) => dimmedObj.Show(dimmed);

    /// <summary>Marks a special material.</summary>
    public void SetDogiFrame(bool active) => dogiFrame.Show(active);

    public void SetIconImgColor(Color color_) => iconImg.Color = color_;

    /// <summary>
    /// Shares its label with ShowGain, so the later call wins. At 0 or below the label is hidden
    /// and keeps its old text.
    /// </summary>
    public void SetEnchantLevel(int enchantLevel)
    {
        if (enchantLevel > 0) enchantLv.Text = SlotTexts.Write(Enchanted, enchantLevel);
        enchantLv.Show(enchantLevel > 0);
    }

    /// <summary>For who shows the sockets beside the slot.</summary>
    public void HideGems() => gemsObj.Show(false);

    /// <summary>Shows in the corner by what share a thing raises a chance.</summary>
    public void ShowGain(float share)
    {
        // The percent sign in the format multiplies by 100, so a share of 0.125 reads +12.5%.
        enchantLv.Text = share.ToString("+0.##%", System.Globalization.CultureInfo.InvariantCulture);
        enchantLv.Show(share > 0);
    }

    /// <summary>Shows or hides the level of a piece of equipment, which takes the place of the mark that it cannot be traded.</summary>
    public void ShowEquipItemDetailInfo(bool visible)
    {
        // Passing false does not bring the trade mark back; UpdateTradeAndLockState does.
        if (Item is not { } piece) return;
        itemLevel.Show(visible && piece.GetEquipItemLevel() >= 1);
        if (visible) tradeableObj.Show(false);
    }

    /// <summary>
    /// The first matching arm wins: a locked piece reports Lock even if it cannot be traded, and an
    /// item without a valid table entry reports None before its other data is read.
    /// </summary>
    public ItemTradeLcokState GetTradeLockState() => _shown switch
    {
        null => ItemTradeLcokState.None,
        _ when !_shown.IsValidTbl() => ItemTradeLcokState.None,
        t_equip_item { is_lock: true } => ItemTradeLcokState.Lock,
        _ => _shown.IsTradeable() ? ItemTradeLcokState.None : ItemTradeLcokState.NonTradeable,
    };

    public void UpdateTradeAndLockState()
    {
        var state = GetTradeLockState();
        lockObj.Show(state == ItemTradeLcokState.Lock);
        tradeableObj.Show(state == ItemTradeLcokState.NonTradeable);
    }

    /// <summary>
    /// The item must be stored before this runs, since the last step reads it.
    /// </summary>
    private void ResetMarks()
    {
        SetCheckMark(eSlotState.eNone);
        SetEquipItemCheckMark(false);
        SetNewMark(false);
        SetImportant(false);
        SetDimmed(false);
        SetDogiFrame(false);
        highArrowObj.Show(false);
        prohibitionObj.Show(false);
        UpdateTradeAndLockState();
    }

    /// <summary>
    /// With None as wearer the player's own class is compared; an item whose class is None is
    /// barred to nobody.
    /// </summary>
    private void ShowWearer(eCharacterClassType worn, eCharacterClassType wearer)
    {
        if (wearer == eCharacterClassType.None) wearer = RecordHost.Player.class_type;
        prohibitionObj.Show(IsForOthers(worn, wearer));
    }

    private static bool IsForOthers(eCharacterClassType worn, eCharacterClassType wearer) => worn != eCharacterClassType.None && worn != wearer;

    /// <summary>
    /// Each slot hears of every change, hence the comparison of ids. The record is written first
    /// because the marks are worked out from it.
    /// </summary>
    private void OnLockChanged(ItemUid uid, bool isLock)
    {
        if (Item is not { } piece || piece.item_uid != uid) return;
        piece.is_lock = isLock;
        UpdateTradeAndLockState();
    }
}
