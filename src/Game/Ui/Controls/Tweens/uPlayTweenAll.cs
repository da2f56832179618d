/*
 * Starts a set of tweens together, either from code through Play or from an event. Pointer events,
 * enabling and the start of the component all go to TriggerPlay, which compares them with the one
 * chosen trigger and calls Play on a match. The tweens are looked up anew for each run, so no list
 * has to be kept up to date.
 */
using Engine.Tweens;
using Engine.UI;

namespace Game;

/// <summary>Plays all tweens of its object when something happens to it, one after the other if wished.</summary>
public sealed partial class uPlayTweenAll : UIComponent, IPointerEnter, IPointerDown, IPointerClick, IPointerUp, IPointerExit
{
    /// <summary>Plays those below the object too.</summary>
    public bool includeInChildren = true;

    /// <summary>False leaves the playing to code.</summary>
    public bool isTrigger = true;
    public PlayDirection playDirection = PlayDirection.Forward;
    public Trigger trigger = Trigger.PointerClick;

    /// <summary>Lets each tween begin an interval later than the one before.</summary>
    public bool useDelayTween;
    public float delayTweenInterval;

    public enum Trigger
    {
        Enable = 0,
        PointerEnter = 1,
        PointerDown = 2,
        PointerClick = 3,
        PointerUp = 4,
        PointerExit = 5,
        Start = 6,
    }

    public Tweener[] tweenTargets
    {
        get
        {
            var found = new List<Tweener>();
            if (includeInChildren) Owner.GetComponentsInChildren(found);
            else Owner.GetComponents(found);
            return [.. found];
        }
    }

    public void Play()
    {
        var targets = tweenTargets;
        for (var i = 0; i < targets.Length; i++)
        {
            // Toggled tweens are neither rewound nor delayed here.
            if (playDirection == PlayDirection.Toggle)
            {
                targets[i].Toggle();
                continue;
            }
            // The delay grows with the place in the found order: an interval of 0.1 gives 0, 0.1
            // and 0.2. With useDelayTween off, a tween keeps the delay it has.
            if (useDelayTween) targets[i].Delay = delayTweenInterval * i;
            targets[i].Rewind();
            // Must follow Rewind: a run backwards has to begin at the end, which is factor 1.
            if (playDirection == PlayDirection.Reverse) targets[i].Factor = 1;
            targets[i].Play(playDirection);
        }
    }

    public void PlayNow() => Play();

    public void TriggerPlay(Trigger trigger)
    {
        // isTrigger holds back events only; Play and PlayNow run regardless of it.
        if (isTrigger && trigger == this.trigger) Play();
    }

    /// <summary>Lets the tweens go on from their start.</summary>
    public void Reset()
    {
        foreach (var target in tweenTargets) target.ResetFactor();
    }

    public void OnPointerEnter(PointerEvent pointer) => TriggerPlay(Trigger.PointerEnter);

    public void OnPointerDown(PointerEvent pointer) => TriggerPlay(Trigger.PointerDown);

    public void OnPointerClick(PointerEvent pointer) => TriggerPlay(Trigger.PointerClick);

    public void OnPointerUp(PointerEvent pointer) => TriggerPlay(Trigger.PointerUp);

    public void OnPointerExit(PointerEvent pointer) => TriggerPlay(Trigger.PointerExit);

    protected override void OnEnabled() => TriggerPlay(Trigger.Enable);

    protected override void OnStarted() => TriggerPlay(Trigger.Start);
}
