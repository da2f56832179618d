/*
 * Switches the language while the program runs and checks that a popup follows at once, and the
 * title, text lookups and character names after Restart. It then checks that the start button is
 * out of reach while the network is busy.
 */
using Engine.UI;
using TBL.PlayerTable;
using UIExtension;

namespace Game.Tests.Frame;

public sealed class LanguageTests : ProgramHost
{
    [Fact]
    public void Another_language_shows_as_soon_as_the_player_is_back_at_the_title()
    {
        WaitForText("Start");
        Global.DataManager.Language = DeviceLanguage.Korean;
        SystemMessage.Show("", static () => { });
        WaitForText("확인");
        Press("BtnLeft");

        Main.Instance.Restart();
        WaitForText("시작");
        Assert.Equal("성공", TextExtension.SuccessText());
        Assert.Equal("바르노스", TextExtension.GetText(Character.Map_[(int)eCharacterClassType.Varnoth].Name));
        // Whoever double-clicks there signs in once.
        using (new NetworkCommunicationWidgetHelper(true, null))
        {
            // The helper keeps the button back only until it is disposed; both changes get a frame
            // to take effect.
            Frames(1);
            Assert.False(FindButton("BtnStart")!.IsInReach);
        }
        Frames(1);
        Assert.True(FindButton("BtnStart")!.IsInReach);
        AssertNothingWentWrong();
    }

    private void WaitForText(string text) => FramesUntil(() => Scenes.FindComponents<TextGraphic>().Exists(label => label.Text == text));
}
