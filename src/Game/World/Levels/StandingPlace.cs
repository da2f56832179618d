namespace Game;

/// <summary>Finds ground for a character where the level's design, or whoever read it, knew none.</summary>
internal static class StandingPlace
{
    private const float Near = 2;
    private const float Far = 200;

    /// <summary>False when something was wrong: the level has no design, or the character had to be put elsewhere.</summary>
    public static bool Ensure(Commander character)
    {
        var ingame = Global.GameManager.IngameSetting;
        if (!ingame.World.IsZone) return true;
        var place = character.Transform.Position;
        var isDesigned = Global.DataManager.LevelDesignData.GetSpawnPostion(ingame.WorldType, ingame.IngameID, 0, out var arrival);
        if (Scenes.Active.Navigation is null || Navigation.Nearest(place, Near, out _)) return isDesigned;

        Log.Error($"Nobody can stand at {place} in zone {ingame.IngameID}.");
        if (isDesigned && Navigation.Nearest(arrival, Near, out var ground) || Navigation.Nearest(place, Far, out ground)) character.SetPosition(ground);
        return false;
    }
}
