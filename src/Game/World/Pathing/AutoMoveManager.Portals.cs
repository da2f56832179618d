using System.Numerics;
using MultiGame;
using TBL.WorldMap;

namespace Game;

public sealed partial class AutoMoveManager
{
    /// <summary>Walks to where a monster appears, or offers to travel there.</summary>
    /// <param name="moveCallBack_">Called once the walk has begun; without it all screens close.</param>
    public void SetAutoMoveToMonster(int monsterID_, int worldMapID_, Action? moveCallBack_)
    {
        if (!Zone.Map_.TryGetValue(worldMapID_, out var zone)) return;
        ZoneTravel.SetOut(zone.ZoneID, Walk, _ => Walk());

        void Walk()
        {
            SetAutoMove(TargetType.Monster, zone.ZoneID, monsterID_, NearestSpawn(zone, monsterID_), KeepDistance);
            if (moveCallBack_ is null) Global.UIManager.CloseAllUI(false);
            else moveCallBack_();
        }
    }

    /// <summary>Whether a zone is better reached by portal.</summary>
    public bool IsZoneMoveUse(eWorldType worldType, int zoneID) => IsZoneMoveUse(zoneID, ZoneTravel.ArrivalIn(worldType, zoneID));

    /// <summary>Whether the place of a quest's task is better reached by portal.</summary>
    public bool IsZoneMoveUse(int questTaskID) => FindPerson(TBL.Quest.QuestTask.Map_.GetValueOrDefault(questTaskID)) == null && (!ZoneTravel.HasWays
        || FindSpecialNodePositionByQuest(questTaskID, out var zoneId, out var position) && zoneId != Ingame.IngameID
        && IsZoneMoveUse(TBL.Quest.QuestTask.Map_[questTaskID].TargetZoneID, position));

    /// <summary>Whether the map may lead the player in a zone.</summary>
    public bool IsMinimapFunctionEnable(eWorldType worldType, int zoneID) =>
        worldType is not (eWorldType.Town or eWorldType.HuntingField) || !Zone.Map_.TryGetValue(zoneID, out var zone) || zone.IsMinimapFunction;

    /// <summary>The player chose in the options from which distance on to travel.</summary>
    private static bool IsZoneMoveUse(int targetZoneID, Vector3 destPosition)
    {
        if (!ZoneTravel.HasWays || NeedsTicket(targetZoneID) || NeedsTicket(Ingame.IngameID)) return true;
        const int Always = 0, FromShort = 1, FromLong = 2;
        var choice = Global.EnvironmentSettingManager.GetGamePlay(EnvironmentSettingManager.GamePlay.ZoneMoveUse);
        if (choice == Always) return true;
        if (choice is not (FromShort or FromLong) || OwnMovement?.Owner.Live() is not { } player
            || !Global.PathFinder.CalculatePathLength(player.GetPosition(), destPosition, targetZoneID, out var length)) return false;
        var limit = choice == FromShort ? eConstValue.TRANSPORTATION_SHORT_DISTANCE : eConstValue.TRANSPORTATION_LONG_DISTANCE;
        return length > limit.GetConstFloatValue();
    }

    private static bool NeedsTicket(int zoneId) => Zone.Map_.TryGetValue(zoneId, out var zone) && zone.NeedTicket;

    private static Vector3 NearestSpawn(Zone zone, int monsterId)
    {
        var own = OwnMovement?.Owner.Live()?.GetPosition() ?? Vector3.Zero;
        return Global.DataManager.LevelDesignData.GetSpawnerList(zone.WorldType, zone.ZoneID, -1, eObjectType.MONSTER)
            .Where(place => place._tblID == monsterId).MinBy(place => Vector3.Distance(place._position, own))?._position ?? Vector3.Zero;
    }
}
