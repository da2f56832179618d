/*
 * Builds one slot per active and passive skill of the player's class, then keeps the selected
 * skill, its details and the preview in step. A tap on a slot reaches OnSlot, which either selects
 * the skill or, while the sets are open, hands it to them. Select records the choice per tab and
 * calls ShowStep, which passes the level to the details and the preview. Opening the page
 * subscribes to level and goods events and may switch the automatic fight to manual; Leave undoes
 * both, whether the page is closed or destroyed.
 */
using DB;
using Engine.UI;
using UIExtension;
using PassiveLevel = TBL.PlayerPassive.Info;
using SkillRow = TBL.PlayerSkill.Skill;

namespace Game;

/// <summary>All skills of the character's class: what they do, what their next level takes, and which of them it uses by itself.</summary>
public sealed partial class UISkillPage : UIScene
{
    private const int PointsText = 928000022;

    [Authored] private Toggle activeSkillToggle = null!;
    [Authored] private Toggle passiveSkillToggle = null!;
    [Authored] private SceneObject activeSkillObject = null!;
    [Authored] private SceneObject passiveSkillObject = null!;
    [Authored] private SkillSlot_Kesso _slot = null!;
    [Authored] private Transform _activeSkills = null!;
    [Authored] private Transform _defenceSkills = null!;
    [Authored] private Transform _passiveSkills = null!;

    /// <summary>The headings of the two stances, for a class that has two.</summary>
    [Authored] private SceneObject[] _stances = [];
    [Authored] private TextGraphic _points = null!;

    /// <summary>By tab: something in it can be learnt now.</summary>
    [Authored] private SceneObject[] _tabDots = [];
    [Authored] private SkillDetails _details = null!;

    /// <summary>
    /// Holds active skills first, then those of the defensive stance, then passives. Lookups take
    /// the first match, so this order decides what a tab selects at first. Fill only appends, so
    /// FillLists must run once per page.
    /// </summary>
    private readonly List<SkillSlot_Kesso> _slotList = [];
    private ISkillSource _source = ISkillSource.Active;
    /// <summary>
    /// Each tab remembers its own skill, so switching back restores it; 0 means that nothing was
    /// chosen yet.
    /// </summary>
    private int _selectedActive;
    private int _selectedPassive;

    /// <summary>The automatic fight casts nothing while its skills change.</summary>
    private bool _holdsAutoSkills;

    private int Selected => _source == ISkillSource.Active ? _selectedActive : _selectedPassive;

    /// <summary>
    /// The lists are filled before the toggles get their handlers, because ShowTab takes its first
    /// skill from _slotList.
    /// </summary>
    public override void InitializeWidget()
    {
        base.InitializeWidget();
        Header?.SetSceneBackEvent(OnGotoTownPage);
        FillLists();
        activeSkillToggle.OnValueChanged.Set(isOn => ShowTab(isOn, ISkillSource.Active));
        passiveSkillToggle.OnValueChanged.Set(isOn => ShowTab(isOn, ISkillSource.Passive));
        foreach (var details in AllDetails) details.BtnRaise.OnClick.Set(OnClick_SkillUp);
        InitializeSets();
        InitializePreview();
        ShowWhatIsLeft();
        activeSkillToggle.SetForced(true);
    }

    /// <summary>Another tab than the first opens the automatic fight.</summary>
    public override void SetTab(int index)
    {
        base.SetTab(index);
        if (index > 0) SetSkillEquipPage(true);
    }

    /// <summary>The way back: one step out of what is open on the page.</summary>
    public void OnEvent_BackButton()
    {
        if (IsEquipSkil) _sets.Close();
        else if (_previewPanel.ActiveSelf) CloseSkillPreview();
        else CloseScene();
    }

    /// <summary>Where the first skill of a family is, for lessons that point at it.</summary>
    public Rect? GetSkillSlotRectTrans(int index_)
    {
        // Passive slots have no row and drop out here. The index counts families, not slots: if
        // the first family has two skills, index 1 gives the third slot. An index out of range
        // gives null.
        var families = _slotList.Select(static slot => slot.Row).OfType<SkillRow>().GroupBy(static row => row.PlayerSkillFamilyID);
        return index_ >= 0 && families.ElementAtOrDefault(index_)?.First() is { } row ? SlotOf(row.PlayerSkillID)?.IconRect : null;
    }

    public Rect? GetAutoSkillSlotRectTrans() => _sets.GetAutoSkillSlotRectTrans();

    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        if (IsEquipSkil) _sets.OpenPlaces();
    }

    internal void SetSelectMakrObj(int skill)
    {
        // Visits all slots, so the mark of the former choice goes in the same pass.
        foreach (var slot in _slotList) slot.SetSelectMakrObj(slot.SkillID == skill);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        Listen(true);
        ShowScene();
        var ingame = Global.GameManager.IngameSetting;
        // Remembered only if the mode really was AutoSkill, so that Leave does not switch it on
        // for a player who fights by hand.
        _holdsAutoSkills = ingame.AutoBattleMode == eAutoModeType.AutoSkill;
        if (_holdsAutoSkills) ingame.AutoBattleMode = eAutoModeType.ManualSkill;
    }

    protected override void OnCloseComplete()
    {
        ShowLearntSkills();
        Leave();
        base.OnCloseComplete();
    }

    /// <summary>A change of the world takes the page away without closing it.</summary>
    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Leave();
    }

    /// <summary>
    /// Can run twice, on closing and again on destruction. Clearing _holdsAutoSkills at the end
    /// keeps the second run from touching a mode chosen in between.
    /// </summary>
    private void Leave()
    {
        // Without the event manager there is nothing to unsubscribe from, and the rest of the
        // clean-up is left out too.
        if (Global.EventTriggerManager is null) return;
        Listen(false);
        LeaveScene();
        // Another world, or a way that was begun meanwhile, has a mode of its own.
        if (_holdsAutoSkills && Global.GameManager.IngameSetting is { AutoBattleMode: eAutoModeType.ManualSkill } ingame) ingame.AutoBattleMode = eAutoModeType.AutoSkill;
        _holdsAutoSkills = false;
    }

    private void Listen(bool on)
    {
        Global.EventTriggerManager.Hear(on, QXEventTriggerType.PlayerLevelup, _RefreshSkillInfo);
        Global.EventTriggerManager.Hear(on, QXEventTriggerType.UpdateGoods, _RefreshSkillInfo);
    }

    private void OnGotoTownPage()
    {
        // With the sets open, closing is handed over as a callback, so CheckChangeSlot decides
        // when the page goes.
        if (IsEquipSkil) _sets.CheckChangeSlot(CloseScene);
        else CloseScene();
    }

    private static void CloseScene() => Global.UIManager.CloseScene(false, true);

    /// <summary>The buttons of the fight follow, also when a boss that comes has closed the page.</summary>
    private static void ShowLearntSkills()
    {
        // Does nothing unless a battle is running and the player, the game manager and a
        // PlayerController are all there.
        if (Level.Instance.Live() is { IsInBattle: true } level && OwnPlayer.Current is { } player && level.GetGameMgr<BaseGameManager>().Live()?.PlayerController.Live() is PlayerController controller)
            controller.InitializeSkillset(player.characterPosture, changeFx: false);
    }

    /// <summary>Skills of a family follow each other; those of the defensive stance stand below the others.</summary>
    private void FillLists()
    {
        var own = RecordHost.Player.class_type;
        var skills = SkillRow.Array_.Where(row => row.ClassType == own).ToList();
        // Grouping keeps the order in which families first appear in the table: rows of families
        // 1, 2, 1 become 1, 1, 2.
        var families = skills.GroupBy(static row => row.PlayerSkillFamilyID).SelectMany(static family => family).ToList();
        // Headings show only if the class's skills have more than one posture type between them.
        foreach (var heading in _stances) heading.SetActive(skills.DistinctBy(static row => row.PostureType).Count() > 1);
        Fill(_activeSkills, ISkillSource.Active, families.Where(static row => row.PostureType != eCharacterPostureType.Defence).Select(static row => row.PlayerSkillID));
        Fill(_defenceSkills, ISkillSource.Active, families.Where(static row => row.PostureType == eCharacterPostureType.Defence).Select(static row => row.PlayerSkillID));
        var passives = PassiveLevel.Array_.Where(row => row.ClassType == own).GroupBy(static row => row.SkillSetID).SelectMany(static set => set);
        // The table can hold several rows with the same PassiveID, so Distinct leaves one slot for
        // each passive.
        Fill(_passiveSkills, ISkillSource.Passive, passives.Select(static row => row.PassiveID).Distinct());
    }

    private void Fill(Transform list, ISkillSource source, IEnumerable<int> skills)
    {
        using var slots = new PooledRows<SkillSlot_Kesso>(list, _slot);
        foreach (var skill in skills)
        {
            var slot = slots.Next();
            slot.Fill(source, skill, OnSlot);
            _slotList.Add(slot);
        }
    }

    private void OnSlot(SkillSlot_Kesso slot)
    {
        // A slot without a row is a passive one. While the sets are open, the selection stays as
        // it is, and a skill that cannot be equipped is ignored.
        if (!IsEquipSkil) Select(slot.Row is null ? ISkillSource.Passive : ISkillSource.Active, slot.SkillID);
        else if (slot.IsAvailableEquip) _sets.SetSelectSkillID(slot.SkillID);
        Global.TutorialManager.CheckTutorialCondition(eTutorialConditionType.SelectSkillSlot, 0, "");
    }

    private void ShowTab(bool isOn, ISkillSource source)
    {
        // The toggle that goes off reports as well; only the one that goes on may change the page.
        if (!isOn) return;
        var isActive = source == ISkillSource.Active;
        activeSkillObject.SetActive(isActive);
        passiveSkillObject.SetActive(!isActive);
        _btnSets.Owner.SetActive(isActive);
        var last = isActive ? _selectedActive : _selectedPassive;
        // The comparison picks slots with a row for the active tab and slots without one for the
        // passive tab. An empty tab passes 0 to Select.
        Select(source, last != 0 ? last : _slotList.Find(slot => slot.Row is null != isActive)?.SkillID ?? 0);
        // A preview that is open counts only on the active tab.
        ShowLarge(isActive && _previewPanel.ActiveSelf);
    }

    private void Select(ISkillSource source, int skill)
    {
        // A skill that the source does not know leaves source, selection and details untouched.
        if (source.LookOf(skill) is null) return;
        _source = source;
        if (source == ISkillSource.Active) _selectedActive = skill;
        else _selectedPassive = skill;
        SetSelectMakrObj(skill);
        foreach (var details in AllDetails) details.Show(source, skill, ShowStep);
        // Starts at the next level; the details call ShowStep again when another one is picked.
        // _source must be set by then, since ShowStep reads it to decide on the preview.
        ShowStep(source.NextLevel(skill));
    }

    private void ShowStep(int level)
    {
        foreach (var details in AllDetails) details.ShowStep(level);
        if (_source == ISkillSource.Active && _preview) _preview.ChangeSkill(_selectedActive, level);
    }

    private SkillSlot_Kesso? SlotOf(int skill) => _slotList.Find(slot => slot.SkillID == skill);
}
