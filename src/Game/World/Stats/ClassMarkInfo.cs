namespace Game;

/// <summary>The pictures that belong to a playable class.</summary>
[Authored]
public partial class ClassMarkInfo
{
    public eCharacterClassType characterClass = eCharacterClassType.Varnoth;
    public Sprite? characterClassSprite;
    public Sprite? sprBtnAttackA;
    public Sprite? sprBtnAttackB;
}
