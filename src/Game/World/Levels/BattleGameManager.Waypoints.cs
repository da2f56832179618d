using System.Numerics;
using LevelDesign;

namespace Game;

// The way through a dungeon leads from one group of monsters to the next.
public partial class BattleGameManager
{
    /// <summary>Some group is still to be cleared.</summary>
    public bool HasWayOn => listSpanwGroupData.Count > 0;

    /// <summary>What the level asks to be broken or used next, if anything.</summary>
    public virtual QXProp? NextThing => null;

    /// <summary>Takes the groups of the level, once the channel knows that the scene stands.</summary>
    public void InitNaviTransforms()
    {
        if (!Ingame.World.LeadsOn) return;
        var design = Global.DataManager.LevelDesignData;
        listSpanwGroupData = design.GetSpawnGroupList(Ingame.WorldType, Ingame.IngameID, Ingame.IngameLevelType);
        if (listSpanwGroupData.Count == 0)
        {
            Log.Error("listSpanwGroup == null || listSpanwGroup.Count == 0");
            return;
        }
        listSpanwGroupData.SortStably(static (a, b) => a._groupID.CompareTo(b._groupID));
        WayPointPos = listSpanwGroupData[0]._groupPosition;
        var objects = design.GetLDGroup(Ingame.WorldType, Ingame.IngameID, Ingame.IngameLevelType)?._objects ?? [];
        bossSpawnGroup = listSpanwGroupData.Find(group => objects.Find(place => place._networkSceneID == group._spawnObjectList![0]) is LDSpawnObject { _isBoss: true });
    }

    /// <summary>A group is cleared: the way leads to the next.</summary>
    public void RemoveNaviTransform(int groupID)
    {
        if (listSpanwGroupData.RemoveAll(group => group._groupID == groupID) > 0 && listSpanwGroupData.Count > 0)
            WayPointPos = listSpanwGroupData[0]._groupPosition;
    }

    public void RemoveAllNaviTransform()
    {
        WayPointPos = null;
        listSpanwGroupData.Clear();
    }

    /// <summary>The nearest group; the origin without one.</summary>
    public Vector3 GetClosedWaypoint(Vector3 position) => listSpanwGroupData.Count == 0
        ? Vector3.Zero
        : listSpanwGroupData.MinBy(group => Vector3.DistanceSquared(group._groupPosition, position))._groupPosition;
}
