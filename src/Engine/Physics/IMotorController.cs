using System.Numerics;

namespace Engine;

/// <summary>Answers a motor's questions in each physics tick, in the order in which they stand here.</summary>
public interface IMotorController
{
    void BeforeMotorUpdate(float seconds) { }

    void UpdateMotorRotation(ref Quaternion rotation, float seconds);

    /// <summary>The controller may also place the character while it answers.</summary>
    void UpdateMotorVelocity(ref Vector3 velocity, float seconds);

    /// <summary>False lets the capsule pass through.</summary>
    bool IsColliderValid(Collider collider);

    /// <summary>False for what is only ever beside the capsule: it neither steps onto it nor stands on it.</summary>
    bool IsFooting(Collider collider) => true;

    void AfterMotorGrounding(float seconds) { }

    void AfterMotorUpdate(float seconds) { }
}
