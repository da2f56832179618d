namespace Play.Driver;

// Playing the story as somebody does who only follows the list of quests.
internal sealed partial class RunningGame
{
    private const string NextStep = "q", WearFind = "y";

    /// <summary>Nothing fights the first crabs for the player.</summary>
    private const int FirstFight = 1002;

    /// <summary>Looks at a page with nothing more to do, before it is left.</summary>
    private const int Tarrying = 6;

    /// <summary>What lies over the world and waits for a press: a fall, a reward, the offer of a portal, a message.</summary>
    private static readonly string[] s_answers = ["BtnRevive", "BtnPortal", "BtnOk", "BtnConfirm", "BtnRight", "BtnLeft"];

    /// <summary>What the pages of forge and guardians ask for, and what one presses there.</summary>
    private static readonly (string Asked, string[] Presses)[] s_workshops =
    [
        ("Choose what Ditta is to hammer on.", ["Slot", "BtnEnchant"]), ("Choose what to make.", ["Long Wick", "BtnMake"]),
        ("Come with me", ["Come with me"]), ("Open the basket", ["Open the basket"]), ("BtnDone", ["BtnDone"]), ("Up to ten others", ["Choose for me", "BtnPay"]),
    ];

    public StoryPlace? PlaceInStory => StoryPlace.Read(Ask("story"));

    /// <summary>Plays on until the story has come to a task, or to its end.</summary>
    public void FollowStoryTo(int task) => FollowStoryUntil(place => place.Task == task);

    /// <param name="onStep">Told of each look at the game: where the character is in the story, and what the player pressed.</param>
    public void FollowStoryUntil(Predicate<StoryPlace> isThere, Action<StoryPlace, string>? onStep = null)
    {
        var (idle, pursued, atWork) = (0, 0, false);
        while (PlaceInStory is { } place && !isThere(place))
        {
            var pressed = "";
            if (Shows("Now open")) Press(pressed = "Escape");
            else if (Array.Find(s_answers, Shows) is { } answer) ClickUnlessItGoes(pressed = answer);
            else if (!Shows("Stick"))
            {
                // Somebody speaks, or there is work at the forge, or the way leads into another zone.
                if (Shows("Continue")) Press(pressed = "space");
                else if (place.IsTaskDone && (atWork || ++idle > Tarrying))
                {
                    // A page that one had to see, or a bench where the work is done.
                    Press(pressed = "Escape");
                    idle = 0;
                }
                else if (Array.Find(s_workshops, workshop => Shows(workshop.Asked)).Presses is { } work) (atWork, pressed) = (true, PressAll(work));
            }
            else if (place is { IsBusy: true, IsTaskDone: false } && place.Task == pursued)
            {
                idle = 0;
            }
            else if (place is { Task: FirstFight, IsTaskDone: false } && pursued == FirstFight)
            {
                SetKey(pressed = "space", true);
                Wait(seconds: 3);
                SetKey("space", false);
                pursued = 0;
            }
            else if (++idle > 1)
            {
                // Who has arrived takes a moment to be noticed.
                Press(WearFind);
                Press(pressed = NextStep);
                (idle, pursued) = (0, place.Task);
            }
            onStep?.Invoke(place, pressed);
            Wait(seconds: 0.5);
        }
    }

    /// <summary>What was answered already still stands there until the service has heard it.</summary>
    public void ClickUnlessItGoes(string text)
    {
        (int X, int Y)? before = null;
        while (Find(text) is { } place)
        {
            if (place == before)
            {
                ClickAt(place.X, place.Y);
                return;
            }
            before = place;
            WaitFrames(3);
        }
    }

    private string PressAll(string[] presses)
    {
        foreach (var press in presses)
        {
            WaitUntilItStands(press);
            Click(press);
        }
        return presses[^1];
    }
}
