using System.Collections;
using System.Runtime.ExceptionServices;

namespace RoutineExtension;

/// <summary>A routine whose error is kept instead of logged.</summary>
public sealed class CustomRoutine
{
    /// <summary>What ended the routine; none while it runs and after a normal end.</summary>
    public Exception? e;

    /// <summary>Lets others wait for the end; none when the owner is not active.</summary>
    public Routine? Handle { get; internal set; }

    /// <summary>True, or the routine's error thrown again.</summary>
    public bool Value
    {
        get
        {
            if (e is not null) ExceptionDispatchInfo.Throw(e);
            return true;
        }
    }

    /// <summary>Steps through a routine, waits for what it waits for, and ends with its first error.</summary>
    public IEnumerator InternalRoutine(IEnumerator routine)
    {
        while (true)
        {
            try
            {
                if (!routine.MoveNext()) yield break;
            }
            catch (Exception error)
            {
                e = error;
                yield break;
            }
            yield return routine.Current;
        }
    }
}
