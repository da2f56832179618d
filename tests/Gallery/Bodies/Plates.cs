/*
 * Fills a meadow with people at growing distances, a friend, a monster and the player's own
 * character, to show what hangs over their heads. Townsfolk.Begin has to come first, as it opens
 * the interface in which the plates are then looked up.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Tests.World.Commanders;

namespace Gallery.Bodies;

[Exhibit("plates", "Twenty people of the town and some players, near and far: names, titles, speech and gauges")]
internal static class Plates
{
    private const int FirstPerson = 1001, People = 20, TideCrab = 2001;

    public static void Build(Stage stage)
    {
        var meadow = Townsfolk.Begin(stage);
        var own = meadow.EnterOwn(eCharacterClassType.Varnoth, new Vector3(0, 0, -1), yaw: 10);
        // The sine throws people left and right while the spread grows from 2 to 8.65 and the
        // depth from 1 to 18.1, so plates are seen at many sizes.
        for (var i = 0; i < People; i++)
            meadow.Enter<NonPlayer>(meadow.PersonOf(FirstPerson + i, new Vector3(MathF.Sin(i * 2.4f) * (2 + i * 0.35f), 0, 1 + i * 0.9f), yaw: 180 + i * 17));
        var friend = meadow.Enter<Player>(meadow.PlayerOf(eCharacterClassType.Quenlor, new Vector3(-2.6f, 0, 0.4f), yaw: 160, outfit: 2));
        var crab = meadow.Enter<Monster>(meadow.MonsterOf(TideCrab, new Vector3(2.4f, 0, -0.4f), yaw: 200));
        var plates = Global.UIManager.FindChildHUD<IngameHudManagerWidget>(eHUDName.ObjectHUD)!;
        foreach (var shown in new Commander[] { friend, crab })
        {
            plates.ShowDisplayName(shown, true);
            plates.ShowHpGauge(shown, true);
        }
        friend.Battle.SetShieldPoint(2, 3);
        plates.ShowBubble(own, "Does anybody know whose crab this is?", 600);
    }
}
