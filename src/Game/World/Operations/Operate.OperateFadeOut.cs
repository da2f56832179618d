/*
 * Runs a delayed fade as a routine, so Do returns at once and the operations after it do not wait.
 */
using System.Collections;

namespace Game;

public partial class Operate
{
    /// <summary>Covers the screen for a moment.</summary>
    [Authored]
    public sealed partial class OperateFadeOut : OperateItem
    {
        public float Delay;
        public float FadeOutTime;
        public float WaitTime;
        public float FadeInTime;

        public override void Do(TriggerBase? trigger, Commander? actor)
        {
            // A FadeOutTime of 0 skips the whole fade, whatever the other times say.
            if (FadeOutTime != 0) Global.StartRoutine(Fade());
        }

        private IEnumerator Fade()
        {
            yield return Wait.Seconds(Delay);
            FadeInOut.current.FadeInOutWait(FadeOutTime, WaitTime, FadeInTime);
        }
    }
}
