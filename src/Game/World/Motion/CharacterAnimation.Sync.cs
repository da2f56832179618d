/*
 * Sorts the animator's parameters by kind into lists of what is to be sent, and moves the floats
 * among them to and from a binary stream. InitializeSyncTargetParams has to run first, since until
 * then the lists are empty and nothing is written or read. No names or count go into the stream,
 * so both ends must agree on order and number.
 */
namespace Game;

/// <summary>What other players' copies of the body need to move alike.</summary>
public sealed partial class CharacterAnimation
{
    private readonly List<(AnimationParameter Parameter, bool IsPeriodic)> _syncTargetBoolParams = [];
    private readonly List<(AnimationParameter Parameter, bool IsPeriodic)> _syncTargetIntParams = [];
    private readonly List<(AnimationParameter Parameter, bool IsPeriodic)> _syncTargetFloatParams = [];

    public void InitializeSyncTargetParams()
    {
        if (!IsAnimatorReady) return;
        if (!IsAnimatorRunning)
        {
            Log.Error("no way!!!!!");
            return;
        }
        Collect(_syncTargetBoolParams, ParameterKind.Bool);
        Collect(_syncTargetIntParams, ParameterKind.Int);
        Collect(_syncTargetFloatParams, ParameterKind.Float);
    }

    /// <summary>Writes the numbers alone: the reader needs the same controller.</summary>
    /// <param name="isPeriodicSend">Leaves out what is sent only once.</param>
    public void SerializeAnimatorParams(BinaryWriter writer, bool isPeriodicSend)
    {
        // Nothing at all is written while the animator is not running, not even a mark that says
        // so.
        if (!IsAnimatorRunning) return;
        foreach (var (parameter, isPeriodic) in _syncTargetFloatParams)
            if (isPeriodic || !isPeriodicSend) writer.Write(BaseAnimator!.GetFloat(parameter.NameHash));
    }

    /// <summary>
    /// The flag must equal the writer's, because it decides how many four-byte floats are taken
    /// from the stream.
    /// </summary>
    public void UnserializeAnimatorParams(BinaryReader reader, bool isPeriodicSend)
    {
        if (!IsAnimatorRunning) return;
        foreach (var (parameter, isPeriodic) in _syncTargetFloatParams)
            if (isPeriodic || !isPeriodicSend) BaseAnimator!.SetFloat(parameter.NameHash, reader.ReadSingle());
    }

    /// <summary>In an order that every client shares.</summary>
    private void Collect(List<(AnimationParameter Parameter, bool IsPeriodic)> into, ParameterKind kind)
    {
        // Emptied first, so that a second call for another controller replaces the old parameters.
        into.Clear();
        foreach (var parameter in BaseAnimator!.Parameters)
            if (parameter.Kind == kind && !CharacterAnimatorHash.NoSyncParams.Contains(parameter.NameHash))
                into.Add((parameter, CharacterAnimatorHash.PeriodicSyncParams.Contains(parameter.NameHash)));
        // Periodic ones come first, then each group by rising hash: periodic 9, single 2 and
        // periodic 4 become 4, 9, 2.
        into.Sort((a, b) => a.IsPeriodic == b.IsPeriodic ? a.Parameter.NameHash.CompareTo(b.Parameter.NameHash) : b.IsPeriodic.CompareTo(a.IsPeriodic));
    }
}
