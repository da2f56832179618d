namespace Shared.CharacterModel;

/// <summary>The animations of a character as data, for a server that plays none.</summary>
[Wire(0x16E6056D)]
public partial class Character
{
    public int ID;
    public List<Animation> Animations;
    public List<StateValue> States;
}
