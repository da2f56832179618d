namespace Service;

/// <summary>He had gone already before the service stopped, so he has no share unless he comes back.</summary>
[Wire(0x4D494E47)]
internal sealed partial class KeptMineDeserter : KeptMineFighter;
