/*
 * Brings one player with a prepared set of guardians into one refusal after another, and compares
 * the words on the screen with the message of the expected number. The whole walk is a single
 * method with three local helpers: Open changes the tab, Choose picks a guardian, Expect waits for
 * the message and saves a picture. Its steps build on each other: guardian 2 is taken along, 3 is
 * locked and 4 is sent out at the beginning, and later tabs are refused because of that. Gold,
 * materials and time are changed through the service between the steps.
 */
using Play.Driver;

namespace Play.Walks;

/// <summary>Asks of guardians what cannot be, and is told why not: in Korean, on a small screen.</summary>
public sealed class GuardianRefusalWalk
{
    private const string Own = "wick";
    private const int SingedWick = 330003, Iron = 330005, Bronze = 330006, Ring = 1010101;

    /// <summary>
    /// Numbers of messages. Expect looks up their Korean words, and they also name the pictures.
    /// </summary>
    private const int IsExploringAlready = 113423, IsLocked = 113424, NoMoreRoom = 6000080, IsAtTheTop = 6000130, WalksWithYou = 6000140, IsEnough = 6000150, IsFull = 6000160,
        IsAlone = 6000210, KnowsAll = 6000220, IsOfAnotherGrade = 6000240, LacksMaterial = 6000310, NeverAwakens = 6000330, MustLearn = 6000340, LacksMaterialToChange = 6000370,
        NeverChanges = 6000380, OpensWithQuest = 12000006, IsAway = 21000000, IsExploring = 21000040, CannotPay = 101705, PurseFull = 4300020, BagFull = 2000280;

    /// <summary>Each can be told by how much it knows. Kind, what it knows, level.</summary>
    private static readonly (int Kind, int Known, int Level)[] s_found =
        [(303, 2, 1), (311, 3, 1), (321, 4, 1), (301, 5, 1), (301, 6, 10), (313, 7, 1), (305, 8, 1), (331, 9, 9), (331, 10, 1), (341, 0, 10), (341, 0, 10), (341, 0, 1), (341, 0, 1)];

    [Fact]
    public async Task EveryRefusalSaysWhy()
    {
        using var service = new RunningService("--test", "--level", "22", "--quest", "110");
        using var game = RunningGame.InKorean("--server", service.Address);
        game.SignInAs(Own);
        game.BeginAs(Own);
        foreach (var (kind, known, level) in s_found) await service.Ask($"guardian/{Own}/{kind}/{known}/{level}");
        // An empty purse makes the payments below fail. It has to be empty before the first of
        // them.
        foreach (var money in (string[])["Gold", "BonusCash"]) await service.Ask($"money/{Own}/{money}/-99999");
        game.Press("o");
        game.Click("수호자");
        game.WaitUntilItStands("BtnEquip");

        // From here on guardian 2 is the companion and guardian 3 is locked. Both states last, and
        // Growth and Compose rely on them.
        Choose(2);
        game.Click("BtnEquip");
        game.Wait(1);
        Choose(3);
        game.Click("Lock");
        game.Wait(1);

        Open("Exploration");
        game.Click("Chapters>Locked");
        Expect(OpensWithQuest);
        game.Press("Escape");
        game.Click("Chapters>Takes");
        Choose(2);
        Expect(IsAway);
        // Guardian 4 goes exploring and stays out until the time is advanced near the end. Until
        // then Info, Growth and Compose refuse it.
        Choose(4);
        game.Click("BtnGo");
        game.WaitFor("Chapters>Out");

        Open("Info");
        Choose(4);
        game.Click("Lock");
        Expect(IsExploringAlready);

        Open("Growth");
        Choose(4);
        Expect(IsExploring);
        // Guardian 6 is already at level 10, so it cannot grow. Guardian 9 can, and takes its
        // place as the one for whom others are chosen.
        Choose(6);
        Expect(IsAtTheTop);
        Choose(9);
        Choose(2);
        Expect(WalksWithYou);
        Choose(3);
        Expect(IsLocked);
        // The game fills the basket by itself, so that one more, guardian 7, is too many.
        game.Click("BtnAuto");
        Choose(7);
        Expect(IsEnough);
        game.Click("BtnPay");
        Expect(CannotPay);
        game.Press("Escape");

        Open("Enchant");
        Choose(10);
        Expect(KnowsAll);
        Choose(8);
        Expect(IsAlone);
        Choose(5);
        Choose(7);
        Expect(IsOfAnotherGrade);

        Open("Compose");
        Choose(2);
        Expect(WalksWithYou);
        Choose(4);
        Expect(IsExploring);
        // Five choices in a row, 5 to 9, are more than there is place for.
        for (var known = 5; known <= 9; known++) Choose(known);
        Expect(IsFull);

        Open("Change");
        Choose(5);
        Expect(NeverChanges);
        Choose(7);
        game.Click("BtnPay");
        Expect(LacksMaterialToChange);
        // With the material in the bag the same button fails for the next reason: first material
        // is lacking, then gold. Awaken repeats this with two materials.
        await service.Ask($"give/{Own}/{Bronze}/90");
        game.Wait(1);
        game.Click("BtnPay");
        Expect(CannotPay);
        game.Press("Escape");

        Open("Awaken");
        Choose(8);
        Expect(NeverAwakens);
        Choose(3);
        Expect(MustLearn);
        Choose(5);
        game.Click("BtnPay");
        Expect(LacksMaterial);
        await service.Ask($"give/{Own}/{SingedWick}/90");
        await service.Ask($"give/{Own}/{Iron}/90");
        game.Wait(1);
        game.Click("BtnPay");
        Expect(CannotPay);
        game.Press("Escape");

        game.Click("BtnRoom");
        game.Click("BtnBuy");
        Expect(CannotPay);
        game.Press("Escape");
        // Enough to buy as much room as there is. After that the button itself refuses.
        await service.Ask($"money/{Own}/BonusCash/750");
        game.Click("BtnMax");
        game.Click("BtnBuy");
        game.Wait(1);
        game.Press("Escape");
        game.Click("BtnRoom");
        Expect(NoMoreRoom);

        // Two hours pass so that the exploration is over, and the game is started anew before the
        // guardian is fetched.
        await service.Ask("advance/02:00:00");
        game.StartAgain();
        game.WaitFor("BtnStart");
        game.FillScreen();
        game.Click("BtnStart");
        game.Click("BtnEnter");
        game.WaitFor("Power");
        game.Click("BtnEnter");
        game.WaitUntilItStands("Stick");
        // Stays below 2147483647, the most that an int holds, yet leaves no place for the reward.
        // The same sum is taken away afterwards, so that the full bag is the next reason and not
        // the purse.
        await service.Ask($"money/{Own}/Gold/1999999999");
        game.Press("o");
        game.Click("수호자");
        game.Click("Chapters>Back");
        Expect(PurseFull);
        await service.Ask($"money/{Own}/Gold/-1999999999");
        for (var i = 0; i < 80; i++) await service.Ask($"give/{Own}/{Ring}");
        game.Wait(1);
        game.Click("Chapters>Back");
        Expect(BagFull);
        game.Close();

        void Open(string tab)
        {
            game.Click("Side>" + tab);
            game.Wait(0.5);
        }

        // The number is what the guardian knows, not its place in the list. It works because the
        // numbers from 1 to 10 occur once each in the table above.
        void Choose(int known) => game.Click($"Guardians>+{known}");

        void Expect(int message)
        {
            game.WaitFor(Words.OfMessage(message, inKorean: true));
            game.Save($"refusal-{message}");
        }
    }
}
