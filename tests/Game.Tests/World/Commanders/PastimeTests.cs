/*
 * Watches one person of a town through ninety seconds of game time and judges his conduct by the
 * places he was seen at. Watch prepares the row, the zone and the route before he enters, then
 * notes his place after every frame. A test may pass a callback to interfere while he walks.
 */
using System.Numerics;
using LevelDesign;
using Protocol.Tests.Tables;
using TBL.NPCTable;

namespace Game.Tests.World.Commanders;

/// <summary>How the people of a town pass their time.</summary>
public sealed class PastimeTests : CharacterHost
{
    private const int Zone = 1001, Route = 7, SecondsOfWatching = 90, Hurry = 8;

    [Theory]
    [InlineData("RoamingType=Patrol RoamingRouteID=7", true)]
    [InlineData("RoamingType=Patrol RoamingRouteID=8", false)]
    // Whose neighbourhood is smaller may by chance stay near his home all the time.
    [InlineData("RoamingType=Roaming RoamingRadius=12", true)]
    [InlineData("RoamingType=None", false)]
    public void Those_stroll_whose_rows_say_so(string conduct, bool strolls)
    {
        var places = Watch(conduct);
        // He enters at the origin, so the length of a place is his distance from home. Route 8 is
        // not among the level's routes, and he stays.
        Assert.Equal(strolls, places.Exists(place => place.Length() > 3));
        Assert.All(places, place => Assert.InRange(place.Y, -0.1f, 0.1f));
        Assert.DoesNotContain(Logged, entry => entry.Kind == LogKind.Exception);
    }

    [Fact]
    public void A_route_leads_there_and_back()
    {
        var places = Watch($"RoamingType=Patrol RoamingRouteID={Route}");
        var there = places.FindIndex(place => place.X > 5);
        Assert.True(there > 0, "The walker never came to the end of the route.");
        // Searched only from the first place beyond 5, so that the start of the walk does not
        // count as the return.
        Assert.Contains(places[there..], place => place.X < 3);
        Assert.All(places, place => Assert.InRange(place.Z, -1, 1));
    }

    [Fact]
    public void Who_is_looked_for_at_home_comes_back_and_stays()
    {
        const int Patience = 80;
        // Once he has passed 5 the flag stays on, also when he walks back.
        var places = Watch($"RoamingType=Patrol RoamingRouteID={Route}", place => Global.AutoMoveManager.IsAutoMove |= place.X > 5);
        var called = places.FindIndex(place => place.X > 5);
        // Leaves at least one place after the patience of 80 frames, since a check over an empty
        // list would pass. At eightfold speed they are nearly eleven seconds.
        Assert.InRange(called, 1, places.Count - Patience - 1);
        Assert.All(places[(called + Patience)..], place => Assert.InRange(place.Length(), 0, 3));
    }

    /// <summary>The places of somebody over a while.</summary>
    private List<Vector3> Watch(string conduct, Action<Vector3>? look = null)
    {
        Rows.Set<NPC>($"NPCID=1 MonsterID=9000 Resource_Path_ID=304 {conduct}");
        Global.GameManager.IngameSetting.IngameID = Zone;
        var meadow = new Meadow();
        var levels = Global.DataManager.LevelDesignData;
        levels.GetLDGroup(eWorldType.Town, Zone, 0)!._nodeRoamings = [new LDNodeRoaming(Route, [Vector3.Zero, new Vector3(8, 0, 0)])];
        var walker = meadow.Enter<NonPlayer>(meadow.PersonOf(1));
        var places = new List<Vector3>();
        Clock.TimeScale = Hurry;
        // 90 * 60 / 8 gives 675 frames, each of them worth eight ordinary ones.
        for (var frame = 0; frame < SecondsOfWatching * 60 / Hurry; frame++)
        {
            Frames(1);
            places.Add(walker.TF.Position);
            look?.Invoke(walker.TF.Position);
        }
        Clock.TimeScale = 1;
        return places;
    }
}
