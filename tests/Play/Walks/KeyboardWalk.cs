/*
 * Goes from the title into the town and out of the game with keys alone; nothing is clicked.
 * Answer and LookInto wait for a control or window to stand before they press the next key, since
 * a key pressed too early would reach whatever was shown before.
 */
using Play.Driver;

namespace Play.Walks;

public sealed class KeyboardWalk
{
    /// <summary>Return goes on and Escape goes back, from the title into the town, through its windows and out of the game.</summary>
    [Fact]
    public void TheGameCanBeBegunAndLeftWithoutAMouse()
    {
        using var game = new RunningGame();
        Answer("BtnStart");
        Answer("BtnRight");
        Answer("BtnNext");
        Answer("BtnCreate");
        game.WaitUntilItStands("BtnDice");
        game.Press("Tab");
        game.Type("wick7");
        // Return would send whatever the field holds, so the whole name has to be seen first.
        game.WaitFor("wick7");
        game.Press("Return");
        game.WaitUntilItStands("BtnSkip");
        game.Press("Escape");
        game.WaitUntilItStands("Stick");

        LookInto("m", "UIExpandMap");
        LookInto("b", "UIInventoryEquipPage");
        LookInto("o", "UIQuickMenuPage");
        // No window is open now, so Escape asks about leaving, and Return says yes.
        game.Press("Escape");
        game.WaitUntilItStands("BtnRight");
        game.QuitWithKey("Return");

        void Answer(string button)
        {
            game.WaitUntilItStands(button);
            game.Press("Return");
        }

        void LookInto(string key, string window)
        {
            game.Press(key);
            game.WaitUntilItStands(window);
            game.Press("Escape");
            // The next key may only come once this window is gone.
            game.WaitUntil(() => !game.Shows(window));
        }
    }
}
