using System.Numerics;

namespace LevelDesign;

/// <summary>A sphere that reports who is inside or outside.</summary>
[Wire(0x044209F4)]
public partial class LDObjectTriggerSphere : LDObjectBase
{
    public bool _colliderEnabled;
    public bool _ColliderIsTrigger;
    public Vector3 _localScale;
    public Vector3 _center;
    public float _radius;
    public bool _inverse;
    public eCheckTriggerSphereType _checkType;
}
