namespace Game;

/// <summary>Starts the operations that are set up beside it.</summary>
public partial class TriggerBase : Component
{
    protected void doOperate(TriggerBase? trigger, Commander? actor) => GetComponent<Operate>()?.Do(trigger, actor, calledByCutscenePre: false);

    /// <summary>Marks the object for those who watch the scene.</summary>
    protected void UpdateNameToUsed() => Owner.Name += " <TRIGGERED>";
}
