using TBL.WorldMap;

namespace Game;

/// <summary>Leads to the place of a mission.</summary>
internal static class MissionWay
{
    /// <param name="node">The place within the zone; without one the way ends where one comes in.</param>
    public static void SetOut(int zoneId, int node)
    {
        ZoneTravel.SetOut(zoneId, Walk, tookPortal =>
        {
            if (node > 0 || !tookPortal) Walk();
        });

        void Walk()
        {
            if (node > 0) Global.AutoMoveManager.SetAutoMove(AutoMoveManager.TargetType.Mission, node, -1);
            else if (zoneId != Global.GameManager.IngameSetting.IngameID)
                Global.AutoMoveManager.SetAutoMove(AutoMoveManager.TargetType.Portal, zoneId, -1, ZoneTravel.ArrivalIn(Zone.Map_[zoneId].WorldType, zoneId), ZoneTravel.KeepDistance);
            Global.UIManager.CloseAllUI(false);
        }
    }
}
