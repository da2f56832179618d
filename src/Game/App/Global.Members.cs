using System.Collections;

namespace Game;

public sealed partial class Global
{
    /// <summary>While true, pooled objects go back at once, without fading out.</summary>
    public static bool DestroyRecycleObjectImmediately { get; set; }

    /// <summary>Runs a routine that outlives scenes, for those that are no components themselves.</summary>
    public static Routine? StartRoutine(IEnumerator routine, Component? owner = null) =>
        (owner ? owner : GameManager.Setting).StartRoutine(routine);

    public static new void StopRoutine(Routine? routine) => routine?.Stop();
}
