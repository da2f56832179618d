namespace Game;

/// <summary>The character is frozen.</summary>
public partial class QXCharActionCCFreeze : QXComponent
{
    public void Execute() => Unbuilt.Tell();
}
