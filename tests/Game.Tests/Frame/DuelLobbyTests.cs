using Game.Tests.Ui;

namespace Game.Tests.Frame;

/// <summary>Before a crimson duel, beside a service that answers when it does.</summary>
public sealed class DuelLobbyTests() : ProgramHost("--level", "60", "--quest", "124")
{
    [Fact]
    public void The_last_duels_open_once_however_quickly_they_are_asked_for()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        var lobby = Global.UIManager.OpenUIScene<UIPVPCrimsonBattleScene>()!;
        Frames(30);
        FramesUntil(static () => !Global.UIManager.IsNetworkCommunicationProgress());
        var last = Hand.MiddleOf(lobby, "Body/Plan/Lists/BtnLast");
        Hand.Click(last);
        Hand.Click(last);
        FramesUntil(static () => Scenes.FindComponent<UIPVPCrimsonWarRecord>());
        // The other one would come a moment later.
        Thread.Sleep(200);
        Frames(30);
        Assert.Single(Scenes.FindComponents<UIPVPCrimsonWarRecord>());
    }
}
