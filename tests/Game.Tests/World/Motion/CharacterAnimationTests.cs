/*
 * Checks how CharacterAnimation drives an animator: the parameters that go with a state, who may
 * write them, the report of entered states, snapshots for another body and names for hashes. Make
 * builds a Puppet with looping clips and one common set of parameters. Tests then write through
 * CharacterAnimation and read back through it or from the animator.
 */
using Hash = Game.CharacterAnimatorHash;

namespace Game.Tests.World.Motion;

public sealed class CharacterAnimationTests : GameHost
{
    /// <summary>
    /// "Unheard" is missing here on purpose: tests use it as a parameter and a state that do not
    /// exist.
    /// </summary>
    private static readonly AnimationParameter[] s_parameters =
    [
        new("RunSpeed", ParameterKind.Float), new("ForwardSpeed", ParameterKind.Float), new("LeftFootStep", ParameterKind.Float),
        new("Run", ParameterKind.Bool), new("EnableSprint", ParameterKind.Bool), new("Stun", ParameterKind.Bool), new("Victory", ParameterKind.Trigger),
    ];

    /// <summary>
    /// Run, Walk and Sprint set the speed to 1, 0.5 and 1, and only the first two raise Run. Idle
    /// clears everything, and a state the controller lacks has the same outcome.
    /// </summary>
    [Theory]
    [InlineData("Run", true, true, true, 1)]
    [InlineData("Walk", true, true, true, 0.5f)]
    [InlineData("Sprint", false, true, true, 1)]
    [InlineData("Stun", false, true, true, 0)]
    [InlineData("Idle", false, false, false, 0)]
    [InlineData("Unheard", false, false, false, 0)]
    public void StatesComeWithWhatKeepsTheBodyInThem(string state, bool run, bool sprint, bool stun, float speed)
    {
        var animation = Make("Idle", "Run", "Walk", "Sprint", "Stun").Animation;
        // Both flags are raised first, so that a false afterwards shows that the state cleared
        // them.
        animation.SetAnimatorBool(Hash.EnableSprint, true);
        animation.SetAnimatorBool(Hash.Stun, true);
        animation.PlayAnimState(TextHash.Of(state), 0);
        Assert.Equal((run, sprint, stun, speed), (animation.GetAnimatorBool(Hash.Run), animation.GetAnimatorBool(Hash.EnableSprint),
            animation.GetAnimatorBool(Hash.Stun), animation.GetAnimatorFloat(Hash.RunSpeed)));
    }

    [Fact]
    public void OnlyThoseWhoMayMoveTheBody()
    {
        var puppet = new Puppet(null);
        puppet.SetUp();
        // Without a controller the set-up cannot read parameters and logs this, so they are read
        // once more after a controller is given.
        Assert.Contains(Logged, line => line.Text == "animator.isInitialized not ready!!!");
        puppet.Animator.Controller = Puppet.Controller(s_parameters, Puppet.Clip("Idle", 1));
        var animation = puppet.Animation;
        animation.InitializeAnimatorParams(puppet.Animator);
        // Without authority a write needs isPassAuth; with authority it passes either way; a
        // locked animator refuses even isPassAuth.
        Assert.False(Set(isPassAuth: false));
        Assert.True(Set(isPassAuth: true));
        animation.HasAuthority = true;
        Assert.True(Set(isPassAuth: false));
        animation.LockAnimator();
        Assert.False(Set(isPassAuth: true));
        // Writing a parameter the controller lacks is ignored, and reading it gives 0.
        animation.SetAnimatorInteger(TextHash.Of("Unheard"), 3, isPassAuth: true);
        Assert.Equal(0, animation.GetAnimatorInteger(TextHash.Of("Unheard")));

        bool Set(bool isPassAuth)
        {
            // Cleared directly on the animator, past all checks, so that a 2 left by an earlier
            // call cannot pass for success.
            puppet.Animator.SetFloat(Hash.RunSpeed, 0);
            animation.SetAnimatorFloat(Hash.RunSpeed, 2, isPassAuth);
            return animation.GetAnimatorFloat(Hash.RunSpeed) == 2;
        }
    }

    [Fact]
    public void AnEnteredStateIsToldOnceToWhoDrivesTheBody()
    {
        var puppet = Make("Idle", "Run");
        var told = new List<int>();
        puppet.Body.AnimStateChangeCallBack += (_, state, _) => told.Add(state);
        Global.IsInGame = true;
        // Idle runs before authority is given and must not be reported.
        Frames(3);
        puppet.Animation.HasAuthority = true;
        puppet.Animation.PlayAnimState(Hash.Run, 0);
        // Sixty frames last as long as the clip, yet the state is told once and not again.
        Frames(60);
        Assert.Equal([Hash.Run], told);
    }

    [Fact]
    public void ASnapshotGivesAnotherBodyTheSameNumbers()
    {
        var (sender, receiver) = (Make("Idle"), Make("Idle"));
        sender.Animator.SetFloat(Hash.RunSpeed, 0.5f);
        sender.Animator.SetFloat(TextHash.Of("ForwardSpeed"), 3);
        sender.Animator.SetFloat(TextHash.Of("LeftFootStep"), 9);
        // The periodic snapshot must be sent first: the receiver is the same both times, and a
        // RunSpeed from the full one would remain. It takes four bytes and brings ForwardSpeed;
        // the full one takes eight and brings RunSpeed too. The 9 in LeftFootStep arrives with
        // neither.
        Assert.Equal((4, 0f, 3f, 0f), Send(isPeriodic: true));
        Assert.Equal((8, 0.5f, 3f, 0f), Send(isPeriodic: false));

        (int, float, float, float) Send(bool isPeriodic)
        {
            var writer = new BinaryWriter();
            sender.Animation.SerializeAnimatorParams(writer, isPeriodic);
            receiver.Animation.UnserializeAnimatorParams(new BinaryReader(writer.Written.ToArray()), isPeriodic);
            return (writer.Position, receiver.Animator.GetFloat(Hash.RunSpeed), receiver.Animator.GetFloat(TextHash.Of("ForwardSpeed")),
                receiver.Animator.GetFloat(TextHash.Of("LeftFootStep")));
        }
    }

    [Fact]
    public void HashesAreNamedByTheirFields()
    {
        // The result is the field's name, not the hashed text, so "Damage" gives Trigger_Damage. A
        // number that no field holds, such as 6, comes back as its digits.
        Assert.Equal(["Disppear", "Trigger_Damage", "NormalDamageIndex", "6"],
            ((int[])[TextHash.Of("Disappear"), TextHash.Of("Damage"), 0, 6]).Select(Hash.HashToString));
    }

    private static Puppet Make(params string[] states) =>
        new Puppet(Puppet.Controller(s_parameters, [.. states.Select(state => Puppet.Clip(state, 1, loop: true))])).SetUp();
}
