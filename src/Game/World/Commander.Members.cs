namespace Game;

/// <summary>A character in the world.</summary>
public partial class Commander : QXObject
{
    public CharacterBattle Battle { get; } = new();

    public AI.AIController? AiController => null;
}
