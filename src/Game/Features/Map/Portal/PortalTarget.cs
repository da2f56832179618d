using System.Numerics;

namespace Game;

/// <summary>What portals have in common.</summary>
internal static class PortalTarget
{
    /// <summary>The message of a portal that leads nowhere.</summary>
    public const int NoWay = 2500000;

    /// <summary>A way that ends this near leads through the portal.</summary>
    private const float OnTheWay = 5;

    /// <summary>Whether the character walks by itself to something else and only brushes the portal.</summary>
    public static bool IsPassed(Vector3 portal) =>
        Global.AutoMoveManager.IsAutoMove && OwnPlayer.Current?.Movement.GetAutoMoveNodePositions(true) is [_, .., var end] && Vector3.Distance(end, portal) > OnTheWay;

    /// <summary>Whoever chose a place behind a portal on the map is there: from the other side it would lead him back, and through the portal again.</summary>
    public static void EndWalk()
    {
        if (Global.AutoMoveManager is { AutoMoveTargetType: AutoMoveManager.TargetType.Position, TargetZoneID: var zone } walk && zone == Global.GameManager.IngameSetting.IngameID)
            walk.StopAutoMove();
    }

    /// <summary>What the design of the present level says of a portal.</summary>
    public static LevelDesignDataManager.LDPortalInfo? Find(int networkSceneId)
    {
        var ingame = Global.GameManager.IngameSetting;
        return Global.DataManager.LevelDesignData.GetPortalList(ingame.WorldType, ingame.IngameID, ingame.IngameLevelType)
            .Find(portal => portal._spawner._networkSceneID == networkSceneId);
    }

    /// <summary>Before a refusal, so that the character does not walk on behind the message.</summary>
    public static void StopPlayerMoving()
    {
        Global.AutoMoveManager.StopAutoMove();
        OwnPlayer.Current?.Movement.StopMoving();
        Level.Instance.Live()?.BaseGameMgr.Live()?.PlayerController.Live()?.OnReleaseMovingTouchStick();
    }
}
