/*
 * Repeats clicks and key presses within a few frames and checks that the second one does nothing,
 * then waits 30 frames and checks that the same input works again. That last step matters, as it
 * shows the input was held back only for a while and had been aimed correctly. Number pads serve
 * as the source for clicks and the return key, a skip scene for the back key.
 */
using System.Collections;

namespace Game.Tests.Ui;

/// <summary>Whoever clicks twice where once was enough.</summary>
public sealed class DoubleClickTests : UiHost
{
    /// <summary>A service on the same machine answers long before the second click.</summary>
    [Fact]
    public void What_was_answered_is_not_asked_again()
    {
        var (pad, asked) = (Manager.OpenUI<UINumberPadPopup>(false)!, 0);
        pad.SetValueInfo("How many?", 1, 1, 9, true, true, _ =>
        {
            asked++;
            // Opens and ends the communication at once, as a request would whose answer has
            // already come.
            new NetworkCommunicationWidgetHelper(true, null).Dispose();
        });
        Frames(2);
        var confirm = Hand.MiddleOf(pad, "Box/BtnConfirm");
        Hand.Click(confirm);
        Frames(2);
        // The pad is still open and takes no second confirmation yet, so the count stays at 1
        // until the 30 frames below have passed.
        Hand.Click(confirm);
        Assert.Equal(1, asked);
        Frames(30);
        Hand.Click(confirm);
        Assert.Equal(2, asked);
    }

    [Fact]
    public void A_result_is_not_closed_by_the_click_that_follows_its_request()
    {
        var (pad, key) = (Manager.OpenUI<UINumberPadPopup>(false)!, "Box/BtnConfirm");
        UICommonRewardPopup? result = null;
        pad.SetValueInfo("How many?", 1, 1, 9, true, true, _ =>
        {
            result = Manager.OpenUI<UICommonRewardPopup>(false)!;
            // However long it takes to come up, nobody has seen it before.
            Thread.Sleep(600);
            // Keeps the popup from closing by itself, so that only a click can be the reason it
            // goes.
            result.AutoCloseTime = 100;
            result.InitRewardList(new OutGame.RewardInfo { costList = [new OutGame.CostInfo { type = eCostType.Gold, value = 5 }] });
        });
        Frames(2);
        var confirm = Hand.MiddleOf(pad, key);
        Hand.Click(confirm);
        Frames(1);
        // Same place as before, but the result has come up in the meantime and must survive this
        // click.
        Hand.Click(confirm);
        Frames(2);
        Assert.True(result != null);
        Frames(30);
        Hand.Click(confirm);
        Frames(2);
        // The variable still holds the popup; a closed one compares equal to null. Assert.Null
        // would look at the reference and fail.
        Assert.True(result == null);
    }

    /// <summary>The second press would agree to what nobody has read.</summary>
    [Fact]
    public void A_question_is_not_answered_by_the_return_key_that_brought_it_up()
    {
        var (pad, agreed) = (Manager.OpenUI<UINumberPadPopup>(false)!, 0);
        // Return confirms the pad, which brings up a question that the same key would accept.
        pad.SetValueInfo("How many?", 1, 1, 9, true, true, _ => Manager.OpenMsgPopup(1, () => agreed++));
        Frames(30);
        Hand.Press(Key.Return);
        Frames(6);
        Assert.True(Manager.HasMsgPopup);
        // Six frames after the question was asked for, this press must not count as agreement.
        Hand.Press(Key.Return);
        Assert.Equal(0, agreed);
        Frames(30);
        Hand.Press(Key.Return);
        Assert.Equal(1, agreed);
    }

    [Fact]
    public void Two_quick_presses_of_the_back_key_that_skip_something_do_not_ask_whether_to_quit()
    {
        Manager.OpenUIScene<UIIngameScene>();
        // Lies over the ingame scene, so once it is skipped the next back key reaches the scene
        // below, which answers with the question whether to quit.
        Manager.OpenUIScene<UISkipScene>()!.Init(static _ => { });
        Frames(30);
        Hand.Press(Key.Escape);
        Frames(4);
        Hand.Press(Key.Escape);
        Frames(4);
        Assert.False(Manager.HasMsgPopup);
        Frames(30);
        Hand.Press(Key.Escape);
        Frames(4);
        Assert.True(Manager.HasMsgPopup);
    }

    /// <summary>Whoever skips a film with two quick presses would never see the window that follows it.</summary>
    [Fact]
    public void A_window_is_not_closed_by_the_back_key_that_brought_it_up()
    {
        UINoticePopup? next = null;
        Manager.OpenUIScene<UIIngameScene>();
        Manager.OpenUIScene<UISkipScene>()!.Init(_ => Global.StartRoutine(Follow()));
        Frames(30);
        Hand.Press(Key.Escape);
        Frames(4);
        // By now the notice may already be up, four frames after the skip; it has to stay open
        // until the later press.
        Hand.Press(Key.Escape);
        Frames(30);
        Assert.True(next != null);
        Hand.Press(Key.Escape);
        Frames(30);
        Assert.True(next == null);

        IEnumerator Follow()
        {
            // Lets the skip finish first, so the notice opens after the callback has returned and
            // not from inside it.
            yield return null;
            next = Manager.OpenUI<UINoticePopup>(false);
        }
    }
}
