using System.Numerics;
using MultiGame;

namespace Game;

/// <summary>
/// Whatever lives in the world and is known to <see cref="ObjectManager"/>, which makes it, gives it its number, updates it and ends
/// it. While the component is disabled, it is not updated.
/// </summary>
public partial class QXObject : Component
{
    /// <summary>The number in the registry; given only after <see cref="OnCreate"/> has succeeded.</summary>
    internal int _id = int.MaxValue;
    internal string _name = "";
    internal int _networkSceneID = -1;
    internal eObjectType _objectType = eObjectType.NONE;

    /// <summary>Lets the object tell the log what it does.</summary>
    public bool useDebugLog;

    /// <summary>The row in the table of its kind.</summary>
    public int tableIDX = int.MinValue;

    /// <summary>The name that players see.</summary>
    public string? displayName;

    /// <summary>The number under which the servers know it; −1 for what only this client knows.</summary>
    public int NetworkSceneId => _networkSceneID;

    public bool IsCacheObject { get; set; }

    /// <summary>Made and complete. What is still loading is ended only once it is.</summary>
    public bool Loaded { get; set; }

    public Transform TF => Transform;

    public SceneObject GO => Owner;

    public RigidBody? RigidBody { get; private set; }

    /// <summary>Takes over who the object is; the creation ends here when the answer is false.</summary>
    public virtual bool OnCreate(IObjectInfo info)
    {
        tableIDX = info.GetTblID();
        _networkSceneID = info.GetNetworkSceneID();
        _objectType = info.GetObjectType();
        return true;
    }

    /// <summary>The last call before the scene object is destroyed. Effects that hang on it go back to their pools.</summary>
    public virtual void Destroy()
    {
        if (!this) return;
        foreach (var effect in Owner.GetComponentsInChildren<RecycleObject>(includeInactive: true)) effect.Destroy(isImmediately: true);
    }

    public virtual void OnUpdate(float deltaTime) { }

    public virtual void OnFixedUpdate() { }

    public virtual void OnLateUpdate() { }

    /// <summary>False for a message that the object does not answer to.</summary>
    public virtual bool MessageProc(float time, EMessageID id, object[] args)
    {
        switch (id)
        {
            case EMessageID.ACTIVATE: Owner.SetActive(true); return true;
            case EMessageID.DEACTIVATE: Owner.SetActive(false); return true;
            case EMessageID.SETPOS: SetPosition((Vector3)args[0]); return true;
            case EMessageID.SETROT: SetEulerAngles(Transform.EulerAngles with { Y = (float)args[0] }); return true;
            default: return false;
        }
    }

    public void SetName(string name) => Owner.Name = _name = name;

    public string GetName() => _name;

    public virtual Vector3 GetPosition() => Transform.Position;

    public virtual void SetPosition(Vector3 position) => Transform.Position = position;

    public virtual void SetEulerAngles(Vector3 eulerAngles) => Transform.EulerAngles = eulerAngles;

    public virtual void SetRotation(Quaternion rotation) => Transform.WorldRotation = rotation;

    public virtual void SetScale(Vector3 scale) => Transform.LocalScale = scale;

    public virtual void SetPositionAndRotation(Vector3 position, Quaternion rotation) => Transform.SetPositionAndRotation(position, rotation);

    /// <summary>Lets the registry update the object or not.</summary>
    public void EnableUpdate(bool bEnable) => Enabled = bEnable;

    protected override void OnCreated() => RigidBody = GetComponent<RigidBody>();
}
