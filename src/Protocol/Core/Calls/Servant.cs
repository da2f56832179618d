namespace ZozivuVIR;

/// <summary>Base of the generated servants. An operation that nobody subscribed to or overrode is read and dropped.</summary>
public abstract class Servant : ObjectImpl
{
    /// <summary>
    /// Runs for a two-way request that nobody carries out. Its caller waits on unless <paramref name="answer"/> is called, which
    /// sends code 0 and no results.
    /// </summary>
    protected virtual void Unwritten(string operation, Action answer, Current current) { }
}
