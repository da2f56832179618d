namespace Game;

/// <summary>The character is stunned.</summary>
public partial class QXCharActionCCStun : QXComponent
{
    public void Execute() => Unbuilt.Tell();
}
