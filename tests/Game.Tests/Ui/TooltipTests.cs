/*
 * Checks on a running map that an open item tooltip leaves the keyboard to the game and to the
 * page below it. One test outlives the window that the tooltip was opened over and then walks; the
 * other opens and closes a page with the same key.
 */
using System.Numerics;
using Engine.Backend.Null;
using Game.Tests.Features.Map;
using OutGame;

namespace Game.Tests.Ui;

/// <summary>What explains a thing keeps no key from what lies below it.</summary>
public sealed class TooltipTests : MapHost
{
    private static UIManager Screens => Global.UIManager;

    [Fact]
    public void Who_still_reads_what_he_was_given_when_its_window_has_gone_can_walk()
    {
        var rewards = Screens.OpenUI<UICommonRewardPopup>(false)!;
        rewards.InitAttendanceCost(eCostType.Gold, 100);
        Screens.OpenItemTooltip(default, eCostType.Gold);
        // The popup closes by itself after a while, and the tooltip has to outlast it for the walk
        // below to prove anything.
        FramesUntil(() => rewards == null);
        Frames(2);
        Assert.NotNull(Screens.GetUI<UIItemToolTipWidget>());
        var (window, place) = ((NullWindow)Host.Settings.Window, Own.GetPosition());
        window.Press(Key.W);
        Frames(20);
        window.Release(Key.W);
        Assert.True(Vector3.Distance(place, Own.GetPosition()) > 0.2f);
    }

    [Theory]
    [InlineData(Key.K, nameof(UISkillPage))]
    [InlineData(Key.C, nameof(UIInventoryCharPage))]
    public void A_page_closes_by_its_key_with_all_that_it_explains(Key key, string page)
    {
        Hand.Press(key);
        Frames(20);
        Assert.NotNull(Screens.GetUI(page));
        Screens.OpenItemTooltip(default, eCostType.Gold);
        Frames(2);
        // With the tooltip open, this press must still reach the page, and closing the page must
        // take the tooltip along.
        Hand.Press(key);
        Frames(20);
        Assert.Equal((true, true), (Screens.GetUI(page) == null, Screens.GetUI<UIItemToolTipWidget>() == null));
    }
}
