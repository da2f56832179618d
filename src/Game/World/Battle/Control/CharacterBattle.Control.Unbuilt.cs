using MultiGame;

namespace Game;

public partial class CharacterBattle
{
    public void KnockBack(Commander? attacker, KnockBackData data) => Unbuilt.Tell();
}
