/*
 * Drives a confused character away from its caster: Execute starts the process only under
 * authority, and Update renews the direction before each move.
 */
using System.Numerics;

namespace Game;

/// <summary>The character runs away from who confused it, and stands still when nobody did.</summary>
public partial class QXCharActionCCChaos : CrowdControlAction
{
    private Commander? _caster;

    public override int StateID => ChaosState;

    protected override eActiveBuffType Cause => eActiveBuffType.Chaos;

    /// <summary>Where it is driven.</summary>
    public Vector3 DirectionChaos { get; private set; } = Vector3.UnitZ;

    public void SetCaster(Commander? caster)
    {
        _caster = caster;
        // Own position minus the caster's points away: x 3 against x 1 gives x 2. Without a caster
        // it is the reverse of the facing, which Update does not walk.
        if (Owner) DirectionChaos = caster ? Owner.TF.Position - caster.TF.Position : -Owner.TF.Forward;
    }

    public void Execute()
    {
        if (!IsDriven) return;
        SetCaster(_caster);
        Battle!.BreakOff();
        Process();
    }

    public override void Update(float deltaTime)
    {
        if (!_caster || !MayDrive || Movement is not { } movement) return;
        SetCaster(_caster);
        movement.Move(DirectionChaos);
        movement.SetRotation(DirectionChaos);
    }

    public override void OnExitProcess() => Movement?.StopMoving();
}
