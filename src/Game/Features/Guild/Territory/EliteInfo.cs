using TBL.GuildTable;
using EliteRow = TBL.GuildTable.EliteInfo;

namespace Game;

/// <summary>An elite as the guild knows it: how far it has come, and where it stands.</summary>
public sealed class EliteInfo
{
    public int _eliteId;
    public EliteRow _tblInfo = null!;
    public int _eliteGrade;
    public EliteLevel _tblLevel = null!;
    public int _eliteExp;
    public bool _isAgitEquipped;

    /// <summary>Its place in the guildhall, from 0; -1 when it stands elsewhere.</summary>
    public int _agitEquippedPosition;
    public bool _isMineAttackEquipped;
    public bool _isMineDefenseEquipped;

    /// <summary>All elites of the tables, also those that the guild has not won yet.</summary>
    public static List<EliteInfo> All()
    {
        var all = new List<EliteInfo>();
        foreach (var row in EliteRow.Array_)
            if (Of(row) is { } elite) all.Add(elite);
        return all;
    }

    /// <summary>None when the tables do not know its grade.</summary>
    private static EliteInfo? Of(EliteRow row)
    {
        var guild = GuildManager.Tables;
        var won = guild?.guild_elite_list?.Find(elite => elite.elite_id == row.EliteID);
        if (LevelOf(row.EliteID, won?.elite_grade ?? 0) is not { } level) return null;
        var place = Array.IndexOf(ElitePlaces.Hall, row.EliteID);
        return new EliteInfo
        {
            _eliteId = won?.elite_id ?? 0,
            _tblInfo = row,
            _eliteGrade = won?.elite_grade ?? 0,
            _tblLevel = level,
            _eliteExp = won?.elite_exp ?? 0,
            _isAgitEquipped = place >= 0,
            _agitEquippedPosition = place,
            _isMineAttackEquipped = Array.IndexOf(ElitePlaces.Attack, row.EliteID) >= 0,
            _isMineDefenseEquipped = Array.IndexOf(ElitePlaces.Defence, row.EliteID) >= 0,
        };
    }

    public static EliteLevel? LevelOf(int elite, int grade) => Array.Find(EliteLevel.Array_, row => row.EliteID == elite && row.EliteGrade == grade);
}
