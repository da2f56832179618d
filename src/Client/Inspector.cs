using System.Globalization;
using System.Numerics;
using System.Text.Json;
using DynamicWeatherSystem;
using Engine;
using Game;

namespace Client;

/// <summary>
/// Tells a test what the player sees. Each line asked is answered with one line: "find TEXT" with the place on the screen of
/// something that bears the name or shows the text, or "none" ("find ROOM>TEXT" looks only inside of ROOM); "frames N" and "seconds N" once so many have passed; "save FILE" once the
/// picture is written; "sounds" with those that have begun since that was last asked; "costs" with what each frame has cost since that was last asked; "objects" with how many there are, hidden ones too.
/// </summary>
/// <remarks>
/// Two questions halt the program until the next one, so that what is pressed then meets what was seen: "reach TEXT" is answered as "find TEXT",
/// or with "behind NAME" when a press there would go to something else, and "answer" comes once no request holds the player's input back.
/// What shows only for a moment is looked out for: "await TEXT" begins, and "came TEXT" tells "yes" once it was there, even if it has gone again.
///
/// In a world, "where NAME" is answered with x and z of that character and the camera's heading, or "none". "step NAME" answers the same
/// after one more frame and halts the program until the next question. "living NAME" tells how many of that name are alive, "story" how far the
/// character has come in it (<see cref="Sight.Story"/>), and "weather KIND" lets it begin to rain, or the like. The program ends with the
/// questions, so that a test that breaks off leaves none behind.
/// </remarks>
internal sealed class Inspector(Host host, FrameWatch watch, SparingGraphics? sparing, TextReader questions, TextWriter answers)
{
    private const int MostSounds = 200, MostFramesHeld = 600;

    private readonly Brake _brake = new(host.MainThread);
    private readonly Queue<string> _sounds = [];

    /// <summary>What the test looks out for, until it was there.</summary>
    private readonly HashSet<string> _awaited = [];

    public void Start()
    {
        host.Audio.Voices.Begun += Note;
        host.FrameEnded += _ => _awaited.RemoveWhere(static text => Sight.Find(text) != null);
        new Thread(Listen) { IsBackground = true, Name = "Inspector" }.Start();
    }

    private void Note(AudioClip sound)
    {
        if (_sounds.Count == MostSounds) _sounds.Dequeue();
        _sounds.Enqueue(sound.Name);
    }

    private void Listen()
    {
        while (questions.ReadLine() is { } question)
        {
            answers.WriteLine(Answer(question.Split(' ', 2)));
            answers.Flush();
        }
        _brake.Release();
        host.MainThread.Post(_ => host.Quit(), null);
    }

    private string Answer(string[] question)
    {
        switch (question)
        {
            case ["find", var text]:
                Vector2? place = null;
                InNextFrame(() => place = Sight.Find(text));
                return Tell(place);
            case ["reach", var text]: return _brake.HaltInNextFrame(() => Sight.FindInReach(text) is var (at, cover) && cover != null ? $"behind {cover}" : Tell(at));
            case ["await", var text]:
                InNextFrame(() => _awaited.Add(text));
                return "done";
            case ["came", var text]:
                var came = false;
                InNextFrame(() => came = !_awaited.Contains(text));
                return came ? "yes" : "no";
            case ["where", var name]:
                var whereabouts = "";
                InNextFrame(() => whereabouts = Sight.Whereabouts(name));
                return whereabouts;
            case ["step", var name]: return _brake.HaltInNextFrame(() => Sight.Whereabouts(name), forWholeFrame: true);
            case ["living", var name]:
                var living = 0;
                InNextFrame(() => living = Sight.CountLiving(name));
                return living.ToString(CultureInfo.InvariantCulture);
            case ["story"]:
                var story = "";
                InNextFrame(() => story = Sight.Story());
                return story;
            case ["sounds"]:
                var sounds = "";
                InNextFrame(() =>
                {
                    sounds = string.Join(' ', _sounds);
                    _sounds.Clear();
                });
                return sounds;
            case ["objects"]:
                var objects = 0;
                InNextFrame(() => objects = Scenes.FindComponents<Transform>(includeInactive: true).Count);
                return objects.ToString(CultureInfo.InvariantCulture);
            case ["seconds", var seconds]:
                double now = 0, end = 0;
                InNextFrame(() => end = Clock.UnscaledTime + double.Parse(seconds, CultureInfo.InvariantCulture));
                while (now < end) InNextFrame(() => now = Clock.UnscaledTime);
                return "done";
            case ["frames", var count]:
                for (var i = int.Parse(count, CultureInfo.InvariantCulture); i > 0; i--) InNextFrame(() => { });
                return "done";
            case ["answer"]:
                // Some requests are never answered, which the player is told above them.
                for (var i = 0; i < MostFramesHeld; i++)
                    if (_brake.HaltInNextFrame(static () => Global.UIManager.Live()?.IsNetworkCommunicationProgress() == true ? "held" : "free") == "free") break;
                return "done";
            case ["save", var file]:
                InNextFrame(() =>
                {
                    sparing?.DrawNow();
                    host.Settings.Window.Screenshot = file;
                });
                InNextFrame(() => { });
                return "done";
            case ["weather", var kind]:
                InNextFrame(() => Scenes.FindComponent<UpdateEnvironment>()?.UpdateWeatherInfo(Enum.Parse<WeatherParamsType>(kind), false));
                return "done";
            case ["costs"]:
                FrameCost[] costs = [];
                InNextFrame(() => costs = watch.Take());
                return JsonSerializer.Serialize(costs);
            default: return "not understood";
        }
    }

    private static string Tell(Vector2? place) => place is { } at ? string.Create(CultureInfo.InvariantCulture, $"{at.X:0} {at.Y:0}") : "none";

    private void InNextFrame(Action job)
    {
        _brake.Release();
        host.MainThread.Send(_ => job(), null);
    }
}
