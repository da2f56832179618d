namespace MultiGame;

/// <summary>What others see of a player's standing.</summary>
[Wire(0xFA62EE16)]
public partial class CharacterInfo
{
    public short TitleID;
    public int BattlePower;
}
