using System.Reflection;

namespace Game;

/// <summary>A state's method that answers to a message.</summary>
public sealed class MessageObject(QXComponent process, MethodInfo call)
{
    public QXComponent baseProcess { get; } = process;

    /// <summary>Calls the method unless its state is switched off; a failure is logged and goes no further.</summary>
    public void Message(params object[] args)
    {
        if (!baseProcess.IsActiveProcess) return;
        try
        {
            call.Invoke(baseProcess, BindingFlags.DoNotWrapExceptions, null, args, null);
        }
        catch (Exception error)
        {
            Log.Exception(error, baseProcess);
        }
    }
}
