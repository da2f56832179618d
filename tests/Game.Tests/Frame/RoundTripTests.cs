using System.Numerics;
using Engine.UI;
using Game.Tests.World.Towns;
using Service.Tests;
using Xunit.Abstractions;

namespace Game.Tests.Frame;

public sealed class RoundTripTests(ITestOutputHelper output) : ProgramHost("--level", "30")
{
    /// <summary>Music that fades out is gone by then.</summary>
    private const int FramesToSettle = 240;

    /// <summary>Each round goes into the town and is ended by another fatal condition; the first one comes twice, to compare with.</summary>
    [Fact]
    public void Whatever_ends_the_play_leads_back_to_the_version_check_and_leaves_nothing_behind()
    {
        Census? known = null;
        int? knownAssets = null;
        foreach (var (message, end) in (ReadOnlySpan<(int, Action)>)
            [(1015, SignInElsewhere), (1015, SignInElsewhere), (1016, BeKickedOut), (1023, BeAskedToReconnect), (1002, FindNoBattle), (1001, LoseTheService)])
        {
            WaitForSignIn();
            SignIn();
            EnterTown();
            var town = Level.Instance;
            Main.Instance.InGameLogout(EUIScene.CharacterSelect);
            FramesUntil(() => !town);
            EnterTown();
            var inTown = CountObjects();

            end();
            AssertEnded(message);
            if (Service.HasEnded) StartServiceAgain();
            Press("BtnLeft");
            if (known is not null) Global.SoundManager.Play("StepStone", default, Quaternion.Identity, null, true, false);
            FramesUntil(() => Scenes.Active.Name == nameof(EUIScene.AppVerifying));
            // Late news of the session that has ended.
            Main.Instance.ExceptionTransitionScene(1001, true);

            WaitForSignIn();
            Frames(FramesToSettle);
            var now = new Census();
            var assets = CountAssets();
            output.WriteLine($"{message}: {inTown} objects in the town, {CountObjects()} at the sign-in, {assets} assets");
            Assert.Empty(Scenes.FindComponents<QXObject>(includeInactive: true));
            Assert.Empty(now.GrownSince(known ??= now));
            // Chance decides whether the last loading screen keeps a picture of its own.
            Assert.InRange(assets, 0, (knownAssets ??= assets) + 1);
        }
    }

    [Fact]
    public void Who_chooses_another_language_goes_on_learning()
    {
        Preferences.SetInt(TutorialInfoManager.PreferencesKey, 1);
        for (var round = 0; round < 2; round++)
        {
            WaitForSignIn();
            SignIn();
            EnterTown();
            FramesUntil(Global.TutorialManager.IsPlaying);
            Main.Instance.Restart();
            FramesUntil(() => Scenes.Active.Name == nameof(EUIScene.AppVerifying));
        }
    }

    private static OutGame.ClientCallbackOverride_ Pushes => Global.NetworkDevice.GetOutGameServer().Value!.RequestCallBack!;

    private static int CountObjects() => Scenes.FindComponents<Transform>(includeInactive: true).Count;

    /// <summary>Those that something still refers to.</summary>
    private int CountAssets()
    {
        Assets.FreeUnused();
        Frames(2);
        return Assets.Loaded.Count();
    }

    private void SignInElsewhere()
    {
        using var rival = Await(TestClient.SignIn(Service, Account));
        Shown<UIMsgPopupBase>();
    }

    private static void BeKickedOut() => Pushes.KickOut_Callback__!(default!);

    private static void BeAskedToReconnect() => Pushes.RequestReConnect_Callback__!(default!);

    /// <summary>The lobby names a channel, for which the town is left, but nobody lets the player in.</summary>
    private void FindNoBattle()
    {
        var patience = Global.NetworkDevice.Setting.RepeatTimeout;
        Global.NetworkDevice.Setting.RepeatTimeout = TimeSpan.Zero;
        Assert.Null(Await(Main.Instance.RequestMatchAsync(eWorldType.Dungeon, true, 201, 0, false, 0)));
        Global.NetworkDevice.Setting.RepeatTimeout = patience;
    }

    private void LoseTheService() => Service.Kill();

    /// <summary>The player reads why, once, and nothing is connected any more.</summary>
    private void AssertEnded(int message)
    {
        var popup = Shown<UIMsgPopupBase>();
        Main.Instance.ExceptionTransitionScene(1001, true);
        Assert.Contains(popup.Owner.GetComponentsInChildren<TextGraphic>(), label => label.Text == Global.DataManager.GetMessageFromID(message));
        Assert.Single(Scenes.FindComponents<UIMsgPopupBase>());
        Assert.Null(Global.NetworkDevice.GetOutGameServerPrx().Value);
    }
}
