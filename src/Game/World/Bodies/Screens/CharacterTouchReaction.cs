using Engine.UI;

namespace Game;

/// <summary>Lets a character that is shown in a screen react to taps on its chest, hips and body.</summary>
public sealed partial class CharacterTouchReaction : Component
{
    /// <summary>The places of <see cref="Colliders"/>.</summary>
    public enum ColliderArea
    {
        Body = 0,
        Spine = 1,
        Pelvis = 2,
    }

    private const float RayLength = 100;
    private const float ClickPause = 0.5f;

    public string BodyTriggerName = "Select";
    public string SpineTriggerName = "Victory";
    public string PelvisTriggerName = "Select";
    public BoxCollider?[] Colliders = new BoxCollider?[3];

    /// <summary>Taps turn the page instead of moving the character.</summary>
    public bool IsPageTransition;

    private ActorObject? _character;

    /// <summary>Seconds since the last tap that was taken, as far as they matter.</summary>
    public float clickTime { get; private set; }

    /// <summary>Moves the areas onto the body; one whose bone it lacks stays where it was.</summary>
    public void SetCharacter(ActorObject? character)
    {
        _character = character;
        if (character == null) return;
        Place(ColliderArea.Spine, FindBone("Bip001 Spine1"));
        if (Area(ColliderArea.Pelvis) == null) return;
        var pelvis = FindBone("Bip001 Pelvis");
        Place(ColliderArea.Pelvis, pelvis);
        Place(ColliderArea.Body, pelvis);
    }

    public void OnPointerClick(Camera camera, PointerEvent eventData)
    {
        if (eventData.Entered.Live() is { Layer: (int)eObjectLayer.Ground }) Touch(camera.ScreenToRay(eventData.PressPosition));
    }

    /// <summary>Somebody taps what lies on a ray.</summary>
    public void Touch(Ray ray)
    {
        if (_character == null) return;
        clickTime = 0;
        if (FindTrigger(ray) is not { } trigger) return;
        if (IsPageTransition) TransitionPage();
        else _character._animationModule.Live()?.SetAnimatorTrigger(TextHash.Of(trigger), isPassAuth: false);
    }

    public void TransitionPage() { }

    protected override void OnEnabled() => clickTime = ClickPause;

    protected override void OnDisabled()
    {
        clickTime = ClickPause;
        _character = null;
    }

    protected override void OnFrame()
    {
        if (clickTime < ClickPause) clickTime += Clock.Delta;
        if (_character.Live()?._animationModule.Live() is { BaseAnimator: { Initialized: true } animator } animation) EndCheer(animation, animator);
    }

    /// <summary>Films end with a cheer's last pose; in a screen the character would stand there like a statue.</summary>
    private static void EndCheer(CharacterAnimation animation, Animator animator)
    {
        var state = animator.CurrentState();
        if (state.NameHash == CharacterAnimatorHash.Victory && state.NormalizedTime >= 1 && !animator.InFade()) animation.SetAnimatorTrigger(CharacterAnimatorHash.SelectIdle);
    }

    /// <summary>That of the nearest area on the ray.</summary>
    private string? FindTrigger(Ray ray)
    {
        var nearest = RayLength;
        string? trigger = null;
        for (var i = 0; i < Colliders.Length; i++)
        {
            if (!Colliders[i] || !Colliders[i]!.Raycast(ray.Origin, ray.Direction, nearest, out var hit)) continue;
            nearest = hit.Distance;
            trigger = (ColliderArea)i switch
            {
                ColliderArea.Body => BodyTriggerName,
                ColliderArea.Spine => SpineTriggerName,
                _ => PelvisTriggerName,
            };
        }
        return trigger;
    }

    private BoxCollider? Area(ColliderArea area) => Colliders.Length > (int)area ? Colliders[(int)area] : null;

    private Transform? FindBone(string name) =>
        _character!.Owner.GetComponentsInChildren<Transform>().Find(bone => bone.Name == name);

    private void Place(ColliderArea area, Transform? bone)
    {
        if (bone && Area(area) is { } collider && collider) collider.Transform.Position = bone.Position;
    }
}
