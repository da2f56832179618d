namespace Game.Tests.Wandering;

/// <summary>Leaves out presses as long as the finding stays.</summary>
internal static class Shortener
{
    private const int MostTries = 24;

    /// <summary>The same finding when it does not come back in another play.</summary>
    public static Finding Shorten(Finding finding)
    {
        var tries = 0;
        // Mostly the last stretch has brought it about.
        List<Press> needed = [.. finding.Presses.TakeLast(finding.Last)];
        if (!ComesBack(needed) && !ComesBack(needed = finding.Presses)) return finding;
        for (var size = (needed.Count + 1) / 2; size > 0; size /= 2)
        {
            for (var start = 0; start < needed.Count && tries < MostTries;)
            {
                List<Press> fewer = [.. needed.Take(start), .. needed.Skip(start + size)];
                if (ComesBack(fewer)) needed = fewer;
                else start += size;
            }
        }
        return finding with { Presses = needed, Last = needed.Count };

        bool ComesBack(List<Press> presses)
        {
            tries++;
            using var player = new Wanderer(finding.Beginning, finding.Seed);
            return player.Repeat(presses).Exists(what => Finding.KindOf(what) == finding.Kind);
        }
    }
}
