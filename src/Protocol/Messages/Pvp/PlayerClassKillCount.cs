/// <summary>How many players of one class somebody defeated.</summary>
[Wire(0xB6F49B1C)]
public partial class PlayerClassKillCount
{
    public eCharacterClassType ClassType;
    public int Count;
}
