namespace Play.Driver;

// What a mouse can do beside clicking.
internal sealed partial class RunningGame
{
    /// <summary>Puts the pointer on something and leaves it there.</summary>
    public void PointAt(string text)
    {
        var (x, y) = WaitUntilItStands(text);
        _screen.MovePointer(x, y);
        Ask("frames 2");
    }

    public void RightClick(string text)
    {
        Grasp(text, PointerButton.Right);
        LetGo(PointerButton.Right);
    }

    /// <summary>Turns the camera to and fro, a little before each picture.</summary>
    public void LookAround(int pictures)
    {
        const int X = 640, Y = 240, Step = 6, Reach = 20;
        _screen.MovePointer(X, Y);
        Ask("frames 2");
        _screen.PressButton(true, PointerButton.Right);
        for (var picture = 0; picture < pictures; picture++)
        {
            _screen.MovePointer(X + Step * (Reach - Math.Abs(picture % (2 * Reach) - Reach)), Y);
            Ask("frames 1");
        }
        LetGo(PointerButton.Right);
    }
}
