using System.Numerics;
using Engine.Backend.Null;
using Engine.UI;

namespace Game.Tests.Ui;

/// <summary>Presses keys and clicks as a player does, so that whatever lies in the way has its say.</summary>
internal static class Hand
{
    private static NullWindow Window => (NullWindow)Host.Current.Settings.Window;

    /// <summary>Pixels from the bottom left.</summary>
    public static Vector2 MiddleOf(Component widget, string path)
    {
        var rect = (Rect)widget.Transform.Find(path)!;
        return Rect.ToScreen(rect.ToWorld(new Vector3(rect.Center, 0)), Global.UIManager.GetUICamera());
    }

    public static void Point(Vector2 place) => Window.MousePosition = place with { Y = Window.Height - place.Y };

    public static void Click(Vector2 place)
    {
        Point(place);
        Window.Press(MouseButton.Left);
        Host.Current.Tick();
        Window.Release(MouseButton.Left);
        Host.Current.Tick();
    }

    public static void TurnWheel(float notches)
    {
        Window.Wheel = notches;
        Host.Current.Tick();
    }

    public static void Press(Key key)
    {
        Window.Press(key);
        Host.Current.Tick();
        Window.Release(key);
        Host.Current.Tick();
    }
}
