/*
 * Takes one character through buying room, selling from the bag and unpacking a bundle, with a
 * restart of the game in between. The steps build on each other: what is looked for after
 * StartAgain was brought about before it.
 */
using Play.Driver;

namespace Play.Walks;

/// <summary>A newcomer puts his bag in order, and finds it so the next day.</summary>
public sealed class BagWalk
{
    [Fact]
    public void WhatWasBoughtAndSoldStaysSo()
    {
        using var game = new RunningGame();
        game.BeginAs("wick");
        game.Press("b");
        game.Click("Room");
        game.WaitUntilItStands("BtnBuy");
        game.Save("bag-1-more-room");
        game.Click("BtnBuy");
        // The same number is looked for after the restart, which shows that the bought room was
        // kept.
        game.WaitFor("70");

        game.Click("Supplies");
        game.Click("BtnSell");
        game.Click("Choose for me");
        game.Save("bag-2-for-sale");
        game.Click("BtnSellAll");
        game.WaitUntilItStands("BtnYes");
        game.Save("bag-3-question");
        game.Click("BtnYes");
        game.WaitUntilItStands("BtnOk");
        game.Save("bag-4-sold");
        game.Click("BtnOk");
        game.Press("Escape");
        game.Wait(0.3);
        game.Save("bag-5-left");

        game.StartAgain();
        game.Click("BtnStart");
        game.Click("BtnEnter");
        game.Click("Enter the world");
        game.WaitFor("Stick");
        game.Press("b");
        game.WaitFor("70");
        game.Click("Supplies");
        // The bundle's name is waited for while the pointer rests on the slot, so the right click
        // below meets the bundle.
        game.PointAt("Slot");
        game.WaitUntilItStands("Newcomer's Bundle");
        game.Save("bag-6-next-day");
        game.RightClick("Slot");
        // Unpacked means that the name is gone.
        game.WaitUntil(() => !game.Shows("Newcomer's Bundle"));
        game.Save("bag-7-unpacked");
        game.Close();
    }
}
