namespace Game;

/// <summary>What a group that comes back knows of one of its places.</summary>
public sealed class RespawnInfo(Spawner? spawner)
{
    public Spawner? _spawner { get; } = spawner;

    /// <summary>Its monster is there, or on the way.</summary>
    public bool _isSpawn { get; set; }

    public Commander? _actor { get; set; }

    /// <summary>Seconds since it died.</summary>
    public float _respawnTime { get; set; }
}
