/*
 * Holds the rules and texts for raising passive skills with guardians of the same grade, while the
 * base class runs the selection and the request. The number of guardians per grade is counted when
 * the tab opens and again whenever guardian info changes; the selection check and the dimming both
 * read it. The checks tell the player why they refuse, whereas the dimming only answers yes or no.
 */
using DB;
using DB.game;
using Engine.UI;
using TBL.Guardian;
using UIExtension;

namespace Game;

/// <summary>Lets a guardian learn from others of its grade who join it: each teaches a level of a passive skill.</summary>
public sealed partial class UIGuardianEnchantWidget : GuardianRaisingWidget
{
    private const int KnowsAll = 6000220, IsAlone = 6000210, IsOfAnotherGrade = 6000240, LevelsText = 700797, NoLevels = 700798;

    private readonly Dictionary<eGuardianGradeType, int> _ofGrade = [];
    private readonly List<UIGuardianSkillData> _skills = [];

    [Authored] private TextGraphic txtLearnSkillCount = null!;
    [Authored] private Transform _skillSlots = null!;

    /// <summary>The family of the companion, which joins nobody.</summary>
    private int _familyOfCompanion;

    protected override int MostMaterials => 5;

    protected override int IdleAnimation => UIGuardianScene.Anim_EnchantIdle;

    protected override int ResultAnimation => UIGuardianScene.Anim_EnchantResult;

    protected override GuardianResultType Result => GuardianResultType.Enchant;

    protected override string Report => AppsFlyerController.GUARDIAN_STRENGTHEN_COUNT;

    /// <summary>That they are of the same grade, and perhaps a high one, is what is asked of them.</summary>
    protected override DirtyFlag Regrets
    {
        get
        {
            var flags = Materials.CheckGuardianEnchant(eGuardianGradeType.None);
            // Without the Rare flag, rarity alone doesn't make Try ask the player; the other flags
            // still do.
            flags.Remove((ulong)GuardianWarningFlag.Rare);
            return flags;
        }
    }

    public override void OnContentsEnable()
    {
        // Counted before the base call, which shows the list whose dimming reads these counts.
        UpdateGuardianGroupCount();
        base.OnContentsEnable();
    }

    /// <summary>
    /// Null fails without a message, which OnResultClosed needs when the guardian is no longer in
    /// the list. Otherwise the first reason that applies is the one shown.
    /// </summary>
    public override bool Check_GuardianSelect(t_guardian? newSelectGuardian) => newSelectGuardian is not null && (
        newSelectGuardian.isExploring ? Refuse(IsExploring)
        : !GuardianUtil.CheckGuardianEnchant(newSelectGuardian, 0) ? Refuse(KnowsAll)
        : CheckGuardianGroupCount(newSelectGuardian) || Refuse(IsAlone));

    public override bool Check_AddMaterial(t_guardian materialGuardian, bool showError)
    {
        if (Selected is not { } chosen) return false;
        // The first obstacle found is the one told: a locked guardian of another grade is reported
        // as locked. The number of materials already placed goes into the last test.
        var obstacle = ObstacleOf(materialGuardian) is not 0 and var general ? general
            : !Materials.IsEmptySlot ? IsFull
            : materialGuardian.grade != chosen.grade ? IsOfAnotherGrade
            : !GuardianUtil.CheckGuardianEnchant(chosen, Materials.Count) ? KnowsAll
            : 0;
        return obstacle == 0 || Refuse(obstacle, showError);
    }

    public override bool OnCheck_GuardianDimmed(t_guardian check_guardian)
    {
        if (check_guardian.tblGuardian is null) return false;
        if (check_guardian.isExploring) return true;
        // While nobody is chosen, this dims those whom Check_GuardianSelect would refuse; once
        // somebody is, it dims those who are barred or of another grade. Full slots don't dim
        // anybody.
        if (Selected is not { } chosen) return !GuardianUtil.CheckGuardianEnchant(check_guardian, 0) || !CheckGuardianGroupCount(check_guardian);
        return IsBarred(check_guardian) || check_guardian.grade != chosen.grade;
    }

    /// <summary>Whether anybody could join the guardian.</summary>
    public bool CheckGuardianGroupCount(t_guardian check_guardian)
    {
        var count = _ofGrade.GetValueOrDefault(check_guardian.grade);
        var isLikeCompanion = check_guardian.guardian_uid != RecordHost.Player.guardianInfo.equip_guardian_uid
            && _familyOfCompanion > 0 && _familyOfCompanion == check_guardian.tblGuardian?.GroupID;
        // More than one has to remain after the deduction. A count of 2 is enough for the
        // companion itself, but for another guardian of its family it drops to 1 and fails.
        return count - (isLikeCompanion ? 1 : 0) > 1;
    }

    protected override int GoldFor(BaseGrowth level) => level.EnchantRequireGold;

    protected override Task<bool> Ask(GuardianUid guardian, List<GuardianUid> others) => Requests.Ask(server => server.GuardianEnchant(guardian, others));

    protected override void ShowSelected(t_guardian chosen)
    {
        GuardianUtil.MakeGuardianSkillList(chosen, _skills);
        using (var slots = new PooledRows<UIGuardianSkillInfoSlot>(_skillSlots))
            foreach (var skill in _skills)
                if (!skill.isActiveSkill) slots.Next().SetSkillInfo(skill);
        // Selecting clears the materials first, so this brings the text back in line with the
        // slots.
        UpdateIncreaseInfo();
    }

    protected override void OnChangeMaterial()
    {
        UpdateIncreaseInfo();
        base.OnChangeMaterial();
    }

    protected override void OnUpdateGuardianInfo(object[] args) => UpdateGuardianGroupCount();

    private void UpdateIncreaseInfo()
    {
        // Each material stands for one level, so three of them announce 3.
        if (Materials.Count == 0) txtLearnSkillCount.SetText(NoLevels);
        else txtLearnSkillCount.SetText(LevelsText, Materials.Count);
    }

    private void UpdateGuardianGroupCount()
    {
        var player = RecordHost.Player;
        // 0 stands for no companion, or for one without a table row; CheckGuardianGroupCount then
        // deducts nothing.
        _familyOfCompanion = player.FindEquipGuardian()?.tblGuardian?.GroupID ?? 0;
        _ofGrade.Clear();
        // Exploring and locked guardians are left out because ObstacleOf would keep them from
        // joining. The totals are rebuilt from an empty dictionary, so a grade that nobody has any
        // more reads as 0.
        foreach (var guardian in player.guardianList)
            if (guardian is { tblGuardian: not null, isExploring: false, is_lock: false }) _ofGrade[guardian.grade] = _ofGrade.GetValueOrDefault(guardian.grade) + 1;
    }
}
