/*
 * Builds a folder of content, tables and levels, that a service process can be started with.
 * Asking for Folder runs Write once: it empties the tables of this process, sets the rows here and
 * through the helper classes, writes them all to files, empties the tables again and adds the
 * levels. Rows, levels and tests refer to each other by the constants, so a number must agree
 * wherever it is used. The folder lasts until the process of the tests ends.
 */
using System.Numerics;
using LevelDesign;
using MultiGame;
using TableRows = Protocol.Tests.Tables.Rows;
using TBL;
using TBL.Drop;
using TBL.DungeonTable;
using TBL.ItemTable;
using TBL.MonsterLevelTable;
using TBL.PathInfoTable;
using TBL.PlayerTable;
using TBL.PropTable;
using TBL.Quest;
using TBL.RewardTable;
using TBL.WorldMap;
using ZozivuVIR;

namespace Service.Tests;

/// <summary>Compiled content with a town, a field, a quest and one kind of monster, which always leaves a ring.</summary>
internal static class SmallWorld
{
    /// <summary>
    /// Ids count within their own table, so Mercenary and Chest can both be 800. Chest is at once a
    /// prop, its drop and its object in the scene.
    /// </summary>
    public const int Town = 1, Field = 2, Dungeon = 3, Mercenary = 800, Monster = 700, Ring = 5000, Potion = 5001, Package = 5002, MonsterSceneId = 41, Experience = 120, Quest = 300, Chest = 800, Threshold = 801, Barrel = 802, Announcement = 900, Collection = 1;

    /// <summary>Whoever has this level finds nothing in the fields any more.</summary>
    public const int Master = 3;

    /// <summary>The gold that a letter may carry.</summary>
    public const int MostInLetter = 1000;

    /// <summary>
    /// Lazy lets one thread run Write while others wait, so tests that run side by side share one
    /// folder. An exception from Write is kept and thrown again at each later request.
    /// </summary>
    private static readonly Lazy<string> s_folder = new(Write);

    /// <summary>Made when it is first asked for; this empties the tables of the process.</summary>
    public static string Folder => s_folder.Value;

    private static string Write()
    {
        // Who has read the shipped tables before may have left rows that this world does not have.
        TableFiles.Reset();
        // A zone finds its level by number: Field has ScenePathID 12, which is Path_ID 12 below
        // and the scene that WriteLevel writes as "field". A new zone needs all three. Arena.Zone
        // and Arena.Lonely share scene 13 and differ by the game mode.
        TableRows.Set<Zone>($"ZoneID={Town} WorldType=Town ScenePathID=11", $"ZoneID={Field} WorldType=HuntingField ScenePathID=12 MonsterLevel=1",
            $"ZoneID={Arena.Zone} WorldType=HuntingField ScenePathID=13 MonsterLevel=1", $"ZoneID={Arena.Crowd} WorldType=HuntingField ScenePathID=14 MonsterLevel=1",
            $"ZoneID={Arena.Lonely} WorldType=HuntingField ScenePathID=13 MonsterLevel=1 GameModeID=1");
        TableRows.Set<TBL.GameModeTable.GameMode>("ID=1 WorldType=HuntingField UsableRevivalHelp=0", $"ID=301 WorldType=PVPHonor ScenePathID={Seaside.Scene}", $"ID=303 WorldType=PVPCrimsonBattle ScenePathID={Seaside.Scene}", $"ID=20001 WorldType=BattleTest ScenePathID={Seaside.Scene}");
        TableRows.Set<AreaPath>("Path_ID=11 LevelPath=Town", "Path_ID=12 LevelPath=Field", "Path_ID=13 LevelPath=Arena", "Path_ID=14 LevelPath=Crowd", $"Path_ID={Seaside.Scene} LevelPath=Pier");
        TableRows.Set<DungeonInfo>($"DungeonID={Dungeon} LevelInfoID=31|31 ClearDungeonID=0|{Dungeon} isDungeon=1");
        // The dungeon has no level of its own but uses scene 12, that of the field, with the same
        // monster.
        TableRows.Set<DungeonLevelInfo>("ID=31 ScenePathID=12 MonsterLevel=1");
        TableRows.Set<TBL.Mercenary.Mercenary>($"ID={Mercenary} Level=1 MercenaryTypeID=1 PVE_Attack_Info={Arena.Stroke}");
        TableRows.Set<TBL.Mercenary.MercenaryLevelType>("index=1 MercenaryTypeID=1 Level=1 HP=100 AttackPower=9");
        TableRows.Set<TBL.MonsterTable.Monster>([$"Monster_ID={Monster} Drop_ID=9 isFixture=1 isTargetPossible=1", .. Arena.Monsters]);
        Arena.SetRows();
        TableRows.Set<TBL.MonsterTable.LevelGapReward>("ID=1 LevelGapMin=-9 LevelGapMax=-1");
        TableRows.Set<MonsterBaseLevel>("Level=1 HP=60 AttackPower=5");
        TableRows.Set<Prop>($"ID={Chest} PropType=Interact", $"ID={Barrel} PropType=Destroy");
        TableRows.Set<DestroyProp>($"ID={Barrel} HitCount=2");
        TableRows.Set<InteractProp>($"ID={Chest} ReactionID=8");
        TableRows.Set<TBL.Reaction.ReactionGroup>("ID=8 IsFinishAnim=1 IsDestroy=1");
        // Least and most experience are equal, and group 90 holds only the ring, so every kill
        // gives the same. With 120 experience a new Varnoth passes the 100 of level 2 at the first
        // kill.
        TableRows.Set<Drop>(Goods.Drop, $"ID=9 EXPMin={Experience} EXPMax={Experience} NormalDefaultProb=10000 NormalDropID=90 NormalProb=1",
            $"ID={Chest} NormalDefaultProb=10000 NormalDropID=90 NormalProb=1");
        TableRows.Set<NormalDrop>($"ID=90 ItemID={Ring} ItemCount=1 Prob=1");
        // Several helpers have items, and their rows go in by one call. An item added to a helper
        // has to be in its Items to arrive here.
        TableRows.Set<Item>([$"ID={Ring} ItemGroupType=Equipment IsSell=1 SellCostGold=7", $"ID={Potion} ItemGroupType=Consume IsSell=1 SellCostGold=3 ItemUseType=RequestChangeNickname Stack=99",
            $"ID={Package} ItemGroupType=Consume ItemUseType=PackageItem", .. Goods.Items, .. Drinks.Items, .. Rosa.Items]);
        // The package holds one ring and two potions, matched by their position in the lists.
        TableRows.Set<PackageItem>(Goods.Package, $"ID={Package} Item={Ring}|{Potion} Quantity=1|2");
        TableRows.Set<EquipItem>([$"ID={Ring} EquipSlot=Ring", .. Goods.Equipment]);
        TableRows.Set<TBL.ItemDictionary.ItemDictionary>($"ID={Collection} CollectItemID={Ring}|{Potion} IsCollectClassGroupItem=false|false ObtainReward=303|303 RewardID=303");
        Goods.SetRows();
        Drinks.SetRows();
        Rosa.SetRows();
        Chores.SetRows();
        Shelf.SetRows();
        Festival.SetRows();
        Seaside.SetRows();
        Notary.SetRows();
        // Quest 300 leads to task 301, which asks for one Monster and then plays event 1. Its
        // reward 302 gives 30 gold, 4 style points, title 5 and guardian 8, and the last two have
        // rows of their own below.
        TableRows.Set<QuestGroup>($"QuestID={Quest} QuestType=Sub TaskID=301 RewardID=302");
        TableRows.Set<QuestTask>($"TaskID=301 TargetZoneID={Town} ObjectiveType=Clear ObjectiveID={Monster} ObjectiveQuantity=1 PostEventID=1");
        TableRows.Set<QuestEvent>("EventID=1 QuestEventType=CutScene");
        TableRows.Set<TBL.CostTable.Cost>("CostType=Gold MaxCount=1000000", "CostType=Cash MaxCount=1000000", "CostType=BonusCash MaxCount=1000000", "CostType=ShopMileage MaxCount=1000000");
        TableRows.Set<TBL.Mail.SendMailInfo>($"NeedCostType=Gold AttachCostType=Gold AttachCostMax={MostInLetter}");
        TableRows.Set<TBL.Title.TitleTable>("TitleID=5 MaintainType=Time SustainTime=3600");
        TableRows.Set<TBL.Guardian.Guardian>("ID=8 GroupID=8");
        TableRows.Set<TBL.ContentsPopup.ContentsPopup>($"ID={Announcement}", $"ID={Announcement + 1}");
        TableRows.Set<TBL.VIP.VIPInfo>("VIPLevel=0 VIPAttainReward=303 PvpHonorBattleReCharge=1 FreeMercenary=true TransportationPoint=1 ConstHealthpotion_CooltimeRatio=1 ShopMileageMax=100", "VIPLevel=1 Payment=100 TransportationPoint=1 ConstHealthpotion_CooltimeRatio=1 ShopMileageMax=100");
        // Read the lists by column: Server allows 10 uses with a wait of 60, while Public and
        // Invite have no wait.
        TableRows.Set<TBL.VIP.ChatGrade>("VIPLV=0 ChatType=Public|Server|Invite ChatUseCount=100|10|200 ChatUseCoolTime=0|60|0");
        // Rewards of all helpers meet in this table, so their ids must not overlap: Festival has
        // 601 to 609 and Seaside 950.
        TableRows.Set<FixedReward>(["ID=302 StylePoint=4 CostType=Gold CostValue=30 TitleID=5 GuardianID=8", "ID=303 CostType=Gold CostValue=1", .. Chores.Rewards, .. Festival.Rewards, .. Seaside.Rewards]);
        // Each class starts with different belongings, so a test chooses its start by the class it
        // creates. Varnoth is the plain one, with 100 gold, 20 BonusCash and five potions.
        TableRows.Set<EquipInfo>(Goods.Start, Shelf.Start, Rosa.Start, $"ClassType=Varnoth Initialize_ItemID={Ring} Inventory_ItemID={Potion} Inventory_ItemCount=5 CostType=Gold|BonusCash CostValue=100|20");
        // Level 3 begins at 1000000 experience, far beyond what kills at 120 each bring, so a test
        // does not reach Master by accident.
        TableRows.Set<TBL.PlayerLevelTable.Character>(
            "index=1 ClassType=Varnoth Level=1 MaxExp=99 HP=500 AttackPower=30",
            "index=2 ClassType=Varnoth Level=2 MinExp=100 MaxExp=999 HP=600 AttackPower=40",
            $"index=3 ClassType=Varnoth Level={Master} MinExp=1000000 MaxExp=9999999 HP=700 AttackPower=50");

        var folder = Directory.CreateTempSubdirectory("small-world").FullName;
        // Deleted only at the end, because services started by any test read from it. A process
        // that is killed does not raise this event and leaves the folder behind.
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, recursive: true);
        var tables = Directory.CreateDirectory(Path.Combine(folder, "scripttable", "english")).FullName;
        foreach (var file in TableFiles.All) file.WriteFile(tables);
        // Has to follow the writing, or the files would lack the rows. From here on the rows exist
        // only on disk.
        TableFiles.Reset();
        // The trigger box does nothing alone: the condition names it by its scene id and shows
        // text 7, once.
        WriteLevel(
            tables, "town", 11,
            [
                new LDSpawnObject { _networkSceneID = Chest, _objectType = eObjectType.PROP, _tblID = Chest, _active = true },
                new LDObjectTriggerBox { _networkSceneID = Threshold, _active = true },
            ],
            new LDConditionTrigger { _triggerObject = Threshold, _type = eLDCondtionType.Once, _operates = [new LDOperateHudText { _textID = 7 }] });
        // The object has two numbers: 41 is this one in the scene, by which it is struck, and 700
        // is its row in the monster table.
        WriteLevel(tables, "field", 12, [new LDSpawnObject { _networkSceneID = MonsterSceneId, _objectType = eObjectType.MONSTER, _tblID = Monster, _position = new Vector3(5, 0, 5) }]);
        WriteLevel(tables, "arena", 13, Arena.Places, Arena.Scene);
        WriteLevel(tables, "crowd", 14, Arena.Hunters);
        WriteLevel(tables, "pier", Seaside.Scene, []);
        return folder;
    }

    /// <summary>
    /// Writes one scene as a file beside the tables. Without conditions the list is empty, not
    /// null. Every scene gets the same two places for players to appear, and only that of Seaside
    /// gets places for teams.
    /// </summary>
    private static void WriteLevel(string folder, string name, int scene, List<LDObjectBase> objects, params List<LDConditionBase> conditions)
    {
        var writer = new BinaryWriter();
        new LDScene
        {
            _Scene_Path_ID = [scene],
            _objects = objects,
            _conditions = conditions,
            _battle_player_spawn_infos = scene == Seaside.Scene ? Seaside.Crews : [],
            _playerSpawnPoints = [new LDPlayerSpawnInfo(new Vector3(1, 0, 2), 0, 0), new LDPlayerSpawnInfo(new Vector3(8, 0, 9), 0, 1)],
        }.Write(writer);
        File.WriteAllBytes(Path.Combine(folder, name + ".bytes"), writer.Written.ToArray());
    }
}
