/*
 * Exercises popups, tooltips and the loading screen through their visible results, together with
 * the arithmetic behind them. Popups are opened through the manager, filled by their own methods
 * and then given frames to react. The merging of rewards, the height of a list, the room beside a
 * tooltip and the choice of a tip are called directly, with numbers that can be checked by hand.
 */
using System.Numerics;
using DB.game;
using OutGame;

namespace Game.Tests.Ui;

public class PopupTests : UiHost
{
    [Fact]
    public void The_number_pad_types_within_its_bounds()
    {
        var pad = Manager.OpenUI<UINumberPadPopup>(false)!;
        pad.SetValueInfo("Count", 5, 1, 99, true, true, null);
        // The 5 is marked, so 7 replaces it. 73 fits, 732 would pass the maximum of 99 and is
        // refused, and deleting the last digit ends at the minimum of 1, not at 0.
        Type("7", 7);
        Type("3", 73);
        Type("2", 73);
        Type("Back", 7);
        Type("Back", 1);

        pad.SetValueInfo("Count", 50, 10, 99, true, true, null);
        // The 2 lies below the minimum, so 10 is reported, but the typed digit is remembered: the
        // following 5 makes 25, not 105.
        Type("2", 10);
        Type("5", 25);
        pad.SetValueInfo("Count", 37, 0, 99, true, true, null);
        // What is marked is replaced, also when it has become shorter.
        Type("Back", 3);
        // The 3 left of 37 is still marked, so this gives 5 and not 35; after that digits are
        // appended again.
        Type("5", 5);
        Type("1", 51);
        pad.SetValueInfo("Count", 300_000_000, 1, int.MaxValue, true, false, null);
        // Appending 1 would give 3,000,000,001, more than an int can hold, so the number must stay
        // as it is instead of wrapping round.
        Type("1", 300_000_000);

        void Type(string key, int expected)
        {
            Click(pad, "Box/Keys/" + (key == "Back" ? "BtnBack" : "Key" + key));
            Assert.Equal(expected, pad.Number);
        }
    }

    [Fact]
    public void Rewards_of_one_kind_are_counted_together()
    {
        var reward = new RewardInfo
        {
            consumeItems = [Item(5001, 2), Item(5002, 1), Item(5001, 3)],
            costList = [new CostInfo { type = eCostType.Gold, value = 100 }, new CostInfo { type = eCostType.Gold, value = 50 }],
        };
        RewardMerge.Merge(reward);
        // The list is merged in place and keeps the order of first appearance: 5001 gathers 2 + 3
        // = 5 and stays ahead of 5002. Costs are joined by their type in the same way.
        Assert.Equal([(5001, 5), (5002, 1)], reward.consumeItems.Select(item => (item.item_id, item.count)));
        Assert.Equal(150, Assert.Single(reward.costList).value);

        static t_consume_item Item(int id, int count) => new() { item_id = id, count = count };
    }

    [Fact]
    public void Guardians_have_a_light_for_every_grade()
    {
        var popup = Manager.OpenUI<UICommonGuardianRewardPopup>(false)!;
        // These are plain integers, so a state that is missing from the animator would show
        // neither when compiling nor when the popup opens; hence the check of each one.
        int[] lights =
        [
            popup.Anim_Reward_Popup01_Guardian00_Normal, popup.Anim_Reward_Popup01_Guardian01_Blue, popup.Anim_Reward_Popup01_Guardian02_Purple,
            popup.Anim_Reward_Popup01_Guardian03_Gold, popup.Anim_Reward_Popup01_Guardian04_Red,
            popup.Anim_Reward_Popup01_GuardianChange01_Gold, popup.Anim_Reward_Popup01_GuardianChange02_Red,
        ];
        var animator = popup.GetComponent<Animator>()!;
        Assert.All(lights, light => Assert.True(animator.HasState(light)));
        popup.InitRewardList(new RewardInfo());
        Frames(2);
        // A reward without content still gets a light, the white one.
        Assert.True(popup.Transform.Find("Band/Lights/White")!.Owner.Active);
    }

    /// <summary>
    /// With 4 to a row, 110 for a row and 100 around them, 6 rewards need 2 rows: 2 * 110 + 100 =
    /// 320. 16 rewards would need 540 and are cut to the limit of 450.
    /// </summary>
    [Theory]
    [InlineData(6, 320)]
    [InlineData(12, 430)]
    [InlineData(16, 450)]
    public void A_list_of_rewards_grows_by_rows(int count, float height) =>
        Assert.Equal(height, UICommonRewardPopup.HeightFor(count, 4, 110, 100, 450));

    [Fact]
    public void Rewards_close_when_nobody_fills_them_and_wait_when_they_are_bought()
    {
        var empty = Manager.OpenUI<UICommonRewardPopup>(false);
        Frames(1);
        // Compared with == because a destroyed widget equals null there while the variable still
        // holds its object; Assert.Null would look at the reference and fail.
        Assert.True(empty == null);
        var bought = Manager.OpenUI<UICommonRewardPopup>(false)!;
        bought.InitConvertItem(new t_local_item(1), 1);
        Frames(600);
        Assert.True(bought != null);
    }

    /// <summary>
    /// 300 of 1000 is 384 on a width of 1280. That leaves 896 on the farther side, and 876 after
    /// the margin of 20.
    /// </summary>
    [Fact]
    public void A_tooltip_has_the_room_towards_the_farther_edge() =>
        Assert.Equal(876, UITooltipWidget.RoomBeside(300, 1000, 1280, 20), 0.01f);

    /// <summary>It would stand beside something else then.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_is_explained_goes_when_the_wheel_moves_a_list(bool isOverList)
    {
        var rewards = Manager.OpenUI<UICommonRewardPopup>(false)!;
        rewards.InitConvertItem(new t_local_item(1), 1);
        Frames(2);
        Hand.Point(isOverList ? Hand.MiddleOf(rewards, "Band/List") : Vector2.One);
        Manager.OpenBaseTooltip(default, "", "Text");
        Frames(2);
        Assert.NotNull(Manager.GetUI<UITooltipWidget>());
        Hand.TurnWheel(-1);
        Assert.Equal(isOverList, Manager.GetUI<UITooltipWidget>() == null);
    }

    [Fact]
    public void The_loading_screen_stays_when_it_is_asked_for_while_it_goes()
    {
        Manager.OnLoadingProgress(true, eWorldType.Town);
        var screen = Scenes.FindComponents<LoadingWidget>().Single();
        Manager.OnLoadingProgress(false, eWorldType.Town);
        Frames(3);
        // The screen is on its way out at this point. The end of that earlier departure must not
        // switch it off after it has been asked for again.
        Manager.OnLoadingProgress(true, eWorldType.Town);
        Frames(60);
        Assert.True(screen.IsShow && screen.Owner.Active);
        Manager.OnLoadingProgress(false, eWorldType.Town);
        Frames(60);
        // The screen is switched off, not destroyed, so the same object can be read here.
        Assert.False(screen.IsShow || screen.Owner.Active);
    }

    [Fact]
    public void Tips_come_by_their_weight()
    {
        int[] weights = [1, 3, 0];
        var drawn = Enumerable.Range(0, 2000).Select(_ => LoadingWidget.Choose(["a", "b", "c"], row => weights[row[0] - 'a'])).ToLookup(row => row);
        Assert.Empty(drawn["c"]);
        // Weights of 1 and 3 give b three quarters of 2000 draws, about 1500. The bounds lie some
        // ten standard deviations away, so chance does not fail the test.
        Assert.InRange(drawn["b"].Count(), 1300, 1700);
        // With no weight above zero there is nothing to draw, and the result is null.
        Assert.Null(LoadingWidget.Choose(["a"], _ => 0));
    }
}
