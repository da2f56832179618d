using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;

namespace Play.Driver;

// Playing in a world. Patience counts frames here, since a way takes as much longer as the machine is slow.
internal sealed partial class RunningGame
{
    private const int MostFrames = 5000;
    private const float StickReach = 45, Arrived = 1.2f;

    /// <summary>Of the service that the program has started.</summary>
    public string ServiceAddress => Regex.Match(Log(), @"The service answers at (\S+)").Groups[1].Value;

    /// <summary>The most that the program ever had, with all that the drawing driver took.</summary>
    public long PeakMegabytes
    {
        get
        {
            using var now = Process.GetProcessById(_program.Id);
            return now.PeakWorkingSet64 >> 20;
        }
    }

    /// <summary>Signs in to a service with an account of the same name and walks into its first place.</summary>
    /// <param name="place"><inheritdoc cref="BeginAs" path="/param[@name='place']"/></param>
    public static RunningGame Begin(RunningService service, string name, int place = 0)
    {
        var game = new RunningGame(options: ["--server", service.Address]);
        game.SignInAs(name);
        game.BeginAs(name, place);
        return game;
    }

    /// <summary>Writes the account's name at the title.</summary>
    public void SignInAs(string account)
    {
        Click("Placeholder");
        Type(account);
    }

    /// <summary>From the title with a new character into the first town.</summary>
    /// <param name="place">That of the class among all; 0 for the one that is offered.</param>
    public void BeginAs(string name, int place = 0)
    {
        BeginIntoOpening(name, place);
        WaitFor("Stick");
    }

    /// <summary>As far as what a newcomer sees before he may walk.</summary>
    public void BeginIntoOpening(string name, int place = 0)
    {
        Click("BtnStart");
        Click("BtnRight");
        if (place > 0) Click($"char_0{place}");
        Click("BtnNext");
        Click("BtnCreate");
        WaitUntilItStands("BtnDice");
        Type(name);
        WaitFor(name);
        Click("BtnRight");
        Click("BtnSkip");
    }

    public bool Shows(string text) => Find(text) != null;

    /// <summary>None when the character is not in this world.</summary>
    public Whereabouts? Where(string character) => Whereabouts.Read(Ask("where " + character));

    /// <summary>How many of a kind are there and alive.</summary>
    public int CountLiving(string kind) => int.Parse(Ask("living " + kind), CultureInfo.InvariantCulture);

    /// <summary>Does not leave it to chance: "Rain", "Snow", "Firefly" or "None".</summary>
    public void ChangeWeather(string kind) => Ask("weather " + kind);

    /// <summary>Runs one frame of a tenth of a second and halts until the program is asked again.</summary>
    public Vector2 Step(string character) => Whereabouts.Read(Ask("step " + character))!.Value.Place;

    /// <summary>For conditions that look at the game, which takes a frame each time.</summary>
    public void WaitUntil(Func<bool> condition)
    {
        for (var frames = 0; !condition(); frames++)
            if (frames > MostFrames) throw Missing("It did not come to pass.");
    }

    public void SetKey(string key, bool down) => _screen.PressKey(key, down);

    public void HoldUntil(string key, Func<bool> condition)
    {
        SetKey(key, true);
        WaitUntil(condition);
        SetKey(key, false);
        Ask("frames 2");
    }

    /// <summary>Draws the stick with the mouse so that a character passes places of the ground, and holds it until the last is reached.</summary>
    /// <param name="underWay">Done at the first of them.</param>
    public void Steer(string character, Vector2[] places, Action? underWay = null)
    {
        // The controls may be there a moment before the character.
        WaitUntil(() => Where(character) != null);
        var (x, y) = Grasp("Grip", PointerButton.Left);
        foreach (var place in places)
        {
            WaitUntil(() =>
            {
                // Who has gone through a gate on the way is there, and whoever is shown a film goes no farther.
                if (Where(character) is not { } now || !Shows("Grip")) return true;
                var way = place - now.Place;
                var angle = MathF.Atan2(way.X, way.Y) - float.DegreesToRadians(now.Heading);
                _screen.MovePointer(x + (int)(StickReach * MathF.Sin(angle)), y - (int)(StickReach * MathF.Cos(angle)));
                return way.Length() < Arrived;
            });
            if (place == places[0]) underWay?.Invoke();
        }
        LetGo(PointerButton.Left);
    }

    /// <summary>Up to somebody, who may walk on meanwhile.</summary>
    /// <param name="reach">How far the character strikes.</param>
    public void GoUpTo(string character, string other, float reach = 1.8f)
    {
        var left = Where(character)!.Value.Place;
        while (Where(other) is { Place: var place } && Vector2.Distance(place, left) > reach + Arrived * 1.1f)
        {
            Steer(character, [place + Vector2.Normalize(left - place) * reach]);
            left = Where(character)!.Value.Place;
        }
    }

    /// <summary>Draws the mouse to the right with its right button down.</summary>
    public void TurnView(string from, int pixels)
    {
        var (x, y) = Grasp(from, PointerButton.Right);
        _screen.MovePointer(x + pixels, y);
        Ask("frames 2");
        LetGo(PointerButton.Right);
    }

    /// <param name="notches">Away from the player; below 0 towards him.</param>
    public void TurnWheel(int notches)
    {
        var way = notches < 0 ? PointerButton.WheelDown : PointerButton.WheelUp;
        for (var i = 0; i < Math.Abs(notches); i++)
        {
            _screen.PressButton(true, way);
            LetGo(way);
        }
    }
}
