using MultiGame;

namespace Game;

/// <summary>A monster, which the server moves.</summary>
public partial class Monster : Commander
{
    public NetMonster? NetInfo => _peerInfo as NetMonster;
}
