using DB.game;

namespace MultiGame;

/// <summary>A player that the server plays.</summary>
[Wire(0x07CCEDC8)]
public partial class NetBot : NetPlayer
{
    public List<t_skill_auto_set_info> skillAutoSetInfoList;
    public List<t_skill_info> skillList;
}
