using System.Numerics;

namespace Game.Tests.World.Motion;

/// <summary>A body without a shape, whose controller each test describes: what the tests say of it holds for real ones.</summary>
internal sealed class Puppet
{
    private readonly SceneObject _model;

    public Puppet(AnimationController? controller, params AniEvent[] events)
    {
        Body = new SceneObject("Body").AddComponent<ActorObject>();
        _model = new SceneObject("Model", Body.Transform);
        _model.SetActive(false);
        Animator = _model.AddComponent<Animator>();
        Animator.Controller = controller;
        Events = _model.AddComponent<ActorAnimEvent>();
        Events._animTable = new ActorAniEventTable { aniEvents = [.. events] };
        _model.SetActive(true);
        Animation = Body.Owner.AddComponent<CharacterAnimation>();
        Animation.SetOwner(Body);
    }

    public ActorObject Body { get; }

    public Animator Animator { get; }

    public ActorAnimEvent Events { get; }

    public CharacterAnimation Animation { get; }

    public Puppet SetUp()
    {
        Animation.Init(Animator, Events, "");
        Animation.PathToObject();
        return this;
    }

    /// <summary>A clip that plays in place.</summary>
    public static AnimationClip Clip(string name, float seconds, bool loop = false) => new(name, (int)(seconds * 30) + 1, 30, loop);

    /// <summary>States of these clips, without ways between them.</summary>
    public static AnimationController Controller(AnimationParameter[] parameters, params AnimationClip[] clips) => new(parameters,
        [new AnimationLayer(new AnimationMachine("Base") { States = [.. clips.Select(clip => new AnimationState(clip.Name) { Clips = [clip] })] })]);
}
