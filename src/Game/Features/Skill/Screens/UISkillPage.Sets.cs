/*
 * Switches the page between showing skills and choosing them for the automatic fight.
 * SetSkillEquipPage turns the mode on and off, and UISkillEquip calls it with false when it
 * closes. While choosing, each change in UISkillEquip comes back through RefreshSkillSlot, which
 * works out anew which skills are locked or replaced. GetAutoEquipSkillLIst builds on those marks
 * to propose skills for filling a set.
 */
using DB;
using Engine.UI;
using TBL.VIP;
using SkillRow = TBL.PlayerSkill.Skill;

namespace Game;

// While the player orders the automatic fight, the list offers what can be chosen for it.
public sealed partial class UISkillPage
{
    private const int OpensLater = 6100060;

    [Authored] private UISkillEquip _sets = null!;
    [Authored] private SceneObject rightPanel = null!;
    [Authored] private Button _btnSets = null!;

    public bool IsEquipSkil { get; private set; }

    public void SetSkillEquipPage(bool isActive)
    {
        // Comes first, because ShowLarge and RefreshSkillSlot below read it.
        IsEquipSkil = isActive;
        activeSkillToggle.Interactable = passiveSkillToggle.Interactable = !isActive;
        if (isActive) activeSkillToggle.IsOn = true;
        _sets.Owner.SetActive(isActive);
        ShowLarge(false);
        _btnSets.Owner.SetActive(!isActive);
        if (isActive)
        {
            // SetData loads the first set and thereby calls RefreshSkillSlot, so this branch can
            // return without doing so.
            _sets.SetData(this);
            Global.TutorialManager.CheckTutorialCondition(eTutorialConditionType.SkillEquipPageOpen, 0, "");
            return;
        }
        // With the flag off this clears the locked and replaced marks; then the page's own
        // selection is marked again.
        RefreshSkillSlot();
        SetSelectMakrObj(Selected);
    }

    /// <summary>Shows which skills can be chosen now.</summary>
    public void RefreshSkillSlot()
    {
        foreach (var slot in _slotList)
            slot.SetChoosing(IsEquipSkil, IsEquipSkil && CheckLockState(slot.Row), IsEquipSkil && CheckUnableState(slot.Row));
    }

    /// <summary>What fills the sets by itself, in the order of the list.</summary>
    public List<int> GetAutoEquipSkillLIst(eCharacterPostureType type)
    {
        // IsAvailableEquip depends on the marks of the last RefreshSkillSlot, which is why
        // UISkillEquip empties its places before asking. For Varnoth, None means attack skills
        // first and defence skills after them, so attack skills get the first places.
        var isTwofold = RecordHost.Player.class_type == eCharacterClassType.Varnoth;
        var posture = isTwofold && type == eCharacterPostureType.None ? eCharacterPostureType.Attack : type;
        var skills = _slotList.Where(slot => slot is { IsAvailableEquip: true, Row: { } row } && row.PostureType == posture && IsFirstChoice(row));
        if (isTwofold) skills = skills.Concat(_slotList.Where(static slot => slot is { IsAvailableEquip: true, Row: { PostureType: eCharacterPostureType.Defence } row } && (IsDeveloped(row) || row.SkillLinkCount <= 1)));
        return [.. skills.Select(static slot => slot.SkillID)];
    }

    private void InitializeSets()
    {
        _sets.Owner.SetActive(false);
        _btnSets.OnClick.Set(OnSets);
    }

    /// <summary>Some VIP level gives the first places.</summary>
    private void OnSets()
    {
        // Takes the first row, in table order, that gives places in both sets. Without such a row
        // the sets open at once.
        var first = Array.Find(VIPInfo.Array_, static row => row is { PVESlot: > 0, PVPSlot: > 0 });
        if (first is not null && RecordHost.Player.vipInfo.level < first.VIPLevel) Global.UIManager.OpenMsgPopup(OpensLater, null, null, first.VIPLevel);
        else SetSkillEquipPage(true);
    }

    /// <summary>
    /// IsAvailableEquipSlot returns true when there is no fitting place. Link 2 is therefore locked
    /// until link 1 stands in the set with a usable, empty place right behind it.
    /// </summary>
    private bool CheckLockState(SkillRow? row) =>
        row is { SkillUseType: eSkillUseType.Call, SkillLinkCount: > 1 } && AutoSkillSets.BeforeInChain(row) is { } before && _sets.IsAvailableEquipSlot(before.PlayerSkillID);

    /// <summary>What it was developed into stands for it.</summary>
    private static bool CheckUnableState(SkillRow? row) =>
        row is not null && IsDeveloped(row)
        && Array.Find(TBL.PlayerSkillLevel.Info.Array_, level => level.PlayerSkillID == row.PlayerSkillID && level.OpenPlayerSkillID != 0) is { } opens
        && SkillRow.Map_.GetValueOrDefault(opens.OpenPlayerSkillID)?.PlayerSkillFamilyID == row.PlayerSkillFamilyID
        && ISkillSource.Active.HeldLevel(opens.OpenPlayerSkillID) > 0;

    private static bool IsDeveloped(SkillRow row) => row.SkillUseType is eSkillUseType.Develop or eSkillUseType.Channeling;

    /// <summary>
    /// Later links are left out because UISkillEquip adds them itself behind the first. With
    /// charges 1 and 2 of one family and posture both available, 1 finds 2 and drops out; if 2 is
    /// not available, 1 is offered.
    /// </summary>
    private bool IsFirstChoice(SkillRow row) => row.SkillUseType switch
    {
        // The longer charge stands for the shorter one.
        eSkillUseType.Charging => !_slotList.Exists(slot => slot is { IsAvailableEquip: true, Row: { } other }
            && other.PlayerSkillFamilyID == row.PlayerSkillFamilyID && other.PostureType == row.PostureType && other.SkillLinkCount == row.SkillLinkCount + 1),
        eSkillUseType.Develop or eSkillUseType.Channeling => true,
        _ => row.SkillLinkCount <= 1,
    };
}
