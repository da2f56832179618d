/*
 * Opens the challenge tower's lobby with the shipped tables and expects one image below "Monsters"
 * for each monster its random entries name.
 */
using DB;
using DB.game;
using Engine.UI;
using Game.Tests.Ui;
using Game.Tests.World.Commanders;
using TBL.PveChallengeTower;

namespace Game.Tests.Features.Challenge;

public sealed class TowerLobbyTests : UiHost
{
    [Fact]
    public void Whoever_goes_up_sees_before_everybody_who_may_wait_there()
    {
        Data.GameTables.Open(ShippedContent, FramesUntil);
        Finish(Meadow.ReadTables());
        var lobby = Manager.OpenUI<UIChallengeTowerLobbyScene>(false)!;
        Frames(2);
        // Ids of zero and below are left out, and a monster named by several entries counts once.
        var monsters = RandomEntry.Array_.SelectMany(static entry => entry.MonsterID).Where(static id => id > 0).Distinct();
        Assert.Equal(monsters.Count(), lobby.Transform.FindBelow("Monsters")!.Owner.GetComponentsInChildren<Image>().Count);
    }
}
