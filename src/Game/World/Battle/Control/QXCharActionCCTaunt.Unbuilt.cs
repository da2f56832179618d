namespace Game;

/// <summary>The character must attack who provoked it.</summary>
public partial class QXCharActionCCTaunt : QXComponent
{
    public void SetCaster(Commander caster) => Unbuilt.Tell();

    public void Execute() => Unbuilt.Tell();
}
