using DB.game;
using Engine.UI;

namespace Game;

/// <summary>The guardians that are to join another one.</summary>
public partial class UIGuardianMaterialList : UIComponent
{
    public Action? onChangeMaterialCallback { get; set; }

    /// <summary>May refuse a guardian; told true when it is to be added.</summary>
    public Func<t_guardian, bool, bool>? checkAddMaterialCallBack { get; set; }

    /// <summary>How many places the tab uses.</summary>
    public int activeSlotCount { get; private set; }

    public int Count => Unbuilt.Answer(0);

    public bool IsEmptySlot => Count < activeSlotCount;

    public void Init(int useSlotCount) => Unbuilt.Tell();

    public void AddMaterialItem(t_guardian guardian) => Unbuilt.Tell();

    public void RemoveMaterialItem(GuardianUid uid) => Unbuilt.Tell();

    public bool ContainsMaterialItem(GuardianUid uid) => Unbuilt.Answer(false);

    public void AllClearMaterialSlot() => Unbuilt.Tell();

    public void UpdateEffect() => Unbuilt.Tell();

    public List<GuardianUid>? ToGuardianUidList() => Unbuilt.Answer<List<GuardianUid>?>(null);
}
