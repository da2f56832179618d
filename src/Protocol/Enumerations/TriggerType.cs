/// <summary>When a trigger reports the local player: on entering, on leaving, or never.</summary>
public enum TriggerType
{
    OperateIn = 0,
    OperateOut = 1,
    OperateStay = 2,
}
