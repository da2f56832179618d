using System.Collections;

namespace RoutineExtension;

public static class Function
{
    /// <summary>
    /// A routine, still to be started, that runs another one on the owner and hands on its error; without a handler the error is dropped.
    /// </summary>
    public static IEnumerator SetRoutine(Component obj, IEnumerator Method, Action<Exception>? ExceptionAction)
    {
        var run = CustomStartRoutine(obj, Method);
        yield return run.Handle;
        try
        {
            _ = run.Value;
        }
        catch (Exception error)
        {
            ExceptionAction?.Invoke(error);
        }
    }

    public static CustomRoutine CustomStartRoutine(Component obj, IEnumerator routine)
    {
        var run = new CustomRoutine();
        run.Handle = obj.StartRoutine(run.InternalRoutine(routine));
        return run;
    }
}
