/*
 * Switches the title to Korean and back with its language button, whose label names the language
 * it leads to, so it reads English while the title is Korean.
 */
using Engine.Text;

namespace Game.Tests.Frame;

public sealed class TitleLanguageTests : ProgramHost
{
    [Fact]
    public void Who_cannot_read_the_title_finds_the_own_language_there()
    {
        WaitForSignIn();
        Press("BtnLanguage");
        FramesUntil(() => Global.DataManager.Language == DeviceLanguage.Korean);
        // Changing the language leads through the start again, so the buttons have to be looked up
        // anew.
        WaitForSignIn();
        FramesUntil(() => FindButton("BtnStart") != null);
        Assert.Equal(("시작", "English"), (Read("BtnStart"), Read("BtnLanguage")));
        Press("BtnLanguage");
        FramesUntil(() => Global.DataManager.Language == DeviceLanguage.English);
    }

    private static string Read(string button) => FindButton(button)!.GetComponentInChildren<RichText>()!.Text;
}
