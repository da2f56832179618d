/*
 * Takes a buff for its icon in several shapes; each overload only calls Unbuilt.Tell and reads no
 * argument.
 */
using DB.account;

namespace Game;

/// <summary>The icon of a buff.</summary>
public partial class BuffIconInfo : Component
{
    public void Init(BuffInfo key, Buff value) => Unbuilt.Tell();

    public void Init(int buffGroupId, BuffInfo key, Buff value) => Unbuilt.Tell();

    public void Init(t_global_buff_system globalBuffInfo) => Unbuilt.Tell();
}
