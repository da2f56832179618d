using System.Numerics;
using Engine.Backend.Null;

namespace Game.Tests.Wandering;

/// <summary>Carries out presses through the pointer and the keys.</summary>
internal sealed class Hand(Wanderer player)
{
    /// <summary>A finger that hurries.</summary>
    private const int FramesDown = 4, FramesHeld = 60, FramesOfDrag = 12, FramesToFind = 60;

    private static NullWindow Window => (NullWindow)Host.Current.Settings.Window;

    /// <summary>Tells what the press may have paid; none when it was on no price, or when there is nothing of this name.</summary>
    public Payment? Do(Press press)
    {
        switch (press.Kind)
        {
            case PressKind.Key: Keep(Enum.Parse<Key>(press.What), FramesDown); return null;
            case PressKind.Hold: Keep(Enum.Parse<Key>(press.What), FramesHeld); return null;
            case PressKind.Type:
                Window.Type(press.What);
                player.Frames(FramesDown);
                return null;
        }
        // It may still be on its way, when what is done again takes another time than at first.
        if (!Find(press.What, out var place)) return null;
        Window.MousePosition = place;
        player.Frames(2);
        var payment = Host.Current.Pointer.Hovered?.GetComponentInParent<UICostButton>() is { } price ? new Payment(price) : null;
        if (press.Kind == PressKind.Wheel) Window.Wheel = -2;
        else if (press.Kind == PressKind.Drag) Drag(new Vector2(Window.Width, Window.Height) - 2 * place);
        else Click();
        if (press.Kind == PressKind.Twice) Click();
        player.Frames(1);
        return payment;
    }

    /// <param name="look">Looks on in each frame.</param>
    public void Keep(Key key, int frames, Action? look = null)
    {
        Window.Press(key);
        for (var i = 0; i < frames; i++)
        {
            player.Frames(1);
            look?.Invoke();
        }
        Window.Release(key);
        player.Frames(1);
    }

    private bool Find(string name, out Vector2 place)
    {
        for (var waited = 0; !Eyes.Look().TryGetValue(name, out place); waited += FramesDown)
        {
            if (waited > FramesToFind) return false;
            player.Frames(FramesDown);
        }
        return true;
    }

    private void Click()
    {
        Window.Press(MouseButton.Left);
        player.Frames(FramesDown);
        Window.Release(MouseButton.Left);
        player.Frames(2);
    }

    private void Drag(Vector2 way)
    {
        // It is taken where it lies, and not where the hand has gone since.
        Window.Press(MouseButton.Left);
        player.Frames(1);
        for (var i = 0; i < FramesOfDrag; i++)
        {
            Window.MousePosition += way / FramesOfDrag;
            player.Frames(1);
        }
        Window.Release(MouseButton.Left);
    }
}
