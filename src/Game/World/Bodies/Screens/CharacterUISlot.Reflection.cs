using System.Numerics;

namespace Game;

public sealed partial class CharacterUISlot
{
    private const float FrontsHidden = 1;

    /// <summary>Shows the body once more, mirrored in the floor.</summary>
    public bool _useReflect;
    public Color _reflectTintColor = new(0.4f, 0.4f, 0.4f, 1);

    private readonly List<ReflectInfo> _reflectInfos = [];
    private bool _needReflectUpdate = true;

    public void DestroyReflectInfo()
    {
        foreach (var info in _reflectInfos) info.End(_Camera.Live());
        _reflectInfos.Clear();
    }

    /// <summary>A body that changes its clothes is mirrored when it has done so.</summary>
    private void UpdateReflect(ActorObject body)
    {
        if (!_useReflect) return;
        if (body.IsChangeSkin) _needReflectUpdate = true;
        else if (_needReflectUpdate) CreateReflectInfo(body);
    }

    private void CreateReflectInfo(ActorObject body)
    {
        if (_Camera == null) return;
        _needReflectUpdate = false;
        DestroyReflectInfo();
        foreach (var renderer in body.Owner.GetComponentsInChildren<SkinnedMeshRenderer>())
        {
            if (renderer.SharedMaterial == null) continue;
            var material = new Material(renderer.SharedMaterial);
            material.Set("_TintColor", _reflectTintColor);
            material.Set("_CullMode", FrontsHidden);
            _reflectInfos.Add(new ReflectInfo(renderer, material, _Camera));
        }
        UpdateReflectInfo(body);
    }

    private void UpdateReflectInfo(ActorObject body)
    {
        var mirror = Matrix4x4.CreateReflection(new Plane(Vector3.UnitY, -body.Transform.Position.Y));
        foreach (var info in _reflectInfos) info.Update(mirror);
    }
}
