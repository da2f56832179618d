namespace LevelDesign;

/// <summary>Plays an animation of a prop.</summary>
[Wire(0xF48B81B5)]
public partial class LDOperateAnimTrigger : LDOperateBase
{
    /// <summary>The prop by its network scene id.</summary>
    public int _target;

    public eAnimTriggerType _triggerName;
}
