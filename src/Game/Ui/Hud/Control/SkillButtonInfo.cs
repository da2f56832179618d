using DB;
using Engine.UI;
using PlayerSkill = TBL.PlayerSkill.Skill;

namespace Game;

/// <summary>
/// The button of one skill slot. It shows the skill, how long it cools down and how far a chain, a charge or a channel has come; whether
/// the skill may begin is decided by whoever steers the character.
/// </summary>
public partial class SkillButtonInfo : UIControlButtonInfo
{
    /// <summary>How much of its ring the gauge of a channel fills.</summary>
    private const float ChannelArc = 0.34f;

    /// <summary>Its object is also what turns and moves when the skill changes.</summary>
    [Authored] private Image skillIconImage = null!;
    [Authored] private Image coolTimeGaugeImage = null!;

    /// <summary>How long the next link of a chain may still be pressed.</summary>
    [Authored] private Image inputGaugeImage = null!;

    /// <summary>The skill does not cool down.</summary>
    [Authored] private SceneObject skillActiveObj = null!;
    [Authored] private TextGraphic skillCooltimeText = null!;

    /// <summary>The slot is empty.</summary>
    [Authored] private SceneObject skillDisableObj = null!;

    [Authored] private SceneObject banObj = null!;

    /// <summary>The skill begins as soon as the present one ends.</summary>
    [Authored] private SceneObject reservedObj = null!;

    [Authored] private SceneObject callSkillObj = null!;

    /// <summary>One for each link of the chain that was learned, and one that shines for the present link.</summary>
    [Authored] private SceneObject[] skillState = [];
    [Authored] private SceneObject[] skillStateOn = [];

    [Authored] private SceneObject developSkillObj = null!;
    [Authored] private SceneObject[] developSkillStates = [];

    [Authored] private SceneObject chargingSkillObj = null!;

    /// <summary>One for each stage of a charge.</summary>
    [Authored] private Image[] chargingGauge = [];
    [Authored] private Image[] channelingBgList = [];
    [Authored] private Image channelingGauge = null!;

    // Points that a charge of full strength needs.
    [Authored] private SceneObject stackPointObject = null!;
    [Authored] private Image stackPointValue = null!;
    [Authored] private SceneObject stackPointDisabled = null!;
    [Authored] private SceneObject stackPointFull = null!;

    // The points of a skill that other skills feed; whoever steers the character fills them.
    public SceneObject chargingStackSkillObj = null!;
    public Image chargingStackSkillPointGauge = null!;
    public SceneObject chargingStackSkillPointFull = null!;

    /// <summary>The marks between the points; all others are copies of the first.</summary>
    public Rect chargingStackGraduation = null!;

    private CanvasGroup _group = null!;
    private bool _bSkillBan;

    /// <summary>The skill in the slot, or none.</summary>
    public Skill? Skill { get; private set; }

    public bool IsPressingButton { get; set; }

    /// <summary>When the button was last pressed, in seconds of the game.</summary>
    public float LastUseTime { get; set; }

    public bool IsReserved { get; private set; }

    /// <summary>Presses count only while this is true.</summary>
    public bool IsSkillEnableState { get; set; } = true;

    /// <summary>False while the icon turns away: then nothing of the skill is shown.</summary>
    public bool IsEnabled { get; private set; } = true;

    /// <summary>Seconds that are left: whole ones, as begun, and tenths in the last one.</summary>
    public static string GetSkillCoolTime(float seconds) => NumberTexts.OfSeconds(seconds);

    /// <summary>The skill with which the chain of this one begins, as far as it was learned; 0 without one.</summary>
    public int GetFirstSkillIndex() => Skill?.GetFirstSkillID() ?? 0;

    /// <summary>Shows a skill, or an empty slot.</summary>
    public void ChangeSkillInfo(Skill? skill, bool showFx)
    {
        skillIconImage.Enabled = skill is not null;
        if (showFx && skill is not null) PlayChangeFX(skill.Info.skillIcon, ChangeSeconds);
        else if (skill is not null) skillIconImage.Sprite = skill.Info.skillIcon;
        SetLock(skill is null);
        Skill = skill;
        ShowKind(skill?.Info._tblPlayerSkill);
    }

    public void SetLock(bool isLocked)
    {
        skillDisableObj.SetActive(isLocked);
        Allow(!isLocked && !_bSkillBan);
    }

    public void SetBanSlot(bool ban)
    {
        _bSkillBan = ban;
        banObj.SetActive(ban);
        Allow(!ban);
    }

    public void SetReserve(bool isReserved)
    {
        IsReserved = isReserved;
        reservedObj.SetActive(isReserved);
    }

    protected override void OnCreated() => _group = Owner.EnsureComponent<CanvasGroup>();

    /// <summary>An icon that turns when the button is hidden is found in its place.</summary>
    protected override void OnDisabled() => StopChangeFX();

    private void Allow(bool isAllowed)
    {
        IsSkillEnableState = isAllowed;
        _group.Interactable = _group.BlocksHits = isAllowed;
    }

    private void ShowKind(PlayerSkill? row)
    {
        developSkillStates.Show(false);
        skillState.Show(false);
        skillStateOn.Show(false);
        foreach (var gauge in chargingGauge) gauge.FillAmount = 0;
        foreach (var ground in channelingBgList) ground.Owner.SetActive(false);
        var kind = row?.SkillUseType;
        callSkillObj.SetActive(kind == eSkillUseType.Call);
        chargingSkillObj.SetActive(kind is eSkillUseType.Charging or eSkillUseType.ChargingStack);
        developSkillObj.SetActive(kind is eSkillUseType.Develop or eSkillUseType.Channeling);
        channelingGauge.Owner.SetActive(kind == eSkillUseType.Channeling);
        if (row is null) return;

        var link = row.SkillLinkCount - 1;
        if (kind == eSkillUseType.Call) ShowLinks(link, CountLearned(row.PlayerSkillFamilyID));
        if (kind is eSkillUseType.Develop or eSkillUseType.Channeling && link >= 0 && link < developSkillStates.Length) developSkillStates[link].SetActive(true);
        if (kind != eSkillUseType.Channeling) return;
        if (link >= 0 && link < channelingBgList.Length) channelingBgList[link].Owner.SetActive(true);
        ShowChannel(1, ChannelArc);
    }

    /// <summary>A chain of one link is none.</summary>
    private void ShowLinks(int current, int count)
    {
        if (count < 2) return;
        for (var i = 0; i < skillState.Length; i++) skillState[i].SetActive(i < count);
        if (current >= 0 && current < skillStateOn.Length) skillStateOn[current].SetActive(true);
    }

    private static int CountLearned(short family)
    {
        var count = 0;
        foreach (var learned in RecordHost.Player.skillList)
            if (PlayerSkill.Map_.TryGetValue(learned.id, out var row) && row.PlayerSkillFamilyID == family && learned.level > 0) count++;
        return count;
    }
}
