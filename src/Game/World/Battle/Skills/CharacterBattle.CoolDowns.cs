using SkillRow = TBL.PlayerSkill.Skill;

namespace Game;

// The server owns the cool-downs: it tells when one ends, and the skills count down to it by themselves.
public partial class CharacterBattle
{
    private const float ShortestChainSeconds = 0.1f;

    /// <summary>Called with the server's yes.</summary>
    /// <param name="_startTime">The end of the cool-down.</param>
    public void UseDevelopSkill(Skill? _skill, int _skillFamilyID, DateTime _startTime)
    {
        if (_skill is null) return;
        UseSkill(_skill);
        CoolDown(_skill, _startTime);
    }

    /// <inheritdoc cref="UseDevelopSkill"/>
    public void UseCallSkill(Skill? _skill, int _nextSkill, int _skillSetID, int _skillLinkCount, DateTime _startTime)
    {
        if (_skill is null) return;
        UseSkill(_skill, coolTime: Math.Max(ShortestChainSeconds, SecondsUntil(_startTime)));
        CoolDown(_skill, HasNextLink(_skill) ? NetworkDevice.Now.AddSeconds(_skill.Info._tblSkill!.coolTime) : _startTime);
    }

    /// <summary>Lets a skill cool down, and those that share its cool-down.</summary>
    /// <param name="coolEnd">By the server's clock.</param>
    /// <param name="isUseSkill">It was cast just now; monsters' skills may also count from their blow.</param>
    public void SetSkillCool(Skill skill, DateTime coolEnd, bool isUseSkill)
    {
        var remain = SecondsUntil(coolEnd);
        if (skill.Info._tblPlayerSkill is not { } row)
        {
            if (IsCounted(skill, isUseSkill)) skill.coolTime = skill.RemainCoolTime = remain;
            return;
        }
        var isChain = row.SkillUseType == eSkillUseType.Call;
        var isChainGoingOn = isChain && HasNextLink(skill);
        if (isChain) skill.RemainCoolTime = remain;
        foreach (var member in skills)
        {
            if (member.Info._tblPlayerSkill is not { } other || !SharesCoolDown(row, other)) continue;
            member.coolTime = remain;
            if (isChain) member.IsChangeSkill = false;
            if (!isChainGoingOn) member.RemainCoolTime = remain;
        }
    }

    /// <summary>Works the cool-down out from when it began, instead of from what the server told.</summary>
    public void UpdateSkillCool(Skill skill, DateTime coolStart, bool IsUseSkill)
    {
        var remain = skill.Info._tblSkill!.coolTime + SecondsUntil(coolStart);
        var row = skill.Info._tblPlayerSkill;
        if (row is { SkillUseType: eSkillUseType.Call }) skill.RemainCoolTime = remain;
        if (!IsCounted(skill, IsUseSkill)) return;
        if (row is null)
        {
            skill.coolTime = skill.RemainCoolTime = remain;
            return;
        }
        foreach (var member in skills)
        {
            if (member.Info._tblPlayerSkill is not { } other || !SharesCoolDown(row, other)) continue;
            member.coolTime = remain;
            if (row.SkillUseType is not (eSkillUseType.Call or eSkillUseType.Channeling)) member.RemainCoolTime = remain;
        }
    }

    /// <summary>Ends every cool-down of the own player's buttons.</summary>
    public void ResetCoolTime()
    {
        if (Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live()?.PlayerController.Live() is not PlayerController controller) return;
        foreach (var skill in controller.Skills) skill.RemainCoolTime = 0;
    }

    private void CoolDown(Skill skill, DateTime end)
    {
        if (Stat?.HasAuthority == true) SetSkillCool(skill, end, isUseSkill: true);
    }

    /// <summary>After its last link a chain begins anew; that counts as its end.</summary>
    private bool HasNextLink(Skill skill) => FindSkill(skill.GetNextSkillID())?.Info._tblPlayerSkill is { SkillLinkCount: not 1 };

    private static bool IsCounted(Skill skill, bool isUse) =>
        skill.Info._tblSkill?.coolTimeTimingType == (isUse ? eTimingType.OnUse : eTimingType.OnActivate);

    private static bool SharesCoolDown(SkillRow cast, SkillRow other) => other.PlayerSkillFamilyID == cast.PlayerSkillFamilyID && cast.SkillUseType switch
    {
        eSkillUseType.Call => true,
        eSkillUseType.Normal or eSkillUseType.Develop => other.SkillLinkCount <= cast.SkillLinkCount,
        _ => other.SkillUseType == cast.SkillUseType,
    };

    private static float SecondsUntil(DateTime time) => (float)(time - NetworkDevice.Now).TotalSeconds;
}
