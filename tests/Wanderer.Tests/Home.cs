using System.Numerics;

namespace Game.Tests.Wandering;

/// <summary>Does the player come home: to a world in which his character walks?</summary>
internal static class Home
{
    private const int MostTries = 150;

    public static bool IsLost(Wanderer player) => !IsThere;

    public static List<string> Ask(Wanderer player)
    {
        var tries = new Random(1);
        var way = new List<string>();
        for (var i = 0; i < MostTries; i++)
        {
            player.WaitForAnswers();
            if (Wanderer.IsOutside) player.ComeIn();
            if (IsThere && Walks(player)) return [];
            way.Add(GoOn(player, tries));
            player.Frames(30);
        }
        return [$"Nobody comes home from {Global.UIManager.GetCurScene().Live()?.GetType().Name ?? "the world"} in {Global.GameManager.IngameSetting.WorldType}\n  tried: {string.Join(", ", way.TakeLast(20))}"];
    }

    private static bool IsThere =>
        Level.Instance.Live() && !Global.UIManager.HasMsgPopup && Global.UIManager.GetCurScene().Live() is null or UIIngameScene && OwnPlayer.Current.Live() is { Battle.IsDeathState: false };

    /// <summary>Escape closes what is open; what still lies there is answered.</summary>
    private static string GoOn(Wanderer player, Random tries)
    {
        string[] seen = [.. Eyes.Look().Keys];
        if (tries.Next(2) == 0 || seen.Length == 0)
        {
            player.Hand.Keep(Key.Escape, 3);
            return "Escape";
        }
        var name = seen[tries.Next(seen.Length)];
        player.Hand.Do(new Press(PressKind.Click, name, 0));
        return name;
    }

    private static bool Walks(Wanderer player)
    {
        foreach (var key in (ReadOnlySpan<Key>)[Key.W, Key.S, Key.A, Key.D])
        {
            if (OwnPlayer.Current.Live() is not { } hero) return false;
            var place = hero.Transform.Position;
            player.Hand.Keep(key, 30);
            if (hero && Vector3.Distance(place, hero.Transform.Position) > 0.5f) return true;
        }
        return false;
    }
}
