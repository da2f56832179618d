/*
 * Takes bronze through the exchange and back: the player connects a wallet, turns bronze into
 * tokens, spends these for bronze again, and collects the outcome both times with BtnCheck. Choose
 * picks the goods in either direction. The password is typed twice, and after the game has closed
 * its data folder is searched for it.
 */
using Play.Driver;

namespace Play.Walks;

/// <summary>A wallet is connected, bronze becomes a token, and the token bronze again; the password is in no log.</summary>
public sealed class ExchangeWalk
{
    private const string Own = "wick", Secret = "opensesame";
    private const int Bronze = 330006;

    [Fact]
    public async Task GoodsBecomeTokensAndGoodsAgain()
    {
        using var service = new RunningService("--test", "--level", "20", "--quest", "120", "--zone", "1002");
        using var game = RunningGame.Begin(service, Own);
        await service.Ask($"give/{Own}/{Bronze}/25");
        game.Steer(Own, [new(0, -18), new(13.2f, -15.5f)]);
        game.Click("Exchange");
        game.WaitFor("The board is always right");
        game.Click("BtnSkip");
        game.WaitUntilItStands("BtnConnect");
        game.Save("exchange-0-closed");
        game.Click("BtnConnect");
        game.WaitUntilItStands("Which account");
        game.Click("Field");
        game.Type("wick");
        game.Save("exchange-1-account");
        game.Click("BtnNext");
        game.WaitFor("The wallet asks");
        game.Click("Field");
        game.Type(Secret);
        game.Save("exchange-2-password");
        game.Click("BtnConfirm");
        game.WaitFor("0x");
        Choose(game, "Bell Bronze");
        game.WaitUntilItStands("BtnPlus");
        game.Click("BtnPlus");
        game.Wait(0.5);
        game.Save("exchange-3-how-many");
        game.Click("Foot>Exchange");
        game.WaitFor("The wallet is at work");
        game.Save("exchange-4-at-work");
        game.WaitFor("The tokens are ready");
        game.Click("BtnCheck");
        // The button's disappearance is the sign that the tokens were collected; the next exchange
        // starts after that.
        game.WaitUntil(() => !game.Shows("BtnCheck"));
        game.Save("exchange-5-tokens");

        game.Click("Spend tokens");
        Choose(game, "Bell Bronze");
        game.WaitUntilItStands("BtnPlus");
        game.Click("Foot>Exchange");
        game.WaitFor("The wallet asks");
        game.Click("Field");
        game.Type(Secret);
        game.Click("BtnConfirm");
        game.WaitFor("have left your wallet");
        // On the way back BtnCheck is needed twice: here for the tokens that left the wallet, and
        // below to take the finished goods.
        game.Click("BtnCheck");
        game.WaitFor("It is ready");
        game.Save("exchange-6-ready");
        game.Click("BtnCheck");
        game.WaitUntil(() => !game.Shows("BtnCheck"));
        game.Save("exchange-7-done");
        game.Close();
        // Searched after Close, so that what is written while closing is covered too. Every file
        // in every subfolder is read, and the match is exact in case.
        Assert.DoesNotContain(Directory.EnumerateFiles(game.DataFolder, "*", SearchOption.AllDirectories), static file => File.ReadAllText(file).Contains(Secret, StringComparison.Ordinal));
    }

    private static void Choose(RunningGame game, string goods)
    {
        // The height comes from the goods' name and the horizontal place from a BtnExchange,
        // whichever row that one is in. With the name at (300, 420) and a button found at (900,
        // 180), the click goes to (900, 420), the button in the row of the goods.
        var (_, y) = game.WaitUntilItStands(goods);
        game.ClickAt(game.WaitUntilItStands("BtnExchange").X, y);
    }
}
