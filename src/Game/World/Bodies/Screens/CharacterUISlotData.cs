using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Keeps a body in front of a camera where a rectangle of a screen is, turned and lit like it.</summary>
public sealed partial class CharacterUISlotData : Component
{
    /// <summary>The rectangle is turned back as it was at first whenever it is shown.</summary>
    public bool IsInitializingQuaternion = true;

    /// <summary>How far from the camera the body stands.</summary>
    [Authored] private float _distance = 100;

    private ActorObject? _actorObject;
    private Quaternion _initializeQuaternion = Quaternion.Identity;
    private Vector3 _localScale = Vector3.One;
    private bool _layerUpdateNeed = true;
    private Camera? _uiCamera;

    /// <summary>The body that is shown; its page creates and destroys it.</summary>
    public ActorObject? ActorObj => _actorObject;

    public Transform SlotTransform => Transform;

    public Rect? SlotRectTransform => Transform as Rect;

    public ActorObject? GetCharacterComponent() => _actorObject;

    public void SetDistance(float distance) => _distance = distance;

    /// <param name="resourceID">The body's row of paths, which knows how large it is in screens.</param>
    public void SetCharacterObject(ActorObject? actorObject, int resourceID, Camera? uiCamera)
    {
        if (actorObject == null) throw new InvalidOperationException("characterGameObject == null");
        _actorObject = actorObject;
        if (TBL.PathInfoTable.CharacterPath.Find(resourceID) is { } row) _localScale = new Vector3(row.UIScale);
        _layerUpdateNeed = true;
        _uiCamera = uiCamera;
        UpdateTransform();
    }

    public void UpdateTransform()
    {
        if (_actorObject == null) return;
        if (_uiCamera)
        {
            var pixel = _uiCamera.WorldToScreen(Transform.Position);
            var ray = _uiCamera.ScreenToRay(new Vector2(pixel.X, pixel.Y));
            _actorObject.Transform.Position = ray.Origin + ray.Direction * _distance;
        }
        _actorObject.Transform.WorldRotation = Transform.WorldRotation;
        _actorObject.Transform.LocalScale = _localScale * Transform.LocalScale;
        UpdateLayer();
    }

    protected override void OnCreated() => _initializeQuaternion = Transform.LocalRotation;

    protected override void OnEnabled()
    {
        if (IsInitializingQuaternion) Transform.LocalRotation = _initializeQuaternion;
        _actorObject.Show(true);
    }

    protected override void OnDisabled()
    {
        _actorObject.Show(false);
    }

    protected override void OnFrame()
    {
        if (_actorObject == null) return;
        _actorObject.Transform.WorldRotation = Transform.WorldRotation;
        ScreenLight.Shine(_actorObject);
    }

    /// <summary>Parts that are still being put on get their layer later.</summary>
    private void UpdateLayer()
    {
        if (_actorObject!.IsChangeSkin) _layerUpdateNeed = true;
        if (_actorObject.IsChangeSkin || !_layerUpdateNeed) return;
        _actorObject.SetRendererLayer((int)_actorObject._layer);
        _layerUpdateNeed = false;
    }
}
