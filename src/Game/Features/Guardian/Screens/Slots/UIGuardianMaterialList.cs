using DB.game;
using Engine.UI;
using ZozivuVIR;

namespace Game;

/// <summary>The guardians that are to join another one.</summary>
public sealed partial class UIGuardianMaterialList : UIComponent
{
    private readonly List<GuardianPlace> _places = [];

    [Authored] private GuardianPlace _first = null!;
    [Authored] private UIGuardianInvenList guardianList = null!;

    public Action? onChangeMaterialCallback { get; set; }

    /// <summary>May refuse a guardian; told true when it is to be added.</summary>
    public Func<t_guardian, bool, bool>? checkAddMaterialCallBack { get; set; }

    /// <summary>How many places the tab uses.</summary>
    public int activeSlotCount { get; private set; }

    public int Count => _places.Count(static place => place.Guardian != default);

    public bool IsEmptySlot => Count < activeSlotCount;

    public void Init(int useSlotCount)
    {
        activeSlotCount = useSlotCount;
        if (_places.Count == 0) _places.Add(_first);
        while (_places.Count < useSlotCount) _places.Add(_first.Copy(_first.Transform.Parent));
        for (var i = 0; i < _places.Count; i++)
        {
            _places[i].Show(i < useSlotCount);
            _places[i].Fill(null, null);
        }
        this.Show(true);
    }

    /// <summary>One that is there already goes away again.</summary>
    public void AddMaterialItem(t_guardian guardian)
    {
        if (ContainsMaterialItem(guardian.guardian_uid))
        {
            RemoveMaterialItem(guardian.guardian_uid);
            return;
        }
        if (checkAddMaterialCallBack?.Invoke(guardian, true) == false) return;
        if (_places.Find(static place => place.Owner.ActiveSelf && place.Guardian == default) is not { } place) return;
        // What it was like stays here, whatever becomes of the guardian.
        place.Fill(guardian.CopyTable(), slot => RemoveMaterialItem(slot.guardianUid));
        guardianList.SetSlotState(guardian.guardian_uid, eSlotState.eSubItem);
        onChangeMaterialCallback?.Invoke();
    }

    public void RemoveMaterialItem(GuardianUid uid)
    {
        if (uid == default || _places.Find(place => place.Guardian == uid) is not { } place) return;
        place.Fill(null, null);
        guardianList.RemoveSlotState(uid);
        onChangeMaterialCallback?.Invoke();
    }

    public bool ContainsMaterialItem(GuardianUid uid) => uid != default && _places.Exists(place => place.Guardian == uid);

    public void AllClearMaterialSlot()
    {
        if (Count == 0) return;
        foreach (var place in _places)
        {
            guardianList.RemoveSlotState(place.Guardian);
            place.Fill(null, null);
        }
        onChangeMaterialCallback?.Invoke();
    }

    /// <summary>What the player may regret about the chosen ones.</summary>
    /// <param name="grade">That of the guardian which they join; none when it does not matter.</param>
    public DirtyFlag CheckGuardianEnchant(eGuardianGradeType grade)
    {
        DirtyFlag flags = default;
        foreach (var uid in ToGuardianUidList() ?? [])
        {
            if (DB.RecordHost.Player.guardianList.Find(other => other.guardian_uid == uid) is not { } guardian) continue;
            GuardianUtil.CheckGuardianWarningFlag(guardian, ref flags);
            if (grade != eGuardianGradeType.None && guardian.grade == grade) flags.Add((ulong)GuardianWarningFlag.SameGrade);
        }
        return flags;
    }

    /// <summary>A light rises from everybody who joins.</summary>
    public void UpdateEffect()
    {
        foreach (var place in _places) place.Shine();
    }

    /// <summary>None when nobody is chosen.</summary>
    public List<GuardianUid>? ToGuardianUidList() =>
        _places.Where(static place => place.Guardian != default).Select(static place => place.Guardian).ToList() is { Count: > 0 } chosen ? chosen : null;
}
