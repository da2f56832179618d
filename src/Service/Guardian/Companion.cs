using DB;
using DB.game;
using MultiGame;
using TBL.GuardianTransform;

namespace Service;

/// <summary>The guardian at a character's side: what it gives while its skill works, and the great form that it lends.</summary>
internal sealed class Companion(PCTables tables)
{
    /// <summary>A skill that lasts no longer lends no form; clients go by the same.</summary>
    private const float ShortestForm = 2;

    /// <summary>Whether its skill works.</summary>
    private bool _isAtWork = tables.guardianLastActiveInfo.end_date > RecordHost.Now();

    public t_guardian? Worn => WornBy(tables);

    /// <summary>What the character is now; null for itself.</summary>
    public GuardianTransform? Form => _isAtWork && SkillOf(Worker) is { DurationTime: > ShortestForm }
        ? GuardianTransform.Map_.GetValueOrDefault(Worker!.GuardianTransformID) : null;

    public IEnumerable<(eStatType Type, float Value)> Stats => _isAtWork && SkillOf(Worker) is { } skill ? skill.StatType.Zip(skill.StatValue) : [];

    private TBL.Guardian.Guardian? Worker => TBL.Guardian.Guardian.Map_.GetValueOrDefault(tables.guardianLastActiveInfo.id);

    public static t_guardian? WornBy(PCTables tables) =>
        tables.guardianList.Find(guardian => guardian.guardian_uid == tables.guardianInfo.equip_guardian_uid);

    public static TBL.Guardian.Active? SkillOf(TBL.Guardian.Guardian? guardian) =>
        guardian == null ? null : TBL.Guardian.Active.Map_.GetValueOrDefault(guardian.ActiveID);

    /// <summary>Lets clients see a character's guardian.</summary>
    public static void Describe(NetPlayer player, PCTables tables)
    {
        var worn = WornBy(tables);
        player.GuardianInfo = new GuardianInfo { GuardianID = worn?.id ?? 0, Level = worn?.level ?? 0, PassiveLevel = worn == null ? new byte[2] : [.. worn.passive_level] };
        player.GuardianLastActiveInfo = new GuardianLastActiveInfo { GuardianID = tables.guardianLastActiveInfo.id, EndTime = tables.guardianLastActiveInfo.end_date };
        player.GuardianCoolTimeInfoList = CoolTimes(tables);
    }

    /// <summary>Of every group, in the order of the table: clients replace them place by place.</summary>
    public static List<GuardianCoolTimeInfo> CoolTimes(PCTables tables) =>
    [
        .. TBL.Guardian.ActiveCoolTimeGroup.Array_.Select(group => new GuardianCoolTimeInfo
        {
            group_id = group.CoolTimeGroupID,
            cool_time = tables.guardianCoolTimeList.Find(row => row.group_id == group.CoolTimeGroupID)?.cool_time ?? default,
        }),
    ];

    public void Begin() => _isAtWork = true;

    /// <summary>True once, when the skill's time is over.</summary>
    public bool HasEnded(DateTime now)
    {
        if (!_isAtWork || now < tables.guardianLastActiveInfo.end_date) return false;
        _isAtWork = false;
        return true;
    }

    /// <summary>Ends the skill before its time; false when none works.</summary>
    public bool Stop()
    {
        if (!_isAtWork) return false;
        _isAtWork = false;
        tables.guardianLastActiveInfo.end_date = RecordHost.Now();
        return true;
    }
}
