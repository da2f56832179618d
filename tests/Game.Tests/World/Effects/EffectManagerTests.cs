/*
 * Checks where EffectManager.CreateEffectObject puts an effect taken from a template, and what its
 * chain billboard points at. The constructor builds an inactive template plus two places, the hand
 * as anchor and the victim as target. The tests then vary EffectInfo and the target through
 * Create, which passes the hand as the anchor.
 */
using System.Numerics;

namespace Game.Tests.World.Effects;

public class EffectManagerTests : GameHost
{
    private readonly EffectManager _manager;
    private readonly SceneObject _template = new("Chain");
    private readonly Transform _hand = new SceneObject("Hand").Transform;
    private readonly Transform _victim = new SceneObject("Victim").Transform;

    public EffectManagerTests()
    {
        _manager = new SceneObject("Level").AddComponent<EffectManager>();
        _template.SetActive(false);
        _template.AddComponent<RecycleObject>()._type = RecycleObjectType.FxAsset;
        _template.AddComponent<FxRoot>().useEffectLocalScale = true;
        _template.AddComponent<FxBillboard>().billboardType = FxBillboard.BillboardType.Chain_Billboard;
        _hand.Position = new Vector3(1, 2, 3);
        _hand.LocalScale = new Vector3(2);
        _victim.Position = new Vector3(5, 0, 0);
    }

    [Fact]
    public void An_effect_follows_its_place_and_points_at_its_target()
    {
        // A default EffectInfo hangs the effect on the hand itself, and the local scale comes out
        // as the hand's 2.
        var effect = Create(new EffectInfo(), _victim)!;
        Assert.Equal((_hand, Vector3.Zero, new Vector3(2)), (effect.Transform.Parent, effect.Transform.LocalPosition, effect.Transform.LocalScale));
        Assert.Same(_victim, effect.GetComponent<FxBillboard>()!.chainBillboardTarget);
        // The anchor is required here: without one no effect is made, even though a target is
        // given. A missing target only leaves the billboard with nothing to point at.
        Assert.Null(_manager.CreateEffectObject(_template, new EffectInfo(), null, _victim, true));
        Assert.Null(Create(new EffectInfo(), null)!.GetComponent<FxBillboard>()!.chainBillboardTarget);
    }

    [Fact]
    public void A_target_may_be_where_somebody_was()
    {
        // With both flags off the effect has no parent, and the billboard aims at a separate
        // object that keeps the old place (5, 0, 0) when the victim moves to (9, 9, 9).
        var info = new EffectInfo { isPersistentParentTargetAnchor = false, isPersistentParentAnchor = false };
        var effect = Create(info, _victim)!;
        var kept = effect.GetComponent<FxBillboard>()!.chainBillboardTarget!;
        _victim.Position = new Vector3(9, 9, 9);
        Assert.Equal((null, new Vector3(5, 0, 0)), (effect.Transform.Parent, kept.Position));

        effect.GetComponent<RecycleObject>()!.Destroy(true);
        Assert.Same(effect, Create(info, _victim));
        Assert.Same(kept, effect.GetComponent<FxBillboard>()!.chainBillboardTarget);
        Assert.Equal(_victim.Position, kept.Position);
    }

    [Fact]
    public void What_comes_from_above_begins_high_over_its_target_and_stays_there()
    {
        var info = new EffectInfo { effectAnchorType = eEffectAnchorType.VERTICAL_UPWARD_FROM_COUNTER_ANCHOR };
        _victim.Position = new Vector3(5, 5, 0);
        var effect = Create(info, _victim)!;
        // The height is the victim's 5 plus 30. The scale stays 1 although the hand has 2, because
        // nothing is inherited; without a target the effect falls back to the hand as parent.
        Assert.Equal((null, new Vector3(5, 35, 0), Vector3.One), (effect.Transform.Parent, effect.Transform.Position, effect.Transform.LocalScale));
        Assert.Equal(_hand, Create(info, null)!.Transform.Parent);
    }

    private SceneObject? Create(EffectInfo info, Transform? target) => _manager.CreateEffectObject(_template, info, _hand, target, activate: true);
}
