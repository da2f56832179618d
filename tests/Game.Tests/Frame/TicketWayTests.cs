using System.Numerics;
using MultiGame;

namespace Game.Tests.Frame;

/// <summary>No gate leads to Bell Rock: one comes there by ticket alone.</summary>
public sealed class TicketWayTests() : ProgramHost("--level", "30", "--quest", "124", "--now", "2026-12-02 20:30")
{
    private const int BellRock = 1103, Ticket = 350001;

    [Fact]
    public void Who_goes_there_for_a_monster_walks_to_it_when_he_has_arrived()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        Await(Service.Ask($"give/Hero%20a/{Ticket}/1"));
        FramesUntil(static () => DB.RecordHost.Player.consume_inventory.Exists(static item => item.item_id == Ticket));
        var monster = Global.DataManager.LevelDesignData.GetSpawnerList(eWorldType.HuntingField, BellRock, -1, eObjectType.MONSTER)[0]._tblID;
        Global.AutoMoveManager.SetAutoMoveToMonster(monster, BellRock, null);
        Press("BtnTicket");
        // He sets out after a second by the clock, while he is being taken away.
        for (; !Global.AutoMoveManager.IsAutoMove; Frames(1)) Thread.Sleep(16);
        FramesUntil(static () => Global.GameManager.IngameSetting.IngameID == BellRock && OwnPlayer.Current && !Global.IsTransitionScene && !Global.UIManager.IsLoadingProgress());
        Assert.False(Global.UIManager.IsAsking);
        var place = Own.GetPosition();
        Frames(60);
        Assert.True(Global.AutoMoveManager.IsAutoMove && Vector3.Distance(place, Own.GetPosition()) > 1);
    }
}
