/// <summary>A number of a character and what is added to it.</summary>
[Wire(0x1A0B82FD)]
public partial class StatInfo
{
    public eStatType type;
    public float value;
}
