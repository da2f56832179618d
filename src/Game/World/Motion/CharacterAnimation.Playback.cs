namespace Game;

public sealed partial class CharacterAnimation
{
    /// <summary>Asks for no state, only for what steers the body.</summary>
    public const int NoState = -1;

    private const float FadeSeconds = 0.1f;

    /// <summary>The state that was told last.</summary>
    private int _transitionHash;

    /// <summary>Plays a state, with the parameters that keep the body in it.</summary>
    /// <param name="stateHash">−1 changes the parameters alone.</param>
    public void PlayAnimState(int stateHash, float normalizedTime)
    {
        if (stateHash == CharacterAnimatorHash.Run) Move(CharacterAnimatorHash.Run, speed: 1);
        else if (stateHash == CharacterAnimatorHash.Sprint) Move(CharacterAnimatorHash.EnableSprint, speed: 1);
        else if (stateHash == CharacterAnimatorHash.Walk) Move(CharacterAnimatorHash.Run, speed: 0.5f);
        else if (stateHash == CharacterAnimatorHash.Stun) Move(CharacterAnimatorHash.Stun, speed: 0);
        else Stand();
        if (stateHash != NoState && BaseAnimator) BaseAnimator.FadeInSeconds(stateHash, FadeSeconds);
    }

    /// <summary>Lets the animator run, once it has a controller.</summary>
    public void InitializeAnimator()
    {
        if (BaseAnimator == null) return;
        BaseAnimator.Enabled = true;
        if (!BaseAnimator.Initialized) return;
        IsInitializingAnimator = true;
        SetAnimatorBool(CharacterAnimatorHash.Victory, false);
    }

    public void InitializeBaseAnimator() { }

    public void SetAnimatorController(string pathController)
    {
        if (pathController.Length > 0) CurrentController = Global.AssetBundleManager.LoadAssetByKey<AnimationController>(pathController);
        if (CurrentController == null || BaseAnimator == null || BaseAnimator.Controller == CurrentController) return;
        BaseAnimator.SkipsUnseenBones = true;
        BaseAnimator.Controller = CurrentController;
    }

    public void ClearAnimatorController()
    {
        if (BaseAnimator == null) return;
        BaseAnimator.Enabled = false;
        BaseAnimator.Controller = null;
        CurrentController = null;
    }

    /// <summary>Poses the body at once, so that new parts of it are not seen at rest.</summary>
    public void ForceAnimatorUpdate()
    {
        if (BaseAnimator == null) return;
        BaseAnimator.Evaluate(0);
        BaseAnimator.SkipsUnseenBones = true;
    }

    /// <summary>True once for every state that the animator enters, as soon as the way to it begins.</summary>
    /// <param name="normalizedTime">How many seconds the controller's own transition to it takes; 0 for any other.</param>
    public bool HasAnimStateChanged(out int stateFullHash, out int stateHash, out float normalizedTime)
    {
        (stateFullHash, stateHash, normalizedTime) = (0, 0, 0);
        if (!IsAnimatorRunning) return false;
        var current = BaseAnimator!.CurrentState();
        var next = BaseAnimator.NextState();
        var isFading = next.PathHash != 0;
        var entered = isFading ? next : current;
        if (entered.PathHash == _transitionHash || isFading && entered.PathHash == current.PathHash) return false;

        _transitionHash = stateFullHash = entered.PathHash;
        stateHash = entered.NameHash;
        if (isFading && BaseAnimator.CurrentFade() is { NameHash: not 0 } fade)
            normalizedTime = fade.DurationIsShare ? fade.Duration * current.Length : fade.Duration;
        return true;
    }

    private void Move(int parameter, float speed)
    {
        SetAnimatorBool(parameter, true);
        SetAnimatorFloat(CharacterAnimatorHash.RunSpeed, speed);
    }

    private void Stand()
    {
        SetAnimatorBool(CharacterAnimatorHash.Run, false);
        SetAnimatorBool(CharacterAnimatorHash.EnableSprint, false);
        SetAnimatorBool(CharacterAnimatorHash.Stun, false);
        SetAnimatorFloat(CharacterAnimatorHash.RunSpeed, 0);
    }
}
