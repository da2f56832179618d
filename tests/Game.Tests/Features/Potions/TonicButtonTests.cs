/*
 * Plays one run of the program in which a page covers the tonics of the field and the player dies
 * behind it. Opening the page hides them, death closes the page, and they come back after a paid
 * revival.
 */
using Game.Tests.Frame;

namespace Game.Tests.Features.Potions;

public sealed class TonicButtonTests() : ProgramHost("--level", "60", "--quest", "124", "--zone", "1101", "--now", "2026-12-02 20:30")
{
    /// <summary>That page hides the tonics and brings them back, and closes by itself when one falls.</summary>
    [Fact]
    public void Who_falls_behind_the_page_of_the_honour_battles_has_his_tonics_back_when_he_stands_again()
    {
        WaitForSignIn();
        SignIn();
        EnterField();
        var tonics = Global.UIManager.FindChildHUD<UIBuffPotionSettingWidget>(eHUDName.BuffPotionSetting)!;
        Assert.True(tonics.Owner.ActiveSelf);
        var page = Global.UIManager.OpenUIScene<UIPvpHonorScene>()!;
        FramesUntil(() => page.OpenState == EUIOpenState.Opened);
        Assert.False(tonics.Owner.ActiveSelf);
        // Nobody is hurt as he arrives.
        FramesUntil(() =>
        {
            Await(Service.Ask("fell/Hero%20a"));
            return Own.Battle.IsDeathState;
        });
        FramesUntil(() => !page);
        Frames(2);
        // The page is gone by now, but the tonics stay hidden as long as the player lies.
        Assert.False(tonics.Owner.ActiveSelf);
        Await(Service.Ask("money/Hero%20a/BonusCash/1000"));
        // The revival is paid in cash, so the money has to arrive before it is asked for.
        FramesUntil(static () => !Global.UIManager.IsNetworkCommunicationProgress());
        Assert.True(Await(Own.Battle.SendRevive(isCash: true)));
        FramesUntil(static () => !Own.Battle.IsDeathState);
        Frames(2);
        Assert.True(tonics.Owner.ActiveSelf);
    }
}
