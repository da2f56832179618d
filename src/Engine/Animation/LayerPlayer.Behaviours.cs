/*
 * Gives the layer its own copies of the authored behaviours and calls them as states and machines
 * begin, play and end. The constructor makes the copies once; from then on Start and FadeTo call
 * Enter, Advance calls Update, and EndFade, FadeTo and Rewind call Exit. Each run that was entered
 * has to be left exactly once, since the counts in _inside decide when a machine begins and ends.
 */
namespace Engine;

internal sealed partial class LayerPlayer
{
    private StateBehaviour[][] _ofState = [];
    private StateBehaviour[][] _ofMachine = [];

    /// <summary>How many playing states lie in each machine.</summary>
    private int[] _inside = [];

    /// <summary>This animator's copies, each once, in the order of machines and states.</summary>
    public List<StateBehaviour> Behaviours { get; } = [];

    /// <summary>
    /// Machines are copied first, because the list of a state begins with the copies of the
    /// machines around it. The states inside a machine share these copies, so one copy hears the
    /// calls of them all.
    /// </summary>
    private void CopyBehaviours()
    {
        _inside = new int[Layer.Machines.Count];
        _ofMachine = [.. Layer.Machines.Select(machine => Copy(machine.Behaviours))];
        _ofState = [.. Layer.States.Select(state => (StateBehaviour[])
            [.. state.Machines.SelectMany(machine => _ofMachine[machine.Index]), .. Copy(state.Behaviours)])];
    }

    private StateBehaviour[] Copy(StateBehaviour[] authored)
    {
        var copies = Array.ConvertAll(authored, behaviour => behaviour.Copy());
        Behaviours.AddRange(copies);
        return copies;
    }

    /// <summary>
    /// A fade enters the new state before the old one is left. If both lie in one machine, its
    /// count goes 1, 2, 1 and the machine hears nothing of the change.
    /// </summary>
    private void Enter(in StateRun run)
    {
        var info = run.Info();
        foreach (var machine in run.State!.Machines)
            if (_inside[machine.Index]++ == 0) CallMachine(machine, entered: true);
        foreach (var behaviour in _ofState[run.State.Index]) Call(behaviour, StateCall.Enter, info);
        _animator.CatchUpEvents(run);
    }

    private void Update()
    {
        // Behaviours get the animator and may change the layer while they are called; the copies
        // keep both loops on the runs of this frame.
        var (current, next) = (_current, _next);
        Update(current);
        if (next.State != null) Update(next);
    }

    private void Update(in StateRun run)
    {
        var behaviours = _ofState[run.State!.Index];
        if (behaviours.Length == 0) return;
        var info = run.Info();
        foreach (var behaviour in behaviours) Call(behaviour, StateCall.Update, info);
    }

    /// <summary>
    /// Mirrors Enter: the state's behaviours come first, then the machines from last to first.
    /// </summary>
    private void Exit(in StateRun run)
    {
        var info = run.Info();
        foreach (var behaviour in _ofState[run.State!.Index]) Call(behaviour, StateCall.Exit, info);
        var machines = run.State.Machines;
        for (var i = machines.Length - 1; i >= 0; i--)
            if (--_inside[machines[i].Index] == 0) CallMachine(machines[i], entered: false);
    }

    /// <summary>
    /// Catches errors call by call, so that a failing behaviour neither silences the next ones nor
    /// breaks off a fade halfway.
    /// </summary>
    private void Call(StateBehaviour behaviour, StateCall call, in StateInfo info)
    {
        try
        {
            switch (call)
            {
                case StateCall.Enter: behaviour.OnStateEnter(_animator, info, _index); break;
                case StateCall.Update: behaviour.OnStateUpdate(_animator, info, _index); break;
                default: behaviour.OnStateExit(_animator, info, _index); break;
            }
        }
        catch (Exception error)
        {
            Log.Exception(error, _animator);
        }
    }

    private void CallMachine(AnimationMachine machine, bool entered)
    {
        foreach (var behaviour in _ofMachine[machine.Index])
        {
            try
            {
                if (entered) behaviour.OnMachineEnter(_animator, machine.PathHash);
                else behaviour.OnMachineExit(_animator, machine.PathHash);
            }
            catch (Exception error)
            {
                Log.Exception(error, _animator);
            }
        }
    }

    private enum StateCall
    {
        Enter,
        Update,
        Exit,
    }
}
