using MultiGame;

namespace Game;

public partial class CharacterBattle
{
    public void KnockBack(Commander? attacker, KnockBackData data) => Unbuilt.Tell();

    /// <summary>How this attack would throw the character, which is the victim.</summary>
    public bool GetCalcKnockBack(AttackCollider attackCollider, AttackInfo attackInfo, out KnockBackData knockBackData)
    {
        knockBackData = new KnockBackData();
        return Unbuilt.Answer(false);
    }
}
