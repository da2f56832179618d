namespace Game;

/// <summary>
/// Has plates that would cover those of nearer characters, or what these say, stand above them. Where that would take them too far from
/// their heads, or off the page, they wait until there is room. Who speaks where a nearer one stands or speaks is not heard.
/// </summary>
internal static class PlateCrowd
{
    /// <summary>In heights of a plate.</summary>
    private const float MostLift = 1.6f;

    /// <param name="plates">The farthest first.</param>
    public static void Spread(List<IngameHudWidget> plates)
    {
        for (var i = plates.Count - 1; i >= 0; i--)
        {
            if (plates[i].IsInfoShown) FindRoom(plates, i);
            if (plates[i].IsSpeaking) FindHearing(plates, i);
        }
    }

    private static void FindHearing(List<IngameHudWidget> plates, int index)
    {
        for (var nearer = plates.Count - 1; nearer > index; nearer--)
            if (plates[index].SpeaksOver(plates[nearer])) plates[index].Hush();
    }

    private static void FindRoom(List<IngameHudWidget> plates, int index)
    {
        var plate = plates[index];
        plate.Lift = plate.Headroom;
        for (var nearer = plates.Count - 1; nearer > index; nearer--)
        {
            var other = plates[nearer];
            if (!other.IsInfoShown || !plate.Covers(other)) continue;
            plate.Lift = (plate.Bottom < other.Top ? other.Top : other.Peak) - plate.Foot;
            if (plate.Lift > MostLift * (plate.Top - plate.Bottom) || plate.Top > PlateScreen.HighestPixel)
            {
                plate.GiveWay();
                return;
            }
            // There it may meet one that it was clear of.
            nearer = plates.Count;
        }
    }
}
