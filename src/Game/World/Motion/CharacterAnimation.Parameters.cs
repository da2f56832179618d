namespace Game;

/// <summary>Writes that are not allowed, or that the controller does not know, are dropped without a word.</summary>
public sealed partial class CharacterAnimation
{
    private readonly HashSet<int> _animatorParamNameHashes = [];

    /// <summary>The animator was ready once; from then on everybody may steer the body.</summary>
    public bool IsInitializingAnimator { get; private set; }

    public bool IsLockAnimator { get; private set; }

    private bool IsAnimatorReady => BaseAnimator && BaseAnimator.Initialized;

    private bool IsAnimatorRunning => BaseAnimator && BaseAnimator.ActiveAndEnabled;

    private bool MaySteer => HasAuthority || IsInitializingAnimator;

    public void SetAnimatorTrigger(int paramNameHash, bool isPassAuth = false)
    {
        if (CheckAnimator(paramNameHash, isPassAuth)) BaseAnimator!.SetTrigger(paramNameHash);
    }

    /// <summary>False resets a trigger.</summary>
    public void SetAnimatorBool(int paramNameHash, bool value, bool isPassAuth = false)
    {
        if (CheckAnimator(paramNameHash, isPassAuth)) BaseAnimator!.SetBool(paramNameHash, value);
    }

    public void SetAnimatorInteger(int paramNameHash, int value, bool isPassAuth = false)
    {
        if (CheckAnimator(paramNameHash, isPassAuth)) BaseAnimator!.SetInt(paramNameHash, value);
    }

    public void SetAnimatorFloat(int paramNameHash, float value, bool isPassAuth = false)
    {
        if (CheckAnimator(paramNameHash, isPassAuth)) BaseAnimator!.SetFloat(paramNameHash, value);
    }

    /// <summary>Works on a locked animator too.</summary>
    public void ResetAnimatorTrigger(int paramNameHash)
    {
        if (MaySteer && HasParameter(paramNameHash)) BaseAnimator!.ResetTrigger(paramNameHash);
    }

    /// <summary>Takes out of the list what the controller does not know.</summary>
    public void ResetAnimatorTrigger(List<int> paramNameHash)
    {
        if (!MaySteer) return;
        paramNameHash.RemoveAll(hash => !_animatorParamNameHashes.Contains(hash));
        if (!IsAnimatorReady) return;
        foreach (var hash in paramNameHash) BaseAnimator!.ResetTrigger(hash);
    }

    /// <summary>For a trigger: whether it still waits for its transition.</summary>
    public bool GetAnimatorBool(int paramNameHash) => HasParameter(paramNameHash) && BaseAnimator!.GetBool(paramNameHash);

    public int GetAnimatorInteger(int paramNameHash) => HasParameter(paramNameHash) ? BaseAnimator!.GetInt(paramNameHash) : 0;

    public float GetAnimatorFloat(int paramNameHash) => HasParameter(paramNameHash) ? BaseAnimator!.GetFloat(paramNameHash) : 0;

    public void LockAnimator() => IsLockAnimator = true;

    public void UnlockAnimator() => IsLockAnimator = false;

    /// <summary>Everything as the controller has it at its beginning.</summary>
    public void ResetAllAnimatorParameter()
    {
        if (IsAnimatorReady) BaseAnimator!.ResetParameters();
    }

    public void InitializeAnimatorParams(Animator? animator)
    {
        _animatorParamNameHashes.Clear();
        if (animator == null) return;
        if (!animator.Initialized)
        {
            Log.Error("animator.isInitialized not ready!!!");
            return;
        }
        foreach (var parameter in animator.Parameters)
        {
            _animatorParamNameHashes.Add(parameter.NameHash);
            if (parameter.Kind == ParameterKind.Trigger) animator.ResetTrigger(parameter.NameHash);
        }
    }

    private bool CheckAnimator(int paramNameHash, bool isPassAuth) => (MaySteer || isPassAuth) && HasParameter(paramNameHash) && !IsLockAnimator;

    private bool HasParameter(int paramNameHash) => IsAnimatorReady && _animatorParamNameHashes.Contains(paramNameHash);
}
