using MultiGame;

namespace Shared.CharacterModel;

/// <summary>What an attack touches; each shape has a class of its own.</summary>
[Wire(0xF80CCA0D)]
public partial class Collider
{
    public bool isTrigger;
    public eColliderType colliderType;
}
