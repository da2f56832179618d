/// <summary>What an active buff does, and how strongly.</summary>
[Wire(0x9A1A30AD)]
public partial class ActiveBuffInfo
{
    public eActiveBuffType type;
    public float value;
}
