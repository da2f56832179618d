/*
 * Fills one panel of details, either from a player's guardian or from a table row as a preview.
 * Both ways share the name, description and skill slots; the preview adds a slider whose changes
 * run ShowLevel on the remembered row. OnSkillExplained has to be set before a guardian is shown,
 * since the slots take the callback when they are filled.
 */
using DB;
using DB.game;
using Engine.UI;
using TBL.Guardian;
using UIExtension;
using GuardianRow = TBL.Guardian.Guardian;

namespace Game;

/// <summary>All about one guardian: its level, what it gives, and what it can do.</summary>
public sealed partial class UIGuardianDetailInfo : UIComponent
{
    private const int LevelText = 700776, Companion = 925000527;

    private readonly List<UIGuardianSkillData> _skills = [];

    [Authored] private TextGraphic txtName = null!;
    [Authored] private TextGraphic txtLevel = null!;
    [Authored] private TextGraphic _desc = null!;
    [Authored] private Transform _stats = null!;
    [Authored] private Transform _skillSlots = null!;

    /// <summary>Chooses the level of a guardian that nobody has.</summary>
    [Authored] private Slider sliderLevel = null!;
    private GuardianRow? _previewed;

    /// <summary>Runs after a skill was explained.</summary>
    public Action? OnSkillExplained { get; set; }

    public void SetGuardian(t_guardian guardianData)
    {
        // Without a table row nothing is touched, so the panel keeps what it showed before.
        if (guardianData.tblGuardian is not { } row) return;
        sliderLevel.Show(false);
        ShowKind(row);
        // Comes after ShowKind, which overwrites the name. A default uid means that nobody is
        // equipped and so matches no guardian.
        if (RecordHost.Player.guardianInfo.equip_guardian_uid is var worn && worn != default && worn == guardianData.guardian_uid)
            txtName.Text += $" <color=good>({TextExtension.GetText(Companion)})</color>";
        txtLevel.SetText(LevelText, guardianData.level, row.MaxLevel);
        _stats.ShowStats(guardianData.tblBaseGrowth);
        GuardianUtil.MakeGuardianSkillList(guardianData, _skills);
        ShowSkills();
    }

    /// <summary>As everybody may get it.</summary>
    public void SetGuardianPreview(GuardianRow row)
    {
        // ShowLevel works from this row, so it is set before the slider is touched.
        _previewed = row;
        sliderLevel.Show(true);
        ShowKind(row);
        GuardianUtil.MakeGuardianSkillList(row, _skills);
        foreach (var skill in _skills) skill.isPreview = true;
        ShowSkills();
        (sliderLevel.Min, sliderLevel.Max) = (1, row.MaxLevel);
        sliderLevel.Value = row.MaxLevel;
        // Called directly too, so that the level and stats are filled without relying on the
        // slider to report a change.
        ShowLevel(row.MaxLevel);
    }

    protected override void OnCreated() => sliderLevel.OnValueChanged.Set(ShowLevel);

    private void ShowLevel(float level)
    {
        if (_previewed is not { } row) return;
        txtLevel.SetText(LevelText, (int)level, row.MaxLevel);
        // Growth rows are keyed by growth type plus level: with a GrowthTypeID of 3000, level 12
        // reads row 3012. The cast drops any fraction of the slider's value.
        _stats.ShowStats(BaseGrowth.Map_.GetValueOrDefault(row.GrowthTypeID + (int)level));
    }

    private void ShowKind(GuardianRow row)
    {
        (txtName.Text, txtName.Color) = (TextExtension.GetText(row.Name), row.NameColor);
        _desc.Text = TextExtension.GetText(row.Desc);
    }

    private void ShowSkills()
    {
        using var slots = new PooledRows<UIGuardianSkillInfoSlot>(_skillSlots);
        foreach (var skill in _skills)
        {
            var slot = slots.Next();
            slot.SetSkillInfo(skill);
            slot.OnClicked = OnSkillExplained;
        }
    }
}
