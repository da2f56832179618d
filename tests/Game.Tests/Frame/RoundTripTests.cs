using Game.Tests.World.Towns;
using Service.Tests;
using Xunit.Abstractions;

namespace Game.Tests.Frame;

public sealed class RoundTripTests(ITestOutputHelper output) : ProgramHost
{
    /// <summary>Music that fades out is gone by then.</summary>
    private const int FramesToSettle = 240;

    [Fact]
    public void From_the_version_check_into_the_town_and_back_nothing_is_left_behind()
    {
        Census? known = null;
        for (var round = 1; round <= 3; round++)
        {
            WaitForSignIn();
            SignIn();
            EnterTown();
            var town = Level.Instance;
            Main.Instance.InGameLogout(EUIScene.CharacterSelect);
            FramesUntil(() => !town);
            EnterTown();
            var inTown = CountObjects();
            BeThrownOut();

            WaitForSignIn();
            Frames(FramesToSettle);
            output.WriteLine($"round {round}: {inTown} objects in the town, {CountObjects()} at the sign-in");
            Assert.Empty(Scenes.FindComponents<QXObject>(includeInactive: true));
            var now = new Census();
            Assert.Empty(now.GrownSince(known ??= now));
        }
        AssertNothingWentWrong();
    }

    private static int CountObjects() => Scenes.FindComponents<Transform>(includeInactive: true).Count;

    private void BeThrownOut()
    {
        using var rival = Await(TestClient.SignIn(Service, Account));
        var popup = Shown<UIMsgPopupBase>();
        Assert.Contains(popup.Owner.GetComponentsInChildren<Engine.UI.TextGraphic>(), label => label.Text == Global.DataManager.GetMessageFromID(1015));
        Assert.Null(Global.NetworkDevice.GetOutGameServerPrx().Value);
        Press("BtnLeft");
        FramesUntil(() => Scenes.Active.Name == nameof(EUIScene.AppVerifying));
    }
}
