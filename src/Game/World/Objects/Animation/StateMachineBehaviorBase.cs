namespace Game;

/// <summary>
/// Turns an animator's going in and out of the states of one machine into one entering and one leaving of the whole. Attach it to the
/// machine and to all its states.
/// </summary>
public abstract partial class StateMachineBehaviorBase : MotionState
{
    private bool _isStateMachineEntered;
    private int _numSubStateEnter;
    private int _numSubStateExit;

    /// <summary>The path of the machine, known once the animator has entered it.</summary>
    private int _statemachineHash = int.MinValue;

    protected override void OnStateEnter(Animator animator, StateInfo state, int layer)
    {
        _numSubStateEnter++;
        OnInternalStateMachineEnter(animator);
    }

    protected override void OnStateExit(Animator animator, StateInfo state, int layer)
    {
        _numSubStateExit++;
        var hasLeftAll = _numSubStateEnter == _numSubStateExit;
        if (hasLeftAll) OnInternalStateMachineExit(animator);
        if (!_isStateMachineEntered) ResetCounts();
    }

    protected override void OnMachineEnter(Animator animator, int pathHash)
    {
        _statemachineHash = pathHash;
        OnInternalStateMachineEnter(animator);
    }

    protected override void OnMachineExit(Animator animator, int pathHash) => OnInternalStateMachineExit(animator);

    public void OnInternalStateMachineEnter(Animator animator)
    {
        if (_isStateMachineEntered) return;
        OnStateMachineEnterHB(animator, _statemachineHash);
        _isStateMachineEntered = true;
    }

    public void OnInternalStateMachineExit(Animator animator)
    {
        if (!_isStateMachineEntered) return;
        OnStateMachineExitHB(animator, _statemachineHash);
        _isStateMachineEntered = false;
        ResetCounts();
    }

    protected virtual void OnStateMachineEnterHB(Animator animator, int stateMachinePathHash) { }

    protected virtual void OnStateMachineExitHB(Animator animator, int stateMachinePathHash) { }

    private void ResetCounts() => _numSubStateEnter = _numSubStateExit = 0;
}
