/*
 * Fills the slot with the guardian the character has equipped, or hides it if there is none. A
 * press opens the guardian's details at the slot and closes those of an item.
 */
using DB.game;

namespace Game;

// Who walks beside the character.
public partial class UIInventoryCharPage
{
    [Authored] private UIGuardianSlot _guardianSlot = null!;

    public void OnClick_Guardian(UIGuardianSlot guardianSlot)
    {
        if (guardianSlot.guardianData is not { } guardian) return;
        Screens.OpenGuardianDetailInfo(guardian).Live()?.SetTooltipPosition(guardianSlot.Transform.Position);
        OnItemDetailPopupClose();
    }

    private void ShowGuardian(PCTables shown)
    {
        var companion = shown.FindEquipGuardian();
        _guardianSlot.Show(companion is not null);
        _guardianSlot.SetData(companion);
        _guardianSlot.onClickCallback = OnClick_Guardian;
    }
}
