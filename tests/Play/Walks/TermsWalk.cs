using Play.Driver;

namespace Play.Walks;

public sealed class TermsWalk
{
    /// <summary>Who plays in Korean on a machine in Korea is told the age rating each time, and asked for consent once.</summary>
    [Fact]
    public void PlayersInKoreaReadWhatTheyAgreeTo()
    {
        using var game = RunningGame.InKorea("Korean");
        game.WaitFor("12세이용가");
        game.Save("terms-1-rating");
        game.Click("ViewService");
        game.WaitFor("이 게임에는 돈이 들지 않습니다");
        game.Save("terms-2-document");
        game.Click("Document>BtnOk");
        game.Click("Whole");
        game.Save("terms-3-agreed");
        game.Click("BtnOk");
        game.WaitFor("BtnStart");

        game.StartAgain();
        game.WaitFor("BtnStart");
        game.Close();
    }

    [Fact]
    public void NobodyElseIsAsked()
    {
        using var game = RunningGame.InKorea("English");
        game.WaitFor("BtnStart");
    }
}
