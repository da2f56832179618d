namespace Game;

/// <summary>Hears the groups below it, for those who show waves.</summary>
[Waiting("The service brings the monsters.")]
public partial class WaveCounter : Component
{
    public List<SpawnGroup> _spawnGroups { get; private set; } = [];

    public void UpdateCounter() { }

    protected override void OnCreated()
    {
        _spawnGroups = Owner.GetComponentsInChildren<SpawnGroup>();
        foreach (var group in _spawnGroups) group.OnClearCountChanged = UpdateCounter;
    }
}
