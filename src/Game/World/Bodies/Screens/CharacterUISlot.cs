using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>
/// Shows a character in a screen. A camera of its own sees the body, and the screen shows the camera's picture; the player turns the
/// body, looks it up and down, comes nearer and taps it.
/// </summary>
public sealed partial class CharacterUISlot : Component
{
    private static readonly Vector3 s_farBelow = new(0, -100, 0);

    public Camera _Camera = null!;

    /// <summary>What shows the camera's picture.</summary>
    [Waiting("FigureStage shows bodies on screens.")]
    public Rect? CharacterCanvasRectTrans;

    /// <summary>Where the body stands.</summary>
    public CharacterUISlotData CharacterUISlotData = null!;
    public Rect slotRectTransform = null!;
    public CharacterTouchReaction? CharacterTouchReaction;

    /// <summary>Hidden while the player drags.</summary>
    [Waiting("FigureStage shows bodies on screens.")]
    public Canvas? canvas;

    /// <summary>Follows the body.</summary>
    [Waiting("FigureStage shows bodies on screens.")]
    public Transform? _EnvObject;
    [Waiting("FigureStage shows bodies on screens.")]
    public Transform? rootBG;
    [Waiting("FigureStage shows bodies on screens.")]
    public SceneObject? defulatBG;

    /// <summary>The body stands at peace; otherwise it plays <see cref="StartAnimationState"/>.</summary>
    public bool PeaceIdleState = true;
    public int PeaceIdleIndex;
    public string StartAnimationState = "Select";

    private Vector2 _slotPosition;
    private Vector3 _initializeCameraPosition;
    private Transform? _pivotHeadTransform;

    private ActorObject? Body => CharacterUISlotData.Live()?.ActorObj;

    /// <summary>Moves the slot out of the world's sight.</summary>
    /// <param name="offset">Canvas units from where the slot was at first.</param>
    /// <param name="rotation">Degrees; 0 faces the camera.</param>
    public void Initialize(Vector2 offset, Vector3 rotation)
    {
        Transform.Position = s_farBelow;
        if (slotRectTransform == null) return;
        slotRectTransform.AnchoredPosition = _slotPosition + offset;
        slotRectTransform.LocalEulerAngles = rotation + new Vector3(0, 180, 0);
    }

    /// <param name="characterindex">The body's row of paths.</param>
    public void Init(ActorObject body, int characterindex)
    {
        Owner.SetActive(true);
        if (canvas) canvas.Enabled = true;
        SeeWhole();
        OnInit(body, characterindex);
        if (UsePitchZooming) _zoomdistance = _initializeCameraPosition.Z;
    }

    public void OnInit(ActorObject body, int characterindex)
    {
        if (CharacterUISlotData)
        {
            CharacterUISlotData.SetCharacterObject(body, characterindex, _Camera);
            _pivotHeadTransform = null;
            if (Body is { } shown && shown) Present(shown);
        }
        if (CharacterTouchReaction) CharacterTouchReaction.SetCharacter(Body);
        _needReflectUpdate |= _useReflect;
    }

    /// <summary>Places the body anew, after it has changed its clothes.</summary>
    public void UpdateTransform()
    {
        SeeWhole();
        CharacterUISlotData.Live()?.UpdateTransform();
    }

    /// <summary>None means the slot's own background.</summary>
    public void SetBackGround(SceneObject? background)
    {
        var shown = background ? background : defulatBG.Live();
        if (rootBG)
        {
            foreach (var child in rootBG.Children) child.Owner.SetActive(false);
            if (shown && shown.Transform.Parent != rootBG) rootBG.AddChild(shown);
        }
        shown.Show(true);
    }

    /// <summary>Gives the canvas the size of the texture that the camera draws to, as high on the screen as before.</summary>
    public void RefreshCanvas()
    {
        if (_Camera.Live()?.Target.Live() is not { } texture || CharacterCanvasRectTrans == null) return;
        var unitsPerPixel = 1f;
        if (CharacterCanvasRectTrans.GetComponentInParent<CanvasScaler>() is { } scaler) unitsPerPixel = 1 / scaler.Factor;
        CharacterCanvasRectTrans.LocalScale *= CharacterCanvasRectTrans.Height / texture.Height / unitsPerPixel;
        CharacterCanvasRectTrans.SetSize(new Vector2(texture.Width, texture.Height) * unitsPerPixel);
    }

    /// <summary>Up to here the player may look.</summary>
    public Transform? GetPivotHead()
    {
        if (_pivotHeadTransform == null && Body is { } body && body)
            _pivotHeadTransform = body.Owner.GetComponentInChildren<Animator>(includeInactive: true).Live()?.Transform.FindBelow("Bip001 Head");
        return _pivotHeadTransform.Live();
    }

    protected override void OnCreated()
    {
        if (_Camera) _initializeCameraPosition = _Camera.Transform.LocalPosition;
        if (slotRectTransform) _slotPosition = slotRectTransform.AnchoredPosition;
    }

    protected override void OnEnabled()
    {
        if (Body.Live() is not { } body) return;
        _needReflectUpdate |= _useReflect;
        // It forgot the body while another screen lay over this one.
        CharacterTouchReaction.Live()?.SetCharacter(body);
    }

    protected override void OnDisabled() => DestroyReflectInfo();

    protected override void OnFrame()
    {
        if (Body is not { } body || body == null) return;
        UpdateReflect(body);
        if (_EnvObject) _EnvObject.Position = body.Transform.Position;
    }

    protected override void OnLateFrame()
    {
        if (_useReflect && Body is { } body && body) UpdateReflectInfo(body);
    }

    protected override void OnDestroyed()
    {
        ReleaseGuardian();
        Undress();
    }

    private void Present(ActorObject body)
    {
        body.Owner.SetActive(true);
        var animation = body._animationModule;
        if (animation == null) return;
        if (PeaceIdleState) animation.SetAnimatorFloat(CharacterAnimatorHash.PeaceIdleIndex, PeaceIdleIndex, isPassAuth: false);
        else animation.SetAnimatorTrigger(TextHash.Of(StartAnimationState), isPassAuth: false);
        if (slotRectTransform) animation.EventObjectScale = slotRectTransform.WorldScale * body.Transform.LocalScale;
    }
}
