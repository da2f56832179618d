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
}
