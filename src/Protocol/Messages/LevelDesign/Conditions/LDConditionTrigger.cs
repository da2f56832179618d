namespace LevelDesign;

/// <summary>Somebody enters a trigger.</summary>
[Wire(0x303E0E6D)]
public partial class LDConditionTrigger : LDConditionBase
{
    /// <summary>The trigger by its network scene id.</summary>
    public int _triggerObject;

    public float _triggerStartDelay;
    public float _triggerStayInterval;
}
