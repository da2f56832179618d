using DB;
using SkillRow = TBL.PlayerSkill.Skill;

namespace Game;

/// <summary>The skills that the character uses by itself, in their order, as the triggers by which they are cast.</summary>
internal static class AutoSkillSets
{
    public static readonly eSkillAutoSetType[] Types = [eSkillAutoSetType.PVE, eSkillAutoSetType.PVP];

    public static List<int> Of(eSkillAutoSetType type) =>
        [.. RecordHost.Player.skillAutoSetInfoList.Find(set => set.type == type)?.id.Where(static trigger => trigger != 0) ?? []];

    /// <summary>False when the server did not keep it.</summary>
    public static async Task<bool> Save(eSkillAutoSetType type, List<int> triggers, bool quiet = false)
    {
        if (!await Requests.Ask(server => server.SkillAutoSetInfoSave(type, triggers), quiet: quiet)) return false;
        if (OwnPlayer.Current is { } player) player.Battle.InitAutoSkillInfo();
        return true;
    }

    /// <summary>A skill has just been learnt: where it takes the part of the one before it in its chain, the sets follow.</summary>
    public static void Develop(int skill)
    {
        if (SkillRow.Map_.GetValueOrDefault(skill) is not { SkillUseType: eSkillUseType.Develop or eSkillUseType.Channeling } row || BeforeInChain(row) is not { } before) return;
        var (earlier, later) = (ActiveSkills.TriggerOf(before.PlayerSkillID), ActiveSkills.TriggerOf(skill));
        if (earlier == 0) return;
        foreach (var type in Types)
            if (Of(type) is var triggers && triggers.Contains(earlier))
                Save(type, triggers.ConvertAll(trigger => trigger == earlier ? later : trigger), quiet: true).LeaveRunning();
    }

    public static SkillRow? BeforeInChain(SkillRow row) =>
        Array.Find(SkillRow.Array_, other => other.PlayerSkillFamilyID == row.PlayerSkillFamilyID && other.SkillLinkCount == row.SkillLinkCount - 1);
}
