using MultiGame;

namespace Game;

/// <summary>What a buff does.</summary>
public partial class BuffInfo
{
    public Commander? caster;
    public string buffName = "Buff";
    public Sprite? buffIcon;

    /// <summary>By the servers' clock.</summary>
    public DateTime endTime = DateTime.MinValue;
    public ActiveBuffInfo activeBuffInfo = new();
}
