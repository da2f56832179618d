using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>
/// The hall of the rankings, far below the world: three plinths, and a camera that comes in when somebody stands on them.
/// </summary>
public sealed partial class RankingBGController : Component
{
    private const float EntrySeconds = 1.6f;

    [Authored] private Camera _camera = null!;

    /// <summary>Where the camera waits, and where it goes.</summary>
    [Authored] private Transform[] _path = null!;

    /// <summary>One for each plinth.</summary>
    [Authored] private Transform[] charSocketArray = null!;

    private double _since = double.MaxValue;

    public Camera Camera => _camera;

    /// <summary>The camera has arrived.</summary>
    public Action? OnCamEntryFinish { get; set; }

    public void Init() => Place(0);

    /// <summary>Lets the camera come in.</summary>
    public void SetEntry() => _since = Clock.UnscaledTime;

    public Transform GetDispose(int charSlotIndex) => charSocketArray[charSlotIndex];

    public void SetDisposeActor(ActorObject actor, int slotIndex)
    {
        actor.Transform.SetParent(charSocketArray[slotIndex], false);
        (actor.Transform.LocalPosition, actor.Transform.LocalRotation, actor.Transform.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
    }

    protected override void OnLateFrame()
    {
        if (_since == double.MaxValue) return;
        var way = (float)Math.Min(1, (Clock.UnscaledTime - _since) / EntrySeconds);
        Place(1 - (1 - way) * (1 - way) * (1 - way));
        if (way < 1) return;
        _since = double.MaxValue;
        OnCamEntryFinish?.Invoke();
    }

    private void Place(float way)
    {
        _camera.Transform.Position = Vector3.Lerp(_path[0].Position, _path[1].Position, way);
        _camera.Transform.WorldRotation = Quaternion.Slerp(_path[0].WorldRotation, _path[1].WorldRotation, way);
    }
}
