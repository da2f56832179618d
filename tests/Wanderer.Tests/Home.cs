using System.Numerics;

namespace Game.Tests.Wandering;

/// <summary>Does the player come home: to a world in which his character walks, strikes where there is something to strike, and has a bag?</summary>
internal static class Home
{
    private const int MostTries = 150, QuickTries = 20, Rest = 30;

    /// <summary>
    /// Some ways open by the clock: a party sets out after four seconds, and a duel's result comes two after its end. Frames run faster here, and all
    /// tries would be over by then.
    /// </summary>
    private static readonly TimeSpan s_pause = TimeSpan.FromSeconds(0.1);

    public static bool IsLost => !IsThere;

    public static List<string> Ask(Wanderer player)
    {
        var tries = new Random(1);
        var way = new List<string>();
        for (var i = 0; i < MostTries; i++)
        {
            if (i >= QuickTries) Thread.Sleep(s_pause);
            player.WaitForAnswers();
            if (Wanderer.IsOutside) player.ComeIn();
            if (IsThere && Walks(player) && Strikes(player) && OpensBag(player)) return [];
            way.Add(GoOn(player, tries));
        }
        var hero = OwnPlayer.Current.Live();
        var state = hero == null ? "nobody is there" : hero.Battle.IsDeathState ? "he has fallen" : $"told {hero.Battle.WhyNotWalk()}";
        return [$"Nobody comes home from {Global.UIManager.GetCurScene().Live()?.GetType().Name ?? "the world"} in {World}, {state}\n  tried: {string.Join(", ", way.TakeLast(20))}"];
    }

    private static bool IsThere =>
        Level.Instance.Live() && !Global.UIManager.HasMsgPopup && Global.UIManager.GetCurScene().Live() is null or UIIngameScene && OwnPlayer.Current.Live() is { Battle.IsDeathState: false };

    /// <summary>Escape closes what is open; what still lies there is answered.</summary>
    private static string GoOn(Wanderer player, Random tries)
    {
        string[] seen = [.. Eyes.Look().Keys];
        var press = tries.Next(10) switch
        {
            < 5 => new Press(PressKind.Key, $"{Key.Escape}", Rest),
            _ when seen.Length == 0 => new Press(PressKind.Key, $"{Key.Return}", Rest),
            // What saves power ends with a slider.
            5 or 6 => new Press(PressKind.Drag, Lot.Any<string>(tries, seen), Rest),
            _ => new Press(PressKind.Click, Lot.Any<string>(tries, seen), Rest),
        };
        player.Do(press);
        return press.What;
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

    private static bool Strikes(Wanderer player)
    {
        if (World is not (eWorldType.HuntingField or eWorldType.Dungeon or eWorldType.Raid or eWorldType.ChallengeTower or eWorldType.Velmarch)) return true;
        var hasStruck = false;
        player.Hand.Keep(Key.Space, 40, () => hasStruck |= OwnPlayer.Current.Live()?.IsOnState(QXComponent.AttackState) == true);
        return hasStruck;
    }

    private static bool OpensBag(Wanderer player)
    {
        if (World is not (eWorldType.Town or eWorldType.HuntingField)) return true;
        // The same key closes it.
        for (var i = 0; i < 2; i++)
        {
            player.Hand.Keep(Key.B, 4);
            player.Frames(30);
            if (!Global.UIManager.GetUI<UIInventoryEquipPage>().Live()) continue;
            player.Hand.Keep(Key.B, 4);
            player.Frames(30);
            return true;
        }
        return false;
    }

    private static eWorldType World => Global.GameManager.IngameSetting.WorldType;
}
