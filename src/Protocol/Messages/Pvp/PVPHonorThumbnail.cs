/// <summary>How a character is ranked in battles between teams.</summary>
[Wire(0x37F0F114)]
public partial class PVPHonorThumbnail : PVPThumbnail;
