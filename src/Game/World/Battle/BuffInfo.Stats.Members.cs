/*
 * Gives a buff its lifetime and the stat changes it carries.
 */
using MultiGame;

namespace Game;

public partial class BuffInfo
{
    /// <summary>Seconds.</summary>
    public float lifeTime = 5;
    public List<StatInfo> statInfos { get; } = [];
}
