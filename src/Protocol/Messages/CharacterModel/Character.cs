namespace Shared.CharacterModel;

/// <summary>The animations of a character, for a party that has no scene.</summary>
[Wire(0x16E6056D)]
public partial class Character
{
    public int ID;
    public List<Animation> Animations;
    public List<StateValue> States;
}
