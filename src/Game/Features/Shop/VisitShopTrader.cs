/*
 * Runs a timed job that, whenever its timer reports it is due, passes the command given by the
 * subclass to the callback.
 */
namespace Game;

/// <summary>Tells when a travelling trader comes.</summary>
public abstract class VisitShopTrader(string name, EventJob.OnEventJobCallBack? callback, string command) : TimeEventJob(name, callback)
{
    public override void ExecuteJob(float delta)
    {
        UpdateTimer(delta, out var isDoJob);
        if (isDoJob) DoJob();
    }

    public override void DoJob() => CallBackEventDelegate(command);
}
