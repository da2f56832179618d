/// <summary>The kinds of world a scene can belong to.</summary>
public enum eWorldType
{
    NONE = -1,
    Town = 0,
    HuntingField = 1,
    Guild = 100,
    Dungeon = 201,
    Raid = 202,
    QuestDungeon = 203,
    PVPHonor = 301,
    PVPCrimsonBattle = 303,
    ChallengeTower = 401,
    Velmarch = 402,
    DailyDungeon = 403,
    WaitingRoomLobby = 501,
    Preview = 601,
    BattleTest = 701,
    RVR = 702,
    GuardianRun = 801,
}
