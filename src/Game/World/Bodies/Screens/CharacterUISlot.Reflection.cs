namespace Game;

public sealed partial class CharacterUISlot
{
    /// <summary>Shows the body once more, mirrored in the floor.</summary>
    public bool _useReflect;
    public Color _reflectTintColor = new(0.4f, 0.4f, 0.4f, 1);

    private readonly FloorMirror _mirror = new();
    private bool _needReflectUpdate = true;

    public void DestroyReflectInfo() => _mirror.Hide();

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
        _mirror.Show(body, _Camera, _reflectTintColor);
        UpdateReflectInfo(body);
    }

    private void UpdateReflectInfo(ActorObject body) => _mirror.Update(body.Transform.Position.Y);
}
