/*
 * Carries a float between steps; a bare number converts to a nameless variable.
 */
namespace AI;

[Authored]
public sealed partial class SharedFloat : SharedVariable
{
    public float Value;

    public static implicit operator SharedFloat(float value) => new() { Value = value };
}
