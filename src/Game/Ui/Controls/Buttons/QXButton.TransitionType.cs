namespace Game;

public partial class QXButton
{
    /// <summary>How a visual shows the button's state.</summary>
    public enum TransitionType
    {
        ColorTint = 0,
        SpriteSwap = 1,
        ActivateObject = 2,
    }
}
