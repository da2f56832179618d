using Play.Driver;
using Xunit.Abstractions;

namespace Play.Walks;

public sealed class MemoryWalk(ITestOutputHelper output)
{
    private const int MostMegabytes = 450;

    /// <summary>It asks for more at once than an hour of play: the program has just read all tables, and each class shows itself on a stage.</summary>
    [Fact, Long]
    public void ANewPlayerSeesStagesFilmsAndTheTownInLittleMemory()
    {
        using var game = RunningGame.AsAtHome();
        game.Click("BtnStart");
        game.Click("BtnRight");
        WatchAFight();
        game.Click("char_04");
        game.Wait(seconds: 2);
        game.Click("char_06");
        WatchAFight();
        game.Click("BtnNext");
        game.Click("BtnCreate");
        game.Click("BtnDice");
        game.Click("BtnRight");
        game.WaitFor("BtnSkip");
        game.Wait(seconds: 6);
        game.Click("BtnSkip");
        game.WaitFor("Maud Tallow");
        game.Wait(seconds: 3);

        output.WriteLine($"The client took {game.PeakMegabytes} MB.");
        Assert.InRange(game.PeakMegabytes, 1, MostMegabytes);
        game.Close();

        void WatchAFight()
        {
            game.Click("BtnWatch");
            game.Wait(seconds: 8);
            game.Press("Escape");
        }
    }
}
