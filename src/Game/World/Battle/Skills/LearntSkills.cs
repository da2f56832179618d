using DB;
using DB.game;
using MultiGame;
using TBL.PlayerSkillLevel;

namespace Game;

/// <summary>What players have learnt. This client knows it of its own player and of those that the server plays.</summary>
internal static class LearntSkills
{
    private static readonly List<t_skill_info> s_none = [];

    public static List<t_skill_info> Of(Commander? owner) => owner.Live() switch
    {
        { _peerInfo: NetBot bot } => bot.skillList,
        { } own when own.IsMyPlayerCommander() => RecordHost.Player.skillList,
        _ => s_none,
    };

    /// <summary>The row of the level that has been learnt; none as long as that is none.</summary>
    public static Info? LevelOf(t_skill_info? learnt)
    {
        if (learnt is not { level: > 0 }) return null;
        foreach (var row in Info.Array_)
            if (row.PlayerSkillID == learnt.id && row.Level == learnt.level) return row;
        return null;
    }

    /// <summary>The same, of a skill of whoever it is.</summary>
    public static Info? LevelOf(Commander? owner, int playerSkill)
    {
        foreach (var learnt in Of(owner))
            if (learnt.id == playerSkill) return LevelOf(learnt);
        return null;
    }
}
