/*
 * Holds a buff's data with defaults that stand until something sets them: five seconds of life, no
 * caster, no icon and no stat changes.
 */
using CharacterSystem;
using MultiGame;

namespace Game;

/// <summary>What a buff does.</summary>
public partial class BuffInfo : Info
{
    public Commander? caster;
    public string buffName = "Buff";
    public Sprite? buffIcon;

    /// <summary>By the servers' clock.</summary>
    public DateTime endTime = DateTime.MinValue;
    public ActiveBuffInfo activeBuffInfo = new();

    /// <summary>Seconds.</summary>
    public float lifeTime = 5;
    public List<StatInfo> statInfos { get; } = [];
}
