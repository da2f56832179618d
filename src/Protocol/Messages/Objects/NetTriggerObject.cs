using System.Numerics;

namespace MultiGame;

/// <summary>A volume that reports who enters or leaves it.</summary>
[Wire(0x6CFFF796)]
public partial class NetTriggerObject : NetObject
{
    public bool ColliderIsTrigger;
    public bool enabled;
    public bool colliderEnabled;
    public eColliderType colliderType;
    public TriggerType triggerType;
    public Vector3 clientColliderSize;
    public float clientColliderRadius;
}
