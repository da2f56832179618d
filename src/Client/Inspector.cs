using System.Globalization;
using System.Numerics;
using System.Text.Json;
using Engine;
using Engine.UI;

namespace Client;

/// <summary>
/// Tells a test what the player sees. Each line asked is answered with one line: "find TEXT" with the place on the screen of
/// something that bears the name or shows the text, or "none"; "frames N" once so many have passed; "save FILE" once the
/// picture is written; "costs" with what each frame has cost since that was last asked.
/// </summary>
internal sealed class Inspector(Host host, FrameWatch watch, TextReader questions, TextWriter answers)
{
    public void Start() => new Thread(Listen) { IsBackground = true, Name = "Inspector" }.Start();

    private void Listen()
    {
        while (questions.ReadLine() is { } question)
        {
            answers.WriteLine(Answer(question.Split(' ', 2)));
            answers.Flush();
        }
    }

    private string Answer(string[] question)
    {
        switch (question)
        {
            case ["find", var text]:
                Vector2? place = null;
                InNextFrame(() => place = Find(text));
                return place is { } at ? string.Create(CultureInfo.InvariantCulture, $"{at.X:0} {at.Y:0}") : "none";
            case ["frames", var count]:
                for (var i = int.Parse(count, CultureInfo.InvariantCulture); i > 0; i--) InNextFrame(() => { });
                return "done";
            case ["save", var file]:
                InNextFrame(() => host.Settings.Window.Screenshot = file);
                InNextFrame(() => { });
                return "done";
            case ["costs"]:
                FrameCost[] costs = [];
                InNextFrame(() => costs = watch.Take());
                return JsonSerializer.Serialize(costs);
            default: return "not understood";
        }
    }

    private void InNextFrame(Action job) => host.MainThread.Send(_ => job(), null);

    private static Vector2? Find(string text)
    {
        foreach (var scene in Scenes.Loaded.Append(Scenes.Surviving))
            foreach (var root in scene.RootObjects)
                if (Find(root, text) is { } found) return PlaceOf(found);
        return null;
    }

    private static Transform? Find(Transform at, string text)
    {
        if (!at.Owner.Active) return null;
        if (at.Name == text || at.GetComponent<TextGraphic>() is { } shown && shown.Text.Contains(text)) return at;
        foreach (var child in at.Children)
            if (Find(child, text) is { } found) return found;
        return null;
    }

    private static Vector2? PlaceOf(Transform found)
    {
        var camera = Camera.Main;
        var middle = found.Position;
        if (found is Rect rect)
        {
            camera = rect.GetComponentInParent<Canvas>()?.Root.Camera;
            middle = rect.ToWorld(new Vector3(rect.Center, 0));
        }
        var place = Rect.ToScreen(middle, camera);
        return new Vector2(place.X, Screen.Height - place.Y);
    }
}
