using DB.game;

namespace Game;

/// <summary>What gives a character its numbers. Rows that the tables lack give nothing.</summary>
public sealed partial class CharacterStat
{
    /// <summary>All worn equipment with the bonuses of its sets. Taking it out needs the same list.</summary>
    public void SetupEquipItemStat(IReadOnlyList<t_equip_item?> equipped, bool isUnEquipment)
    {
        foreach (var item in equipped) SetItemStat(item, isUnEquipment);
        SetSetItemStat(equipped, isUnEquipment);
    }

    /// <summary>One piece, without the bonuses of sets: a piece that changes is taken out as it was and added as it is.</summary>
    public void SetItemStat(t_equip_item? item, bool isUnEquipment)
    {
        if (item is not null) SetBaseOptionStat(item, isUnEquipment);
    }

    public void SetBaseOptionStat(t_equip_item item, bool isUnEquipment)
    {
        foreach (var (type, value) in ItemStatus.Contributions(item))
            if (value != 0) AddProperties(type, value, isUnEquipment, StatCategory.EquipItem);
    }

    public void SetSetItemStat(IReadOnlyList<t_equip_item?> equipped, bool isUnEquipment)
    {
        foreach (var (type, value) in SharedProcess.SetBonuses(equipped)) AddProperties(type, value, isUnEquipment, StatCategory.EquipItem);
    }

    public void SetupTitleStat(IEnumerable<short> titleList, bool isUnEquipment)
    {
        foreach (var (type, value) in StatSources.Titles(titleList)) AddProperties(type, value, isUnEquipment, StatCategory.Title);
    }

    /// <summary>What a guardian gives at its level and with its passive skills.</summary>
    public void SetupGuardianStat(t_guardian? guardian, bool isUnEquipment)
    {
        foreach (var (type, value) in StatSources.Guardian(guardian)) AddProperties(type, value, isUnEquipment, StatCategory.Guardian);
    }

    /// <summary>A passive skill of a player, which may also open sprinting or evading.</summary>
    public void SetupPassiveStat(eCharacterClassType classType, int id, short level, bool isUnEquipment)
    {
        if (StatSources.FindPassive(classType, id, level) is not { } row) return;
        foreach (var (type, value) in StatSources.Passive(row)) AddProperties(type, value, isUnEquipment, StatCategory.Skill);
        switch (row.PassiveOpenSkillType)
        {
            case ePassiveOpenSkillType.Sprint:
                EnableSprint = !isUnEquipment && Global.GameManager.IngameSetting.World.AllowsSprint;
                break;
            case ePassiveOpenSkillType.Evade:
                EnableEvade = !isUnEquipment;
                break;
        }
    }

    public void UpdatePassiveStat(eCharacterClassType classType, int id, short prevLevel, short nextLevel)
    {
        SetupPassiveStat(classType, id, prevLevel, true);
        SetupPassiveStat(classType, id, nextLevel, false);
    }
}
