using DB;
using Engine.UI;
using TBL.VIP;
using SkillRow = TBL.PlayerSkill.Skill;

namespace Game;

/// <summary>
/// Here the player chooses what the character uses by itself, and in which order: one set against monsters, one against players. A skill is
/// chosen in the list of the skill page, then a place here; chosen twice, it takes the first free place.
/// </summary>
public sealed partial class UISkillEquip : UIComponent
{
    private const int AskToSave = 6100010, AskToRemoveAll = 6100020, NoFreePlace = 6100030, Saved = 6100040, NoSkills = 6100080;

    [Authored] private Toggle[] _setToggles = [];
    [Authored] private Transform _places = null!;
    [Authored] private Button _btnClose = null!;
    [Authored] private Button _btnFill = null!;
    [Authored] private Button _btnRemoveAll = null!;
    [Authored] private Button _btnSave = null!;

    private readonly List<UISkillEquipSlot> _slots = [];

    /// <summary>What the server keeps.</summary>
    private List<int> _saved = [];
    private eSkillAutoSetType _type;
    private int _chosen;
    private UISkillPage _page = null!;

    /// <summary>The skill that waits for a place, or 0.</summary>
    public int SelectSkillID
    {
        get => _chosen;
        private set
        {
            _chosen = value;
            _page.SetSelectMakrObj(value);
        }
    }

    private List<int> Chosen => [.. _slots.Where(static slot => !slot.IsEmpty).Select(static slot => slot.SkillTriggerID)];

    private bool IsChanged => _type != eSkillAutoSetType.None && !Chosen.SequenceEqual(_saved);

    public void SetData(UISkillPage page)
    {
        _page = page;
        foreach (var (index, type) in AutoSkillSets.Types.Index()) _setToggles[index].OnValueChanged.Set(isOn => OnSetToggle(isOn, type));
        _btnClose.OnClick.Set(Close);
        _btnFill.OnClick.Set(Fill);
        _btnRemoveAll.OnClick.Set(() => Global.UIManager.OpenMsgPopup(AskToRemoveAll, null, RemoveAll));
        _btnSave.OnClick.Set(OnSave);
        _setToggles[0].SetSilently(true);
        Load(eSkillAutoSetType.PVE);
    }

    /// <summary>A skill of the list was tapped.</summary>
    public void SetSelectSkillID(int skillID)
    {
        if (skillID != SelectSkillID)
        {
            SelectSkillID = skillID;
            OfferPlaces();
        }
        else if (_slots.Find(static slot => slot is { IsOffered: true, IsEmpty: true }) is { } free) Place(free, skillID);
        else
        {
            Global.UIManager.OpenMsgPopup(NoFreePlace);
            Refresh();
        }
    }

    /// <summary>
    /// Whether the next link of a chain has no place: it has to come right after this one, so this one must be there with a free place behind it.
    /// </summary>
    public bool IsAvailableEquipSlot(int skillID) =>
        !_slots.Exists(slot => slot.SkillID == skillID && After(slot) is { Interactable: true, IsEmpty: true });

    /// <summary>Asks first whether to save what was changed. The left button drops it.</summary>
    public void CheckChangeSlot(Action action)
    {
        if (IsChanged) Global.UIManager.OpenMsgPopup(AskToSave, action, () => SaveThen(action).LeaveRunning());
        else action();
    }

    public void Close() => CheckChangeSlot(Leave);

    /// <summary>Opens the places that a VIP level has brought meanwhile. What was chosen stays.</summary>
    public void OpenPlaces()
    {
        var chosen = SelectSkillID;
        foreach (var (index, slot) in _slots.Index()) slot.SetData(index, slot.SkillTriggerID, VipLevelFor(_type, index), OnClickEquipSlot);
        Refresh();
        if (chosen != 0) SetSelectSkillID(chosen);
    }

    public Rect? GetAutoSkillSlotRectTrans() => _slots is [var first, ..] ? first.IconRect : null;

    private void Leave()
    {
        _type = eSkillAutoSetType.None;
        _slots.Clear();
        _page.SetSkillEquipPage(false);
    }

    private void OnSetToggle(bool isOn, eSkillAutoSetType type)
    {
        if (!isOn || type == _type) return;
        // Until the player has answered, the tabs show the set that is shown.
        _setToggles[Array.IndexOf(AutoSkillSets.Types, _type)].SetSilently(true);
        CheckChangeSlot(() =>
        {
            _setToggles[Array.IndexOf(AutoSkillSets.Types, type)].SetSilently(true);
            Load(type);
        });
    }

    private void Load(eSkillAutoSetType type)
    {
        (_type, _saved) = (type, AutoSkillSets.Of(type));
        _slots.Clear();
        using (var places = new PooledRows<UISkillEquipSlot>(_places))
            for (var i = 0; i < VIPInfo.CountSkillPlaces(type); i++)
            {
                _slots.Add(places.Next());
                _slots[i].SetData(i, _saved.ElementAtOrDefault(i), VipLevelFor(type, i), OnClickEquipSlot);
            }
        Refresh();
    }

    /// <summary>None for a place that the character has.</summary>
    private static int? VipLevelFor(eSkillAutoSetType type, int place)
    {
        var own = RecordHost.Player.vipInfo.level;
        return place < VIPInfo.CountSkillPlaces(type, own) ? null : VIPInfo.Array_.Select(static row => (int)row.VIPLevel).Order().First(level => place < VIPInfo.CountSkillPlaces(type, level));
    }

    /// <summary>After every change: nothing is chosen any more.</summary>
    private void Refresh()
    {
        SelectSkillID = 0;
        foreach (var slot in _slots) slot.Offer(false);
        _page.RefreshSkillSlot();
        _btnSave.Interactable = IsChanged;
        _btnRemoveAll.Interactable = Chosen.Count > 0;
    }

    private void OfferPlaces()
    {
        var row = SkillRow.Map_.GetValueOrDefault(SelectSkillID);
        var isFollowUp = row is { SkillUseType: eSkillUseType.Call, SkillLinkCount: > 1 };
        foreach (var (index, slot) in _slots.Index())
            slot.Offer(!isFollowUp || index > 0 && _slots[index - 1].Row is { } before && IsNextOf(before, row!) && slot.SkillID != SelectSkillID);
    }

    private void OnClickEquipSlot(UISkillEquipSlot slot)
    {
        if (SelectSkillID == 0)
        {
            if (!slot.IsEmpty) Place(slot, 0);
            return;
        }
        if (slot.IsOffered) Place(slot, SelectSkillID);
        Global.TutorialManager.CheckTutorialCondition(eTutorialConditionType.SelectAutoSkillSlot, 0, "");
    }

    /// <param name="skill">0 empties the place.</param>
    private void Place(UISkillEquipSlot slot, int skill)
    {
        Put(slot, skill);
        Refresh();
    }

    private void Put(UISkillEquipSlot slot, int skill)
    {
        // What follows in a chain goes with the link before it.
        if (slot.Row is { SkillUseType: eSkillUseType.Call } link && After(slot) is { Row: { } next } behind
            && next.PlayerSkillFamilyID == link.PlayerSkillFamilyID && next.SkillLinkCount > link.SkillLinkCount) Put(behind, 0);
        slot.ChangeSkill(skill == 0 ? 0 : ActiveSkills.TriggerOf(skill));
    }

    private void RemoveAll()
    {
        foreach (var slot in _slots) slot.ChangeSkill(0);
        Refresh();
    }

    /// <summary>Chooses from the list of the page, from the top on; chains stay together.</summary>
    private void Fill()
    {
        RemoveAll();
        var skills = new Queue<int>(_page.GetAutoEquipSkillLIst(eCharacterPostureType.None));
        if (skills.Count == 0) Global.UIManager.OpenMsgPopup(NoSkills);
        SkillRow? before = null;
        foreach (var slot in _slots.Where(static slot => slot.Interactable))
        {
            if (FollowUpOf(before) is { } next) Put(slot, next.PlayerSkillID);
            else if (skills.TryDequeue(out var skill)) Put(slot, skill);
            else break;
            before = slot.Row;
        }
        Refresh();
        Global.TutorialManager.CheckTutorialCondition(eTutorialConditionType.SetAutoSkill, 0, "");
    }

    /// <summary>The learnt skill that belongs right behind another one.</summary>
    private static SkillRow? FollowUpOf(SkillRow? before)
    {
        var step = before?.SkillUseType switch { eSkillUseType.Call => 1, eSkillUseType.ChargingStack => 2, _ => 0 };
        return step == 0 ? null : Array.Find(SkillRow.Array_, row => row.PlayerSkillFamilyID == before!.PlayerSkillFamilyID && row.SkillLinkCount == before.SkillLinkCount + step)
            is { } next && ISkillSource.Active.HeldLevel(next.PlayerSkillID) > 0 ? next : null;
    }

    private void OnSave()
    {
        Save().LeaveRunning();
        Global.TutorialManager.CheckTutorialCondition(eTutorialConditionType.SaveAutoSkill, 0, "");
    }

    private async Task SaveThen(Action action)
    {
        if (await Save()) action();
    }

    /// <summary>What the player changes meanwhile stays as it is.</summary>
    private async Task<bool> Save()
    {
        var (type, chosen) = (_type, Chosen);
        if (!await AutoSkillSets.Save(type, chosen)) return false;
        Global.UIManager.OpenMsgPopup(Saved);
        if (!this || type != _type) return true;
        _saved = chosen;
        _btnSave.Interactable = IsChanged;
        return true;
    }

    private UISkillEquipSlot? After(UISkillEquipSlot slot) => _slots.ElementAtOrDefault(_slots.IndexOf(slot) + 1);

    private static bool IsNextOf(SkillRow before, SkillRow row) =>
        before.PlayerSkillFamilyID == row.PlayerSkillFamilyID && before.SkillLinkCount == row.SkillLinkCount - 1;
}
