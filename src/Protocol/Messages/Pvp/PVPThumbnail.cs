/// <summary>How a character is ranked in a mode.</summary>
[Wire(0x901BAB23)]
public partial class PVPThumbnail : PVPBase
{
    public int rank;
    public int season_index;
}
