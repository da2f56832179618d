/*
 * Answers both calls with Unbuilt.Tell and moves nothing.
 */
namespace Game;

/// <summary>The character runs about.</summary>
public partial class QXCharActionCCChaos : QXComponent
{
    public void SetCaster(Commander? caster) => Unbuilt.Tell();

    public void Execute() => Unbuilt.Tell();
}
