namespace Game;

/// <summary>Returns the character to its town after a while.</summary>
public partial class QXReturnTownComponent : QXComponent
{
    public void Interrupt() => Unbuilt.Tell();
}
