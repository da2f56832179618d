using Play.Driver;

namespace Play.Walks;

public sealed class TermsWalk
{
    /// <summary>On a machine in Korea one is told the age rating each time, and asked for one's consent once.</summary>
    [Theory]
    [InlineData("English", "For players of 12 and over", "Nothing here costs money")]
    [InlineData("Korean", "12세이용가", "이 게임에는 돈이 들지 않습니다")]
    public void PlayersInKoreaReadWhatTheyAgreeTo(string language, string rating, string term)
    {
        using var game = RunningGame.InKorea(language);
        game.WaitFor(rating);
        game.Save($"terms-1-rating-{language}");
        game.Click("ViewService");
        game.WaitFor(term);
        game.Save($"terms-2-document-{language}");
        game.Click("Document>BtnOk");
        game.Click("Whole");
        game.Save($"terms-3-agreed-{language}");
        game.Click("BtnOk");
        game.WaitFor("BtnStart");

        game.StartAgain();
        game.WaitFor("BtnStart");
        game.Close();
    }
}
