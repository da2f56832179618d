using System.Numerics;

namespace Game;

/// <summary>Puts a copy of one thing at each of its places.</summary>
[Waiting("The service brings the monsters.")]
public partial class ObjectGroupSpawner : Component
{
    [Authored] private SceneObject? _goAsset;
    [Authored] private List<Transform> _spawnList = [];

    protected override void OnCreated()
    {
        if (_goAsset == null) return;
        foreach (var place in _spawnList) _goAsset.Copy(place).Transform.SetLocal(Vector3.Zero, Quaternion.Identity, _goAsset.Transform.LocalScale);
    }
}
