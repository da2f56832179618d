namespace Game;

/// <summary>
/// Has plates that would cover those of nearer characters stand above these. Where that would take them too far from their heads, they
/// wait until there is room.
/// </summary>
internal static class PlateCrowd
{
    /// <summary>In heights of a plate.</summary>
    private const float MostLift = 1.6f;

    /// <param name="plates">The farthest first.</param>
    public static void Spread(List<IngameHudWidget> plates)
    {
        for (var i = plates.Count - 1; i >= 0; i--)
            if (plates[i].IsInfoShown) FindRoom(plates, i);
    }

    private static void FindRoom(List<IngameHudWidget> plates, int index)
    {
        var plate = plates[index];
        plate.Lift = 0;
        for (var nearer = plates.Count - 1; nearer > index; nearer--)
        {
            var other = plates[nearer];
            if (!other.IsInfoShown || !plate.Covers(other)) continue;
            plate.Lift = other.Top - plate.Foot;
            if (plate.Lift > MostLift * (plate.Top - plate.Bottom))
            {
                plate.GiveWay();
                return;
            }
            // There it may meet one that it was clear of.
            nearer = plates.Count;
        }
    }
}
