using SkillRow = TBL.PlayerSkill.Skill;

namespace Game;

/// <summary>The character gathers strength for a skill while its button is held, stage by stage, and casts the last full one.</summary>
public sealed partial class ChargingSkillProcess : QXComponent
{
    private const int NoLink = -1;

    private int _skillLink = NoLink;

    /// <summary>The stages of the running charge, the first one first.</summary>
    public List<Skill> Skills { get; } = [];

    /// <summary>How many stages are full.</summary>
    public int ChargingIdx { get; private set; } = -1;

    /// <summary>Seconds left of the present stage; after the last one, those in which it can be held.</summary>
    public float ChargingTime { get; private set; }

    public override int StateID => SkillChargingState;

    /// <param name="skillLink">The link in whose place the skill itself is charged; −1 for none.</param>
    /// <param name="gapTime">Seconds since the server began to count.</param>
    public void StartCharging(Skill? skill, int skillLink, float gapTime)
    {
        if (skill?.Info._tblPlayerSkill is not { SkillUseType: eSkillUseType.Charging or eSkillUseType.ChargingStack }) return;
        if (Owner == null || !Stat!.HasAuthority) return;
        if (!Battle!.IsEnableUseSkill(skill))
        {
            Battle.ShowSkillNoticeMessageText(skill);
            return;
        }
        _skillLink = skillLink;
        SetSkillList(skill);
        if (Skills.Count == 0) return;
        Movement!.LockMovement = true;
        ChargingIdx = 0;
        ChargingTime = Skills[0].Info._tblPlayerSkill!.CheckTime01 - gapTime;
        SetAnimatorTrigger(CharacterAnimatorHash.Skill, isPassAuth: false);
        ChooseMotion(Skills[0].Info.triggerIndex);
        if (skill.Info._tblSkill!.IndicatorType == eIndicatorType.ChargingReady) ShowMark(skill);
        Process();
    }

    /// <summary>Casts what the server named. Without a full stage the charge is given up.</summary>
    public void StopCharging(Skill skill)
    {
        if (Skills.Count == 0) return;
        if (ChargingIdx < 1)
        {
            CancelCharging();
            return;
        }
        ExitProcess();
        Battle!.ActionSkill(skill);
    }

    public void CancelCharging()
    {
        if (Skills.Count == 0) return;
        if (Owner!.IsMyPlayerCommander()) Owner.StopIndicator();
        ResetAnimatorTrigger(CharacterAnimatorHash.SkillNext);
        ResetAnimatorTrigger(CharacterAnimatorHash.ChargingNext);
        ResetAnimatorTrigger(CharacterAnimatorHash.Skill);
        ChooseMotion(-1);
        ExitProcess();
    }

    public override void OnEnterProcess() => ShowCharging(true);

    public override void OnExitProcess()
    {
        ShowCharging(false);
        Skills.Clear();
        (ChargingIdx, ChargingTime) = (0, 0);
        Battle!.RefreshMovementLock();
    }

    public override void Update(float deltaTime)
    {
        if (Owner == null || !Stat!.HasAuthority || Skills.Count == 0) return;
        if (Owner.IsMyPlayerCommander()) Owner.PlayerController.Live()?.ReplaceTarget();
        ChargingTime -= deltaTime;
        if (ChargingTime >= 0) return;
        if (ChargingIdx >= Skills.Count)
        {
            // Held for as long as it can be.
            Battle!.LetGo();
            return;
        }
        var full = Skills[ChargingIdx++];
        ChargingTime = ChargingIdx < Skills.Count ? Skills[ChargingIdx].Info._tblPlayerSkill!.CheckTime01 : full.Info._tblPlayerSkill!.CheckTime02;
        SetAnimatorTrigger(CharacterAnimatorHash.ChargingNext, isPassAuth: false);
        if (full.Info is not { _tblPlayerSkill.SkillUseType: eSkillUseType.Charging, _tblSkill.IndicatorType: eIndicatorType.ChargingAfter }) return;
        if (Owner.IsMyPlayerCommander()) Owner.StopIndicator();
        ShowMark(full);
    }

    /// <summary>The stages are the links of the family that have been learnt, up to the first gap.</summary>
    private void SetSkillList(Skill skill)
    {
        Skills.Clear();
        var charged = skill.Info._tblPlayerSkill!;
        foreach (var row in SkillRow.Array_.Where(row => IsStage(row, charged)).OrderBy(static row => row.SkillLinkCount))
        {
            if ((row.SkillLinkCount == _skillLink ? skill : FindLearnt(row)) is not { } stage) break;
            Skills.Add(stage);
        }
    }

    /// <summary>What is cast with gathered points is charged by itself, and the rest of its family without it.</summary>
    private static bool IsStage(SkillRow row, SkillRow charged) =>
        row.PlayerSkillFamilyID == charged.PlayerSkillFamilyID && row.SkillUseType == charged.SkillUseType
        && (charged.SkillUseType == eSkillUseType.Charging
            || row.PlayerSkillID == charged.StackID == (charged.PlayerSkillID == charged.StackID));

    private Skill? FindLearnt(SkillRow row)
    {
        var level = Owner!.isBot
            ? Array.Find(TBL.PlayerSkillLevel.Info.Array_, level => level.PlayerSkillID == row.PlayerSkillID)
            : LearntSkills.LevelOf(Owner, row.PlayerSkillID);
        return level is null ? null : Battle!.FindSkill(level.TriggerSkillID);
    }

    private void ShowMark(Skill skill)
    {
        if (Owner!.IsMyPlayerCommander()) Owner.PlayIndicator(skill, useDelay: true, useOverlap: false);
    }

    private void ShowCharging(bool isOn) => SetAnimatorBool(CharacterAnimatorHash.Charging, isOn, sendToNetworkImmediately: true, isPassAuth: false);

    private void ChooseMotion(int index) =>
        SetAnimatorInteger(CharacterAnimatorHash.SkillTriggerIndex, index, sendToNetworkImmediately: false, isPassAuth: false);
}
