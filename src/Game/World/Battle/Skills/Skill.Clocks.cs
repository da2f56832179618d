namespace Game;

public sealed partial class Skill
{
    /// <summary>Seconds in which a channel regains charges once.</summary>
    public const float ChannelingRecoveryStep = 1;

    /// <summary>The whole cool-down, for the button.</summary>
    public float coolTime;

    public float RemainCastingTime { get; set; }

    public float RemainCoolTime { get; set; }

    /// <summary>Until the next link of a chain may be pressed.</summary>
    public float RemainActiveCoolTIme { get; set; }

    /// <summary>In which the next link of a chain may still be pressed.</summary>
    public float RemainInputCoolTime { get; set; }

    /// <summary>Nobody pressed the next link in time: the button turns back to the first.</summary>
    public bool IsChangeSkill { get; set; }

    /// <summary>Until a channel regains charges.</summary>
    public float ChannelingRecoveryTime { get; set; }

    public int RemainChannelingCount { get; set; }

    /// <summary>Before it is over, a channel that has not struck yet is ended without asking the server.</summary>
    public float ChannelingReadyTime { get; set; }

    public bool IsSkillTimeActive => RemainCoolTime > 0;

    public int MaxChannelingCount => Row is { SkillUseType: eSkillUseType.Channeling, CheckTime01: var charges } ? (int)charges : 0;

    public bool IsCoolTimeOver() => RemainCoolTime <= 0 && RemainActiveCoolTIme <= 0;

    /// <summary>Whether a chain has come to this link, or may begin with it.</summary>
    public bool CheckRemainInputCoolTime() => Row is not { SkillUseType: eSkillUseType.Call, SkillLinkCount: not 1 } || RemainInputCoolTime >= 0;

    public void ResetValue()
    {
        (RemainCastingTime, RemainCoolTime, RemainActiveCoolTIme, RemainInputCoolTime, ChannelingRecoveryTime) = (0, 0, 0, 0, 0);
        (IsChangeSkill, IsChanneling) = (false, false);
        RemainChannelingCount = MaxChannelingCount;
    }

    /// <summary>One clock runs at a time, the first of these that has time left.</summary>
    public override void Update(float delta)
    {
        if (RemainActiveCoolTIme > 0)
        {
            RemainActiveCoolTIme = Less(RemainActiveCoolTIme, delta);
            if (RemainActiveCoolTIme == 0) RemainInputCoolTime = Row?.CheckTime02 ?? 0;
        }
        else if (RemainCastingTime > 0) RemainCastingTime = Less(RemainCastingTime, delta);
        else if (RemainInputCoolTime > 0)
        {
            RemainInputCoolTime = Less(RemainInputCoolTime, delta);
            if (RemainInputCoolTime == 0) EndChain();
        }
        else if (ChannelingReadyTime > 0) ChannelingReadyTime = Less(ChannelingReadyTime, delta);
        else if (RemainInputCoolTime == 0 && RemainCoolTime > 0) RemainCoolTime = Less(RemainCoolTime, delta);
        RecoverCharges(delta);
    }

    private static float Less(float time, float delta) => Math.Max(0, time - delta);

    private void EndChain()
    {
        if (Owner.Live()?.Battle.FindSkill(GetFirstSkillID()) is { } first) first.RemainCoolTime = first.coolTime;
        IsChangeSkill = true;
    }

    /// <summary>A channel that was emptied regains nothing; the next one begins full.</summary>
    private void RecoverCharges(float delta)
    {
        if (IsChanneling || ChannelingRecoveryTime <= 0 || RemainChannelingCount < 1 || RemainChannelingCount >= MaxChannelingCount) return;
        ChannelingRecoveryTime -= delta;
        if (ChannelingRecoveryTime > 0) return;
        ChannelingRecoveryTime = ChannelingRecoveryStep;
        RemainChannelingCount += (int)Row!.CheckTime02;
    }
}
