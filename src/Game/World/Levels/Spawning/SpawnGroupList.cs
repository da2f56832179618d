namespace Game;

/// <summary>Several groups; whenever one changes while all are cleared, what is set up beside the list happens.</summary>
[Waiting("The service brings the monsters.")]
public partial class SpawnGroupList : TriggerBase
{
    public SpawnGroup.ETriggerCondition TriggerCondition;
    public List<SpawnGroup> _SpawnGroupList = [];

    public void UpdateCounter()
    {
        if (TriggerCondition == SpawnGroup.ETriggerCondition.OnClearSpawnGroup && _SpawnGroupList.TrueForAll(static group => group.IsCleared)) doOperate(null, null);
    }

    protected override void OnStarted()
    {
        foreach (var group in _SpawnGroupList) group.OnClearCountChanged = UpdateCounter;
    }
}
