/*
 * Carries an integer between steps; a bare one converts to a nameless variable.
 */
namespace AI;

[Authored]
public sealed partial class SharedInt : SharedVariable
{
    public int Value;

    public static implicit operator SharedInt(int value) => new() { Value = value };
}
