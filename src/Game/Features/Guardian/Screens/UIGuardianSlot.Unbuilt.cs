/*
 * Stands for one guardian of a list by way of the record in guardianData. The table row, the uid
 * and IsEmpty are worked out from that record on each read, so they cannot drift apart from it.
 * The setters here only call Unbuilt.Tell and leave these properties as they are.
 */
using DB.game;
using Engine.UI;

namespace Game;

/// <summary>One guardian of a list.</summary>
public partial class UIGuardianSlot : UIComponent
{
    public Action<UIGuardianSlot>? onClickCallback { get; set; }

    public t_guardian? guardianData { get; private set; }

    public TBL.Guardian.Guardian? tblGuardian => guardianData?.tblGuardian;

    /// <summary>
    /// Without a record this is the default uid, which IsEmpty takes for nobody; a record whose own
    /// uid is default counts as empty too.
    /// </summary>
    public GuardianUid guardianUid => guardianData?.guardian_uid ?? default;

    /// <summary>It shows nobody whom the player has.</summary>
    public bool IsEmpty => guardianUid == default;

    public eSlotState slotState { get; private set; }

    public void SetData(t_guardian? data) => Unbuilt.Tell();

    /// <summary>A guardian as everybody may get it.</summary>
    public void SetData(int id) => Unbuilt.Tell();

    public void SetLevel(int level) => Unbuilt.Tell();

    public void SetEnchantCount(int enchantCount) => Unbuilt.Tell();

    public void SetShowEquipdMark(bool isEquipped) => Unbuilt.Tell();

    public void SetShowExploringdMark(bool isExploring) => Unbuilt.Tell();

    public void SetShowSpecialEffect(bool showEffect) => Unbuilt.Tell();

    public void SetNotification(bool show) => Unbuilt.Tell();

    public void SetDimmed(bool dimmed) => Unbuilt.Tell();

    public void SetSlotState(eSlotState state) => Unbuilt.Tell();

    public void SetInteractable(bool onInteractable) => Unbuilt.Tell();
}
