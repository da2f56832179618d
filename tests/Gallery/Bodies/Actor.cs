/*
 * Steps a body through a fixed list of scenes, each with a length and an action that starts it on
 * the CharacterAnimation. OnFrame counts the time down and begins the next scene when it runs out,
 * starting over after the last. Apart from that, Hear answers the footstep events of the animation
 * with sound and dust. The body must be complete before OnStarted, which looks up both the
 * animation and the source of events.
 */
using Engine;
using Game;
using Maths;
using Hash = Game.CharacterAnimatorHash;

namespace Gallery.Bodies;

/// <summary>Plays its part over and over: a day in the life of a class.</summary>
internal sealed partial class Actor : Component
{
    /// <summary>What is played, for how many seconds, and what brings it about.</summary>
    private static readonly (string Name, float Seconds, Action<CharacterAnimation> Begin)[] s_scenes =
    [
        ("stands", 2, body => body.PlayAnimState(Hash.Idle, 0)),
        ("walks", 2, body => body.PlayAnimState(Hash.Walk, 0)),
        ("runs", 2, body => body.PlayAnimState(Hash.Run, 0)),
        ("sprints", 1.5f, body => body.PlayAnimState(Hash.Sprint, 0)),
        ("attacks", 2.6f, Attack),
        ("is hit", 0.6f, body => Suffer(body, Hash.NormalDamageIndex)),
        ("is hit again", 0.8f, body => Suffer(body, Hash.NormalDamageIndex)),
        ("is knocked down", 3, body => Suffer(body, Hash.KnockdownIndex)),
        ("dies", 2.6f, body => body.SetAnimatorTrigger(Hash.Die)),
        ("gets up", 1.7f, body => body.SetAnimatorTrigger(Hash.Trigger_Revive)),
        ("is chosen", 3, body => body.SetAnimatorTrigger(Hash.SelectIdle)),
        ("is tapped", 2, body => body.SetAnimatorTrigger(TextHash.Of("Select"))),
        ("is made", 3.4f, body => body.SetAnimatorTrigger(Hash.CreateIn)),
        ("is looked at closely", 2.5f, body => body.SetAnimatorTrigger(Hash.CreateZoom)),
        ("comes home", 2, body => body.PlayAnimState(Hash.ReturnTown, 0)),
    ];

    private CharacterAnimation _animation = null!;
    /// <summary>
    /// One before the first scene, because OnFrame moves on before it plays.
    /// </summary>
    private int _scene = -1;
    /// <summary>
    /// Starts at zero, so the first frame already begins a scene.
    /// </summary>
    private float _left;

    /// <summary>With which scene it begins, so that several do not all do the same.</summary>
    public int First
    {
        // One less than asked for, as the next change adds one: 3 is kept as 2 and scene 3 plays
        // first. It has to be set before the first frame; later it only decides what follows the
        // current scene.
        set => _scene = value - 1;
    }

    /// <summary>What is played now.</summary>
    public string Scene => s_scenes[Math.Max(0, _scene)].Name;

    public static IEnumerable<string> Scenes => s_scenes.Select(scene => scene.Name);

    protected override void OnStarted()
    {
        _animation = GetComponent<CharacterAnimation>()!;
        GetComponentInChildren<ActorAnimEvent>()!.AniEvent0String += Hear;
    }

    protected override void OnFrame()
    {
        // A new scene sets the time afresh, so what the last frame ran over is dropped and not
        // carried on.
        _left -= Clock.Delta;
        if (_left > 0) return;
        // Attack leaves this switched on, so it is cleared at every change of scene; otherwise the
        // body would go on fighting in the next one.
        _animation.SetAnimatorBool(TextHash.Of("MeleeAttack"), false);
        // With 15 scenes, 14 is followed by 0.
        _scene = (_scene + 1) % s_scenes.Length;
        _left = s_scenes[_scene].Seconds;
        s_scenes[_scene].Begin(_animation);
    }

    private static void Attack(CharacterAnimation body)
    {
        body.PlayAnimState(Hash.Idle, 0);
        body.SetAnimatorBool(TextHash.Of("MeleeAttack"), true);
    }

    private static void Suffer(CharacterAnimation body, int how)
    {
        // The kind of damage is set before the trigger, so that it is already known when the
        // trigger is acted on.
        body.SetAnimatorInteger(Hash.DamageTriggerIndex, how);
        body.SetAnimatorTrigger(Hash.Trigger_Damage);
    }

    /// <summary>The floor is of stone.</summary>
    private void Hear(AniEvent aniEvent)
    {
        // Other events of the animation carry other words and are passed over.
        if (aniEvent.eventFuctionParameter != "FootStep") return;
        // Sound and dust appear where the actor itself stands, not at the foot that touched down.
        var (place, turn) = (Transform.Position, Transform.WorldRotation);
        Global.SoundManager.Play(Assets.Load<SceneObject>("Sounds/World/StepStone"), place, turn, null, isForceExcute: false, isSurroundEffect: true);
        Global.RecycleManager.GetInstance(Assets.Load<SceneObject>("Effects/FX_Dust"), place, turn, null, activate: true);
    }
}
