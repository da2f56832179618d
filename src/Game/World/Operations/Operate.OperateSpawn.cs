/*
 * Describes a spawn group, what to do with it and when; its inherited Do is empty and starts
 * nothing.
 */
namespace Game;

public partial class Operate
{
    /// <summary>Names monsters; the channel brings them.</summary>
    [Authored]
    public sealed partial class OperateSpawn : OperateItem
    {
        public enum SpawnGroupType
        {
            Spawn = 0,
            Dead = 1,
        }

        public SpawnGroup? Target;
        public SpawnGroupType Type;
        public float Delay;
    }
}
