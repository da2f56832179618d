using System.Collections;
using TBL.PlayerTable;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Game;

/// <summary>Characters that stand in a scene without a server, to try them out.</summary>
public static partial class CharacterInfoHelper
{
    public static void ApplyTableData(Commander owner) => Global.StartRoutine(ImplApplyTableData(owner));

    /// <summary>Reads all tables at once, in Korean, and sets the character up from its row.</summary>
    public static IEnumerator ImplApplyTableData(Commander owner)
    {
        Global.DataManager.Language = DeviceLanguage.Korean;
        var steps = new ReadTableList();
        Global.DataManager.ReadTables(steps);
        steps.RunAll();
        if (owner.tableIDX <= 0) yield break;

        Global.DataManager.InitGameDataTables(default);
        if (((QXPawn)owner).IsPlayer)
        {
            var row = Array.Find(Character.Array_, row => (int)row.ClassType == owner.tableIDX);
            if (row is not null && owner is Player player) SetPlayerDataTable(player, row, null, useFullAi: false);
        }
        else if (MonsterRow.Map_.TryGetValue(owner.tableIDX, out var row))
        {
            SetMonsterInfo(owner, row, Global.GameManager.IngameSetting.MonsterLevel);
        }
    }
}
