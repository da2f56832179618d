/*
 * Three walks through the events, each with a service of its own whose clock is set by --now, so
 * that the events on offer do not depend on the day of the test. The first takes gifts and uses a
 * code, the second buys things and claims what purchases bring, and the third loses the connection
 * in the middle of a claim. A claim ends in the Rewards window, which is closed before the next
 * step.
 */
using Play.Driver;

namespace Play.Walks;

/// <summary>Somebody comes in, hears what is going on, and takes what waits: the event's gift, the day's gift, and what a code brings.</summary>
public sealed class EventWalk
{
    private const string Own = "wick";

    [Fact]
    public void WhatWaitsIsToldOfAndTaken()
    {
        // The second day of a season.
        using var service = new RunningService("--test", "--level", "8", "--quest", "108", "--now", "2027-01-12T12:00:00");
        // This walk signs in by itself and goes in by BeginIntoOpening, because the notice at the
        // opening is its first subject; the others use Begin and open the events with a key.
        using var game = RunningGame.WithNotices("--server", service.Address);
        game.SignInAs(Own);
        game.BeginIntoOpening(Own);
        game.WaitFor("Not again today");
        game.Wait(seconds: 1);
        game.Save("event-1-notice");
        game.Click("Seven Evenings on the Quay");
        game.WaitFor("Evening 1");
        game.Wait(seconds: 1);
        game.Save("event-2-evenings");
        game.Click("Evening 1");
        game.WaitFor("Rewards");
        game.Save("event-3-given");
        game.Press("Escape");
        // The window has to be gone before the next claim, or the next wait for "Rewards" would be
        // met by this old one and prove nothing.
        game.WaitUntil(() => !game.Shows("Rewards"));

        game.Click("BtnAttendance");
        game.WaitFor("UIAttendancePopup");
        game.Wait(seconds: 0.5);
        game.Save("event-4-month");
        game.Click("Waits");
        game.WaitFor("Rewards");
        game.Save("event-5-day");
        game.Press("Escape");
        game.WaitUntil(() => !game.Shows("Rewards"));
        // Two windows lie over the world here, the month and the notice beneath it, so Escape is
        // pressed twice before the stick can be awaited.
        game.Press("Escape");
        game.Press("Escape");
        game.WaitFor("Stick");

        game.Press("o");
        game.Click("Settings");
        game.Click("Account");
        game.Click("BtnCoupon");
        // The field is clicked first so that the letters go into it.
        game.Click("Write the code here");
        game.Type("thirdlamp");
        game.Save("event-6-code");
        game.Click("BtnUse");
        game.WaitFor("The code has been accepted. The reward is in your mailbox.");
        game.Close();
    }

    [Fact]
    public async Task WhatOneBuysComesBack()
    {
        using var service = new RunningService("--test", "--level", "8", "--quest", "108", "--now", "2027-01-12T12:00:00");
        using var game = RunningGame.Begin(service, Own);
        // Money is given by the service before anything is bought; all purchases of this walk have
        // to be paid from it.
        await service.Ask($"money/{Own}/Cash/400");
        game.Press("u");
        game.Click("First purchase");
        game.Click("Go to the shop");
        game.WaitUntilItStands("BtnBuy");
        game.Save("event-7-shop");
        game.Click("BtnBuy");
        game.WaitUntilItStands("UIShopBuyItemPopup");
        game.Press("Return");
        game.WaitFor("Rewards");
        game.Press("Escape");
        game.WaitUntil(() => !game.Shows("Rewards"));
        game.Press("Escape");
        // The purchase comes before this claim: the same tab that sent the player to the shop now
        // has something to give.
        game.Click("First purchase");
        game.Click("Claim");
        game.WaitFor("Rewards");
        game.Press("Escape");
        game.WaitUntil(() => !game.Shows("Rewards"));

        game.Click("Growing pains");
        game.Save("event-7-package");
        game.Click("BtnBuy");
        game.WaitUntilItStands("UIShopBuyItemPopup");
        game.Save("event-8-buying");
        game.Press("Return");
        // Claim appears after the purchase has gone through, so waiting for it keeps the click
        // from coming too early.
        game.WaitFor("Claim");
        game.Click("Claim");
        game.WaitFor("Rewards");
        game.Press("Escape");
        game.WaitUntil(() => !game.Shows("Rewards"));

        game.Click("Big spender");
        game.WaitFor("200");
        game.Click("Claim");
        game.WaitFor("Rewards");
        game.Press("Escape");
        game.WaitUntil(() => !game.Shows("Rewards"));
        game.Save("event-9-spent");
        game.Click("The ledger");
        game.WaitFor(Own);
        game.Wait(seconds: 1);
        game.Save("event-10-ledger");

        ShowLastTabs();
        game.Click("Buy one, get one");
        game.WaitUntilItStands("BtnBuy");
        game.Save("event-11-plus-one");
        game.Click("BtnBuy");
        game.WaitUntilItStands("UIShopBuyItemPopup");
        game.Press("Return");
        game.WaitFor("Rewards");
        game.Press("Escape");
        // Waiting for this text shows that the single offer is used up; it is also the mark by
        // which the tab is recognised when it is chosen again below.
        game.WaitFor("Sold out");
        game.Save("event-12-plus-one-bought");

        // A tab can be chosen again after another kind of event was.
        game.Click("Your Deeds");
        game.WaitFor("To the achievements");
        game.Click("Buy one, get one");
        game.WaitFor("Sold out");
        game.Click("Your Deeds");
        game.Click("To the achievements");
        game.WaitUntilItStands("UIAchievePage");
        game.Save("event-13-deeds");
        game.Press("Escape");
        // Called again because the events were left for the achievements, and the tab wanted next
        // is among the last ones.
        ShowLastTabs();
        game.Click("Gold, Counted Twice");
        game.Click("To the shop");
        game.WaitUntilItStands("UIShopScene");
        game.Wait(seconds: 1);
        game.Save("event-14-gold");
        game.Close();

        // The pointer is put on a tab first, since the wheel turns what lies under it. "Big
        // spender" must therefore be in view when this is called.
        void ShowLastTabs()
        {
            game.PointAt("Big spender");
            game.TurnWheel(-8);
        }
    }

    /// <summary>Whoever loses the connection as he claims is told, and claims when he is back.</summary>
    [Fact]
    public void AGiftThatNeverCameStillWaits()
    {
        using var service = new RunningService("--test", "--level", "8", "--quest", "108", "--now", "2027-01-12T12:00:00");
        using var game = RunningGame.Begin(service, Own);
        game.Press("u");
        game.WaitUntilItStands("Evening 1");
        // The order matters: the service is frozen before the click and stopped after it, so the
        // claim goes out but no answer returns. Stopping it first would test a lost connection
        // without a claim under way.
        service.Freeze();
        game.Click("Evening 1");
        service.Stop();
        game.WaitUntilItStands("connection was lost");
        game.Save("event-15-lost");
        // The service must run again before the player leaves the message and signs in anew.
        service.Start();
        game.Click("BtnLeft");
        game.Click("BtnStart");
        game.Click("BtnEnter");
        game.Click("Enter the world");
        game.WaitFor("Stick");
        game.Press("u");
        game.Click("Evening 1");
        // Rewards have to come on this second claim, so the first must not have used up the gift.
        game.WaitFor("Rewards");
        // The break was brought about on purpose, so errors from it must not fail the walk.
        game.Close(expectsErrors: true);
    }
}
