using System.Numerics;

namespace Engine;

/// <summary>For components beside a collider, or beside the body that carries it: hears when two solid colliders meet.</summary>
public interface IContactListener
{
    /// <summary>The normal points away from the other collider.</summary>
    void OnContactEnter(Collider other, Vector3 point, Vector3 normal);

    void OnContactExit(Collider other) { }
}
