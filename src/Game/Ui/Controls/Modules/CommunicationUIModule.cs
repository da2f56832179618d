/*
 * Gives each step of a module an empty body to override, except that leaving calls OnDispose.
 */
namespace Game;

/// <summary>A module without a panel.</summary>
public class CommunicationUIModule : IBaseUIModule
{
    public virtual void OnEnterModule() { }

    public virtual void OnExitModule() => OnDispose();

    public virtual void OnRefreshModule() { }

    public virtual void OnDestroyModule() { }

    public virtual void OnDispose() { }
}
