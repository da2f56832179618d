/// <summary>How a character is ranked in duels.</summary>
[Wire(0x8F6D307C)]
public partial class PVPCrimsonBattleThumbnail : PVPThumbnail;
