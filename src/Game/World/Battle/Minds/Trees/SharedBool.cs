/*
 * Carries a flag between steps; a bare bool converts to a nameless variable.
 */
namespace AI;

[Authored]
public sealed partial class SharedBool : SharedVariable
{
    public bool Value;

    public static implicit operator SharedBool(bool value) => new() { Value = value };
}
