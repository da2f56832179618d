using Engine.UI;

namespace Game.Tests.Wandering;

/// <summary>Does a page look as before when the shop has lain over it?</summary>
internal static class Pages
{
    private const int PartsTold = 6;

    /// <summary>What may look otherwise, and why.</summary>
    private static readonly (string Part, string Why)[] s_exceptions =
    [
        ("/Costs/", "A character that fights by itself earns meanwhile."),
        ("/Hover", "The pointer has gone elsewhere."),
        ("/Caret", "It blinks, and whoever comes back writes no more."),
        ("/Reveal/Burst", "It pulses."),
        ("/GuardianRunner/Place", "Runners pass each other."),
        ("/Badge", "What is new is marked until it was seen."),
    ];

    public static List<string> LookIntoShop(Wanderer player)
    {
        var screens = Global.UIManager;
        if (screens.GetCurScene().Live() is not UIScene page || page is UIIngameScene or UIShopScene || screens.HasMsgPopup || !Level.Instance.Live()) return [];
        var name = page.GetType().Name;
        var (day, things) = (Global.TimeManager.todayDateTime, CountThings());
        // What is worked on gets done.
        var changes = Scenes.FindComponent<ForgeContentWidget>() is { isForgeLocked: true };
        // So does a barter, whose result lies still for so long that it seems to stay.
        changes |= page is UIItemConvertScene && page.Transform.Find("Body/Content/Parts/Bench/Chosen/Foot/BtnStop") is { Owner.Active: true };
        // The anvil takes over what its blows have made of a piece when their result closes, which hides it until then.
        changes |= screens.GetUI<UIItemEnchantResultWidget>().Live() is not null;
        // A draw that another screen interrupts offers at once what it would have offered after its show.
        changes |= page is UICostumeGachaResultPage && page.Transform.Find("Body/Content/Foot/Choice") is { Owner.Active: false };
        // A film goes on behind the shop.
        changes |= page is UISkipScene or UIBossAppear;
        // A press beside an open list closes it, also the one that leads to the shop.
        Scenes.FindComponent<TradeChoices>()?.Close();
        // A busy service may still owe the page an answer for which nobody waits.
        player.AskService("people/{0}");
        var before = player.Settle(page);
        // Whoever is looked at by now stood among the others, and goes back.
        changes |= screens.GetUI<UIOtherCharacterProfilePage>().Live() is not null;
        // It may have closed by itself, as a result does.
        if (screens.GetCurScene() != page || !screens.OpenUIScene<UIShopScene>()) return [];
        player.Frames(40);
        screens.CloseScene(false, false);
        if (page && screens.GetCurScene() != page) return [$"The shop does not lead back to {name}"];
        var after = player.Settle(page);
        // A walk that arrives, a fall or a film closes what is open, also while it settles.
        // A character that fights by itself finds things.
        // The game may notice a midnight a second late, when a page that one comes back to shows the new day already.
        if (!page || changes || NetworkDevice.Now.Date != day || CountThings() != things) return [];
        var parts = after.OtherThan(before).Where(part => !Array.Exists(s_exceptions, exception => part.Contains(exception.Part)) && !IsSeenByNow(page, part)).ToArray();
        // A race has begun or ended meanwhile.
        if (page is UIGuardianFestival && Array.Exists(parts, static part => part.StartsWith("/Body/Content/Top/"))) return [];
        return parts.Length == 0 ? [] : [$"After a look into the shop {name} looks otherwise at {parts[0].Split(':')[0]}\n  {string.Join("\n  ", parts.Take(PartsTold))}"];
    }

    /// <summary>What is new among friends keeps its dot while the player looks at it, and has been seen once he goes elsewhere, also to the shop.</summary>
    private static bool IsSeenByNow(UIScene page, string part) =>
        page is UIFriendPage && part.Split("/Dot: nothing ") is [var tab, _] && page.Transform.Find(tab[1..])?.GetComponent<Toggle>() is { IsOn: true };

    private static int CountThings() => DB.RecordHost.Player.inventory.Count + DB.RecordHost.Player.consume_inventory.Sum(static stack => (int)stack.count);
}
