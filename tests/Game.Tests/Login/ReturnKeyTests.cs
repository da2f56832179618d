/*
 * Goes from the title to a named character by the Return key; only the name is put into its field
 * directly. PressWhen waits for a button and sixty frames more, then Press strikes the key.
 */
using Engine.Backend.Null;
using Engine.UI;

namespace Game.Tests.Login;

public sealed class ReturnKeyTests : RoadHost
{
    /// <summary>A refused name is told first: the press that opens a message must not answer it.</summary>
    [Fact]
    public void Leads_from_the_title_to_a_named_character()
    {
        PressWhen("BtnStart");
        PressWhen("BtnNext");
        PressWhen("BtnCreate");
        PressWhen("BtnDice");
        Assert.Matches("enter a name", Assert.Single(Messages));
        Frames(30);
        Press();
        FramesUntil(() => Messages is []);
        Scenes.FindComponent<UICreateNickNamePopup>()!.GetComponentInChildren<InputField>()!.Text = "Wick";
        PressWhen("BtnDice");
        FramesUntil(() => Offers("BtnSkip"));
    }

    private void PressWhen(string button)
    {
        FramesUntil(() => Offers(button));
        Frames(60);
        Press();
    }

    private void Press()
    {
        var keys = (NullWindow)Host.Settings.Window;
        keys.Press(Key.Return);
        // Holds the key for two frames and leaves it up for two, so each press is over before the
        // next.
        Frames(2);
        keys.Release(Key.Return);
        Frames(2);
    }
}
