/*
 * Drives one QXComponentManager through its state components and compares what happened with the
 * words each TestState writes into Calls. A test adds a state, starts it with Process or asks for
 * it with SetAction, and lets the manager update or end it. The callbacks of TestState record the
 * order, so a missing, doubled or misplaced callback changes the list. Stun, Dodge, Skill and
 * Knockback differ in the state bit and priority they hand to that base, and a lower priority
 * number is the stronger one.
 */
namespace Game.Tests.World;

public class StatesTests : GameHost
{
    private readonly QXComponentManager _states = new();

    [Fact]
    public void A_state_is_added_once_and_counts_while_it_runs()
    {
        // The second add has to return the same object without another "add" in Calls.
        var stun = _states.AddQXComponent<Stun>();
        Assert.Same(stun, _states.AddQXComponent<Stun>());
        // The second Process must not enter again, and switching the state inactive does not end
        // it. The mask also holds DeathState, which is not running: one matching bit is enough.
        stun.Process();
        stun.Process();
        _states.ActiveProcess(stun, false);
        Assert.True(stun.IsOnState() && _states.IsOnState(QXComponent.StunState | QXComponent.DeathState));
        stun.ExitProcess();
        // An inactive state does not start, so this leaves no "enter". The next Process, after
        // IsActiveProcess is true again, does.
        stun.Process();
        Assert.False(_states.IsOnState(QXComponent.StunState));
        stun.IsActiveProcess = true;
        stun.Process();
        stun.RemoveProcess();
        Assert.Equal("add enter exit enter exit remove", string.Join(' ', stun.Calls));

        _states.Process(stun);
        Assert.Single(Logged, line => line.Text == "There is no Process. Stun");
    }

    [Theory]
    [InlineData(typeof(Stun), typeof(Dodge), false)]
    [InlineData(typeof(Stun), typeof(Stun), true)]
    [InlineData(typeof(Skill), typeof(Dodge), true)]
    [InlineData(typeof(Knockback), typeof(Knockback), false)] // Nobody is knocked back twice.
    [InlineData(typeof(Knockback), typeof(Skill), false)]
    [InlineData(typeof(Knockback), typeof(Stun), true)]
    public void A_stronger_state_keeps_others_from_acting(Type running, Type next, bool isAllowed)
    {
        // For equal types both names hold one object, because adding twice returns the first. Stun
        // after Stun thus asks whether a running state may be begun anew.
        var (present, action) = (Add(running), Add(next));
        Assert.True(_states.SetAction(present));
        // An allowed action ends the running state at once: Skill (6) yields to Dodge (5), while
        // Stun (2) holds against Dodge and stays on.
        present.Process();
        Assert.Equal(isAllowed, _states.SetAction(action));
        Assert.Equal(!isAllowed, present.IsOnState());
    }

    [Fact]
    public void Who_begins_during_an_update_is_updated_with_it_and_timers_stop_at_nothing()
    {
        var (stun, dodge) = (_states.AddQXComponent<Stun>(), _states.AddQXComponent<Dodge>());
        stun.Process();
        // Starts Dodge from inside Stun's update, while the manager is going through its states.
        stun.OnUpdated = dodge.Process;
        _states.SetTimer(1, 0.01f);
        Frames(1);
        _states.Update();
        Assert.Equal(("update", 0f, false), (dodge.Calls[^1], _states.GetTimer(1), _states.IsTimer(2)));
        _states.IsEnable = false;
        _states.Update();
        Assert.Single(dodge.Calls, "update");
    }

    [Fact]
    public void A_message_reaches_the_methods_marked_for_it_and_a_failure_goes_no_further()
    {
        var stun = _states.AddQXComponent<Stun>();
        // 77 is the MethodHash on Stun.Hear; the two must stay equal or no method is found.
        var method = InvokeContainer.GetInvokeContainer(stun).GetInvoke(77)!;
        var handler = new MessageObject(stun, method);
        handler.Message("hit");
        handler.Message("fail");
        stun.IsActiveProcess = false;
        handler.Message("late");
        Assert.Equal(["add", "hit"], stun.Calls);
        Assert.Single(Logged, line => line.Kind == LogKind.Exception);
    }

    private TestState Add(Type type) => (TestState)typeof(QXComponentManager).GetMethod(nameof(QXComponentManager.AddQXComponent))!
        .MakeGenericMethod(type).Invoke(_states, null)!;

    public abstract class TestState(int bit, int priority) : QXComponent
    {
        public List<string> Calls { get; } = [];

        public Action? OnUpdated { get; set; }

        public override int StateID => bit;

        public override int PriorityID => priority;

        public override void OnAdd() => Calls.Add("add");

        public override void OnRemove() => Calls.Add("remove");

        public override void OnEnterProcess() => Calls.Add("enter");

        public override void OnExitProcess() => Calls.Add("exit");

        public override void Update(float deltaTime)
        {
            Calls.Add("update");
            OnUpdated?.Invoke();
        }
    }

    public class Stun() : TestState(StunState, 2)
    {
        /// <summary>
        /// The throw comes before Add runs, so "fail" leaves no entry in Calls.
        /// </summary>
        [Call(MethodHash = 77)]
        public void Hear(string text) => Calls.Add(text == "fail" ? throw new InvalidOperationException(text) : text);
    }

    public class Dodge() : TestState(DodgeState, 5);

    public class Skill() : TestState(SkillState, 6);

    public class Knockback() : TestState(KnockbackState, 3);
}
