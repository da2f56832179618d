using MultiGame;

namespace LevelDesign;

/// <summary>Moves the channel to another phase.</summary>
[Wire(0x2CBE60F8)]
public partial class LDOperateChannelState : LDOperateBase
{
    public ChannelStatus _state;
}
