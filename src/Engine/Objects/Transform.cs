using System.Numerics;
using Maths;

namespace Engine;

/// <summary>An object's place in the scene's tree and in the world. World values are worked out when they are asked for.</summary>
public partial class Transform : Component
{
    private readonly TransformList _children = new();
    private Vector3 _localPosition;
    private Quaternion _localRotation = Quaternion.Identity;
    private Vector3 _localScale = Vector3.One;
    private Matrix4x4 _world = Matrix4x4.Identity;
    private Quaternion _worldRotation = Quaternion.Identity;
    private bool _stale = true;
    private int _revision;
    private int _seenRevision;

    public Transform? Parent { get; private set; }

    public Vector3 LocalPosition
    {
        get => _localPosition;
        set
        {
            _localPosition = value;
            Invalidate();
            OnPositionSet();
        }
    }

    public Quaternion LocalRotation
    {
        get => _localRotation;
        set
        {
            _localRotation = value;
            Invalidate();
        }
    }

    public Vector3 LocalScale
    {
        get => _localScale;
        set
        {
            _localScale = value;
            Invalidate();
        }
    }

    /// <summary>Degrees about each axis, 0 to 360.</summary>
    public Vector3 LocalEulerAngles
    {
        get => _localRotation.ToEuler();
        set => LocalRotation = Rotation.FromEuler(value);
    }

    public Vector3 Position
    {
        get => WorldMatrix.Translation;
        set => LocalPosition = Parent is null ? value : Parent.ToLocal(value);
    }

    public Quaternion WorldRotation
    {
        get
        {
            Refresh();
            return _worldRotation;
        }
        set => LocalRotation = Parent is null ? value : Quaternion.Normalize(Quaternion.Inverse(Parent.WorldRotation) * value);
    }

    public Vector3 EulerAngles
    {
        get => WorldRotation.ToEuler();
        set => WorldRotation = Rotation.FromEuler(value);
    }

    /// <summary>The scale in the world, exact as long as no turned parent is scaled unevenly.</summary>
    public Vector3 WorldScale
    {
        get
        {
            var m = WorldMatrix;
            return new Vector3(
                new Vector3(m.M11, m.M12, m.M13).Length(), new Vector3(m.M21, m.M22, m.M23).Length(), new Vector3(m.M31, m.M32, m.M33).Length());
        }
    }

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, WorldRotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, WorldRotation);

    public Vector3 Forward
    {
        get => Vector3.Transform(Vector3.UnitZ, WorldRotation);
        set => WorldRotation = Rotation.Look(value);
    }

    /// <summary>Takes a row vector from here to the world.</summary>
    public Matrix4x4 WorldMatrix
    {
        get
        {
            Refresh();
            return _world;
        }
    }

    /// <summary>Grows whenever the world placement was worked out anew.</summary>
    internal int Revision
    {
        get
        {
            Refresh();
            return _revision;
        }
    }

    /// <summary>True when the world placement may have changed since this was last set to false.</summary>
    public bool HasChanged
    {
        get => Revision != _seenRevision;
        set => _seenRevision = value ? Revision - 1 : Revision;
    }

    public Vector3 ToWorld(Vector3 localPoint) => Vector3.Transform(localPoint, WorldMatrix);

    public Vector3 ToLocal(Vector3 worldPoint)
    {
        if (Matrix4x4.Invert(WorldMatrix, out var inverse)) return Vector3.Transform(worldPoint, inverse);
        return Vector3.Transform(worldPoint - Position, Quaternion.Inverse(WorldRotation));
    }

    /// <summary>Turns a direction into the world, its length kept.</summary>
    public Vector3 DirectionToWorld(Vector3 local) => Vector3.Transform(local, WorldRotation);

    public void LookAt(Vector3 worldPoint, Vector3? up = null) => WorldRotation = Rotation.Look(worldPoint - Position, up);

    public void SetPositionAndRotation(in Vector3 position, in Quaternion rotation)
    {
        if (Parent is null) SetLocal(position, rotation, _localScale);
        else (Position, WorldRotation) = (position, rotation);
    }

    /// <summary>Stands at a part of a path's length, 0 to 1, and looks where the path leads.</summary>
    public void SetOnPath(BezierPath path, float fraction, Vector3? up = null) =>
        SetPositionAndRotation(path.At(fraction), Rotation.Look(path.Direction(fraction), up));

    public void SetLocal(in Vector3 position, in Quaternion rotation, in Vector3 scale)
    {
        _localPosition = position;
        _localRotation = rotation;
        _localScale = scale;
        Invalidate();
        OnPositionSet();
    }

    /// <summary>Hears that code set the local position.</summary>
    private protected virtual void OnPositionSet() { }

    private protected void Invalidate()
    {
        // Whatever is below a stale transform is stale already.
        if (_stale) return;
        _stale = true;
        foreach (var child in _children.Span) child.Invalidate();
    }

    private void Refresh()
    {
        if (!_stale) return;
        _stale = false;
        _revision++;
        _world = Matrix4x4.CreateFromQuaternion(_localRotation);
        _world.M11 *= _localScale.X;
        _world.M12 *= _localScale.X;
        _world.M13 *= _localScale.X;
        _world.M21 *= _localScale.Y;
        _world.M22 *= _localScale.Y;
        _world.M23 *= _localScale.Y;
        _world.M31 *= _localScale.Z;
        _world.M32 *= _localScale.Z;
        _world.M33 *= _localScale.Z;
        _world.Translation = _localPosition;
        _worldRotation = _localRotation;
        if (Parent is null) return;
        _world *= Parent.WorldMatrix;
        _worldRotation = Parent._worldRotation * _localRotation;
    }
}
