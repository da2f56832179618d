namespace Game.Tests.World.Commanders;

/// <summary>Lets a character lie on the ground until the state is taken back.</summary>
internal sealed class Fallen : QXComponent
{
    public override int StateID => DeathState;
}
