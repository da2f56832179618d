using System.Globalization;
using System.Numerics;
using LevelDesign;
using MultiGame;
using Shared;
using TBL;
using ZozivuVIR;

namespace Service.Tests;

/// <summary>Compiled content with a town, a field, a quest and one kind of monster, which always leaves a ring.</summary>
internal static class SmallWorld
{
    public const int Town = 1, Field = 2, Monster = 700, Ring = 5000, Potion = 5001, MonsterSceneId = 41, Experience = 120, Quest = 300;

    private static readonly Lazy<string> s_folder = new(Write);

    public static string Folder => s_folder.Value;

    private static string Write()
    {
        Fill(TBL.WorldMap.Zone.Sheet_,
            [("ZoneID", Town), ("WorldType", 0), ("ScenePathID", 11)],
            [("ZoneID", Field), ("WorldType", 1), ("ScenePathID", 12), ("MonsterLevel", 1)]);
        Fill(TBL.PathInfoTable.AreaPath.Sheet_, [("Path_ID", 11), ("LevelPath", "Town")], [("Path_ID", 12), ("LevelPath", "Field")]);
        Fill(TBL.MonsterTable.Monster.Sheet_, [("Monster_ID", Monster), ("Drop_ID", 9), ("isFixture", 1)]);
        Fill(TBL.MonsterLevelTable.MonsterBaseLevel.Sheet_, [("Level", 1), ("HP", 60), ("AttackPower", 5)]);
        Fill(TBL.Drop.Drop.Sheet_, [("ID", 9), ("EXPMin", Experience), ("EXPMax", Experience), ("NormalDefaultProb", 10000), ("NormalDropID", 90), ("NormalProb", 1)]);
        Fill(TBL.Drop.NormalDrop.Sheet_, [("ID", 90), ("ItemID", Ring), ("ItemCount", 1), ("Prob", 1)]);
        Fill(TBL.ItemTable.Item.Sheet_, [("ID", Ring), ("ItemGroupType", 1), ("IsSell", 1), ("SellCostGold", 7)], [("ID", Potion), ("ItemGroupType", 2)]);
        Fill(TBL.Quest.QuestGroup.Sheet_, [("QuestID", Quest), ("TaskID", 301), ("RewardID", 302)]);
        Fill(TBL.Quest.QuestTask.Sheet_, [("TaskID", 301), ("TargetZoneID", Town), ("ObjectiveType", (int)eQuestObjectiveTargetType.Clear), ("ObjectiveID", Monster), ("ObjectiveQuantity", 1)]);
        Fill(TBL.RewardTable.FixedReward.Sheet_, [("ID", 302), ("CostType", 1), ("CostValue", 30)]);
        Fill(TBL.PlayerTable.EquipInfo.Sheet_,
            [("ClassType", (int)eCharacterClassType.Varnoth), ("Initialize_ItemID", Ring), ("Inventory_ItemID", Potion), ("Inventory_ItemCount", 5), ("CostType", 1), ("CostValue", 100)]);
        Fill(TBL.PlayerLevelTable.Character.Sheet_,
            [("index", 1), ("ClassType", (int)eCharacterClassType.Varnoth), ("Level", 1), ("MaxExp", 99), ("HP", 500), ("AttackPower", 30)],
            [("index", 2), ("ClassType", (int)eCharacterClassType.Varnoth), ("Level", 2), ("MinExp", 100), ("MaxExp", 999), ("HP", 600), ("AttackPower", 40)]);

        var folder = Directory.CreateTempSubdirectory("small-world").FullName;
        var tables = Directory.CreateDirectory(Path.Combine(folder, "ScriptTable", "English")).FullName;
        foreach (var file in TableFiles.All.Where(file => file.Sheets.Any(IsFilled))) file.WriteFile(tables);
        TableFiles.Reset();
        WriteLevel(tables, "town", 11, []);
        WriteLevel(tables, "field", 12, [new LDSpawnObject { _networkSceneID = MonsterSceneId, _objectType = eObjectType.MONSTER, _tblID = Monster, _position = new Vector3(5, 0, 5) }]);
        return folder;
    }

    private static readonly HashSet<ISheet> s_filled = [];

    private static bool IsFilled(ISheet sheet) => s_filled.Contains(sheet);

    private static void Fill(ISheet sheet, params (string Column, object Value)[][] rows)
    {
        sheet.SetRows(rows.Select(row => sheet.ParseRow([.. sheet.Columns.Select(column =>
            row.Where(cell => cell.Column == column.Name).Select(cell => Convert.ToString(cell.Value, CultureInfo.InvariantCulture)).FirstOrDefault())])));
        s_filled.Add(sheet);
    }

    private static void WriteLevel(string folder, string name, int scene, List<LDObjectBase> objects)
    {
        var writer = new BinaryWriter();
        new LDScene
        {
            _Scene_Path_ID = [scene],
            _objects = objects,
            _playerSpawnPoints = [new LDPlayerSpawnInfo(new Vector3(1, 0, 2), 0, 0), new LDPlayerSpawnInfo(new Vector3(8, 0, 9), 0, 1)],
        }.Write(writer);
        File.WriteAllBytes(Path.Combine(folder, name + ".bytes"), writer.Written.ToArray());
    }
}
