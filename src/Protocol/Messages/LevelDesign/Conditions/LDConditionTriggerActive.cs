namespace LevelDesign;

/// <summary>A trigger is switched on or off.</summary>
[Wire(0xE6AA2921)]
public partial class LDConditionTriggerActive : LDConditionBase
{
    /// <summary>The trigger by its network scene id.</summary>
    public int _triggerObject;

    public bool _active;
}
