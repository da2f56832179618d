/*
 * Shows the keeper's model and drives his animations with a small state machine. Enabling sets
 * Idle and starts ShopActorFSM, which runs PassTime or React by actorState until disabling stops
 * it. A caller asks for a reaction by setting actorState, and React puts it back to Idle
 * afterwards. The model is made when first shown, kept while the component is disabled and
 * released in OnDestroyed.
 */
using System.Collections;
using System.Numerics;
using Engine.UI;
using MultiGame;
using TBL.NPCTable;
using Hash = Game.CharacterAnimatorHash;

namespace Game;

/// <summary>The keeper beside his goods. He passes the time, and is glad when somebody buys.</summary>
public sealed partial class ShopUISlot : UIComponent
{
    private const int Keeper = 1005;
    private const float SecondsBetween = 10, SecondsOfCongrats = 2.3f, SecondsOfGrief = 3.2f;

    private static readonly int s_end = TextHash.Of("InteractEnd");

    [Authored] private CharacterUISlot _slotPrefab = null!;
    [Authored] private RawImage _view = null!;

    private SlotView? _keeper;
    private ActorObject? shopActor;

    public enum ShopActorState
    {
        None = 0,
        Idle = 1,
        Congrats = 2,
        Grief = 3,
    }

    /// <summary>What he does next.</summary>
    public ShopActorState actorState { get; set; }

    /// <summary>
    /// Looked up on each use, because the actor may not exist yet or may be gone after a wait.
    /// </summary>
    private Animator? Motion => shopActor.Live()?.GetComponentInChildren<Animator>();

    protected override void OnEnabled()
    {
        base.OnEnabled();
        actorState = ShopActorState.Idle;
        StartRoutine(ShopActorFSM());
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        StopAllRoutines();
        // With None, a purchase asks nothing of him, since UIShopScene sets Congrats only on an
        // idle keeper.
        actorState = ShopActorState.None;
        _keeper?.Draw(false);
    }

    protected override void OnDestroyed()
    {
        if (shopActor) Global.ObjectManager.Destroy(shopActor, true);
        _keeper?.Destroy();
        base.OnDestroyed();
    }

    private IEnumerator ShopActorFSM()
    {
        _view.Show(false);
        // The screen has to know its size first.
        yield return null;
        ShowKeeper();
        while (true)
        {
            // The inner routine runs to its end before the state is read again, so each one must
            // return by itself.
            yield return actorState switch
            {
                ShopActorState.Congrats => React(Hash.Congrats, SecondsOfCongrats),
                ShopActorState.Grief => React(Hash.Grief, SecondsOfGrief),
                _ => PassTime(),
            };
            // Leaves a frame between two rounds, so an inner routine that ends at once can't keep
            // the loop spinning within one frame.
            yield return null;
        }
    }

    private IEnumerator PassTime()
    {
        for (var seconds = 0f; seconds < SecondsBetween; seconds += Clock.Delta)
        {
            // Checked every frame, so a purchase gets its reaction at once and not after the rest
            // of the ten seconds.
            if (actorState != ShopActorState.Idle) yield break;
            yield return null;
        }
        // Draws 0 to 9: 0 to 5 play idle 0, 6 plays idle 1, and 7 to 9 play nothing, so he keeps
        // still three times in ten.
        var drawn = Random.Shared.Next(10);
        if (drawn >= 7 || Motion is not { } motion || !motion) yield break;
        motion.SetInt(Hash.PeaceIdleIndex, drawn == 6 ? 1 : 0);
        motion.SetTrigger(Hash.PeaceIdleEvent);
    }

    private IEnumerator React(int trigger, float seconds)
    {
        if (Motion is { } motion && motion) motion.SetTrigger(trigger);
        yield return Wait.Seconds(seconds);
        if (Motion is { } still && still) still.SetTrigger(s_end);
        // Set even when there is no animator, or the loop would repeat the reaction forever. A
        // state set by others during the wait is overwritten here.
        actorState = ShopActorState.Idle;
    }

    private void ShowKeeper()
    {
        if (_keeper is null)
        {
            // Without the row _keeper stays null and the view hidden, and the next enabling tries
            // again.
            if (!NPC.Map_.TryGetValue(Keeper, out var row)) return;
            _keeper = new SlotView(_slotPrefab, _view);
            _keeper.Place(Vector2.Zero, Vector3.Zero);
            shopActor = Global.CharacterManager.SpawnActorObject(-1, eObjectType.NPC, eObjectLayer.UIModel, row.Resource_Path_ID, null, null, useOptimize: false, partsLoadAsync: false);
            if (shopActor) _keeper.Slot.Init(shopActor, row.Resource_Path_ID);
        }
        _keeper.Draw(true);
        _view.Show(true);
    }
}
