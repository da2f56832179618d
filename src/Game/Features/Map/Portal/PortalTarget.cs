namespace Game;

/// <summary>What portals have in common.</summary>
internal static class PortalTarget
{
    /// <summary>The message of a portal that leads nowhere.</summary>
    public const int NoWay = 2500000;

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
