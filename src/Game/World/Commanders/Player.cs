using MultiGame;

namespace Game;

/// <summary>The character of a player: the own one or another's.</summary>
public partial class Player : Commander
{
    public NetPlayer? NetInfo => _peerInfo as NetPlayer;
}
