/*
 * Checks the character's running stats against a fresh count from the records. A new CharacterStat
 * is filled by the same kinds of sources that the character draws from, and then compared source
 * by source and stat by stat. Only stats that the fresh count contains are looked at.
 */
using DB;

namespace Game.Tests.Wandering;

/// <summary>Does the own character draw from what it wears, knows and has by its side what it would draw from that after the next gate?</summary>
internal static class Strength
{
    private static readonly StatCategory[] s_sources = [StatCategory.Skill, StatCategory.EquipItem, StatCategory.Title, StatCategory.Guardian];

    public static List<string> Ask()
    {
        if (OwnPlayer.Current is not { } player) return [];
        var anew = CountAnew(player);
        return
        [
            .. from source in s_sources
            from stat in anew.GetCategory(source).StatDic
            let counted = player.Stat.GetCategory(source).StatDic[stat.Key]
            where MathF.Abs(counted - stat.Value) > 0.001f * MathF.Max(1, MathF.Abs(stat.Value))
            select $"The character draws another {stat.Key} from its {source} than after the next gate\n  {stat.Value}, not {counted}",
        ];
    }

    private static CharacterStat CountAnew(Player player)
    {
        var (records, anew) = (RecordHost.Player, new CharacterStat());
        // Passives of level 0 come from the table and the learnt ones from the records, so both
        // loops are needed for the skill source.
        foreach (var passive in TBL.PlayerPassive.Info.Array_)
            if (passive.Level == 0) anew.SetupPassiveStat(records.class_type, passive.PassiveID, 0, isUnEquipment: false);
        foreach (var learnt in records.passiveList) anew.UpdatePassiveStat(records.class_type, learnt.id, 0, learnt.level);
        anew.SetupEquipItemStat(records.equipment, isUnEquipment: false);
        anew.SetupTitleStat(player.TitleInfos.Select(static title => title.titleId), isUnEquipment: false);
        anew.SetupGuardianStat(records.FindEquipGuardian(), isUnEquipment: false);
        return anew;
    }
}
