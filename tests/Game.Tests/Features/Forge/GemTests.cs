/*
 * Plays the gem-combining page in a program that has signed in and entered the town, and checks
 * what button presses do to the gem counts and the chosen slot. Gems come from a request to the
 * service, so each test waits until the player's own record shows them before it opens the page.
 */
using DB;
using Engine.UI;
using Game.Tests.Frame;

namespace Game.Tests.Features.Forge;

public sealed class GemTests() : ProgramHost("--level", "22")
{
    private const int Ember = 360001, Tidestone = 360011;

    /// <summary>When the gems of one kind run out, others take their place under the same button.</summary>
    [Fact]
    public void A_press_that_comes_too_late_for_the_last_gems_leaves_the_next_ones_alone()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        foreach (var gem in (int[])[Ember, Tidestone]) Await(Service.Ask($"give/Hero%20a/{gem}/3"));
        FramesUntil(static () => Count(Tidestone) == 3);
        var bench = UIForgePage.OpenContent<UIItemGemCompose>()!;
        Frames(20);
        var combine = bench.Owner.GetComponentsInChildren<Button>().Single(static button => button.Name == "BtnPay");
        combine.OnClick.Invoke();
        // Three gems go in one press, from 3 to 0, and the answer must have arrived before the
        // late press is tried.
        FramesUntil(static () => Count(Ember) == 0 && !Global.UIManager.IsNetworkCommunicationProgress());
        Frames(13);
        // By now the Tidestones lie under the same button, so acting on this press would spend
        // them.
        combine.OnClick.Invoke();
        Frames(10);
        FramesUntil(static () => !Global.UIManager.IsNetworkCommunicationProgress());
        Assert.Equal(3, Count(Tidestone));
        // A later press counts again, which shows the button was only held back for a while.
        combine.OnClick.Invoke();
        FramesUntil(static () => Count(Tidestone) == 0);
        AssertNothingWentWrong();
    }

    [Fact]
    public void A_press_on_the_chosen_gem_takes_it_back()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        Await(Service.Ask($"give/Hero%20a/{Ember}/3"));
        FramesUntil(static () => Count(Ember) == 3);
        var bench = UIForgePage.OpenContent<UIItemGemCompose>()!;
        Frames(20);
        var chosen = bench.Transform.Find("Parts/Bench/Chosen")!;
        Assert.True(chosen.Owner.Active);
        chosen.Find("Way/From/Slot")!.Owner.GetComponentInChildren<Button>()!.OnClick.Invoke();
        Frames(2);
        Assert.False(chosen.Owner.Active);
    }

    private static int Count(int gem) => RecordHost.Player.GetItemCountByStorage(gem);
}
