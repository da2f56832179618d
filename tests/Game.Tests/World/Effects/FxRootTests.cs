/*
 * Covers how FxRoot ends an effect's use, scales its particles by quality and keeps it upright.
 * The constructor makes an inactive pooled template with one burning child, and Take draws active
 * copies from Global.RecycleManager. Tests that need other settings write them to _root before
 * calling Take, since the copy is made from the template. The detail and upright tests build their
 * own FxRoot and bypass the pool.
 */
using System.Numerics;
using Maths;

namespace Game.Tests.World.Effects;

public class FxRootTests : GameHost
{
    private readonly SceneObject _template = new("Blaze");
    private readonly SceneObject _flames;
    private readonly FxRoot _root;

    public FxRootTests()
    {
        _template.SetActive(false);
        _template.AddComponent<RecycleObject>()._type = RecycleObjectType.FxAsset;
        _root = _template.AddComponent<FxRoot>();
        _flames = new SceneObject("Flames", _template.Transform);
        var particles = _flames.AddComponent<Particles>();
        (particles.Loops, particles.Duration, particles.StartLifetime, particles.Rate) = (false, 0.5f, new Varying(0.1f, 0.5f), 20);
        particles.Bursts = [new Burst(0, 8)];
    }

    [Theory]
    [InlineData(0, false, 66, false)]
    [InlineData(0, false, 55, true)]
    [InlineData(0.25f, false, 17, false)]
    [InlineData(0.25f, true, 200, true)]
    public void An_effect_goes_back_to_its_pool_once_its_longest_part_is_over(float forced, bool endless, int frames, bool isStillUsed)
    {
        (_root.forceEndLife, _root.isInfiniteLoop) = (forced, endless);
        // A forced end of 0.25 s is about 15 frames and cuts the effect short by frame 17, but the
        // endless flag outweighs it, and the effect is still in use after 200.
        var effect = Take();
        Frames(frames);
        Assert.Equal(isStillUsed, effect.IsUsing);
    }

    [Fact]
    public void Each_use_begins_anew_and_may_be_drawn_out_or_cut_short()
    {
        _root.forceEndLife = 0.5f;
        var effect = Take();
        Frames(25);
        // Fifty frames pass in all, more than the 30 of the forced 0.5 s, but only 25 of them
        // after this reset.
        effect.GetComponent<FxRoot>()!.ResetAge();
        // The pool counts, too, and its own count is the first to end.
        effect.OneTimeLifeTime = 10;
        Frames(25);
        Assert.True(effect.IsUsing);
        effect.GetComponent<FxRoot>()!.StopUpdate();
        Frames(2);
        Assert.False(effect.IsUsing);
        // The pool hands out the same object. It must start with a fresh age, or it would end
        // within these 25 frames, and its particles must be emitted again.
        Assert.Same(effect, Take());
        Frames(25);
        Assert.True(effect.IsUsing);
        Assert.True(effect.GetComponentInChildren<Particles>()!.Count > 0);
    }

    [Fact]
    public void Levels_of_detail_never_add_up()
    {
        var root = new SceneObject("Effect").AddComponent<FxRoot>();
        // Switched off while the entry is added, so that the root wakes up with its list complete.
        root.Owner.SetActive(false);
        var copy = _flames.Copy(root.Transform);
        SetEntry(root, new FxLODInfo(copy.Transform, 2) { isApplyLOD = true, particleCountRatio = 0.5f });
        root.RecoveryLOD();
        root.Owner.SetActive(true);

        var particles = copy.GetComponent<Particles>()!;
        // Quality 0 comes twice in a row, and again after full quality, because the half share
        // must be taken from the original numbers: 20 and 8 give 10 and 4 each time, never 5 and
        // 2.
        foreach (var (quality, share) in (ReadOnlySpan<(int, float)>)[(0, 0.5f), (0, 0.5f), (1, 1), (0, 0.5f), (2, 1)])
        {
            Global.Instance.ParticleLOD = quality;
            Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.ChangeEnvironmentOption);
            Assert.Equal((20 * share, 8 * share), (particles.Rate.Max, particles.Bursts[0].Count.Max));
        }
        // The copy's bursts were scaled, and the object it was copied from must not have changed
        // with them.
        Assert.Equal(8, _flames.GetComponent<Particles>()!.Bursts[0].Count.Max);
    }

    [Fact]
    public void An_upright_effect_only_turns_with_what_it_hangs_on()
    {
        var bone = new SceneObject("Bone");
        var root = new SceneObject("Effect", bone.Transform).AddComponent<FxRoot>();
        root.standStraight = true;
        // Of the bone's pitch of 30 and turn of 90 degrees only the turn may come through: up
        // stays Y while forward becomes X.
        bone.Transform.WorldRotation = Rotation.FromEuler(30, 90);
        Frames(1);
        Assert.True(Vector3.Distance(Vector3.UnitY, root.Transform.Up) < 0.001f);
        Assert.True(Vector3.Distance(Vector3.UnitX, root.Transform.Forward) < 0.001f);
    }

    /// <summary>
    /// The list is private, so it is reached by its name; renaming _lodInfos compiles but makes
    /// this throw.
    /// </summary>
    private static void SetEntry(FxRoot root, FxLODInfo entry) =>
        ((List<FxLODInfo>)typeof(FxRoot).GetField("_lodInfos", System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.NonPublic)!.GetValue(root)!).Add(entry);

    private RecycleObject Take() => Global.RecycleManager.GetInstance(_template, Vector3.Zero, Quaternion.Identity, null, activate: true)!;
}
