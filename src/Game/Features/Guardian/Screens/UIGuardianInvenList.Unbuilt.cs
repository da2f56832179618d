using DB.game;
using Engine.UI;

namespace Game;

/// <summary>The player's guardians, filtered and sorted for the tab that shows them.</summary>
public partial class UIGuardianInvenList : UIComponent
{
    public Action<UIGuardianSlot>? onClickCallback { get; set; }

    /// <summary>Only guardians for which it is true are listed.</summary>
    public Func<t_guardian, bool>? CheckAppendCallback { get; set; }

    public Func<t_guardian, bool>? CheckDimmedCallback { get; set; }

    public GuardianCompare? comparer { get; set; }

    public List<t_guardian> guardianList { get; } = [];

    /// <summary>Fills the list anew at the end of the frame.</summary>
    public void SetDirty(bool resetPos) => Unbuilt.Tell();

    public void RefreshList(bool resetPos) => Unbuilt.Tell();

    public void UpdateDatas() => Unbuilt.Tell();

    public void RefreshSlotStates() => Unbuilt.Tell();

    public void SetSlotState(GuardianUid uid, eSlotState state) => Unbuilt.Tell();

    public void RemoveSlotState(GuardianUid uid) => Unbuilt.Tell();

    public void AllClearSelect() => Unbuilt.Tell();

    public eSlotState GetSlotState(GuardianUid uid) => Unbuilt.Answer(eSlotState.eNone);

    public void SetSelected(GuardianUid uid) => Unbuilt.Tell();

    public GuardianUid FindFirstGuardianUId() => Unbuilt.Answer(default(GuardianUid));

    /// <summary>Points out who earns an exploration's special reward; 0 for nobody.</summary>
    public void SetGuardianExplorationInfoID(int id) => Unbuilt.Tell();

    public bool ShowGuardianExplorationSpecialEffect(t_guardian guardian) => Unbuilt.Answer(false);

    public Transform? GetGuardianSlotRectTrans() => Unbuilt.Answer<Transform?>(null);
}
