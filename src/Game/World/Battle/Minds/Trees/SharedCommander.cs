/*
 * Carries a character, or none, between the steps naming it alike.
 */
using Game;

namespace AI;

[Authored]
public sealed partial class SharedCommander : SharedVariable
{
    public Commander? Value;

    public static implicit operator SharedCommander(Commander? value) => new() { Value = value };
}
