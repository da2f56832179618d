using DB.game;
using DB.game.ranking;
using ZozivuVIR;

namespace Game;

/// <summary>Somebody in a ranking of duels, and how he looks.</summary>
public sealed class CommanderRankingPVPData
{
    public t_pvp_crimson_battle? pvpRanking;
    public t_customizing? customizing;
    public ItemId[]? equipItemIDList;

    /// <summary>None in rankings that show nobody's body.</summary>
    public List<t_equip_item>? equipmentList;

    public List<t_costume_equip_item>? costumeList;
    public int battlePower;

    /// <summary>The average of what is worn, to two digits.</summary>
    public float GetTotalItemLevel() => equipmentList is null
        ? pvpRanking?.item_level ?? 0
        : (float)(Math.Truncate((decimal)SharedProcess.CalculateAvgEquipItemLevel(equipmentList) * 100) / 100);

    /// <summary>Whether the character looks or fights otherwise by now.</summary>
    public bool IsChanged(PCTables pcTables) => battlePower != pcTables.battlePower.value
        || Differs(costumeList, pcTables.costume_equipment, static worn => worn.item_id) || Differs(equipmentList, pcTables.equipment, static worn => worn.item_id);

    /// <summary>Takes over how a character looks by now, if it is this one.</summary>
    public void RefreshUserInfo(PCTables pcTables)
    {
        if (pvpRanking is not null && pvpRanking.character_uid != pcTables.character_uid || !IsChanged(pcTables)) return;
        Take(pcTables);
    }

    /// <summary>Copies: the lists of the records go on changing.</summary>
    internal void Take(PCTables pcTables)
    {
        customizing = pcTables.customizing;
        equipmentList = pcTables.equipment.ConvertAll(static worn => worn.CopyTable()!);
        costumeList = pcTables.costume_equipment.ConvertAll(static worn => worn.CopyTable()!);
        battlePower = pcTables.battlePower.value;
        NoteItems();
    }

    internal void NoteItems() => equipItemIDList = equipmentList?.Select(static worn => worn.item_id).ToArray();

    private static bool Differs<T>(List<T>? known, List<T> worn, Func<T, ItemId> itemOf) => !(known ?? []).Select(itemOf).SequenceEqual(worn.Select(itemOf));
}
